/*
 * Checks the history routes through a signed-in client: running balances, filters that survive
 * paging, and a changed category that is still there when the page is asked for again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Reply } from '../../testing/client.ts';
import { signedIn } from '../../testing/test-bank.ts';

/**
 * Takes the path of the next page out of the `link` header, without host and `/sndapi`, as the
 * client wants it. Undefined if there is no next page.
 */
const next = ({ headers }: Reply) =>
  /<https:\/\/[^/]+\/sndapi([^>]+)>; rel="next"/.exec(headers.get('link') ?? '')?.[1].replaceAll(' ', '%20');

test('a history honours its filters, also on the next page, and keeps its sums', async () => {
  const { client, accounts } = await signedIn();
  const path = '/private/v1/accounts/1/transactions';
  const year = `${path}/search_by_date?dateFrom=2020-01-01&dateTo=2099-01-01&page=0&size=1000`;
  const all = await client.ask('GET', year);
  // The count is of all matches, not of the 1000 on this page.
  assert.ok(Number(all.headers.get('x-total-count')) > 1000);
  // The newest movement must have left the balance that the account has now.
  assert.equal(all.json[0].balance.value, accounts[0].balance.value);
  // Taking a movement off its balance must give the balance of the next older one. Two decimals
  // hide the rounding errors of floating-point sums.
  for (const [i, { amount, balance }] of all.json.slice(0, 300).entries())
    assert.equal((balance.value - amount.value).toFixed(2), all.json[i + 1].balance.value.toFixed(2));

  const filters = 'inOut=OUT&typeTrans=TRF&beneficiaryType=BANK&amountFrom=100';
  const first = await client.ask('GET', `${path}/search_by_period?period=LAST_90_DAYS&${filters}&page=0&size=5`);
  const second = await client.ask('GET', next(first) ?? '');
  const rows = [...first.json, ...second.json];
  // Ten different ids mean two full pages of five that don't overlap.
  assert.equal(new Set(rows.map(({ id }) => id)).size, 10);
  // Outgoing amounts are negative, so a least size of 100 means -100 or below.
  assert.ok(rows.every(({ amount, transactionType }) => amount.value <= -100 && transactionType === 'TRF'));

  // Index 7 over both pages is index 2 of the second one, which the last line reads.
  const { journalId, postingDate, processingDate } = rows[7];
  const day = (date: string) => date.slice(0, 10).replaceAll('-', '');
  const update = { journalId, postingDate: day(postingDate), processingDate: day(processingDate), category: '4' };
  assert.equal((await client.ask('PATCH', `${path}/update_details`, update)).status, 200);
  // Sent as the text `4`, it has to come back as a number.
  assert.equal((await client.ask('GET', next(first) ?? '')).json[2].category, 4);
});
