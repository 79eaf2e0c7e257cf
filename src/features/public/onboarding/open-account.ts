import { inject } from '@angular/core';
import { nativeCodeOf } from '@domains/identity/facades/native-code';
import { MOBILE_VALIDATION_OK, OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { ownFailure } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { catchError, defer, map, of, switchMap } from 'rxjs';

const NOT_THE_APPLICANTS_NUMBER = 3004;

/**
 * Has the mobile number checked and then the account opened. A failed check has a step of its own;
 * on that step itself, where nothing would change, it gets a notice.
 */
export function accountOpener(): (options?: { readonly isRetry: boolean }) => void {
  const onboarding = inject(OnboardingFacade);
  const activeFlow = inject(FlowFacade);
  return ({ isRetry } = { isRetry: false }) => {
    const next = defer(() => onboarding.validateMobileNumber()).pipe(
      catchError((failure: unknown) => {
        if (nativeCodeOf(failure) === NOT_THE_APPLICANTS_NUMBER) return of('tahqoqMobileError');
        if (isRetry) throw failure;
        return of('tahqoqError');
      }),
      switchMap((outcome) => {
        if (typeof outcome === 'string') return of(outcome);
        if (outcome.validationResult !== MOBILE_VALIDATION_OK) throw ownFailure('public.onboarding.tahqoq.mobile_error_sub_title');
        return onboarding.createCIFAndAccount().pipe(map(() => 'confirm'));
      }),
    );
    activeFlow.sendEventAfter(next, (name) => ({ name }));
  };
}
