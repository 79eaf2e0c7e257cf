import { Injectable } from '@angular/core';
import type * as JsEncrypt from 'jsencrypt';

/** Loaded with the first key pair, which goes before every request, so that the first page doesn't wait for it. */
let library: typeof JsEncrypt | undefined;

/** Encrypts for the server, with the key that application information brought last. */
@Injectable({ providedIn: 'root' })
export class EncryptionToServerUtil {
  #publicKey = '';
  #key?: JsEncrypt.JSEncrypt;
  /** How many bytes a text may have. */
  #room = 0;

  /** The key's Base64 text, with or without its marker lines. */
  setPublicKey(key: string): void {
    this.#publicKey = key;
    this.#key = undefined;
  }

  /** Base64, or false when there is no usable key or the text is too long for it. */
  encrypt(text: string): string | false {
    this.#key ??= this.#read();
    // The library would make up a key of its own, and it counts letters where bytes count.
    return new TextEncoder().encode(text).length <= this.#room && !!this.#key && this.#key.encrypt(text);
  }

  #read(): JsEncrypt.JSEncrypt | undefined {
    const key = library && new library.JSEncrypt();
    key?.setPublicKey(this.#publicKey);
    const sample = this.#publicKey && key?.encrypt('-');
    this.#room = sample ? atob(sample).length - 11 : 0;
    return key;
  }
}

/** Holds the key pair that is made anew at each start. The server encrypts for it, and only its public half leaves the device. */
@Injectable({ providedIn: 'root' })
export class DecryptionFromServerUtil {
  #pair?: JsEncrypt.JSEncrypt;
  #making?: Promise<JsEncrypt.JSEncrypt>;

  async getPublicKey(): Promise<string> {
    this.#making ??= makePair().catch((error: unknown) => {
      this.#making = undefined;
      throw error;
    });
    this.#pair = await this.#making;
    return this.#pair.getPublicKey();
  }

  /** The text, or a value that is no text when it isn't encrypted for this key pair. */
  decrypt(text: string): string | false | null {
    return this.#pair?.decrypt(text) ?? null;
  }
}

async function makePair(): Promise<JsEncrypt.JSEncrypt> {
  library = await import('jsencrypt');
  const pair = new library.JSEncrypt({ default_key_size: '1024', default_public_exponent: '010001' });
  try {
    // In the background, where the page may do that: the library alone blocks the page for a while, at its first use.
    const { privateKey } = await crypto.subtle.generateKey(
      { name: 'RSASSA-PKCS1-v1_5', modulusLength: 1024, publicExponent: Uint8Array.of(1, 0, 1), hash: 'SHA-256' },
      true,
      ['sign', 'verify'],
    );
    const bytes = new Uint8Array(await crypto.subtle.exportKey('pkcs8', privateKey));
    pair.setPrivateKey(btoa(String.fromCharCode(...bytes)));
  } catch {
    pair.getKey();
  }
  return pair;
}
