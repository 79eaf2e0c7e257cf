import { HttpErrorResponse } from '@angular/common/http';
import { type ErrorHandler, inject, Injectable, Injector } from '@angular/core';
import { forLog, isShown } from '@framework/core/state/failures';
import { CodeLanguageService } from '@framework/i18n/language';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { lateNotifications } from '@kit/foundation/notification/late-notifications';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { runsFromRight } from '@shared/text/runs-from-right';
import { ErrorMonitoringService } from '@shell/services/error-monitoring-service';
import { take } from 'rxjs';

/** Says in one short notice what went wrong, unless a screen has said it. */
@Injectable()
export class AppErrorHandler implements ErrorHandler {
  /** Services are injected late: they may depend on the `ErrorHandler` themselves. */
  readonly #injector = inject(Injector);
  readonly #toasts = lateNotifications();
  /** When each text was last told. */
  readonly #told = new Map<string, number>();

  handleError(error: unknown): void {
    console.error(forLog(error));
    this.#injector.get(ErrorMonitoringService).addError(error);
    if (isShown(error)) return;
    const description = this.#textOf(error);
    void this.#toasts().then((toasts) =>
      toasts.notifications$.pipe(take(1)).subscribe((shown) => {
        const same = shown.find((toast) => toast.description === description);
        const now = performance.now();
        // Requests that fail together say it once. A later refusal is news, and the first notice may be about to go.
        if (same && now - (this.#told.get(description) ?? now) < 1000) return;
        if (same) toasts.remove(same);
        this.#told.set(description, now);
        toasts.danger({ description, level: ZuiNotificationLevel.Normal, customNotificationClass: 'no-overlay' });
      }),
    );
  }

  #textOf(error: unknown): string {
    const texts = this.#injector.get(TranslateService);
    if (isUnfetched(error)) return texts.instant('common.no_connection');
    const { json, messageToTranslate = json?.messageToTranslate } = (error ?? {}) as Failure;
    const translated = messageToTranslate && texts.find(messageToTranslate);
    return translated || this.#isolated(json?.message) || texts.instant('common.error_message_unexpected');
  }

  /** The bank's message may be in the other language: Unicode isolates keep its own direction and punctuation. */
  #isolated(text: unknown): string {
    if (!text || typeof text !== 'string') return '';
    const { currentLanguage } = this.#injector.get(CodeLanguageService);
    return `${runsFromRight(text, currentLanguage) ? '\u2067' : '\u2068'}${text}\u2069`;
  }
}

/** A file or a lazy chunk couldn't be downloaded. For a chunk, browsers give only a message, each its own. */
const isUnfetched = (error: unknown) =>
  (error instanceof HttpErrorResponse && error.status === 0) ||
  (error instanceof TypeError && /dynamically imported module|importing a module script failed/i.test(error.message));

/** Only what the bank or the app itself says to customers; the message of a program's error isn't meant for them. */
interface Failure {
  readonly messageToTranslate?: TextKey;
  readonly json?: { readonly messageToTranslate?: TextKey; readonly message?: unknown };
}
