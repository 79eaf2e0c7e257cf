import { injectLate, lateCode } from '@framework/core/util/late-code';

/** The toasts for what the first page has with it. Their code comes after that page; what is said earlier waits for it. */
export const lateNotifications = () =>
  injectLate(() => lateCode(() => import('./notification.service').then((m) => m.ZuiNotificationService)));
