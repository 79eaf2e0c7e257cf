/*
 * Tells the customer that the bill was added, and shows the same box as the confirmation did.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { addBillBoxes } from '../add-bill-boxes';

@Component({
  selector: 'ravo-sadad-payments-add-bill-receipt-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.sadad.payments.add_new_bill"
      [note]="{ lines: ['private.sadad.beneficiary_management.add_bill_success_message'] }"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class SadadAddBillReceiptViewComponent {
  /**
   * Takes the bill from the facade's transaction response as it is when the view is created. If
   * there is none, the box appears without values.
   */
  protected readonly boxes = addBillBoxes(inject(BillsFacade).addBillTransactionResponse.value?.bill);
}
