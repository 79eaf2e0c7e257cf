/*
 * Follows a customer through the history of an account: searches by period and by date, a change
 * of account, a nickname, the details of a movement, and what remains when the network or a list
 * fails. The tests go in through openHistory, which leaves ten rows of the first account on
 * screen. Rows and cards show what the customer sees, while searches reads what the bank received.
 * Answers set with bank.next have to be in place before the step that sends the request.
 */
import { type Page } from '@playwright/test';
import { back, closeNotices, expectNotice, goOn, scrollTo, select, signIn, toggle, tryAgain } from '../support/customer.ts';
import { type Bank, expect, inBothLanguages, test } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';

const ACCOUNTS = '/private/v1/accounts';
const rows = (page: Page) => page.locator('zui-list ravo-movement');
const press = (page: Page, id: string) => page.locator(`#${id}`).click();

/** From the card of the dashboard. */
async function openHistory(page: Page, user = 'omar.nocode') {
  await signIn(page, user);
  await page.locator('ravo-dashboard-account:not([inert])').first().getByRole('button').first().click();
  await expect(rows(page)).toHaveCount(10);
}
/**
 * Cuts the query off each recorded path and turns it into a plain object. Values stay strings,
 * hence page '0' and size '10' further down; a path without a query gives an empty object.
 */
const searches = async (bank: Bank, account: number, by: string) =>
  (await bank.received(`${ACCOUNTS}/${account}/transactions/search_by_${by}`)).map(({ path }) =>
    Object.fromEntries(new URLSearchParams(path.split('?')[1])),
  );

inBothLanguages((language) => {
  test('a history is searched, scrolled, and changes with the account', async ({ page, bank, look }) => {
    await openHistory(page);
    await look('history');
    await scrollTo(page, 'end');
    await expect(rows(page)).toHaveCount(20);

    await page.locator('ravo-select-account-card').click();
    const accounts = page.locator('ravo-account-primary');
    await expect(accounts).not.toHaveCount(0);
    await look('history-accounts');
    // The link inside a row acts on that account without choosing it, for the list stays open; a
    // press on the row itself, three steps on, chooses it. In between, the first row gains a link
    // and the second loses its own.
    await accounts.nth(1).locator('.zui-text--type--link').click();
    await expect(accounts.nth(0).locator('.zui-text--type--link')).toBeVisible();
    await expect(accounts.nth(1).locator('.zui-text--type--link')).toHaveCount(0);
    await accounts.nth(1).click();
    await expect(page.locator('ravo-select-account-card')).toContainText(language === 'ar' ? 'الادخار' : 'Savings');
    await expect(rows(page)).toHaveCount(10);
    // Account 1 had been scrolled to 20 rows, yet the search for account 2 starts at page 0 again,
    // and it is sent just once.
    expect(await searches(bank, 2, 'period')).toEqual([expect.objectContaining({ period: 'LAST_30_DAYS', page: '0', size: '10' })]);

    await page.locator('zui-radio-toggle-field label').nth(1).click();
    await press(page, 'searchButton');
    await expect(page.locator('zui-datepicker-range-field zui-form-field-error')).not.toBeEmpty();
    await expect(page.locator('zui-datepicker-range-field input').first()).toBeFocused();
    await look('history-dates');
    expect(await searches(bank, 2, 'date')).toEqual([]);
    const [from, to] = ['01/01/2024', '31/12/2099'];
    await page.locator('zui-datepicker-range-field input').first().fill(from);
    await page.locator('zui-datepicker-range-field input').last().fill(to);
    await press(page, 'searchButton');
    // The form takes day/month/year and the bank gets year-month-day: 31/12/2099 goes out as
    // 2099-12-31. The poll is needed because the press can return before the request is recorded.
    await expect.poll(() => searches(bank, 2, 'date')).toEqual([expect.objectContaining({ dateFrom: '2024-01-01', dateTo: '2099-12-31' })]);

    await page.locator('ravo-select-account-card .zui-text--type--link').click();
    await page.locator('ravo-account-update-nickname input').fill('Holidays');
    await look('history-name');
    // The answer to the update is lost, and still the card has to show the new name and the list
    // has to be loaded anew.
    await bank.next('/private/v1/accounts/update_account_nickname', { fault: 'lost' });
    await press(page, 'saveNickname');
    await expect(page.locator('ravo-select-account-card')).toContainText('Holidays');
    // By date, as it was before.
    await expect.poll(async () => (await searches(bank, 2, 'date')).length).toBe(2);
  });

  test('a movement gets a category and words of its own, a receipt, and is tracked', async ({ page, bank, look }) => {
    await openHistory(page);
    await scrollTo(page, 'end');
    await expect(rows(page)).toHaveCount(20);
    // Counted from 0, this is the thirteenth row, which is there only once the scroll has brought
    // rows 11 to 20.
    await rows(page).nth(12).click();
    await look('history-details');

    // The wait starts before the press and is awaited after it; a download that began before the
    // wait would be missed.
    const saved = page.waitForEvent('download');
    await page.locator('.zui-icon-filePdf').click();
    expect((await saved).suggestedFilename()).toBe('document.pdf');

    await bank.next(`${ACCOUNTS}/trackSwiftGPI`, { status: 500 });
    await press(page, 'status');
    await expectNotice(page);
    await tryAgain(page);
    await expect(page.locator('ravo-generic-wrapper')).toHaveCount(5);
    await look('history-status');
    await back(page);
    await page.locator('zui-text-field input').fill('Rent of the summer house');
    await press(page, 'saveChanges');
    await expect(rows(page)).toHaveCount(10);
  });
});

test('a history goes on when the network is back', async ({ page, context }) => {
  await openHistory(page);
  await context.setOffline(true);
  await scrollTo(page, 'end');
  await expect(page.locator('zui-notification')).toHaveCount(1);
  await expect(page.locator('zui-notification svg')).toHaveCount(2);
  await expect(rows(page)).toHaveCount(10);
  await context.setOffline(false);
  await tryAgain(page);
  await expect(rows(page)).toHaveCount(20);
});

test('a search renews the balance, and a form that is left half filled in is not sent on the way back from a movement', async ({
  page,
  bank,
}) => {
  await openHistory(page);
  await toggle(page, 'private.accounts.account_transaction_history.by_date');
  const dates = page.locator('zui-datepicker-range-field input');
  await dates.first().fill('01/01/2024');
  await dates.last().fill('31/12/2099');
  // Both answers are set before the press, since the search asks for the accounts as well as for
  // the movements. A value of 7 with 2 decimals is shown as 7.00, not as 0.07.
  await bank.next(ACCOUNTS, { status: 200, body: [{ id: 1, balance: { value: 7, currency: 'SAR', decimals: 2 } }] });
  const movement = { id: 1, transactionDescription: 'Bonus', transactionExtraDescription: 'Secret', hideExtraDescription: true };
  await bank.next(`${ACCOUNTS}/1/transactions/search_by_date`, { status: 200, body: [movement] });
  await press(page, 'searchButton');
  await expect(rows(page)).toHaveCount(1);
  await expect(page.locator('ravo-select-account-card')).toContainText('7.00');
  await dates.last().fill('');
  await goOn(page, () => rows(page).first().click());
  await expect(page.locator('ravo-generic-wrapper')).toContainText('Bonus');
  await expect(page.locator('ravo-generic-wrapper')).not.toContainText('Secret');
  await back(page);
  const whole = expect.objectContaining({ dateFrom: '2024-01-01', dateTo: '2099-12-31', page: '0' });
  // Two requests for page 0 are expected, the search and the return from the movement, and both
  // carry the full range although the end date was emptied in between. Requests for later pages
  // are filtered out; the inner page is a field of the query, not the browser page.
  await expect.poll(async () => (await searches(bank, 1, 'date')).filter(({ page }) => page === '0')).toEqual([whole, whole]);
});

test('lists that fail to load cost neither the period nor offer the wrong beneficiaries', async ({ page, bank }) => {
  await bank.next(`${ACCOUNTS}/periods`, { status: 500 });
  await openHistory(page);
  await closeNotices(page);
  await goOn(page, () => rows(page).first().click());
  await back(page);
  // The return from the movement searches with the same period again, though the first request for
  // the list of periods failed.
  await expect.poll(async () => (await searches(bank, 1, 'period')).map(({ period }) => period)).toEqual(['LAST_30_DAYS', 'LAST_30_DAYS']);

  await page.getByRole('button', { name: /show details/i }).click();
  const [type, beneficiary] = ['beneficiary_type', 'select_beneficiary'].map((label) =>
    page.locator('ravo-select').filter({ hasText: someWords(`private.accounts.account_transaction_history.${label}`) }),
  );
  await select(type, words('private.accounts.account_transaction_history.international'));
  await expect.poll(() => bank.received('/private/v1/beneficiaries/INTERNATIONAL')).toHaveLength(1);
  // The first request for the local list fails, and opening the beneficiary field sends the
  // second. Typing bass then has to filter rows that are already there, since the bank has heard
  // two requests at the end, not three.
  await bank.next('/private/v1/beneficiaries/LOCAL', { status: 500 });
  await select(type, words('private.accounts.account_transaction_history.local'));
  await expectNotice(page);
  await beneficiary.locator('.zui-form-field__data').click();
  await expect(page.locator('ravo-choice-row').first()).toHaveText(/^Bassam - \w+$/);
  await page.getByRole('dialog').getByRole('textbox').fill('bass');
  await expect(page.locator('ravo-choice-row')).toHaveCount(1);
  expect(await bank.received('/private/v1/beneficiaries/LOCAL')).toHaveLength(2);
});
