/*
 * Tries a running bank over HTTP through `Client`, which keeps keys, cookie and tokens between
 * requests as a browser would. The bank is started once and shared, so what one test changes there
 * stays for the next, while each test makes a client of its own and signs in afresh. `transfer`
 * builds a body that the bank accepts, and the tests then spoil it or confirm it. The last test
 * walks through the declared operations and gathers its failures instead of stopping at the first.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { Client, nulls } from './client.ts';
import { operations, records, secrets, type Json } from './contract.ts';
import { sample } from './samples.ts';
import { startBank } from './server.ts';

const bank = await startBank();
after(() => bank.close());

const ACCOUNTS = '/private/v1/accounts';
/**
 * The fields that a record declares, set to null, for real values to be laid over. The type has to
 * be a key of `records`, because the names come from there.
 */
const empty = (type: string) => nulls(Object.keys(records[type]?.fields ?? {}).join(' '));

/** A transfer as the app sends it, from the first account to the first beneficiary. */
async function transfer(client: Client, value = 100): Promise<Json> {
  // The client must be signed in by now, and its customer must have an account and a beneficiary:
  // the first of each list is taken.
  const [from] = (await client.send('GET', ACCOUNTS)).json;
  const [to] = (await client.send('GET', '/private/v1/beneficiaries/BANK')).json;
  // The bank encrypts to the client's key but expects numbers encrypted to its own, so a number
  // can't be sent back as it came: it is decrypted and encrypted anew.
  const secret = (account: Json) => {
    const { iban, formatedIban } = account;
    return {
      ...empty('Account'),
      id: account.id ?? null,
      iban: client.encrypt(client.decrypt(iban)),
      formatedIban: client.encrypt(client.decrypt(formatedIban)),
    };
  };
  return {
    ...{ ...empty('Transfer'), alreadyExecuted: false, accountFrom: secret(from) },
    ...{
      amount: { ...empty('Amount'), value, currency: 'SAR' },
      beneficiary: { ...empty('Beneficiary'), id: to.id, account: secret(to.account) },
    },
  };
}
const code = { ...empty('Mfa'), type: 'OTP' };

test('refuses what a client may not do, and names the fault', async () => {
  const client = new Client(bank.url);
  await client.signIn('omar.nocode');
  const body = await transfer(client);
  const create = { path: '/private/v1/transfers', method: 'POST', body };
  // Each case spoils one thing in a request that is otherwise good, so the fault code has to name
  // just that. What a case leaves out is filled in by the loop: GET on the accounts, with the
  // client's usual headers.
  const cases: [string, { method?: string; path?: string; body?: Json; headers?: Record<string, string | null> }][] = [
    ['UNKNOWN_PATH', { path: '/private/v1/accountz' }],
    ['UNKNOWN_PATH', { path: '/private/v1/limits/{{type}}' }],
    ['WRONG_METHOD', { method: 'DELETE' }],
    ['WRONG_CONTENT_TYPE', { headers: { 'content-type': null } }],
    ['WRONG_OVERRIDE', { headers: { 'x-http-method-override': 'GET' } }],
    ['WRONG_CLIENT_KEY', { headers: { 'x-client-plublic-key': null } }],
    ['WRONG_CLIENT_KEY', { headers: { 'x-client-plublic-key': 'AAAA' } }],
    ['WRONG_LANGUAGE', { headers: { 'accept-language': 'en-US,en;q=0.9' } }],
    ['WRONG_CSRF_TOKEN', { headers: { 'x-csrf-token': null } }],
    ['WRONG_CSRF_TOKEN', { headers: { 'x-csrf-token': 'made-up' } }],
    ['WRONG_BODY', { ...create, body: { ...body, more: 1 } }],
    ['WRONG_BODY', { ...create, body: { ...body, amount: { value: 1 } } }],
    ['WRONG_BODY', { ...create, body: { ...body, alreadyExecuted: 'no' } }],
    ['NOT_ENCRYPTED', { ...create, body: { ...body, accountFrom: { ...body.accountFrom, iban: 'SA0380000000770010200001' } } }],
    [
      'NOT_ENCRYPTED',
      { ...create, body: { ...body, accountFrom: { ...body.accountFrom, iban: Buffer.alloc(256, 7).toString('base64') } } },
    ],
  ];
  for (const [fault, { method = 'GET', path = ACCOUNTS, ...options }] of cases) {
    const { status, json } = await client.send(method, path, options);
    assert.equal(json.code, fault, `${method} ${path} ${JSON.stringify(options.headers)}: ${json.message}`);
    assert.ok(status >= 400 && json.message);
  }
  // The refusals above must not have cost the client its session.
  const old = await client.send('GET', ACCOUNTS);
  assert.equal(old.status, 200);
  // After this, `body` is still encrypted to the former key, and the client has not fetched
  // another one.
  await client.control('keys');
  assert.equal((await client.send('POST', create.path, { body })).json.code, 'NOT_ENCRYPTED', 'encrypted to the key before');
});

test('signs in with a code, once, and out again', async () => {
  const client = new Client(bank.url);
  assert.equal((await client.signIn('amina.all', 'wrong')).status, 401);
  const information = await client.send('GET', '/public/v1/applications');
  // Two different tokens arrive, one in the body and one in the header. The client goes on with
  // the one from the header.
  assert.notEqual(information.json.csrf, information.headers.get('x-csrf-token'));
  assert.equal((await client.send('GET', ACCOUNTS)).json.code, 'NOT_SIGNED_IN');
  assert.equal((await client.signIn('amina.all')).status, 200);
  const [account] = (await client.send('GET', ACCOUNTS)).json;
  assert.match(client.decrypt(account.iban), /^SA\d{22}$/);
  // Takes a single header away from a client that is signed in, so nothing else can be the reason
  // for the refusal.
  assert.equal((await client.send('GET', ACCOUNTS, { headers: { 'x-mfa-token': null } })).json.code, 'WRONG_MFA_TOKEN');
  await client.send('GET', '/public/logout');
  assert.equal((await client.send('GET', ACCOUNTS)).status, 401);
  assert.equal((await client.signIn('sami.newphone')).json.nativeCode, 4006);
});

test('a transfer needs its own checked code, happens once and belongs to its customer', async () => {
  const client = new Client(bank.url);
  await client.signIn('amina.all');
  const balance = async () => (await client.send('GET', ACCOUNTS)).json[0].balance.value;
  const before = await balance();
  const body = await transfer(client);
  const created = (await client.send('POST', '/private/v1/transfers', { body })).json;
  const path = `/private/v1/transfers/${created.id}`;
  // Called three times: before the code is checked, after that, and once more when the transfer is
  // finished. Only the second call may move money.
  const confirm = () => client.send('PATCH', path, { body: { ...body, id: created.id, state: 'SUCCESS' } });
  assert.equal(created.state, 'MFA');
  assert.equal((await confirm()).json.code, 'CODE_NOT_CHECKED');

  const mfa = (change: Json) => client.send('PATCH', '/auth/v1/mfa', { body: { ...code, ...change } });
  assert.equal((await mfa({ state: 'SENT' })).status, 200);
  assert.equal((await mfa({ state: 'SENT' })).status, 409, 'a second SMS before the cooldown is over');
  assert.equal((await mfa({ state: 'VALIDATED', value: '0' })).status, 409, 'a wrong code');
  // The code is sent as it is here, whereas `signIn` encrypts the one for signing in.
  assert.equal((await mfa({ state: 'VALIDATED', value: await client.control('code') })).status, 200);

  assert.equal((await confirm()).json.state, 'SUCCESS');
  assert.equal((await confirm()).json.code, 'FINISHED');
  // 100 is the default value of `transfer`. Had the repeated confirmation counted too, 200 would
  // be gone.
  assert.equal(await balance(), before - 100);
  assert.match((await client.send('GET', `${path}/pdf`)).json, /^%PDF/);
  const tooMuch = await client.send('POST', '/private/v1/transfers', {
    body: await transfer(client, 1e9),
    headers: { 'accept-language': 'ar-SA' },
  });
  assert.match(tooMuch.json.message, /الرصيد/);

  // The same client now acts for another customer, so the transfer exists but belongs to somebody
  // else.
  await client.signIn('omar.nocode');
  assert.equal((await client.send('GET', path)).json.code, 'OTHER_CUSTOMER');
});

test('answers every operation with what its record declares', async () => {
  const client = new Client(bank.url);
  const wrong: string[] = [];
  for (const operation of operations) {
    const { method, path, body, requestModel = body, override, contentType = 'application/json;charset=UTF-8', values = {} } = operation;
    if (/logout|\/auth\/|oauth/.test(path)) continue;
    // Signs in before the first request, and again if an answer has emptied the token.
    if (!client.mfa) await client.signIn('amina.all');
    // Fills a placeholder with its first declared value, else with '1': without values,
    // `limits/{{type}}` becomes `limits/1`.
    const concrete = path.replace(/{{(\w+)}}/g, (_, name: string) => values[name]?.[0] ?? '1');
    // A named model gets a sample, 'any' gets an empty object, and an operation without a body
    // stays without one.
    const sent = body && body !== 'any' ? sample(body) : body && {};
    // Encrypts the secret fields in place, inside `sent`, so this has to come before the request.
    for (const [holder, key] of secrets(requestModel ?? '', sent)) holder[key] = client.encrypt(holder[key]);
    const { status, json } = await client.send(method, concrete, {
      body: sent,
      headers: { 'content-type': contentType ?? (body ? 'application/json' : null), 'x-http-method-override': override ?? null },
    });
    // A refusal that carries a fault code of its own passes. What counts as wrong is BANK_FAULT,
    // or an error status without any code.
    if (json?.code === 'BANK_FAULT' || (status >= 400 && !json?.code)) wrong.push(`${method} ${path}: ${json?.message ?? status}`);
  }
  assert.deepEqual(wrong, []);
});
