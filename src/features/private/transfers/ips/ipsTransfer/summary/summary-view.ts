/*
 * Shows the finished payment with its reference number, offers the receipt and lets the customer
 * start another transfer. Everything on show is read from the facades once, while the page is
 * created, and isn't followed afterwards. The fields build on each other from top to bottom, so
 * their order matters.
 */
import { Component, inject } from '@angular/core';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { ipsTransferBoxes } from '../ips-transfer-boxes';

/** The money has arrived. */
@Component({
  selector: 'ravo-ips-transfer-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-summary title="private.transfers.ips.ips_transfers.title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
      <zui-button
        deliberate
        id="another"
        type="full"
        typeStyle="tertiary"
        slot="last"
        [text]="'private.transfers.ips.ips_transfers.make_another_transfer' | translate"
        (execute)="makeAnother()"
      />
    </ravo-summary>
  `,
})
export class IpsTransferSummaryViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);
  readonly #transfer = this.#transfers.transfer;
  readonly #journalId = this.#transfer.journalId;
  /** That of the bank's answer has the balance after the payment. */
  readonly #account = this.#transfer.accountFrom ?? inject(IpsTransferFacade).selectedAccount;

  protected readonly note: Note = { lines: [['private.transfers.ips.ips_transfers.transfer_success', { journalId: this.#journalId }]] };
  /**
   * The last argument is a label with its value, here the reference number that the note above the
   * boxes mentions too.
   */
  protected readonly boxes = ipsTransferBoxes(this.#transfer, this.#account, [
    'private.transfers.ips.ips_transfers.reference_number',
    this.#journalId,
  ]);
  /**
   * Passed as a function, so the download isn't requested while the page is being created.
   */
  protected readonly receipt = receipt(() => this.#transfers.downloadPdfFromIPSTransferPath());

  protected makeAnother(): void {
    // The flow answers this event by resetting its facades before it goes to the first step, so
    // nothing needs clearing here.
    this.#activeFlow.sendEvent({ name: 'main' });
  }
}
