/**
 * Names two flows with their steps; "as const" keeps the literal types.
 */
export const signIn = { flowName: 'trialSignIn', moduleName: 'trial/sign-in', steps: ['login', 'code', 'history'] } as const;
export const transfer = { flowName: 'trialTransfer', moduleName: 'trial/transfer', steps: ['details', 'confirm', 'receipt'] } as const;
