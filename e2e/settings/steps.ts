// What the tests of the settings share.
import { type Locator, type Page } from '@playwright/test';
import { dropdown, openSetting, signIn } from '../support/customer.ts';
import { expect } from '../support/test.ts';
import { someWords } from '../support/words.ts';

export const PASSWORDS = 'User Name / Password Settings';

/** Signs in and follows the side menu. */
export async function start(page: Page, entries: readonly [string, ...string[]], user?: string) {
  await signIn(page, user);
  await openSetting(page, ...entries);
}

export const expectText = (within: Locator, english: string) => expect(within).toContainText(someWords(english));

/** The bin that says that it removes this. */
export const bin = (page: Page, name: string | RegExp) =>
  page.locator('.zui-icon-trash').locator('xpath=ancestor-or-self::*[@role="button"]').and(page.getByRole('button', { name }));

export const openSheet = (page: Page, label: string) => dropdown(page, label).locator('.zui-form-field__data').click();

/** The box itself lies under its drawing, so it is ticked by keyboard. */
export async function toggle(box: Locator) {
  await box.focus();
  await box.press('Space');
}
