import { inject, Injectable } from '@angular/core';
import { markAsShown } from '@framework/core/state/failures';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';

/** The customer goes on typing below a notice. */
const customNotificationClass = 'no-overlay';

interface TellOptions {
  readonly place?: ZuiNotificationService;
  /** What has failed, above the bank's message. */
  readonly title?: TextKey;
  /** The title of a refusal without a message. */
  readonly untitled?: TextKey;
}

/** What the pages of the sign-in have to say when something doesn't work. */
@Injectable({ providedIn: 'root' })
export class AuthNotices {
  readonly #toasts = inject(ZuiNotificationService);
  readonly #texts = inject(TranslateService);

  /** A toast with a title only. */
  refuse(title: TextKey, level = ZuiNotificationLevel.Trivial): void {
    this.#toasts.danger({ title: this.#texts.instant(title), level, customNotificationClass });
  }

  /** A toast titled "Error", with the reason below. */
  fail(reason: TextKey, level = ZuiNotificationLevel.Normal): void {
    const [title, description] = [this.#texts.instant('common.error'), this.#texts.instant(reason)];
    this.#toasts.danger({ title, description, level, customNotificationClass });
  }

  /** What the bank says to a refused login, in its own words where it has any. */
  tell(
    failure: { readonly json?: unknown },
    level: ZuiNotificationLevel,
    { place = this.#toasts, untitled = 'common.error_message_unexpected', title: given }: TellOptions = {},
  ): void {
    const { message: description } = (failure.json ?? {}) as { readonly message?: string };
    const key = given ?? (description ? undefined : untitled);
    const title = key && this.#texts.instant(key);
    place.danger({ title, description, level, customNotificationClass });
    markAsShown(failure);
  }

  clear(): void {
    this.#toasts.hideAllNotifications();
  }
}
