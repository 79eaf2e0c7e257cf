import { ErrorHandler, inject } from '@angular/core';
import { type AnyModel, make, type ModelBase } from '@framework/models/model';
import {
  catchError,
  defer,
  EMPTY,
  map,
  type Observable,
  of,
  ReplaySubject,
  share,
  Subject,
  switchMap,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import { raise, unexpected } from '@framework/core/state/failures';
import type { CodeGetResponse } from '@framework/core/state/holder';
import { MfaFacade } from './mfa';

/** Whatever the server lets a customer confirm. */
export interface OperationRecord extends ModelBase {
  readonly modelName: string;
  id?: string;
  state?: string;
  /** With "IVR" the bank calls the customer; the two times say when, in seconds. */
  validationType?: string;
  ivrTimer?: number;
  ivrTimerInquire?: number;
}

/** The record with another state, as a copy: what is on screen never changes. */
export const withState = <T extends OperationRecord>(record: T, state: string): T =>
  make(record.constructor as unknown as AnyModel, { ...record.json(), state }) as T;

/** A record of the same kind that says nothing but the state. */
export const stateAlone = <T extends OperationRecord>(record: T, state: string): T =>
  make(record.constructor as unknown as AnyModel, { state }) as T;

export interface TransactionSteps<T extends OperationRecord> {
  readonly create?: (record: T) => Observable<T>;
  readonly read?: (id: string) => Observable<T>;
  /** Confirms, cancels or asks for a call, as the record's state says. */
  readonly change: (id: string, record: T) => Observable<T>;
  readonly receipt?: (id: string) => Observable<Blob>;

  /** Where the facade keeps the transaction. */
  readonly holder?: () => CodeGetResponse<T>;
  /** What happens to each record that arrives. */
  readonly parse?: (record: T) => T;
  /** What a change sends: the whole record, or its state and nothing else. */
  readonly sends?: 'record' | 'state';
  /** Reads the transaction after a change, and answers that. */
  readonly readsBack?: true;
  /** Asks `MfaFacade` for the code if the new transaction needs one. */
  readonly asksCode?: true;
  /** Has to end before a creation is answered. */
  readonly created?: (record: T) => Observable<unknown>;
  /** The receipt tells what failed, so a failed transaction is an answer and no failure. */
  readonly failedIsAnswer?: true;
}

/**
 * The way of a transaction: it is created, perhaps read, then confirmed or cancelled, and has a receipt.
 *
 *     readonly #stop = new TransactionRoad<CardStop>({
 *       holder: () => this.state.cardStopResponse,
 *       create: (body) => this.cardsApi.postStops({ body }),
 *       change: (id, body) => this.cardsApi.patchStopsById({ params: { id }, body }),
 *       sends: 'state',
 *     });
 *
 * The same call made again while it is under way joins the first. An answer is kept only while the holder still has the
 * transaction that it belongs to.
 */
export class TransactionRoad<T extends OperationRecord> {
  readonly #errorHandler = inject(ErrorHandler);
  readonly #mfa = inject(MfaFacade);
  readonly #underWay = new Map<string, Observable<T>>();
  readonly #created = new Subject<void>();
  /** Another one with each creation. */
  #turn = {};

  constructor(private readonly steps: TransactionSteps<T>) {}

  /** Leaving it gives it up; so does creating another one. */
  create(record: T): Observable<T> {
    return this.#join(`create ${JSON.stringify(record)}`, () => {
      const { create, created, asksCode } = this.steps;
      if (!create) return EMPTY;
      this.#created.next();
      this.#turn = {};
      this.#holder?.clear();
      const awaited = this.#watch();
      return create(record).pipe(
        map((answer) => this.#parse(answer)),
        this.#kept(awaited),
        tap(({ state }) => {
          if (asksCode && state === 'MFA' && awaited()) this.#mfa.getMfa();
        }),
        switchMap((answer) => (created ? created(answer).pipe(map(() => answer)) : of(answer))),
        takeUntil(this.#created),
      );
    });
  }

  /** Without an id the one that is held; null if there is none. */
  read(id = this.#holder?.value?.id): Observable<T | null> {
    const { read } = this.steps;
    if (!id || !read) return of(null);
    return defer(() => {
      this.#holder?.clearError();
      // What is read for an empty holder belongs there, unless it was renewed meanwhile.
      const awaited = this.#holder?.value ? () => false : this.#watch();
      return read(id).pipe(
        map((answer) => this.#parse(answer)),
        this.#kept(() => this.#holds(id) || (!this.#holder?.value && awaited())),
      );
    });
  }

  /** Reads for screens that follow the holder. */
  load(id?: string): void {
    this.read(id).subscribe({ error: (failure) => raise(failure, this.#errorHandler) });
  }

  /**
   * Confirms, cancels or asks for a call: the held transaction, or the one that the screen shows. It goes on when the screen
   * is left. Without an id nothing is sent.
   */
  change(state: string, record = this.#holder?.value): Observable<T> {
    const id = record?.id;
    if (!id) return EMPTY;
    const start = () => {
      this.#holder?.clearError();
      const body = this.steps.sends === 'state' ? stateAlone(record, state) : withState(record, state);
      const holder = this.#holder;
      // A renewal that was refused has emptied the holder. What is confirmed after all belongs there.
      const isAwaited = () => state === 'SUCCESS' && holder === this.#holder && !holder?.value;
      return this.#change(id, body).pipe(this.#kept(() => this.#holds(id) || isAwaited()));
    };
    return this.#join(`${id} ${state}`, start, { outlivesCallers: true });
  }

  /** One file for each subscription. */
  receipt(id = this.#holder?.value?.id): Observable<Blob> {
    return (id && this.steps.receipt?.(id)) || EMPTY;
  }

  get #holder() {
    return this.steps.holder?.();
  }

  #parse(record: T) {
    return this.steps.parse?.(record) ?? record;
  }

  #change(id: string, record: T): Observable<T> {
    const { change, read, readsBack, failedIsAnswer } = this.steps;
    const confirms = record.state === 'SUCCESS';
    const failed = ({ state }: T) => confirms && !failedIsAnswer && state === 'FAILED';
    return change(id, record).pipe(
      // The change was accepted, whatever happens to the reading.
      switchMap((answer) => (readsBack && read && !failed(answer) ? read(id).pipe(catchError(() => of(answer))) : of(answer))),
      catchError((failure: unknown) => {
        if (!confirms || !read || !mayBeDone(failure)) throw failure;
        // Only the answer may be lost. A customer who is told that it failed would pay twice.
        return read(id).pipe(
          catchError(() => throwError(() => failure)),
          tap(({ state }) => {
            if (state !== 'SUCCESS' && !(failedIsAnswer && state === 'FAILED')) throw failure;
          }),
        );
      }),
      map((answer) => {
        if (failed(answer)) throw Object.assign(unexpected(), { state: 'FAILED' });
        return this.#parse(answer);
      }),
    );
  }

  #holds(id: string): boolean {
    return this.#holder?.value?.id === id;
  }

  /** Whether the holder is still the same, and no other transaction was created since. */
  #watch() {
    const [holder, turn] = [this.#holder, this.#turn];
    return () => holder === this.#holder && turn === this.#turn;
  }

  #kept(belongs: () => boolean) {
    return tap<T>({
      next: (answer) => belongs() && this.#holder?.set(answer),
      error: (failure) => belongs() && this.#holder?.setError(failure),
    });
  }

  #join(key: string, start: () => Observable<T>, { outlivesCallers } = { outlivesCallers: false }): Observable<T> {
    return defer(() => {
      const underWay = this.#underWay.get(key);
      if (underWay) return underWay;
      const answer = new ReplaySubject<T>(1);
      const ended = () => this.#underWay.delete(key);
      const call = start().pipe(
        tap({
          error: (failure) => {
            ended();
            // Nobody is left to hear of it.
            if (!answer.observed) raise(failure, this.#errorHandler);
          },
          complete: ended,
          unsubscribe: ended,
        }),
        share({ connector: () => answer, resetOnRefCountZero: !outlivesCallers }),
      );
      this.#underWay.set(key, call);
      return call;
    });
  }
}

/**
 * The server may have done what it was asked, and only the answer didn't arrive, or not as it was sent: a broken one fails
 * with the status of a success. Some browsers ask again by themselves, and hear that the transaction is finished: 409.
 */
function mayBeDone(failure: unknown): boolean {
  const { name, status = -1 } = failure as { name?: string; status?: number };
  return name === 'TimeoutError' || [0, 200, 408, 409].includes(status) || status >= 500;
}
