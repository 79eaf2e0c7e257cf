/*
 * Takes the amount, currency and note of an own transfer and has the transfer created before the
 * confirmation is shown. The form reads and writes the draft held by the facade, and that draft is
 * the body of the request. When the request fails, the customer is told on this page.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { refusalNotice } from '@shared/transfers/refusal-notice';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { catchError, EMPTY } from 'rxjs';
import { TransfersSelfDetailsForm } from './details-form';

/** How much, in which of the two currencies. */
@Component({
  selector: 'ravo-transfers-self-details-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TransferAmountComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.self.title" stepTitle="common.details" [step]="3">
      <zui-form (submit)="proceed()">
        <ravo-transfer-amount [amount]="form.amount" [currency]="form.radioField" [limit]="limit()" />
        <zui-text-field [model]="form.notesField" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class TransfersSelfDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);
  readonly #tell = refusalNotice();

  protected readonly form = new TransfersSelfDetailsForm();
  /**
   * Undefined until the limits arrive, so the amount component has to manage without one at first.
   */
  protected readonly limit = toSignal(this.#transfers.ownLimits.value$);

  /**
   * Serves both the submit of the form and the button. The order matters: the form is checked,
   * then written into the draft, then the draft is posted. A form that fails the check leaves the
   * draft as it was.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    this.form.writeDraft();
    const created = this.#transfers.postOwnTransfer({ body: this.#transfers.ownTransferRequest }).pipe(
      catchError((failure: unknown) => {
        // The failure ends here. EMPTY completes without a value, so the stream given to
        // sendEventAfter brings neither an error nor a created transfer.
        this.#tell(failure);
        return EMPTY;
      }),
    );
    this.#activeFlow.sendEventAfter(created, { name: 'confirm' });
  }
}
