/*
 * Confirms two kinds of deletion, of a registered bill and of a beneficiary, with one template,
 * one question and the same exits. They differ in where the deletion comes from: the bill's page
 * creates it itself, while the beneficiary's page takes one that MoiFacade already holds. Both
 * then confirm it by its id.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { payeeBoxes } from './payee-boxes';

/**
 * Serves as the title of the box, so the question stands directly above the details of what will
 * go.
 */
const QUESTION = 'private.sadad.beneficiary_management.delete_bill_disclaimer';
/** Leaving cancels nothing: the deletion stays unconfirmed. */
const DELETION = { code: 'asked by the facade', done: 'confirm', exits: { back: 'back', cancel: 'cancel' } } as const;

@Component({
  selector: 'ravo-sadad-delete-bill-confirmation-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  templateUrl: './confirmation-view.html',
})
export class SadadDeleteBillConfirmationViewComponent {
  readonly #bills = inject(BillsFacade);

  protected readonly boxes = payeeBoxes(QUESTION, 'billerDescription');
  protected readonly confirmation = confirmation({
    ...DELETION,
    // A function, because the deletion doesn't exist yet: this post creates it and gives the id
    // that send() needs. Only the fields that identify the bill are copied into the request. If
    // the post is refused there is nothing to confirm, and the page leaves by 'cancel'.
    transaction: () => {
      const { biller, nickname, subscription } = this.#bills.selectedBill ?? {};
      return this.#bills.postDeleteBill(new BillDetail({ biller, nickname, subscription }));
    },
    refused: 'cancel',
    send: ({ id = '' }) => this.#bills.patchDeleteBill(id),
  });
}

@Component({
  selector: 'ravo-sadad-delete-beneficiary-confirmation-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  templateUrl: './confirmation-view.html',
})
export class SadadDeleteBeneficiaryConfirmationViewComponent {
  readonly #moi = inject(MoiFacade);

  protected readonly boxes = payeeBoxes(QUESTION, 'biller');
  /**
   * The deletion was created before this page opened, so it is passed as a value and no refusal
   * has to be handled.
   */
  protected readonly confirmation = confirmation({
    ...DELETION,
    transaction: this.#moi.deleteBeneficiary.value,
    send: ({ id = '' }) => this.#moi.patchDeleteMoiBeneficiary(id),
  });
}
