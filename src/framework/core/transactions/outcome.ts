import { ownFailure } from '@framework/core/state/failures';
import type { TextKey } from '@framework/i18n/text-key';
import { catchError, defer, type Observable, of, switchMap, tap, throwError } from 'rxjs';

/** What a record says about how far its transaction has come. */
export interface Progress {
  readonly id?: string;
  readonly state?: string;
  /** With "IVR" the bank calls the customer, and `ivrStatus` says how the call went. */
  readonly validationType?: string;
  readonly ivrStatus?: string | null;
  /** The bank's reference, which only an executed transaction has. Not every kind gets one. */
  readonly journalId?: string;
}

/** `open`: it waits for the customer. `called`: for the bank's call. `pending`: the bank is still at work on it. */
export type Stage = 'open' | 'called' | 'pending' | 'done' | 'failed' | 'cancelled';

export function stageOf({ state, validationType, ivrStatus, journalId }: Progress): Stage {
  if (state === 'FAILED') return 'failed';
  if (state === 'CANCELLED') return 'cancelled';
  if (state === 'SUCCESS' || ivrStatus === 'CONFIRMED') return 'done';
  if (state === 'INITIATE' || state === 'MFA' || state === 'READY') return 'open';
  if (validationType === 'IVR') return 'called';
  // Accepted for later, as on a day when the other bank is closed. Noughts are no reference.
  return state === 'PENDING' && /[^0\s]/.test(journalId ?? '') ? 'done' : 'pending';
}

/** The bank may have executed the transaction. A customer who is told that it failed would pay twice. */
export class UnknownOutcome<T = unknown> {
  readonly json;

  /**
   * `lookUp` reads the transaction again, if there is one to read. It fails while the outcome is still unknown. The text says how
   * the customer learns what became of it.
   */
  constructor(
    readonly lookUp?: () => Observable<T>,
    text: TextKey = lookUp ? 'common.outcome_unknown.next_tap' : 'common.outcome_unknown.next_visit',
  ) {
    this.json = ownFailure(text).json;
  }
}

/** A cancellation came too late: the transaction is executed. */
export class AlreadyExecuted<T = unknown> {
  readonly json = ownFailure('common.already_executed').json;

  /** A function, because failures are logged and records hold the customer's data. */
  constructor(readonly record: () => T) {}
}

const refusals = new WeakSet<object>();

/** Marks a failure after which the transaction was read and found not to be executed. */
export function asRefusal(failure: unknown): unknown {
  if (failure instanceof Object) refusals.add(failure);
  return failure;
}

/**
 * The bank may still be working on the request: it timed out, the connection broke, or a gateway answered.
 * Of the server errors, only a 500 with a message is taken for the bank's own, final answer.
 */
export function mayStillExecute(failure: unknown): boolean {
  const { name, status = -1, json } = (failure ?? {}) as { name?: string; status?: number; json?: { message?: unknown } | null };
  return name === 'TimeoutError' || status === 0 || status === 408 || status > 500 || (status === 500 && !json?.message);
}

/** The server may have done what it was asked, and only its answer was lost or broken. A broken one fails with status 200, or is no list. */
export function isAnswerLost(failure: unknown): boolean {
  if (!(failure instanceof Object) || refusals.has(failure)) return false;
  const { status = -1 } = failure as { status?: number };
  return mayStillExecute(failure) || status === 200 || status === 500 || failure instanceof TypeError;
}

/** The phone knew that it was offline, so the server has heard nothing. A lost answer has the same words, but a status. */
export function nothingSent(failure: unknown): boolean {
  const { status, json } = (failure ?? {}) as { status?: number; json?: { messageToTranslate?: unknown } | null };
  return status === undefined && json?.messageToTranslate === 'common.no_connection';
}

/**
 * The server hasn't answered, not even with a refusal: there is no reason to give, and it can be asked again. A phone that knows it is
 * offline sends nothing at all, so no answer can be lost.
 */
export function saidNothing(failure: unknown): boolean {
  const { message, code, nativeCode, messageToTranslate } = (failure as { json?: Record<string, unknown> | null } | null)?.json ?? {};
  return messageToTranslate === 'common.no_connection' || (isAnswerLost(failure) && !(message ?? code ?? nativeCode));
}

/**
 * A change that is no transaction, such as a new limit. If its answer is lost, `lookUp` reads the bank's data and answers what was
 * changed, or nothing: then the failure stands. If the reading fails too, the outcome is unknown, and the next call reads before it
 * sends anything.
 */
export function lookedUpChange<Q, A>(send: (change: Q) => Observable<A>, lookUp: (change: Q) => Observable<A | undefined>) {
  let isUnknown = false;
  return (change: Q): Observable<A> => {
    const found = defer(() => lookUp(change)).pipe(
      tap({ next: () => (isUnknown = false), error: () => (isUnknown = true) }),
      catchError(() => throwError(() => new UnknownOutcome(undefined, 'common.outcome_unknown.next_tap'))),
    );
    const sent = defer(() => send(change)).pipe(
      catchError((failure: unknown) => {
        if (!isAnswerLost(failure)) throw failure;
        return found.pipe(switchMap((changed) => (changed === undefined ? throwError(() => failure) : of(changed))));
      }),
    );
    return defer(() => (isUnknown ? found.pipe(switchMap((changed) => (changed === undefined ? sent : of(changed)))) : sent));
  };
}
