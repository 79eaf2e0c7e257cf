/*
 * Collects the details of a transfer abroad and posts it. On creation it asks for the possible
 * days and their fees, and the answer fills the date field of the form. Proceeding checks the
 * form, writes it into the draft and posts that draft; the answer takes the draft's place in
 * `TransfersFacade`, where the confirmation step picks it up.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FeeRequest } from '@domains/transfers/models/fee';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectHierarchicalComponent } from '@shared/fields/select-hierarchical';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { refusalNotice } from '@shared/transfers/refusal-notice';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { dailyLimit } from '@shared/transfers/transfer-steps';
import { ValueDateComponent } from '@shared/transfers/value-date';
import { finalize, tap } from 'rxjs';
import { TransfersInternationalForm } from './details-form';

/** How much, on which day, at whose cost, and what for. */
@Component({
  selector: 'ravo-transfers-international-details-view',
  imports: [
    PageFootComponent,
    SelectHierarchicalComponent,
    StepPageComponent,
    TransferAmountComponent,
    TranslatePipe,
    ValueDateComponent,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.international.header_title" stepTitle="private.transfers.international.details" [step]="3">
      <zui-form (submit)="proceed()">
        <ravo-transfer-amount [amount]="form.amount" [currency]="form.amountCurrency" [limit]="limit()" />
        <ravo-value-date [model]="form.feeDate" [isTooLate]="form.feeDate.isTooLate()" [pending]="isAsking()" />
        <zui-radio-toggle-field type="compact" [model]="form.feeType" />
        <ravo-select-hierarchical [model]="form.transferPurpose" />
        <zui-text-field labelType="default" [model]="form.notes" />
        <ravo-page-foot>
          <zui-button
            id="internationalProceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            [disabled]="form.feeDate.isTooLate()"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class TransfersInternationalDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);

  /**
   * Created before the constructor's body runs, so the form is ready even if the fees arrive at
   * once.
   */
  protected readonly form = new TransfersInternationalForm();
  protected readonly limit = dailyLimit('INTERNATIONAL');
  /** For the days and their fees. */
  protected readonly isAsking = signal(true);

  /**
   * The fees are asked for once, with the account, amount and beneficiary that the draft holds at
   * this moment; an amount typed later does not ask again. `takeUntilDestroyed()` without an
   * argument needs the injection context that a constructor has, and it ends the request's
   * subscription with the page. `finalize` runs on success, on failure and on leaving alike, so
   * the pending state cannot be left standing.
   */
  constructor() {
    const tell = refusalNotice();
    const { accountFrom, amount, beneficiary } = this.#transfers.transfer;
    this.#transfers
      .loadFeesInt({ body: new FeeRequest({ accountFrom: accountFrom?.id, amount, beneficiary }) })
      .pipe(
        takeUntilDestroyed(),
        finalize(() => this.isAsking.set(false)),
      )
      .subscribe({
        // The form exists without any days, and this hands them to it.
        next: (fees) => this.form.feeDate.offer(fees),
        // The step cannot go on without days to choose from, so the customer is told and led back
        // to the choice of account. The flow table treats this 'from' as a step back.
        error: (failure: unknown) => {
          tell(failure);
          this.#activeFlow.sendEvent({ name: 'from' });
        },
      });
  }

  /**
   * The order matters: a failed check leaves the draft as it was, and the posted body is the
   * facade's transfer, so the form has to be written into it first.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    this.form.writeDraft();
    const created = this.#transfers.postTransfer({ body: this.#transfers.transfer });
    // The answer is stored inside the stream, as part of the request that the event waits for, so
    // the confirmation opens on the bank's transfer and not on the draft. The event's name is the
    // key of the next step.
    this.#activeFlow.sendEventAfter(created.pipe(tap((answer) => (this.#transfers.transfer = answer))), { name: 'confirmation' });
  }
}
