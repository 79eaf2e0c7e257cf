import { inject, Injectable } from '@angular/core';
import { markAsShown } from '@framework/core/state/failures';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel, type ZuiNotificationMessage } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { take } from 'rxjs';

/** A text by its key, or finished words. */
type Wording = TextKey | { readonly text: string };

interface Notice {
  readonly title?: Wording;
  readonly description?: Wording;
  /** How long it stays; `Normal` unless given. */
  readonly level?: ZuiNotificationMessage['level'];
}

/** The toasts that a screen shows by itself. Failed requests are told by the application. */
@Injectable({ providedIn: 'root' })
export class Notices {
  readonly #texts = inject(TranslateService);
  readonly #toasts = inject(ZuiNotificationService);

  danger(notice: Notice): void {
    this.#show('danger', notice);
  }

  info(notice: Notice): void {
    this.#show('info', notice);
  }

  success(notice: Notice): void {
    this.#show('success', notice);
  }

  /** The bank's own words under the title "Error", in place of the application's notice. A failure without words is left to that. */
  refusal(failure: unknown): void {
    const text = (failure as { json?: { message?: unknown } } | undefined)?.json?.message;
    if (!text || typeof text !== 'string') return;
    markAsShown(failure);
    this.danger({ title: 'private.transfers.self.error', description: { text } });
  }

  /** Takes away those that would soon close by themselves. */
  hidePassing(): void {
    this.#toasts.hidePassing();
  }

  /** A notice replaces one with the same words, or repeated taps would pile them up over the page. */
  #show(type: 'danger' | 'info' | 'success', notice: Notice): void {
    const [title, description] = [this.#words(notice.title), this.#words(notice.description)];
    this.#toasts.notifications$.pipe(take(1)).subscribe((shown) => {
      for (const toast of shown) if (toast.title === title && toast.description === description) this.#toasts.remove(toast);
    });
    this.#toasts[type]({ title, description, level: notice.level ?? ZuiNotificationLevel.Normal });
  }

  #words(wording: Wording | undefined): string | undefined {
    return typeof wording === 'string' ? this.#texts.instant(wording) : wording?.text;
  }
}
