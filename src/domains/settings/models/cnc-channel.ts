/**
 * Holds the two channel codes, kept as literal types by `as const`.
 */
export const CncChannel = { SMS: 'SMS', PUSH: 'PUSH' } as const;
