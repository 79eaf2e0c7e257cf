import { after, mock } from 'node:test';
import { Client } from './client.ts';
import type { Json } from '../server/contract.ts';
import { startBank } from '../server/server.ts';

// Codes and the refusals that tests provoke would fill the report.
mock.method(console, 'log', () => undefined);
mock.method(console, 'error', () => undefined);

/** The bank of the test file that imports this. */
export const bank = await startBank();
after(() => bank.close());

/** A browser of its own with a customer signed in. `get` answers the JSON of a path below `/private/v1/`. */
export async function signedIn(userName = 'omar.nocode') {
  const client = new Client(bank.url);
  await client.signIn(userName);
  const get = async (path: string): Promise<Json> => (await client.ask('GET', `/private/v1/${path}`)).json;
  return { client, get, accounts: (await get('accounts')) as Json[] };
}
