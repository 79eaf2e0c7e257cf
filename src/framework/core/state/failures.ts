import { type ErrorHandler } from '@angular/core';
import { ConnectionResponse } from '@framework/connection/response';
import type { TextKey } from '@framework/i18n/text-key';
import { ModelBase } from '@framework/models/model';
import { EMPTY, type MonoTypeOperatorFunction, type Observable, tap } from 'rxjs';

const shown = new WeakSet<object>();

/** Called by a screen that shows a failure itself, so that the customer doesn't get a second notice of it. */
export function markAsShown(failure: unknown): void {
  if (failure instanceof Object) shown.add(failure);
}

export function isShown(failure: unknown): boolean {
  return failure instanceof Object && shown.has(failure);
}

/** Hands a failure that no caller waits for to the application's handler, after the screens had a chance to show it. */
export function raise(failure: unknown, handler: ErrorHandler): void {
  setTimeout(() => handler.handleError(failure));
}

/** The same in place of an answer that the caller can do without: `catchError((failure) => told(failure, errors))`. */
export function told(failure: unknown, handler: ErrorHandler): Observable<never> {
  raise(failure, handler);
  return EMPTY;
}

/** The same without a notice, for a picture beside words. */
export function logged(failure: unknown): Observable<never> {
  console.debug('Left out:', forLog(failure));
  return EMPTY;
}

/** A failure that the app finds by itself. It looks like one of the server, with the key of its text. */
export const ownFailure = (messageToTranslate: TextKey) => ({ json: { messageToTranslate } });

export const unexpected = () => ownFailure('common.error_message_unexpected');

/** `{}` and no content at all arrive as a record without a value. */
export const saysAnything = (answer: unknown) =>
  answer instanceof ModelBase ? Object.values(answer.json()).some((value) => value !== null && value !== '') : !!answer;

/**
 * An empty answer is no answer to a creation or an inquiry, and neither is one that lacks what was asked for. Both fail, so that no
 * page opens without its values: `inquiry.pipe(needs(({ dueAmount }) => dueAmount))`.
 */
export const needs = <T>(asked: (answer: T) => unknown = saysAnything): MonoTypeOperatorFunction<T> =>
  tap((answer) => {
    // The status says that the server has accepted the request, like that of an answer which can't be read.
    if (!asked(answer)) throw Object.assign(unexpected(), { status: 200 });
  });

export const hasStatus = (failure: unknown, status: number): failure is { status: number; json: unknown } =>
  failure instanceof Object && 'status' in failure && failure.status === status;

/** A call's answer as a promise. It stays open when the call ends without one, as calls do at a logout. */
export const answerTo = <T>(call: Observable<T>) =>
  new Promise<T>((resolve, reject) => {
    call.subscribe({ next: resolve, error: reject });
  });

/** What of a failure may be logged. A whole response has its tokens in it, and the request with all that the customer typed. */
export const forLog = (failure: unknown) => (failure instanceof ConnectionResponse ? `${failure.status}: ${failure.request.url}` : failure);
