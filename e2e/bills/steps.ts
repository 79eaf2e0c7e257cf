// What the tests of bills, recharges and government fees do.
import { type Locator, type Page } from '@playwright/test';
import { balance, open, select, signIn } from '../support/customer.ts';
import { expect } from '../support/test.ts';

export const BILLS = '/private/v1/bills';
export const MOI = '/private/v1/moi';

/**
 * Leaves the page at `entry` of the SADAD menu. What `user` is when left out is up to `signIn`.
 */
export async function start(page: Page, entry: string, user?: string) {
  await signIn(page, user);
  await open(page, 'SADAD', entry);
}

export const selects = (page: Page) => page.locator('zui-autocomplete-select-field');
/**
 * Fields that are disabled don't count, so positions and counts refer to what the customer can
 * fill.
 */
export const texts = (page: Page) => page.locator('zui-text-field input:enabled');
export const errors = (page: Page) => page.locator('ravo-list-error');
/** A note on what has failed. */
export const warning = (page: Page) => page.locator('ravo-dear-note .hasWarning');
export const lines = (page: Page) => page.locator('ravo-bill-line');

/** A bill or a number to tick, by its number. */
export const row = (page: Page, number: string) => page.locator('ravo-selectable-wrapper > ravo-box').filter({ hasText: number });
/**
 * This is a click and not a `check`, so a second call takes the tick away again.
 */
export const tick = (page: Page, number: string) => row(page, number).getByRole('checkbox').click();
export const amountOf = (page: Page, number: string) => row(page, number).locator('zui-number-field input');

/**
 * Opens the list and clicks its title instead of a choice. It waits until the title has left the
 * page, so that the next step doesn't meet the open list.
 */
export const emptySelect = async (field: Locator) => {
  await field.locator('.zui-form-field__data').click();
  const title = field.page().locator('.cdk-overlay-container .title');
  await title.click();
  await title.waitFor({ state: 'detached' });
};

export async function fillTexts(page: Page, ...values: string[]) {
  // Waits for the form to be drawn, and fails if it has more or fewer fields than there are
  // values.
  await expect(texts(page)).toHaveCount(values.length);
  for (const [i, value] of values.entries()) await texts(page).nth(i).fill(value);
}

export async function fillNewBill(page: Page, number: string, name: string) {
  // The biller is the last dropdown of the form, after the group, which stays as it is.
  await page.locator('zui-dropdown-field .zui-form-field__data').last().click();
  await page.getByRole('option', { name: /Oasis Water|مياه الواحة/ }).click();
  await fillTexts(page, number, name);
}

export const chooseOperator = (page: Page, operator: string) => select(selects(page).first(), operator);

export const expectBalance = (page: Page, sum: string) => expect(balance(page)).toContainText(sum);
