/*
 * Drives the card routes through a signed-in test client and checks the answers against figures
 * worked out by hand from the sample cards. `client.ask` sends a single request, while
 * `client.confirm` carries a transaction through to its end, so the choice between them decides
 * whether anything changes. Each test signs in for itself and then reads the lists again to see
 * the effect.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { dayOf } from '../../values/dates.ts';
import { amount } from '../../values/money.ts';
import { signedIn } from '../../testing/test-bank.ts';
import { NEW_CARD } from './credit-cards.ts';

const CARDS = '/private/v1/cards';
/**
 * The everyday card: limit 30,000, balance 8420.75, and 6150.40 left of its statement. The sums
 * below start from these figures.
 */
const card = { id: 2 };
/**
 * Taken from the card because its expiry moves with the current year; a fixed year would break the
 * cases in time.
 */
const expYear = Number(NEW_CARD.expiry.slice(0, 4));
/**
 * A full lending declaration in which the obligations are the one figure that varies.
 */
const declared = (obligations: number) => ({
  ...{ dependents: '0', typeOfResidency: '0', declaredMonthlyObligations: amount(obligations), declaredCoreExpenses: amount(0) },
  ...{ houseMaidDriver: amount(0), housingRent: amount(0), otherExpenses: amount(0) },
});

test('a refusal says in words what is wrong', async () => {
  const { client, accounts } = await signedIn();
  // Each case is a path, a body and words of the expected message. Several sit just past a limit:
  // 21,579.26 is 0.01 above the cash available, 8999 is 1 below the lowest limit. Card 3 still
  // waits for its activation, and the last activation differs from a good one in the month alone.
  const cases: [string, Json, RegExp][] = [
    ['ownPayments', { card, accountFrom: accounts[0], paymentType: 'AMOUNT', amount: amount(90_000) }, /not enough money/],
    ['cashAdvance', { cardFrom: card, accountTo: accounts[0], amount: amount(21_579.26) }, /at most 21,579.25/],
    ['cashAdvance', { cardFrom: { id: 3 }, accountTo: accounts[0], amount: amount(10) }, /activate/],
    ['changeLimits', { card, newLimit: amount(8999), creditCardLendingProgram: declared(0) }, /between 9,000.00 and 60,000.00/],
    ['activations', { cardLast8Digits: '00000000', expMonth: 5, expYear }, /digits/],
    ['activations', { cardLast8Digits: NEW_CARD.digits, expMonth: 4, expYear }, /expiry/],
    ['reissues', { card }, /stopped card/],
    ['debit/reissues', { card: { id: 1 } }, /lost or stolen/],
  ];
  // The path is given as message of the first assertion, so a failure names its case.
  for (const [path, body, words] of cases) {
    const { status, json } = await client.ask('POST', `${CARDS}/${path}`, body);
    assert.equal(status, 400, path);
    assert.match(json.message, words);
  }
});

test('a payment and a cash advance change card and account, and stand in both histories', async () => {
  const { client, accounts, get } = await signedIn();
  await client.confirm(`${CARDS}/ownPayments`, { card, accountFrom: accounts[0], paymentType: 'STATEMENT', amount: amount(6150.4) });
  await client.confirm(`${CARDS}/cashAdvance`, { cardFrom: card, accountTo: accounts[0], amount: amount(1000) });

  const { balance, availableCredit, availableCashAdvance, statementBalance } = await get('cards/credit/2');
  // The balance is 8420.75 - 6150.40 + 1000 + 86.25 = 3356.60, the last part being the fee with
  // VAT, and 30,000 less that leaves 26,643.40. The statement is paid in full, hence 0.
  assert.deepEqual([balance.value, availableCredit.value, statementBalance.value], [3356.6, 26_643.4, 0]);
  assert.equal(availableCashAdvance.value, availableCredit.value);
  assert.equal((await get('accounts'))[0].balance.value, 19_200.35);
  const values = (rows: Json[]) => rows.map((row) => row.amount.value);
  // Newest first: the advance, its fee, then the payment with a minus. This pins the order in
  // which the advance books its two charges.
  assert.deepEqual(values(await get('cards/2/transactions/completed_supplementary?page=0&size=3')), [1000, 86.25, -6150.4]);
  // The account sees the same two movements with the same signs but no fee, as that is charged to
  // the card.
  assert.deepEqual(values(await get('accounts/1/transactions/last_ten')).slice(0, 2), [1000, -6150.4]);
});

test('what a card says of itself fits the lists beside it', async () => {
  const { get } = await signedIn();
  const purchases: Json[] = await get('cards/2/transactions/eligibleForInstallment/last_ten');
  for (const { flagInstallmentProgram, installmentOptions } of purchases)
    assert.deepEqual([flagInstallmentProgram, installmentOptions.length], ['1', 3]);
  const [{ statementDate }] = await get('cards/2/estatements?page=0&size=10');
  // The two dates come from different routes, so this catches a statement list and a card detail
  // that drift apart.
  assert.equal(dayOf((await get('cards/credit/2')).lastStatementDate), statementDate);
  const limits: number[] = (await get('cards/debit/limits')).map(({ value }: Json) => value);
  // The third debit card must have a limit that the customer could also choose from the list.
  assert.ok(limits.includes((await get('cards/debit'))[2].posTransactionLimit.value));
});

test('a converted purchase moves to the instalments', async () => {
  const { client, get } = await signedIn();
  const ids = async (list: string) => (await get(`cards/2/transactions/${list}/last_ten`)).map((row: Json) => row.transactionId);
  const [first] = await ids('eligibleForInstallment');
  // Row 0 is the purchase noted as `first`; option 1 is the second one, as options count from 0.
  await client.confirm(`${CARDS}/installmentPrograms`, { cardId: 2, selectedTransactionIndex: 0, selectedInstallmentOption: 1 });
  assert.ok(!(await ids('eligibleForInstallment')).includes(first));
  // It must be the first row, because a new plan is put at the front.
  assert.equal((await ids('underInstallment'))[0], first);
});

test('only a confirmed viewing answers the PIN, and it is the one assigned last', async () => {
  const { client } = await signedIn();
  // The leading zero is deliberate: a PIN handled as a number would come back as 917.
  const assigned = await client.confirm(`${CARDS}/changePins`, { card, newCardPin: '0917' });
  assert.equal(assigned.json.state, 'SUCCESS');
  assert.ok(!assigned.json.newCardPin);
  // Asking without confirming must leave the PIN out; the next line confirms and gets it.
  assert.ok(!(await client.ask('POST', `${CARDS}/showPins`, { card })).json.cardPin);
  assert.equal((await client.confirm(`${CARDS}/showPins`, { card })).json.cardPin, '0917');
});

test('high obligations have an application declined; an accepted one is pending', async () => {
  // This customer begins without applications, which is why exactly one is pending at the end.
  const { client, accounts, get } = await signedIn('abdul.first');
  const form = {
    ...{ account: accounts[0], cardLogoId: 1, paymentMethod: '5', deliveryMethod: 'MAIL', cityCode: '1', poBox: '12' },
    ...{ occupation: '1', educationLevel: '1', namePrintedOnCard: (await get('cards/applications/details/1')).noneMiddleName },
  };
  // A declined application is still a proper answer, so its status is read from the body and no
  // error is expected.
  const { json } = await client.ask('POST', `${CARDS}/applications`, { ...form, creditCardLendingProgram: declared(20_000) });
  assert.equal(json.creditCardCreateApplication.applicationInformation.statusDescription, 'Declined');
  await client.confirm(`${CARDS}/applications`, { ...form, creditCardLendingProgram: declared(15_000) });
  // The single row also shows that the declined attempt left nothing behind. Obligations of 15,000
  // allow a limit of 15,000.
  assert.deepEqual(
    (await get('cards/applications/pendings')).map(({ limit }: Json) => limit.value),
    [15_000],
  );
});
