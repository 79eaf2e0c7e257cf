/*
 * Lets the customer fill in a government payment or refund and passes it on to the next step. The
 * constructor prepares the facade, creates the form, and asks for the configurations of both
 * modes, which are offered to the form as they arrive. On proceeding, the form is checked and
 * written to the facade before the flow moves on.
 */
import { Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiDatepickerFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectComponent } from '@shared/fields/select/select';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SadadGovernmentPaymentsFormModel } from './main-form';

/** Which service is paid or refunded, and what it has to know. */
@Component({
  selector: 'ravo-sadad-government-payments-main-view',
  imports: [
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiDatepickerFieldComponent,
    ZuiFormComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './main-view.html',
})
export class SadadGovernmentPaymentsMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  /**
   * Set in the constructor and not here, because the facade may have to be reset first.
   */
  protected readonly form: SadadGovernmentPaymentsFormModel;
  protected readonly buttonText = computed(() =>
    this.form.payOrRefundField.value === 'Payment' ? 'private.sadad.government_payments.request_payment' : 'common.proceed',
  );

  constructor() {
    const moi = inject(MoiFacade);
    // A held mode means that a request was written before, and the form then begins with it.
    // Otherwise the facade is reset, and this has to come before the form, which reads the held
    // values while it is built.
    if (!moi.payOrRefund) moi.reset();
    this.form = new SadadGovernmentPaymentsFormModel();
    moi.loadPaymentConfig();
    moi.loadRefundConfig();
    moi.paymentConfigResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((config) => this.form.offer('Payment', config));
    moi.refundConfigResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((config) => this.form.offer('Refund', config));
  }

  protected nextStep(): void {
    if (!this.form.check()) return;
    // The request has to be on the facade before the event, as the step after this one builds on
    // it.
    this.form.writeRequest();
    this.#activeFlow.sendEvent({ name: 'to' });
  }
}
