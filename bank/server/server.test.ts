/*
 * Drives the bank over HTTP through a test client, and checks the route table, the customers and
 * the PDF text directly. Each HTTP test starts with its own client and signs in before it uses
 * private paths. The steps inside a test build on each other, since sessions, balances and open
 * transactions carry over from one request to the next. `control` reaches what a browser can't,
 * such as the last code sent or a change of keys.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Client, complete } from '../testing/client.ts';
import { operations, type Json } from './contract.ts';
import { text } from '../routes/answers.ts';
import { customers } from '../customers.ts';
import { pdf } from '../documents/documents.ts';
import { domains } from './domains.ts';
import { sample } from '../routes/samples.ts';
import { bank, signedIn } from '../testing/test-bank.ts';

const ACCOUNTS = '/private/v1/accounts';

/**
 * Needs a client that is signed in, because account and beneficiary are read from the bank.
 * `accountFrom` is the whole account record, so callers can read its balance too.
 */
async function transfer(client: Client, value = 100): Promise<Json> {
  const [accountFrom] = (await client.ask('GET', ACCOUNTS)).json;
  const [beneficiary] = (await client.ask('GET', '/private/v1/beneficiaries/BANK')).json;
  return { alreadyExecuted: false, accountFrom, beneficiary, amount: { value, currency: 'SAR' } };
}

// Each case spoils one thing in a request, and the code in the answer must name that fault.
test('refuses what a client may not do, and names the fault', async () => {
  const client = new Client(bank.url);
  await client.signIn('omar.nocode');
  const body = complete('Transfer', { amount: { value: 1 }, accountFrom: { id: 1 } });
  const create = { path: '/private/v1/transfers', method: 'POST', body };
  // Both texts used with this look like Base64, so the pattern in `decrypt` lets them through.
  // They fail later: what the private key makes of them doesn't begin with the padding 0, 2.
  const withIban = (iban: string) => ({ ...create, body: { ...body, accountFrom: { ...body.accountFrom, iban } } });
  // A list of pairs, because one code can have several causes. The path with `{{type}}` left in it
  // is unknown because `find` refuses a placeholder as a value.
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
    ['NOT_ENCRYPTED', withIban('SA0380000000770010200001')],
    ['NOT_ENCRYPTED', withIban(Buffer.alloc(256, 7).toString('base64'))],
  ];
  // A case that gives only headers is a GET of the accounts, so the header is all that can be at
  // fault.
  for (const [fault, { method = 'GET', path = ACCOUNTS, ...options }] of cases) {
    const { status, json } = await client.send(method, path, options);
    assert.equal(json.code, fault, `${method} ${path} ${JSON.stringify(options.headers)}: ${json.message}`);
    assert.ok(status >= 400 && json.message);
  }
  // The same GET unspoiled succeeds, which shows that the refusals above came from the changes and
  // didn't end the session.
  assert.equal((await client.send('GET', ACCOUNTS)).status, 200);
  // The session gets a new key pair while the client still holds the earlier public key, so what
  // it encrypts can't be opened any more.
  await client.control('keys');
  const { json } = await client.ask('POST', create.path, { accountFrom: { iban: 'encrypted to the key before' } });
  assert.equal(json.code, 'NOT_ENCRYPTED');
});

test('tokens belong to their session, and private paths to who is signed in', async () => {
  const client = new Client(bank.url);
  const information = await client.ask('GET', '/public/v1/applications');
  // The token in the body and the one in the header must be two different values.
  assert.notEqual(information.json.csrf, information.headers.get('x-csrf-token'));
  assert.equal((await client.ask('GET', ACCOUNTS)).json.code, 'NOT_SIGNED_IN');
  await client.signIn('amina.all');
  assert.match((await client.ask('GET', ACCOUNTS)).json[0].iban, /^SA\d{22}$/);
  // Being signed in isn't enough: the GET that just succeeded is refused once its MFA token is
  // taken away.
  assert.equal((await client.send('GET', ACCOUNTS, { headers: { 'x-mfa-token': null } })).json.code, 'WRONG_MFA_TOKEN');
  await client.ask('GET', '/public/logout');
  assert.equal((await client.ask('GET', ACCOUNTS)).status, 401);
});

// The order matters: confirm too early, get the code checked, confirm, then confirm again.
test('a transfer needs its own checked code, happens once and belongs to its customer', async () => {
  const client = new Client(bank.url);
  await client.signIn('amina.all');
  // Asks the bank anew at each call, so that it can be compared before and after.
  const balance = async () => (await client.ask('GET', ACCOUNTS)).json[0].balance.value;
  const before = await balance();
  const { json: created } = await client.ask('POST', '/private/v1/transfers', await transfer(client));
  const path = `/private/v1/transfers/${created.id}`;
  const confirm = () => client.ask('PATCH', path, { ...created, state: 'SUCCESS' });
  assert.equal(created.state, 'MFA');
  // The record began in `MFA`, so it isn't `checked` yet. The refusal leaves it open for the
  // confirmation below.
  assert.equal((await confirm()).json.code, 'CODE_NOT_CHECKED');

  const mfa = (change: Json) => client.ask('PATCH', '/auth/v1/mfa', { type: 'OTP', ...change });
  assert.equal((await mfa({ state: 'SENT' })).status, 200);
  assert.equal((await mfa({ state: 'SENT' })).status, 409, 'a second SMS before the cooldown is over');
  // A wrong code doesn't use up the right one, which is accepted on the next line.
  assert.equal((await mfa({ state: 'VALIDATED', value: '0' })).status, 409, 'a wrong code');
  assert.equal((await mfa({ state: 'VALIDATED', value: await client.control('code') })).status, 200);

  assert.equal((await confirm()).json.state, 'SUCCESS');
  // `finished` stops the second confirmation, so the balance falls by 100 once and not by 200.
  assert.equal((await confirm()).json.code, 'FINISHED');
  // Rounded to two places, since subtracting decimal fractions can leave a tiny remainder.
  assert.equal((before - (await balance())).toFixed(2), '100.00');
  assert.match((await client.ask('GET', `${path}/pdf`)).json, /^%PDF/);

  // The same client signs in as somebody else. The transaction is still in the session, so `held`
  // finds it and refuses by its owner, not as unknown.
  await client.signIn('omar.nocode');
  assert.equal((await client.ask('GET', path)).json.code, 'OTHER_CUSTOMER');
});

// Collects the faults in a list, so that one run reports all of them and not just the first.
test('answers every operation with what its record declares', async () => {
  const client = new Client(bank.url);
  await client.signIn('amina.all');
  const wrong: string[] = [];
  /** The transactions created on the way, by their path. */
  const created = new Map<string, string>();
  // POSTs go first, so that the reads and changes after them find a transaction to name.
  const creatorsFirst = operations.toSorted((a, b) => Number(b.method === 'POST') - Number(a.method === 'POST'));
  for (const { method, path, body, values = {} } of creatorsFirst) {
    // These would change or end the sign-in that the remaining operations depend on.
    if (/logout|\/auth\/|oauth/.test(path)) continue;
    const base = path.slice(0, path.indexOf('/{{'));
    // A declared value wins, then the id created on the base path, then '1'. For
    // `/private/v1/transfers/{{id}}` the base is `/private/v1/transfers`. A path without
    // placeholders gets a clipped base, which does no harm as nothing is replaced.
    const concrete = path.replace(/{{(\w+)}}/g, (_, name: string) => values[name]?.[0] ?? created.get(base) ?? '1');
    // Asking for a call needs no checked code and leaves the transaction open, so later operations
    // can still use it.
    const { status, json } = await client.ask(
      method,
      concrete,
      body && sample(body, method === 'PATCH' ? { state: 'IVR_CALLME_AGAIN' } : {}),
    );
    if (method === 'POST' && json?.state) created.set(path, json.id);
    // A refusal with a code of its own counts as an answer here. Only `BANK_FAULT`, or an error
    // status without a code, is wrong.
    if (json?.code === 'BANK_FAULT' || (status >= 400 && !json?.code)) wrong.push(`${method} ${path}: ${json?.message ?? status}`);
  }
  assert.deepEqual(wrong, []);
});

test('no two files answer the same operation, and no two customers share a number', () => {
  const answered = [...domains].flatMap(([file, routes]) => Object.keys(routes).map((route) => ({ file, route })));
  // Keys hold method and path together, so GET and PATCH on one path don't clash.
  const twice = [...Map.groupBy(answered, ({ route }) => route).values()].filter(({ length }) => length > 1);
  assert.deepEqual(twice, []);
  assert.equal(new Set(customers.map(({ cif }) => cif)).size, customers.length);
});

test('a payment that the balance no longer covers is declined at its confirmation, and does not read as done', async () => {
  const { client, get } = await signedIn('zaid.free');
  const record = await transfer(client);
  // The whole balance is still covered at creation. The 100 confirmed next leaves the first
  // payment 100 short.
  record.amount.value = record.accountFrom.balance.value;
  const { json: first } = await client.ask('POST', '/private/v1/transfers', record);
  await client.confirm('/private/v1/transfers', await transfer(client));
  assert.equal((await client.ask('PATCH', `/private/v1/transfers/${first.id}`, { state: 'SUCCESS' })).json.code, 'BALANCE');
  // `finish` marks a copy as `SUCCESS` before the family's check, so a decline leaves the kept
  // record in `READY`.
  assert.equal((await get(`transfers/${first.id}`)).state, 'READY');
  // Only the confirmed 100 counts towards the limit, not the declined payment.
  assert.equal((await get('limits/LOCAL')).utilizedLimit.value, 100);
});

test('a document is in English words that a person can read', () => {
  const rows = {
    ...{ Name: text('Rana', 'رنا'), Purpose: 'هدية', Notes: 'شكرا ٣', Empty: null },
    ...{ Date: '2026-03-04T09:05:00', Amount: { value: 1500.5, currency: 'SAR' } },
  };
  // Takes the texts out of the PDF's drawing commands, where each one stands as `(text) Tj`.
  const lines = [...String(pdf('Title', rows).body).matchAll(/\((.*)\) Tj/g)].map(([, words]) => words);
  // A known Arabic word is translated, another is spelled in Latin letters with its digits
  // converted, and the null row is left out.
  assert.equal(lines.join('|'), 'Title|Name|Rana|Purpose|Gift|Notes|shkra 3|Date|4 March 2026, 09:05|Amount|1,500.50 SAR');
});
