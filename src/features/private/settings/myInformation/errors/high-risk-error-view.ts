/*
 * Warning step that ends the update and offers only ways out. The customer's KYC response decides
 * between two reasons, and both Finish and back send the same event to the flow.
 */
import { Component, inject } from '@angular/core';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { NoticePageComponent } from './notice-page';

/** This customer has to visit a branch. */
@Component({
  selector: 'ravo-settings-my-information-high-risk-error-view',
  imports: [NoticePageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-my-information-notice
      kind="hasWarning"
      advice="private.settings.my_information.high_risk_error_info"
      [reason]="reason"
      (back)="leave()"
    >
      <zui-button deliberate id="finish" type="full" typeStyle="tertiary" [text]="'common.finish' | translate" (execute)="leave()" />
    </ravo-my-information-notice>
  `,
})
export class SettingsMyInformationHighRiskErrorViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  /**
   * Read once from the response's current value, so a later response doesn't change the page. The
   * second reason is also the fallback: it appears when the flag is false and when there is no
   * response.
   */
  protected readonly reason: TextKey = inject(CustomersFacade).kycCustomerDataResponse.value?.highRiskCustomer
    ? 'private.settings.my_information.high_risk_error'
    : 'private.settings.my_information.pep_error';

  protected leave(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
