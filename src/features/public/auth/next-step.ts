import { nativeCodeOf } from '@domains/identity/facades/native-code';
import { type LoginFacade } from '@framework/core/login/login';
import { markAsShown } from '@framework/core/state/failures';
import { tap } from 'rxjs';

/** Where a customer goes who is signed in: the bank may first want its new terms accepted. */
export const stepOfSignedIn = ({ termsAccepted }: LoginFacade) => (termsAccepted ? 'dashboard' : 'terms');

/** Where the bank's answer to a password or PIN leads. Undefined, when it offers no way to sign in. */
export const stepAfterLogin = (login: LoginFacade) => {
  if (!login.hasSufficientPermissionsNative) return undefined;
  return login.requiredMFA ? 'mfa' : stepOfSignedIn(login);
};

const DEVICE_STEPS = { 4006: 'registerDevice', 4016: 'activationDevice' } as const;

/** A refusal that is about the phone and not about the customer has a step of its own in place of a notice. */
export const leadToDeviceStep = <T>(go: (step: string) => void) =>
  tap<T>({
    error: (failure: unknown) => {
      const step = DEVICE_STEPS[nativeCodeOf(failure) as keyof typeof DEVICE_STEPS];
      if (!step) return;
      markAsShown(failure);
      go(step);
    },
  });
