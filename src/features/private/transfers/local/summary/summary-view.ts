/*
 * Shows the finished transfer with its reference number, its boxes and a receipt to download. The
 * rail is read once, while the view is built, and decides both the title and which download is
 * used.
 */
import { Component, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { localBoxes } from '../local-boxes';
import { railOf } from '../rail';

/** The transfer is done. */
@Component({
  selector: 'ravo-transfers-local-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary [title]="title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class TransfersLocalSummaryViewComponent {
  readonly #transfers = inject(TransfersFacade);
  /**
   * Field initializers run from top to bottom, so the transfer and the rail have to stand before
   * the title, note and boxes that read them.
   */
  readonly #transfer = this.#transfers.transfer;
  readonly #isInstant = this.#transfers.isIpsTransfer;

  protected readonly title = railOf(this.#isInstant).title;
  protected readonly note: Note = {
    lines: [
      'private.transfers.local.transferSuccess',
      { label: 'private.transfers.local.referenceNumber', value: this.#transfer.journalId },
    ],
  };
  /**
   * With true the boxes take their receipt form, which adds the reference number.
   */
  protected readonly boxes = localBoxes(this.#transfer, true);
  /**
   * The download is wrapped in a function, so building the view does not start it.
   */
  protected readonly receipt = receipt(() =>
    this.#isInstant ? this.#transfers.downloadPdfFromIPSTransferPath() : this.#transfers.downloadPdfFromTransfers(),
  );
}
