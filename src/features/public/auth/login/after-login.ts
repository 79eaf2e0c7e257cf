import { inject, Injectable } from '@angular/core';
import { LoginFacade } from '@framework/core/login';
import { type FlowEvent } from '@framework/flows/flow-records';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { stepAfterLogin } from '../next-step';

/** What the ways to sign in share. */
@Injectable({ providedIn: 'root' })
export class AfterLogin {
  readonly #login = inject(LoginFacade);
  readonly #location = inject(LocationService);
  readonly #notifications = inject(ZuiNotificationService);
  readonly #texts = inject(TranslateService);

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
    const title = this.#texts.instant('login.pages.login.errors.insuficient_permissions');
    this.#notifications.danger({ title, level: ZuiNotificationLevel.Trivial, customNotificationClass: 'no-overlay' });
  }
}
