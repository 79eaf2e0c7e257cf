import { inject, Injectable } from '@angular/core';
import { LoginFacade } from '@framework/core/login';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { stepAfterLogin } from '../next-step';

/** What the ways to sign in share. Each page has its own, which speaks to the flow as long as the page does. */
@Injectable()
export class AfterLogin {
  readonly #activeFlow = inject(FlowFacade);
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

  goOn(): void {
    const name = stepAfterLogin(this.#login);
    if (name) this.#activeFlow.sendEvent({ name });
    else this.refuse();
  }

  refuse(): void {
    const title = this.#texts.instant('login.pages.login.errors.insuficient_permissions');
    this.#notifications.danger({ title, level: ZuiNotificationLevel.Trivial });
  }
}
