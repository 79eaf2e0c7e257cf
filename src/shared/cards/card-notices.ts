import { inject, Injectable } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';

/** What a card screen finds wrong by itself. Failed requests are told by the application. */
@Injectable({ providedIn: 'root' })
export class CardNotices {
  readonly #texts = inject(TranslateService);
  readonly #notifications = inject(ZuiNotificationService);

  /** A text by its key, or finished words. */
  danger(message: TextKey | { readonly text: string }, title?: TextKey): void {
    const description = typeof message === 'string' ? this.#texts.instant(message) : message.text;
    this.#notifications.danger({ title: title && this.#texts.instant(title), description, level: ZuiNotificationLevel.Normal });
  }
}
