/*
 * Shows the result page of an international transfer, built from the one transfer that the facade
 * holds. The facade is read when the component is created, so the transfer has to be there before
 * this page opens. The record boxes, the note and the PDF request all depend on that same facade
 * state, which the back action resets.
 */
import { Component, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { usedRate } from '@shared/transfers/exchange-rate';
import { internationalBoxes } from '../international-boxes';

/** The transfer is on its way. */
@Component({
  selector: 'ravo-transfers-international-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.transfers.international.header_title" [back]="back" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class TransfersInternationalSummaryViewComponent {
  readonly #transfers = inject(TransfersFacade);
  /**
   * Later field initializers use this reference, so it has to stay above them.
   */
  readonly #transfer = this.#transfers.transfer;

  protected readonly note: Note = {
    lines: [{ label: 'private.transfers.international.transaction_success_message', value: this.#transfer.journalId }],
  };
  protected readonly boxes = internationalBoxes(this.#transfer, usedRate(this.#transfer.crossCurrencyDeal), true);
  /**
   * Handed over as a function, which leaves the moment of the download to the receipt.
   */
  protected readonly receipt = receipt(() => this.#transfers.downloadPdfFromTransfers());
  protected readonly back = { clear: () => this.#transfers.reset() };
}
