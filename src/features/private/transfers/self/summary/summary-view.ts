/*
 * Shows the receipt of a transfer between own accounts. The response is read from TransfersFacade
 * once, while the view is built, and the note and the boxes both derive from it, so it has to be
 * there before this page opens.
 */
import { Component, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { OwnTransfer } from '@domains/transfers/models/own-transfer';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { usedRate } from '@shared/transfers/exchange-rate';
import { selfBoxes } from '../self-boxes';

/** The transfer is done. */
@Component({
  selector: 'ravo-transfers-self-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.transfers.self.title" back="finish" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class TransfersSelfSummaryViewComponent {
  readonly #transfers = inject(TransfersFacade);
  /**
   * An empty transfer is used if there is no response, so the fields below need no null checks.
   */
  readonly #transfer = this.#transfers.ownTransferResponse.value ?? new OwnTransfer();

  protected readonly note: Note = {
    lines: ['private.transfers.self.transfer_success', { label: 'private.transfers.self.ref_number', value: this.#transfer.journalId }],
  };
  /**
   * The reference number is an extra detail, which selfBoxes puts after the notes in the last box.
   */
  protected readonly boxes = selfBoxes(this.#transfer, usedRate(this.#transfer.crossCurrencyDeal), [
    'private.transfers.self.ref_number',
    this.#transfer.journalId,
  ]);
  /**
   * Handed over as a function, which leaves the moment of fetching to receipt.
   */
  protected readonly receipt = receipt(() => this.#transfers.getOwnTransferPdf());
}
