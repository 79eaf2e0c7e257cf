/*
 * Tells the customer how the amendment ended, repeats the names and offers the receipt. The
 * confirm step passes its result along as flow data, and the names come from the request still
 * held in the facade. Leaving by either way clears that request.
 */
import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { type SendoraAmendRequest } from '@domains/sendora/models/sendora';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { amendBoxes, TEXTS, TITLE } from '../amend-boxes';

@Component({
  selector: 'ravo-sendora-transfer-amend-summary-view',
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
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class SendoraTransferAmendSummaryViewComponent {
  readonly #sendora = inject(SendoraFacade);
  readonly #result = inject(FlowFacade).getData<SendoraAmendRequest>('result');

  protected readonly title = TITLE;
  /**
   * Without a result the note becomes a warning, and `receipt` below stays empty too.
   */
  protected readonly note: Note = this.#result
    ? { lines: [`${TEXTS}.note_description_1`, `${TEXTS}.note_description_2`] }
    : { kind: 'hasWarning', lines: [`${TEXTS}.error_note_description`] };
  /**
   * The rows take their values here, once, so setting the request to null later does not blank
   * them.
   */
  protected readonly boxes = amendBoxes(this.#sendora.transfersAmendRequest);
  protected readonly receipt = this.#result && receipt(() => this.#sendora.loadAmendSendoraTransferPdfById(this.#result?.id ?? ''));
  /**
   * An arrow function keeps `this`, since the template hands it over as a plain value in `{ clear
   * }`.
   */
  protected readonly clear = () => (this.#sendora.transfersAmendRequest = null);
}
