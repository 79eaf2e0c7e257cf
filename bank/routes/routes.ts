import type { Language } from './answers.ts';
import { operations, type Json, type Operation } from '../server/contract.ts';
import type { Customer } from '../customers.ts';
import type { Session } from '../server/session.ts';

/** One request, checked and decrypted. */
export interface Call {
  readonly session: Session;
  readonly operation: Operation;
  readonly params: Readonly<Record<string, string>>;
  readonly query: URLSearchParams;
  readonly headers: Readonly<Record<string, string | string[] | undefined>>;
  readonly body: Json;
  readonly language: Language;
  /** Whoever is signed in. Reading it where nobody is refuses the call. */
  readonly customer: Customer;
}
export type Route = (call: Call) => Json;
/** By method and path, written as in `data/operations.json`: `GET /private/v1/accounts/{{id}}`. */
export type Routes = Readonly<Record<string, Route>>;

const known = new Set(operations.map(({ method, path }) => `${method} ${path}`));

/** What a file below `domains/` exports: its routes. */
export function domain(...tables: Routes[]): Routes {
  const routes: Record<string, Route> = {};
  for (const [key, route] of tables.flatMap((table) => Object.entries(table))) {
    if (!known.has(key)) throw new Error(`${key} is no operation of the bank`);
    routes[key] = route;
  }
  return routes;
}

/** A customer's data, one copy for each browser session: `const accounts = perCustomer(makeAccounts)`, then `accounts(call)`. */
export const perCustomer =
  <T>(make: (customer: Customer) => T) =>
  ({ session, customer }: Call): T =>
    session.store(make, customer);
