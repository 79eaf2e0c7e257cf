/*
 * Drives instant transfers through the browser against a bank whose answers can be set in advance
 * and whose requests can be read back. The first test, run in both languages, pays twice in a row
 * and follows the balance and the daily limit. The others cover aliases that the bank doesn't
 * know, what the form keeps or empties after Back or a change, and failing checks and fees.
 */
import {
  amount,
  back,
  boxes,
  confirm,
  downloadReceipt,
  expectNotice,
  field,
  goBy,
  goOn,
  lastPosted,
  note,
  pick,
  SALARY,
  select,
  tap,
} from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { asked, CEDAR, dailyLimit, DUNE, finish, HARBOUR, proceed, TRANSFERS } from './steps.ts';
import { bankField, fillInstant, identifierField, payeeField, purposeField, startInstant } from './instant-steps.ts';

const IBAN_AT_CEDAR = 'SA2092000032000000001187';

inBothLanguages(() => {
  test('pays instantly to a mobile number, then to an IBAN', async ({ page, bank, look }) => {
    await startInstant(page);
    await look('instant-main');
    await pick(page, SALARY);
    await amount(page).fill('250');
    await select(bankField(page), DUNE);
    await expect(note(page)).toContainText(someWords('private.transfers.ips.ips_transfers.not_ips_participant'));
    await look('instant-no-participant');
    await fillInstant(page, '250', HARBOUR, 'Mobile Number', '966551234567');
    await look('instant-details');
    await proceed(page).click();
    await expect(boxes(page)).toContainText(/Yasmin Otaibi|ياسمين العتيبي/);
    await look('instant-confirm');
    const first = await bank.code();
    await confirm(page, bank);
    await look('instant-summary');
    // 24,350.75 less 250 and the fee of 0.57 leaves 24,100.18; only the whole part is matched.
    await expect(boxes(page)).toContainText('24,100');
    expect(await downloadReceipt(page)).toContain('250.57 SAR');

    await goBy(page, 'Make Another Transfer');
    await expect(page.locator('ravo-picker-list')).toContainText('24,100');
    await pick(page, SALARY);
    // The limit counts the amount without its fee: 15,000 less 250 is 14,750.
    await expect(dailyLimit(page)).toContainText('14,750');
    // So little is free of charge.
    await fillInstant(page, '5', CEDAR, 'IBAN', 'Samar', IBAN_AT_CEDAR);
    await look('instant-iban');
    await proceed(page).click();
    await expect(boxes(page)).toContainText(CEDAR);
    await bank.code(first);
    await confirm(page, bank);
    await finish(page).click();
    await expect(page.locator('ravo-ips-home-view')).toBeVisible();
  });
});

test('pays to an e-mail address and to an ID number; an unknown alias is declined in words', async ({ page, bank }) => {
  await startInstant(page, 'zaid.free');
  for (const [kind, unknown, known] of [
    ['Email Address', 'nobody@mail.example', 'Yasmin@Mail.example'],
    ['ID Number', '1000000000', '1098765432'],
  ]) {
    await pick(page, SALARY);
    await fillInstant(page, '10', HARBOUR, kind, unknown);
    await proceed(page).click();
    await expectNotice(page, /Nobody at this bank/);
    // Only the alias is replaced, so the rest of the form must have survived the refusal. `fill`
    // needs exactly one matching input, which holds for these two kinds but not for an IBAN.
    await payeeField(page).fill(known);
    await proceed(page).click();
    await expect(boxes(page)).toContainText(known.toLowerCase());
    await confirm(page, bank);
    await goBy(page, 'Make Another Transfer');
  }
});

test('the form comes back whole, and what is changed empties what hangs on it', async ({ page, bank }) => {
  await startInstant(page, 'zaid.free');
  await pick(page, SALARY);
  // The IBAN is typed in lower case; after Back the field has to hold it in upper case.
  await fillInstant(page, '20', CEDAR, 'IBAN', 'Samar', IBAN_AT_CEDAR.toLowerCase());
  await tap(page, proceed(page));
  await goOn(page, () => back(page));
  await expect(field(page, 'Input IBAN')).toHaveValue(IBAN_AT_CEDAR);
  // Entering and leaving the amount without changing it must not count as a change, or the second
  // request would differ from the first.
  await amount(page).focus();
  await amount(page).blur();
  await tap(page, proceed(page));
  const [first, second] = await bank.received(`${TRANSFERS}/proxy`, 'POST');
  expect(second.body).toEqual(first.body);

  await goOn(page, () => back(page));
  // A new amount drops the chosen bank, and the note about the limit is expected once a bank is
  // chosen again.
  await amount(page).fill('15001');
  await expect(bankField(page)).not.toContainText(CEDAR);
  await select(bankField(page), HARBOUR);
  await expect(note(page)).toContainText('Amount exceeds the IPS limit');
  await expect(proceed(page)).toBeDisabled();

  await fillInstant(page, '600', HARBOUR, 'IBAN', 'Samar', 'SA00');
  await expect(field(page, 'Input IBAN')).toHaveAttribute('aria-invalid', 'true');
  // An IBAN has two inputs and a mobile number one. Changing the kind has to drop the name and the
  // bad IBAN, which the nulls in the posted beneficiary prove.
  await select(identifierField(page), 'Mobile Number');
  await expect(payeeField(page)).toHaveCount(1);
  await payeeField(page).fill('966551234567');
  await tap(page, proceed(page));
  expect(await lastPosted(bank, `${TRANSFERS}/proxy`)).toMatchObject({
    feeAmount: { value: 1.15 },
    beneficiary: { iban: null, name: null },
  });
  // Back withdraws the transfer that Proceed had created, so the first two are cancelled and the
  // third is still open here.
  expect(await asked(bank)).toEqual(['POST proxy', 'CANCELLED proxy', 'POST proxy', 'CANCELLED proxy', 'POST proxy']);

  await logOut(page);
  await startInstant(page);
  await pick(page, SALARY);
  await expect(amount(page)).toHaveValue('');
});

test('a failed check is made again by choosing the bank again; after a failed fee nothing can be sent', async ({ page, bank }) => {
  await startInstant(page, 'zaid.free');
  await pick(page, SALARY);
  await amount(page).fill('10');
  await bank.next('/private/v1/ipsTransfer/checkAvailability', { status: 500 });
  await select(bankField(page), HARBOUR);
  await expectNotice(page);
  await expect(purposeField(page)).toHaveCount(0);
  await bank.next('/private/v1/fee/ips', { status: 500 });
  // Choosing the bank a second time repeats the check, now with success: the purpose, which was
  // missing above, can be filled.
  await fillInstant(page, '10', HARBOUR, 'Mobile Number', '966551234567');
  await expectNotice(page);
  await expect(proceed(page)).toBeDisabled();
  // Enter must respect the disabled button too: no transfer request may reach the bank.
  await payeeField(page).press('Enter');
  await goOn(page, () => back(page));
  expect(await asked(bank)).toEqual([]);
});
