/*
 * Works through the debit cards of a customer: the list, the limit and linked accounts of one
 * card, the order of a new one, and the ways to stop or re-issue it. Changes are checked twice, in
 * the page and in the requests that reached the bank. Much of the care goes to answers that are
 * refused, lost or late: the page looks up what the bank holds before it sends a change again, and
 * admits when it doesn't know. The counts of requests build on the steps before them, so a step
 * added in between changes them.
 */
import { type Page } from '@playwright/test';
import {
  back,
  balance,
  boxes,
  codeField,
  confirm,
  downloadReceipt,
  expectNotice,
  goOn,
  notices,
  open,
  pick,
  press,
  SALARY,
  select,
  signIn,
  tap,
  tapTwice,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { accountTiles, bodies, openService } from './service-steps.ts';

const DEBIT = '/private/v1/cards/debit';
/**
 * Places in the list, counted from 0. The bank counts from 1: the card at place 0 is sent as
 * `cardIndex` 1, and the accounts of `ANOTHER` are read from `/3/linkedAccounts`.
 */
const [AT_A_LIMIT, AT_THE_BALANCE, ANOTHER, LOST] = [0, 1, 2, 3];
const cards = (page: Page) => page.locator('ravo-debit-card');
const limit = (page: Page) => page.locator('#select');
const links = (page: Page) => page.locator('ravo-linked-accounts');
const ticks = (page: Page) => links(page).getByRole('checkbox');
/**
 * Reads the ticks at once without waiting, and gives an empty list before they are there. That is
 * why it is used inside `expect.poll`.
 */
const ticked = (page: Page) => ticks(page).evaluateAll((all: HTMLInputElement[]) => all.map(({ checked }) => checked));
const openCard = (page: Page, place: number) => tap(page, cards(page).nth(place));

inBothLanguages(() => {
  test('a limit and the linked accounts are changed, and stay so', async ({ page, bank, look }) => {
    await signIn(page);
    await openService(page, 'Debit Card');
    await expect(cards(page)).toHaveCount(6);
    await look('debit-cards');
    await openCard(page, AT_A_LIMIT);
    await expect(limit(page)).toContainText('20,000');
    await expect(ticks(page).first()).toBeDisabled();
    await look('debit-card');
    // `^\D*` allows no digit before the 5, so an amount that merely ends in 5,000 isn't taken. The
    // choices are sent one by one, without the button that applies the accounts.
    for (const chosen of [/^\D*5,000/, /20,000/, /60,000/]) await select(limit(page), chosen);
    await links(page)
      .getByRole('checkbox', { name: /Travel|السفر/ })
      .press('Space');
    await page.locator('#apply').click();
    // The whole set of accounts is sent, not just the one that was added: account 1, whose tick
    // can't be changed, comes along with 3.
    await expect.poll(() => bodies(bank, `${DEBIT}/linkAccounts`, 'POST')).toEqual([{ cardIndex: 1, accountIdsToLink: ['1', '3'] }]);
    expect((await bodies(bank, `${DEBIT}/changeLimit`, 'POST')).map(({ newLimit }) => newLimit.value)).toEqual([5000, 20_000, 60_000]);

    await goOn(page, () => back(page));
    // Opening the card anew shows what was saved rather than what was last clicked.
    await openCard(page, AT_A_LIMIT);
    await expect(limit(page)).toContainText('60,000');
    await expect.poll(() => ticked(page)).toEqual([true, false, true, false]);
  });

  test('a card is ordered by a code, and joins the list', async ({ page, bank, look }) => {
    await signIn(page);
    await openService(page, 'Debit Card Issuance Master Card');
    await expect(accountTiles(page)).toHaveCount(2);
    await look('new-card-main');
    await goOn(page, () => tapTwice(accountTiles(page).first()));
    await codeField(page).waitFor();
    expect(await bank.received(`${DEBIT}/new`, 'POST')).toHaveLength(1);
    // A double tap must neither order two cards nor begin two codes. Refused requests aren't
    // counted here.
    expect((await bank.received('/auth/v1/mfa', 'PATCH')).filter(({ status }) => status === 200)).toHaveLength(1);
    await look('new-card-confirm');
    await confirm(page, bank);
    await expect(boxes(page)).toContainText(/\d{9}.*\d\d\/\d\d\/\d{4}.*\d\d:\d\d/);
    await look('new-card-summary');
    expect(await downloadReceipt(page)).toContain('Debit card issued');
    await tap(page, '#finish');
    await page.waitForURL(/dashboard/);
    await openService(page, 'Debit Card');
    await expect(cards(page)).toHaveCount(7);
  });

  test('a card is ordered by a call', async ({ page, bank, look }) => {
    await page.clock.install();
    await signIn(page, 'dana.call');
    await openService(page, 'Debit Card Issuance Master Card');
    await pick(page, SALARY);
    // Replaces the expiry date in the answers about the new card. The receipt must turn 2029-05-31
    // into 31/05/2029, which shows that the date comes from the bank.
    await bank.next(`${DEBIT}/new/*`, { method: 'GET', times: 9, change: { expiryDate: '2029-05-31T00:00:00' } });
    await page.locator('#confirm button').click();
    const received = page.locator('app-ivr-verification button').last();
    await received.waitFor();
    await look('new-card-call');
    // Six seconds pass on the clock of the page, without the test having to wait for them.
    await page.clock.fastForward(6000);
    await tap(page, received);
    await expect(boxes(page)).toContainText(/\d{9}.*\d\d\/\d\d\/\d{4}.*31\/05\/2029/);
  });
});

test('a refused limit goes back, one whose answer is lost stays, and no card shows the accounts of another', async ({ page, bank }) => {
  await signIn(page);
  await openService(page, 'Debit Card');
  await openCard(page, AT_THE_BALANCE);
  await expect.poll(() => ticked(page)).toEqual([true, true, false, false]);
  await bank.next(`${DEBIT}/changeLimit`, { status: 500 });
  await select(limit(page), /60,000/);
  await expectNotice(page);
  // The choice was already visible when the bank refused it, so the page has to put the former
  // limit back.
  await expect(limit(page)).toContainText('Account Balance');
  await bank.next(`${DEBIT}/changeLimit`, { fault: 'lost' });
  await select(limit(page), /100,000/);
  // After a lost answer the cards are read again. The new limit is found there, so it stays and no
  // notice is needed.
  await expect.poll(() => bank.received(DEBIT, 'GET')).toHaveLength(3);
  await page.locator('#apply').click();
  await expect.poll(() => bodies(bank, `${DEBIT}/linkAccounts`, 'POST')).toEqual([{ cardIndex: 2, accountIdsToLink: ['1', '2'] }]);
  await expect(limit(page)).toContainText('100,000');
  await expect(notices(page)).toHaveCount(0);

  // If the look-up fails too, nobody knows, and the next tap looks before it sends anything.
  const changes = () => bank.received(`${DEBIT}/changeLimit`);
  const sent = (await changes()).length;
  await bank.next(`${DEBIT}/changeLimit`, { fault: 'lost' });
  await bank.next(DEBIT, { fault: 'cut' });
  await select(limit(page), /60,000/);
  await expectNotice(page, 'common.outcome_unknown.next_tap');
  // Neither the old limit nor the chosen one may be shown while it is unknown which of them holds.
  await expect(limit(page)).not.toContainText(/000/);
  await select(limit(page), /60,000/);
  await expect(limit(page)).toContainText('60,000');
  // The lost change had reached the bank. The second tap finds 60,000 in place and sends nothing,
  // so just one request was added.
  expect(await changes()).toHaveLength(sent + 1);
  await bank.next(`${DEBIT}/linkAccounts`, { fault: 'lost' });
  await bank.next(`${DEBIT}/2/linkedAccounts`, { fault: 'cut' });
  await ticks(page).last().click();
  await page.locator('#apply').click();
  await expectNotice(page, 'common.outcome_unknown.next_tap');
  // No account may be labelled either way while the outcome is open; the pattern takes in longer
  // labels that end in the same word.
  await expect(links(page).getByText(/linked$/i)).toHaveCount(0);
  await page.locator('#apply').click();
  // Accounts 1 and 2 were linked and the last was added, which makes three.
  await expect(links(page).getByText('Linked', { exact: true })).toHaveCount(3);
  // The unchanged set from before and the one whose answer was lost. The last tap looked it up and
  // sent no third.
  expect(await bank.received(`${DEBIT}/linkAccounts`)).toHaveLength(2);

  await goOn(page, () => back(page));
  // Holds back the answer until `release` is called. Neither while it is awaited nor after it has
  // failed may accounts be shown, as they could be those of the card opened before.
  const release = await bank.hold(`${DEBIT}/3/linkedAccounts`, { status: 500 });
  await openCard(page, ANOTHER);
  await expect(links(page).or(page.locator('#apply'))).toHaveCount(0);
  await release();
  await expectNotice(page);
  await expect(links(page).or(page.locator('#apply'))).toHaveCount(0);

  await goOn(page, () => back(page));
  // Its limit isn't on offer any more.
  await bank.next(`${DEBIT}/limits`, { status: 200, body: [{ value: 20_000, currency: 'SAR', decimals: 2 }] });
  await openCard(page, ANOTHER);
  await page.locator('#apply').click();
  // A limit that isn't among those on offer has to be chosen anew before the button does anything.
  await expect(limit(page).locator('zui-form-field-error')).toHaveText(/\S/);
  await goOn(page, () => back(page));
  await openCard(page, LOST);
  await expect(ticks(page)).toHaveCount(4);
  await expect(page.locator('#apply')).toHaveCount(0);
  // Three changes of the limit and two of the accounts make five, so the button that showed the
  // error sent nothing.
  expect(await bodies(bank, `${DEBIT}/`, 'POST')).toHaveLength(5);
});

test("a card's page leads to its stop or re-issue and back, and asks for nothing on the way to the dashboard", async ({ page, bank }) => {
  await signIn(page);
  await openService(page, 'Debit Card');
  await openCard(page, AT_A_LIMIT);
  await open(page, 'common.stop');
  await expect(page).toHaveURL(/stopDetails/);
  await goOn(page, () => back(page));
  await expect(limit(page)).toContainText('20,000');
  await goOn(page, () => back(page));

  await openCard(page, LOST);
  await expect(ticks(page)).toHaveCount(4);
  await open(page, 'common.reissue');
  await tap(page, page.locator('ravo-page-foot button').first());
  await confirm(page, bank);
  // Counts readings of linked accounts and limits, the requests that a card's page makes.
  const asked = async () => (await bank.received()).filter(({ path }) => /linkedAccounts|debit\/limits/.test(path)).length;
  const before = await asked();
  await press(page, 'Finish');
  // The balance shows that the dashboard has been reached; counting earlier could miss a request
  // sent on the way.
  await balance(page).waitFor();
  expect(await asked()).toBe(before);
});
