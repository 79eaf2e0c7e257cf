/*
 * Times two taps around beneficiaries and the typing in their search. For the taps, the customer
 * signs in and walks to the starting page first, and the bank is slowed just before the tap, so
 * that the way there doesn't wait for it. The search swaps the bank's list for 500 made-up entries
 * instead and measures inside the page.
 */
import { type Page } from '@playwright/test';
import { open, signIn } from '../../../e2e/support/customer.ts';
import { type Figure, slowBank, tap } from '../measures.ts';

const CARD = 'ravo-bills-wrapper';

async function openMenu(page: Page, ...entries: string[]) {
  await signIn(page, 'zaid.free');
  await open(page, 'Transfers', ...entries);
}

/** The mark lets a plain selector find what only its text tells apart. */
async function tapHubEntry(page: Page) {
  await page.locator('ravo-menu-item', { hasText: 'Beneficiary Management' }).evaluate((entry) => (entry.id = 'hub'));
  return tap(page, '#hub', CARD);
}

async function hub(page: Page) {
  await openMenu(page);
  await slowBank(page);
  return tapHubEntry(page);
}

/**
 * The account card must stand before the bank slows down, or its own loading would fall into the
 * time.
 */
async function fee(page: Page) {
  await openMenu(page, 'Standing Orders', 'Within KVB');
  await page.locator('ravo-beneficiaries-card [role=button]').first().click();
  await page.locator('ravo-select-account-card').first().waitFor();
  await slowBank(page);
  return tap(page, 'ravo-select-account-card [role=button]', 'ravo-record-boxes ravo-amount-item');
}

/** The slowest key of a search that narrows the list and is taken back again. */
async function search(page: Page) {
  await openMenu(page);
  const body = Array.from({ length: 500 }, (_, id) => ({
    ...{ id, nickName: `Payee ${id}`, name: `Full Name ${id}`, status: id % 5 ? 'ACTIVE' : 'INACTIVE' },
    account: { number: String(20_000_000_000_000 + id) },
  }));
  // The rule has to be in place before the tap below opens the list.
  await page.request.post('/control/rule', { data: { path: '/private/v1/beneficiaries/BANK', status: 200, body } });
  await tapHubEntry(page);
  return page.locator('zui-text-field input').evaluate(async (input: HTMLInputElement) => {
    const painted = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    // A cancelled animation rejects its `finished` promise; `allSettled` lets the measure go on
    // all the same.
    await Promise.allSettled(document.getAnimations().map(({ finished }) => finished));
    const times = [];
    for (const text of ['4', '42', '421', '42', '4', '']) {
      // A timeout set in a frame callback runs after that frame, so each key starts on a settled
      // page and ends once its own frame is done.
      await painted();
      const start = performance.now();
      input.value = text;
      input.dispatchEvent(new Event('input'));
      await painted();
      times.push(performance.now() - start);
    }
    return Math.max(...times);
  });
}

export default [
  { what: 'menu to the list of beneficiaries, slow bank', limit: 600, unit: 'ms', measure: hub },
  { what: 'account to the fee of a standing order, slow bank', limit: 600, unit: 'ms', measure: fee },
  { what: 'a key in the search of 500 beneficiaries', limit: 100, unit: 'ms', measure: search },
] satisfies Figure[];
