/*
 * Lets the customer switch between the histories of bills, government fees and refunds, and opens
 * with the bills. The switch in the template creates the chosen section and destroys the one
 * before, so the form models of a section are lost on a change, while the results stay in the
 * facade. The sections share nothing through this view except the data that its constructor asks
 * for.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { translatedChoices } from '@shared/fields/translated-choices';
import { StepPageComponent } from '@shared/page/step-page';
import { GovernmentSectionViewComponent } from './government-section';
import { RefundSectionViewComponent } from './refund-section';
import { SadadSectionViewComponent } from './sadad-section';

/**
 * These numbers are the values of the toggle and the cases of the template, and aren't sent
 * anywhere from here.
 */
const PaymentHistorySection = { SADAD: 1, GOVERNMENT: 2, REFUND: 3 } as const;

/** One of three histories. Each shows its last results again, under an empty form. */
@Component({
  selector: 'ravo-sadad-payment-history-main-view',
  imports: [
    GovernmentSectionViewComponent,
    RefundSectionViewComponent,
    SadadSectionViewComponent,
    StepPageComponent,
    ZuiRadioToggleFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.sadad.payment_history.title">
      <zui-radio-toggle-field type="compact" [model]="paymentHistorySections" />
      @switch (paymentHistorySections.value) {
        @case (Section.SADAD) {
          <ravo-sadad-section-view />
        }
        @case (Section.GOVERNMENT) {
          <ravo-government-section-view />
        }
        @case (Section.REFUND) {
          <ravo-refund-section-view />
        }
      }
    </ravo-step-page>
  `,
})
export class SadadPaymentHistoryMainViewComponent {
  /**
   * A template sees the members of its class but not the constants of the module, hence this
   * field.
   */
  protected readonly Section = PaymentHistorySection;
  protected readonly paymentHistorySections = new ZuiSelectModel<unknown, number>({
    data: translatedChoices(inject(TranslateService), [
      [PaymentHistorySection.SADAD, 'private.sadad.payment_history.sadad_section'],
      [PaymentHistorySection.GOVERNMENT, 'private.sadad.payment_history.government_section'],
      [PaymentHistorySection.REFUND, 'private.sadad.payment_history.refund_section'],
    ]),
    defaultValue: PaymentHistorySection.SADAD,
  });

  /**
   * Asked for here and not in the sections, so that changing between them doesn't repeat the call.
   * The constructor runs before the template creates the first section.
   */
  constructor() {
    inject(SadadFacade).getInitialPaymentHistoryData();
  }
}
