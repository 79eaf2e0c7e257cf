// What the tests of the settings share.
import { type Locator, type Page } from '@playwright/test';
import { goOn, openSetting, press, signIn } from '../support/customer.ts';
import { expect } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';

export const PASSWORDS = 'User Name / Password Settings';

/** Signs in and follows the side menu. */
export async function start(page: Page, entries: readonly [string, ...string[]], user?: string) {
  await signIn(page, user);
  await openSetting(page, ...entries);
}

/** Presses a button that leads to another page. */
export const goBy = (page: Page, name: string) => goOn(page, () => press(page, name));

export const home = (page: Page) => page.locator('.zui-footer__items .zui-contextual-link').filter({ hasText: words('Home') });
export const note = (page: Page) => page.locator('ravo-dear-note');
export const expectText = (within: Locator, english: string) => expect(within).toContainText(someWords(english));

/** The bin that says that it removes this. */
export const bin = (page: Page, name: string | RegExp) =>
  page.locator('.zui-icon-trash').locator('xpath=ancestor-or-self::*[@role="button"]').and(page.getByRole('button', { name }));

export const select = (page: Page, label: string) => page.locator('ravo-select, ravo-multi-select').filter({ hasText: someWords(label) });
export const openSheet = (page: Page, label: string) => select(page, label).locator('.zui-form-field__data').click();

/** The bank's words for a choice are given in both languages. */
export async function choose(page: Page, label: string, choice: RegExp) {
  await openSheet(page, label);
  await page.locator('ravo-choice-row').filter({ hasText: choice }).click();
  await expect(page.locator('ravo-choice-row')).toHaveCount(0);
}

/** The box itself lies under its drawing, so it is ticked by keyboard. */
export async function toggle(box: Locator) {
  await box.focus();
  await box.press('Space');
}
