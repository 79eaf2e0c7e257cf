import { type ApiRequest, shallowCopy } from './request';

/** What came back, from a successful call and from a failed one alike. */
export class ConnectionResponse<T = unknown> {
  /** 0 when no answer arrived. */
  status = 0;
  statusText = '';
  /** By lower-case name. */
  headers: Record<string, string> = {};
  isError = false;
  text = '';
  raw: unknown;
  xml: unknown;
  bytes?: Blob;
  /** The body; of a failed call what the server said about it. */
  json: unknown;
  /** What the operation makes of the body. */
  jsonParsed!: T;

  constructor(readonly request: ApiRequest) {}

  clone(): ConnectionResponse<T> {
    const { status, statusText, isError, text } = this;
    const copy = Object.assign(new ConnectionResponse<T>(this.request.clone()), { status, statusText, isError, text });
    for (const part of ['raw', 'xml', 'bytes', 'json', 'jsonParsed', 'headers'] as const) {
      Object.assign(copy, { [part]: shallowCopy(this[part] ?? {}) });
    }
    return copy;
  }

  setError({ error, status }: { error: unknown; status: number }) {
    this.json = { error };
    this.jsonParsed = { error } as T;
    this.status = status;
    this.isError = true;
  }
}
