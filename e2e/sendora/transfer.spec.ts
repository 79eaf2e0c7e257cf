/*
 * Follows a remittance from the choice of recipient through amount and confirmation to the
 * summary, and on to the balance, limit and histories. `startTransfer` and `payTo` lead to the
 * amount; Proceed gets a quote and opens the transfer at the bank, where it waits to be confirmed
 * or cancelled. Leaving the confirmation has to cancel it, so several tests end with the list of
 * requests in order. The rest checks what the form keeps after an edit, a refusal or a fresh
 * start.
 */
import { type Page } from '@playwright/test';
import {
  amount,
  asked,
  back,
  boxes,
  codeField,
  confirm,
  edit,
  expectNotice,
  giveCode,
  goBy,
  goOn,
  input,
  keepReceipt,
  lastPosted,
  note,
  notices,
  open,
  press,
  signIn,
  tap,
  tapTwice,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';
import { choose, openHistory, payTo, select, SENDORA, startTransfer } from './remitter.ts';

const TRANSFERS = `${SENDORA}/transfers`;
const proceed = (page: Page) => page.locator('#sendoraTransferProceed button');
const finish = (page: Page) => tap(page, '#sendoraTransferFinish');
const currency = (page: Page, code: string) => page.locator('ravo-transfer-amount').getByText(code, { exact: true }).last();
const addFee = (page: Page) => page.locator('zui-checkbox-field');
/**
 * Places of the Edit buttons on the confirmation: 0 leads back to the recipient and 2 to the
 * amount. Place 1 isn't used here.
 */
const [TO, , AMOUNT] = [0, 1, 2];

inBothLanguages(() => {
  test('remits riyals with a promotion code, and finds them in limit and both histories', async ({ page, bank, look }) => {
    await startTransfer(page);
    await expect(page.locator('ravo-recipient-card')).toHaveCount(10);
    await expect(page.locator('ravo-recipient-card').first()).toContainText('EG380019000500000000263180002');
    await look('sendora-main');
    await payTo(page, 'Nabil');
    await amount(page).fill('1000');
    // Arabic digits and hyphens have to be understood as well; the Discount on the confirmation
    // shows that the code was accepted.
    await input(page, 'Promo code').fill('٠٠٧-100-200');
    await look('sendora-details');
    await tap(page, proceed(page));

    await expect(boxes(page)).toContainText('1,011.50');
    await expect(boxes(page)).toContainText(someWords('Discount'));
    await press(page, 'Show details');
    await codeField(page).waitFor();
    await look('sendora-confirm');
    await confirm(page, bank);
    await look('sendora-summary');
    // The reference number is read from the receipt, as it is new on each run, and is then looked
    // for in the note and on the first card of the history.
    const [reference] = /SND\d+/.exec(await keepReceipt(page)) ?? [''];
    await expect(note(page)).toContainText(reference);
    await finish(page);

    await open(page, 'Sendora');
    await payTo(page, 'Hassan');
    // The 1,000 just sent already counts towards the day's limit, though another recipient is
    // chosen, and the amount starts empty.
    await expect(page.locator('ravo-daily-limit')).toContainText('1,000.00');
    await expect(amount(page)).toHaveValue('');
    for (let steps = 4; steps > 0; steps--) await goOn(page, () => back(page));
    await expect(page.locator('.balance').first()).toContainText('23,339.25');
    await openHistory(page);
    await expect(page.locator('ravo-remittance-card').first()).toContainText(reference);
    await goOn(page, () => back(page));
    await open(page, 'Account Transaction History');
    await expect(page.locator('ravo-movement').first()).toContainText('Nabil Yousef Hanna');
  });

  test('remits in the delivery currency from the banner, and begins afresh there', async ({ page, bank }) => {
    const fromBanner = () => tap(page, 'ravo-banner [role=button]');
    await signIn(page);
    await fromBanner();
    await payTo(page, 'Hassan');
    // Switches the fee off for this first transfer. The choice disappears once the amount is given
    // in the delivery currency, and must not linger in the second transfer, which posts `addFee`
    // as true.
    await addFee(page).locator('label').last().click();
    await currency(page, 'EGP').click();
    await expect(addFee(page)).toHaveCount(0);
    await amount(page).fill('1000');
    await choose(page, 'Purpose of Transfer', /Education|تعليم/);
    await tap(page, proceed(page));
    await goBy(page, 'Cancel');

    await fromBanner();
    await payTo(page, 'Hassan');
    await expect(amount(page)).toHaveValue('');
    // Education was chosen in the transfer that was cancelled; a new one starts from the default
    // purpose again.
    await expect(select(page, 'Purpose of Transfer')).toHaveText(/Family support|إعالة الأسرة/);
    await currency(page, 'EGP').click();
    await amount(page).fill('2000');
    await tap(page, proceed(page));
    await confirm(page, bank);
    await expect(boxes(page)).toContainText('169.25');
    // The amount is sent in the currency in which it was typed, 2000 EGP, and `DEST_AMOUNT` marks
    // it as the one to be delivered.
    expect(await lastPosted(bank, TRANSFERS)).toMatchObject({
      ...{ id: null, type: 'SNDPAY', radioAmount: 'DEST_AMOUNT', addFee: true, purposeReason: '1', promoCode: null },
      amount: { value: 2000, currency: 'EGP' },
    });
    expect(await asked(bank, TRANSFERS)).toEqual(['POST', 'CANCELLED', 'POST', 'SUCCESS']);
  });
});

test('each Edit cancels first, and only what is still on offer comes back', async ({ page, bank }) => {
  await startTransfer(page, 'zaid.free');
  await payTo(page, 'Ravi');
  await currency(page, 'INR').click();
  await amount(page).fill('9000');
  await input(page, 'Promo code').fill('0123');
  await tap(page, proceed(page));
  await expect(note(page)).toContainText('The provided promo code is invalid.');

  // The bank refuses the first cancellation, so the confirmation stays and its Edit can still be
  // used.
  await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
  await back(page);
  await expectNotice(page, 'Not now.');
  await edit(page, AMOUNT);
  await expect(amount(page)).toHaveValue(/9,000/);
  await expect(input(page, 'Promo code')).toHaveValue('0123');
  await tap(page, proceed(page));

  // For another recipient the amount starts empty, and the promotion code is sent as null, whereas
  // Edit on the amount brought both back.
  await edit(page, TO);
  await payTo(page, 'Hassan');
  await expect(amount(page)).toHaveValue('');
  await amount(page).fill('100');
  await addFee(page).locator('label').last().click();
  await tap(page, proceed(page));
  await expect(boxes(page)).toContainText('82.75');
  expect(await lastPosted(bank, TRANSFERS)).toMatchObject({ promoCode: null, addFee: false, amount: { value: 100, currency: 'SAR' } });
  // In order: the first transfer, its refused cancellation by going back and the one by Edit, then
  // the second transfer with its cancellation, and the third. A new one is posted only after the
  // one before was cancelled.
  await expect.poll(() => asked(bank, TRANSFERS)).toEqual(['POST', 'CANCELLED', 'CANCELLED', 'POST', 'CANCELLED', 'POST']);
  await edit(page, AMOUNT);
  // Within the same transfer the fee stays off, unlike after a fresh start.
  await expect(addFee(page).getByRole('checkbox')).not.toBeChecked();
});

test('a refusal leaves the entries, two taps make one remittance, and a lost answer is looked up', async ({ page, bank }) => {
  await startTransfer(page, 'ravi.standard');
  await payTo(page, 'Nabil');
  await expect(input(page, 'Promo code')).toHaveCount(0);
  await amount(page).fill('9000000');
  await proceed(page).click();
  await expectNotice(page, 'There is not enough money in this account.');
  await amount(page).fill('50');
  // Nothing is created without a quote.
  await bank.next(`${TRANSFERS}/validate_transfers`, { status: 204 });
  await proceed(page).click();
  await expectNotice(page, 'Unexpected Error');
  // This time there is a quote, so the transfer is posted and refused at that step. The amount
  // stays in the form for another try.
  await bank.next(TRANSFERS, { status: 409, body: { message: 'Try again later.' } });
  await proceed(page).click();
  await expectNotice(page, 'Try again later.');
  await expect(amount(page)).toHaveValue(/^50/);

  await goOn(page, () => tapTwice(proceed(page)));
  // The answer to the confirmation never arrives, so the result has to be looked up. The customer
  // must still get a reference number and no error.
  await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', fault: 'lost' });
  bank.allow(/FINISHED/);
  await giveCode(page, bank);
  await expect(note(page)).toContainText(/SND\d+/);
  await expect(notices(page)).toHaveCount(0);
  // One POST was refused with 409 and one came from the double tap. The amount that was too high
  // and the missing quote stopped before anything was posted.
  expect((await asked(bank, TRANSFERS)).filter((what) => what === 'POST')).toHaveLength(2);
});

// The third user gets a list that isn't empty, but its only beneficiary has the status I. That
// must read the same as having none.
for (const [user, why, list] of [
  ['joy.sender', 'Your Sender ID is inactive'],
  ['imran.first', 'You have no active beneficiaries'],
  ['zaid.free', 'You have no active beneficiaries', [{ recipientId: '7001', firstName: 'Hassan', status: 'I' }]],
] as const) {
  test(`${user} reads "${why}" in place of the list`, async ({ page, bank }) => {
    if (list) await bank.next(`${SENDORA}/beneficiaries`, { method: 'GET', status: 200, body: list });
    await startTransfer(page, user);
    await expect(page.locator('ravo-no-results')).toHaveText(words(why));
    await expect(notices(page)).toHaveCount(0);
  });
}
