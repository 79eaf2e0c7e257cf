/*
 * Error step that shows why an update was refused, taken from the data that the flow carries. The
 * message becomes the reason, and the native code decides whether a button to the centre locator
 * appears. Both are worked out once from the same refusal when the page is created. Finish and
 * back leave in the same way.
 */
import { Component, ErrorHandler, inject } from '@angular/core';
import { KycErrorCode } from '@framework/core/codes/choices';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { type NoteLine } from '@shared/confirmation/dear-note/note-lines';
import { take } from 'rxjs';
import { NoticePageComponent } from './notice-page';

/** What the bank said when it refused. */
export interface Refusal {
  /**
   * Unknown, since the flow's data isn't checked on the way in; its type is tested before it is
   * shown.
   */
  readonly message?: unknown;
  readonly nativeCode?: unknown;
}

/** The bank's own reason. For some, the customer is shown the way to a service centre. */
@Component({
  selector: 'ravo-settings-my-information-general-error-view',
  imports: [NoticePageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-my-information-notice advice="private.settings.my_information.generic_error_info" [reason]="reason" (back)="leave()">
      <zui-button deliberate id="finish" type="full" typeStyle="tertiary" [text]="'common.finish' | translate" (execute)="leave()" />
      @if (branchLocator) {
        <zui-button
          id="sendoraCentresLocationButton"
          type="full"
          typeStyle="secondary"
          leftIcon="location"
          [text]="'private.settings.my_information.sendora_centres_locator' | translate"
          (execute)="goToSendoraCentresLocator()"
        />
      }
    </ravo-my-information-notice>
  `,
})
export class SettingsMyInformationGeneralErrorViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #browser = inject(SystemBrowserFeature);
  readonly #texts = inject(TranslateService);
  readonly #errors = inject(ErrorHandler);
  /**
   * Without data an empty refusal stands in, which leads to the generic reason and no locator
   * button. It has to be declared before the two fields below, which read it as they are
   * initialised.
   */
  readonly #refusal = this.#activeFlow.getData<Refusal>('data') ?? {};

  protected readonly reason = this.#reasonOf(this.#refusal);
  /**
   * True for any value listed in KycErrorCode. The comparison converts nothing, so a code that
   * arrives as a number doesn't match the same digits in a string.
   */
  protected readonly branchLocator = Object.values<unknown>(KycErrorCode).includes(this.#refusal.nativeCode);

  /**
   * The address is a translated text, so each language can lead to its own page. A failure to open
   * it goes to the ErrorHandler.
   */
  protected goToSendoraCentresLocator(): void {
    this.#browser
      .open(this.#texts.instant('private.settings.my_information.sendora_centres_locator_url'))
      .pipe(take(1))
      .subscribe({ error: (failure) => raise(failure, this.#errors) });
  }

  protected leave(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }

  /** The message may be the key of a text. */
  #reasonOf({ message }: Refusal): NoteLine {
    // A missing, empty or non-string message gives the key of the generic text.
    if (!message || typeof message !== 'string') return 'private.settings.my_information.generic_error';
    // A message such as "Request declined" that isn't the key of any text is shown word for word.
    // The result is wrapped in an object to mark it as finished text, unlike the key returned
    // above.
    return { text: this.#texts.find(message) ?? message };
  }
}
