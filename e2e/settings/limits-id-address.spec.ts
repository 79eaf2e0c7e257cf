/*
 * Covers changes of the daily limit, the ID expiry and the national address, and what the pages
 * say when one of them is refused or answered with nothing. Successful changes are checked twice,
 * on the summary and again where the value is used or shown later. This matters because the bank
 * may return other values than the customer entered, and the pages have to show the bank's.
 */
import { type Page } from '@playwright/test';
import {
  back,
  boxes,
  button,
  confirm,
  downloadReceipt,
  expectNotice,
  finish,
  goBy,
  goOn,
  lastPosted,
  note,
  open,
  openSetting,
  press,
  proceed,
  tap,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { expectText, start } from './steps.ts';

const LIMITS = 'Daily Limits Management';
const ADDRESS = '/private/v1/users/national_address';

/**
 * Matches only while a single limit is being edited; the list of limits is read through `boxes`.
 */
const limit = (page: Page) => page.locator('zui-number-field input');
const edit = (page: Page, kind: string) => tap(page, page.getByRole('button', { name: someWords(kind) }));

inBothLanguages(() => {
  test('raises a limit and reads of the call; lowers it and meets it in the next transfer', async ({ page, bank, look }) => {
    await start(page, [LIMITS]);
    await expect(boxes(page)).toHaveCount(3);
    await look('settings-limits');
    await edit(page, 'To a Beneficiary');
    // One more than the highest amount, 200,000. The field names that maximum, and Proceed stays
    // disabled until the amount is lowered.
    await limit(page).fill('200001');
    await expect(button(page, 'Proceed')).toBeDisabled();
    await expect(page.locator('zui-number-field')).toContainText(/200,?000/);
    await look('settings-limit');
    await limit(page).fill('80000');
    await proceed(page);
    await look('settings-limit-confirm');
    // That it waits for the call is said by the number alone.
    const change = { state: 'PENDING', validationType: null, limitAmount: { value: 80000.5, currency: 'SAR' } };
    // Replaces parts of the answer to the confirmation. 80,000 was typed and 80,000.50 comes back,
    // so the summary below can have its amount only from the bank.
    await bank.next('/private/v1/dailyLimitTransfer/*', { method: 'PATCH', change });
    await confirm(page, bank);
    await expect(note(page)).toContainText('05******02');
    await expect(boxes(page)).toContainText('80,000.50');
    await look('settings-limit-summary');
    await finish(page);
    await expect(boxes(page).nth(1)).toContainText('80,000');

    await edit(page, 'To a Beneficiary');
    // Lowering from 80,000 to 750 needs no call, so the summary carries no note this time.
    await limit(page).fill('750');
    await proceed(page);
    await confirm(page, bank);
    await expect(note(page)).toHaveCount(0);
    await finish(page);
    await goOn(page, () => back(page));
    await open(page, 'Transfers', 'Within KVB');
    // Taps the first choice on each step until the page for the amount is reached, however many
    // steps lie between.
    while (!page.url().endsWith('details')) await tap(page, page.locator('ravo-picker-list ravo-tile [role=button]').first());
    await expect(page.locator('ravo-transfer-amount')).toContainText('750');
  });

  test('renews the ID', async ({ page, bank, look }) => {
    await start(page, ['ID Expiry Update']);
    await expect(boxes(page)).toContainText(/\d\d\/\d\d\/14\d\d/);
    // Kept to show that the renewal changes what is displayed, and compared as rendered text, like
    // the later check against `renewed`.
    const before = await boxes(page).innerText();
    await look('settings-id');
    await goBy(page, 'Update ID Expiry');
    await confirm(page, bank);
    await look('settings-id-summary');
    const renewed = await boxes(page).innerText();
    expect(renewed).not.toBe(before);
    await finish(page);
    await openSetting(page, 'ID Expiry Update');
    await expect(boxes(page)).toHaveText(renewed, { useInnerText: true });
    // Once renewed, there is nothing left to update, so the action is offered but disabled.
    await expect(button(page, 'Update ID Expiry')).toBeDisabled();
  });

  test('takes over the address that the post has, and keeps the receipt', async ({ page, bank, look }) => {
    await start(page, ['National Address']);
    await expect(boxes(page)).toContainText('12212');
    await look('settings-address');
    await goBy(page, 'Update');
    // The request carries the address on file, with postcode 12212. The new one, 23435, appears
    // only when the setting is reopened after the confirmation.
    expect(await lastPosted(bank, ADDRESS)).toMatchObject({ postCode: '12212', districtId: null, alreadyExecuted: false });
    await look('settings-address-confirm');
    await confirm(page, bank);
    await look('settings-address-summary');
    // The receipt names the street in these same words in both languages.
    expect(await downloadReceipt(page)).toContain('Prince Sultan Street');
    await finish(page);
    await openSetting(page, 'National Address');
    await expect(boxes(page)).toContainText('23435');
  });
});

test("what can't be updated here says why", async ({ page, bank }) => {
  await start(page, ['ID Expiry Update'], 'salma.outdated');
  await expectText(note(page), 'Visit the Branch to update your ID');
  await expect(button(page, 'Update ID Expiry')).toBeDisabled();

  await openSetting(page, 'National Address');
  // A status of 200 that still means no: the flag alone has to produce the notice and disable the
  // button.
  await bank.next(ADDRESS, { status: 200, body: { maxAttempts: true } });
  await press(page, 'Update');
  await expectNotice(page, /Maximum National Address update attempts/);
  await expect(button(page, 'Update')).toBeDisabled();
  await goOn(page, () => back(page));
  // The block came from that one altered answer. After reopening, the button works again and the
  // bank gives its own reason.
  await openSetting(page, 'National Address');
  await press(page, 'Update');
  await expectNotice(page, 'You have no address registered with Saudi Post.');
});

test('an empty answer to a change is a failure: no page opens without values, and none says what nobody has said', async ({
  page,
  bank,
}) => {
  // Presses `name` while the bank answers the POST at `path` with success but an empty body. The
  // page has to tell of a failure and must not open the confirmation, which would have no values
  // to show.
  const refuses = async (path: string, name: string) => {
    await bank.next(path, { method: 'POST', status: 200, body: {} });
    await press(page, name);
    await expectNotice(page);
  };
  await start(page, [LIMITS], 'zaid.free');
  await edit(page, 'To a Beneficiary');
  await limit(page).fill('750');
  await refuses('/private/v1/dailyLimitTransfer', 'Proceed');
  // The same form goes on with the amount typed before the failure, now that the bank answers in
  // full.
  await proceed(page);
  await expect(boxes(page)).toContainText('750');

  await openSetting(page, 'National Address');
  await refuses(ADDRESS, 'Update');
  await openSetting(page, 'ID Expiry Update');
  await refuses('/private/v1/users/amend/update_expiry_info', 'Update ID Expiry');
  // The empty answer gives no reason, so the page must not claim one, such as a visit to the
  // branch.
  await expect(note(page)).toHaveCount(0);
  await goBy(page, 'Update ID Expiry');

  await openSetting(page, 'My Information');
  await goBy(page, 'Update Information');
  // The POST is sent from the last form only, so the empty answer is prepared once that form is
  // open.
  while (!page.url().endsWith('educationWork')) await proceed(page);
  await refuses('/private/v1/customer/kyc/updateCustomerKYCinfo', 'Proceed');
});
