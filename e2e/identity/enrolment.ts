// What people do before they have a login.
import { type Page } from '@playwright/test';
import { button, giveCode, goOn } from '../support/customer.ts';
import { enter, toFullLogin } from '../support/sign-in.ts';
import { type Bank, expect } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';

export const NEW_PASSWORD = 'Olive135';
export const at = (page: Page, step: string) => expect(page).toHaveURL(new RegExp(`-${step}$`));
export const backKey = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('backbutton')));

/** By the ids of their inputs. */
export async function fill(page: Page, fields: Record<string, string>) {
  for (const [id, value] of Object.entries(fields)) await page.locator(`input#${id}`).fill(value);
}

export async function choose(page: Page, label: string, choice: string | RegExp) {
  await page
    .locator('ravo-select')
    .filter({ hasText: someWords(label) })
    .locator('.zui-form-field__content')
    .click();
  await page.locator('ravo-choice-row').filter({ hasText: choice }).click();
  await expect(page.locator('ravo-choice-row')).toHaveCount(0);
}

/** Opens the app with a clock that the test can move. */
export async function start(page: Page, address = '/') {
  await page.clock.install();
  await page.goto(address);
}

export async function toRegistration(page: Page) {
  await toFullLogin(page);
  await goOn(page, () => page.locator('ravo-register-account-button-component [role=link]').click());
}

export async function giveId(page: Page, id: string) {
  await expect(page.locator('ravo-journey-lines .ltr')).toHaveText(/\d{8}/);
  await page.locator('ravo-id-entry input').fill(id);
  await goOn(page, () => page.locator('ravo-id-entry input').press('Enter'));
}

/** Says that the call has come, as soon as the page lets one. */
export async function takeCall(page: Page) {
  await page.locator('app-ivr-verification').waitFor();
  await page.clock.fastForward(6000);
  await button(page, 'components.ivr_verification.recived_call').click();
}

/** Types the code that arrives after this step. */
export async function withCode(page: Page, bank: Bank, step: () => Promise<unknown>) {
  const before = (await (await page.request.post('/control/code')).json()) as string | null;
  await step();
  await giveCode(page, bank, await bank.code(before ?? undefined));
}

export async function signInWith(page: Page, bank: Bank, user: string, { needsCode = true } = {}) {
  const send = () => enter(page, user, NEW_PASSWORD);
  await (needsCode ? withCode(page, bank, send) : send());
  await page.locator('ravo-dashboard-view').waitFor();
}

export const tab = (page: Page, name: string) => page.getByRole('tab', { name: words(name) }).click();
