/*
 * Drives transfers to other local banks, where the amount and the beneficiary's bank decide
 * between the regular rail and the instant one. Leaving the amount field makes the page ask for
 * the rail, the days and the fee, and Proceed may send only when these fit the amount typed. The
 * long middle test runs as steps on one page that build on the form left by the step before, so
 * moving one changes the final list of requests.
 */
import { type Page } from '@playwright/test';
import { iban } from '../../bank/values/money.ts';
import { confirmAndActivate } from '../beneficiaries/steps.ts';
import {
  amount,
  back,
  balance,
  boxes,
  confirm,
  downloadReceipt,
  expectNotice,
  field,
  fill,
  goBy,
  goOn,
  lastPosted,
  note,
  notices,
  pick,
  SALARY,
  tap,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { asked, DUNE, finish, HARBOUR, proceed, start, TRANSFERS } from './steps.ts';

const LOCAL = 'private.transfers.home.local';
const CHECK = '/private/v1/ipsTransfer/checkAvailability';
const header = (page: Page) => page.locator('zui-mobile-header');
/**
 * Matches only a fee that is both chosen and still available, so waiting for it also means that
 * the days have arrived.
 */
const chosenFee = (page: Page) => page.locator('.radio-toggle-field__label.is-checked:not(.is-disabled)');

/** Types an amount, leaves the field, and waits for its fee. */
async function enter(page: Page, typed: string, fee: string) {
  await amount(page).fill(typed);
  // `fill` keeps the focus in the field, and leaving it is what makes the page ask.
  await amount(page).blur();
  await expect(chosenFee(page)).toContainText(fee);
}

inBothLanguages(() => {
  test('an amount above the IPS limit takes the regular rail, a smaller one goes instantly', async ({ page, bank, look }) => {
    await start(page, LOCAL);
    await look('local-main');
    await pick(page, HARBOUR, SALARY);
    // 16,000 goes by the regular rail at 8.05 and 600 instantly at 1.15; the header has to follow
    // the rail.
    await enter(page, '16000', '8.05');
    await expect(header(page)).toContainText(someWords('Local Transfer'));
    await look('local-details');
    await enter(page, '600', '1.15');
    await expect(header(page)).toContainText(someWords('IPS Transfer'));
    await proceed(page).click();
    await expect(boxes(page)).toContainText('601.15');
    await look('local-confirm');
    await confirm(page, bank);
    await look('local-summary');
    expect(await downloadReceipt(page)).toContain('Instant transfer');
    await finish(page).click();
    // 24,350.75 less 601.15, the amount with its fee, is 23,749.60.
    await expect(balance(page)).toContainText('23,749');
    expect(await asked(bank)).toEqual(['POST ips', 'SUCCESS ips']);
  });
});

test('rail and fee are those of the amount that is sent, however the answers come', async ({ page, bank }) => {
  // The first page loads these two, but shows neither.
  await bank.next('/private/v1/limits/IPS', { status: 500 });
  // `hold` gives back a function that lets the answer go, so the absence of notices is checked
  // while this one is still awaited.
  const release = await bank.hold('/private/v1/ipsTransfer/maxLimit');
  await start(page, LOCAL, 'zaid.free');
  await pick(page, HARBOUR, SALARY);
  await expect(notices(page)).toHaveCount(0);
  await release();

  await test.step('the press that ends the typing only asks', async () => {
    await amount(page).fill('100');
    // The press takes the focus from the amount, which starts the check, and ends 400 ms later,
    // when the answer may already be in. Even then it must not send, because the fee wasn't on the
    // screen when it began.
    await proceed(page).click({ delay: 400 });
    await expect(chosenFee(page)).toContainText('0.57');
    expect(await asked(bank)).toEqual([]);
  });

  await test.step('the answer for an earlier amount comes last', async () => {
    const held = Promise.withResolvers<void>();
    // Holds only the check for 200, since the route applies once; the one for 16,000 passes and is
    // answered first.
    await page.route(`**${CHECK}`, (route) => held.promise.then(() => route.continue()), { times: 1 });
    await amount(page).fill('200');
    await amount(page).blur();
    await expect(proceed(page)).toBeDisabled();
    await enter(page, '16000', '8.05');
    // The late answer for 200 must not bring back the instant rail; the next step shows this by
    // posting to the local path.
    held.resolve();
  });

  await test.step('the chosen date stays when the amount is corrected, and after Edit', async () => {
    const later = page.locator('.radio-toggle-field__label').nth(1);
    await later.click();
    await amount(page).fill('17000');
    await amount(page).blur();
    await expect(proceed(page)).toBeEnabled();
    await expect(later).toHaveClass(/is-checked/);
    await tap(page, proceed(page));
    expect(await lastPosted(bank, `${TRANSFERS}/local`)).toMatchObject({ fee: 'NEXT_DAY', amount: { value: 17000 } });
    await tap(page, boxes(page).getByText('Edit').last());
    await expect(later).toHaveClass(/is-checked/);
    await tap(page, proceed(page));
  });

  await test.step('a free instant transfer has neither day nor fee', async () => {
    await tap(page, boxes(page).getByText('Edit').last());
    await amount(page).fill('5');
    await amount(page).blur();
    await expect(page.locator('ravo-value-date')).toHaveCount(0);
    await tap(page, proceed(page));
    // What doesn't apply is sent as null, not as zero.
    expect(await lastPosted(bank, `${TRANSFERS}/ips`)).toMatchObject({ fee: null, feeAmount: null, vatAmount: null });
  });

  await test.step('the only day may have no type, and then none is sent', async () => {
    await tap(page, boxes(page).getByText('Edit').last());
    const feeAmount = { value: 0.9, currency: 'SAR', decimals: 2, display: '0.90' };
    // A day without a type still has its fee, so `feeAmount` is sent while `fee` stays null.
    await bank.next('/private/v1/fee/ips', { status: 200, body: [{ status: 'E', fee: feeAmount }] });
    await enter(page, '50', '0.90');
    await proceed(page).click();
    // This bank has types for all its days.
    await expectNotice(page, /value date is not available/);
    expect(await lastPosted(bank, `${TRANSFERS}/ips`)).toMatchObject({ fee: null, feeAmount });
  });

  await test.step('a failed check is asked again, and another beneficiary has a rail of their own', async () => {
    await bank.next(CHECK, { status: 500 });
    await amount(page).fill('100');
    await amount(page).blur();
    await expectNotice(page);
    // After the failed check this press only asks again; the tap after the fee has come is what
    // sends.
    await proceed(page).click();
    await expect(chosenFee(page)).toContainText('0.57');
    await tap(page, proceed(page));
    await tap(page, boxes(page).getByText('Edit').first());
    await pick(page, DUNE, SALARY);
    // The amount of 100 is kept, but DUNE is not on the instant rail, so the fee goes from 0.57 to
    // 5.75.
    await expect(chosenFee(page)).toContainText('5.75');
  });

  await test.step('a press doesn’t take the page from somebody who goes on writing', async () => {
    const release = await bank.hold('/private/v1/fee/local');
    await amount(page).fill('105');
    // This press has to wait for the held fees, and going on to Notes meanwhile must call it off.
    // The two halves typed there make up the Dinner that the next step checks.
    await proceed(page).click();
    await field(page, 'Notes').pressSequentially('Din');
    await release();
    await expect(chosenFee(page)).toBeVisible();
    await field(page, 'Notes').pressSequentially('ner');
  });

  await test.step('another amount with the same rail, days and fees needs no second press', async () => {
    await amount(page).fill('110');
    // Unlike in the first step, the answer for 110 changes nothing that is on the screen, so one
    // press is enough.
    await tap(page, proceed(page));
    const feeAmount = { value: 5.75 };
    expect(await lastPosted(bank, `${TRANSFERS}/local`)).toMatchObject({
      amount: { value: 110 },
      fee: 'NEXT_DAY',
      feeAmount,
      feeWithoutVAT: null,
      instruction1: 'Dinner',
    });
  });

  await confirm(page, bank);
  expect(await downloadReceipt(page)).toContain('115.75 SAR');
  // Edit sends no cancellation. The POSTs are 17,000 twice, then 5, 50 and 100 on the instant
  // rail, then 110.
  expect(await asked(bank)).toEqual(['POST local', 'POST local', 'POST ips', 'POST ips', 'POST ips', 'POST local', 'SUCCESS local']);
});

test('the balance bounds the amount, an emptied note is gone, and without regular fees the account is chosen again', async ({
  page,
  bank,
}) => {
  await start(page, LOCAL);
  await pick(page, DUNE);
  await bank.next('/private/v1/fee/local', { status: 500 });
  await page.locator('ravo-tile [role=button]').first().click();
  await expectNotice(page);
  // Without fees the page stays at the accounts, and choosing one again repeats the request.
  await expect(page).toHaveURL(/local-from/);
  // With this as the only day nothing can be chosen, which the note below reports.
  const closed = { status: 200, body: [{ type: 'TODAY', status: 'D' }] };
  await bank.next('/private/v1/fee/local', closed);
  await pick(page, SALARY);
  await proceed(page).click();
  await expect(amount(page)).toHaveAttribute('aria-invalid', 'true');
  await expect(page.getByRole('radiogroup')).toHaveAttribute('aria-invalid', 'false');
  await amount(page).fill('24350.75');
  await amount(page).blur();
  await expect(page.locator('ravo-transfer-amount')).toContainText('Lower than 24350.75');
  await bank.next('/private/v1/fee/local', closed);
  await amount(page).fill('5');
  await amount(page).blur();
  await expect(note(page)).toContainText('No transfer to this beneficiary is possible today');
  await expect(proceed(page)).toBeDisabled();
  // The prepared answer is used up, so another amount brings the usual days back.
  await enter(page, '10', '5.75');
  await field(page, 'Notes').fill('Dinner');
  await proceed(page).click();
  await expect(boxes(page)).toContainText('Dinner');
  await goOn(page, () => back(page));
  await field(page, 'Notes').fill('');
  await expect(chosenFee(page)).toBeVisible();
  await tap(page, proceed(page));
  // An emptied note is sent as null, not as an empty string.
  expect(await lastPosted(bank, `${TRANSFERS}/local`)).toMatchObject({ instruction1: null, amount: { value: 10 } });
});

test('somebody added from the first step is paid on the rail of their bank', async ({ page, bank }) => {
  await start(page, LOCAL, 'zaid.free');
  await goBy(page, 'Add New Beneficiary');
  await fill(page, { 'Account Number': iban('32000000005678', '92'), 'Short Name': 'Plumber', 'Full Name': 'Adel Shammari' });
  await goBy(page, 'Proceed');
  await confirmAndActivate(page, bank);
  // Returns to the first step, whose list must now contain the new beneficiary.
  await goOn(page, () => back(page));
  await pick(page, 'Plumber', SALARY);
  await enter(page, '100', '0.57');
  await tap(page, proceed(page));
  await confirm(page, bank);
  expect(await asked(bank)).toEqual(['POST ips', 'SUCCESS ips']);
});
