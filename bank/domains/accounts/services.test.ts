/*
 * Runs cash requests and complaints through a signed-in test client, from the order to what the
 * customer reads afterwards. The cash tests compare balances with those at sign-in, and one of
 * them moves the clock back to let a request expire.
 */
import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { signedIn } from '../../testing/test-bank.ts';

const CASH = '/private/v1/emergencyCash';
const order = (ownAccount: Json, value: number) => ({ ownAccount, amount: { value, currency: 'SAR' }, pin: '0123' });

test('a cash request is declined in words', async () => {
  // Each case is a user, the index of one of their accounts, an amount and the expected code. 1001
  // is one riyal above the day's cash limit of 1000. 900,000 is above it as well but must answer
  // BALANCE, so the balance has to be checked before the limit.
  const cases = [
    ['nadia.new', 0, 100, 'NOT_REGISTERED'],
    ['badr.pending', 0, 100, 'PENDING'],
    ['zaid.free', 0, 1001, 'LIMIT'],
    ['zaid.free', 0, 900_000, 'BALANCE'],
    ['zaid.free', 2, 100, 'ACCOUNT'],
  ] as const;
  for (const [user, account, value, code] of cases) {
    const { client, accounts } = await signedIn(user);
    assert.equal((await client.ask('POST', CASH, order(accounts[account], value))).json.code, code);
  }
});

test('cash leaves the account while it is pending, and comes back when it is cancelled or expires', async (t) => {
  const { client, get, accounts } = await signedIn('zaid.free');
  // What the first account has lost since sign-in. Rounding removes the floating-point remainder
  // of the subtraction.
  const taken = async () => Math.round(accounts[0].balance.value - (await get('accounts'))[0].balance.value);
  await client.confirm(CASH, order(accounts[0], 1000));
  assert.deepEqual([(await get('emergencyCash/pending')).status, await taken()], ['PENDING', 1000]);
  await client.ask('POST', `${CASH}/cancelRequest`);
  assert.deepEqual([(await get('emergencyCash/pending')).status, await taken()], ['NO_EXISTING_REQUEST', 0]);

  const ordered = Date.now() - 3 * 3_600_000;
  // The request is made three hours in the past. The clock goes back to real time before the next
  // read, which then finds it expired; `t.after` restores it even if an assertion fails in
  // between.
  const clock = mock.method(Date, 'now', () => ordered);
  t.after(() => clock.mock.restore());
  // The first request used up the whole limit of 1000, so this one succeeds only if cancelling
  // freed the limit too.
  assert.equal((await client.confirm(CASH, order(accounts[0], 1000))).json.state, 'SUCCESS');
  clock.mock.restore();
  assert.deepEqual([(await get('emergencyCash/pending')).status, await taken()], ['EXPIRED', 0]);
});

test('a complaint must fit its form, and then heads the list', async () => {
  const { client, get } = await signedIn();
  const file = (fields: Record<string, string>) =>
    client.confirm('/private/v1/complaintsRegistration', {
      ...{ areaCode: 'Customer service', subAreaCode: 'Branch' },
      fields: Object.entries(fields).map(([key, description]) => ({ key, description })),
    });
  assert.equal((await file({})).json.code, 'MISSING_FIELD');
  assert.equal((await file({ STORY: 'Closed', MOOD: 'bad' })).json.code, 'UNKNOWN_FIELD');
  // The minutes need two digits, whereas the hour may have one: `T9:7` fails here and `T9:07`
  // passes below.
  assert.equal((await file({ STORY: 'Closed', VISIT: '2024-03-05T9:7' })).json.code, 'WRONG_FIELD');
  const { reference } = (await file({ STORY: 'Closed', VISIT: '2024-03-05T9:07' })).json;
  assert.equal((await get('complaints?page=0'))[0].complaintNumber, reference);
});
