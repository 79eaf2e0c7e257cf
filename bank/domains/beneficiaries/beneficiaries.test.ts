/*
 * Adds, activates, deletes and looks up beneficiaries through a signed-in test client. Adding and
 * deleting are orders: the list changes when they are confirmed, while tests of the checks merely
 * ask and read the answer. The expected values rest on the banks in `abroad.ts` and on the ids
 * that each customer's usual beneficiaries start with.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { iban } from '../../values/money.ts';
import { signedIn } from '../../testing/test-bank.ts';
import { foreignBanks, foreignIban } from './abroad.ts';

test('a new beneficiary is in the list once confirmed, and active after the call', async () => {
  const { client, get } = await signedIn();
  const newBeneficiary = { account: { number: '20000000000123' }, name: 'Sis', nickName: 'Sis' };
  const { json: added } = await client.confirm('/private/v1/beneficiaries/add', { beneficiaryType: 'KVB', newBeneficiary });
  // Fetches the list anew each time, so that every assertion sees the state after the last
  // request. The nickname is compared because the name isn't kept at this bank: it comes from the
  // account number.
  const find = async () => (await get('beneficiaries/BANK')).find(({ account }: Json) => account.number === '20000000000123');
  assert.equal((await find())?.nickName, 'Sis');
  assert.equal((await find())?.status, 'INACTIVE');
  // The reference is the new id as a string, but beneficiaries are found by strict comparison, so
  // it has to be a number again.
  const call = { type: 'BANK', beneficiaryIndex: Number(added.referenceResult) };
  assert.ok((await client.ask('POST', '/private/v1/beneficiaries/activation_callback', call)).json.reloadCallTime);
  assert.equal((await find())?.status, 'ACTIVE');
  await client.confirm('/private/v1/beneficiaries/delete', { indexBeneficiaries: [Number(added.referenceResult)] });
  assert.equal(await find(), undefined);
});

test('a local beneficiary keeps its IBAN, and belongs to the bank that the IBAN names', async () => {
  const { client } = await signedIn();
  // The bank code 92 is part of this IBAN. Naming bank 91 with the same IBAN must therefore be
  // refused below.
  const number = iban('32000000005678', '92');
  const add = (localBank: string) =>
    client.ask('POST', '/private/v1/beneficiaries/add', {
      beneficiaryType: 'LOCAL',
      newBeneficiary: { account: { number }, name: 'Sami Noor', nickName: 'Sami', localBank },
    });
  const { newBeneficiary } = (await add('92')).json;
  assert.deepEqual([newBeneficiary.account.number, newBeneficiary.bankName], [number, 'Cedar Bank']);
  assert.equal((await add('91')).json.code, 'OTHER_BANK');
});

test('banks abroad are found by IBAN, SWIFT code and route code', async () => {
  const { get } = await signedIn();
  const known = foreignIban(foreignBanks.london, '31926819');
  // Each query starts with the kind of look-up, followed by its own parameters. The second IBAN
  // ends in 0 instead of 9, so its check digits no longer fit. `LTSV` is shorter than the eight
  // characters that a SWIFT look-up needs.
  for (const [query, cities] of [
    [`IBAN&accountNumber=${known}`, ['London']],
    [`IBAN&accountNumber=${known.slice(0, -1)}0`, []],
    ['SWIFT&swiftbic=LTSVINBB', ['Mumbai', 'New Delhi']],
    ['SWIFT&swiftbic=LTSV', []],
    ['ROUTE&bankRouteCode=109999993&beneficiaryCountry=US', ['Denver']],
    ['ROUTE&bankRouteCode=109999993&beneficiaryCountry=IN', []],
  ] as const) {
    const found: Json[] = await get(`beneficiaries/matching_banks?popupateBankDataType=${query}`);
    // The order counts too: banks are found in the order in which `foreignBanks` lists them.
    assert.deepEqual(
      found.map(({ city }) => city),
      cities,
      query,
    );
  }
});

test('abroad, a bank’s name has to belong to its code, and a delete needs a one-time code', async () => {
  const { client } = await signedIn();
  const add = (bankName: string) =>
    client.ask('POST', '/private/v1/beneficiaries/add', {
      beneficiaryType: 'INTL',
      newBeneficiary: {
        account: { number: '123456789' },
        name: 'Ann',
        nickName: 'Ann',
        swiftbic: 'LTSVINBBXXX',
        bankName,
        currency: { currency: 'INR' },
      },
      newBeneficiaryDetails: { bankName, bankCountry: 'IN' },
    });
  assert.equal((await add('Lotus Valley Bank')).status, 200);
  // Northgate Bank exists, but in London, and the SWIFT code given is that of Lotus Valley Bank in
  // Mumbai.
  assert.equal((await add('Northgate Bank')).json.code, 'OTHER_BANK');
  // 201 and 101 are the first ids of the usual beneficiaries abroad and at local banks. A delete
  // is ready at once unless it is of the international type, which takes the customer's usual
  // state, here the one-time code.
  for (const [beneficiaryType, id, state] of [
    ['INTERNATIONAL', 201, 'MFA'],
    ['LOCAL', 101, 'READY'],
  ] as const) {
    const { json } = await client.ask('POST', '/private/v1/beneficiaries/delete', { beneficiaryType, indexBeneficiaries: [id] });
    assert.equal(json.state, state);
  }
});
