/*
 * Drives the card services in a browser as a signed-in customer and compares what the page shows
 * with what the `bank` fixture was asked to do. Tests that make transactions hand a road's name to
 * `complete`, which stops on the summary page; they read the receipt there, then call `finish`
 * before the next road can start. What one road changes is expected to show up later in the same
 * test, so the roads can't be reordered freely.
 */
import { type Page } from '@playwright/test';
import {
  back,
  boxes,
  confirm,
  downloadReceipt,
  expectNotice,
  finish,
  goOn,
  notices,
  open,
  press,
  scrollTo,
  signIn,
  tap,
  toggle,
} from '../support/customer.ts';
import { type Bank, expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { asked, EVERYDAY, lastSent, type Look, NEW, ONLINE, openCards, roads, rows, tile } from './roads.ts';

/** Walks a road to its last page. */
async function complete(name: keyof typeof roads, { page, bank, look }: { page: Page; bank: Bank; look: Look }) {
  // The walk ends on the confirmation page and leaves confirming to this function, so a road can
  // also be used without `complete`.
  await roads[name].walk(page, look);
  await look(`cards-${name}-confirm`);
  await confirm(page, bank);
  await look(`cards-${name}-summary`);
  // `toEqual` compares the whole list: a second request or a missing change of state fails here,
  // even when the summary looks right.
  expect(await asked(bank, roads[name].family)).toEqual(['POST', 'SUCCESS']);
}

// The body runs once per language, so page texts are matched by patterns holding both wordings or
// by keys. Receipts are compared with English text in either run.
inBothLanguages((language) => {
  // One confirms by a code, the other freely.
  const customer = language === 'en' ? 'omar.nocode' : 'zaid.free';
  test.beforeEach(({ page }) => signIn(page, customer));

  test('reads a card’s purchases and statements', async ({ page, bank, look }) => {
    await openCards(page, 'details');
    await expect(rows(page)).toHaveCount(10);
    await look('cards-details');
    await scrollTo(page, 'end');
    await expect(rows(page).nth(19)).toBeAttached();
    // The scroll to the end, which brought in rows 11 to 20, has left the first row out of view.
    await rows(page).first().scrollIntoViewIfNeeded();
    await look('cards-details-rows');
    await tap(page, rows(page).first());
    await look('cards-purchase');
    await goOn(page, () => back(page));

    await toggle(page, 'private.credit_cards.details.pending');
    await expect(rows(page).nth(1)).toContainText(/Declined|مرفوضة/);
    await look('cards-details-pending');
    await tap(page, rows(page).nth(1));
    expect(await downloadReceipt(page)).toContain('Declined');
    await goOn(page, () => back(page));
    await toggle(page, 'Under Installment');
    await tap(page, rows(page).first());
    await look('cards-instalment');
    await goOn(page, () => back(page));

    await tile(page, EVERYDAY).click();
    await look('cards-details-picker');
    // `tile` takes the first match, so the search is limited to the dialog; the page behind it has
    // tiles too.
    await tile(page.getByRole('dialog'), ONLINE).click();
    await expect(rows(page)).toHaveCount(4);
    await page.getByText(/In full|كامل المبلغ/).click();
    await expectNotice(page, 'Your payment method has been changed');
    // "In full" is sent as the string '100'. Card 1 shows that the change went to the card picked
    // in the dialog.
    expect(await lastSent(bank, 'paymentMethods')).toMatchObject({ card: { id: 1 }, newPaymentMethod: '100' });
    await goOn(page, () => back(page));

    await openCards(page, 'eStatement');
    const statements = page.locator('ravo-card-statement');
    await expect(statements).toHaveCount(10);
    await look('cards-statements');
    // Each attempt scrolls again before it counts. The list grows from 10 to 26 only as its end is
    // reached, so one scroll followed by a plain wait might stop short.
    await expect.poll(() => scrollTo(page, 'end').then(() => statements.count())).toBe(26);
    await tap(page, tile(page, EVERYDAY));
    await tap(page, tile(page, ONLINE));
    await expect(statements).toHaveCount(2);
    expect(await downloadReceipt(page, statements.last().locator('.zui-icon-filePdf'))).toContain(ONLINE);
  });

  test('pays a card, draws cash and turns a purchase into instalments', async ({ page, bank, look }) => {
    await complete('payment', { page, bank, look });
    expect(await downloadReceipt(page)).toContain('6,150.40 SAR');
    await finish(page);
    await complete('cash', { page, bank, look });
    expect(await downloadReceipt(page)).toContain('1,200.50 SAR');
    await finish(page);
    await complete('instalments', { page, bank, look });
    expect(await downloadReceipt(page)).toContain('Oasis Electronics');
    await finish(page);

    await tap(page, page.locator('ravo-dashboard-account:not([inert])').first().getByRole('button').first());
    // The `s` flag lets `.*` cross line breaks. The cash of 1,200.50 must stand above the payment
    // of 6,150.40, which was made before it.
    await expect(page.locator('zui-list')).toContainText(/1,200\.50.*6,150\.40/s);
    await goOn(page, () => back(page));
    await open(page, 'private.dashboard.credit_cards');

    await openCards(page, 'details');
    await expect(tile(page, EVERYDAY)).toContainText('3,557.10');
    // These figures rest on all three roads above; another amount or order in `roads` means new
    // values here.
    await expect(rows(page).nth(2)).toContainText('-6,150.40');
    await toggle(page, 'Under Installment');
    await expect(rows(page).first()).toContainText('1,179.45');
  });

  test('changes a card’s program and limit', async ({ page, bank, look }) => {
    await complete('limit', { page, bank, look });
    await expect(boxes(page)).toContainText('1,500.50');
    expect(await downloadReceipt(page)).toContain('35,000.00 SAR');
    await finish(page);
    await complete('program', { page, bank, look });
    expect(await downloadReceipt(page)).toContain('Tavoni Plus');
    await finish(page);
    await expect(tile(page, EVERYDAY)).toContainText('35,000.00');
    // Nothing reopens the card details: finishing the change of program has to lead back to them.
    await press(page, 'More Details');
    await expect(page.locator('zui-autocomplete-select-field')).toContainText('Tavoni Plus');
  });

  test('activates a card, assigns a PIN and sees it digit by digit', async ({ page, bank, look }) => {
    await complete('activation', { page, bank, look });
    await expect(tile(page, NEW)).toContainText(/\((Active|نشطة)\)/);
    await finish(page);
    await complete('assignPin', { page, bank, look });
    await finish(page);

    // In a new page: a timer that began on the real clock can't be cleared on the fake one.
    await page.clock.install();
    await page.goto('/');
    await signIn(page, customer);
    // Not done through `complete`, because the observer must be in place before the confirmation
    // brings up the PIN.
    await roads.viewPin.walk(page);
    const pin = page.locator('ravo-view-pin');
    await page.evaluate(() => {
      // A digit may show too briefly for repeated locator checks, so the page itself records each
      // text it sees. The set hangs on `window`, and a full page load before it is read would lose
      // it.
      const seen = new Set<string | null | undefined>();
      Object.assign(window, { seen });
      const note = () => seen.add(document.querySelector('ravo-view-pin')?.textContent);
      // `characterData` catches text changed in place, `childList` nodes that are swapped.
      new MutationObserver(note).observe(document.body, { subtree: true, childList: true, characterData: true });
    });
    await confirm(page, bank);
    await expect(pin).toBeVisible();
    await page.clock.runFor(7000);
    expect(await notices(page).count()).toBe(0);
    await look('cards-viewPin-summary');
    // With the 7 seconds before, 23 seconds have passed on the fake clock; the page must by then
    // have left for the dashboard by itself.
    await page.clock.runFor(16_000);
    await expect(page).toHaveURL(/dashboard/);
    const seen = await page.evaluate(() => [...(window as unknown as { seen: Set<string> }).seen].filter(Boolean));
    // `*` sorts before digits, hence this order. Laid over each other, the masks give 0917, the
    // PIN typed in the `assignPin` road, and no text with two digits visible may appear.
    expect(seen.sort()).toEqual(['****', '***7', '**1*', '*9**', '0***']);
  });

  test('stops and re-issues credit and debit cards', async ({ page, bank, look }) => {
    await complete('stop', { page, bank, look });
    await expect(boxes(page)).toContainText(someWords('private.credit_cards.stop_reissue.S'));
    await finish(page);
    await complete('reissue', { page, bank, look });
    await finish(page);
    await openCards(page, 'stop_reissue');
    await toggle(page, 'Re-issue');
    // Given an array, the assertion also fixes the count: the card stopped above is the only one
    // left to re-issue.
    await expect(page.locator('ravo-credit-card')).toContainText([ONLINE]);
    // The debit roads open their menu from the dashboard, three levels up.
    for (let level = 0; level < 3; level++) await goOn(page, () => back(page));

    await complete('debitStop', { page, bank, look });
    expect(await lastSent(bank, 'debit/stops')).toMatchObject({
      reason: 'STOLEN',
      type: 'STOP_ATM',
      alreadyExecuted: false,
      card: { id: 2 },
    });
    await finish(page);
    await complete('debitReissue', { page, bank, look });
    // The walk takes the first tile without naming a card; id 2 shows that it is the one just
    // stopped.
    expect(await lastSent(bank, 'debit/reissues')).toMatchObject({ type: 'REISSUE_ATM', alreadyExecuted: false, card: { id: 2 } });
    await finish(page);
    await expect(page).toHaveURL(/dashboard/);
  });

  test('applies for a prepaid and a credit card, and finds both applications', async ({ page, bank, look }) => {
    await complete('prepaid', { page, bank, look });
    expect(await lastSent(bank, 'prepaid/application')).toMatchObject({ printedNameOnCardEnum: 'INITIAL', account: { id: 2 } });
    await downloadReceipt(page);
    await finish(page);
    await complete('application', { page, bank, look });
    await expect(boxes(page)).toContainText('55,000.00');
    // An image that failed to load has a natural width of 0, so this proves more than the
    // element's presence.
    await expect(page.locator('ravo-card-product img')).toHaveJSProperty('naturalWidth', 640);
    expect(await downloadReceipt(page)).toContain('Gold');
    await finish(page);

    // A dispatched click skips Playwright's checks for visibility and position, so the slide
    // needn't be in view.
    await goOn(page, () => page.locator('.slide.apply').dispatchEvent('click'));
    await open(page, 'private.credit_cards.home.apply_track_card');
    await expect(rows(page)).toHaveCount(4);
    await toggle(page, 'Track My Cards');
    await expect(tile(page, NEW)).toBeVisible();
  });
});
