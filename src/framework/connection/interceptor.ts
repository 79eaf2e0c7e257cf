import { type Observable, of } from 'rxjs';
import type { ApiRequest } from './request';
import type { ConnectionResponse } from './response';

/** A hook runs only if its `shouldIntercept…` answers true. Hooks change copies, never what they were given. */
export abstract class Interceptor {
  /** The higher, the earlier in every stage. */
  constructor(readonly priority: number) {}

  request(request: ApiRequest): Observable<ApiRequest> {
    return of(request);
  }
  response(response: ConnectionResponse): Observable<ConnectionResponse> {
    return of(response);
  }
  /** A failure whose `isError` it clears goes on as an answer. */
  error(response: ConnectionResponse): Observable<ConnectionResponse> {
    return of(response);
  }
  /** The call has ended: answered, failed or given up. */
  finalize(_request: ApiRequest): void {
    return;
  }

  shouldInterceptRequest(_request: ApiRequest): boolean {
    return false;
  }
  /** For requests with retries. They need the same headers and the same encryption. */
  shouldInterceptRequestRetry(request: ApiRequest): boolean {
    return this.shouldInterceptRequest(request);
  }
  shouldInterceptResponse(_response: ConnectionResponse): boolean {
    return false;
  }
  shouldInterceptError(_response: ConnectionResponse): boolean {
    return false;
  }
  shouldInterceptFinalize(_request: ApiRequest): boolean {
    return false;
  }
}
