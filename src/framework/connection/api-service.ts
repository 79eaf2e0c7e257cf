import { inject } from '@angular/core';
import { type AnyModel, make, ModelBase, type ModelType } from '@framework/models/model';
import { map, type Observable, retry } from 'rxjs';
import { API_CONFIG } from './api-config';
import { Connection } from './connection';
import { getPagination, type PagedResult } from './pagination';
import { ApiRequest, type RequestMethod, type Scalar } from './request';
import type { ConnectionResponse } from './response';

/** What an operation makes of the response. A record's class alone stands for one such record. */
export interface Answer<T> {
  readonly of?: AnyModel;
  readonly read: (response: ConnectionResponse) => T;
  readonly as?: 'page' | 'file' | 'response';
}
type Ans = AnyModel | Answer<unknown>;
type Parsed<A> = A extends Answer<infer T> ? T : A extends new (json?: never) => infer T ? T : never;
interface Whole extends Answer<Record<string, unknown>> {
  readonly as: 'response';
}
type Plain<A> = A extends Whole ? ConnectionResponse<Parsed<A>> : Parsed<A>;

const answerOf = (answer: Ans): Answer<unknown> =>
  typeof answer === 'function' ? { of: answer, read: ({ json }) => make(answer, json) } : answer;

/** A list of records. */
export const many = <T extends object>(of: ModelType<T>): Answer<T[]> => ({
  of,
  read({ json }) {
    if (!Array.isArray(json)) throw new TypeError(`The bank answered no list of ${of.modelName}.`);
    return json.map((one) => make(of, one) as T);
  },
});
/** One page of a list, from which the others can be loaded. */
export const paged = <A extends Ans>(items: A): Answer<PagedResult<Parsed<A>>> =>
  ({ ...answerOf(items), as: 'page' }) as Answer<unknown> as Answer<PagedResult<Parsed<A>>>;
/** The JSON as it came. */
export const raw: Answer<unknown> = { read: ({ json }) => json };
export const file: Answer<Blob> = { read: ({ bytes }) => bytes as Blob, as: 'file' };
/** Both forms answer the whole response. */
export const whole: Whole = { read: ({ json }) => ({ ...(json as object) }), as: 'response' };
/** A body of form fields, as the caller gives them. */
export const form = null as unknown as ModelType<Readonly<Record<string, Scalar>>>;

interface Options {
  /** null leaves it to the browser. */
  readonly contentType?: string | null;
  /** For the pages after the first, where theirs differs. */
  readonly nextContentType?: string | null;
  /** Reads, although it sends a body. */
  readonly override?: 'GET';
  /** How often it is sent again after failures. */
  readonly retries?: number;
  /** The record by whose name fields of the body are encrypted, where that isn't the body's own. */
  readonly requestModel?: AnyModel;
  readonly query?: readonly string[];
  /** Sent with every call. */
  readonly fixedQuery?: Readonly<Record<string, Scalar>>;
  /** Raises no loader. */
  readonly silent?: true;
}
export interface Operation<P extends string, B, A, O> extends Options {
  readonly method: RequestMethod;
  readonly path: P;
  readonly answer: A;
  readonly bodyModel?: AnyModel | null;
  /** Types only. */
  readonly body?: B;
  readonly options?: O;
}

/** What a call may bring, whatever the operation. */
export interface ApiCallOptions {
  readonly headers?: Readonly<Record<string, Scalar | undefined>>;
  readonly params?: Readonly<Record<string, Scalar>>;
  readonly query?: Readonly<Record<string, Scalar | readonly Scalar[] | undefined>>;
  readonly body?: object;
  /** This call raises no loader, whose shield would swallow the tap that left a field and so started the call. */
  readonly silent?: boolean;
}
type PathParams<P extends string> = P extends `${string}{{${infer N}}}${infer Rest}` ? N | PathParams<Rest> : never;
type Query<O> = O extends { readonly query: readonly (infer K extends string)[] }
  ? [K] extends [never]
    ? ApiCallOptions['query']
    : { readonly [N in K]?: Scalar | readonly Scalar[] }
  : ApiCallOptions['query'];
type Call<P extends string, B, O> = Pick<ApiCallOptions, 'headers' | 'silent'> & { readonly query?: Query<O> } & ([PathParams<P>] extends [
    never,
  ]
    ? unknown
    : { readonly params: { readonly [K in PathParams<P>]: Scalar } }) &
  ([B] extends [never] ? unknown : { readonly body?: B });
type Args<P extends string, B, O> = [PathParams<P>] extends [never] ? [call?: Call<P, B, O>] : [call: Call<P, B, O>];
type Service<T> = {
  readonly [K in keyof T]: T[K] extends Operation<infer P, infer B, infer A, infer O>
    ? (...args: Args<P, B, O>) => Observable<Plain<A>>
    : never;
} & {
  readonly [K in keyof T as `${K & string}$Response`]: T[K] extends Operation<infer P, infer B, infer A, infer O>
    ? (...args: Args<P, B, O>) => Observable<ConnectionResponse<Parsed<A>>>
    : never;
};

const reads =
  (method: RequestMethod) =>
  <const P extends string, A extends Ans, const O extends Options = object>(
    path: P,
    answer: A,
    options?: O,
  ): Operation<P, never, A, O> => ({ method, path, answer, ...options });
const sends =
  (method: RequestMethod) =>
  <const P extends string, A extends Ans, B extends object = never, const O extends Options = object>(
    path: P,
    body: ModelType<B> | null,
    answer: A,
    options?: O,
  ): Operation<P, B, A, O> => ({ method, path, bodyModel: body, answer, ...options });
export const get = reads('GET');
export const remove = sends('DELETE');
export const post = sends('POST');
export const put = sends('PUT');
export const patch = sends('PATCH');

type Family<N extends string, P extends string, M extends object, R> = Record<`post${N}`, Operation<P, M, ModelType<M>, object>> &
  Record<`get${N}ById`, Operation<`${P}/{{id}}`, never, ModelType<M>, object>> &
  Record<`patch${N}ById`, Operation<`${P}/{{id}}`, M, ModelType<M>, object>> &
  Record<`get${N}Alive`, Operation<`${P}/alive`, never, Answer<M[]>, object>> &
  Record<`get${N}PdfById`, Operation<`${P}/{{id}}/pdf`, never, R, object>>;

/** What can be done with one kind of transaction: create, read, confirm or cancel, list those under way, get the receipt. */
export const transaction = <const N extends string, const P extends string, M extends object, R extends Answer<unknown>>(
  name: N,
  path: P,
  type: ModelType<M>,
  receipt: R,
) =>
  ({
    [`post${name}`]: post(path, type, type),
    [`get${name}ById`]: get(`${path}/{{id}}`, type),
    [`patch${name}ById`]: patch(`${path}/{{id}}`, type, type),
    [`get${name}Alive`]: get(`${path}/alive`, many(type)),
    [`get${name}PdfById`]: get(`${path}/{{id}}/pdf`, receipt),
  }) as Family<N, P, M, R>;

const JSON_TYPE = 'application/json;charset=UTF-8';

type Line = Operation<string, unknown, Ans, unknown>;

function requestFor(line: Line, call: ApiCallOptions, prefix: string, nextPage: boolean) {
  const { contentType = JSON_TYPE, nextContentType = contentType, requestModel = line.bodyModel } = line;
  const type = nextPage ? nextContentType : contentType;
  const { body } = call;
  const answer = answerOf(line.answer);
  return new ApiRequest({
    method: nextPage ? 'GET' : line.method,
    url: prefix + line.path,
    headersType: 'default',
    headersExtra: {
      ...(call.headers as Record<string, Scalar>),
      ...(type && { 'Content-Type': type }),
      ...(line.override && !nextPage && { 'X-HTTP-Method-Override': line.override }),
    },
    params: call.params ?? {},
    query: { ...line.fixedQuery, ...(call.query as Record<string, Scalar>) },
    ...(body && !nextPage && { body: body instanceof ModelBase ? body.json() : body }),
    responseType: answer.as === 'file' ? 'blob' : 'json',
    silent: call.silent ?? line.silent ?? false,
    requestModelName: requestModel?.modelName,
    responseModelName: answer.of?.modelName,
  });
}

/**
 * A service from its table of operations. Each line gives `x()`, which answers what the operation is for, and
 * `x$Response()`, which answers the whole response with that in `jsonParsed`.
 */
export function apiService<const T extends Record<string, Line>>(table: T): new () => Service<T> {
  class Base {
    readonly connection = inject(Connection);
    readonly config = inject(API_CONFIG);

    send(line: Line, call: ApiCallOptions = {}, nextPage = false): Observable<ConnectionResponse> {
      const { read, as } = answerOf(line.answer);
      const sent = this.connection.request(requestFor(line, call, this.config.prefix, nextPage)).pipe(
        map((response) => {
          const answer = read(response);
          response.jsonParsed =
            as === 'page'
              ? getPagination(response, answer, (query) => this.next(line, { params: call.params, query, silent: true }))
              : answer;
          return response;
        }),
      );
      return line.retries ? sent.pipe(retry(line.retries)) : sent;
    }

    next(line: Line, call: ApiCallOptions) {
      return this.send(line, call, true).pipe(map((response) => response.jsonParsed as PagedResult));
    }
  }
  for (const [name, line] of Object.entries(table)) {
    Object.assign(Base.prototype, {
      [`${name}$Response`](this: Base, call?: ApiCallOptions) {
        return this.send(line, call);
      },
      [name](this: Base, call?: ApiCallOptions) {
        const sent = this.send(line, call);
        return answerOf(line.answer).as === 'response' ? sent : sent.pipe(map((response) => response.jsonParsed));
      },
    });
  }
  return Base as unknown as new () => Service<T>;
}
