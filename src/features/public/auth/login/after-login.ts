import { inject, Injectable } from '@angular/core';
import { LoginFacade } from '@framework/core/login';
import { type FlowEvent } from '@framework/flows/flow-records';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { AuthNotices } from '../auth-notices';
import { stepAfterLogin } from '../next-step';

/** What the ways to sign in share. */
@Injectable({ providedIn: 'root' })
export class AfterLogin {
  readonly #login = inject(LoginFacade);
  readonly #location = inject(LocationService);
  readonly #notices = inject(AuthNotices);

  /** Where the phone is, if it may tell. */
  get position(): { readonly latitude: number; readonly longitude: number } | undefined {
    const { locationStatus, currentLocation } = this.#location;
    if (locationStatus !== LocationStatus.ENABLED || !currentLocation) return undefined;
    const { latitude, longitude } = currentLocation.coords;
    return { latitude, longitude };
  }

  /** Where the answer leads. A customer who can't go on is told so. */
  event(): FlowEvent | undefined {
    const name = stepAfterLogin(this.#login);
    if (name) return { name };
    this.refuse();
    return undefined;
  }

  refuse(): void {
    this.#notices.refuse('login.pages.login.errors.insuficient_permissions');
  }
}
