/*
 * Recharges mobile numbers, adds and removes them, and checks what happens as the customer moves
 * from one operator to another. The numbers belong to the chosen operator, so a test picks one
 * with `chooseOperator` before it looks for a row. Rows, errors and totals are read on the screen,
 * while `bank` shows what was sent and makes a request fail. The last test holds answers back by
 * itself to have them arrive in the wrong order.
 */
import {
  back,
  boxes,
  confirm,
  expectNotice,
  goOn,
  keepReceipt,
  lastPosted,
  note,
  open,
  pick,
  SALARY,
  select,
  tap,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import {
  amountOf,
  BILLS,
  chooseOperator,
  errors,
  expectBalance,
  fillTexts,
  lines,
  row,
  selects,
  start,
  texts,
  tick,
  warning,
} from './steps.ts';

const ENTRY = 'Mobile Recharge';
const MOBILES = `${BILLS}/mobility`;
/**
 * These have to stay text: as numbers they would lose the leading zero by which their rows are
 * found.
 */
const [MOTHER, BARRED, SARA, ROUTER, MARIA] = ['0551234567', '0559999999', '0561112233', '0591234000', '0577000111'];
const [RECHARGE, DELETE, ADD] = ['#sadadRechargeMobile', '#sadadDeleteMobile', '#sadadAddMobile'];

inBothLanguages(() => {
  test('recharges with chosen amounts, and tells of the number that failed', async ({ page, bank, look }) => {
    await start(page, ENTRY);
    await chooseOperator(page, 'SAWA');
    // The confirmation asks for more than the amounts chosen: 100.00 + 50.00 = 150.00 becomes
    // 172.50, which is 15 percent on top.
    await select(row(page, MOTHER), '100.00');
    await select(row(page, BARRED), '50.00');
    await look('recharge-main');
    await tap(page, RECHARGE);
    await pick(page, SALARY);
    await expect(boxes(page)).toContainText('172.50');
    await look('recharge-confirm');
    await confirm(page, bank);
    await expect(note(page)).toContainText(someWords('private.sadad.payments.new_payment_bill_success_message'));
    await expect(lines(page).last()).toContainText(/out of service|خارج الخدمة/);
    // With the failed number gone, 100.00 and its 15 percent are left, which makes 115.00.
    await expect(boxes(page)).toContainText('115.00');
    await expect(warning(page)).toBeVisible();
    await lines(page)
      .last()
      .evaluate((line) => line.scrollIntoView({ block: 'center' }));
    await look('recharge-summary');
    expect(await keepReceipt(page)).toContain(MOTHER);
    await tap(page, '#sadadMobileRechargeSummaryFinish');
    await expectBalance(page, '24,235');
  });

  test('adds a number and removes one', async ({ page, bank, look }) => {
    await start(page, ENTRY);
    await chooseOperator(page, 'ZAIN');
    await row(page, ROUTER).waitFor();
    await tap(page, ADD);
    // The form takes the digits out of what is typed. Here they are thirteen, so it stays open and
    // shows them; without the last three the number is accepted.
    await fillTexts(page, '059 000-1122 / 334', 'Huda Nasser', 'Huda');
    await page.locator('#sadadMobileRechargeAddMobileConfirm').click();
    await expect(texts(page).first()).toHaveValue('0590001122334');
    await texts(page).first().fill('059 000-1122');
    await look('mobile-add');
    await tap(page, '#sadadMobileRechargeAddMobileConfirm');
    await look('mobile-add-confirm');
    await confirm(page, bank);
    await look('mobile-add-summary');
    expect(await keepReceipt(page)).toContain('0590001122');
    await tap(page, '#sadadMobileRechargeAddMobileFinish');

    await open(page, 'SADAD', ENTRY);
    await chooseOperator(page, 'ZAIN');
    await tick(page, ROUTER);
    await tap(page, DELETE);
    await expect(boxes(page)).toContainText(ROUTER);
    await look('mobile-delete');
    await confirm(page, bank);
    await look('mobile-delete-summary');
    await tap(page, '#sadadMobileDeletefinish');
    await open(page, 'SADAD', ENTRY);
    await chooseOperator(page, 'ZAIN');
    // Each number of the list matches `05`, and a list of one pattern demands exactly one row.
    // This shows both that the new number is there and that the removed one is gone.
    await expect(row(page, '05')).toHaveText([/0590001122/]);
  });
});

test('a typed amount has its limits, and nothing of another operator stays', async ({ page, bank }) => {
  await start(page, ENTRY, 'zaid.free');
  await page.locator(RECHARGE).click();
  await expect(errors(page)).toHaveText(['Select biller are required', 'Bills are required']);
  await chooseOperator(page, 'LEBARA');
  // This amount and the one for `ROUTER` are left behind on purpose. The request at the end must
  // contain neither.
  await select(row(page, MARIA), '120.00');
  await chooseOperator(page, 'ZAIN');
  await amountOf(page, ROUTER).fill('10');

  // Both requests for the next operator fail, so the rows of the last one have nothing to take
  // their place and must go all the same.
  await bank.next(`${MOBILES}/list`, { status: 500 });
  await bank.next(`${MOBILES}/info`, { status: 500 });
  await chooseOperator(page, 'MOBILY');
  await expectNotice(page);
  await expect(page.locator('ravo-selectable-wrapper')).toHaveCount(0);
  await expect(page.locator('ravo-no-results')).toContainText('loaded');
  // With the numbers not loaded, neither button leads away from the screen.
  await page.locator(RECHARGE).click();
  await page.locator(ADD).click();
  await expect(errors(page)).toHaveCount(2);
  await chooseOperator(page, 'VIRGIN');
  // An operator without numbers reads differently from one whose numbers could not be loaded.
  await expect(page.locator('ravo-no-results')).toContainText('No Results Found');

  await chooseOperator(page, 'MOBILY');
  await tick(page, SARA);
  await expect(errors(page)).toHaveCount(0);
  await page.locator(RECHARGE).click();
  await expect(errors(page)).toHaveText('Value must be greater than 0');
  // The limit itself is already too much: 99999 is refused, and 99998.99 passes and fails later
  // for want of money.
  await amountOf(page, SARA).fill('99999');
  await page.locator(RECHARGE).click();
  await expect(errors(page)).toHaveText('Value must be lower than 99999');
  await amountOf(page, SARA).fill('99998.99');
  await tap(page, RECHARGE);
  await page.locator('ravo-tile [role=button]').first().click();
  await expectNotice(page, /not enough money/);
  // The refusal comes after an account was chosen, and leaves the customer on the first screen,
  // where the amount can be changed.
  await expect(page).toHaveURL(/-main/);

  await amountOf(page, SARA).fill('35.5');
  await tap(page, RECHARGE);
  await pick(page, SALARY);
  await confirm(page, bank);
  await expect(note(page)).toContainText('succesfully completed');
  // Nothing is added for this operator: the total is the 35.5 of its one number. The list of bills
  // must have that single entry.
  expect(await lastPosted(bank, `${MOBILES}/recharge`)).toMatchObject({
    ...{ type: 'SAWA_RECHARGE', mfatype: 'PAYSAWA', mobilityType: 'MOBILY', amount: { value: 35.5, currency: 'SAR', decimals: 2 } },
    bills: [{ subscription: SARA, paymentType: 'RCHG', amount: { value: 35.5 } }],
  });
  // No path is given, so the requests are of all kinds, and the confirmation is the last `PATCH`
  // among them.
  expect((await bank.received()).findLast(({ method }) => method === 'PATCH')?.body).toMatchObject({ state: 'SUCCESS', timestamp: '' });
  await goOn(page, () => back(page));
  await expect(page).toHaveURL(/dashboard/);

  await open(page, 'SADAD', ENTRY);
  await chooseOperator(page, 'MOBILY');
  await amountOf(page, SARA).fill('35.5');
  await tap(page, RECHARGE);
  await pick(page, SALARY);
  // A failure for which the bank gives no reason still needs a word on its line, and nothing
  // counts as recharged.
  const withoutReason = { subscription: SARA, rechargeAmount: { value: 35.5 }, executionStatus: 'FAILED' };
  await bank.next(`${MOBILES}/recharge/*`, { method: 'PATCH', change: { bills: [withoutReason] } });
  await confirm(page, bank);
  await expect(lines(page)).toContainText('Failed');
  await expect(boxes(page)).toContainText(/Amount\s*0\.00/);
  await expect(warning(page)).toBeVisible();
});

test('the late answers for one operator don’t count for the next', async ({ page }) => {
  // Keeps the answers for `ZAIN` back until `slow` is resolved, by which time the customer has
  // moved on to the next operator. The route must be in place before the operator is chosen.
  const slow = Promise.withResolvers<void>();
  await page.route('**/mobility/*type=ZAIN', (route) => slow.promise.then(() => route.continue()));
  await start(page, ENTRY);
  await chooseOperator(page, 'ZAIN');
  // Past the loader, which takes the taps meanwhile.
  await selects(page).locator('.zui-form-field__data').dispatchEvent('click');
  // `dispatchEvent` sends the click straight to the element, without the check of Playwright that
  // nothing covers it.
  await page.locator('ravo-choice-row').filter({ hasText: 'MOBILY' }).locator('*').first().dispatchEvent('click');
  await row(page, SARA).waitFor();
  slow.resolve();
  await tick(page, SARA);
  // Checked after a tap on the list, so that the late answers have had some time to do harm.
  await expect(row(page, ROUTER)).toHaveCount(0);
  await tap(page, ADD);
  // The field can't be edited, so `texts` would not find it. It shows that the operator itself
  // hasn't changed back either.
  await expect(page.locator('zui-text-field input:disabled')).toHaveValue('MOBILY');
});
