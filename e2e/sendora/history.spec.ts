/*
 * Covers the history of remittances: loading it page by page, searching it, and amending or
 * cancelling an entry. Most tests sign in, open the list and go into one entry, then follow the
 * change through confirmation and summary back to the list. `asked` then tells which resource the
 * change went to and how it ended, which the screens alone don't show. What the user may do
 * decides the path: some give a reason before cancelling, others reach the confirmation directly.
 */
import { type Page } from '@playwright/test';
import {
  asked,
  back,
  boxes,
  button,
  codeField,
  confirm,
  expectNotice,
  fill,
  finish,
  goBy,
  goOn,
  input,
  keepReceipt,
  note,
  open,
  press,
  proceed,
  scrollTo,
  signIn,
  tap,
  tryAgain,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { choose, openHistory, SENDORA } from './remitter.ts';

const INQUIRIES = `${SENDORA}/transaction_inquiries`;
const CANCELLATIONS = `${SENDORA}/cancellations`;
/**
 * A MoneyGram remittance is cancelled here for ravi.standard, but under `CANCELLATIONS` for the
 * default user. The tests therefore also check that the other resource got nothing.
 */
const MONEYGRAM_CANCELLATIONS = '/private/v1/moneygram/cancellations';

const cards = (page: Page) => page.locator('ravo-remittance-card');
/**
 * Several remittances may go to the same person, and a press needs exactly one element, so the
 * first is taken.
 */
const card = (page: Page, name: string) => cards(page).filter({ hasText: name }).first();
const search = (page: Page) => page.locator('zui-text-field input');

/**
 * Opens an entry with Enter, which covers the keyboard; the first test opens one by tapping.
 */
async function openEntry(page: Page, name: string, user?: string) {
  await signIn(page, user);
  await openHistory(page);
  await goOn(page, () => card(page, name).getByRole('button').press('Enter'));
}

/**
 * Needed wherever the reason form comes before the confirmation. The direct cancellation of a
 * MoneyGram pick-up skips that form, so it must not be called there.
 */
async function giveReason(page: Page) {
  await choose(page, 'Cancellation Reason', /Wrong amount|مبلغ خاطئ/);
  await fill(page, { 'Phone Number': '0500000002' });
}

inBothLanguages(() => {
  test('scrolls and searches the history, and cancels a remittance with a reason', async ({ page, bank, look }) => {
    await signIn(page);
    await openHistory(page);
    // A page holds ten entries. Reaching the end loads the next ten and keeps the first, hence 20
    // further down.
    await expect(cards(page)).toHaveCount(10);
    await look('sendora-history');
    await scrollTo(page, 'end');
    await expect(cards(page)).toHaveCount(20);
    // What is found doesn't fill the page, so the last one is loaded and searched too.
    await search(page).fill('MAHM');
    // A list of three patterns also fixes the number of cards at three, so nothing else may be
    // left in the list. The search was typed in capitals and has to ignore case.
    await expect(cards(page)).toHaveText([/Hassan/, /Hassan/, /Hassan/]);

    await tap(page, cards(page).first());
    await goBy(page, 'Cancel Transfer');
    await giveReason(page);
    await look('sendora-cancel-reason');
    await proceed(page);
    await codeField(page).waitFor();
    await look('sendora-cancel-confirm');
    await confirm(page, bank);
    await expect(note(page)).toContainText(someWords('The transaction has been successfully canceled.'));
    await look('sendora-cancel-summary');
    expect(await keepReceipt(page)).toContain('Cancelled remittance');
    await finish(page);
    await open(page, 'Sendora Transaction History');
    // The first card is the one cancelled above, now in its new state.
    await expect(cards(page).first()).toContainText('REFUNDED');
    expect(await asked(bank, CANCELLATIONS)).toEqual(['POST', 'SUCCESS']);
  });

  test('amends the names on a MoneyGram pick-up, and cancels it directly', async ({ page, bank, look }) => {
    await openEntry(page, 'Nabil');
    await expect(button(page, 'Amend transaction')).toBeVisible();
    await look('sendora-entry');
    await goBy(page, 'Amend transaction');
    await fill(page, { 'Beneficiary First Name': 'Nabeel' });
    await look('sendora-amend-details');
    await proceed(page);
    await look('sendora-amend-confirm');
    await confirm(page, bank);
    await look('sendora-amend-summary');
    expect(await keepReceipt(page)).toContain('Nabeel Yousef Hanna');
    await finish(page);
    // The amended name must show on the entry itself and also be the starting value of the next
    // amendment. That second amendment is only opened and left again.
    await expect(boxes(page)).toContainText('Nabeel');
    await goBy(page, 'Amend transaction');
    await expect(input(page, 'Beneficiary First Name')).toHaveValue('Nabeel');
    await goOn(page, () => back(page));

    // No reason is given on this path: the code field is already waiting on the page that follows.
    await goBy(page, 'Cancel Transfer');
    await expect(boxes(page)).toContainText('Nabeel');
    await codeField(page).waitFor();
    await look('sendora-direct-confirm');
    await confirm(page, bank);
    await expect(note(page)).toContainText(someWords('Seibel Ticket:'));
    await look('sendora-direct-summary');
    await keepReceipt(page);
    // Both resources are compared at once: the cancellation was opened and confirmed at the first,
    // and the empty list shows that the second was never asked.
    expect([await asked(bank, CANCELLATIONS), await asked(bank, MONEYGRAM_CANCELLATIONS)]).toEqual([['POST', 'SUCCESS'], []]);
  });

  test('without the MoneyGram option a MoneyGram remittance is cancelled at its own resource', async ({ page, bank }) => {
    await openEntry(page, 'Nabil', 'ravi.standard');
    await expect(button(page, 'Amend transaction')).toHaveCount(0);
    await goBy(page, 'Cancel Transfer');
    await giveReason(page);
    await proceed(page);
    await confirm(page, bank);
    await keepReceipt(page);
    expect([await asked(bank, CANCELLATIONS), await asked(bank, MONEYGRAM_CANCELLATIONS)]).toEqual([[], ['POST', 'SUCCESS']]);
  });
});

test('a page that failed is asked for again', async ({ page, bank }) => {
  await signIn(page);
  await openHistory(page);
  await expect(cards(page)).toHaveCount(10);
  // Set only after the first ten cards are there, so that the failure hits the second page and not
  // the first.
  await bank.next(INQUIRIES, { status: 500 });
  await scrollTo(page, 'end');
  await expectNotice(page);
  await tryAgain(page);
  await expect(cards(page)).toHaveCount(20);
  // Keeps the method and the page number of each request. Page 1 appears twice, as the failed page
  // is asked for again; a 0 or a 2 in its place would mean that entries were repeated or skipped.
  expect((await bank.received(INQUIRIES)).map(({ method, path }) => `${method} ${/page=(\d)/.exec(path)?.[1]}`)).toEqual([
    'POST 0',
    'POST 1',
    'POST 1',
  ]);
});

test('a cancellation that is given up is left even if the bank refuses, and the next one is a new one', async ({ page, bank }) => {
  await openEntry(page, 'Nabil', 'zaid.free');
  await goBy(page, 'Cancel Transfer');
  // Only the PATCH that gives up the cancellation is refused. The customer still gets back to the
  // entry and reads the bank's message there.
  await bank.next(`${CANCELLATIONS}/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
  await goOn(page, () => back(page));
  await expectNotice(page, 'Not now.');
  await bank.next(CANCELLATIONS, { status: 409, body: { message: 'Under review.' } });
  // A plain press, because the bank refuses to open this cancellation and the entry stays on the
  // screen. The next attempt does move on, and so uses `goBy`.
  await press(page, 'Cancel Transfer');
  await expectNotice(page, 'Under review.');
  await goBy(page, 'Cancel Transfer');
  await expect(button(page, 'Cancel')).toHaveCount(0);
  await goBy(page, 'Keep Transfer');
  await expect(card(page, 'Nabil')).toContainText('AVAILABLE');
  // In order: the first cancellation and its refused giving up, the attempt that was answered with
  // 409, then the third one and its giving up by Keep Transfer. A cancellation that was given up
  // is never taken up again.
  await expect.poll(() => asked(bank, CANCELLATIONS)).toEqual(['POST', 'CANCELLED', 'POST', 'POST', 'CANCELLED']);

  // What was amendable says nothing about the next entry.
  await tap(page, cards(page).filter({ hasText: 'Nabil' }).filter({ hasText: 'DISBURSED' }).first());
  await expect.poll(async () => (await bank.received(`${SENDORA}/transfers/is_mgtxn_amendable`)).at(-1)?.status).toBe(200);
  await expect(page.locator('ravo-page-foot')).toHaveCount(0);
});

test('who has no history is sent back and reads why, once', async ({ page, bank }) => {
  await signIn(page, 'joy.sender');
  await open(page, 'private.dashboard.account_management');
  // An empty answer changes nothing, and the bank's own reply for joy.sender already means an
  // inactive Sender ID. The second alters one field of the reply, and the third replaces it with a
  // refusal.
  for (const [answer, why] of [
    [{}, 'Your Sender ID is inactive'],
    [{ change: { result: 'ADD_BENEFICIARY' } }, 'You have no active beneficiaries'],
    [{ status: 400, body: { message: 'Not now.' } }, /Not now/],
  ] as const) {
    await bank.next(`${SENDORA}/check_status_sender`, answer);
    await page.locator('ravo-menu-item').filter({ hasText: 'Sendora' }).click();
    await expectNotice(page, why);
    // Still on the accounts page, where the next round finds the same menu again.
    await expect(page).toHaveURL(/homeAccounts/);
  }
  // The sender's status is checked first, so the history itself is never requested for a sender
  // who has none.
  expect(await bank.received(INQUIRIES)).toEqual([]);
});
