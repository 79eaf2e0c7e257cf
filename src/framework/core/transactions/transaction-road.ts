import { ErrorHandler, inject } from '@angular/core';
import { hasStatus, needs, raise, unexpected } from '@framework/core/state/failures';
import type { CodeGetResponse } from '@framework/core/state/holder';
import { copyOf } from '@framework/models/copy-of';
import { type AnyModel, type Json, make, type ModelBase } from '@framework/models/model';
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
import { MfaFacade } from './mfa';
import { AlreadyExecuted, asRefusal, isAnswerLost, mayStillExecute, stageOf, UnknownOutcome } from './outcome';

/** Whatever the server lets a customer confirm. */
export interface OperationRecord extends ModelBase {
  readonly modelName: string;
  id?: string;
  state?: string;
  /** With "IVR" the bank calls the customer; the two times say when, in seconds. */
  validationType?: string;
  ivrStatus?: string;
  ivrTimer?: number;
  ivrTimerInquire?: number;
}

/** The record with another state, as a copy: what is on screen never changes. */
export const withState = <T extends OperationRecord>(record: T, state: string): T => copyOf(record, { state } as Json<T>);

/** A record of the same kind that says nothing but the state. */
export const stateAlone = <T extends OperationRecord>(record: T, state: string): T =>
  make(record.constructor as unknown as AnyModel, { state }) as T;

/** For creations beside a road: whether the answer holds a transaction at all. */
export const isTransaction = ({ id, state }: { readonly id?: string; readonly state?: string }) => !!(id || state);

export interface TransactionSteps<T extends OperationRecord> {
  readonly create?: (record: T) => Observable<T>;
  /** Also looks up a confirmation whose answer is lost. Without it, that outcome stays unknown. */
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
  /** What else changes once a transaction is executed, whether the answer says so or a look-up. */
  readonly confirmed?: (record: T) => void;
  /** The holder keeps the record as it was, in place of the answer to a cancellation. */
  readonly keepsOnCancel?: true;
  /** The receipt tells what failed, so a failed transaction is an answer and no failure. */
  readonly failedIsAnswer?: true;
  /** The customer finds it in a history, where an unknown outcome sends them. */
  readonly hasHistory?: true;
}

/**
 * The way of a transaction: it is created, perhaps read, then confirmed or cancelled, and has a receipt.
 *
 *     readonly #stop = new TransactionRoad<CardStop>({
 *       holder: () => this.state.cardStopResponse,
 *       create: (body) => this.cardsApi.postStops({ body }),
 *       read: (id) => this.cardsApi.getStopsById({ params: { id } }),
 *       change: (id, body) => this.cardsApi.patchStopsById({ params: { id }, body }),
 *       sends: 'state',
 *     });
 *
 * The same call made again while it is under way joins the first. An answer is kept only while the holder still has the
 * transaction that it belongs to. A confirmation is answered, refused, or fails with an `UnknownOutcome`.
 */
export class TransactionRoad<T extends OperationRecord> {
  readonly #errorHandler = inject(ErrorHandler);
  readonly #mfa = inject(MfaFacade);
  readonly #underWay = new Map<string, Observable<T>>();
  readonly #created = new Subject<void>();
  /** Replaced at each creation, so that an answer can tell whether a newer transaction exists. */
  #turn = {};

  constructor(private readonly steps: TransactionSteps<T>) {}

  /** Unsubscribing cancels the request; so does creating another transaction. */
  create(record: T): Observable<T> {
    return this.#join(`create ${JSON.stringify(record)}`, () => {
      const { create, created, asksCode } = this.steps;
      if (!create) return EMPTY;
      this.#created.next();
      this.#turn = {};
      this.#holder?.clear();
      const awaited = this.#watch();
      return create(record).pipe(
        needs<T>(isTransaction),
        map((answer) => this.#parse(answer)),
        switchMap((answer) => (created ? created(answer).pipe(map(() => answer)) : of(answer))),
        this.#kept(awaited),
        tap(({ state }) => {
          if (asksCode && state === 'MFA' && awaited()) this.#mfa.getMfa();
        }),
        takeUntil(this.#created),
      );
    });
  }

  /** Without an id the one that is held; null if there is none. */
  read(id = this.#holder?.value?.id): Observable<T | null> {
    if (!id || !this.steps.read) return of(null);
    return defer(() => {
      this.#holder?.clearError();
      // What is read for an empty holder belongs there, unless it was renewed meanwhile.
      const awaited = this.#holder?.value ? () => false : this.#watch();
      return this.#read(id).pipe(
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
      const isLatest = this.#watch();
      const take = (answer: T) => this.#take(id, answer, isLatest());
      const answer = state === 'CANCELLED' ? this.#cancel(id, body, take) : this.#confirm(id, body, take);
      return answer.pipe(tap({ error: (failure) => this.#holds(id) && this.#holder?.setError(failure) }));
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

  /** Only a record with this id is an answer. */
  #read(id: string): Observable<T> {
    return (this.steps.read?.(id) ?? throwError(unexpected)).pipe(
      tap((record) => {
        if (record.id !== id) throw unexpected();
      }),
    );
  }

  /** Reads what became of a confirmation. A failed read and a pending record both leave the outcome unknown. */
  #lookUp(id: string, take: (record: T) => T): Observable<T> {
    return this.#read(id).pipe(
      catchError(() => throwError(() => this.#unknown(id, take))),
      tap((record) => {
        if (stageOf(record) === 'pending') throw this.#unknown(id, take);
      }),
    );
  }

  #unknown(id: string, take: (record: T) => T): UnknownOutcome<T> {
    const { read, hasHistory } = this.steps;
    const text = hasHistory && 'common.outcome_unknown.history';
    return new UnknownOutcome(read && (() => this.#lookUp(id, take).pipe(map(take))), text);
  }

  /** The change was accepted, so its answer stands if the read fails or shows an older state. */
  #readBack(id: string, answer: T): Observable<T> {
    if (!this.steps.readsBack || stageOf(answer) === 'failed') return of(answer);
    return this.#read(id).pipe(
      map((read) => (stageOf(read) === stageOf(answer) || ['done', 'failed'].includes(stageOf(read)) ? read : answer)),
      catchError(() => of(answer)),
    );
  }

  /** For the confirmation itself and for each round of a call. */
  #confirm(id: string, body: T, take: (record: T) => T): Observable<T> {
    const { change, failedIsAnswer } = this.steps;
    const isRound = body.state !== 'SUCCESS';
    const needsMore = ({ state, validationType }: T) => state === 'MFA' || validationType === 'IVR';
    const isClear = (answer: T) =>
      isTransaction(answer) && (answer.id ?? id) === id && (isRound || needsMore(answer) || !['open', 'pending'].includes(stageOf(answer)));

    const afterLoss = (failure: unknown) =>
      this.#lookUp(id, take).pipe(
        tap((record) => {
          const stage = stageOf(record);
          // The read may have overtaken the confirmation, so an open record doesn't prove a refusal.
          if (stage === 'open' && mayStillExecute(failure)) throw this.#unknown(id, take);
          const gotThrough = stage === 'done' || (stage === 'called' && !isRound) || (stage === 'failed' && failedIsAnswer);
          if (!gotThrough) throw asRefusal(failure);
        }),
      );

    return change(id, body).pipe(
      switchMap((answer) => (isClear(answer) ? this.#readBack(id, answer) : afterLoss(unexpected()))),
      catchError((failure: unknown) => {
        // Some browsers repeat a request when the connection breaks; the repeat gets 409, since the transaction is finished.
        if (isAnswerLost(failure) || hasStatus(failure, 409)) return afterLoss(failure);
        throw failure;
      }),
      map((answer) => {
        const { state } = answer;
        if (state === 'CANCELLED' || (state === 'FAILED' && !failedIsAnswer)) throw Object.assign(unexpected(), { state });
        return take(answer);
      }),
    );
  }

  #cancel(id: string, body: T, take: (record: T) => T): Observable<T> {
    return this.steps.change(id, body).pipe(
      switchMap((answer) => this.#readBack(id, answer)),
      catchError((failure: unknown) => {
        if (!hasStatus(failure, 409) || !this.steps.read) throw failure;
        // It may be finished because it was executed.
        return this.#lookUp(id, take).pipe(
          tap((record) => {
            const stage = stageOf(record);
            if (stage === 'open' || stage === 'called') throw failure;
            if (stage !== 'done') return;
            const executed = take(record);
            throw new AlreadyExecuted(() => executed);
          }),
        );
      }),
      map((answer) => this.#parse(answer)),
      tap((answer) => !this.steps.keepsOnCancel && answer.id === id && this.#holds(id) && this.#holder?.set(answer)),
    );
  }

  /** Stores the confirmed record for the summary, even if a failed renewal emptied the holder, unless a newer transaction was created. */
  #take(id: string, answer: T, isLatest: boolean): T {
    const record = this.#parse(answer);
    // The answer may leave it out, and the receipt is asked for by it.
    record.id ??= id;
    if (isLatest || this.#holds(id)) this.#holder?.set(record);
    if (stageOf(record) === 'done') this.steps.confirmed?.(record);
    return record;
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
            // The caller has unsubscribed, so the failure goes to the error handler.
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
