/*
 * Shows the result of a cancellation: a note with the reference number, the boxes of the cancelled
 * order and a receipt. All of it comes from the cancel response that the facade still holds, so
 * the confirm step must have stored that response before this page is created.
 */
import { Component, inject } from '@angular/core';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { copyOf } from '@framework/models/copy-of';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { managementBoxes } from '../management-boxes';

/** The order is cancelled. */
@Component({
  selector: 'ravo-standing-orders-management-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.transfers.standing_orders.management.title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class StandingOrdersManagementSummaryViewComponent {
  readonly #orders = inject(StandingOrdersFacade);
  /**
   * Read once, when the page is created; a response that came later would not change the page.
   */
  readonly #cancellation = this.#orders.cancelStandingOrderResponse.value;
  /**
   * Without a response this is undefined, which gives a note without a number and no boxes, but no
   * error.
   */
  readonly #order = this.#cancellation?.standingOrder;

  /**
   * The first two lines are text keys; the third pairs a label with the reference number from the
   * response.
   */
  protected readonly note: Note = {
    lines: [
      'private.transfers.standing_orders.management.success_delete_message',
      'private.transfers.standing_orders.management.print_success_delete_message',
      { label: 'private.transfers.standing_orders.management.reference_number', value: this.#cancellation?.referenceNumber },
    ],
  };
  /** No payment follows any more. */
  protected readonly boxes = managementBoxes(this.#order && copyOf(this.#order, { startDate: undefined }));
  protected readonly receipt = receipt(this.#orders.getCancelStandingOrderPdf);
}
