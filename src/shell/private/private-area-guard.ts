import { inject } from '@angular/core';
import { type CanActivateFn } from '@angular/router';
import { LoginFacade } from '@framework/core/login/login';
import { PublicFlowService } from '../navigation/public-flow-service';

/** Nobody sees a private page without being signed in. */
export const PrivateAreaGuard: CanActivateFn = () => {
  if (inject(LoginFacade).logged.value) return true;
  void inject(PublicFlowService).backToLogin();
  return false;
};
