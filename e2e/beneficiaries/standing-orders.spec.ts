/*
 * Makes standing orders of four kinds and follows them to the list under their account, where they
 * can be opened and cancelled. The helpers pick the receiver first, then the paying account, and
 * fill in amount and dates, so most tests start from the same details form. Other tests cover
 * wrong entries, failing requests, the ways out of the confirmation and the date wheels. The
 * requests recorded by the simulated bank show how many orders were created, confirmed or
 * cancelled.
 */
import { type Page } from '@playwright/test';
import {
  amount,
  back,
  boxes,
  button,
  confirm,
  DOLLARS,
  edit,
  expectNotice,
  finish,
  goBy,
  goOn,
  keepReceipt,
  note,
  open,
  posted,
  press,
  proceed,
  SALARY,
  SAVINGS,
  signIn,
  tap,
  tapTwice,
  toggle,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { asked } from '../transfers/steps.ts';
import { select, tile } from './steps.ts';

const ORDERS = '/private/v1/standingorders';
const FEE = '/private/v2/accounts/1/standingorders/fee';
const NEXT_PAYMENT = someWords('private.transfers.standing_orders.self.next_payment');
const MONTHLY = /Monthly|شهري/;

const dates = (page: Page) => page.locator('zui-datepicker-range-field');
/**
 * Active and inactive orders stand in separate sections, told apart by their title, so a count
 * covers one kind only.
 */
const ordersUnder = (page: Page, title: string) =>
  page
    .locator('section')
    .filter({ hasText: someWords(title) })
    .locator('ravo-tile [role=button]');
const choose = (page: Page, name: RegExp) => tap(page, tile(page, name));

/**
 * The dates are written day first. They lie far ahead, as the start must be later than today, and
 * the end is the 28th because the form refuses days 29 through 31.
 */
async function enter(page: Page, value = '100', from = '05/03/2090', to = '28/09/2090') {
  await amount(page).fill(value);
  await dates(page).locator('input').first().fill(from);
  await dates(page).locator('input').last().fill(to);
}

async function start(page: Page, kind: string, to: RegExp, from: RegExp) {
  await open(page, 'Transfers', 'Standing Orders', kind);
  await choose(page, to);
  await choose(page, from);
}

/** All are paid from the savings account, which has no orders at first. */
const kinds = [
  { name: 'self', entry: 'Between my Accounts', to: DOLLARS, total: '105.75', receipt: 'Travel' },
  { name: 'kvb', entry: 'Within KVB', to: /Palm Grove/, total: '105.75', receipt: 'Palm Grove' },
  { name: 'local', entry: 'Local', to: /Blue Door/, total: '105.75', receipt: 'Blue Door' },
  { name: 'international', entry: 'International', to: /Emma/, currency: 'GBP', total: '104.80', receipt: 'Emma Brown' },
];

inBothLanguages((language) => {
  // The dates travel as they were picked, east and west of the bank.
  test.use({ timezoneId: language === 'en' ? 'America/Los_Angeles' : 'Pacific/Auckland' });

  test('an order of each kind is made, and then stands under its account', async ({ page, bank, look }) => {
    test.slow();
    // The one confirms by a code, the other without.
    await signIn(page, language === 'en' ? 'omar.nocode' : 'zaid.free');
    for (const { name, entry, to, currency, total, receipt } of kinds) {
      // Pictures are taken for two of the four kinds only; the details further down are also
      // pictured for a third.
      const see = (step: string) => (['self', 'international'].includes(name) ? look(`order-${name}-${step}`) : undefined);
      await open(page, 'Transfers', 'Standing Orders', entry);
      await tile(page, to).waitFor();
      await see('main');
      await choose(page, to);
      if (name === 'self') await see('from');
      await choose(page, SAVINGS);
      await select(page, 0, MONTHLY);
      if (currency) await toggle(page, currency);
      await enter(page);
      if (name !== 'local') await look(`order-${name}-details`);
      await proceed(page);
      // The pattern asks for start, end and total in this order. Of 105.75, 100 is the amount and
      // 5.75 the cost: the fee of 5 without VAT and 0.75 on top. The international order costs
      // 4.80.
      await expect(boxes(page)).toContainText(new RegExp(`05/03/2090.*28/09/2090.*${total}`));
      await see('confirm');
      await confirm(page, bank);
      await see('summary');
      expect(await keepReceipt(page)).toContain(receipt);
      await finish(page);
    }
    await open(page, 'Transfers', 'Standing Orders', 'Management');
    await choose(page, SAVINGS);
    // The account had no orders before, so it must now hold exactly one for each kind.
    await expect(ordersUnder(page, 'Standing Orders Active')).toHaveCount(kinds.length);
  });

  test('an order is opened with its executions, and cancelled', async ({ page, bank, look }) => {
    await signIn(page);
    await open(page, 'Transfers', 'Standing Orders', 'Management');
    await tile(page, SAVINGS).waitFor();
    await look('orders-accounts');
    await choose(page, SAVINGS);
    await note(page).waitFor();
    await look('orders-none');
    await choose(page, SAVINGS);
    await choose(page, SALARY);
    // Two at the start. The cancelled order joins them, which makes three at the end of the test.
    await expect(ordersUnder(page, 'Standing Orders Inactive')).toHaveCount(2);
    await look('orders-list');
    await expect(ordersUnder(page, 'Standing Orders Active').first()).toContainText(/(Savings|الادخار).*1,500\.00/);
    await tap(page, ordersUnder(page, 'Standing Orders Active').first());
    await expect(page.locator('#executions ravo-text-viewer')).toHaveCount(4);
    await look('orders-details');

    // Leaves the first deletion by going back and begins it again. The first request must be
    // cancelled at the bank, as the list of requests below shows.
    await goBy(page, 'Delete');
    await goOn(page, () => back(page));
    await goBy(page, 'Delete');
    await look('orders-confirm');
    await expect(boxes(page)).toContainText(NEXT_PAYMENT);
    await confirm(page, bank);
    await look('orders-summary');
    await expect(boxes(page)).toContainText('1,500.00');
    // A cancelled order has no next payment, so the line that the confirmation still had must be
    // gone from the summary.
    await expect(boxes(page)).not.toContainText(NEXT_PAYMENT);
    expect(await keepReceipt(page)).toContain('Standing order cancelled');
    expect(await asked(bank, '/private/v2/standingorders/cancel')).toEqual(['POST', 'CANCELLED', 'POST', 'SUCCESS']);

    await goOn(page, () => back(page));
    await open(page, 'Management');
    await choose(page, SALARY);
    await expect(ordersUnder(page, 'Standing Orders Inactive')).toHaveCount(3);
    await tap(page, ordersUnder(page, 'Standing Orders Inactive').first());
    await expect(boxes(page).first()).toContainText('1,500.00');
    // The order can still be looked at, but not cancelled a second time.
    await expect(button(page, 'Delete')).toHaveCount(0);
  });
});

test('what is wrong stands under its field, and nothing is sent', async ({ page, bank }) => {
  // Today is held at 1 March 2090. The entries below depend on it: 01/03/2090 is too early and
  // 02/03/2090 is the first day allowed.
  await page.clock.setFixedTime('2090-03-01T12:00:00');
  await signIn(page, 'nada.nofunds');
  // At the first visit nobody is active yet.
  await bank.next('/private/v1/beneficiaries/LOCAL', { status: 200, body: [] });
  await open(page, 'Transfers', 'Standing Orders', 'Local');
  await expect(page.locator('ravo-no-results')).toBeVisible();
  // The empty list was queued for one request only. Leaving and opening the list again must load
  // it anew, or Blue Door could not be chosen.
  await goOn(page, () => back(page));
  await open(page, 'Local');
  await choose(page, /Blue Door/);
  await expect(tile(page, DOLLARS)).toHaveCount(0);
  await tile(page, /Current account/).click();
  await expectNotice(page, /insufficient funds/);
  await choose(page, SALARY);

  // Each row breaks one rule: no amount, no end, an end one day before the start, an end on the
  // 29th, and a start today. A refused date counts as an empty one, hence the last reason.
  for (const [entries, reason] of [
    [['0', '05/03/2090', '05/04/2090'], 'Must be greater than 0'],
    [['10', '05/03/2090', ''], 'Required'],
    [['10', '05/03/2090', '04/03/2090'], 'To date must be greater than from'],
    [['10', '05/03/2090', '29/03/2090'], 'Days from 29 through 31 are not allowed'],
    [['10', '01/03/2090', '05/03/2090'], 'Required'],
  ] as const) {
    await enter(page, entries[0], entries[1], entries[2]);
    await press(page, 'Proceed');
    await expect(page.locator('zui-form')).toContainText(reason);
  }
  expect(await asked(bank, ORDERS)).toEqual([]);
  // The smallest entry that must pass: one hundredth, starting and ending tomorrow. It guards
  // against limits that are too strict.
  await enter(page, '0.01', '02/03/2090', '02/03/2090');
  await proceed(page);
});

test('after a failed fee, a refused order and a lost answer there is one order, with the fee of its frequency', async ({ page, bank }) => {
  await signIn(page, 'zaid.free');
  await start(page, 'Within KVB', /Palm Grove/, SALARY);
  await expect(boxes(page)).toContainText('0.15');
  await bank.next(FEE, { status: 400, body: { message: 'No fee.' } });
  await select(page, 0, MONTHLY);
  await expectNotice(page, /No fee/);
  // The fee of 0.15 belonged to the frequency chosen before. Left standing beside the monthly one,
  // it would tell the customer a wrong price.
  await expect(boxes(page)).not.toContainText('0.15');

  await enter(page);
  await bank.next(`${ORDERS}/bank`, { status: 400, body: { message: 'Not today.' } });
  await press(page, 'Proceed');
  await expectNotice(page, /Not today/);
  // The refused form keeps its entries. The amount typed as 100 now stands with two decimals.
  await expect(amount(page)).toHaveValue('100.00');
  // Two quick taps, one order: the list below has one POST for the refusal and one for these taps.
  await goOn(page, () => tapTwice(button(page, 'Proceed')));
  await bank.next(`${ORDERS}/bank/*`, { method: 'PATCH', fault: 'lost' });
  await confirm(page, bank);
  expect(await asked(bank, `${ORDERS}/bank`)).toEqual(['POST', 'POST', 'SUCCESS']);
  // Index 1 is the post that the bank accepted. It must carry the monthly fee of 5, although the
  // first request for that fee had failed.
  expect((await posted(bank, `${ORDERS}/bank`))[1]).toMatchObject({ frequencyTransfer: 'M', feeWithoutVAT: { value: 5 } });
  await back(page);
  await expect(page).toHaveURL(/dashboard/);
});

test('each way out of the confirmation leads where it says', async ({ page, bank }) => {
  await signIn(page, 'zaid.free');
  await start(page, 'Between my Accounts', SAVINGS, SALARY);
  await enter(page);
  await proceed(page);
  await edit(page, 2);
  // This way back leads to an empty form, so the details have to be entered again before the next
  // order.
  await expect(amount(page)).toHaveValue('');
  await enter(page);
  await proceed(page);
  // One refusal only: the first attempt to go back is held on the confirmation, and the second one
  // gets through.
  await bank.next(`${ORDERS}/own/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
  await back(page);
  await expectNotice(page, /Not now/);
  await expect(page).toHaveURL(/-confirm$/);
  await goOn(page, () => back(page));
  await enter(page);
  await proceed(page);
  await goBy(page, 'Cancel');
  // The first order was left by editing and has no cancellation of its own. After the second POST
  // come the refused cancellation and its repeat, after the third the one by Cancel. The check is
  // polled because that last request may reach the bank after the page has moved on.
  await expect.poll(() => asked(bank, `${ORDERS}/own`)).toEqual(['POST', 'POST', 'CANCELLED', 'CANCELLED', 'POST', 'CANCELLED']);

  // The next order reads the balances anew.
  const reads = (await bank.received('/private/v1/accounts')).length;
  await open(page, 'Between my Accounts');
  await tile(page, SAVINGS).waitFor();
  // Exactly one more read. None would mean old balances, and two a needless request.
  expect(await bank.received('/private/v1/accounts')).toHaveLength(reads + 1);
});

test('the wheels begin with tomorrow, and their day travels as it was picked', async ({ page, bank }) => {
  await page.clock.setFixedTime('2090-03-01T12:00:00');
  await signIn(page, 'zaid.free');
  await start(page, 'Between my Accounts', SAVINGS, SALARY);
  await amount(page).fill('10');
  await dates(page).locator('input').first().click();
  // Done is pressed without turning a wheel, so both dialogs hand over the day they begin with.
  for (const name of ['From', 'To']) await press(page.getByRole('dialog', { name }), 'Done');
  await proceed(page);
  // With the clock at 1 March, both wheels begin at 2 March. The day must reach the bank
  // unchanged, though a conversion between time zones could shift it by one.
  expect(await posted(bank, `${ORDERS}/own`)).toMatchObject([{ startDate: '2090-03-02', endDate: '2090-03-02' }]);
});
