// What the tests of the account services share.
import { type Page } from '@playwright/test';
import type { Json } from '../../bank/server/contract.ts';
import { goOn, open, pick, select as choose } from '../support/customer.ts';
import { type Bank } from '../support/test.ts';
import { SALARY } from '../transfers/steps.ts';

export const openService = (page: Page, ...entries: string[]) => open(page, 'Account Management', ...entries);
export const tap = (page: Page, id: string) => goOn(page, () => page.locator(`#${id}`).click());
export const accountTiles = (page: Page) => page.locator('ravo-account-picker ravo-tile [role=button]');
export const chooseAccount = (page: Page, name = SALARY) => pick(page, name);
export const scrollTo = (page: Page, where: 'top' | 'end') =>
  page.locator('.zui-shell__content').evaluate(async (area, top) => {
    area.scrollTo(0, top ? 0 : area.scrollHeight);
    await new Promise(requestAnimationFrame);
  }, where === 'top');

export const select = (page: Page, label: RegExp) => page.locator('ravo-select').filter({ hasText: label });
export { choose };

/** The bodies that went to a path or below it, decrypted and without their empty fields. */
export async function bodies(bank: Bank, base: string, method: string): Promise<Json[]> {
  const calls = (await bank.received(undefined, method)).filter(({ path }) => path.startsWith(base));
  return calls.map(({ body }) => Object.fromEntries(Object.entries(body ?? {}).filter(([, value]) => value !== null)));
}

export async function orderCash(page: Page, amount = '300', pin = '0123') {
  await page.locator('zui-number-field input').fill(amount);
  await page.locator('.number--masked input').fill(pin);
  await page.locator('#proceed').click();
}

export async function chooseNewAccount(page: Page) {
  await choose(page.locator('ravo-select').first(), /Euro|يورو/);
  await choose(page.locator('ravo-select').last(), /Savings|ادخار/);
}

/** From the list of complaints to the form of a subject. */
export async function chooseSubject(page: Page, ...choices: RegExp[]) {
  await goOn(page, () => page.locator('zui-button:has(.zui-icon-plus)').click());
  for (const [level, choice] of choices.entries()) await choose(page.locator('ravo-select').nth(level), choice);
  await tap(page, 'newComplaint');
}
