/*
 * Shows the bill that is about to be added and lets the customer confirm, edit or give up. The
 * data is the transaction that the facade holds from the step before. The shared confirmation
 * takes it from there, and sends it on through `updateAddBillTransaction`.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { addBillBoxes } from '../add-bill-boxes';

/** The customer confirms the new bill, and then answers the bank's call if it wants one. */
@Component({
  selector: 'ravo-sadad-payments-add-bill-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.payments.add_new_bill" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadAddBillConfirmViewComponent {
  readonly #bills = inject(BillsFacade);
  /**
   * Read once, when the view is created, so the boxes and the confirmation work on the same
   * transaction.
   */
  readonly #addition = this.#bills.addBillTransactionResponse.value;

  protected readonly boxes = addBillBoxes(this.#addition?.bill);
  /**
   * Going back and cancelling both cancel the transaction first, but lead to different events,
   * 'back' and 'finish'. Editing leaves by 'transaction', the step named in the box.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#addition,
    code: 'asked by the facade',
    send: (addition, state) => this.#bills.updateAddBillTransaction(state, addition),
    callBack: 'ordered',
    done: 'receipt',
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'finish' }, transaction: 'transaction' },
  });
}
