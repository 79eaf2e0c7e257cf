/** Cryptographically secure random numbers. */
export class ZuiCryptoRandom {
  static getCrypto(): Crypto {
    return globalThis.crypto;
  }

  /** At least 0, below 1. */
  static random(): number {
    return ZuiCryptoRandom.getCrypto().getRandomValues(new Uint32Array(1))[0] / 2 ** 32;
  }
}

/** An id for an element that got none: the prefix and random letters and digits. */
export const randomId = (prefix: string) => prefix + ZuiCryptoRandom.random().toString(36).slice(2);
