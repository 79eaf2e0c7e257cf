import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Json } from '../../contract.ts';
import { signedIn } from '../../testing.ts';

test('a new beneficiary is in the list once confirmed, and active after the call', async () => {
  const { client, get } = await signedIn();
  const newBeneficiary = { account: { number: '20000000000123' }, name: 'Sis', nickName: 'Sis' };
  const { json: added } = await client.confirm('/private/v1/beneficiaries/add', { beneficiaryType: 'KVB', newBeneficiary });
  const find = async () => (await get('beneficiaries/BANK')).find(({ account }: Json) => account.number === '20000000000123');
  assert.equal((await find())?.nickName, 'Sis');
  assert.equal((await find())?.status, 'INACTIVE');
  const call = { type: 'BANK', beneficiaryIndex: Number(added.referenceResult) };
  assert.ok((await client.ask('POST', '/private/v1/beneficiaries/activation_callback', call)).json.reloadCallTime);
  assert.equal((await find())?.status, 'ACTIVE');
  await client.confirm('/private/v1/beneficiaries/delete', { indexBeneficiaries: [Number(added.referenceResult)] });
  assert.equal(await find(), undefined);
});
