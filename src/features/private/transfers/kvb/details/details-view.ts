/*
 * Lets the customer enter the amount, purpose and notes, and has the bank make a transfer of them.
 * The form copies the draft when the page is created, and both ways out write it back first. Going
 * on also validates the form and posts the draft, whose answer the confirm page then reads from
 * transferResponse.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectHierarchicalComponent } from '@shared/fields/select-hierarchical';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { TransfersKvbDetailsForm } from './details-form';

/** How much, and what for. */
@Component({
  selector: 'ravo-transfers-kvb-details-view',
  imports: [
    PageFootComponent,
    SelectHierarchicalComponent,
    StepPageComponent,
    TransferAmountComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.kvb.title" stepTitle="common.details" [step]="3" (back)="back()">
      <zui-form (submit)="proceed()">
        <ravo-transfer-amount [amount]="form.amount" [currency]="form.amountCurrency" [limit]="limit()" [balance]="balance" />
        <ravo-select-hierarchical [model]="form.purpose" />
        <zui-text-field [model]="form.notes" />
        <ravo-page-foot
          ><zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()"
        /></ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class TransfersKvbDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);

  /**
   * Created in a field initialiser because the form calls inject itself, which needs the injection
   * context that is there while the component is constructed.
   */
  protected readonly form = new TransfersKvbDetailsForm();
  protected readonly balance = this.#transfers.transfer.accountFrom?.balance;
  /**
   * Undefined until a value arrives, so the amount field has to do without a limit for a while.
   */
  protected readonly limit = toSignal(this.#transfers.privateLimitsByTypeResponse.value$);

  protected proceed(): void {
    // Has to come first: an invalid form must neither change the draft nor reach the bank.
    if (!this.form.check()) return;
    this.form.writeDraft();
    // The event is handed over together with the request instead of being sent at once, since
    // confirm has nothing to show without the answer.
    this.#activeFlow.sendEventAfter(this.#transfers.initiateTransfer({ body: this.#transfers.transfer }), { name: 'confirm' });
  }

  protected back(): void {
    // Written without a check, so that half-finished input is still there when the customer
    // returns and the form is built from the draft again.
    this.form.writeDraft();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
