import type { Observable } from 'rxjs';
import type { ConnectionResponse } from './response';

/** One page of a list, with a loader for each page that the answer names. */
export interface PagedResult<Items = unknown> {
  /** Of the whole list; known, as are page and size, when the server counts it. */
  readonly total?: number;
  readonly page?: number;
  readonly size?: number;
  readonly pagination: Pagination<Items>;
  readonly items: Items;
}
type Load<Items> = () => Observable<PagedResult<Items>>;
export interface Pagination<Items> {
  readonly first?: Load<Items>;
  readonly next?: Load<Items>;
  readonly prev?: Load<Items>;
  readonly last?: Load<Items>;
  readonly goToPage?: (page: number) => Observable<PagedResult<Items>>;
}
type PageQuery = Readonly<Record<string, string>>;

export function getPagination<Items>(
  response: ConnectionResponse,
  items: Items,
  load: (query: PageQuery) => Observable<PagedResult<Items>>,
): PagedResult<Items> {
  const { link, 'x-total-count': count } = response.headers;
  const links = linksOf(link ?? '');
  const pagination = Object.fromEntries(Object.entries(links).map(([name, query]) => [name, () => load(query)]));
  if (!count) return { pagination, items };

  const total = Number(count);
  const base = links['first'] ?? links['next'] ?? links['last'] ?? links['prev'];
  const { page = 0, size = base?.['size'] ?? (total || undefined) } = response.request.query ?? {};
  const goToPage = (n: number) => load({ ...base, page: String(n) });
  return {
    total,
    page: Number(page),
    ...(size !== undefined && { size: Number(size) }),
    pagination: link ? { ...pagination, goToPage } : pagination,
    items,
  };
}

/** `<address>; rel="name"`, separated by commas; an address may hold commas itself. */
function linksOf(header: string): Record<string, PageQuery> {
  return Object.fromEntries(
    Array.from(header.matchAll(/<([^>]*)>\s*;[^,]*?rel="([^"]*)"/g), ([, address, name]) => [name, queryOf(address)]),
  );
}

/** The first value of a name counts. */
function queryOf(address: string): PageQuery {
  const query = new URLSearchParams(address.replace(/^[^?]*\??/, ''));
  return Object.fromEntries([...query.keys()].filter((name) => name).map((name) => [name, query.get(name) ?? '']));
}
