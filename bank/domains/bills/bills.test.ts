/*
 * Checks bill payments, recharges, declined transactions and refunds against a test bank, each
 * test with a sign-in of its own. Balances and dues are compared as exact numbers, so they depend
 * on the starting data: accounts[0] begins with 24,350.75 and the home bill with 412.35.
 * client.confirm carries a transaction through, while client.ask sends a single request, which is
 * enough where creating it should fail.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { signedIn } from '../../testing/test-bank.ts';

const BILLS = '/private/v1/bills';
const MOI = '/private/v1/moi';
const paying = (entry: Json, value: number) => ({ ...entry, amount: { value, currency: 'SAR' } });
const payment = (account: Json, value: number, ...bills: Json[]) => ({ account, bills, amount: { value, currency: 'SAR' } });

test('only the bills that their biller accepts are booked, lower what is due and enter the history', async () => {
  const { client, get, accounts } = await signedIn();
  const [home, , , car] = await get('bills');
  // The total covers both bills although the second will fail, as the car's biller rejects its
  // payments.
  const { json } = await client.confirm(`${BILLS}/multiPayments`, payment(accounts[0], 500.1, paying(home, 400.1), paying(car, 100)));
  assert.deepEqual(
    json.bills.map(({ executionStatus }: Json) => executionStatus),
    ['SUCCESS', 'FAILED'],
  );
  // Only the 400.1 of the home bill has left the account: 24,350.75 - 400.1.
  assert.equal((await get('accounts'))[0].balance.value, 23_950.65);
  const after = await get('bills');
  // 412.35 - 400.1 leaves 12.25 due; the rejected bill still has its full 1250.
  assert.deepEqual([after[0].amountBill.value, after[0].status, after[3].amountBill.value], [12.25, 'PARTIALPAID', 1250]);
  const history = await client.ask('POST', `${BILLS}/history`, { billerId: home.biller, channel: '5' });
  assert.equal(history.json[0].billAmount.value, 400.1);
  assert.equal(history.json[1].subscriberNumber, home.subscription, 'an earlier payment of the same bill');
});

test('a recharge costs its VAT too, and fails as a whole when no number takes it', async () => {
  const { client, get, accounts } = await signedIn();
  const [mother, , barred] = await get('bills/mobility/list?type=SAWA');
  const recharge = (mobile: Json) =>
    client.confirm(`${BILLS}/mobility/recharge`, { ...payment(accounts[0], 100, paying(mobile, 100)), mobilityType: 'SAWA' });
  assert.equal((await recharge(mother)).json.state, 'SUCCESS');
  assert.equal((await recharge(barred)).json.state, 'FAILED');
  // The first recharge takes 100 and 15 VAT, the failed one nothing: 24,350.75 - 115.
  assert.equal((await get('accounts'))[0].balance.value, 24_235.75);
});

test('what is wrong with a new transaction is said in words', async () => {
  const { client, get, accounts } = await signedIn();
  const [home] = await get('bills');
  const [mother] = await get('bills/mobility/list?type=SAWA');
  const licence = { billerCode: '091', serviceCode: '042', beneficiaryId: '1012345678', params: [{ name: 'LicenseType', value: 'P' }] };
  // The first total is 0.30000000000000004 in floating point, and so not the 0.3 of its bill. The
  // home bill is registered from the start, '12' is too short for a subscriber number, and the
  // mother's number comes from the SAWA list but is recharged as ZAIN.
  const cases: [code: string, path: string, body: Json][] = [
    ['WRONG_TOTAL', `${BILLS}/multiPayments`, payment(accounts[0], 0.1 + 0.2, paying(home, 0.3))],
    ['TWICE', `${BILLS}/multiPayments`, payment(accounts[0], 2, paying(home, 1), paying(home, 1))],
    ['BALANCE', `${BILLS}/multiPayments`, payment(accounts[0], 1e6, paying(home, 1e6))],
    ['ACCOUNT', `${BILLS}/multiPayments`, payment(accounts[3], 1, paying(home, 1))],
    ['DUPLICATE', `${BILLS}/management`, { bill: home }],
    ['UNKNOWN_SUBSCRIBER', `${BILLS}/payments/inquiryBill`, { biller: '002', subscription: '12' }],
    ['UNKNOWN_NUMBER', `${BILLS}/mobility/recharge`, { ...payment(accounts[0], 20, paying(mother, 20)), mobilityType: 'ZAIN' }],
    ['SERVICE', `${MOI}/calculateFee`, { ...licence, billerCode: 'MOI-DRIVING_LICENSE' }],
    ['PARAMETER', `${MOI}/calculateFee`, { ...licence, params: [{ name: 'LicenseType', value: 'null' }] }],
    ['WRONG_TOTAL', MOI, { account: accounts[0], feeData: licence, fee: { amount: { value: 1 } } }],
    ['DETAILS', '/private/v1/absher/activate', {}],
  ];
  // The path serves as the message, since WRONG_TOTAL alone would not tell which of its two cases
  // failed.
  for (const [code, path, body] of cases) assert.equal((await client.ask('POST', path, body)).json.code, code, path);
});

test('a refund shows in its history, which has several pages for one service', async () => {
  const { client, accounts } = await signedIn();
  const { json } = await client.confirm(`${MOI}/refund`, {
    account: accounts[0],
    biller: '090',
    service: '004',
    beneficiaryId: '2233445566',
  });
  const search = (filter: Json) => client.ask('POST', `${MOI}/refund/history?page=0&size=10`, filter);
  assert.equal((await search({ radioSel: 'BYID', refundId: json.result.refundId })).json[0].serviceCode, '004');
  const paid = await search({ radioSel: 'BYBILLER', biller: 'DRIVING_LICENSE', service: '041', statusId: '2', ownerBankId: 'BK99SARI' });
  // The header counts all matches, not those of the page: 26 at 10 a page make three pages.
  assert.equal(paid.headers.get('x-total-count'), '26');
});
