/*
 * Tries accounts, transfers and beneficiaries through real HTTP calls against one bank that the
 * whole file shares. Each test signs in with a new `Client` and so has a session of its own, which
 * keeps its changes away from the others. Most of them note a state, act through `ask` or
 * `confirm`, and read the same lists again to see what followed.
 */
import assert from 'node:assert/strict';
import { after, mock, test } from 'node:test';
import { Client, type Reply } from './client.ts';
import type { Json } from './contract.ts';
import { startBank } from './server.ts';

// Each one-time code would print a line. The tests don't need it, since `Client` fetches the code
// through the `code` control.
mock.method(console, 'log', () => undefined);
const bank = await startBank();
// A server that still listens would keep the test process from ending.
after(() => bank.close());

/**
 * `accounts` is a snapshot from just after the sign-in and serves as the state before a test acts.
 * `people` asks the bank again at each call.
 */
async function signedIn(userName = 'omar.nocode') {
  const client = new Client(bank.url);
  await client.signIn(userName);
  const accounts: Json[] = (await client.ask('GET', '/private/v1/accounts')).json;
  const people = async (type = 'BANK'): Promise<Json[]> => (await client.ask('GET', `/private/v1/beneficiaries/${type}`)).json;
  return { client, accounts, people };
}
/**
 * Cuts the link to the next page down to what `ask` takes, which puts `/sndapi` in front again:
 * `/sndapi/private/v1/x?page=1` gives `/private/v1/x?page=1`. Without such a link it is undefined.
 */
const next = ({ headers }: Reply) =>
  /<https:\/\/[^/]+\/sndapi([^>]+)>; rel="next"/.exec(headers.get('link') ?? '')?.[1].replaceAll(' ', '%20');

test('a history honours its filters, also on the next page, and keeps its sums', async () => {
  const { client, accounts } = await signedIn();
  const path = '/private/v1/accounts/1/transactions';
  const year = `${path}/search_by_date?dateFrom=2020-01-01&dateTo=2099-01-01&page=0&size=1000`;
  const all = await client.ask('GET', year);
  // The header counts all matches, not just the 1000 rows that fit on this page.
  assert.ok(Number(all.headers.get('x-total-count')) > 1000);
  assert.equal(all.json[0].balance.value, accounts[0].balance.value);
  // Rows run from newest to oldest, and each balance is the one after its movement. With a balance
  // of 900 and an amount of -100, the next row must show 1000. Rounding to two places hides
  // floating-point remainders.
  for (const [i, { amount, balance }] of all.json.slice(0, 300).entries())
    assert.equal((balance.value - amount.value).toFixed(2), all.json[i + 1].balance.value.toFixed(2));

  const filters = 'inOut=OUT&typeTrans=TRF&beneficiaryType=BANK&amountFrom=100';
  const first = await client.ask('GET', `${path}/search_by_period?period=LAST_90_DAYS&${filters}&page=0&size=5`);
  const second = await client.ask('GET', next(first) ?? '');
  const rows = [...first.json, ...second.json];
  // Two pages of five must give ten different ids, so neither page is short and none of their rows
  // overlap.
  assert.equal(new Set(rows.map(({ id }) => id)).size, 10);
  // Outgoing amounts are negative, so `amountFrom=100` has to mean -100 or less.
  assert.ok(rows.every(({ amount, transactionType }) => amount.value <= -100 && transactionType === 'TRF'));

  const { journalId, postingDate, processingDate } = rows[7];
  const day = (date: string) => date.slice(0, 10).replaceAll('-', '');
  const update = { journalId, postingDate: day(postingDate), processingDate: day(processingDate), category: '4' };
  assert.equal((await client.ask('PATCH', `${path}/update_details`, update)).status, 200);
  // Row 7 of both pages together is row 2 of the second page, as 7 - 5 = 2. The category went out
  // as text and comes back as a number.
  assert.equal((await client.ask('GET', next(first) ?? '')).json[2].category, 4);
});

test('a refused transfer says why, in the customer’s language', async () => {
  const { client, accounts, people } = await signedIn();
  const all = await people();
  // Each case below replaces only the fields that should get the transfer refused.
  const usual = { accountFrom: accounts[0], beneficiary: all[0], amount: { value: 100, currency: 'SAR' } };
  const cases: [Json, RegExp][] = [
    [{ amount: { value: 0, currency: 'SAR' } }, /above zero/],
    [{ amount: { value: 30_000, currency: 'SAR' } }, /not enough money/],
    [{ accountFrom: accounts[1], amount: { value: 60_000, currency: 'SAR' } }, /limit/],
    [{ accountFrom: accounts.find(({ status }) => status === 'PASSIVE') }, /account is not active/],
    [{ beneficiary: all.find(({ status }) => status !== 'ACTIVE') }, /beneficiary is not active/],
  ];
  for (const [change, words] of cases) {
    // Uses `ask` and not `confirm`, because the refusal already comes when the transfer is
    // created. `Client` sends `en-US`, hence the English patterns.
    const { status, json } = await client.ask('POST', '/private/v1/transfers', { ...usual, ...change });
    assert.equal(status, 400);
    assert.match(json.message, words);
  }
});

test('a transfer between currencies brings a deal, and its receipt, balance and movement follow', async () => {
  const { client, accounts, people } = await signedIn();
  const beneficiary = (await people()).find(({ currency }) => currency.currency === 'USD');
  const { json: done } = await client.confirm('/private/v1/transfers', {
    ...{ accountFrom: accounts[0], beneficiary },
    amount: { value: 100, currency: 'USD' },
  });
  assert.equal(done.state, 'SUCCESS');
  // 100 USD at a rate of 3.75 makes 375.00, the sum that must also leave the account's balance
  // below.
  assert.equal(done.totalAmount.display, '375.00');
  assert.equal(done.crossCurrencyDeal.convertedAmount.value, 100);
  assert.equal(done.crossCurrencyDeal.rateOriginAmount.rateOriginAmount.value, 3.75);
  const [after] = (await client.ask('GET', '/private/v1/accounts')).json;
  assert.equal(after.balance.value, accounts[0].balance.value - 375);
  const [newest] = (await client.ask('GET', '/private/v1/accounts/1/transactions/last_ten')).json;
  assert.equal(newest.journalId, done.journalId);
  // The receipt is no JSON, so `Client` hands it over as text, in which the journal number can be
  // searched.
  assert.match((await client.ask('GET', `/private/v1/transfers/${done.id}/pdf`)).json, new RegExp(done.journalId));
});

test('a transfer confirmed by a call is done once the call was taken', async () => {
  const { client, accounts, people } = await signedIn('dana.call');
  const record = { accountFrom: accounts[0], beneficiary: (await people())[0], amount: { value: 10, currency: 'SAR' } };
  const { json: called } = await client.confirm('/private/v1/transfers', record);
  const balance = async () => (await client.ask('GET', '/private/v1/accounts')).json[0].balance.value;
  assert.partialDeepStrictEqual(called, { state: 'PENDING', validationType: 'IVR', ivrStatus: 'PENDING' });
  // Confirming moves no money yet. The 10 leave the account only when the status request below
  // finds the call confirmed.
  assert.equal(await balance(), accounts[0].balance.value);
  const { json: done } = await client.ask('PATCH', `/private/v1/transfers/${called.id}`, { state: 'IVR_STATUS' });
  assert.partialDeepStrictEqual(done, { state: 'SUCCESS', ivrStatus: 'CONFIRMED' });
  assert.equal(await balance(), accounts[0].balance.value - 10);
});

test('a new beneficiary is in the list once confirmed, and active after the call', async () => {
  const { client, people } = await signedIn();
  const newBeneficiary = { account: { number: '20000000000123' }, name: 'Sis', nickName: 'Sis' };
  const { json: added } = await client.confirm('/private/v1/beneficiaries/add', { beneficiaryType: 'KVB', newBeneficiary });
  // Reads the list anew each time, so the same helper shows the beneficiary as added, activated
  // and deleted.
  const find = async () => (await people()).find(({ account }) => account.number === '20000000000123');
  assert.equal((await find())?.nickName, 'Sis');
  assert.equal((await find())?.status, 'INACTIVE');
  // `referenceResult` holds the new beneficiary's index as text, while the call-back and the
  // deletion take a number.
  const call = { type: 'BANK', beneficiaryIndex: Number(added.referenceResult) };
  assert.ok((await client.ask('POST', '/private/v1/beneficiaries/activation_callback', call)).json.reloadCallTime);
  assert.equal((await find())?.status, 'ACTIVE');
  await client.confirm('/private/v1/beneficiaries/delete', { indexBeneficiaries: [Number(added.referenceResult)] });
  assert.equal(await find(), undefined);
});
