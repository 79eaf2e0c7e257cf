/*
 * Searches the histories of bills, government payments and refunds, and checks the rows, the
 * receipts and the requests behind them. Two filters work at different places: the form is sent to
 * the bank by search, while narrow reduces the rows on the page. The government and refund
 * histories come in pages, and scrolling to the end of the list loads the next one. Later tests
 * cover failed requests and ranges of dates.
 */
import { type Page } from '@playwright/test';
import { expectNotice, keepReceipt, lastPosted, press, select, toggle, tryAgain } from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { BILLS, MOI, selects, start } from './steps.ts';

const ENTRY = 'Payment History';
const entries = (page: Page) => page.locator('.entry');
const search = (page: Page) => page.locator('#finish').click();
const narrow = (page: Page, text: string) => page.locator('ravo-search-field input').fill(text);
/**
 * The rows scroll inside their own list, so scrolling the window would load nothing.
 */
const scrollDown = (page: Page) => page.locator('.rows').evaluate((list) => list.scrollTo(0, list.scrollHeight));

/**
 * Waits for a count before it scrolls, as a scroll during loading could be lost. The counts are
 * running totals: 10, 20, 30, 34 means three pages of ten and one of four. It scrolls once more
 * after the last count.
 */
async function scrollThrough(page: Page, ...counts: number[]) {
  for (const count of counts) {
    await expect(entries(page)).toHaveCount(count);
    await scrollDown(page);
  }
}

inBothLanguages(() => {
  test('searches and narrows the three histories, and scrolls the paged ones to their end', async ({ page, bank, look }) => {
    await start(page, ENTRY);
    await select(selects(page).nth(2), /Branch|فرع/);
    await look('history-form');
    await search(page);
    await expect(entries(page)).toHaveCount(2);
    await look('history-sadad');
    // The chosen channel is sent as a code, and what the customer left open goes out as an empty
    // text or null.
    expect(await lastPosted(bank, `${BILLS}/history`)).toMatchObject({
      channel: '2',
      subscribeNumber: '',
      billerGroupId: null,
      dateFrom: null,
    });
    await narrow(page, '234.50');
    await expect(entries(page)).toHaveCount(1);
    // Changes the biller in the form without a new search. The receipt must still describe the
    // entry that was found, hence Noor Electricity below.
    await select(selects(page).nth(1), /Hearth Gas|غاز الموقد/);
    expect(await keepReceipt(page)).toMatch(/Branch.*Noor Electricity/s);

    await toggle(page, 'Government');
    await search(page);
    await expect(entries(page)).toHaveCount(10);
    await look('history-government');
    await scrollThrough(page, 10, 20, 30, 34);
    await expect(entries(page).first()).toContainText(/Renew a licence|تجديد رخصة/);
    // Narrowing comes after the scrolling, when all 34 entries are loaded and can be matched.
    await narrow(page, '5500100033');
    await expect(entries(page)).toHaveCount(1);

    await toggle(page, 'Refund');
    await toggle(page, 'Biller');
    // Nothing is chosen yet, and this search sends no request. The count of three at the end of
    // the test would otherwise be exceeded.
    await search(page);
    await select(selects(page).first(), /Driving|القيادة/);
    await look('history-refund-form');
    await select(selects(page).nth(1), /Renew a licence|تجديد رخصة/);
    await select(selects(page).nth(2), /Refunded|تم الاسترداد/);
    await select(selects(page).nth(3), /This bank|هذا البنك/);
    await search(page);
    await scrollThrough(page, 10, 20, 26);
    await look('history-refund');
    await narrow(page, '880034');
    await expect(entries(page)).toHaveCount(1);
    // The 26 refunds take three requests, of 10, 10 and 6. Neither the scroll at the end nor the
    // narrowing asks for more.
    expect(await bank.received(`${MOI}/refund/history`)).toHaveLength(3);
  });
});

test('a page that failed is asked for again, and a failed search shows no rows of the one before', async ({ page, bank }) => {
  const PAYMENTS = `${MOI}/payment/history`;
  await start(page, ENTRY);
  await toggle(page, 'Government');
  await search(page);
  await expect(entries(page)).toHaveCount(10);
  // Queued after the first page has arrived, so it is the second page that fails.
  await bank.next(PAYMENTS, { status: 500 });
  await scrollDown(page);
  await expectNotice(page);
  await tryAgain(page);
  await expect(entries(page)).toHaveCount(20);
  // Pages count from 0. The retry has to repeat page 1, since going on to page 2 would leave a gap
  // of ten entries.
  expect((await bank.received(PAYMENTS)).map(({ path }) => /page=(\d)/.exec(path)?.[1])).toEqual(['0', '1', '1']);

  await bank.next(PAYMENTS, { status: 500 });
  // The two leading noughts are dropped before sending, and the other twenty digits have to arrive
  // unchanged, which a number could not hold exactly.
  await page.locator('zui-number-field input').fill('0098765432109876543210');
  await search(page);
  await expectNotice(page);
  // The twenty rows of the earlier search must be gone, or they would pass for the result of this
  // one.
  await expect(entries(page)).toHaveCount(0);
  await tryAgain(page);
  await expect(page.locator('ravo-no-results')).toContainText('No Results Found');
  expect(await lastPosted(bank, PAYMENTS)).toMatchObject({ sadadReferenceNumber: '98765432109876543210' });

  // The configuration, which has the service's name, writes this biller as 091.
  await bank.next(PAYMENTS, { status: 200, body: [{ billerId: '91', serviceCode: 41 }] });
  await search(page);
  await expect(entries(page)).toContainText('Renew a licence');
});

test('a range of dates is sent as days, and finds what was paid on them', async ({ page, bank }) => {
  await start(page, ENTRY);
  const [from, to] = [0, 1].map((end) => page.locator('zui-datepicker-range-field input').nth(end));
  // A closing picker may still be on the page while the next one opens, so the last button is the
  // one to use.
  const done = page.locator('.zui-picker__content [class*=done]').last();
  await from.click();
  await done.click();
  await expect(from).toHaveValue(/\d{4}$/);
  // A single picker means that the first has gone and the one for the end of the range is open.
  // The next click would otherwise hit the wrong one.
  await expect(page.locator('.zui-picker__content')).toHaveCount(1);
  await done.click();
  await expect(to).toHaveValue(await from.inputValue());
  await search(page);
  await expect(page.locator('ravo-no-results')).toBeVisible();
  // The field shows the day first and the bank gets the year first, as in 31/12/2030 to
  // 2030-12-31.
  const today = (await from.inputValue()).split('/').reverse().join('-');
  expect(await lastPosted(bank, `${BILLS}/history`)).toMatchObject({ dateFrom: today, dateTo: today });

  await from.click();
  // Clearing from the first field empties the whole range, as the request below shows with null at
  // both ends.
  await press(page, 'Clear Selection');
  await expect(from).toHaveValue('');
  await search(page);
  await expect(entries(page).first()).toBeVisible();
  expect(await lastPosted(bank, `${BILLS}/history`)).toMatchObject({ dateFrom: null, dateTo: null });
});
