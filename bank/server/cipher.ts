import { constants, createPublicKey, generateKeyPairSync, privateDecrypt, publicEncrypt, type KeyObject } from 'node:crypto';

export interface KeyPair {
  readonly publicKey: string;
  readonly privateKey: KeyObject;
}
export function newKeyPair(): KeyPair {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  return { publicKey: publicKey.export({ type: 'spki', format: 'pem' }).toString(), privateKey };
}

const utf8 = new TextDecoder('utf-8', { fatal: true });

/**
 * The text that was encrypted to this key, or nothing. Node answers random bytes where the padding is wrong,
 * so the padding (0, 2, at least eight bytes other than 0, 0) is checked here.
 */
export function decrypt({ privateKey }: KeyPair, base64: string): string | undefined {
  if (!/^[A-Za-z0-9+/]+={0,2}$/.test(base64)) return undefined;
  try {
    const block = privateDecrypt({ key: privateKey, padding: constants.RSA_NO_PADDING }, Buffer.from(base64, 'base64'));
    const end = block.indexOf(0, 2);
    return block[0] === 0 && block[1] === 2 && end >= 10 ? utf8.decode(block.subarray(end + 1)) : undefined;
  } catch {
    return undefined;
  }
}

export const encrypt = (key: KeyObject, text: string) =>
  publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64');

/** The client's key as its header writes it: Base64 in lines of 64, joined by a backslash and an n. */
export function clientKey(header: string | undefined): KeyObject | undefined {
  const lines = header?.split('\\n') ?? [];
  if (
    !lines.length ||
    !lines.every((line, i) => /^[A-Za-z0-9+/=]+$/.test(line) && (i === lines.length - 1 ? line.length <= 64 : line.length === 64))
  )
    return undefined;
  try {
    const key = createPublicKey({ key: Buffer.from(lines.join(''), 'base64'), format: 'der', type: 'spki' });
    return key.asymmetricKeyType === 'rsa' ? key : undefined;
  } catch {
    return undefined;
  }
}
