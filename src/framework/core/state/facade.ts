import { ErrorHandler, inject, Injector, type Type, untracked } from '@angular/core';
import { SessionEnd } from '@framework/connection/session-end';
import { CodeLanguageService } from '@framework/i18n/language';
import { HotReloadStateStore } from '@framework/models/hot-reload';
import { BehaviorSubject, filter, finalize, map, Observable, Subject, takeUntil, tap } from 'rxjs';
import { needs, raise } from './failures';
import { CodeGetResponse } from './holder';
import type { Page } from './paged-list';

export interface RequestOptions<T> {
  /** What the holder loses at the call. Without its value cleared, a screen goes on showing the last one. */
  clear?: 'error' | 'all' | 'nothing';
  /** An answer for which this is false is a failure, as with the operator of this name. */
  needs?: (answer: T) => unknown;
  /** Runs right before the holder gets the answer, and only then. */
  before?: (answer: T) => void;
}

/** For screens that show nothing rather than the last answer while the new one is on its way. */
export const CLEAR_ALL = { clear: 'all' } as const;

export interface LoadOptions<T> extends RequestOptions<T> {
  /** Where a failure goes. What is raised reaches the application's error handler, unless a screen marks it as shown. */
  failure?: 'stored and raised' | 'stored' | 'raised';
  /** Asks only while the holder has no value, or one in another language: the bank's words come translated. */
  once?: boolean;
}

export interface PageOptions<T> extends Omit<LoadOptions<T[]>, 'before'> {
  /** Runs once for each row, when its page arrives. */
  parse?: (row: T) => T;
}

type Held<S, K extends keyof S> = S[K] extends CodeGetResponse<infer T> ? T : never;
type Row<S, K extends keyof S> = Held<S, K> extends readonly (infer T)[] ? T : never;
/** The state's members that hold an answer. */
type HolderName<S> = { [K in keyof S]: S[K] extends CodeGetResponse<infer _> ? K : never }[keyof S];

/** An optional member may be missing at run time, so it isn't among the members that a facade shows. */
type Always<S> = { [K in keyof S]-?: object extends Pick<S, K> ? never : K }[keyof S];

/** The members of a state under their own names: holders for readers, and what the customer chose to read and write. */
type Members<S> = Readonly<Pick<S, HolderName<S>>> & Pick<S, Exclude<Always<S>, HolderName<S>>>;

/** Keeps one thing's data in a state object that can be renewed as a whole. */
export abstract class StateStore<S extends object> {
  state: S;

  /** The name is a text, because a class loses its own when the code is minified. */
  constructor(
    readonly name: string,
    private readonly stateClass: new () => S,
  ) {
    this.state = new stateClass();
    inject(HotReloadStateStore).addObject(name, this);
  }

  getState(): S {
    return this.state;
  }

  setState(state: S): void {
    this.state = refreshReactiveInstances(state);
  }

  /** Holders handed out before receive nothing more. */
  reset(): void {
    this.state = new this.stateClass();
  }
}

/** A state that was kept across a reload of the code still has the subscribers of the old one. */
export function refreshReactiveInstances<S extends object>(state: S): S {
  for (const [key, member] of Object.entries(state)) {
    const renewed: unknown =
      member instanceof CodeGetResponse
        ? member.getNewInstance()
        : member instanceof BehaviorSubject
          ? new BehaviorSubject(member.value)
          : member instanceof Subject
            ? new Subject()
            : member;
    Object.assign(state, { [key]: renewed });
  }
  return state;
}

export abstract class FacadeBase<S extends object> extends StateStore<S> {
  protected readonly injector = inject(Injector);
  /** For each holder the calls under way, and the newest that has ended. */
  readonly #calls = new Map<PropertyKey, { open: Set<number>; ended: number }>();
  #lastCall = 0;
  readonly #language = inject(CodeLanguageService);
  /** The language in which each holder's value was asked for. */
  readonly #askedIn = new WeakMap<object, string>();
  /** The holder whose pages under way are given up; null for all. */
  readonly #pagesDropped = new Subject<PropertyKey | null>();

  override reset(): void {
    this.#pagesDropped.next(null);
    super.reset();
  }

  /**
   * Asks at once, for screens that follow the holder.
   *
   *     loadAccounts() {
   *       this.load('accountsResponse', this.accountsApi.getAccountsPrivate());
   *     }
   */
  protected load<K extends HolderName<S>, A extends Held<S, K> | null>(name: K, call: Observable<A>, options: LoadOptions<A> = {}): void {
    const { failure = 'stored and raised', once } = options;
    if (once && this.#holds(name)) {
      this.#holder(name).clearError();
      return;
    }
    this.#ask(name, call, options, failure !== 'raised', () => this.load(name, call, options)).subscribe({
      error: (error) => {
        if (failure !== 'stored') raise(error, this.injector.get(ErrorHandler));
      },
    });
  }

  /**
   * For callers that wait: each subscription asks anew and gets the answer, or the failure, of its own request.
   * At the call the holder loses its error, or what `clear` says.
   */
  protected request<K extends HolderName<S>, A extends Held<S, K> | null>(
    name: K,
    call: Observable<A>,
    options: RequestOptions<A> = {},
  ): Observable<A> {
    return this.#ask(name, call, options, true);
  }

  /**
   * Starts a list that grows page by page, by the server's links or `byNumber`. Pages of the search before are given up. Its
   * rows go at once, unless `clear` says otherwise: then they stay, with their own next page, until this search is answered.
   *
   *     this.loadFirstPage('historyResponse', byNumber((page, call) => this.api.getHistory({ ...call, query: { page, size: 10 }, body })));
   */
  protected loadFirstPage<K extends HolderName<S>>(
    name: K,
    first: Observable<Page<Row<S, K>>>,
    options: PageOptions<Row<S, K>> = {},
  ): void {
    const { parse = (row) => row, clear = 'all', once, failure } = options;
    if (once && this.#holds(name)) return this.#holder(name).clearError();
    const dropped = this.#pagesDropped.pipe(filter((holder) => holder === name || holder === null));
    const loadPage = (call: Observable<Page<Row<S, K>>>, isFirst: boolean) => {
      let next: Page<Row<S, K>>['pagination']['next'];
      const rows = call.pipe(
        map(({ items, pagination }) => {
          // Some lists name a next page for ever.
          next = items.length ? pagination.next : undefined;
          // The holder's rows and not a list of its own: one may have been deleted meanwhile.
          const held = isFirst ? [] : ((this.#holder(name).value ?? []) as Row<S, K>[]);
          return [...held, ...items.map((row) => parse(row))] as Held<S, K>;
        }),
        takeUntil(dropped),
      );
      const before = () => this.#holder(name).nextPage.set(next && (() => this.awaits(name) || loadPage(next!(), false)));
      this.load(name, rows, { clear: isFirst ? clear : 'error', failure, before });
    };
    this.#pagesDropped.next(name);
    loadPage(first, true);
  }

  /** Appends the next page. Does nothing before the first, after the last, or while one is on its way. */
  protected loadNextPage(name: HolderName<S>): void {
    untracked(this.#holder(name).nextPage)?.();
  }

  /** Empties paged holders and gives up their pages under way, as `reset` does for all. */
  protected clearPages(...names: HolderName<S>[]): void {
    for (const name of names) {
      this.#pagesDropped.next(name);
      this.#holder(name).clear();
    }
  }

  /** A loading member whose call is one operation: `readonly loadCities = this.loads('citiesResponse', CitiesPrivateApi, (api) => api.getCitiesPrivate)`. */
  protected loads<K extends HolderName<S>, A, P extends unknown[]>(
    name: K,
    api: Type<A>,
    operation: (api: A) => (...call: P) => Observable<Held<S, K>>,
    options?: LoadOptions<Held<S, K>>,
  ): (...call: P) => void {
    const ask = this.passes(api, operation);
    return (...call) => this.load(name, ask(...call), options);
  }

  /** The same for callers that wait. */
  protected requests<K extends HolderName<S>, A, P extends unknown[]>(
    name: K,
    api: Type<A>,
    operation: (api: A) => (...call: P) => Observable<Held<S, K>>,
    options?: RequestOptions<Held<S, K>>,
  ): (...call: P) => Observable<Held<S, K>> {
    const ask = this.passes(api, operation);
    return (...call) => this.request(name, ask(...call), options);
  }

  /** A member that only hands on an operation. The service is made at the first call, and the operation needs it as `this`. */
  protected passes<A, P extends unknown[], R>(api: Type<A>, operation: (api: A) => (...call: P) => R): (...call: P) => R {
    return (...call) => {
      const service = this.injector.get(api);
      return operation(service).apply(service, call);
    };
  }

  /** Whether an answer for this holder is on its way. */
  protected awaits(name: HolderName<S>): boolean {
    return !!this.#calls.get(name)?.open.size;
  }

  #ask<K extends HolderName<S>, A extends Held<S, K> | null>(
    name: K,
    call: Observable<A>,
    options: RequestOptions<A>,
    storesFailure: boolean,
    again?: () => void,
  ) {
    const { clear = 'error', before, needs: asked = () => true } = options;
    if (clear === 'all') this.#holder(name).clear();
    if (clear === 'error') this.#holder(name).clearError();
    return new Observable<A>((caller) => {
      const id = ++this.#lastCall;
      this.#holder(name).begin(again);
      const language = this.#language.currentLanguageCode;
      const calls = this.#calls.get(name) ?? { open: new Set(), ended: 0 };
      this.#calls.set(name, calls);
      calls.open.add(id);
      /** When calls overlap, the newest one fills the holder. */
      const counts = () => {
        const newest = id > calls.ended && Math.max(...calls.open) === id;
        if (newest) calls.ended = id;
        return newest;
      };
      return call
        .pipe(
          needs(asked),
          tap({
            next: (answer) => {
              if (!counts()) return;
              before?.(answer);
              this.#askedIn.set(this.#holder(name), language);
              this.#holder(name).set(answer);
            },
            error: (error) => {
              if (!counts()) return;
              if (storesFailure) this.#holder(name).setError(error);
              else this.#holder(name).fail(error);
            },
          }),
          finalize(() => calls.open.delete(id)),
        )
        .subscribe(caller);
    });
  }

  #holds(name: HolderName<S>): boolean {
    const [holder, language] = [this.#holder(name), this.#language.currentLanguageCode];
    return holder.value !== undefined && (this.#askedIn.get(holder) ?? language) === language;
  }

  /** Looked up each time, so that after a `reset` an answer lands in the fresh state. */
  #holder<K extends HolderName<S>>(name: K) {
    return this.state[name] as CodeGetResponse<Held<S, K>>;
  }
}

/**
 * The base of a facade with its state class. The state's holders can be read, and its plain values read and written, under
 * their own names, if they have a value from the start. The facade forgets everything at a logout, unless it says that it
 * keeps it.
 *
 *     export class AccountsFacade extends facade('AccountsFacade', AccountsState) {}
 */
export function facade<S extends object>(
  name: string,
  stateClass: new () => S,
  options?: { keepAtLogout: true },
): new (ownName?: string) => FacadeBase<S> & Members<S> {
  return class extends FacadeBase<S> {
    /** Several facades of one class need a name each. */
    constructor(ownName = name) {
      super(ownName, stateClass);
      if (!options?.keepAtLogout) inject(SessionEnd).subscribe(() => this.reset());
      for (const [key, member] of Object.entries(this.state)) {
        if (key in this) continue;
        const get = () => this.state[key as keyof S];
        const set = (value: unknown) => Object.assign(this.state, { [key]: value });
        Object.defineProperty(this, key, member instanceof CodeGetResponse ? { get } : { get, set });
      }
    }
  } as unknown as new (ownName?: string) => FacadeBase<S> & Members<S>;
}
