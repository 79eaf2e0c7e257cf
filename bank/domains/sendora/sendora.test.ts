/*
 * Runs remittances through the bank's own requests, as a signed-in customer would: quoting,
 * paying, cancelling, and keeping beneficiaries. `remitter` signs in and hands each test its
 * helpers, which take beneficiaries from the starting list by delivery type. The expected sums
 * follow from the fees in `quote` and the exchange rates, so a change to either shows up here.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { signedIn } from '../../testing/test-bank.ts';

const BASE = '/private/v1/sendora';

/**
 * Without a name `signedIn` chooses the customer. The people and accounts are read once, so later
 * changes have to be fetched again.
 */
async function remitter(userName?: string) {
  const { client, get, accounts } = await signedIn(userName);
  const people: Json[] = await get('sendora/beneficiaries');
  // Takes the first beneficiary of the type. `more` is spread last, so a case can replace the
  // account, `addFee` or the direction.
  const draft = (type: string, more: Json) => ({
    ...{ type: 'SNDPAY', purposeReason: '1', accountFrom: accounts[0], radioAmount: 'SEND_AMOUNT', addFee: true },
    ...{ beneficiary: people.find(({ deliveryType }) => deliveryType === type), ...more },
  });
  // Account and recipient are repeated beside the transfer because the route compares them with
  // those inside it.
  const quote = (transfer: Json) =>
    client.ask('POST', `${BASE}/transfers/validate_transfers`, {
      account: transfer.accountFrom.number,
      recipientId: transfer.beneficiary.recipientId,
      transfer,
    });
  const history = async (): Promise<Json[]> => (await client.ask('POST', `${BASE}/transaction_inquiries?page=0&size=10`)).json;
  return { client, get, accounts, people, draft, quote, history };
}
const riyals = (value: number) => ({ amount: { value, currency: 'SAR' } });

test('a quote adds up in both directions, with the fee on top or taken out, and with a promotion', async () => {
  const { draft, quote } = await remitter();
  // Deposits cost 15 and 2.25 VAT, MoneyGram 20 and 3. The right promotion code takes 10 off the
  // fee, leaving 10 and 1.50, so 111.50 in total; a wrong one still gets a quote, at full price
  // and with error 1102.
  const cases: [string, Json, net: number, total: number, arrives: number, promoError?: number][] = [
    ['DDEPOSIT', riyals(100), 100, 117.25, 1315.79],
    ['DDEPOSIT', { ...riyals(100), addFee: false }, 82.75, 100, 1088.82],
    ['DDEPOSIT', { amount: { value: 1000, currency: 'EGP' }, radioAmount: 'DEST_AMOUNT' }, 76, 93.25, 1000],
    ['MONEYGRAM PICKUP', { ...riyals(100), promoCode: '007100200' }, 100, 111.5, 26.67],
    ['MONEYGRAM PICKUP', { ...riyals(100), promoCode: '7100200' }, 100, 123, 26.67, 1102],
  ];
  for (const [type, more, net, total, arrives, promoError] of cases) {
    const { json } = await quote(draft(type, more));
    assert.deepEqual(
      [json.netAmount.value, json.sourceAmount.value, json.destinationAmount.value, json.promoErrorCode],
      [net, total, arrives, promoError],
    );
    // Net, fee and VAT must make up the total. Both sides are rounded to two decimals, as sums of
    // fractions can differ in their last digits.
    assert.equal((net + json.feeExcludingVat.value + json.vatAmountInSAR.value).toFixed(2), total.toFixed(2));
  }
});

test('a passive account pays, within its balance and the day’s limit', async () => {
  const { draft, quote, accounts } = await remitter('yousef.passive');
  assert.equal((await quote(draft('DDEPOSIT', riyals(100)))).status, 200);
  // The whole balance can't be sent, since the charges come on top of it.
  assert.equal((await quote(draft('DDEPOSIT', riyals(accounts[0].balance.value)))).json.code, 'BALANCE');
  // The second account pays here, and the refusal expected is that of the limit, not of the
  // balance.
  assert.equal((await quote(draft('DDEPOSIT', { ...riyals(30_001), accountFrom: accounts[1] }))).json.code, 'LIMIT');
});

test('a remittance heads the history, and its cancellation gives back all but the fee, once', async () => {
  const { client, get, accounts, draft, quote, history } = await remitter();
  // What has left the first account since signing in, and how much of the limit is used.
  const spent = async () => [
    accounts[0].balance.value - (await get('accounts'))[0].balance.value,
    (await get('limits/SENDORA')).utilizedLimit.value,
  ];
  const transfer = draft('PICKUP', riyals(200));
  // Sends the quote along, as creating a remittance compares its total.
  const { json: done } = await client.confirm(`${BASE}/transfers`, { ...transfer, transferInfo: (await quote(transfer)).json });
  const [entry] = await history();
  assert.deepEqual(done.sendoraTransferReceipt, { bankReferenceNumber: entry.ref, pickupCode: entry.pickUpCode });
  // 200 and 17.25 of charges leave the account, while the limit counts the 200 alone.
  assert.deepEqual(await spent(), [217.25, 200]);

  const cancellation = { bankReferenceNumber: entry.ref, cancelTransactionIndex: entry.id };
  await client.confirm(`${BASE}/cancellations`, cancellation);
  assert.equal((await history())[0].status, 'REFUNDED');
  // The 200 come back to both account and limit; the fee with its VAT, 17.25, stays paid.
  assert.deepEqual(await spent(), [17.25, 0]);
  assert.equal((await client.confirm(`${BASE}/cancellations`, cancellation)).json.code, 'TOO_LATE');
});

test('a beneficiary is taken only as the look-ups offer it, and is on both lists until it is deleted', async () => {
  const { client, get } = await remitter();
  // Branch '12' pays out EGP only, which the first change below relies on.
  const given = {
    country: 'EGY',
    deliveryType: 'DDEPOSIT',
    deliveryDetail1: '101',
    deliveryDetail2: '12',
    deliveryCurrencyCode: 'EGP',
    firstName: 'Aya',
    lastName: 'Zaki',
  };
  const add = (change: Json) => client.confirm(`${BASE}/beneficiaries`, { type: 'SNDBABSO', sendoraBeneficiary: { ...given, ...change } });
  // Each change breaks one look-up: a currency the branch lacks, a bank and a branch in India, and
  // a type Egypt doesn't have.
  for (const change of [
    { deliveryCurrencyCode: 'USD' },
    { deliveryDetail1: '111' },
    { deliveryDetail2: '31' },
    { deliveryType: 'COURIER' },
  ])
    assert.equal((await add(change)).json.code, 'NOT_OFFERED');

  const { recipientId } = (await add({})).json.sendoraBeneficiary;
  const listed = async () => (await get('beneficiaries/SENDORA')).find(({ beneficiaryId }: Json) => beneficiaryId === recipientId);
  assert.equal((await listed()).status, 'INACTIVE');
  await client.ask('POST', `${BASE}/beneficiaries/activation_callback`, { recipientId });
  assert.equal((await listed()).status, 'ACTIVE');
  // Deletes through the route for all kinds of beneficiaries, which takes numbers, hence `Number`.
  await client.confirm('/private/v1/beneficiaries/delete', { beneficiaryType: 'SENDORA', indexBeneficiaries: [Number(recipientId)] });
  assert.equal(await listed(), undefined);
});

test('the banner for remittances is for those who may send them', async () => {
  // Undefined stands for a customer who gets no such banner.
  for (const [userName, id] of [
    ['lina.remit', '17'],
    ['karim.bills', undefined],
  ]) {
    const { client } = await signedIn(userName);
    assert.equal((await client.ask('POST', '/public/v1/banners', { bannerLocation: 'NEW_SNDAY_APP' })).json.id, id, userName);
  }
});
