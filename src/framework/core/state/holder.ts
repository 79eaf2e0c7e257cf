import { BehaviorSubject, filter, type Observable } from 'rxjs';

/** Nothing was loaded yet (`undefined`), it was loaded as empty (`null`), or there is a value. */
type Content<T> = T | null | undefined;

const isSet = <T>(content: Content<T>): content is T | null => content !== undefined;
const isThere = <T>(content: Content<T>): content is T => content !== undefined && content !== null;

/** The value and the error of one thing that a facade loads. */
export class ResponseHolder<T> {
  readonly #values = new BehaviorSubject<Content<T>>(undefined);
  readonly #errors = new BehaviorSubject<unknown>(undefined);
  #value: Content<T>;
  #ended = false;

  readonly value$: Observable<T | null> = this.#values.pipe(filter(isSet));
  readonly valueNotNull$: Observable<T> = this.#values.pipe(filter(isThere));
  readonly error$: Observable<unknown> = this.#errors.pipe(filter(isSet));
  readonly errorNotNull$: Observable<unknown> = this.#errors.pipe(filter(isThere));

  get value(): Content<T> {
    return this.#value;
  }

  set(value: Content<T>, complete = false): void {
    if (this.#ended) return;
    this.#value = value;
    this.#values.next(value);
    if (complete) {
      this.#ended = true;
      this.#values.complete();
    }
  }

  setError(error: unknown, options?: { throw?: boolean }): void {
    this.#errors.next(error);
    if (options?.throw) throw error;
  }

  /** Emits nothing on `value$`: subscribers keep the last value until there is a new one. */
  clear(): void {
    if (this.#value !== undefined) this.set(undefined);
    this.clearError();
  }

  clearError(): void {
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
