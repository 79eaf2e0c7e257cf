/** What the confirmations of credit cards have in common: the facade has asked for the code at the creation, and the bank may call. */
export const CREDIT_CONFIRMATION = { code: 'asked by the facade', callBack: 'answered' } as const;
