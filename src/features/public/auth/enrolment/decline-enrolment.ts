import { inject } from '@angular/core';
import { MfaMethod } from '@domains/common/models/app-constants';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { FlowFacade } from '@framework/flows/flow-facade';

/** For a Cancel button: back to the code by SMS, which stays this customer's choice. */
export function declineEnrolment(): () => void {
  const activeFlow = inject(FlowFacade);
  const users = inject(UserFingerprintDataService);
  return () => activeFlow.sendEventAfter(users.setUserLoginPreferedMethod(MfaMethod.OTP), { name: 'back' });
}
