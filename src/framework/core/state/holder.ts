import { computed, type Signal, signal, untracked } from '@angular/core';
import { BehaviorSubject, filter, type Observable } from 'rxjs';

/** Nothing was loaded yet (`undefined`), it was loaded as empty (`null`), or there is a value. */
type Content<T> = T | null | undefined;

const isSet = <T>(content: Content<T>): content is T | null => content !== undefined;
const isThere = <T>(content: Content<T>): content is T => content !== undefined && content !== null;

/** What a page has asked for: a holder's value, or the answer to an inquiry. */
export interface Asked {
  /** Of the last call, until it is made again. */
  readonly failure: Signal<unknown>;
  readonly settled: Signal<boolean>;
  /** Loads the page after those that are there, if there is one. Each page brings another function. */
  readonly nextPage?: Signal<(() => void) | undefined>;
  /** Makes the last call again. */
  ask(): void;
}

/** The value and the error of one thing that a facade loads. */
export class ResponseHolder<T> implements Asked {
  readonly #values = new BehaviorSubject<Content<T>>(undefined);
  readonly #errors = new BehaviorSubject<unknown>(undefined);
  readonly #value = signal<Content<T>>(undefined, { equal: () => false });
  readonly #failure = signal<unknown>(undefined);
  #call?: () => void;
  #ended = false;

  readonly value$: Observable<T | null> = this.#values.pipe(filter(isSet));
  readonly valueNotNull$: Observable<T> = this.#values.pipe(filter(isThere));
  readonly error$: Observable<unknown> = this.#errors.pipe(filter(isSet));
  readonly errorNotNull$: Observable<unknown> = this.#errors.pipe(filter(isThere));

  readonly settled = computed(() => this.#value() !== undefined);
  readonly failure = this.#failure.asReadonly();
  readonly nextPage = signal<(() => void) | undefined>(undefined);

  get value(): Content<T> {
    return untracked(this.#value);
  }

  set(value: Content<T>, complete = false): void {
    if (this.#ended) return;
    this.#value.set(value);
    this.#values.next(value);
    if (complete) {
      this.#ended = true;
      this.#values.complete();
    }
  }

  /** A call has begun, which `ask` can make again unless its caller waits for the answer itself. */
  begin(call?: () => void): void {
    this.#call = call;
    this.#failure.set(undefined);
  }

  /** It has failed, which concerns only the place where its answer belongs, unless the error is set too. */
  fail(failure: unknown): void {
    this.#failure.set(failure);
  }

  ask(): void {
    this.#call?.();
  }

  setError(error: unknown, options?: { throw?: boolean }): void {
    this.#failure.set(error);
    this.#errors.next(error);
    if (options?.throw) throw error;
  }

  /** Emits nothing on `value$`: subscribers keep the last value until there is a new one. */
  clear(): void {
    if (this.value !== undefined) this.set(undefined);
    this.nextPage.set(undefined);
    this.clearError();
  }

  clearError(): void {
    this.#failure.set(undefined);
    if (this.#errors.value !== undefined) this.#errors.next(undefined);
  }

  /** Ends the value stream for good. */
  responseError(error: unknown): void {
    this.#ended = true;
    this.#values.error(error);
  }
}

export class CodeGetResponse<T> extends ResponseHolder<T> {
  /** For readers. It is the holder itself, and stays the facade's until the next `reset`. */
  toSecureResponse(): this {
    return this;
  }

  getNewInstance(): CodeGetResponse<T> {
    const copy = new CodeGetResponse<T>();
    if (this.value !== undefined) copy.set(this.value);
    return copy;
  }
}
