import { type LoginFacade } from '@framework/core/login';

/** Where a customer goes who is signed in: the bank may first want its new terms accepted. */
export const stepOfSignedIn = ({ termsAccepted }: LoginFacade) => (termsAccepted ? 'dashboard' : 'terms');

/** Where the bank's answer to a password or PIN leads. Undefined, when it offers no way to sign in. */
export const stepAfterLogin = (login: LoginFacade) => {
  if (!login.hasSufficientPermissionsNative) return undefined;
  return login.requiredMFA ? 'mfa' : stepOfSignedIn(login);
};

const DEVICE_STEPS = { 4006: 'registerDevice', 4016: 'activationDevice' } as const;

/** Where a refusal leads that is about the phone and not about the customer. */
export function deviceStep(failure: unknown): 'registerDevice' | 'activationDevice' | undefined {
  const { nativeCode } = (failure as { readonly json?: { readonly nativeCode?: unknown } } | null)?.json ?? {};
  return DEVICE_STEPS[Number(nativeCode) as keyof typeof DEVICE_STEPS];
}
