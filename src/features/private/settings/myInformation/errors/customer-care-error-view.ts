/*
 * Error step for a failed verification, offering a phone call to customer care. The source in the
 * flow's data decides which reason is shown, and the number to dial comes from the translated
 * texts. Going back hands control to the flow.
 */
import { Component, ErrorHandler, inject } from '@angular/core';
import { KycVerificationSource } from '@framework/core/codes/choices';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { InAppBrowserService, InAppBrowserTarget } from '@native/apps/in-app-browser';
import { take } from 'rxjs';
import { NoticePageComponent } from './notice-page';

/** The customer's number or data couldn't be verified. */
@Component({
  selector: 'ravo-settings-my-information-customer-care-error-view',
  imports: [NoticePageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-my-information-notice advice="private.settings.my_information.customer_care_error_info" [reason]="reason" (back)="leave()">
      <zui-button
        id="sendoraCustomerCareError"
        type="full"
        typeStyle="secondary"
        leftIcon="phone2"
        [text]="'private.settings.my_information.customer_care_button' | translate"
        (execute)="callCustomerCare()"
      />
    </ravo-my-information-notice>
  `,
})
export class SettingsMyInformationCustomerCareErrorViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #browser = inject(InAppBrowserService);
  readonly #texts = inject(TranslateService);
  readonly #errors = inject(ErrorHandler);

  /**
   * Worked out once, when the page is created. Only one source has a text of its own; any other
   * source, and missing data, gives the generic reason.
   */
  protected readonly reason: TextKey =
    this.#activeFlow.getData<{ source?: string }>('data')?.source === KycVerificationSource.TAHAQOQ
      ? 'private.settings.my_information.tahaqoq_error'
      : 'private.settings.my_information.generic_data_error';

  /**
   * The tel: address goes to the system target, so that the device's dialler can take it rather
   * than a page inside the app.
   */
  protected callCustomerCare(): void {
    // One answer is enough, hence take(1). The error callback passes a failed open to the app's
    // ErrorHandler through raise, and the customer stays on this page.
    this.#browser
      .open(`tel:${this.#texts.instant('common.customer_care_phone')}`, InAppBrowserTarget.SYSTEM)
      .pipe(take(1))
      .subscribe({ error: (failure) => raise(failure, this.#errors) });
  }

  /**
   * Called by the back control of the notice, which sends no event of its own.
   */
  protected leave(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
