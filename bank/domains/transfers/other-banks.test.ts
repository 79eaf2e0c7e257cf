/*
 * Tests of transfers that leave the bank, run by signed-in clients against the simulated bank.
 * They cover which rails are open for an amount, how a wrong rail, fee or path is refused, how an
 * alias moves between accounts, and what a transfer abroad costs and leaves in the history. Each
 * test signs in for itself, and balances are compared with the accounts read at that moment.
 * Creating and confirming are two requests: a POST, then a PATCH on the id that came back.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { signedIn } from '../../testing/test-bank.ts';

const riyals = (value: number) => ({ value, currency: 'SAR' });
const INSTANT_FEE = { fee: 'TODAY', feeAmount: riyals(0.57) };

test('the rail depends on bank, amount and the limit that the customer has chosen', async () => {
  const { client } = await signedIn();
  // Gives the names of the flags that are set, in the order in which the answer holds them, so the
  // comparisons below check that order too.
  const open = async (bankId: string, value: number, beneficiary?: Json) => {
    const { json } = await client.ask('POST', '/private/v1/ipsTransfer/checkAvailability', { bankId, amount: riyals(value), beneficiary });
    return Object.keys(json).filter((flag) => json[flag]);
  };
  assert.deepEqual(await open('91', 900), ['ipsEnabled', 'proxyEnabled', 'sendoraEnabled']);
  assert.deepEqual(await open('92', 900), ['ipsEnabled', 'proxyEnabled']);
  assert.deepEqual(await open('93', 900), []);
  // From here 900 is above the chosen limit of 800, so the same question to bank 91 loses two of
  // its three flags.
  await client.ask('PUT', '/private/v1/ipsTransfer/maxLimit/update', { ipsUserSelectedLimit: '800' });
  assert.deepEqual(await open('91', 900), ['ipsEnabled']);
  assert.deepEqual(await open('91', 900, { id: 1 }), []);
});

test('a transfer takes only its own rail, fee and path, and its total leaves the account', async () => {
  const { client, get, accounts } = await signedIn('zaid.free');
  const locals: Json[] = await get('beneficiaries/LOCAL');
  // One active beneficiary at a bank with the instant rail and one at a bank without it, as the
  // first test found for 91 and 93.
  const [instant, regular] = ['91', '93'].map((id) => locals.find(({ bankId, status }) => bankId === id && status === 'ACTIVE'));
  const usual = { accountFrom: accounts[0], amount: riyals(100), beneficiary: instant, ...INSTANT_FEE };
  // Each change replaces whole fields of `usual`, which would pass on `/ips` as it stands. The
  // code therefore shows which rule the change broke.
  const cases: [path: string, change: Json, code: string][] = [
    ['/ips', { beneficiary: regular }, 'NOT_INSTANT'],
    ['/ips', { amount: riyals(600) }, 'WRONG_FEE'],
    ['/ips', { amount: riyals(5) }, 'WRONG_FEE'],
    ['/local', { beneficiary: regular }, 'VALUE_DATE'],
    ['', {}, 'WRONG_RAIL'],
    ['/proxy', { beneficiary: { type: 'IPS', bankId: '91', aliasType: 'MOBILE', aliasReference: '966500000000' } }, 'UNKNOWN_ALIAS'],
    ['/proxy', { beneficiary: { type: 'IPS', bankId: '92', iban: instant.iban } }, 'OTHER_BANK'],
  ];
  for (const [path, change, code] of cases)
    assert.equal((await client.ask('POST', `/private/v1/transfers${path}`, { ...usual, ...change })).json.code, code);

  // Created but not yet confirmed, so that both paths can be tried on the same transfer.
  const { json: created } = await client.ask('POST', '/private/v1/transfers/ips', usual);
  const confirm = async (path: string) =>
    (await client.ask('PATCH', `/private/v1/transfers/${created.id}/${path}`, { state: 'SUCCESS' })).json;
  // The refused attempt must leave the transfer open, since the next line confirms it on its own
  // path.
  assert.equal((await confirm('local')).code, 'WRONG_PATH');
  assert.equal((await confirm('ips')).totalAmount.value, 100.57);
  // The total is 100 + 0.57. Rounding to two places keeps the binary remainder of the subtraction
  // out of the comparison.
  assert.equal((accounts[0].balance.value - (await get('accounts'))[0].balance.value).toFixed(2), '100.57');
  // The limit counts the 100 that was sent, without the fee.
  assert.equal((await get('limits/IPS')).utilizedLimit.value, 100);
});

test('confirmed changes of aliases show in the list, and one that is taken is declined', async () => {
  const { client, get, accounts } = await signedIn('zaid.free');
  const listed = async () =>
    (await get('ips/proxy/inquiry/accounts')).map((one: Json) => one.proxyAccountAliases.map(({ aliasValue }: Json) => aliasValue));
  // Asks for the change and confirms it at once. The result is the error code where the request
  // was turned down, otherwise the state after confirmation.
  const change = async (path: string, { iban }: Json, ...proxyAlias: Json[]) => {
    const { json } = await client.ask('POST', `/private/v1/ips/proxy/manage/${path}`, { iban, proxyAlias });
    return json.code ?? (await client.ask('PATCH', `/private/v1/ips/proxy/manage/${json.id}/${path}`, { state: 'SUCCESS' })).json.state;
  };
  const [[id, mobile]] = await listed();
  const phone = { action: 'REG', aliasType: 'MOBILE', aliasValue: mobile };
  assert.equal(await change('register', accounts[1], phone), 'ALIAS_TAKEN');
  // The first account has to give the number up before the second can register it, so these two
  // calls can't change places.
  await change('modify', accounts[0], { action: 'DES', aliasId: 3 }, { ...phone, action: 'MOD', aliasId: 2, aliasValue: '966511111111' });
  await change('register', accounts[1], phone);
  assert.deepEqual(await listed(), [[id, '966511111111'], [mobile]]);
});

test('a transfer to the Gulf has fees of its own, and can be followed from the history', async () => {
  const { client, get, accounts } = await signedIn();
  const beneficiary = (await get('beneficiaries/INTERNATIONAL')).find(({ bankCountry }: Json) => bankCountry === 'AE');
  const [today] = (await client.ask('POST', '/private/v1/fee/int', { beneficiary })).json;
  assert.equal(today.reasonType, 'GCC');
  const record = { accountFrom: accounts[0], beneficiary, amount: riyals(100), fee: today.type, feeAmount: today.fee };
  await client.confirm('/private/v1/transfers', record);
  const [{ transactionType, amount, uti }] = await get('accounts/1/transactions/last_ten');
  // 117.25 is the 100 sent plus 17.25 of charges, of which tracking reports 15.00 below. What is
  // paid out stands in the history as a negative amount.
  assert.deepEqual([transactionType, amount.value], ['SWF', -117.25]);
  const { json: tracked } = await client.ask('POST', '/private/v1/accounts/trackSwiftGPI', { transUTIReference: uti });
  assert.partialDeepStrictEqual(tracked, {
    ...{ beneficiaryName: beneficiary.name, chargeAmount: '15.00' },
    ...{ exchangeRateDesc: '1 AED = 1.0200 SAR', duration: '0d 0h' },
  });
});
