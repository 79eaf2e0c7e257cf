/*
 * Shows the beneficiary of the current transaction for a last check, and tells the shared
 * confirmation how to read and patch that transaction. The fields are filled from SendoraFacade
 * while the view is built, so currentTransaction has to be stored before the page opens.
 */
import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { StepPageComponent } from '@shared/page/step-page';
import { formTitle } from '../../beneficiary-texts';
import { SendoraBeneficiaryDetailsComponent } from '../../details/beneficiary-details';

/** The customer checks the beneficiary as the bank has taken them. Edit is the way back. */
@Component({
  selector: 'ravo-sendora-add-beneficiary-confirm-view',
  imports: [ConfirmationComponent, SendoraBeneficiaryDetailsComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" (back)="confirmation.leave('back')">
      <ravo-beneficiary-details [beneficiary]="beneficiary" [dynamicFields]="dynamicFields" (edit)="confirmation.leave('back')" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SendoraAddBeneficiaryConfirmViewComponent {
  readonly #sendora = inject(SendoraFacade);

  protected readonly title = formTitle(this.#sendora.beneficiaryEditMode);
  /**
   * Taken from the transaction; the receipt shows selectedBeneficiary instead.
   */
  protected readonly beneficiary = this.#sendora.currentTransaction?.sendoraBeneficiary;
  protected readonly dynamicFields = this.#sendora.addbenFieldsDynamicFieldsResponse.value;
  protected readonly confirmation = confirmation({
    transaction: this.#sendora.currentTransaction,
    read: (id) => this.#sendora.loadSendoraBeneficiariesById(id),
    // One call serves different outcomes, and state tells the bank which one, such as SUCCESS on
    // confirming.
    send: ({ id }, state) => this.#sendora.patchTransactionSendoraBeneficiary(id, state),
    callBack: 'told by the last page',
    // The confirmed transaction replaces the open one on the facade, because the receipt takes its
    // id and recipientId from there.
    done: (confirmed) => {
      this.#sendora.currentTransaction = confirmed;
      return 'confirm';
    },
    exits: { back: onceCancelled('back'), cancel: onceCancelled('cancel') },
  });
}
