/*
 * Checks the settings by sending requests as signed-in customers and reading the results back,
 * often through another endpoint than the one that made the change. Each test signs in for itself
 * through `signedIn`. Within a test the order of requests matters, since later expectations build
 * on the limits, codes and addresses that earlier requests left behind.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../server/contract.ts';
import { amount } from '../../values/money.ts';
import { signedIn } from '../../testing/test-bank.ts';

/**
 * Both paths lack the `/private/v1/` prefix, because `get` is called with short paths; `confirm`
 * and `ask` are given the full path.
 */
const KYC = 'customer/kyc/updateCustomerKYCinfo';
const CENTRE = 'notificationCenter/notifications';

test('a limit above the maximum is declined, and the one in force stays', async () => {
  const { client, get } = await signedIn();
  const { status } = await client.confirm('/private/v1/dailyLimitTransfer', {
    limitType: 'IPS',
    operation: 'UP',
    limitAmount: { value: 20_001 },
  });
  // The status alone would not show that nothing was stored, so the limit is read again.
  assert.equal(status, 400);
  assert.equal((await get('limits/IPS')).effectiveLimit.value, 15_000);
});

// Each limit type covers several payment endpoints, which must draw on one shared sum rather than
// on one each.
test('a lowered limit holds in each kind of payment that it governs, and they use it up together', async () => {
  const { client, get, accounts } = await signedIn();
  // Takes the first active beneficiary of a kind, as an inactive one could be declined for a
  // reason other than the limit.
  const payee = async (kind: string) => (await get(`beneficiaries/${kind}`)).find(({ status }: Json) => status === 'ACTIVE');
  // The fees are those that the fee options give: next day within the country 5 plus 0.75 VAT
  // makes 5.75, and the standard date abroad 50 plus 7.50 makes 57.50.
  const kinds: Record<string, [path: string, terms: Json][]> = {
    KVB: [
      ['owntransfers', { accountTo: accounts[1] }],
      ['cards/ownPayments', { card: { id: 2 }, paymentType: 'AMOUNT' }],
    ],
    BENEFICIARY: [
      ['transfers', { beneficiary: await payee('BANK') }],
      ['transfers/local', { beneficiary: await payee('LOCAL'), fee: 'NEXT_DAY', feeAmount: amount(5.75) }],
      ['transfers', { beneficiary: await payee('INTERNATIONAL'), fee: 'STANDARD', feeAmount: amount(57.5) }],
    ],
  };
  const send = ([path, terms]: [string, Json], value: number) =>
    client.confirm(`/private/v1/${path}`, { ...terms, accountFrom: accounts[0], amount: amount(value) });

  for (const [limitType, payments] of Object.entries(kinds)) {
    await client.confirm('/private/v1/dailyLimitTransfer', { limitType, operation: 'DOWN', limitAmount: amount(500) });
    // Uses up 400 of the 500, through the first kind of payment only.
    assert.equal((await send(payments[0], 400)).json.state, 'SUCCESS');
    // 400 + 101 = 501 is just over 500, so every kind must be declined, including those that have
    // sent nothing yet. With separate counters, 101 would pass in the others.
    for (const payment of payments) assert.equal((await send(payment, 101)).json.code, 'LIMIT', `${limitType} ${payment[0]}`);
  }
});

test("a record fits the bank's lists, and its update needs Nafath", async () => {
  for (const userName of ['maria.iqama', 'zaid.free']) {
    const { client, get } = await signedIn(userName);
    const record = await get(`${KYC}/data`);
    const cities = await client.ask('GET', `/public/v1/online_account_opening/cities/${record.nationalAddress.regionCode}`);
    // Compared as numbers, so that leading zeros or a string against a number make no difference.
    assert.ok(cities.json.some(({ cityCode }: Json) => Number(cityCode) === Number(record.nationalAddress.cityCode)));
    // The record goes back unchanged, so the answer comes from the missing Nafath confirmation and
    // not from a wrong field.
    assert.equal((await client.confirm(`/private/v1/${KYC}`, record)).json.code, 'NAFATH');
  }
});

test('a code verifies only the address that it was sent to', async () => {
  const { client, get } = await signedIn();
  const post = async (path: string, body: Json) => (await client.ask('POST', `/private/v1/${CENTRE}/${path}`, body)).status;
  await post('customer_verify_email', { email: 'one@new.example' });
  const code = await client.control('code');
  // The code is right but the address is not the one it went to. The preferences must then refuse
  // that address too, as it is still unverified.
  assert.equal(await post('customer_verify_email_code', { email: 'two@new.example', code }), 400);
  assert.equal(
    await post('product_preferences', { ...(await get(`${CENTRE}/inquire_product_preferences`)), email: 'two@new.example' }),
    400,
  );
  // The failed attempt above must not have used up the code.
  assert.equal(await post('customer_verify_email_code', { email: 'one@new.example', code }), 200);
});

test('an e-mail address is the same everywhere, wherever it was changed, and so is a new language', async () => {
  const { client, get } = await signedIn();
  const PREFERENCES = `${CENTRE}/inquire_product_preferences`;
  const prefer = async (email: string) =>
    client.confirm(`/private/v1/${CENTRE}/product_preferences`, { ...(await get(PREFERENCES)), email });
  // Three services that each report the address: the KYC record, the communication preferences and
  // Absher.
  const everywhere = async () => [
    (await get(`${KYC}/data`)).personalInformation.email,
    (await get(PREFERENCES)).email,
    (await get('absher/activate/details')).email,
  ];
  // The address has to be verified before the preferences take it, hence the code first and
  // `prefer` after it.
  await client.ask('POST', `/private/v1/${CENTRE}/customer_verify_email`, { email: 'one@new.example' });
  const code = await client.control('code');
  await client.ask('POST', `/private/v1/${CENTRE}/customer_verify_email_code`, { email: 'one@new.example', code });
  await prefer('one@new.example');
  assert.deepEqual(await everywhere(), Array(3).fill('one@new.example'));

  const { redirectURLString } = (await client.ask('POST', '/public/v1/nafath/location')).json;
  // Reports a successful Nafath login, without which the KYC update below would be declined.
  await fetch(`${redirectURLString}?result=OK`);
  const record = await get(`${KYC}/data`);
  const personalInformation = { ...record.personalInformation, email: 'two@new.example' };
  await client.confirm(`/private/v1/${KYC}`, { ...record, personalInformation });
  assert.deepEqual(await everywhere(), Array(3).fill('two@new.example'));
  // No code was ever sent to this address. The preferences accept it because the KYC update has
  // already made it the customer's own.
  assert.equal((await prefer('two@new.example')).status, 200);

  await client.ask('POST', '/private/v1/users/favourite_language', { newFavouriteLanguageId: 'ar' });
  // The language is set as `ar`, but the record writes it as `03`.
  assert.equal((await get(`${KYC}/data`)).personalInformation.language, '03');
});

test('the bank writes about the accounts that the customer sees', async () => {
  const { get, accounts } = await signedIn();
  const products: Json[] = (await get(`${CENTRE}/inquire_product_preferences`)).products;
  // Compares numbers and order: the account products must be exactly the active accounts.
  // `flatMap` filters here, since an empty array adds nothing.
  assert.deepEqual(
    products.flatMap(({ productType, number }) => (productType === 'account' ? number : [])),
    accounts.flatMap(({ status, number }) => (status === 'ACTIVE' ? number : [])),
  );
});

test('whoever has a fingerprint from the start finds this phone in the list, and can remove it', async () => {
  const { client, get } = await signedIn('noura.finger');
  // `current` marks the fingerprint that belongs to the phone making the request.
  const own = (await get('finger/list/test-phone')).fingerprints.find(({ current }: Json) => current);
  await client.confirm('/private/v1/finger/multiple_unregistration', { fingerPrintsToUnregister: [own.id] });
  // Logs in afresh to see that the removal reaches the login answer as well as the list.
  assert.equal((await client.logIn('noura.finger')).json.hasFingerprint, false);
});
