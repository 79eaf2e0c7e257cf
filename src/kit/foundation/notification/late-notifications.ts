import { injectLate, lateCode } from '@framework/core/util/late-code';

/** The toast service, loaded lazily to keep it out of the first download. A toast asked for earlier waits for it. */
export const lateNotifications = () =>
  injectLate(() => lateCode(() => import('./notification.service').then((m) => m.ZuiNotificationService)));
