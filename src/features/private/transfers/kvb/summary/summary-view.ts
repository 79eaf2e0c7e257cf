/*
 * Shows the result of the confirmed transfer, with its reference number and a receipt to download.
 * The answer supplies the data, and the draft is passed along for what the answer may leave out.
 * It is all read once, when the page is created.
 */
import { Component, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { Transfer } from '@domains/transfers/models/transfers';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { kvbBoxes } from '../kvb-boxes';

/** The transfer is done. */
@Component({
  selector: 'ravo-transfers-kvb-summary-view',
  imports: [SummaryComponent, RecordBoxesComponent],
  template: `
    <ravo-summary title="private.transfers.kvb.title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class TransfersKvbSummaryViewComponent {
  readonly #transfers = inject(TransfersFacade);
  /**
   * The empty transfer lets the page be drawn without an answer, so the fields below need no
   * checks of their own.
   */
  readonly #transfer = this.#transfers.transferResponse.value ?? new Transfer();
  readonly #reference = this.#transfer.journalId;

  /**
   * Without a reference there is no success message at all, rather than one with a gap.
   */
  protected readonly note = this.#reference
    ? ({ lines: [['private.transfers.kvb.success_message', { ref: this.#reference }]] } as const)
    : null;
  protected readonly boxes = kvbBoxes(this.#transfer, this.#transfers.transfer, {
    details: [['private.transfers.kvb.reference_num', this.#reference]],
  });
  protected readonly receipt = receipt(() => this.#transfers.downloadPdfFromTransfers({ params: { id: this.#transfer.id ?? '' } }));
}
