import { type Page } from '@playwright/test';
import { signIn } from '../../../e2e/support/customer.ts';
import { type Figure, slowBank, tap } from '../measures.ts';

/** Milliseconds from the ATM tile to the first page that this customer can use, with a bank that takes 100 ms for each answer. */
const cashTile = (user: string, usable: string) => async (page: Page) => {
  await signIn(page, user);
  await page.locator('body:has(.balance):not(:has(zui-loader-full))').waitFor();
  await page.locator('zui-card-button', { hasText: 'ATM Withdrawal' }).evaluate((tile) => tile.setAttribute('data-measured', ''));
  await slowBank(page);
  return tap(page, '[data-measured]', `body:has(${usable}):not(:has(zui-loader-full))`);
};

export default [
  { what: 'ATM tile to its start page, slow bank', limit: 600, unit: 'ms', measure: cashTile('omar.nocode', '#proceedButton') },
  { what: 'ATM tile to the pending request, slow bank', limit: 800, unit: 'ms', measure: cashTile('badr.pending', 'ravo-pending-request') },
] satisfies Figure[];
