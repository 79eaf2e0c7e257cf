import { constants, generateKeyPairSync, privateDecrypt, publicEncrypt } from 'node:crypto';
import { find, modelName, records, secrets, type Json } from '../server/contract.ts';

export interface Reply {
  readonly status: number;
  readonly headers: Headers;
  readonly json: Json;
}
interface Options {
  readonly body?: Json;
  /** Laid over what a well-behaved client sends; null leaves a header out. */
  readonly headers?: Readonly<Record<string, string | null>>;
}

/** A value with every field that its type declares: those that nobody set are null. */
export function complete(type: string, value: Json): Json {
  if (Array.isArray(value)) return value.map((entry) => complete(modelName(type), entry));
  const { fields } = records[type] ?? {};
  if (!fields || !value || typeof value !== 'object') return value ?? null;
  return Object.fromEntries(Object.entries(fields).map(([key, of]) => [key, complete(of, value[key])]));
}

/** A well-behaved client without an app, for trying the bank: each one is a browser of its own. */
export class Client {
  readonly #url: string;
  readonly #keys = generateKeyPairSync('rsa', { modulusLength: 1024 });
  #serverKey = '';
  #cookie = '';
  csrf = '';
  mfa = '';

  constructor(url: string) {
    this.#url = url;
  }

  async send(method: string, path: string, { body, headers = {} }: Options = {}): Promise<Reply> {
    const key = this.#keys.publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
    const all = {
      ...{ 'content-type': 'application/json;charset=UTF-8', 'accept-language': 'en-US', cookie: this.#cookie },
      'x-client-plublic-key': key.match(/.{1,64}/g)?.join('\\n') ?? '',
      'x-csrf-token': path === '/public/v1/applications' ? null : this.csrf || null,
      'x-mfa-token': this.mfa || null,
      ...headers,
    };
    const sent = Object.fromEntries(Object.entries(all).filter((entry): entry is [string, string] => entry[1] !== null));
    const response = await fetch(`${this.#url}/sndapi${path}`, { method, headers: sent, body: body && JSON.stringify(body) });
    this.#cookie = response.headers.get('set-cookie')?.split(';')[0] ?? this.#cookie;
    this.csrf = response.headers.get('x-csrf-token') ?? this.csrf;
    this.mfa = response.headers.get('x-mfa-token') ?? this.mfa;
    const bytes = await response.text();
    const json = response.headers.get('content-type')?.includes('json') && bytes ? JSON.parse(bytes) : bytes;
    if (path === '/public/v1/applications') this.#serverKey = json.publicKey ?? this.#serverKey;
    return { status: response.status, headers: response.headers, json };
  }

  async control(name: string, body?: Json): Promise<Json> {
    const response = await fetch(`${this.#url}/control/${name}`, {
      method: 'POST',
      headers: { cookie: this.#cookie },
      body: body && JSON.stringify(body),
    });
    return response.json();
  }

  encrypt = (text: string) =>
    publicEncrypt({ key: this.#serverKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64');

  decrypt(base64: string): string {
    const block = privateDecrypt({ key: this.#keys.privateKey, padding: constants.RSA_NO_PADDING }, Buffer.from(base64, 'base64'));
    return block.subarray(block.indexOf(0, 2) + 1).toString();
  }

  /**
   * Calls an operation as the app does: what isn't given travels as null, secrets encrypted, headers as the operation wants them.
   * The answer has its secrets readable.
   */
  async ask(method: string, path: string, values?: Json): Promise<Reply> {
    const {
      body: type,
      requestModel = type,
      answer,
      override,
      contentType = 'application/json;charset=UTF-8',
    } = find(method, path.split('?')[0]).operation;
    const body = type && complete(type, values ?? {});
    for (const [holder, key] of secrets(requestModel ?? '', body)) holder[key] = this.encrypt(holder[key]);
    const headers = { 'content-type': contentType ?? (body ? 'application/json' : null), 'x-http-method-override': override ?? null };
    const reply = await this.send(method, path, { body, headers });
    if (reply.status < 300) for (const [holder, key] of secrets(modelName(answer), reply.json)) holder[key] = this.decrypt(holder[key]);
    return reply;
  }

  /** Gives user name and password; the answer says what else is needed. */
  async logIn(username: string, password = 'Palm2468', uuid = 'test-phone'): Promise<Reply> {
    await this.ask('GET', '/public/v1/applications');
    return this.ask('POST', '/public/v1/oauth/token', { type: 'FULL', username, password, uuid });
  }

  /** Signs in with user name and password, and with the code where one is asked for. */
  async signIn(userName: string, password?: string): Promise<Reply> {
    const reply = await this.logIn(userName, password);
    if (reply.status !== 200 || reply.json.skipMFA || !reply.json.hasSmsOtp) return reply;
    await this.ask('POST', '/auth/v1/login/mfa', { international: false, purpose: 'LOGIN' });
    return this.ask('PUT', '/auth/v2/login/mfa', { codeOTP: await this.control('code'), purpose: 'LOGIN', type: 'OTP' });
  }

  /** Creates a transaction, gives its code and confirms it. `again` is what the confirmation has to repeat. */
  async confirm(path: string, values: Json, again: Json = {}): Promise<Reply> {
    const created = await this.ask('POST', path, values);
    if (created.status !== 200) return created;
    if (created.json.state === 'MFA') {
      await this.ask('PATCH', '/auth/v1/mfa', { type: 'OTP', state: 'SENT' });
      await this.ask('PATCH', '/auth/v1/mfa', { type: 'OTP', state: 'VALIDATED', value: await this.control('code') });
    }
    return this.ask('PATCH', `${path}/${created.json.id}`, { ...created.json, ...again, state: 'SUCCESS' });
  }
}
