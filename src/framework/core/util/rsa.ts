import { Injectable } from '@angular/core';
import type { JSEncrypt } from 'jsencrypt';

/** Loaded with the first encrypted field, so that the first page doesn't wait for it. */
async function jsEncrypt(options?: ConstructorParameters<typeof JSEncrypt>[0]): Promise<JSEncrypt> {
  const library = await import('jsencrypt');
  return new library.JSEncrypt(options);
}

/** Made at the first call, and again after a failure. */
function kept<T>(make: () => Promise<T>): () => Promise<T> {
  let made: Promise<T> | undefined;
  return () =>
    (made ??= make().catch((error: unknown) => {
      made = undefined;
      throw error;
    }));
}

/** Encrypts for the server, with the key that application information brought last. */
@Injectable({ providedIn: 'root' })
export class EncryptionToServerUtil {
  #key = kept(() => read(''));

  /** The key's Base64 text, with or without its marker lines. */
  setPublicKey(key: string): void {
    this.#key = kept(() => read(key));
  }

  /** Base64, or false when there is no usable key or the text is too long for it. */
  async encrypt(text: string): Promise<string | false> {
    const { key, room } = await this.#key();
    // Without a key the library would generate one, and its own length check counts characters, not bytes.
    return new TextEncoder().encode(text).length <= room && key.encrypt(text);
  }
}

/** The key, and how many bytes a text for it may have. */
async function read(publicKey: string) {
  const key = await jsEncrypt();
  key.setPublicKey(publicKey);
  const sample = publicKey && key.encrypt('-');
  return { key, room: sample ? atob(sample).length - 11 : 0 };
}

interface KeyPair {
  readonly publicKey: string;
  readonly privateKey: string;
}

/** Holds the key pair that is made anew at each start. The server encrypts for it, and only its public half leaves the device. */
@Injectable({ providedIn: 'root' })
export class DecryptionFromServerUtil {
  readonly #pair = kept(makePair);
  readonly #key = kept(async () => {
    const [key, { privateKey }] = await Promise.all([jsEncrypt(), this.#pair()]);
    key.setPrivateKey(privateKey);
    return key;
  });

  async getPublicKey(): Promise<string> {
    return (await this.#pair()).publicKey;
  }

  /** The text, or a value that is no text when it isn't encrypted for this key pair. */
  async decrypt(text: string): Promise<string | false | null> {
    return (await this.#key()).decrypt(text);
  }
}

async function makePair(): Promise<KeyPair> {
  try {
    // Web Crypto generates off the main thread, but needs a secure context. The library's fallback blocks the page.
    const pair = await crypto.subtle.generateKey(
      { name: 'RSASSA-PKCS1-v1_5', modulusLength: 1024, publicExponent: Uint8Array.of(1, 0, 1), hash: 'SHA-256' },
      true,
      ['sign', 'verify'],
    );
    const lines = (await exported('spki', pair.publicKey)).match(/.{1,64}/g)!;
    return {
      publicKey: ['-----BEGIN PUBLIC KEY-----', ...lines, '-----END PUBLIC KEY-----'].join('\n'),
      privateKey: await exported('pkcs8', pair.privateKey),
    };
  } catch {
    const key = await jsEncrypt({ default_key_size: '1024', default_public_exponent: '010001' });
    return { publicKey: key.getPublicKey(), privateKey: key.getPrivateKeyB64() };
  }
}

async function exported(format: 'spki' | 'pkcs8', key: CryptoKey): Promise<string> {
  return btoa(String.fromCharCode(...new Uint8Array(await crypto.subtle.exportKey(format, key))));
}
