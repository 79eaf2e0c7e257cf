/*
 * Speaks to the bank over `fetch` and remembers what a browser would: a key pair, the bank's
 * public key, a cookie and two tokens. `send` puts these into each request and renews them from
 * each answer, so the order of calls matters. `/public/v1/applications` has to come first, since
 * it brings the key that `encrypt` needs; `signIn` begins with it and goes on to the code.
 */
import { constants, generateKeyPairSync, privateDecrypt, publicEncrypt } from 'node:crypto';
import type { Json } from './contract.ts';

export interface Reply {
  readonly status: number;
  readonly headers: Headers;
  /**
   * The parsed body, or the plain text where the answer is empty or isn't JSON, as with a PDF.
   */
  readonly json: Json;
}
interface Options {
  readonly body?: Json;
  /** Laid over what a well-behaved client sends; null leaves a header out. */
  readonly headers?: Readonly<Record<string, string | null>>;
}

/** A well-behaved client without an app, for trying the bank: each one is a browser of its own. */
export class Client {
  readonly #url: string;
  /**
   * 1024 bits make a block of 128 bytes, which is what `decrypt` takes apart.
   */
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
    // The caller's headers come last and so win over the usual ones. The key is cut into pieces of
    // 64 characters, joined by a backslash and an "n", because a header can't hold a real line
    // break.
    const all = {
      ...{ 'content-type': 'application/json;charset=UTF-8', 'accept-language': 'en-US', cookie: this.#cookie },
      'x-client-plublic-key': key.match(/.{1,64}/g)?.join('\\n') ?? '',
      'x-csrf-token': path === '/public/v1/applications' ? null : this.csrf || null,
      'x-mfa-token': this.mfa || null,
      ...headers,
    };
    const sent = Object.fromEntries(Object.entries(all).filter((entry): entry is [string, string] => entry[1] !== null));
    const response = await fetch(`${this.#url}/sndapi${path}`, { method, headers: sent, body: body && JSON.stringify(body) });
    // Keeps only the name and value in front of the first semicolon. An answer without a cookie
    // leaves the old one, and the tokens below work alike.
    this.#cookie = response.headers.get('set-cookie')?.split(';')[0] ?? this.#cookie;
    this.csrf = response.headers.get('x-csrf-token') ?? this.csrf;
    this.mfa = response.headers.get('x-mfa-token') ?? this.mfa;
    const bytes = await response.text();
    const json = response.headers.get('content-type')?.includes('json') && bytes ? JSON.parse(bytes) : bytes;
    // Read at each such call, so a client catches up with changed keys by asking again.
    if (path === '/public/v1/applications') this.#serverKey = json.publicKey ?? this.#serverKey;
    return { status: response.status, headers: response.headers, json };
  }

  /**
   * Stands outside `/sndapi` and sends nothing but the cookie, by which the bank can tell the
   * session. It leaves the client's tokens as they are.
   */
  async control(name: string, body?: Json): Promise<Json> {
    const response = await fetch(`${this.#url}/control/${name}`, {
      method: 'POST',
      headers: { cookie: this.#cookie },
      body: body && JSON.stringify(body),
    });
    return response.json();
  }

  /**
   * The padding is random, so the same text gives another result each time. Compare texts, not
   * encrypted values.
   */
  encrypt = (text: string) =>
    publicEncrypt({ key: this.#serverKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64');

  decrypt(base64: string): string {
    // Removes the padding by hand. The block reads 0, 2, random bytes other than 0, another 0,
    // then the text, so the search starts at index 2, past the leading zero. Without a second zero
    // the whole block is returned.
    const block = privateDecrypt({ key: this.#keys.privateKey, padding: constants.RSA_NO_PADDING }, Buffer.from(base64, 'base64'));
    return block.subarray(block.indexOf(0, 2) + 1).toString();
  }

  /** Signs in with user name and password, and with the code where one is asked for. */
  async signIn(userName: string, password = 'Palm2468'): Promise<Reply> {
    await this.send('GET', '/public/v1/applications');
    const names =
      'atmCardNumber creditCardNumber fingerToken grant_type ivrNumber lastMethod latitude longitude nameDevice platform requestSms slug uuid';
    const body = { ...nulls(names), type: 'FULL', username: userName, password: this.encrypt(password) };
    const reply = await this.send('POST', '/public/v1/oauth/token', { body });
    // A refused password and a customer who needs no code both end here; the caller tells them
    // apart by the status.
    if (reply.status !== 200 || reply.json.skipMFA) return reply;
    await this.send('POST', '/auth/v1/login/mfa', { body: { ...nulls('lastTimeRequest phone'), international: false, purpose: 'LOGIN' } });
    const code = this.encrypt(await this.control('code'));
    return this.send('PUT', '/auth/v2/login/mfa', {
      body: { ...nulls('nameDevice terms uuid'), codeOTP: code, purpose: 'LOGIN', type: 'OTP' },
    });
  }
}

/** Fields that a record declares and nobody set. */
export const nulls = (names: string): Record<string, Json> => Object.fromEntries(names.split(' ').map((name) => [name, null]));
