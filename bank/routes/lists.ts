import { Answer, refuse, text, type Words } from './answers.ts';
import type { Json } from '../server/contract.ts';
import type { Call, Routes } from './routes.ts';

export type Entry = readonly [key: string | number, ...Words];
export const entries = (list: readonly Entry[]) => list.map(([key, en, ar]) => ({ key, description: text(en, ar) }));

/** Lists of codes with their texts: `lookups({ '/private/v1/reasons': [['1', 'Savings', 'ادخار']] })`. */
export const lookups = (lists: Readonly<Record<string, readonly Entry[]>>): Routes =>
  Object.fromEntries(Object.entries(lists).map(([path, list]) => [`GET ${path}`, () => entries(list)]));

const SORT = 'date,desc';
const UNTIL = '2099-12-31T23:59+03:00';

/** One page of a list, counted from 0, for operations that name it in a way of their own. */
export function pageAt<T>(items: readonly T[], at: number, size: number): T[] {
  if (!Number.isInteger(at) || at < 0 || !Number.isInteger(size) || size < 1) refuse(400, 'WRONG_PAGE', `page ${at} of size ${size}`);
  return items.slice(at * size, (at + 1) * size);
}

/**
 * The page that `page` and `size` of the query ask for, with links to its neighbours, for clients that count and for those that follow
 * links. The links carry the whole search, so a further page is a plain GET, and values that only arrive unharmed when the client
 * reads and writes them properly. `wrap` puts the rows into a record, where the answer is one.
 */
export function page({ query, body, operation, params }: Call, items: readonly Json[], wrap = (rows: Json[]): Json => rows): Answer {
  const at = Number(query.get('page') ?? 0);
  const size = Number(query.get('size') ?? 10);
  const rows = pageAt(items, at, size);
  if (query.has('sort') && (query.get('sort') !== SORT || query.get('until') !== UNTIL))
    refuse(400, 'LINK_CHANGED', `the link said sort=${SORT} and until=${UNTIL}, not ${query.get('sort')} and ${query.get('until')}`);
  const link = new URLSearchParams(query);
  link.set('sort', SORT);
  link.set('until', UNTIL);
  if (body) link.set('search', JSON.stringify(body));
  const path = operation.path.replace(/{{(\w+)}}/g, (_, name: string) => encodeURIComponent(params[name]));
  const last = Math.max(0, Math.ceil(items.length / size) - 1);
  const pages = Object.entries({ first: 0, prev: at - 1, next: at + 1, last }).filter(([, n]) => n >= 0 && n <= last);
  const headers = pages.map(([rel, n]) => {
    link.set('page', String(n));
    link.set('size', String(size));
    // Commas stay as they are: a client that splits the header at every comma loses its way.
    return `<https://api.bank.example/sndapi${path}?${link.toString().replaceAll('%2C', ',').replaceAll('+', '%20')}>; rel="${rel}"`;
  });
  return new Answer(wrap(rows), {
    headers: { link: headers.join(', '), 'x-total-count': String(items.length) },
  });
}
