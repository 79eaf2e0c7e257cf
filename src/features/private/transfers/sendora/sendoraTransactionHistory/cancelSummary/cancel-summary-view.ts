import { Component, inject } from '@angular/core';
import { type Cancellation } from '@domains/sendora/facades/sendora-state';
import { SendoraCancellationRequest } from '@domains/sendora/models/sendora';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { Cancellations } from '../cancellations';
import { directCancellationBoxes, TEXTS, TITLE } from '../entry-boxes';

const imports = [RecordBoxesComponent, SummaryComponent];

/** The remittance is cancelled. */
abstract class CancelSummaryView {
  readonly #cancellations = inject(Cancellations);

  protected readonly title = TITLE;
  protected readonly record = this.#cancellations.running ?? new SendoraCancellationRequest();
  protected readonly receipt = receipt(() => this.#cancellations.receipt(this.record));
}

@Component({ selector: 'ravo-sendora-transaction-history-cancel-summary-view', imports, templateUrl: './cancel-summary-view.html' })
export class SendoraTransactionHistoryCancelSummaryViewComponent extends CancelSummaryView {
  readonly #entry = this.record.sendoraTransaction;

  protected readonly note: Note = { icon: 'exclamationTriangle', lines: [`${TEXTS}.warning_message`] };
  protected readonly boxes: readonly RecordBox[] = [
    {
      title: 'common.details',
      rows: [
        [`${TEXTS}.label_beneficiary_ref`, this.record.bankReferenceNumber],
        [`${TEXTS}.label_transaction_date`, this.#entry?.transDate],
        [`${TEXTS}.label_beneficiary_name`, this.#entry?.benFirstName],
        [`${TEXTS}.label_total_amount`, this.#entry?.netAmnt],
        [`${TEXTS}.label_status`, this.record.state],
      ],
    },
  ];
}

/** The ticket's label is followed by the response code, not by the ticket. */
function ticketNote(record: Cancellation): Note | null {
  if (!(record instanceof SendoraCancellationRequest) || !(record.siebelTicket || record.responseCodeTransaction)) return null;
  const ticket = { label: `${TEXTS}.siebel_ticket`, separator: ' ', value: record.responseCodeTransaction } as const;
  return {
    icon: 'exclamationTriangle',
    lines: [`${TEXTS}.cancel_moneygram_success_note_1`, ticket, `${TEXTS}.cancel_moneygram_success_note_2`],
  };
}

@Component({
  selector: 'ravo-sendora-transaction-history-cancel-moneygram-summary-view',
  imports,
  templateUrl: './cancel-summary-view.html',
})
export class SendoraTransactionHistoryCancelMoneygramSummaryViewComponent extends CancelSummaryView {
  protected readonly note = ticketNote(this.record);
  protected readonly boxes = directCancellationBoxes(this.record.sendoraTransaction);
}
