// What people do before they have a login.
import { type Page } from '@playwright/test';
import { giveCode, goOn, tap } from '../support/customer.ts';
import { enter, toFullLogin } from '../support/sign-in.ts';
import { type Bank, expect } from '../support/test.ts';
import { words } from '../support/words.ts';

export const NEW_PASSWORD = 'Olive135';
export const at = (page: Page, step: string) => expect(page).toHaveURL(new RegExp(`-${step}$`));

export async function fillById(page: Page, fields: Record<string, string>) {
  // Runs in the order of the record. Since fill replaces what is there, a second call can correct
  // a single field.
  for (const [id, value] of Object.entries(fields)) await page.locator(`input#${id}`).fill(value);
}

/** Opens the app with a clock that the test can move. */
export async function start(page: Page, address = '/') {
  // The clock has to be in place before the app loads, so that timers set while it starts can be
  // moved too.
  await page.clock.install();
  await page.goto(address);
}

export async function toRegistration(page: Page) {
  await toFullLogin(page);
  await tap(page, 'ravo-register-account-button-component [role=link]');
}

export async function giveId(page: Page, id: string) {
  await expect(page.locator('ravo-journey-lines .ltr')).toHaveText(/\d{8}/);
  await page.locator('ravo-id-entry input').fill(id);
  await goOn(page, () => page.locator('ravo-id-entry input').press('Enter'));
}

/** Types the code that arrives after this step. */
export async function withCode(page: Page, bank: Bank, step: () => Promise<unknown>) {
  // Read before the step runs. Afterwards the last code could already be the new one, and waiting
  // for a code after that would not end.
  const before = await bank.lastCode();
  await step();
  await giveCode(page, bank, await bank.code(before));
}

export async function signInWith(page: Page, bank: Bank, user: string, { needsCode = true } = {}) {
  // Sends NEW_PASSWORD whoever the user is, so it fits users for whom the test has set that
  // password.
  const send = () => enter(page, user, NEW_PASSWORD);
  await (needsCode ? withCode(page, bank, send) : send());
  await page.locator('ravo-dashboard-view').waitFor();
}

export const tab = (page: Page, name: string) => page.getByRole('tab', { name: words(name) }).click();
