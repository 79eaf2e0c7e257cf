/*
 * Reports the outcome of the running cancellation and offers its receipt. The base takes the
 * record from Cancellations once and derives the success line from its state; the subclasses build
 * their note and boxes from these. That works because base fields are initialised before those of
 * a subclass.
 */
import { Component, inject } from '@angular/core';
import { type Cancellation } from '@domains/sendora/facades/sendora-state';
import { SendoraCancellationRequest } from '@domains/sendora/models/sendora';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type NoteLine } from '@shared/confirmation/dear-note/note-lines';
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
  /**
   * Without a running cancellation an empty request stands in, so the fields below still have a
   * record to read.
   */
  protected readonly record = this.#cancellations.running ?? new SendoraCancellationRequest();
  protected readonly receipt = receipt(() => this.#cancellations.receipt(this.record));
  /**
   * Empty unless the state is exactly SUCCESS, so the subclasses can spread it without a check.
   */
  protected readonly done: readonly NoteLine[] = this.record.state === 'SUCCESS' ? [`${TEXTS}.cancel_moneygram_success_note_1`] : [];
}

@Component({ selector: 'ravo-sendora-transaction-history-cancel-summary-view', imports, templateUrl: './cancel-summary-view.html' })
export class SendoraTransactionHistoryCancelSummaryViewComponent extends CancelSummaryView {
  readonly #entry = this.record.sendoraTransaction;

  protected readonly note: Note = { icon: 'exclamationTriangle', lines: [...this.done, `${TEXTS}.warning_message`] };
  protected readonly boxes: readonly RecordBox[] = [
    {
      title: 'common.details',
      rows: [
        [`${TEXTS}.label_ref_number`, this.record.bankReferenceNumber],
        [`${TEXTS}.label_transaction_date`, this.#entry?.transDate],
        [`${TEXTS}.label_beneficiary_name`, this.#entry?.benFirstName],
        [`${TEXTS}.label_total_amount`, this.#entry?.netAmnt],
        [`${TEXTS}.label_status`, this.record.state],
      ],
    },
  ];
}

/** The ticket's label is followed by the response code, not by the ticket. */
function ticketLines(record: Cancellation): readonly NoteLine[] {
  // The type test comes first because it narrows the record to the class whose two fields are read
  // next. Either field is enough for the lines; with neither, the list is empty.
  if (!(record instanceof SendoraCancellationRequest) || !(record.siebelTicket || record.responseCodeTransaction)) return [];
  return [
    { label: `${TEXTS}.siebel_ticket`, separator: ' ', value: record.responseCodeTransaction },
    `${TEXTS}.cancel_moneygram_success_note_2`,
  ];
}

@Component({
  selector: 'ravo-sendora-transaction-history-cancel-moneygram-summary-view',
  imports,
  templateUrl: './cancel-summary-view.html',
})
export class SendoraTransactionHistoryCancelMoneygramSummaryViewComponent extends CancelSummaryView {
  readonly #lines = [...this.done, ...ticketLines(this.record)];

  /**
   * With state SUCCESS and a response code there are three lines: one from done and two from
   * ticketLines. With another state and neither ticket nor code there are none, and the note is
   * null.
   */
  protected readonly note: Note | null = this.#lines.length ? { icon: 'exclamationTriangle', lines: this.#lines } : null;
  protected readonly boxes = directCancellationBoxes(this.record.sendoraTransaction);
}
