/*
 * Measures the way from the card menu to the purchases and the scrolling of a long list of them.
 * Both sign in and open the menu first; the first slows the bank before its tap, while the second
 * uses the same tap just to get there.
 */
import { type Page } from '@playwright/test';
import { open, signIn } from '../../../e2e/support/customer.ts';
import { type Figure, frameWhileScrolling, slowBank, tap } from '../measures.ts';

const PAGE = '.zui-shell__content';

async function toCardMenu(page: Page) {
  await page.goto('/');
  await signIn(page, 'zaid.free');
  await open(page, 'private.dashboard.account_management', 'private.dashboard.credit_cards');
}
const toPurchases = (page: Page) => tap(page, 'ravo-menu-item', 'ravo-card-row');

export default [
  {
    // Four answers, one after the other: the cards, the supplementary ones, the detail, the rows.
    what: 'menu to a card’s purchases, slow bank',
    limit: 1100,
    unit: 'ms',
    async measure(page) {
      await toCardMenu(page);
      await slowBank(page);
      return toPurchases(page);
    },
  },
  {
    what: 'frame while a thousand purchases scroll',
    limit: 20,
    unit: 'ms',
    async measure(page) {
      await toCardMenu(page);
      await toPurchases(page);
      // Scrolling to the end makes the page add rows, and this repeats until at least 1000 are
      // there to scroll through.
      while ((await page.locator('ravo-card-row').count()) < 1000)
        await page.locator(PAGE).evaluate((area) => (area.scrollTop = area.scrollHeight));
      return frameWhileScrolling(page, PAGE);
    },
  },
] satisfies Figure[];
