import { HttpClient, type HttpErrorResponse, HttpHeaders, type HttpResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { ownFailure, unexpected } from '@framework/core/state/failures';
import { catchError, from, map, mergeMap, type Observable, throwError } from 'rxjs';
import type { ApiRequest } from './request';
import { ConnectionResponse } from './response';

/** Sends one request and answers with what came back; a failed call fails with a response whose `isError` is set. */
@Injectable({ providedIn: 'root', useFactory: () => inject(HttpClientDriver) })
export abstract class ConnectionDriver {
  abstract request(request: ApiRequest): Observable<ConnectionResponse>;
}

@Injectable({ providedIn: 'root' })
export class HttpClientDriver extends ConnectionDriver {
  readonly #http = inject(HttpClient);

  request(request: ApiRequest): Observable<ConnectionResponse> {
    if (!request.method) throw new Error('Request method is undefined');
    const { headers, responseType, withCredentials } = request;
    return this.#http
      .request(request.method, request.url, {
        body: headers['Content-Type'] === 'application/x-www-form-urlencoded' ? asForm(request.body) : request.body,
        headers: new HttpHeaders(Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]))),
        params: Object.fromEntries(Object.entries(request.query ?? {}).filter(([, value]) => value !== '')),
        // The three kinds share one call; the typed forms of the client ask for a literal.
        responseType: responseType as 'json',
        withCredentials,
        observe: 'response',
      })
      .pipe(
        map((answer) => this.#received(request, answer, answer.body)),
        catchError((failure: HttpErrorResponse) => this.#failed(request, failure)),
      );
  }

  createResponse(request: ApiRequest) {
    return new ConnectionResponse(request);
  }

  #received(request: ApiRequest, answer: HttpResponse<unknown> | HttpErrorResponse, body: unknown) {
    const response = this.createResponse(request);
    response.isError = !answer.ok;
    response.status = answer.status;
    // eslint-disable-next-line @typescript-eslint/no-deprecated -- empty over HTTP/2, but a response passes on what there is
    response.statusText = answer.statusText;
    response.headers = Object.fromEntries(answer.headers.keys().map((name) => [name.toLowerCase(), answer.headers.get(name) ?? '']));
    if (request.responseType === 'text') response.text = String(body ?? '');
    else if (request.responseType !== 'blob') response.json = body;
    else if (answer.ok) response.bytes = body as Blob;
    return response;
  }

  #failed(request: ApiRequest, failure: HttpErrorResponse): Observable<never> {
    // For a body that isn't JSON, such as a Wi-Fi portal's page, `error` is the browser's parse error, which no customer should read.
    const heard: unknown = failure.error instanceof Error ? unexpected().json : failure.error;
    const said = failure.status ? heard : ownFailure('common.no_connection').json;
    const response = this.#received(request, failure, said);
    if (request.responseType !== 'blob' || failure.status === 304) return throwError(() => response);
    if (!(failure.error instanceof Blob)) return throwError(() => failure);
    // The server says why a file can't be had in JSON, which arrives as the bytes of a file.
    return from(failure.error.text()).pipe(
      catchError(() => throwError(() => failure)),
      mergeMap((text) => {
        response.json = parsed(text);
        return throwError(() => response);
      }),
    );
  }
}

const asForm = (body: unknown) => new URLSearchParams(Object.entries(body ?? {}).map(([name, value]) => [name, String(value)])).toString();

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}
