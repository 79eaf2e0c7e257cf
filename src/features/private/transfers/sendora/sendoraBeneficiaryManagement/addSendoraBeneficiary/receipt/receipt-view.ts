/*
 * Shows the saved beneficiary, with a receipt and the activation call. The ids come from the
 * transaction that the confirmation left on SendoraFacade, and the details from
 * selectedBeneficiary. The fields are filled once, so they keep their references when the facade
 * is reset on leaving.
 */
import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { ActivationCallComponent } from '@shared/confirmation/activation-call/activation-call-block';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { activation } from '../../activation';
import { formTitle, key } from '../../beneficiary-texts';
import { SendoraBeneficiaryDetailsComponent } from '../../details/beneficiary-details';

/** The beneficiary is saved, and the bank calls to activate them. */
@Component({
  selector: 'ravo-add-sendora-beneficiary-receipt-view',
  imports: [ActivationCallComponent, SendoraBeneficiaryDetailsComponent, SummaryComponent],
  template: `
    <ravo-summary
      finishId="finishAddBeneficiarySendora"
      [title]="title"
      [note]="note"
      [receipt]="receipt"
      [back]="{ clear }"
      [finish]="{ clear }"
    >
      <ravo-beneficiary-details [beneficiary]="beneficiary" [dynamicFields]="dynamicFields" />
      <ravo-activation-call slot="buttons" buttonId="callMeAddBeneficiarySendora" [of]="call" />
    </ravo-summary>
  `,
})
export class SendoraAddBeneficiaryReceiptViewComponent {
  readonly #sendora = inject(SendoraFacade);
  /**
   * Kept in a field, so the receipt still has the transaction's id if the facade has been reset by
   * the time it is fetched.
   */
  readonly #transaction = this.#sendora.currentTransaction;

  protected readonly title = formTitle(this.#sendora.beneficiaryEditMode);
  protected readonly note: Note = { lines: [key('add_beneficiary_success_message')] };
  protected readonly beneficiary = this.#sendora.selectedBeneficiary;
  protected readonly dynamicFields = this.#sendora.addbenFieldsDynamicFieldsResponse.value;
  /**
   * Without a transaction the recipientId is undefined, which activation accepts.
   */
  protected readonly call = activation(this.#transaction?.sendoraBeneficiary?.recipientId, { atOnce: true });
  protected readonly receipt = receipt(() => this.#sendora.getBeneficiariesPdfById(this.#transaction?.id ?? ''));
  /**
   * An arrow field, so it keeps its this when the template passes it on. Back and finish both get
   * it, so either way out resets the facade.
   */
  protected readonly clear = () => this.#sendora.reset();
}
