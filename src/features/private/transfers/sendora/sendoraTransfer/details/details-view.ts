import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { SendoraTransfer, SendoraTransferValidateRequest } from '@domains/sendora/models/sendora';
import { needs } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { dailyLimit } from '@shared/transfers/transfer-steps';
import { defer, type Observable, switchMap, tap } from 'rxjs';
import { TITLE } from '../transfer-texts';
import { SendoraTransferDetailsFormModel } from './details-form';

/** How much, in which currency, and what for. */
@Component({
  selector: 'ravo-sendora-transfer-details-view',
  imports: [
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TransferAmountComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiCheckboxFieldComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page [title]="title" stepTitle="common.details" [step]="3">
      <zui-form (submit)="proceed()">
        <ravo-transfer-amount current="utilizedLimit" [amount]="form.amount" [currency]="form.amountCurrency" [limit]="limit()" />
        <ravo-select [model]="form.transferPurpose" />
        @if (form.hasPromoCode) {
          <zui-text-field class="zui-form-field--ltr" [model]="form.promoCode" />
        }
        @if (!form.isInDeliveryCurrency) {
          <zui-checkbox-field [model]="form.addTransactionFee" />
        }
        <ravo-page-foot>
          <zui-button
            id="sendoraTransferProceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SendoraTransferDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sendora = inject(SendoraFacade);

  protected readonly title = TITLE;
  protected readonly form = new SendoraTransferDetailsFormModel();
  protected readonly limit = dailyLimit('SENDORA');

  constructor() {
    this.#sendora.loadSendoraTransfersPurposes();
  }

  protected proceed(): void {
    // Without its list, which may have failed, no purpose can be chosen.
    if (!this.#sendora.sendoraTransfersPurposesResponse.value) this.#sendora.loadSendoraTransfersPurposes();
    if (this.form.check()) this.#activeFlow.sendEventAfter(this.#quoteAndCreate(), { name: 'confirm' });
  }

  /** Writes the draft only when it is subscribed to, so that a second press can't change it between quote and creation. */
  #quoteAndCreate(): Observable<SendoraTransfer> {
    const transfer = this.#sendora.sendoraTransfer;
    return defer(() => {
      this.form.writeDraft();
      const { accountFrom, beneficiary } = transfer;
      const body = new SendoraTransferValidateRequest({ account: accountFrom?.number, recipientId: beneficiary?.recipientId, transfer });
      return this.#sendora.validateSendoraTransfer({ body });
    }).pipe(
      needs(),
      switchMap((transferInfo) =>
        this.#sendora.createSendoraTransferTransaction({ body: new SendoraTransfer({ ...transfer.json(), transferInfo }) }),
      ),
      tap((created) => (this.#sendora.sendoraTransfer = created)),
    );
  }
}
