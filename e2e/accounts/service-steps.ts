// What the tests of the account services share.
import { type Page } from '@playwright/test';
import type { Json } from '../../bank/server/contract.ts';
import { open, select, tap } from '../support/customer.ts';
import { type Bank } from '../support/test.ts';

export const openService = (page: Page, ...entries: string[]) => open(page, 'Account Management', ...entries);
export const accountTiles = (page: Page) => page.locator('ravo-account-picker ravo-tile [role=button]');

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
  await select(page.locator('ravo-select').first(), /Euro|يورو/);
  await select(page.locator('ravo-select').last(), /Savings|ادخار/);
}

/** From the list of complaints to the form of a subject. */
export async function chooseSubject(page: Page, ...choices: RegExp[]) {
  await tap(page, 'zui-button:has(.zui-icon-plus)');
  for (const [level, choice] of choices.entries()) await select(page.locator('ravo-select').nth(level), choice);
  await tap(page, '#newComplaint');
}
