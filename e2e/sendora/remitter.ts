// What a customer does on all remittance screens.
import { type Page } from '@playwright/test';
import { card } from '../beneficiaries/steps.ts';
import { open, signIn, tap, toggle } from '../support/customer.ts';
import { expect, watchRequests } from '../support/test.ts';
import { labelled } from '../support/words.ts';

export const SENDORA = '/private/v1/sendora';

export async function startTransfer(page: Page, user?: string) {
  await signIn(page, user);
  await open(page, 'Transfers', 'Sendora');
}

export const showSection = (page: Page) => toggle(page, 'Sendora Transf.');
/** From the hub of beneficiaries to the details of one. */
export async function showBeneficiary(page: Page, name: string) {
  await showSection(page);
  await tap(page, card(page, name).getByRole('button').first());
}

export const openHistory = (page: Page) => open(page, 'private.dashboard.account_management', 'Sendora Transaction History');

export const select = (page: Page, label: string) => page.getByRole('combobox', { name: labelled(label) });

/** The bank's words come in the customer's language, so an option is named in both: `/Egypt|مصر/`. */
export async function choose(page: Page, label: string, option: RegExp) {
  const quiet = watchRequests(page);
  await select(page, label).click();
  await page.getByRole('option', { name: option }).first().click();
  await expect(page.getByRole('listbox')).toHaveCount(0);
  // Each answer may lead to another question, and the form takes no press in between.
  await quiet();
}

/** From the list of beneficiaries to the amount, with the first account. */
export async function payTo(page: Page, name: string) {
  await tap(page, page.locator('ravo-recipient-card', { hasText: name }));
  await tap(page, page.locator('ravo-account-picker ravo-tile [role=button]').first());
}
