/*
 * Tests signing in against the test bank: by password and code, by fingerprint, and from a phone
 * that isn't registered yet. `logIn` gives only the password and returns what the app is told
 * about the next step, while `signIn` goes the whole way. Most tests make a new client and then do
 * things in an order that matters, because codes, phones, accepted terms and changed passwords are
 * remembered from one login to the next.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Client } from '../../testing/client.ts';
import type { Json } from '../../server/contract.ts';
import { bank } from '../../testing/test-bank.ts';
import { dayOf, daysAgo, stamp } from '../../values/dates.ts';

test('each customer signs in with the outcome that the table promises', async () => {
  // `login` is compared with the answer to the password and `answer` with the end of the sign-in.
  // Both are compared in part, so `{}` expects nothing in particular.
  const cases: [userName: string, status: number, answer: Json, login: Json][] = [
    ['amina.all', 200, {}, { skipMFA: false, hasSmsOtp: true, isFingerprintOperative: false, termsAndConditionsURL: null }],
    ['omar.nocode', 200, {}, { skipMFA: true }],
    ['sami.newphone', 403, { nativeCode: 4006 }, {}],
    ['huda.inactive', 403, { nativeCode: 4016 }, {}],
    ['tariq.enrol', 200, {}, { isFingerprintOperative: true, hasAvailableFingerprint: true, hasFingerprint: false }],
    ['noura.finger', 200, {}, { isFingerprintOperative: true, hasFingerprint: true }],
    ['faisal.off', 200, {}, { isFingerprintOperative: true, hasFingerprint: false }],
    ['rania.norights', 200, { hasSmsOtp: false }, { hasSmsOtp: false, skipMFA: false }],
    ['nobody', 401, { code: 'LOGIN_FAILED' }, {}],
  ];
  // Each customer gets a client of their own, so that no outcome depends on the row before. The
  // user name is the message, to show which row failed.
  for (const [userName, status, answer, login] of cases) {
    const client = new Client(bank.url);
    assert.partialDeepStrictEqual((await client.logIn(userName)).json, login, userName);
    const reply = await client.signIn(userName);
    assert.equal(reply.status, status, userName);
    assert.partialDeepStrictEqual(reply.json, answer, userName);
  }
});

test('the code of a login signs in its own customer, and only once', async () => {
  const client = new Client(bank.url);
  const send = async () => (await client.ask('POST', '/auth/v1/login/mfa', { purpose: 'LOGIN' })).status;
  const check = async (codeOTP: string) =>
    (await client.ask('PUT', '/auth/v2/login/mfa', { codeOTP, purpose: 'LOGIN', type: 'OTP' })).status;
  await client.logIn('layla.terms');
  await send();
  await client.logIn('amina.all');
  // The code was sent for the customer before; the new password makes it useless, although it is
  // the last one sent.
  assert.equal(await check(await client.control('code')), 401, "another customer's code");
  // The second request comes while the first code is still waiting, and is refused.
  assert.deepEqual([await send(), await send()], [200, 409]);
  const code = await client.control('code');
  assert.equal(await check(code), 200);
  // A used login code doesn't confirm a payment either.
  assert.equal((await client.ask('PATCH', '/auth/v1/mfa', { type: 'OTP', state: 'VALIDATED', value: code })).status, 409, 'for a payment');

  await client.logIn('amina.all');
  // A new login doesn't bring the old code back, but it does allow a new one to be sent.
  assert.deepEqual([await check(code), await send()], [401, 200], 'at the next login');
});

// The first sign-in has none before it, so yesterday is shown. The second must show the time of
// the first, which lies after `before`.
test('the last login is the one before this one, or yesterday', async () => {
  const client = new Client(bank.url);
  const lastLogin = async () => {
    await client.signIn('omar.nocode');
    return (await client.ask('GET', '/private/v1/users')).json.lastLogin;
  };
  const before = stamp();
  assert.equal(dayOf(await lastLogin()), dayOf(daysAgo(1)));
  assert.ok((await lastLogin()) >= before);
});

test("this phone's last login is the time of the sign-in, not of the look", async ({ mock }) => {
  // Only `Date` is replaced. The timers stay real, so the requests to the bank still run while the
  // clock stands still between the ticks.
  mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const client = new Client(bank.url);
  const phone = async () => (await client.ask('GET', '/private/v1/users/remove-trusted-device')).json.trustedDevices[0];
  await client.signIn('omar.nocode');
  const first = await phone();
  mock.timers.tick(60_000);
  // A minute has passed without a new sign-in, so the whole entry must be the same. The tick also
  // ensures that the next sign-in gets a different time.
  assert.deepEqual(await phone(), first);
  await client.signIn('omar.nocode');
  assert.notEqual((await phone()).lastLogin, first.lastLogin);
});

test('new terms are accepted once, and their page opens', async () => {
  const client = new Client(bank.url);
  const { termsAndConditionsURL: url } = (await client.logIn('layla.terms')).json;
  // The page is fetched by its full address, without the client.
  assert.match(await (await fetch(url)).text(), /Terms of online banking/);
  // The terms are accepted after the sign-in, and the next password then brings no address.
  await client.signIn('layla.terms');
  await client.ask('POST', '/auth/v1/login/terms');
  assert.equal((await client.logIn('layla.terms')).json.termsAndConditionsURL, null);
});

test('an unknown phone is registered by a call', async () => {
  const client = new Client(bank.url);
  // This sign-in is declined with 4006, but it tells the bank whom to call back.
  await client.signIn('sami.newphone');
  const { ivrUniqueId: uniqueId } = (await client.ask('POST', '/auth/v1/common/generateIVR', { flow: 3 })).json;
  // A wrong number is refused and leaves the call under way, so the right one still works on the
  // next line.
  assert.equal((await client.ask('POST', '/auth/v1/common/inquireIVR', { flow: 3, uniqueId: 'x' })).json.code, 'NOT_CALLED');
  assert.equal((await client.ask('POST', '/auth/v1/common/inquireIVR', { flow: 3, uniqueId })).json.ivrStatus, 'CONFIRMED');
  assert.equal((await client.signIn('sami.newphone')).status, 200);
});

// The same `uuid` is used throughout, because the token is made for it and the list marks the
// current phone by it.
test('a fingerprint is enrolled at login, signs in, and can be removed', async () => {
  const client = new Client(bank.url);
  const uuid = 'phone-1';
  await client.logIn('tariq.enrol', undefined, uuid);
  const { enrollmentReference } = (await client.ask('GET', '/auth/v1/finger/reference')).json;
  // The purpose must be this one: the enrolment doesn't take a code that was sent for a login.
  await client.ask('POST', '/auth/v1/login/mfa', { purpose: 'VARENTAMOBILEFINGERPRINT' });
  const codeOTP = await client.control('code');
  const { fingerToken } = (await client.ask('POST', '/auth/v1/finger', { codeOTP, enrollmentReference, type: 'OTP', uuid })).json;

  assert.equal((await client.logIn('tariq.enrol', undefined, uuid)).json.hasFingerprint, true);
  const touch = (codeOTP: string) => client.ask('PUT', '/auth/v2/login/mfa', { codeOTP, uuid, purpose: 'LOGIN', type: 'FINGERPRINT' });
  // In a fingerprint login the token travels in the field of the code. A wrong token doesn't spoil
  // the login, so the right one works straight after.
  assert.equal((await touch('made up')).status, 401);
  assert.equal((await touch(fingerToken)).status, 200);

  // The `uuid` in the path lets the list mark this phone as current; the removal then goes by the
  // entry's `id`.
  const { fingerprints } = (await client.ask('GET', `/private/v1/finger/list/${uuid}`)).json;
  const current = fingerprints.find((one: Json) => one.current);
  const path = '/private/v1/finger/multiple_unregistration';
  await client.confirm(path, { fingerPrintsToUnregister: [current.id] });
  assert.equal((await client.logIn('tariq.enrol', undefined, uuid)).json.hasFingerprint, false);
});

test('a changed password and user name count from then on', async () => {
  const client = new Client(bank.url);
  await client.signIn('amina.all');
  const path = '/private/v1/users';
  const wrong = await client.ask('POST', `${path}/change_passwords`, { currentPassword: 'x', newPassword: 'Olive1357' });
  // A wrong current password is refused at the first request, before there is anything to confirm.
  assert.equal(wrong.status, 400);
  const passwords = { currentPassword: 'Palm2468', newPassword: 'Olive1357' };
  await client.confirm(`${path}/change_passwords`, passwords, passwords);
  // This name belongs to another customer and differs only in its capitals.
  assert.equal((await client.ask('POST', `${path}/change_user_ids`, { newUserId: 'Omar.NoCode' })).status, 400);
  await client.confirm(`${path}/change_user_ids`, { newUserId: 'amina.new' });
  // The old name and password no longer work together; the new name works with the new password,
  // so the second change kept the first.
  assert.equal((await client.signIn('amina.all', 'Palm2468')).status, 401);
  assert.equal((await client.signIn('amina.new', 'Olive1357')).status, 200);
});
