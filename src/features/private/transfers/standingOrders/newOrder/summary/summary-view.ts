/*
 * Shows the confirmed order with its note, boxes and receipt. It reads the order that the
 * transaction of the kind still holds, so the confirm step has to come first.
 */
import { Component, inject } from '@angular/core';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { orderBoxes } from '../order-boxes';
import { ORDER_KIND } from '../order-kind';

/** The order stands. */
@Component({
  selector: 'ravo-standing-order-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary [title]="kind.titles.flow" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class StandingOrderSummaryViewComponent {
  protected readonly kind = inject(ORDER_KIND);

  /**
   * Taken once; the note and the boxes below describe this same order.
   */
  readonly #order = this.kind.transaction.held();

  /**
   * The success texts come first, then the journal id under the label that the kind chooses.
   */
  protected readonly note: Note = {
    lines: [...this.kind.success.lines, { label: this.kind.success.reference, value: this.#order?.journalId }],
  };
  protected readonly boxes = orderBoxes(this.kind, this.#order);
  /**
   * Wrapped in a function, so the receipt isn't requested by creating the page, and receipt()
   * keeps its transaction as `this`.
   */
  protected readonly receipt = receipt(() => this.kind.transaction.receipt());
}
