/*
 * Drives the screens on which a customer pays, adds and renames bills, against a bank whose
 * replies the tests can change. What `inBothLanguages` wraps are the plain paths; the tests below
 * it run once and cover refusals, lost answers and what a form keeps. A test opens an entry with
 * `start`, works on rows found by bill number, and then compares the screen with the requests the
 * bank received. Replies queued with `bank.next` wait for a matching request, so they are set
 * before the tap that sends it.
 */
import {
  asked,
  back,
  boxes,
  byFooter,
  confirm,
  expectNotice,
  goBy,
  goOn,
  keepReceipt,
  lastPosted,
  notices,
  pick,
  SALARY,
  signIn,
  takeCall,
  tap,
  tapTwice,
  tryAgain,
} from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { amountOf, BILLS, errors, expectBalance, fillTexts, fillNewBill, lines, row, start, texts, tick, warning } from './steps.ts';

const PAYMENTS = `${BILLS}/multiPayments`;
/**
 * Kept as text because rows are found by the number they show. `REJECTED` comes with an amount of
 * 1,250.00 of its own, which the sums below rely on.
 */
const [HOME, GARDEN, FIBRE, REJECTED, PAID] = ['30000020', '30000151', '30000303', '99990000', '30000212'];

inBothLanguages(() => {
  test('pays several bills, of which one is rejected and one asks for an update', async ({ page, bank, look }) => {
    await start(page, 'Sadad Payments');
    // Typing an amount also ticks its bill, so just the bill paid with its own amount is ticked by
    // hand. The total further down is 400.10 + 200.20 + 1,250.00 = 1,850.30.
    await amountOf(page, HOME).fill('400.1');
    await amountOf(page, FIBRE).fill('200.2');
    await tick(page, REJECTED);
    // The button beside a bill isn't a part of its name.
    await expect(page.getByRole('checkbox', { name: new RegExp(`${FIBRE}$`) })).toBeChecked();
    await page.locator('#addBill').scrollIntoViewIfNeeded();
    await look('bills-main');
    await tap(page, '#proceed');
    // One of the chosen bills asks for an update, so a step comes between the list and the choice
    // of account, and `#proceed` is needed twice.
    await expect(page.locator('ravo-beneficiary-info')).toContainText(FIBRE);
    await look('bills-update');
    await tap(page, '#proceed');
    // The hidden account may pay, the one in euros may not.
    await expect(page.locator('ravo-picker-list ravo-tile')).toHaveCount(4);
    await look('bills-from');
    await pick(page, SALARY);
    await expect(boxes(page)).toContainText('1,850.30');
    await look('bills-confirm');
    await confirm(page, bank);

    await expect(lines(page).locator('.verdict.failed')).toHaveCount(1);
    await expect(lines(page).last()).toContainText(/rejected|رفض/);
    // What was rejected is taken off the total: 1,850.30 - 1,250.00 = 600.30. The receipt kept
    // below must give the same sum.
    await expect(boxes(page)).toContainText('600.30');
    await expect(warning(page)).toBeVisible();
    await lines(page)
      .last()
      .evaluate((line) => line.scrollIntoView({ block: 'center' }));
    await look('bills-receipt');
    expect(await keepReceipt(page)).toContain('600.30 SAR');
    await tap(page, '#anotherPayment');
    // Another payment starts afresh: the bill is back at 12.25 instead of the 400.10 typed before,
    // and no tick is left.
    await expect(amountOf(page, HOME)).toHaveValue('12.25');
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
    await goOn(page, () => back(page));
    await goOn(page, () => back(page));
    await expectBalance(page, '23,750');
    // The newest movement is 200.20, the amount of one bill and not the 600.30 of the whole
    // payment.
    await page.locator('ravo-dashboard-account').first().getByRole('button').first().click();
    await expect(page.locator('ravo-movement').first()).toContainText('200.20');
  });

  test('adds a bill by a code and renames it', async ({ page, bank, look }) => {
    await start(page, 'Sadad Payments');
    await tap(page, '#addBill');
    await fillNewBill(page, '44556677', 'Farm');
    await look('bills-add');
    await tap(page, '#proceed');
    await look('bills-add-confirm');
    await confirm(page, bank);
    await look('bills-add-receipt');
    await goOn(page, () => back(page));

    await tap(page, row(page, '44556677').getByRole('button'));
    await fillTexts(page, 'Palm farm');
    // This name must not reach the bank. Both saves together leave one request, counted at the
    // end, and the row then shows the second name.
    await page.locator('#save').click();
    await look('bills-rename');
    await fillTexts(page, 'مزرعة');
    await tap(page, '#save');
    await expect(row(page, '44556677')).toContainText('مزرعة');
    expect(await bank.received(`${BILLS}/8/updateNickname`)).toHaveLength(1);
  });

  test('adds a bill by a call, from the beneficiary management', async ({ page, bank, look }) => {
    // Has to come before the sign-in, so that the timers the page sets run on the clock that the
    // test controls.
    await page.clock.install();
    await start(page, 'Sadad Beneficiary Management', 'dana.call');
    await tap(page, '#gotoBillsButton');
    await fillNewBill(page, '44556677', 'Farm');
    await tap(page, '#proceed');
    await page.locator('#confirm button').click();
    await page.locator('app-ivr-verification').waitFor();
    await look('bills-add-call');
    await goOn(page, () => takeCall(page));
    // The order counts here. There is one `POST`, so being called again goes on with the same
    // transaction and doesn't start a second one.
    expect(await asked(bank, `${BILLS}/management`)).toEqual(['POST', 'SUCCESS', 'IVR_CALLME_AGAIN', 'IVR_STATUS']);
    await tap(page, '#finish');
    await expect(page).toHaveURL(/dashboard/);
  });
});

test('says why it can’t go on, and keeps ticks and amounts through a search and the way back', async ({ page, bank }) => {
  await start(page, 'Sadad Payments', 'zaid.free');
  await row(page, HOME).waitFor();
  await page.locator('#proceed').click();
  await expect(errors(page)).toHaveText('Bills are required');
  // An amount gets its thousands separator back as it is left, and must not take the focus back with it.
  await amountOf(page, REJECTED).click();
  // While the field has the focus its separator is gone, and the click on the next amount brings
  // it back.
  await expect(amountOf(page, REJECTED)).toHaveValue('1250.00');
  await amountOf(page, PAID).click();
  await expect(amountOf(page, REJECTED)).toHaveValue('1,250.00');
  await expect(amountOf(page, PAID)).toBeFocused();
  // Ticking a bill that has no amount to pay shows its error at once, without another tap on
  // `#proceed`.
  await tick(page, PAID);
  await expect(errors(page)).toHaveText('Value must be greater than 0');

  await texts(page).fill('garden ');
  await expect(row(page, HOME)).toHaveCount(0);
  // Left for an amount, the search loses its blank. The amount must stay as the customer empties it.
  await amountOf(page, GARDEN).fill('');
  // An empty field would pass the next check at once. The half second gives a late redraw the time
  // to put an old amount back, which is what must not happen.
  await page.evaluate(() => new Promise((done) => setTimeout(done, 500)));
  await expect(amountOf(page, GARDEN)).toHaveValue('');
  await amountOf(page, GARDEN).fill('0.2');
  await page.locator('#proceed').click();
  // A search can hide the bill that has the error. Going on therefore empties the search and
  // brings the error into view.
  await expect(texts(page)).toHaveValue('');
  await expect(errors(page)).toBeInViewport();
  await amountOf(page, PAID).fill('0.1');
  await tap(page, '#proceed');
  await goOn(page, () => back(page));
  await expect(amountOf(page, GARDEN)).toHaveValue('0.20');

  // The same on the ways to a bill's name and to a new bill, for what was changed since.
  await amountOf(page, GARDEN).fill('');
  await amountOf(page, HOME).fill('7.5');
  await tap(page, row(page, HOME).getByRole('button'));
  await goBy(page, 'Cancel');
  await expect(amountOf(page, HOME)).toHaveValue('7.50');
  // Emptying `GARDEN` took its tick away and 7.5 ticked `HOME`, so the two are `HOME` and `PAID`.
  // The next step clicks `HOME` again to untick it.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await tick(page, HOME);
  // Both before the page is drawn again.
  await goOn(page, () =>
    amountOf(page, GARDEN).evaluate((field: HTMLInputElement) => {
      // Setting the value doesn't tell the page anything, so the event is sent by hand, and it
      // must bubble as a real one does. The click follows in the same task; a `fill` and a `click`
      // of Playwright would leave time for drawing in between.
      field.value = '0.2';
      field.dispatchEvent(new InputEvent('input', { data: '0.2', bubbles: true }));
      document.querySelector<HTMLElement>('#addBill button')!.click();
    }),
  );
  await goOn(page, () => back(page));
  await expect(amountOf(page, GARDEN)).toHaveValue('0.20');
  await tap(page, '#proceed');
  // Nor does what the bank makes of them change them.
  await bank.next(PAYMENTS, { change: { bills: [{ subscription: GARDEN, amount: { value: 96.1 } }] } });
  await pick(page, SALARY);
  await tap(page, page.getByRole('button', { name: /^Edit: / }).last());
  // The bank answered with 96.10 for this bill, but the form still has what the customer typed.
  await expect(amountOf(page, GARDEN)).toHaveValue('0.20');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await tap(page, '#proceed');
  await pick(page, SALARY);

  // The answer to the confirmation never arrives, so the receipt has to come from the `GET` that
  // is prepared below. Both must be queued before the button is tapped.
  await bank.next(`${PAYMENTS}/*`, { method: 'PATCH', fault: 'lost' });
  const results = [
    { subscription: GARDEN, amount: { value: 0.2 }, executionStatus: 'PENDING' },
    { subscription: PAID, amount: { value: 0.1 }, executionStatus: 'SUCCESS' },
  ];
  await bank.next(`${PAYMENTS}/*`, { method: 'GET', change: { bills: results, paidSuccessAmount: { value: 0.1 } } });
  bank.allow(/FINISHED/);
  await goOn(page, () => tapTwice(page.locator('#confirm button:enabled')));
  await expect(lines(page).locator('.verdict')).toHaveText(['Pending', 'Success']);
  // A pending bill isn't a failed one. It stays in the total too: 0.20 + 0.10 = 0.30, although the
  // bank reports 0.1 as paid so far.
  await expect(lines(page).locator('.failed')).toHaveCount(0);
  await expect(boxes(page)).toContainText(/Total Amount\s*0\.30/);
  // One for each time an account was picked. The earlier visit that turned back before that choice
  // sent nothing.
  expect(await bank.received(PAYMENTS, 'POST')).toHaveLength(2);
  // In floating point 0.1 + 0.2 gives 0.30000000000000004, which would not match, so the sum must
  // be rounded before it is sent. The list must have exactly these two bills, in this order, so
  // the unticked `HOME` is not in it.
  expect(await lastPosted(bank, PAYMENTS)).toMatchObject({
    amount: { value: 0.3 },
    bills: [{ paymentType: 'POST' }, { subscription: PAID }],
  });
});

test('bills that fail to load are not "no results", a refused payment can’t be confirmed, and the next customer finds nothing', async ({
  page,
  bank,
}) => {
  // Queued before the sign-in, as the list is asked for when the screen opens.
  await bank.next(BILLS, { status: 500 });
  await start(page, 'Sadad Payments');
  await expectNotice(page);
  await expect(page.locator('ravo-no-results')).toContainText('loaded');
  await tryAgain(page);
  await amountOf(page, HOME).fill('999999');
  await tap(page, '#proceed');
  await pick(page, SALARY);
  await expectNotice(page, /not enough money/);
  await expect(page.locator('#confirm button')).toBeDisabled();

  // The same page goes on with another customer, so bills held in memory from the first one would
  // show up here.
  await logOut(page);
  await signIn(page, 'nabil.nobills');
  await byFooter(page, 'My Bills');
  await expect(page.locator('ravo-no-results')).toBeVisible();
  await page.locator('#selectAll').click();
  await expect(notices(page)).toContainText('You do not have any due bills');
});

test('the form for a new bill comes back filled, and a group empties its biller for good', async ({ page, bank }) => {
  await start(page, 'Sadad Payments', 'zaid.free');
  await tap(page, '#addBill');
  await fillNewBill(page, '0123 0001 0098 7654', 'Twice');
  await page.locator('#proceed').click();
  // The blanks are dropped from the number as it is sent off, and the form stays open with the
  // sixteen digits that are left.
  await expect(texts(page).first()).toHaveValue('0123000100987654');
  await texts(page).first().fill(GARDEN);
  await page.locator('#proceed').click();
  await expectNotice(page, /registered already/);
  await texts(page).first().fill('44556677');
  // The list of billers writes this one as 015.
  await bank.next(`${BILLS}/management`, { change: { bill: { biller: '15', subscription: '44556677', nickname: 'Twice' } } });
  await tap(page, '#proceed');
  await goOn(page, () => back(page));
  const [group, biller] = [0, 1].map((i) => page.locator('zui-dropdown-field .zui-form-field__data').nth(i));
  // The bank's answer names the biller as 15 and the list as 015, so the two must be matched
  // without regard to the leading zero for the name to show.
  await expect(biller).toContainText('Oasis Water');
  await expect(texts(page).last()).toHaveValue('Twice');

  await group.click();
  await page.getByRole('option', { name: 'Utilities' }).click();
  await biller.click();
  // Picking a group narrows the list of billers and takes back the one chosen before, so the
  // customer has to choose again.
  await expect(page.getByRole('option')).toHaveCount(4);
  await expect(biller).toContainText(/please select/i);
  await page.getByRole('option', { name: 'Hearth Gas' }).click();
  await tap(page, '#proceed');
  // What the customer typed as the name travels as `description`, and the biller has the zero that
  // the list gives it.
  expect(await lastPosted(bank, `${BILLS}/management`)).toMatchObject({
    type: 'ADD_NEW_BILL',
    bill: { biller: '021', description: 'Twice' },
  });
});
