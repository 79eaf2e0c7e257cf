/*
 * Tests of transfers within the bank and between own accounts, from refusal to receipt. Requests
 * go through a signed-in client, and the effects are read back from the accounts and their latest
 * movements. The first test changes one valid request in several ways, the second follows an
 * exchange through each place that shows it, and the third checks that money waits for the
 * confirming call.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { signedIn } from '../../testing/test-bank.ts';

test('a refused transfer says why, in the customer’s language', async () => {
  const { client, accounts, get } = await signedIn();
  const all = await get('beneficiaries/BANK');
  const usual = { accountFrom: accounts[0], beneficiary: all[0], amount: { value: 100, currency: 'SAR' } };
  // Each case spoils the valid request in one respect, and the words tell which check answered.
  // The sum for the limit is sent from the second account, as the first would already fail for
  // lack of money at 30,000.
  const cases: [Json, RegExp][] = [
    [{ amount: { value: 0, currency: 'SAR' } }, /above zero/],
    [{ amount: { value: 30_000, currency: 'SAR' } }, /not enough money/],
    [{ accountFrom: accounts[1], amount: { value: 60_000, currency: 'SAR' } }, /limit/],
    [{ accountFrom: accounts.find(({ status }) => status === 'PASSIVE') }, /account is not active/],
    [{ beneficiary: all.find(({ status }: Json) => status !== 'ACTIVE') }, /beneficiary is not active/],
  ];
  for (const [change, words] of cases) {
    const { status, json } = await client.ask('POST', '/private/v1/transfers', { ...usual, ...change });
    assert.equal(status, 400);
    assert.match(json.message, words);
  }
});

test('a transfer between currencies brings a deal, and its receipt, balance and movement follow', async () => {
  const { client, accounts, get } = await signedIn();
  const beneficiary = (await get('beneficiaries/BANK')).find(({ currency }: Json) => currency.currency === 'USD');
  const { json: done } = await client.confirm('/private/v1/transfers', {
    ...{ accountFrom: accounts[0], beneficiary, instruction1: 'For the car' },
    amount: { value: 100, currency: 'USD' },
  });
  assert.equal(done.state, 'SUCCESS');
  // 100 dollars at 3.75 riyals make 375.00, with no fee on top: the balance below falls by exactly
  // 375.
  assert.equal(done.totalAmount.display, '375.00');
  assert.equal(done.crossCurrencyDeal.convertedAmount.value, 100);
  assert.equal(done.crossCurrencyDeal.rateOriginAmount.rateOriginAmount.value, 3.75);
  const [after] = (await client.ask('GET', '/private/v1/accounts')).json;
  assert.equal(after.balance.value, accounts[0].balance.value - 375);
  const [newest] = (await client.ask('GET', '/private/v1/accounts/1/transactions/last_ten')).json;
  // The journal number ties the movement to its transfer, and the customer's note arrives as the
  // extra description.
  assert.partialDeepStrictEqual(newest, {
    ...{ journalId: done.journalId, transactionDescription: beneficiary.name },
    ...{ transactionExtraDescription: 'For the car', accountHolderName: 'Omar Nasser' },
  });
  assert.match((await client.ask('GET', `/private/v1/transfers/${done.id}/pdf`)).json, new RegExp(done.journalId));
});

test('a transfer confirmed by a call is done once the call was taken', async () => {
  const { client, accounts, get } = await signedIn('dana.call');
  const record = { accountFrom: accounts[0], beneficiary: (await get('beneficiaries/BANK'))[0], amount: { value: 10, currency: 'SAR' } };
  // Runs between the second and third accounts, so the first still has its opening balance for the
  // comparisons below.
  const own = await client.confirm('/private/v1/owntransfers', { ...record, accountFrom: accounts[1], accountTo: accounts[2] });
  assert.equal(own.json.state, 'SUCCESS', 'no call where the screens know none');

  await client.control('calls');
  const { json: called } = await client.confirm('/private/v1/transfers', record);
  const balance = async () => (await client.ask('GET', '/private/v1/accounts')).json[0].balance.value;
  assert.partialDeepStrictEqual(called, { state: 'PENDING', validationType: 'IVR', ivrStatus: 'PENDING' });
  // While the call is pending, nothing has been taken from the account.
  assert.equal(await balance(), accounts[0].balance.value);
  // The client asks for the state of the call with a PATCH on the same transfer, and this request
  // completes it.
  const { json: done } = await client.ask('PATCH', `/private/v1/transfers/${called.id}`, { state: 'IVR_STATUS' });
  assert.partialDeepStrictEqual(done, { state: 'SUCCESS', ivrStatus: 'CONFIRMED' });
  // Reads the balance again, as `balance` asks the bank each time; just the 10.00 may be gone.
  assert.equal((accounts[0].balance.value - (await balance())).toFixed(2), '10.00');
});
