import { Component, computed, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { translate } from '@framework/i18n/translate-service';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { hasMoneygramOption } from '@shared/sendora/moneygram-option';
import { transferBoxes } from '../transfer-boxes';
import { TEXTS, TITLE } from '../transfer-texts';

/** The remittance is on its way. */
@Component({
  selector: 'ravo-sendora-transfer-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      finishId="sendoraTransferFinish"
      [title]="title"
      [note]="note"
      [receipt]="receipt"
      [back]="{ clear }"
      [finish]="{ clear }"
    >
      <ravo-record-boxes [boxes]="boxes()" />
    </ravo-summary>
  `,
  host: { class: 'summary-view' },
})
export class SendoraTransferSummaryViewComponent {
  readonly #sendora = inject(SendoraFacade);
  readonly #transfers = inject(TransfersFacade);
  readonly #transfer = this.#sendora.sendoraTransfer;
  readonly #isMoneygramOption = hasMoneygramOption();
  readonly #rateEquals = translate(`${TEXTS}.exchange_rate_equals`);

  protected readonly title = TITLE;
  protected readonly note: Note = {
    lines: [
      `${TEXTS}.transfer_success`,
      { label: `${TEXTS}.reference_number`, value: this.#transfer.sendoraTransferReceipt?.bankReferenceNumber },
    ],
  };
  protected readonly boxes = computed(() =>
    transferBoxes(this.#transfer, { isSummary: true, isMoneygramOption: this.#isMoneygramOption, rateEquals: this.#rateEquals() }),
  );
  protected readonly receipt = receipt(() => this.#sendora.loadSendoraTransferPdfById(this.#transfer.id ?? ''));

  protected readonly clear = () => {
    this.#sendora.reset();
    this.#transfers.selectedPurpose = null;
  };
}
