/*
 * Checks standing orders through the routes of a signed-in test customer. withOrder builds one
 * valid order; the first test takes it from confirmation to cancelling, and the second changes one
 * field at a time and expects the code of the check that fails. The order is dated far ahead, so
 * its dates stay valid as time passes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { signedIn } from '../../testing/test-bank.ts';

const LOCAL = '/private/v1/standingorders/local';

/**
 * The fee answer is spread into the order because creating one needs feeWithoutVAT and vatAmount
 * exactly as they were quoted.
 */
async function withOrder() {
  const { client, get, accounts } = await signedIn();
  const getV2 = async (path: string): Promise<Json> => (await client.ask('GET', `/private/v2/accounts/${path}`)).json;
  const payees: Json[] = await get('beneficiaries/LOCAL');
  const order = {
    ...{ type: 'STANDING_CREATE_LOCAL', accountFrom: accounts[1], beneficiary: payees[0], purposeReason: '101' },
    ...{ amount: { value: 100, currency: 'SAR' }, frequencyTransfer: 'M', startDate: '2090-03-05', endDate: '2090-03-05' },
    ...(await getV2('2/standingorders/fee?frequency=M&currency=SAR')),
  };
  return { client, get, getV2, accounts, payees, order };
}

test('a confirmed order stands among the active ones and moves no money; a cancelled one among the inactive ones', async () => {
  const { client, get, getV2, accounts, order } = await withOrder();
  assert.deepEqual(await getV2('2/standingorders'), { active: [], inactive: [] });
  // 100 to send, 5 for a monthly order and 0.75 VAT on that fee.
  assert.equal((await client.confirm(LOCAL, order)).json.totalAmount.value, 105.75);
  const [{ id, toAccount }] = (await getV2('2/standingorders')).active;
  assert.equal(toAccount.nickName, 'Bassam');
  assert.deepEqual(await getV2(`2/standingorders/${id}/paymenthistory`), []);
  assert.deepEqual((await get('accounts'))[1].balance, accounts[1].balance);

  const cancel = () => client.confirm('/private/v2/standingorders/cancel', { accountIndex: 2, standingOrdersIndex: id });
  assert.ok((await cancel()).json.referenceNumber);
  const { active, inactive } = await getV2('2/standingorders');
  assert.deepEqual([active.length, inactive.length], [0, 1]);
  assert.equal(inactive[0].startDate, null, 'no next payment');
  // A second cancelling is turned down, as the order is no longer running.
  assert.equal((await cancel()).json.code, 'ENDED');
});

test('an order is checked for its fee, account, beneficiary and dates', async () => {
  const { client, accounts, payees, order } = await withOrder();
  const isIdle = ({ status }: Json) => status !== 'ACTIVE';
  // The end date may equal the start, so 4 March fails for lying before it and 29 March for a day
  // past 28. A daily order costs 1 riyal, not the 5 that the order carries.
  for (const [change, code] of [
    [{ frequencyTransfer: 'D' }, 'WRONG_FEE'],
    [{ amount: { value: 100, currency: 'USD' } }, 'WRONG_FEE'],
    [{ accountFrom: accounts.find(isIdle) }, 'ACCOUNT'],
    [{ beneficiary: payees.find(isIdle) }, 'BENEFICIARY'],
    [{ startDate: '2020-03-05' }, 'DATES'],
    [{ endDate: '2090-03-04' }, 'DATES'],
    [{ endDate: '2090-03-29' }, 'DATES'],
  ] as const)
    assert.equal((await client.ask('POST', LOCAL, { ...order, ...change })).json.code, code);
});
