import { ErrorHandler, inject } from '@angular/core';
import { markAsShown, raise } from '@framework/core/state/failures';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';

/** Tells a failure once: the bank's own words under the title "Error", or else as the application tells any failure. */
export function refusalNotice(): (failure: unknown) => void {
  const notifications = inject(ZuiNotificationService);
  const texts = inject(TranslateService);
  const errors = inject(ErrorHandler);
  return (failure) => {
    const message = (failure as { json?: { message?: unknown } } | undefined)?.json?.message;
    if (message && typeof message === 'string') {
      markAsShown(failure);
      notifications.danger({
        title: texts.instant('private.transfers.self.error'),
        description: message,
        level: ZuiNotificationLevel.Normal,
      });
    }
    raise(failure, errors);
  };
}
