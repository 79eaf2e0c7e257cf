/*
 * Runs each request through ordered interceptor hooks, then a driver, then hooks again on the way
 * back. `request` picks the request hooks when it is called, but nothing is sent before a
 * subscription. From there request hooks, `doRequest` and response hooks follow one another. A
 * failure that is a ConnectionResponse passes the error hooks, which may turn it into an answer,
 * and finalize hooks run however the call ends. Calls under way share one subject, through which
 * `drop` ends them.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, concatMap, defer, filter, finalize, map, type Observable, of, Subject, takeUntil, throwError, timeout } from 'rxjs';
import { ConnectionDriver } from './driver';
import type { Interceptor } from './interceptor';
import type { ApiRequest } from './request';
import { ConnectionResponse } from './response';
import { SessionEnd } from './session-end';

/**
 * Each step starts with what the step before it emitted; with no steps, `first` comes out
 * unchanged.
 */
const inTurn = <T>(steps: readonly ((value: T) => Observable<T>)[], first: T) =>
  steps.reduce((stream, step) => stream.pipe(concatMap(step)), of(first));

/** Every call to the bank goes through here: requests and answers pass all registered interceptors. */
@Injectable({
  providedIn: 'root',
  useFactory: () => {
    const connection = new DriverConnection(inject(ConnectionDriver));
    // Tested on the address the caller gave: a call to /private/v1/ ends with the session, one to
    // /public/v1/applications runs on.
    inject(SessionEnd).subscribe(() => connection.drop(({ url }) => /\/(private|auth)\/v\d/.test(url)));
    return connection;
  },
})
export abstract class Connection {
  /** Kept for callers; requests don't take them. */
  headers: Record<string, string> = {};
  readonly interceptorGroups: { group: string; interceptors: Interceptor[] }[] = [{ group: 'main', interceptors: [] }];
  readonly #dropped = new Subject<(request: ApiRequest) => boolean>();

  abstract doRequest(request: ApiRequest): Observable<ConnectionResponse>;

  get interceptors(): readonly Interceptor[] {
    return this.interceptorGroups
      .flatMap(({ interceptors }) => interceptors)
      .sort((a, b) => {
        // A tie is only logged: the sort is stable, so equal priorities keep their order of
        // registration within a group.
        if (a.priority === b.priority) {
          console.debug(`Two interceptors registered with the same priority(${a.priority}): ${a.constructor.name} / ${b.constructor.name}`);
        }
        return b.priority - a.priority;
      });
  }

  registerInterceptors(interceptors: readonly Interceptor[], group = 'main') {
    // An unknown group name falls back to the first group; no new group is made.
    const named = this.interceptorGroups.find((g) => g.group === group) ?? this.interceptorGroups[0];
    named.interceptors.push(...interceptors);
  }

  /** Sends with each subscription, and delivers one answer or one failure. */
  request(request: ApiRequest): Observable<ConnectionResponse> {
    const original = request.clone();
    // Cloned again for each subscription, so a retry starts without the changes that hooks made in
    // the previous attempt.
    const work = request.clone();
    const first = this.interceptors.filter((i) =>
      original.retries > 0 ? i.shouldInterceptRequestRetry(original.clone()) : i.shouldInterceptRequest(original.clone()),
    );
    return defer(() => {
      const sending = Symbol();
      return inTurn(
        first.map((i) => (r: ApiRequest) => i.request(r)),
        Object.assign(work.clone(), { sending }),
      ).pipe(
        concatMap((ready) => {
          const answer = this.doRequest(ready);
          // A timeout raises the TimeoutError of rxjs, not a ConnectionResponse, so it bypasses
          // the error hooks but still reaches finalize.
          return ready.timeout > 0 ? answer.pipe(timeout({ first: ready.timeout })) : answer;
        }),
        concatMap((answer) => {
          const hooks = this.interceptors.filter((i) => i.shouldInterceptResponse(answer.clone()));
          return inTurn(
            hooks.map((i) => (r: ConnectionResponse) => i.response(r)),
            answer,
          );
        }),
        catchError((failure: unknown) => (failure instanceof ConnectionResponse ? this.#failed(failure) : throwError(() => failure))),
        takeUntil(this.#dropped.pipe(filter((concerns) => concerns(original)))),
        finalize(() => {
          // Made from `original`, so finalize hooks see the request as the caller gave it, with
          // the same `sending` symbol that the request hooks received.
          const ended = Object.assign(original.clone(), { sending });
          for (const i of this.interceptors) if (i.shouldInterceptFinalize(ended.clone())) i.finalize(ended.clone());
        }),
      );
    });
  }

  #failed(failure: ConnectionResponse) {
    const hooks = this.interceptors.filter((i) => i.shouldInterceptError(failure.clone()));
    return inTurn(
      hooks.map((i) => (r: ConnectionResponse) => i.error(r)),
      failure,
    ).pipe(
      map((last) => {
        // Thrown behind the catchError that led here, so the error hooks don't run a second time.
        if (last.isError) throw last;
        return last;
      }),
    );
  }

  /** Completes the matching calls under way at once, without an answer or a failure. */
  drop(concerns: (request: ApiRequest) => boolean) {
    this.#dropped.next(concerns);
  }

  stream(_request: ApiRequest): never {
    throw new Error('Connection: stream method not implemented');
  }

  getHeader(name: string) {
    return this.headers[name] ?? '';
  }
  setHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  getHeaders() {
    return { ...this.headers };
  }
  setHeaders(headers: Readonly<Record<string, string>>) {
    this.headers = { ...headers };
  }
}

export class DriverConnection extends Connection {
  constructor(readonly driver: ConnectionDriver) {
    super();
  }
  doRequest(request: ApiRequest) {
    return this.driver.request(request);
  }
}
