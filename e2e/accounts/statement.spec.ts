/*
 * Reads the statement of an account page by page, searches it by period or by the fields of the
 * other view, and recovers from failures. Most steps are checked twice: by the rows on screen, and
 * by queries, which lists the parameters of each statement request. The indexes and slices into
 * that list count every request since openStatement, so an added step that loads rows shifts them.
 */
import { type Page } from '@playwright/test';
import { choose, downloadReceipt, expectNotice, open, scrollTo, signIn, tap, toggle, tryAgain } from '../support/customer.ts';
import { type Bank, expect, inBothLanguages, test } from '../support/test.ts';
import { openService } from './service-steps.ts';

const ACCOUNTS = '/private/v1/accounts';
const STATEMENT = `${ACCOUNTS}/getAccountStatement`;
const rows = (page: Page) => page.locator('ravo-movement-list ravo-movement');
const search = (page: Page) => page.locator('#searchButton').click();
const queries = async (bank: Bank, account = 1) =>
  (await bank.received(`${STATEMENT}/${account}`)).map(({ path }) => Object.fromEntries(new URLSearchParams(path.split('?')[1])));
/**
 * Steps back in whole days of 86,400,000 ms and writes day/month/year, as the date fields take it:
 * on 15 March 2024 at noon, daysAgo(1) gives 14/03/2024.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toLocaleDateString('en-GB');

async function openStatement(page: Page) {
  await signIn(page);
  await openService(page, 'New Account Transaction History');
  await expect(rows(page)).toHaveCount(20);
}

inBothLanguages(() => {
  test('the statement is scrolled and searched in both views, and a row has its receipt', async ({ page, bank, look }) => {
    await openStatement(page);
    await look('statement');
    expect(await queries(bank)).toEqual([{ period: 'LAST_30_DAYS' }]);
    await scrollTo(page, 'end');
    await expect(rows(page)).toHaveCount(40);

    await toggle(page, 'Transaction History');
    await toggle(page, 'By Date');
    const dates = page.locator('zui-datepicker-range-field input');
    await dates.first().fill(daysAgo(60));
    await search(page);
    await expect(page.locator('zui-datepicker-range-field zui-form-field-error')).toHaveText(/\S/);
    await scrollTo(page, 'top');
    await look('statement-filters');
    // The two are the first load and the scroll; a search with only a start date has sent nothing.
    expect(await queries(bank)).toHaveLength(2);
    await dates.last().fill(daysAgo(1));
    await choose(page, 'Transaction Type', /Salary|راتب/);
    await search(page);
    await expect(rows(page)).toHaveCount(2);
    // Index 2 is the third request. Dates have taken the place of the period, and the names are
    // compared in the order in which they stand in the query.
    expect(Object.keys((await queries(bank))[2])).toEqual(['dateFrom', 'dateTo', 'inOut', 'typeTrans']);

    await tap(page, rows(page).first());
    await look('statement-row');
    expect(await downloadReceipt(page)).toContain('14,500');
    await tap(page, '.complain');
    await expect(rows(page)).toHaveCount(2);
  });
});

test('a failed page is asked for again, a failed search says so, and hidden fields do not count', async ({ page, bank }) => {
  await openStatement(page);
  await bank.next(`${STATEMENT}/1`, { status: 500 });
  await scrollTo(page, 'end');
  await expectNotice(page);
  await tryAgain(page);
  await expect(rows(page)).toHaveCount(40);
  // The first page names no record, the next one continues after 20. The second try must repeat
  // that same '20', or rows would be skipped or doubled.
  expect((await queries(bank)).map(({ lastRecNo }) => lastRecNo)).toEqual([undefined, '20', '20']);

  await toggle(page, 'Transaction History');
  const amounts = page.locator('zui-number-range-field input');
  await amounts.first().fill('500');
  await amounts.last().fill('20');
  await search(page);
  await expect(page.locator('zui-number-range-field zui-form-field-error')).toHaveText(/\S/);
  // The range from 500 to 20 is still wrong but now out of sight, and it must not block the
  // search.
  await toggle(page, 'Statement');
  await bank.next(`${STATEMENT}/1`, { status: 500 });
  await bank.next(ACCOUNTS, { status: 200, body: [{ id: 1, balance: { value: 7, currency: 'SAR', decimals: 2 } }] });
  await search(page);
  await expect(page.locator('ravo-select-account-card')).toContainText('7.00');
  await expect(page.locator('ravo-no-results')).toContainText('loaded');
  await expectNotice(page);
  // Skips the three requests counted above. The one that is left carries the period alone, without
  // the hidden amounts.
  expect((await queries(bank)).slice(3)).toEqual([{ period: 'LAST_30_DAYS' }]);

  await tap(page, 'ravo-select-account-card');
  await tap(page, page.locator('ravo-account-primary').filter({ hasText: 'Travel' }));
  await expect(rows(page).first()).toContainText('USD');
});

inBothLanguages(() => {
  test('without a main account the customer chooses one', async ({ page, bank, look }) => {
    await signIn(page);
    await open(page, 'Account Management');
    // Set only after signing in and opening the menu, so that the answer is left for the statement
    // page. Its one account has nothing but an id and a number.
    await bank.next(ACCOUNTS, { status: 200, body: [{ id: 1, number: '0012' }] });
    await open(page, 'New Account Transaction History');
    await expect(page.locator('ravo-select-account-card')).toBeVisible();
    await look('statement-no-account');
    // Nothing has been searched yet, so the page must not claim that there are no results.
    await expect(page.locator('ravo-no-results')).toHaveCount(0);
    await tap(page, 'ravo-select-account-card');
    await tap(page, page.locator('ravo-account-primary').first());
    await expect(rows(page)).toHaveCount(20);
  });
});
