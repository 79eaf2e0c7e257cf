/*
 * Plays transfers between own accounts and abroad in a browser against a test bank. Page helpers
 * pick the accounts, fill the amount and confirm, while the bank fixture hands out codes, changes
 * or refuses the next matching answer and records what it received. An answer has to be queued
 * with bank.next before the click that asks for it. The tests then compare three things: what the
 * screen shows, what the receipt says and what was sent.
 */
import { type Page } from '@playwright/test';
import {
  advertise,
  amount,
  back,
  balance,
  boxes,
  codeField,
  confirm,
  DOLLARS,
  downloadReceipt,
  edit,
  expectNotice,
  field,
  giveCode,
  goBy,
  goOn,
  lastPosted,
  note,
  open,
  pick,
  SALARY,
  SAVINGS,
  signIn,
  tap,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { asked, dailyLimit, finish, proceed, start, TRANSFERS } from './steps.ts';

const [OWN, ABROAD] = ['private.transfers.home.my_accounts', 'private.transfers.home.international'];
const OWN_TRANSFERS = '/private/v1/owntransfers';
/** In India there are no IBANs. */
const ACCOUNT_OF_ANANYA = '50100234567891';
/**
 * Looked up inside boxes(page), so a button in a notice elsewhere on the page can't match.
 */
const refresh = (page: Page) => boxes(page).locator('.notice [role=button]');
const valueDates = (page: Page) => page.getByRole('radiogroup', { name: 'Value Data-Fee' }).getByRole('radio');

inBothLanguages(() => {
  // 100 dollars at 3.7500 cost 375.00 SAR, which is the sum the receipt must name. A balance of
  // 23,975 afterwards means that the account held 24,350 before.
  test('changes riyals into dollars between own accounts, with a code', async ({ page, bank, look }) => {
    await start(page, OWN);
    await look('own-main');
    await pick(page, DOLLARS);
    // The account picked first has to be gone from the second list, so that money can't go from an
    // account to itself.
    await expect(page.locator('ravo-picker-list')).not.toContainText(DOLLARS);
    await pick(page, SALARY);
    await amount(page).fill('100');
    await look('own-details');
    await proceed(page).click();
    await expect(boxes(page)).toContainText('1.00 USD = 3.7500 SAR');
    await codeField(page).waitFor();
    await look('own-confirm');
    await confirm(page, bank);
    await look('own-summary');
    expect(await downloadReceipt(page)).toContain('375.00 SAR');
    await finish(page).click();
    await expect(balance(page)).toContainText('23,975');
  });

  test('sends money abroad after a refreshed rate', async ({ page, bank, look }) => {
    // Installed before the first page loads, so that the timers the app sets run on the test's
    // clock and fastForward can move them.
    await page.clock.install();
    await start(page, ABROAD);
    await look('abroad-main');
    await pick(page, 'Emma Brown', SALARY);
    await amount(page).fill('480');
    await look('abroad-details');
    await proceed(page).click();
    // The customer pays more than the 480 entered: 566.25 is 86.25 above it. The balance at the
    // end follows from this total, as 24,350 less 566.25 is 23,783.75, shown as 23,784.
    await expect(boxes(page)).toContainText('566.25');
    await look('abroad-confirm');
    // Kept because Refresh posts a second transfer. Handing this code to bank.code later tells the
    // helper which one is already known.
    const first = await bank.code();
    await page.clock.fastForward(61_000);
    await refresh(page).click();
    // At this rate the 480 SAR buy 480 / 4.8 = 100 GBP, the amount that the receipt must show.
    await expect(boxes(page)).toContainText('1.00 GBP = 4.8000 SAR');
    await goOn(page, async () => giveCode(page, bank, await bank.code(first)));
    await look('abroad-summary');
    expect(await downloadReceipt(page)).toContain('100.00 GBP');
    await finish(page).click();
    await expect(balance(page)).toContainText('23,784');
    // One POST comes from Proceed and one from Refresh. SUCCESS is the state in the body of the
    // single request that confirms.
    expect(await asked(bank)).toEqual(['POST', 'POST', 'SUCCESS']);
  });
});

test('an own transfer in one currency: a refusal is told once, no code is needed, and the limit goes down', async ({ page, bank }) => {
  await start(page, OWN);
  await pick(page, DOLLARS, SALARY);
  await amount(page).fill('70');
  await tap(page, proceed(page));
  await edit(page);
  await pick(page, SAVINGS, SALARY);
  // They were dollars.
  await expect(amount(page)).toHaveValue('');
  // More than the account holds, so the bank refuses. The customer stays on the details and can
  // enter 50 straight afterwards.
  await amount(page).fill('30000');
  await proceed(page).click();
  await expectNotice(page, /Error.*not enough money/);
  await amount(page).fill('50');
  // The total differs from the 50 entered by 1.15, so the next check can only pass if the screen
  // shows the bank's total and not the customer's amount.
  await bank.next(OWN_TRANSFERS, { change: { totalAmount: { value: 51.15, currency: 'SAR', decimals: 2 } } });
  await proceed(page).click();
  await expect(boxes(page)).toContainText(/Total Amount\s*51\.15\s*SAR/);
  // Accepted for later: it stays so, but has its reference.
  await bank.next(`${OWN_TRANSFERS}/*`, { times: 2, change: { state: 'PENDING' } });
  // No code is entered for this transfer: the button alone confirms it.
  await goBy(page, 'Confirm');
  // Waits until the confirmation is gone. The requests below are read just once, so the PATCH must
  // have been sent by then.
  await expect(boxes(page)).not.toContainText('Total Amount');
  expect(await lastPosted(bank, OWN_TRANSFERS)).toMatchObject({ type: 'MT_OWN', narration: '', amount: { value: 50, decimals: 3 } });
  // The body carries the new state, with id and amount present as null. A body that left them out
  // would fail here, because toMatchObject tells null from a missing property.
  expect((await bank.received()).findLast(({ method }) => method === 'PATCH')?.body).toMatchObject({
    state: 'SUCCESS',
    id: null,
    amount: null,
  });
  await goOn(page, () => back(page));
  await open(page, 'Transfers', OWN);
  await pick(page, SAVINGS, SALARY);
  // This is 200,000 less the 50 transferred. Neither the refused 30,000 nor the total of 51.15 is
  // what was taken off.
  await expect(dailyLimit(page)).toContainText('199,950');
  await expect(amount(page)).toHaveValue('');
});

test('after a refused Refresh the transfer on the screen is confirmed', async ({ page, bank }) => {
  await page.clock.install();
  await start(page, OWN, 'zaid.free');
  await pick(page, DOLLARS, SALARY);
  await amount(page).fill('10');
  await proceed(page).click();
  await expect(boxes(page)).toBeVisible();
  await page.clock.fastForward(61_000);
  // Queued only after Proceed has had its answer, so that the failure hits the POST of Refresh.
  // Queued earlier, it would refuse the transfer itself.
  await bank.next(OWN_TRANSFERS, { status: 500 });
  await refresh(page).click();
  await expectNotice(page);
  await confirm(page, bank);
  expect(await downloadReceipt(page)).toContain('Completed');
});

test('abroad: without fees the customer chooses the account again; a closed day is never chosen; a note is in Latin letters', async ({
  page,
  bank,
}) => {
  await start(page, ABROAD);
  await pick(page, 'Ananya Iyer');
  await bank.next('/private/v1/fee/int', { status: 400, body: { message: 'No fees today.' } });
  // The refused fees must keep the customer on this step. The address is checked for that, and the
  // same account is then picked again.
  await page.locator('ravo-tile [role=button]').first().click();
  await expectNotice(page, /Error.*No fees today/);
  await expect(page).toHaveURL(/international-from/);
  // Gives one fee entry per day: TODAY with status D and NEXT_DAY with status E. Below, the first
  // of the two radios is expected to be disabled.
  const [today, later] = ['TODAY', 'NEXT_DAY'].map((type) => ({ type, status: type === 'TODAY' ? 'D' : 'E', reasonType: 'GCC' }));
  await bank.next('/private/v1/fee/int', { status: 200, body: [today, later] });
  await pick(page, SALARY);
  await expect(note(page)).toContainText('No transfer to this beneficiary is possible today');
  await expect(proceed(page)).toBeDisabled();
  await goOn(page, () => back(page));
  await pick(page, SALARY);
  await expect(valueDates(page)).toHaveCount(2);
  await expect(valueDates(page).first()).toBeDisabled();
  await amount(page).fill('100');
  // The first note isn't in Latin letters. The second is, so its script can't be why it is
  // refused; it has 32 characters. Both must stay in the field, so that the customer can correct
  // them.
  for (const refused of ['هدية', 'Wedding gift for Ananya and Ravi']) {
    await field(page, 'Notes').fill(refused);
    await proceed(page).click();
    await expect(field(page, 'Notes')).toHaveAttribute('aria-invalid', 'true');
    await expect(field(page, 'Notes')).toHaveValue(refused);
  }
  await field(page, 'Notes').fill('');
  // Used for the answer to the POST and for the one to the PATCH, so that both pages have to
  // manage without exchange data.
  const withoutExchange = { change: { crossCurrencyDeal: null } };
  await bank.next(TRANSFERS, withoutExchange);
  await tap(page, proceed(page));
  // Polls until the bank has the request, because lastPosted on the next line looks only once.
  await expect.poll(() => asked(bank)).toEqual(['POST']);
  // The test never clicks a value date, so NEXT_DAY shows that the app passed over the closed day
  // by itself.
  expect(await lastPosted(bank, TRANSFERS)).toMatchObject({ fee: 'NEXT_DAY', feeChargeTo: 'SHARED' });

  await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', ...withoutExchange });
  // Each round checks the boxes first and then leaves the page: the first on the confirmation, the
  // second on the summary. Without exchange data the destination amount must still read 100.00
  // SAR.
  for (const leave of [() => confirm(page, bank), () => tap(page, finish(page))]) {
    await expect(boxes(page)).toContainText(ACCOUNT_OF_ANANYA);
    await expect(boxes(page)).toContainText(/Destination Amount\s*100\.00\s*SAR/);
    await leave();
  }
});

test('a transfer that a banner starts takes nothing from the one that was left open', async ({ page, bank }) => {
  await advertise(bank, 'SND_TRANSFERS_INTERNATIONAL');
  await signIn(page, 'zaid.free');
  await open(page, 'Transfers', ABROAD);
  await pick(page, 'Emma Brown', SALARY);
  await amount(page).fill('77');
  await tap(page, proceed(page));
  // Leaves by the footer while the transfer of 77 waits for its confirmation, so a posted but
  // unfinished one is still around when the banner starts the next.
  await tap(page, page.locator('.zui-footer__items .zui-contextual-link', { hasText: 'Home' }));

  await tap(page, 'ravo-banner');
  await pick(page, 'Lukas Weber', SALARY);
  await expect(amount(page)).toHaveValue('');
  await amount(page).fill('10');
  await tap(page, proceed(page));
  // A leftover id, state or total in this body would tie the new transfer to the one that was
  // left.
  expect(await lastPosted(bank, TRANSFERS)).toMatchObject({ id: null, state: null, totalAmount: null });
});
