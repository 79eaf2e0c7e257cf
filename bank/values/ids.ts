import { randomInt } from 'node:crypto';

/** A new reference of so many digits, the first of which is no zero. */
export const randomDigits = (length: number) => String(randomInt(10 ** (length - 1), 10 ** length));

/** Ten digits: a citizen's begin with 1, a resident's with 2. */
export const isIdNumber = (id: unknown) => /^[12]\d{9}$/.test(String(id));
export const isSaudi = ({ nationalId }: { readonly nationalId: string }) => nationalId.startsWith('1');
