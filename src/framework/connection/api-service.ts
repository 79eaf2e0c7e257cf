import { inject } from '@angular/core';
import { HttpClient } from '@angular/common/http';
import { map, type Observable } from 'rxjs';
import type { Model, ModelType } from '@framework/models/model';

type Scalar = string | number | boolean;
type PathParams<P extends string> = P extends `${string}{{${infer N}}}${infer Rest}` ? N | PathParams<Rest> : never;

/** What an operation answers: a record, a list of it, or something without a record. */
export interface Answer<T> {
  readonly of?: ModelType;
  readonly form: 'single' | 'list' | 'paged' | 'any' | 'bytes' | 'response';
  readonly value?: T;
}
type AnswerOf<A> = A extends Answer<infer T> ? T : A extends ModelType<infer T> ? T : never;
export const many = <T extends object>(of: ModelType<T>): Answer<T[]> => ({ of, form: 'list' });
export const paged = <A extends Ans>(of: A): Answer<AnswerOf<A>> => ({ of: typeof of === 'function' ? of : of.of, form: 'paged' });
export const raw: Answer<unknown> = { form: 'any' };
export const file: Answer<Blob> = { form: 'bytes' };
export const whole: Answer<ConnectionResponse<unknown>> = { form: 'response' };

export interface ConnectionResponse<T> {
  readonly status: number;
  readonly jsonParsed: T;
}

interface Options {
  readonly contentType?: string | null;
  readonly nextContentType?: string;
  readonly override?: 'GET';
  readonly retries?: number;
  readonly requestModel?: ModelType;
  readonly query?: readonly string[];
  readonly fixedQuery?: Readonly<Record<string, Scalar>>;
}
export interface Operation<P extends string, B, A, Q> extends Options {
  readonly method: string;
  readonly path: P;
  readonly answer: A;
  readonly body?: B;
  readonly q?: Q;
}
export interface Call {
  readonly headers?: Readonly<Record<string, Scalar>>;
}
type Query<O> = O extends { readonly query: readonly (infer K extends string)[] }
  ? { readonly [N in K]?: Scalar | readonly Scalar[] }
  : Readonly<Record<string, Scalar>>;
type Needs<P extends string, B, Q> = Call & { readonly query?: Query<Q> } & ([PathParams<P>] extends [never]
    ? unknown
    : { readonly params: { readonly [K in PathParams<P>]: Scalar } }) &
  ([B] extends [never] ? unknown : { readonly body?: B });
type Args<P extends string, B, Q> = [PathParams<P>] extends [never] ? [call?: Needs<P, B, Q>] : [call: Needs<P, B, Q>];
type Service<T> = {
  readonly [K in keyof T]: T[K] extends Operation<infer P, infer B, infer A, infer Q>
    ? (...args: Args<P, B, Q>) => Observable<AnswerOf<A>>
    : never;
} & {
  readonly [K in keyof T as `${K & string}$Response`]: T[K] extends Operation<infer P, infer B, infer A, infer Q>
    ? (...args: Args<P, B, Q>) => Observable<ConnectionResponse<AnswerOf<A>>>
    : never;
};

type Ans = ModelType | Answer<unknown>;
const reads =
  (method: string) =>
  <const P extends string, A extends Ans, const O extends Options = object>(path: P, answer: A, options?: O): Operation<P, never, A, O> =>
    ({ method, path, answer, ...options }) as Operation<P, never, A, O>;
const sends =
  (method: string) =>
  <const P extends string, B extends object, A extends Ans, const O extends Options = object>(
    path: P,
    _body: ModelType<B> | null,
    answer: A,
    options?: O,
  ): Operation<P, B, A, O> =>
    ({ method, path, answer, ...options }) as Operation<P, B, A, O>;
export const get = reads('GET');
export const remove = sends('DELETE');
export const post = sends('POST');
export const put = sends('PUT');
export const patch = sends('PATCH');

export function apiService<const T extends Record<string, Operation<string, unknown, Ans, unknown>>>(table: T): new () => Service<T> {
  class Base {
    readonly http = inject(HttpClient);
  }
  for (const [name, line] of Object.entries(table)) {
    const send = function (this: Base, call: { params?: Record<string, Scalar>; body?: Model } = {}) {
      const path = line.path.replace(/{{(\w+)}}/g, (_, key: string) => encodeURIComponent(String(call.params?.[key])));
      return this.http.request(line.method, path, { body: call.body?.json() }).pipe(
        map((json) => {
          const answer = line.answer as Answer<unknown>;
          const Type = typeof line.answer === 'function' ? line.answer : answer.of;
          return { status: 200, jsonParsed: !Type ? json : Array.isArray(json) ? json.map((j: object) => new Type(j)) : new Type(json) };
        }),
      );
    };
    Object.defineProperty(Base.prototype, `${name}$Response`, { value: send });
    Object.defineProperty(Base.prototype, name, {
      value(this: Base, call?: object) {
        return send.call(this, call).pipe(map((r) => r.jsonParsed));
      },
    });
  }
  return Base as unknown as new () => Service<T>;
}
