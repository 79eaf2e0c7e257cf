/*
 * Plays customers who order cash from the dashboard tile and checks what the page shows as well as
 * what the bank received. Tests sign in, open the tile and land on a page that depends on the
 * state of the customer: registration, a pending request or a new order. Faulty answers are queued
 * with `bank.next` before the tap that sends the request, so the order of those two lines matters.
 * Several tests end by counting requests, which shows that a repeated tap or a lost answer didn't
 * send something twice.
 */
import { type Page } from '@playwright/test';
import {
  advertise,
  back,
  balance,
  boxes,
  closeNotices,
  codeField,
  confirm,
  expectNotice,
  giveCode,
  goOn,
  note,
  notices,
  open,
  pick,
  press,
  SALARY,
  signIn,
  tap,
  tapTwice,
} from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { accountTiles, bodies, orderCash } from './service-steps.ts';

const CASH = '/private/v1/emergencyCash';
/**
 * Stands on both the receipt and the pending page, so the same locator can compare the reference
 * across the two.
 */
const request = (page: Page) => page.locator('ravo-pending-request');

/**
 * `lands` is the whole name before `-main`: `atmWithdrawal` doesn't match
 * `/atmWithdrawalPending-main`, so a customer who lands on the wrong page fails here.
 */
async function openCash(page: Page, lands: string) {
  await open(page, 'ATM Withdrawal');
  await expect(page).toHaveURL(new RegExp(`/${lands}-main`));
}
async function toDetails(page: Page) {
  await tap(page, '#proceedButton');
  await pick(page, SALARY);
}

inBothLanguages(() => {
  test('a newcomer registers, orders cash, finds the order again, cancels it and unregisters', async ({ page, bank, look }) => {
    await signIn(page, 'nadia.new');
    await expect(balance(page)).toHaveText(/\d/);
    // Kept as the screen renders it. The later comparisons use `useInnerText` so that they read
    // the text in the same way.
    const before = await balance(page).innerText();
    await openCash(page, 'atmWithdrawalRegister');
    await codeField(page).waitFor();
    await look('cash-register');
    await confirm(page, bank);
    await look('cash-registered');
    await tap(page, '#finish');
    await look('cash-main');
    await tap(page, '#proceedButton');
    await expect(accountTiles(page)).toHaveCount(2);
    await look('cash-account');
    await pick(page, SALARY);

    // An amount of 0 and a PIN of three digits are both refused, hence two errors. The filter on
    // `/\S/` leaves out error elements that are blank.
    await orderCash(page, '0', '012');
    await expect(page.locator('zui-form-field-error').filter({ hasText: /\S/ })).toHaveCount(2);
    await look('cash-details');
    await orderCash(page);
    await codeField(page).waitFor();
    await look('cash-confirm');
    await confirm(page, bank);
    // The countdown starts from three hours. The pattern takes 02:50:00 to 02:59:59, which leaves
    // a slow run almost ten minutes.
    await expect(page.getByRole('timer')).toHaveText(/^02:5\d:\d\d$/);
    await look('cash-summary');
    const [reference] = /\d{8}/.exec(await request(page).innerText())!;
    await expect(note(page)).toContainText(reference);
    expect((await bodies(bank, CASH, 'POST')).at(-1)).toMatchObject({ pin: '0123', amount: { value: 300, currency: 'SAR' } });
    await tap(page, '#finish');
    // The order changes the balance, and the cancellation further down must bring back exactly the
    // text kept in `before`.
    await expect(balance(page)).not.toHaveText(before, { useInnerText: true });

    await openCash(page, 'atmWithdrawalPending');
    await expect(request(page)).toContainText(reference);
    await look('cash-pending');
    await tap(page, '#cancelButton');
    await tap(page, '#unregisterButton');
    await look('cash-unregister');
    await tap(page, '#confirmButton');
    await look('cash-unregistered');
    await tap(page, '#finish');
    await expect(balance(page)).toHaveText(before, { useInnerText: true });
  });
});

test('Back from the pending and registration pages ends on the dashboard, also on a slow phone', async ({ page, context, bank }) => {
  await signIn(page, 'badr.pending');
  const phone = await context.newCDPSession(page);
  // The processor is slowed to a quarter of its speed just while the tile opens, then released.
  // The helper serves both pages, so it waits for either the request or the code field before it
  // goes back.
  const thereAndBack = async (lands: string) => {
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await openCash(page, lands);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await request(page).or(codeField(page)).waitFor();
    await goOn(page, () => back(page));
    await expect(page).toHaveURL(/dashboard/);
  };
  await thereAndBack('atmWithdrawalPending');

  await openCash(page, 'atmWithdrawalPending');
  // The cash was fetched meanwhile, which is no cancellation.
  await request(page).waitFor();
  // The cancellation is refused and the look-up then finds no request. The bank's message must
  // still be shown: a request that has gone isn't proof that it was cancelled.
  await bank.next(`${CASH}/cancelRequest`, { status: 500, body: { message: 'Too late.' } });
  await bank.next(`${CASH}/pending`, { change: { status: 'NO_EXISTING_REQUEST' } });
  await page.locator('#cancelButton').click();
  await expectNotice(page, /Too late/);
  // A cancellation that fails leaves the request behind the tile.
  await bank.next(`${CASH}/cancelRequest`, { status: 500 });
  await page.locator('#cancelButton').click();
  await expectNotice(page);
  await goOn(page, () => back(page));
  await openCash(page, 'atmWithdrawalPending');
  // One whose answer is lost is looked up, again with the next tap, which cancels only what still stands.
  await request(page).waitFor();
  await bank.next(`${CASH}/cancelRequest`, { fault: 'cut' });
  await page.locator('#cancelButton').click();
  await expectNotice(page, 'common.outcome_unknown.next_tap');
  await bank.next(`${CASH}/cancelRequest`, { fault: 'lost' });
  // The look-up before the cancellation is answered as usual, so the request still stands and is
  // cancelled. The look-up after the lost answer is cut, so the outcome stays unknown until
  // another tap.
  await bank.next(`${CASH}/pending`, {});
  await bank.next(`${CASH}/pending`, { fault: 'cut' });
  await page.locator('#cancelButton').click();
  await expectNotice(page, 'common.outcome_unknown.next_tap');
  await tap(page, '#cancelButton');
  await expect(notices(page)).toHaveCount(0);
  // Two refusals, one cut and one lost make four. The last tap therefore sent no cancellation: it
  // found the request gone.
  expect(await bank.received(`${CASH}/cancelRequest`)).toHaveLength(4);

  await logOut(page);
  await signIn(page, 'nadia.new');
  // Even if the look-up of pending requests fails, a newcomer lands on the registration page
  // without a notice. Leaving that page takes back the registration that was begun, as the single
  // `CANCELLED` shows.
  await bank.next(`${CASH}/pending`, { status: 500 });
  await thereAndBack('atmWithdrawalRegister');
  await expect(notices(page)).toHaveCount(0);
  expect(await bodies(bank, `${CASH}/registration`, 'PATCH')).toEqual([{ state: 'CANCELLED' }]);
});

test('a receipt never has the number of the request that was cancelled before', async ({ page, bank }) => {
  await signIn(page, 'badr.pending');
  await openCash(page, 'atmWithdrawalPending');
  await expect(request(page)).toContainText('48151623');
  // An answer that lags behind: the bank still names the cancelled request as pending. It is
  // queued once before the cancellation and once before the receipt, which must then offer another
  // try instead of showing 48151623.
  const old = { status: 'PENDING', emergencyCashPendingRequest: { referenceNumber: '48151623' } };
  await bank.next(`${CASH}/pending`, { change: old });
  await tap(page, '#cancelButton');
  await toDetails(page);
  await orderCash(page);
  await bank.next(`${CASH}/pending`, { change: old });
  await confirm(page, bank);
  await boxes(page).getByText('Try again').click();
  await expect(request(page)).toContainText(/\d{8}/);
  await expect(request(page)).not.toContainText('48151623');
});

// The banner goes straight to the order without the registration page, so the refusal comes when
// the order is sent.
test('from a banner a newcomer is not sent to register, and the bank refuses the order', async ({ page, bank }) => {
  await advertise(bank, 'SND_ATM_WITHDRAWAL');
  await signIn(page, 'nadia.new');
  await tap(page, 'ravo-banner [role=button]');
  await toDetails(page);
  await orderCash(page);
  await expectNotice(page, /register for this service/);
});

test('a session that ends during the start leaves the tile working for the next customer', async ({ page, bank }) => {
  // Installed before signing in, so that the timers of the page run by this clock from the
  // beginning.
  await page.clock.install();
  await signIn(page, 'badr.pending');
  await bank.next(`${CASH}/*`, { fault: 'silent', times: 2 });
  await press(page, 'ATM Withdrawal');
  // The start must be under way before the time jumps, or there would be no unanswered request for
  // the session to end on.
  await expect.poll(() => bank.received(`${CASH}/pending`)).toHaveLength(1);
  // The phone wakes up after the session has run out.
  await page.clock.setSystemTime(Date.now() + 3_600_000);
  // `setSystemTime` moves the clock an hour ahead without firing timers, so the page has to notice
  // by the time itself that the session is over.
  await page.locator('ravo-auth-login-view').waitFor();
  await closeNotices(page);
  await signIn(page, 'salma.expired');
  await openCash(page, 'atmWithdrawal');
  await tap(page, '#proceedButton');
});

test('a failed start, a refusal, a double tap and a receipt without its number', async ({ page, bank, look }) => {
  await signIn(page);
  await bank.next(`${CASH}/pending`, { status: 500 });
  await openCash(page, 'atmWithdrawal');
  await expectNotice(page);
  await toDetails(page);
  await orderCash(page, '1001');
  await expectNotice(page, /limit for today/);
  // A refusal keeps the PIN that was typed, so the next order needs just another amount.
  await expect(page.locator('.number--masked input')).toHaveValue('0123');

  await page.locator('zui-number-field input').fill('200');
  await goOn(page, () => tapTwice(page.locator('#proceed button')));
  await codeField(page).waitFor();
  await expect(boxes(page)).toContainText('200.00');
  // The refused order of 1001 and one of 200 make two, so the double tap sent a single order.
  expect(await bodies(bank, CASH, 'POST')).toHaveLength(2);

  await bank.next(`${CASH}/pending`, { status: 500 });
  await giveCode(page, bank);
  // The sentence ends at its full stop, with no reference after it, since the look-up for the
  // number failed.
  await expect(note(page)).toHaveText(/successfully executed\.$/);
  await expect(request(page)).toHaveCount(0);
  await expect(boxes(page)).toContainText(/Salary.*200\.00/s);
  await closeNotices(page);
  await look('cash-summary-no-number');
  // The bank still answers the request before.
  await bank.next(`${CASH}/pending`, { change: { status: 'EXPIRED' } });
  await boxes(page).getByText('Try again').click();
  // The start, the receipt and this try make three look-ups. The expired request that came back
  // belongs to an earlier order, so no number may appear yet.
  await expect.poll(() => bank.received(`${CASH}/pending`)).toHaveLength(3);
  await expect(request(page)).toHaveCount(0);
  await boxes(page).getByText('Try again').click();
  await expect(request(page)).toContainText(/\d{8}/);
  expect((await bodies(bank, '/auth/v1/mfa', 'PATCH')).map(({ state }) => state)).toEqual(['SENT', 'VALIDATED']);
  // The quote before the digits ties the match to the beginning of a stored string, so a longer
  // number that happens to contain 0123 doesn't fail the test. A PIN inside nested JSON is found
  // too, as its escaped quote still ends in `"`.
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain('"0123');
});
