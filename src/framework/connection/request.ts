import { kindOf } from '@framework/models/model';

export type Scalar = string | number | boolean;
export type RequestMethod = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH' | 'HEAD';
const methods: readonly string[] = ['GET', 'POST', 'PUT', 'DELETE', 'PATCH', 'HEAD'] satisfies RequestMethod[];

/** Headers that a request takes by the name of its template. */
export const headersTemplates: Record<string, Readonly<Record<string, string>>> = {};

/** What a copy takes over as it is. */
const carried = [
  'cache',
  'responseType',
  'withCredentials',
  'timeout',
  'retries',
  'silent',
  'requestModelName',
  'responseModelName',
  'sending',
] as const;
export type RequestOptions = Partial<
  Pick<RequestBase, (typeof carried)[number] | 'url' | 'method' | 'headersType' | 'headersExtra' | 'params' | 'query' | 'body'>
>;

const isScalar = (v: unknown): v is Scalar => ['string', 'number', 'boolean'].includes(typeof v);
const isRecord = (v: unknown): v is Record<string, unknown> => kindOf(v) === 'object';
const isText = (v: unknown): v is string => typeof v === 'string';

function demand(passes: boolean, message: string) {
  if (!passes) throw new TypeError(message);
}
const only = <T>(record: object, keep: (v: unknown) => boolean) =>
  Object.fromEntries(Object.entries(record).filter(([, v]) => keep(v))) as Record<string, T>;
const travels = (v: unknown) => v === null || isScalar(v) || Array.isArray(v) || isRecord(v);

/** One level deep: what is nested stays shared. */
export function shallowCopy<T>(value: T): T {
  if (Array.isArray(value)) return [...value] as T;
  if (value instanceof Blob) return new Blob([value], { type: value.type }) as T;
  return isRecord(value) ? { ...value } : value;
}

/** All that describes a call. The stages between caller and server each work on a copy. */
export class RequestBase {
  #url = '';
  #method?: RequestMethod;
  #headersType = '';
  #headersExtra?: Record<string, Scalar>;
  #params?: Record<string, Scalar>;
  #query?: Record<string, Scalar | readonly Scalar[]>;
  #body?: unknown;

  cache = 'none';
  responseType: 'json' | 'blob' | 'text' = 'json';
  withCredentials = true;
  /** Milliseconds; 0 waits without limit. */
  timeout = 0;
  retries = 0;
  /** Raises no loader, e.g. for polling. */
  silent = false;
  /** The records by whose names fields of the body and of the answer are encrypted. */
  requestModelName?: string;
  responseModelName?: string;
  /** Identifies one subscription across all copies of its request, so that the loader counts it once. */
  sending?: symbol;

  constructor(readonly options: RequestOptions = { url: '', method: 'GET', headersType: 'default' }) {
    Object.assign(this, options);
  }

  /** Each value fills its place in the path as one segment. */
  get url(): string {
    return Object.entries(this.#params ?? {}).reduce(
      (url, [name, value]) => url.replaceAll(`{{${name}}}`, () => encodeURIComponent(value)),
      this.#url,
    );
  }
  set url(url: string) {
    demand(isText(url), 'Request URL must be a string');
    this.#url = url;
  }

  get method(): RequestMethod | undefined {
    return this.#method;
  }
  set method(method: RequestMethod | undefined) {
    demand(isText(method), 'Request method must be a string');
    demand(methods.includes(method as string), `${method} is not a valid method for Request`);
    this.#method = method;
  }

  get headersType(): string {
    return this.#headersType;
  }
  set headersType(name: string) {
    demand(isText(name), 'Request headersType must be a string');
    this.#headersType = name;
  }

  get headersExtra(): Record<string, Scalar> | undefined {
    return this.#headersExtra;
  }
  set headersExtra(headers: Readonly<Record<string, Scalar | undefined>> | undefined) {
    demand(isRecord(headers), 'Request extra headers must be an Object');
    this.#headersExtra = only(headers as object, isScalar);
  }

  get headers(): Record<string, Scalar> {
    return { ...headersTemplates[this.#headersType], ...this.#headersExtra };
  }

  get params(): Record<string, Scalar> | undefined {
    return this.#params;
  }
  set params(params: Readonly<Record<string, Scalar | undefined>> | undefined) {
    demand(isRecord(params), 'Request wildcard must be an Object');
    this.#params = only(params as object, isScalar);
  }

  get query(): Record<string, Scalar | readonly Scalar[]> | undefined {
    return this.#query;
  }
  set query(query: Readonly<Record<string, Scalar | readonly Scalar[] | undefined>> | undefined) {
    demand(isRecord(query), 'Request params must be an Object');
    this.#query = only(query as object, (v) => (Array.isArray(v) ? v.every(isScalar) : isScalar(v)));
  }

  get body(): unknown {
    return this.#body;
  }
  set body(body: unknown) {
    this.#body = isRecord(body) ? only(body, travels) : body;
  }

  clone(): this {
    const copy = new (this.constructor as new (options: RequestOptions) => this)({ ...this.options });
    copy.#url = this.#url;
    copy.#method = this.#method;
    copy.#headersType = this.#headersType;
    copy.headersExtra = { ...this.#headersExtra };
    copy.params = { ...this.#params };
    copy.query = Object.fromEntries(Object.entries(this.#query ?? {}).map(([name, value]) => [name, shallowCopy(value)]));
    if (this.#body !== undefined) copy.body = shallowCopy(this.#body);
    return Object.assign(copy, Object.fromEntries(carried.map((name) => [name, this[name]])));
  }

  /** Tells requests apart by address, method, headers, path values and body. */
  get hash(): string {
    const parts = [this.headers, this.#params, this.#body].flatMap((record) =>
      Object.entries((record ?? {}) as Record<string, unknown>).sort(([a], [b]) => (a < b ? -1 : 1)),
    );
    const text = ['url', this.url, 'method', this.#method ?? '', ...parts.flat()].map((v) => String(v ?? '')).join(':');
    let hash = 5381;
    for (let i = text.length - 1; i >= 0; i--) hash = Math.imul(hash, 33) ^ text.charCodeAt(i);
    return String(hash >>> 0);
  }
}

/** A request to the bank: its body is a record or a form. */
export class ApiRequest extends RequestBase {
  override get body(): Record<string, unknown> | FormData | undefined {
    return super.body as Record<string, unknown> | FormData | undefined;
  }
  override set body(body: Record<string, unknown> | FormData | undefined) {
    demand(body instanceof FormData || isRecord(body), 'Request body must be an Object');
    super.body = body;
  }
}
