/*
 * Drives registration and the start of an account opening through the test bank's routes, as the
 * app would. The first three tests use `begin`, which fetches a reference and sends an ID number,
 * and then try steps too early or with the wrong code. The last one puts a future customer among
 * the existing ones and checks that they start with empty lists.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { customers, type Customer } from '../../customers.ts';
import { Client } from '../../testing/client.ts';
import type { Json } from '../../server/contract.ts';
import { bank, signedIn } from '../../testing/test-bank.ts';
import { customerToBe } from './people.ts';

/**
 * The debit card of the first customer without a login, 588888000 followed by 7700201, with the
 * PIN taken over from the first customer.
 */
const card = { type: 'ATM', atmCardNumber: '5888880007700201', password: '2468' };

/**
 * The reference has to be fetched before the ID number is sent, since only references given to the
 * session are accepted. Pass a client to go on with what it has done so far.
 */
async function begin(id: string, client = new Client(bank.url)) {
  await client.ask('GET', '/public/v1/applications');
  const { enrollmentReference } = (await client.ask('GET', '/public/v1/register/reference')).json;
  const ask = async (method: string, path: string, body?: Json): Promise<Json> => (await client.ask(method, path, body)).json;
  return { client, ask, step: (await ask('POST', '/public/v1/register/id', { id, enrollmentReference })).step };
}

test('a registration takes its steps in order, and its login is then taken and works', async () => {
  const { client, ask } = await begin('1100000001');
  const login = { flow: 0, userId: 'hassan.new', password: 'Olive135' };
  const commit = (uniqueId = 'none') => ask('POST', '/auth/v1/register/commit', { ...login, uniqueId });
  // The reference is checked before a journey begins, so this refusal leaves the journey from
  // `begin` in place for the steps below.
  assert.equal((await ask('POST', '/public/v1/register/id', { id: '1100000001', enrollmentReference: '1' })).code, 'WRONG_REFERENCE');
  // No code is sent before the proof of identity.
  assert.equal((await ask('POST', '/auth/v1/login/mfa', { purpose: 'LOGIN' })).code, 'OUT_OF_ORDER');
  await ask('POST', '/auth/v1/register/validate', card);
  const { ivrUniqueId: uniqueId } = await ask('POST', '/auth/v1/common/generateIVR', login);
  await ask('POST', '/auth/v1/common/inquireIVR', { ...login, uniqueId });
  // The call is confirmed but the code is still missing, so the commit must fail even with the
  // right call.
  assert.equal((await commit(uniqueId)).code, 'OUT_OF_ORDER');
  await ask('POST', '/auth/v1/login/mfa', { purpose: 'LOGIN' });
  await ask('PUT', '/auth/v1/register/mfa', { codeOTP: await client.control('code'), type: 'OTP', purpose: 'REGIST' });
  // Now the code has passed, but no call with the number `none` was confirmed.
  assert.equal((await commit()).code, 'OUT_OF_ORDER');
  assert.equal((await commit(uniqueId)).validUserId, true);

  // The other capitals are deliberate: the name counts as taken however it is written.
  assert.equal(await ask('POST', '/public/v1/users/is_free', { username: 'Hassan.New' }), false);
  // The same ID number now belongs to somebody with a login, so no journey begins and the step is
  // `registered`.
  assert.equal((await begin('1100000001', client)).step, 6);
  assert.equal((await client.signIn('hassan.new', 'Olive135')).status, 200);
});

// The password comes first and the journey after it. The code belongs to the journey, so neither
// the login nor the fingerprint enrolment, which would both sign the customer in, may take it.
test('the code of a journey signs nobody in, not even a customer who has given a password before', async () => {
  const client = new Client(bank.url);
  await client.logIn('amina.all');
  const { ask } = await begin('1100000001', client);
  await ask('POST', '/auth/v1/register/validate', card);
  await ask('POST', '/auth/v1/login/mfa', { purpose: 'LOGIN' });
  const code = { codeOTP: await client.control('code'), type: 'OTP' };
  assert.equal((await ask('PUT', '/auth/v2/login/mfa', { ...code, purpose: 'LOGIN' })).code, 'NO_LOGIN');
  assert.equal((await ask('POST', '/auth/v1/finger', code)).code, 'NO_LOGIN');
});

// This number is well formed but belongs to no customer, so it leads to step 1, the opening of an
// account. The path is the message of each assertion, to show which route let the request through.
test('a newcomer gets no retrieval, account or user before its turn', async () => {
  const { ask, step } = await begin('2234567890');
  assert.equal(step, 1);
  for (const [method, path] of [
    ['GET', '/public/v1/online_account_opening/retrieve_session'],
    ['POST', '/public/v1/online_account_opening'],
    ['POST', '/auth/v1/depositAccountCreation'],
    ['POST', '/auth/v1/createUser'],
  ])
    assert.equal((await ask(method, path)).code, 'OUT_OF_ORDER', path);
});

test('who has just opened an account has only that, this phone and what they add', async () => {
  // The bank reads this same array, so the customer has to be in it before the sign-in. The user
  // name is replaced by one that can be typed at a login.
  (customers as Customer[]).push({ ...customerToBe('1200000001'), userName: 'new.comer' });
  const { client, get } = await signedIn('new.comer');
  for (const list of [
    ...['cards/credit', 'cards/debit', 'cards/applications/pendings', 'bills', 'bills/mobility/list?type=SAWA', 'complaints?page=0'],
    ...['beneficiaries/BANK', 'beneficiaries/LOCAL', 'beneficiaries/INTERNATIONAL', 'beneficiaries/SENDORA', 'cnc/retrieveDeviceList'],
    ...['notificationCenter/notifications/search_by_period?period=LAST_YEAR', 'ips/proxy/inquiry/accounts'],
  ])
    assert.deepEqual(await get(list), [], list);
  assert.deepEqual((await get('finger/list')).fingerprints, []);
  // One entry, the phone in use: customers with empty accounts start without the two example
  // devices.
  assert.deepEqual(
    (await get('users/remove-trusted-device')).trustedDevices.map(({ currentDevice }: Json) => currentDevice),
    [true],
  );

  // An empty list must still take what the customer adds.
  const newBeneficiary = { account: { number: '20000000004321' }, nickName: 'Cousin' };
  await client.confirm('/private/v1/beneficiaries/add', { beneficiaryType: 'KVB', newBeneficiary });
  assert.equal((await get('beneficiaries/BANK')).length, 1);
  assert.deepEqual((await client.ask('GET', '/private/v2/accounts/1/standingorders')).json, { active: [], inactive: [] });
});
