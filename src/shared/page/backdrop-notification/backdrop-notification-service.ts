import { inject, Injectable, InjectionToken, type Provider } from '@angular/core';
import {
  notificationDefaults,
  type ZuiNotificationData,
  type ZuiNotificationOptions,
} from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { map } from 'rxjs';

const BACKDROP_NOTIFICATION_CONFIG = new InjectionToken<ZuiNotificationOptions | undefined>('backdrop-notification-config');

/** Where the app's banners stand and how they behave. Options that aren't given keep their defaults. */
export const provideBackdropNotification = (config: ZuiNotificationOptions): Provider[] => [
  { provide: BACKDROP_NOTIFICATION_CONFIG, useValue: config },
];

/** Banners. They look like the kit's toasts, but have a list, a place and settings of their own. */
@Injectable({ providedIn: 'root' })
export class BackdropNotificationService extends ZuiNotificationService {
  protected override readonly config = { ...notificationDefaults, ...inject(BACKDROP_NOTIFICATION_CONFIG, { optional: true }) };
  /** `limit` leaves out so many of the oldest. */
  protected override readonly shown$ = this.notifications$.pipe(map((all) => all.slice(this.config.limit)));

  protected override closesByItself(): boolean {
    return true;
  }

  protected override kept(notifications: readonly ZuiNotificationData[]): readonly ZuiNotificationData[] {
    return notifications;
  }
}
