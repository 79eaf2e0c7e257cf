// What a customer does on the pages of beneficiaries and standing orders.
import { type Page } from '@playwright/test';
import { confirm, goBy, input, open, select as selectIn, signIn, toggle } from '../support/customer.ts';
import { type Bank, expect } from '../support/test.ts';

export const BENEFICIARIES = '/private/v1/beneficiaries';

/**
 * The name may be a pattern or a plain text. Several cards can match, so a caller that needs a
 * single one must pass a text that no other card holds.
 */
export const card = (page: Page, name: string | RegExp) => page.locator('ravo-bills-wrapper').filter({ hasText: name });
/**
 * Without a name the filter lets all tiles through, so the first button among them is taken.
 */
export const tile = (page: Page, name?: string | RegExp) => page.locator('ravo-tile').filter({ hasText: name }).getByRole('button').first();

/**
 * Labels are checked one after another. Each check retries until the whole value is equal, so this
 * also waits for a form that is filled late.
 */
export async function expectFilled(page: Page, entries: Readonly<Record<string, string>>) {
  for (const [label, text] of Object.entries(entries)) await expect(input(page, label)).toHaveValue(text);
}

export const select = (page: Page, nth: number, choice: RegExp) => selectIn(page.locator('ravo-select').nth(nth), choice);

/**
 * Leaves the customer signed in and on the page from which startAdding can go on.
 */
export async function openHub(page: Page, user?: string) {
  await signIn(page, user);
  await open(page, 'Transfers', 'Beneficiary Management');
}

export async function startAdding(page: Page, section: string) {
  await toggle(page, section);
  await goBy(page, 'Add New Beneficiary');
}

/** Confirms a new beneficiary, and waits for the call that the receipt orders. */
export async function confirmAndActivate(page: Page, bank: Bank) {
  await confirm(page, bank);
  // Both checks retry, so the function returns once the masked number is shown and the button is
  // disabled.
  await expect(page.locator('ravo-activation-call')).toContainText('05******');
  await expect(page.locator('ravo-activation-call button')).toBeDisabled();
}
