/*
 * Holds the steps that the instant transfer tests share: locators for the form, and helpers that
 * reach and fill it. Both start functions take one route to the IPS home page and differ only in
 * the button pressed there. The purpose is matched in English or Arabic, so the form can be filled
 * in either language.
 */
import { type Page } from '@playwright/test';
import { amount, goBy, select } from '../support/customer.ts';
import { words } from '../support/words.ts';
import { start } from './steps.ts';

export const bankField = (page: Page) => page.locator('ravo-select').first();
export const identifierField = (page: Page) => page.locator('hr + ravo-select');
export const payeeField = (page: Page) => page.locator('zui-text-field input');
export const purposeField = (page: Page) => page.locator('ravo-select-hierarchical');

async function startOnIpsHome(page: Page, button: string, user?: string) {
  await start(page, 'private.transfers.home.ips', user);
  await goBy(page, button);
}
export const startInstant = (page: Page, user?: string) => startOnIpsHome(page, 'private.transfers.ips.home.ips_transfer', user);
export const startAliases = (page: Page, user?: string) => startOnIpsHome(page, 'private.transfers.ips.home.proxy_management', user);

/** Fills the form of an instant transfer; `typed` goes into the identifier's fields. */
export async function fillInstant(page: Page, sum: string, bank: RegExp, identifier: string, ...typed: string[]) {
  await amount(page).fill(sum);
  await select(bankField(page), bank);
  await select(identifierField(page), words(identifier));
  // The order of `typed` is the order of the inputs: a mobile number fills one, an IBAN takes the
  // name first and then the number.
  for (const [i, text] of typed.entries()) await payeeField(page).nth(i).fill(text);
  await select(purposeField(page), /Family|العائلة/, /Gift|هدية/);
}
