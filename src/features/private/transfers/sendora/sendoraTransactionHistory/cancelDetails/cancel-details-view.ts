/*
 * Shows the chosen remittance and asks for a reason and a phone number before a cancellation is
 * created. Entry and road are fixed when the view is built, and the reasons are requested in the
 * constructor. Proceeding checks the form, creates the cancellation through Cancellations and
 * moves the flow to its confirmation.
 */
import { Component, computed, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { SendoraTransactionInquiry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { hasMoneygramOption } from '@shared/sendora/moneygram-option';
import { cancellationRoad, Cancellations } from '../cancellations';
import { cancellationBoxes, TITLE } from '../entry-boxes';
import { SendoraCancellationFormModel } from './cancel-details-form';

/** Why the customer wants to cancel. */
@Component({
  selector: 'ravo-sendora-transaction-history-cancel-details-view',
  imports: [
    PageFootComponent,
    RecordBoxesComponent,
    SelectComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page [title]="title">
      <ravo-record-boxes [boxes]="boxes()" />
      <zui-form (submit)="proceed()">
        <ravo-select [model]="form.cancellationReason" />
        <zui-text-field class="zui-form-field--ltr" [model]="form.phoneNumber" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SendoraTransactionHistoryCancelDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cancellations = inject(Cancellations);
  readonly #sendora = inject(SendoraFacade);
  readonly #texts = inject(TranslateService);
  /**
   * Taken once from the facade; without a selected remittance an empty one stands in, so the boxes
   * can still be built.
   */
  readonly #entry = this.#sendora.transferInquirySelectedResponse.value ?? new SendoraTransactionInquiry();
  /**
   * Undefined when the remittance cannot be cancelled, and then proceed creates nothing. For an
   * entry without a ticket that is not MoneyGram, isSNDMGCancellable gives 'moneygram' and wins
   * over isSNDAYCancellable, which gives 'remittance'.
   */
  readonly #road = cancellationRoad(this.#entry, hasMoneygramOption());

  protected readonly title = TITLE;
  protected readonly boxes = computed(() => cancellationBoxes(this.#entry, this.#texts));
  protected readonly form = new SendoraCancellationFormModel();

  constructor() {
    this.#sendora.loadCancellationReasons();
  }

  protected proceed(): void {
    // Without its list, which may have failed, no reason can be chosen.
    if (!this.#sendora.cancellationReasonsResponse.value) this.#sendora.loadCancellationReasons();
    // The form is checked first, so it is examined even when there is no road. Reason and phone
    // number stay in the form: create receives the entry and the road, and sends the reference and
    // the id.
    if (this.form.check() && this.#road)
      this.#activeFlow.sendEventAfter(this.#cancellations.create(this.#entry, this.#road), { name: 'cancelConfirm' });
  }
}
