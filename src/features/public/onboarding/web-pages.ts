import { ErrorHandler, inject, Injectable } from '@angular/core';
import { raise } from '@framework/core/state/failures';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { InAppBrowserService, type InAppBrowserTarget } from '@native/apps/in-app-browser';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { type Observable, take } from 'rxjs';

export const CENTRE_LOCATOR: TextKey = 'public.onboarding.sendora_centres_locator_url';

/** Opens pages whose addresses are texts, so that the bank's labels can change them. */
@Injectable({ providedIn: 'root' })
export class WebPages {
  readonly #texts = inject(TranslateService);
  readonly #systemBrowser = inject(SystemBrowserFeature);
  readonly #inAppBrowser = inject(InAppBrowserService);
  readonly #errors = inject(ErrorHandler);

  /** With a target through the in-app browser, without one in the phone's own. */
  open(address: TextKey, target?: InAppBrowserTarget): void {
    const url = this.#texts.instant(address);
    const opened: Observable<unknown> = target ? this.#inAppBrowser.open(url, target) : this.#systemBrowser.open(url);
    opened.pipe(take(1)).subscribe({ error: (failure) => raise(failure, this.#errors) });
  }
}
