/*
 * Acknowledges a deleted bill or beneficiary with one shared template. The boxes name what was
 * deleted, and the objects for going back and finishing carry a clear() that empties what the
 * facades still hold of it.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { payeeBoxes } from './payee-boxes';

@Component({
  selector: 'ravo-sadad-delete-bill-receipt-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  templateUrl: './receipt-view.html',
})
export class SadadDeleteBillReceiptViewComponent {
  readonly #bills = inject(BillsFacade);

  /**
   * The details are copied out as the page is built, so clearing the selected bill later doesn't
   * empty the boxes.
   */
  protected readonly boxes = payeeBoxes('common.details', 'billerDescription');
  /**
   * Has to stand above finish, which takes this same object.
   */
  protected readonly back = { event: 'back', clear: () => (this.#bills.selectedBill = null) };
  /** Ends only this flow. */
  protected readonly finish = this.back;
}

@Component({
  selector: 'ravo-sadad-delete-beneficiary-receipt-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  templateUrl: './receipt-view.html',
})
export class SadadDeleteBeneficiaryReceiptViewComponent {
  readonly #moi = inject(MoiFacade);

  protected readonly boxes = payeeBoxes('common.details', 'biller');
  /**
   * Going back drops the held deletion and finishing drops the selected beneficiary; neither
   * clears both. The deletion sits in the place that additions use too.
   */
  protected readonly back = { clear: () => (this.#moi.currentTransaction = undefined) };
  protected readonly finish = { clear: () => (this.#moi.selectedBeneficiary = undefined) };
}
