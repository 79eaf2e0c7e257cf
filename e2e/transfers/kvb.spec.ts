/*
 * Drives transfers within the bank: pick a beneficiary, pick an account, type the amount, confirm.
 * A transfer is created with a POST, confirmed or cancelled with a PATCH and read back with a GET,
 * so the tests break one of these and then check both what the customer reads and which requests
 * arrived. The lists compared with `asked` are what guards against paying twice. The user matters:
 * zaid.free confirms without a code, while the default user has to give one.
 */
import { type Page } from '@playwright/test';
import {
  amount,
  back,
  balance,
  boxes,
  closeNotices,
  codeField,
  downloadReceipt,
  expectNotice,
  giveCode,
  goOn,
  input,
  notices,
  open,
  signIn,
  tap,
  tapTwice,
} from '../support/customer.ts';
import { enter, logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { asked, TRANSFERS } from './steps.ts';

/**
 * Beneficiaries and accounts are both shown as these tiles, so an index means one or the other
 * depending on the page reached. Make sure that the page has changed before picking from the
 * second list.
 */
const tile = (page: Page, index: number) => page.locator('ravo-picker-list ravo-tile [role=button]').nth(index);
const notes = (page: Page) => input(page, 'Notes');
const proceed = (page: Page) => page.locator('#proceed');

/**
 * Positions in the list of beneficiaries; the empty place skips index 3, which these tests don't
 * use.
 */
const [TO_RIYAL, TO_DOLLAR, INACTIVE, , WITHOUT_PURPOSE] = [0, 1, 2, 3, 4];

async function start(page: Page, user?: string) {
  await signIn(page, user);
  await open(page, 'Transfers', 'Within KVB');
}
/** From the list of beneficiaries to the amount. */
async function choose(page: Page, beneficiary: number, account = 0) {
  await tap(page, tile(page, beneficiary));
  await tile(page, account).click();
  await expect(proceed(page)).toBeVisible();
}

inBothLanguages(() => {
  test('sends money in another currency, with a rate that expires, and keeps the receipt', async ({ page, bank, look }) => {
    // The clock has to be installed before the page loads, so that `fastForward` can move the
    // page's own timers later.
    await page.clock.install();
    await start(page);
    await expect(tile(page, 0)).toBeVisible();
    await look('transfer-main');
    await tile(page, TO_DOLLAR).click();
    // Waits for the list of accounts; without this, tile 0 could still be the first beneficiary.
    await expect(page).toHaveURL(/kvb-from/);
    await look('transfer-from');
    await tile(page, 0).click();

    await proceed(page).click();
    await look('transfer-errors');
    await page.locator('ravo-select-hierarchical .zui-form-field__data').click();
    await look('transfer-purposes');
    await page.keyboard.press('Escape');
    await amount(page).fill('1500.5');
    await notes(page).fill('Rent for May');
    await look('transfer-details');
    await proceed(page).click();

    await expect(boxes(page)).toContainText('1.00 USD = 3.7500 SAR');
    await look('transfer-confirm');
    const first = await bank.code();
    // Just over a minute takes the rate past its life, and the refresh button appears without any
    // real waiting.
    await page.clock.fastForward(61_000);
    const refresh = boxes(page).locator('.notice [role=button]');
    await expect(refresh).toBeVisible();
    await look('transfer-expired');
    // The first refresh fails and the second works, so together with the request from Proceed the
    // bank sees three POSTs.
    await bank.next(TRANSFERS, { status: 500 });
    await refresh.click();
    await expectNotice(page);
    await refresh.click();
    await expect(boxes(page)).toContainText('1.00 USD = 3.7500 SAR');
    await expect.poll(() => asked(bank)).toEqual(['POST', 'POST', 'POST']);

    await bank.code(first);
    await giveCode(page, bank);
    await expect(page.locator('#finish')).toBeVisible();
    await look('transfer-summary');
    await downloadReceipt(page);
    await page.locator('#finish').click();
    // The amount is in riyals although the beneficiary is paid in dollars: 24,350.75 less 1,500.50
    // is 22,850.25.
    await expect(balance(page)).toContainText('22,850');
    await page.locator('ravo-dashboard-account').first().getByRole('button').first().click();
    await expect(page.locator('ravo-movement').first()).toContainText('1,500.50');
  });
});

test.describe('when something goes wrong', () => {
  test('a refused transfer leaves what was typed, a lost answer never creates another one, a wrong code can be typed again', async ({
    page,
    bank,
  }) => {
    await start(page);
    await choose(page, INACTIVE);
    // The page checks these bounds itself and sends nothing. The upper one is exclusive: the whole
    // balance of 24,350.75 is refused.
    for (const [typed, reason] of [
      ['0', 'Must be greater than 0'],
      ['24350.75', 'Lower than 24350.75'],
    ]) {
      await amount(page).fill(typed);
      await proceed(page).click();
      await expect(page.locator('ravo-transfer-amount')).toContainText(reason);
    }
    expect(await asked(bank)).toEqual([]);
    await amount(page).fill('200');
    await notes(page).fill('Dinner');
    await proceed(page).click();
    await expectNotice(page, /This beneficiary is not active/);
    await expect(amount(page)).toHaveValue('200.00');
    await expect(notes(page)).toHaveValue('Dinner');

    // Two steps back, over the accounts to the beneficiaries; the amount has to survive the change
    // of beneficiary.
    await goOn(page, () => back(page));
    await goOn(page, () => back(page));
    await choose(page, TO_RIYAL);
    await expect(amount(page)).toHaveValue('200.00');
    await notes(page).clear();
    // After creating a transfer the page reads it back. An answer that is cut off and an answer
    // about another id must both keep the customer on the form.
    for (const wrong of [{ fault: 'cut' }, { change: { id: 'another' } }] as const) {
      await bank.next(`${TRANSFERS}/*`, { method: 'GET', ...wrong });
      await proceed(page).click();
      await expectNotice(page);
      await expect(proceed(page)).toBeVisible();
    }
    const created = (await bank.received()).filter(({ method, path }) => method === 'POST' && path === TRANSFERS);
    // Dinner went with the refused transfer; the cleared note must be missing from the two after
    // it.
    expect(created.map(({ raw }) => raw.includes('Dinner'))).toEqual([true, false, false]);
    await proceed(page).click();

    await giveCode(page, bank, '0000');
    await expect(notices(page).last()).toContainText('SMS Authentication Failed');
    await expect(boxes(page)).toBeVisible();
    // The bank does what it is asked, and only its answer doesn't arrive.
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', fault: 'lost' });
    await giveCode(page, bank);
    await expect(page.locator('#finish')).toBeVisible();
    // The page has to find out by itself that the transfer went through, without an error on the
    // screen and without a second confirmation.
    await expect(notices(page)).toHaveCount(0);
    // Refused, twice created but not read back, created again.
    expect(await asked(bank)).toEqual(['POST', 'POST', 'POST', 'POST', 'SUCCESS']);
  });

  test('an outcome that is unknown is told as such, and Back finds the executed transfer', async ({ page, bank }) => {
    await start(page);
    await choose(page, TO_RIYAL);
    await amount(page).fill('10');
    await proceed(page).click();
    await codeField(page).waitFor();
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', fault: 'lost' });
    // With the reads cut as well, the page can't learn the outcome. The high count keeps the fault
    // in place until `bank.calm` ends it.
    await bank.next(`${TRANSFERS}/*`, { method: 'GET', fault: 'cut', times: 99 });
    await giveCode(page, bank);
    await expectNotice(page, /whether this went through/);
    // Pressing Confirm again must not pay again: the bank ends up with one SUCCESS.
    await page.locator('#confirm button').click();
    await expectNotice(page, /whether this went through/);

    await bank.calm();
    // Back cancels a transfer that is still open; here it has to find it executed and show the
    // summary instead.
    await back(page);
    await expect(page.locator('#finish')).toBeVisible();
    await downloadReceipt(page);
    expect(await asked(bank)).toEqual(['POST', 'SUCCESS']);
  });

  test('a confirmation that was cut off and still reads open is unknown too, and Confirm pays it once', async ({ page, bank }) => {
    await start(page, 'zaid.free');
    await choose(page, TO_RIYAL);
    await amount(page).fill('10');
    await proceed(page).click();
    await expect(boxes(page)).toBeVisible();
    // The browser repeats a request by itself when the connection breaks.
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', fault: 'cut', times: 99 });
    await page.locator('#confirm').click();
    // The transfer still reads as open, but that doesn't prove that the cut request had no effect,
    // so the page may not call it failed.
    await expectNotice(page, /whether this went through/);

    await bank.calm();
    await page.locator('#confirm').click();
    await expect(page.locator('#finish')).toBeVisible();
    // Only the POSTs are counted, as the browser's repeats make the number of confirmations
    // uncertain.
    expect((await asked(bank)).filter((request) => request === 'POST')).toHaveLength(1);
  });

  test('a failed confirmation never reads as success', async ({ page, bank }) => {
    await start(page, 'zaid.free');
    // One failure is an error status, the other an answer that arrives in order but carries the
    // state FAILED.
    for (const failure of [{ status: 500, body: { message: 'The bank is closed.' } }, { change: { state: 'FAILED' } }]) {
      await choose(page, TO_RIYAL);
      await amount(page).fill('10');
      await amount(page).press('Enter');
      await expect(boxes(page)).toBeVisible();
      await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', ...failure });
      await page.locator('#confirm button').click();
      await expect(notices(page)).toHaveCount(1);
      await expect(boxes(page)).toBeVisible();
      // The failed transfer can't be confirmed again. The way on is the first Edit, which leads
      // back to the beneficiaries, where the next round starts.
      await expect(page.locator('#confirm button')).toBeDisabled();
      // Closed so that the next round again counts exactly one notice.
      await closeNotices(page);
      await boxes(page).getByText('Edit').first().click();
      await expect(tile(page, 0)).toBeVisible();
    }
  });

  test('a call that the page knows nothing of is no success, and Cancel works', async ({ page, bank }) => {
    await bank.callBack();
    await start(page, 'zaid.free');
    await choose(page, TO_RIYAL);
    await amount(page).fill('10');
    await proceed(page).click();
    await page.locator('#confirm button').click();
    // The array form also demands that there is exactly one notice.
    await expect(notices(page)).toHaveText([/has not gone through/]);
    await page.locator('#cancel').click();
    await expect(page.locator('ravo-menu-item').first()).toBeVisible();
    // Polled because the page may move on before the cancellation reaches the bank.
    await expect.poll(() => asked(bank)).toEqual(['POST', 'SUCCESS', 'CANCELLED']);
  });

  test('two quick taps, anywhere on the road, make one transfer', async ({ page, bank }) => {
    await start(page, 'zaid.free');
    await goOn(page, () => tapTwice(tile(page, TO_RIYAL)));
    await expect(page).toHaveURL(/kvb-from/);
    await tapTwice(tile(page, 0));
    await amount(page).fill('10');
    // The delay keeps the request open while the second tap lands.
    await bank.next(TRANSFERS, { delay: 300 });
    await tapTwice(proceed(page).locator('button'));
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', delay: 300 });
    await tapTwice(page.locator('#confirm button'));

    // Each press on Download hands over its own file, also when the first is slow.
    const files: unknown[] = [];
    page.on('download', (file) => files.push(file));
    await expect(page.locator('#finish')).toBeVisible();
    await bank.next(`${TRANSFERS}/*`, { method: 'GET', delay: 600 });
    await tapTwice(page.locator('.zui-icon-filePdf'));
    await expect.poll(() => files.length).toBe(2);
    await expect(page.locator('zui-loader-full')).toHaveCount(0);
    await tapTwice(page.locator('#finish button'));
    await expect(page.locator('zui-card-button').first()).toBeVisible();
    expect(await asked(bank)).toEqual(['POST', 'SUCCESS']);
  });

  test('each way out of the confirmation leads where it says', async ({ page, bank }) => {
    await start(page, 'zaid.free');
    await choose(page, WITHOUT_PURPOSE);
    await amount(page).fill('10');
    // The missing purpose stops this first press, so it sends no POST.
    await proceed(page).click();
    await expect(page.locator('ravo-select-hierarchical')).toContainText('Required');
    await page.locator('ravo-select-hierarchical .zui-form-field__data').click();
    await page.getByText('Family', { exact: true }).click();
    await page.getByText('Gift', { exact: true }).click();
    await proceed(page).click();
    await expect(boxes(page)).toContainText('Gift');
    await boxes(page).getByText('Edit').last().click();
    await expect(amount(page)).toHaveValue('10.00');
    await proceed(page).click();
    await expect(boxes(page)).toBeVisible();
    // The cancellation sent by Back is refused, and still the form opens with its amount; the
    // customer just reads the reason.
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', status: 500, body: { message: 'Not now.' } });
    await back(page);
    await expect(notices(page)).toHaveText(/Not now/);
    await expect(amount(page)).toHaveValue('10.00');
    await proceed(page).click();
    await page.locator('#cancel').click();
    await expect(page.locator('ravo-menu-item').first()).toBeVisible();
    // Edit sends no cancellation, unlike Back and Cancel, which is why two POSTs stand in a row.
    await expect.poll(() => asked(bank)).toEqual(['POST', 'POST', 'CANCELLED', 'POST', 'CANCELLED']);
  });

  test('after a logout in the middle the next customer finds nothing of the transfer', async ({ page }) => {
    await start(page);
    await choose(page, TO_DOLLAR);
    await amount(page).fill('77');
    await notes(page).fill('Secret');
    await proceed(page).click();
    await expect(codeField(page)).toBeVisible();
    await logOut(page);
    await start(page, 'zaid.free');
    await choose(page, TO_RIYAL);
    await expect(amount(page)).toHaveValue('');
    await expect(notes(page)).toHaveValue('');
    await amount(page).fill('10');
    await proceed(page).click();
    await expect(page.locator('#confirm')).toBeVisible();
    await expect(boxes(page)).not.toContainText('Secret');
  });
});

for (const [user, words] of [
  ['yousef.passive', 'Transaction can’t be done'],
  ['mona.none', 'No Accounts Available'],
])
  test(`${user} reads why no account can pay`, async ({ page }) => {
    await start(page, user);
    // `choose` doesn't fit here, since it would wait for an account and a Proceed button that
    // these users don't get.
    await tile(page, TO_RIYAL).click();
    await expect(page.locator('ravo-no-results')).toContainText(words);
  });

test('when the bank has a new key, a second try gets through', async ({ page, bank }) => {
  await start(page);
  await choose(page, TO_RIYAL);
  await amount(page).fill('100');
  // The keys change after the form is filled, so the first Proceed fails and the same page must
  // recover without a reload.
  await bank.newKeys();
  bank.allow(/NOT_ENCRYPTED/);
  await proceed(page).click();
  await expect(notices(page)).toHaveCount(1);
  await proceed(page).click();
  await expect(boxes(page)).toBeVisible();
});

test('a payment right after a sign-in by code gets one SMS of its own, and the code of the sign-in does not pay', async ({
  page,
  bank,
}) => {
  // Signs in step by step instead of through `start`, to keep the code of the sign-in for the
  // comparison below.
  await page.goto('/');
  await enter(page, 'amina.all');
  await giveCode(page, bank);
  const loginCode = await bank.code();
  await open(page, 'Transfers', 'Within KVB');
  await choose(page, TO_RIYAL);
  await amount(page).fill('10');
  await proceed(page).click();
  await codeField(page).waitFor();
  // Both the facade and the page ask for the SMS. The bank sends one, and its 409 to the other is no failure.
  expect((await bank.received('/auth/v1/mfa', 'PATCH')).map(({ status }) => status)).toEqual([200, 409]);
  await expect(notices(page)).toHaveCount(0);

  // Once in 10,000 runs the two codes are the same.
  if ((await bank.code()) !== loginCode) {
    // The old code is refused but doesn't end the transfer: the current one still pays.
    await giveCode(page, bank, loginCode);
    await expectNotice(page, 'common.sms_error_code');
  }
  await giveCode(page, bank);
  await expect(page).toHaveURL(/kvb-summary/);
});
