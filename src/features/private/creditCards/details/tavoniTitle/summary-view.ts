/*
 * Shows the customer that the program was changed, with the boxes of the change and a receipt. It
 * loads nothing for the boxes, so the facade must still hold the change when the view is created.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { tavoniBoxes } from './tavoni-boxes';

@Component({
  selector: 'ravo-tavoni-title-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.details.title" [note]="note" back="finish" finishId="finishButton" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class TavoniTitleSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly note: Note = { lines: ['private.credit_cards.details.success_tavoni'] };
  /**
   * Built once and not computed: a later change in the facade does not reach these boxes.
   */
  protected readonly boxes = tavoniBoxes(this.#cards.cardChangeTavoni, false);
  /**
   * The call sits in a function, so the receipt decides when the PDF is requested.
   */
  protected readonly receipt = receipt(() => this.#cards.getChangeTavoniPdfById());
}
