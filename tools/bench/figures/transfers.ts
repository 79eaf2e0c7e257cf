/*
 * Times three moments of a transfer. The local and instant ones prepare the form at full speed and
 * slow the bank before the last input; the step change between own accounts keeps the bank fast.
 */
import { type Page } from '@playwright/test';
import { amount, pick, SALARY } from '../../../e2e/support/customer.ts';
import { bankField, startInstant } from '../../../e2e/transfers/instant-steps.ts';
import { HARBOUR, start } from '../../../e2e/transfers/steps.ts';
import { type Figure, slowBank, tap } from '../measures.ts';

/**
 * Matches a fee that is both checked and enabled.
 */
const CHOSEN_FEE = '.radio-toggle-field__label.is-checked:not(.is-disabled)';

/** Two answers in a row: the rail, then its fee. */
async function amountToProceed(page: Page) {
  await page.goto('/');
  await start(page, 'private.transfers.home.local');
  await pick(page, HARBOUR, SALARY);
  await page.locator(CHOSEN_FEE).waitFor();
  await slowBank(page);
  await amount(page).fill('100');
  // The old fee has to go first, or the tap would find it at once and end too early.
  await page.locator(CHOSEN_FEE).waitFor({ state: 'detached' });
  return tap(page, '#proceed button', `zui-form:has(${CHOSEN_FEE}) #proceed button:enabled`);
}

/** Check and fee go out together. */
async function bankToIdentifiers(page: Page) {
  await page.goto('/');
  await startInstant(page);
  await pick(page, SALARY);
  await amount(page).fill('100');
  await bankField(page).locator('.zui-form-field__data').click();
  // The choices are loaded before the bank slows down, which leaves the answers to the choice
  // itself in the time.
  await page.locator('ravo-choice-row').first().waitFor();
  await slowBank(page);
  return tap(page, 'ravo-choice-row', 'hr + ravo-select');
}

async function stepChange(page: Page) {
  await page.goto('/');
  await start(page, 'private.transfers.home.my_accounts');
  await page.locator('ravo-tile').first().waitFor();
  return tap(page, 'ravo-tile [role=button]', 'ravo-transfers-self-from-view');
}

export default [
  { what: 'local: amount to a usable Proceed, slow bank', limit: 400, unit: 'ms', measure: amountToProceed },
  { what: 'instant: bank to identifiers, slow bank', limit: 300, unit: 'ms', measure: bankToIdentifiers },
  { what: 'own accounts: step change', limit: 50, unit: 'ms', measure: stepChange },
] satisfies Figure[];
