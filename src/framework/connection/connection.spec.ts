import { TestBed } from '@angular/core/testing';
import { type Observable, of, Subject, throwError } from 'rxjs';
import { Connection, DriverConnection } from './connection';
import { ConnectionDriver } from './driver';
import { Interceptor } from './interceptor';
import { ApiRequest } from './request';
import { ConnectionResponse } from './response';
import { SessionEnd } from './session-end';

const road: string[] = [];
class Writes extends Interceptor {
  constructor(
    readonly name: string,
    priority: number,
  ) {
    super(priority);
  }
  override request(request: ApiRequest) {
    road.push(`${this.name} request`);
    const copy = request.clone();
    copy.headersExtra = { ...copy.headersExtra, [this.name]: 1 };
    return of(copy);
  }
  override response(response: ConnectionResponse) {
    road.push(`${this.name} response`);
    return of(response);
  }
  override error(response: ConnectionResponse) {
    road.push(`${this.name} error`);
    return of(response);
  }
  override finalize() {
    road.push(`${this.name} end`);
  }
  override shouldInterceptRequest = () => true;
  override shouldInterceptResponse = () => true;
  override shouldInterceptError = () => true;
  override shouldInterceptFinalize = () => true;
}

function connection(answer: (request: ApiRequest) => Observable<ConnectionResponse>): Connection {
  const made = new DriverConnection({ request: answer });
  made.registerInterceptors([new Writes('low', 1), new Writes('high', 2)], 'no such group');
  return made;
}
const answered = (request: ApiRequest) => of(new ConnectionResponse(request));
const refused = (request: ApiRequest) => throwError(() => Object.assign(new ConnectionResponse(request), { isError: true, status: 500 }));

describe('the connection', () => {
  beforeEach(() => road.splice(0));

  it.each([
    ['an answer', answered, ['high request', 'low request', 'high response', 'low response', 'high end', 'low end']],
    ['a failure', refused, ['high request', 'low request', 'high error', 'low error', 'high end', 'low end']],
    ['a failure without response', () => throwError(() => 'cut'), ['high request', 'low request', 'high end', 'low end']],
  ])('runs the interceptors by priority around %s', (_, answer, expected) => {
    connection(answer)
      .request(new ApiRequest())
      .subscribe({ error: () => undefined });
    expect(road).toEqual(expected);
  });

  it('gives a request with retries the same hooks, and leaves the caller’s request alone', () => {
    const request = new ApiRequest({ method: 'GET', retries: 1, headersExtra: { own: 1 } });
    let sent: ApiRequest | undefined;
    connection((r) => answered((sent = r)))
      .request(request)
      .subscribe();
    expect(sent?.headersExtra).toEqual({ own: 1, high: 1, low: 1 });
    expect(request.headersExtra).toEqual({ own: 1 });
  });

  it('ends a customer’s calls with the session, without value or failure, and no others', () => {
    const open = new Subject<ConnectionResponse>();
    TestBed.configureTestingModule({ providers: [{ provide: ConnectionDriver, useValue: { request: () => open } }] });
    const seen: string[] = [];
    for (const url of ['/private/v1/accounts', '/auth/v2/login/mfa', '/public/logout']) {
      TestBed.inject(Connection)
        .request(new ApiRequest({ url, method: 'GET' }))
        .subscribe({ next: () => seen.push(`${url} answered`), complete: () => seen.push(`${url} ended`) });
    }
    TestBed.inject(SessionEnd).next();
    open.next(new ConnectionResponse(new ApiRequest()));
    expect(seen).toEqual(['/private/v1/accounts ended', '/auth/v2/login/mfa ended', '/public/logout answered']);
  });

  it('gives up after the time limit', () => {
    vi.useFakeTimers();
    const failed = vi.fn();
    connection(() => new Subject<ConnectionResponse>())
      .request(new ApiRequest({ method: 'GET', timeout: 50 }))
      .subscribe({ error: failed });
    vi.advanceTimersByTime(51);
    vi.useRealTimers();
    expect(failed).toHaveBeenCalledOnce();
    expect(road).toContain('low end');
  });
});

describe('a request', () => {
  it('fills the path, once and as one segment each', () => {
    const request = new ApiRequest({ url: '/a/{{id}}/b/{{id}}/{{other}}', params: { id: 'x/{{other}} %' } });
    expect(request.url).toBe('/a/x%2F%7B%7Bother%7D%7D%20%25/b/x%2F%7B%7Bother%7D%7D%20%25/{{other}}');
    expect(request.clone().url).toBe(request.url);
  });

  it('refuses what it can’t send and drops what can’t travel', () => {
    expect(() => new ApiRequest({ method: 'get' as 'GET' })).toThrow('get is not a valid method for Request');
    expect(() => new ApiRequest({ body: [] as never })).toThrow('Request body must be an Object');
    const query = { ids: [1, 'a'], bad: [1, {}], empty: [], none: undefined } as never;
    expect(new ApiRequest({ query }).query).toEqual({ ids: [1, 'a'], empty: [] });
  });
});
