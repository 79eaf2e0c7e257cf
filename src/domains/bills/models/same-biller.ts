type Id = string | null | undefined;

const withoutZeros = (id: Id) => id?.replace(/^0+(?=.)/, '');

/** The bank may write a biller as 1 in one place and as 001 in another. */
export const isSameBiller = (id: Id, other: Id): boolean => withoutZeros(id) === withoutZeros(other);
