import { AsyncSubject, defer, EMPTY, map, type Observable, tap } from 'rxjs';

/** One page, and how to ask for the next one if the server has more. */
export interface Page<T> {
  readonly items: readonly T[];
  readonly pagination: { readonly next?: () => Observable<Page<T>> };
}

/**
 * The first page of a list that is asked for by page number, from 0, and not by the server's link. Each page leads to the number
 * after its own, so a page that failed is asked for again. `ask` says that there are more with any `pagination.next`, and hands on
 * what it gets beside the number: further pages raise no loader.
 */
export function byNumber<T>(
  ask: (
    page: number,
    call: { readonly silent?: true },
  ) => Observable<{ readonly items: readonly T[]; readonly pagination: { readonly next?: unknown } }>,
  page = 0,
  call: { readonly silent?: true } = {},
): Observable<Page<T>> {
  return defer(() => ask(page, call)).pipe(
    map(({ items, pagination }) => ({
      items,
      pagination: pagination.next ? { next: () => byNumber(ask, page + 1, { silent: true }) } : {},
    })),
  );
}

/** A list that grows page by page. */
export class PagedList<T> {
  #page: Page<T>;
  #items: readonly T[] = [];
  #pending = false;

  constructor(
    firstPage: Page<T>,
    private readonly parser: (item: T) => T = (item) => item,
  ) {
    this.#page = firstPage;
    this.#append(firstPage);
  }

  get items(): T[] {
    return [...this.#items];
  }

  get pagination(): Page<T>['pagination'] {
    return this.#page.pagination;
  }

  get haveMorePages(): boolean {
    return !!this.pagination.next;
  }

  get havePendingRequest(): boolean {
    return this.#pending;
  }

  /** The whole list with the next page. Ends without a value when there is none, or when one is on its way. */
  next(): Observable<T[]> {
    return defer(() => {
      if (!this.pagination.next || this.#pending) return EMPTY;
      // A page that was asked for is kept, also when nobody waits for it any more.
      const list = new AsyncSubject<T[]>();
      this.#pending = true;
      this.pagination
        .next()
        .pipe(
          map((page) => {
            this.#append(page);
            return this.items;
          }),
          // Before the caller's stream completes, so that it can ask for the next page at once.
          tap({ error: () => (this.#pending = false), complete: () => (this.#pending = false) }),
        )
        .subscribe(list);
      return list;
    });
  }

  #append(page: Page<T>) {
    this.#page = page;
    this.#items = [...this.#items, ...page.items.map(this.parser)];
  }
}
