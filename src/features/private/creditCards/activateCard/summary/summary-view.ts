/*
 * Ends the activation with a note and the card that was activated. The confirm step leaves that
 * card in selectedCard just before the flow comes here.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';

@Component({
  selector: 'ravo-cc-activate-card-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.activate.title" [note]="note" finishId="activateSummary">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class ActivateCardSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly note: Note = { lines: ['private.credit_cards.activate.note'] };
  /**
   * Read once on creation, so a later change to selectedCard doesn't show. Without a card there
   * are no boxes, and the note stands alone.
   */
  protected readonly boxes: readonly RecordBox[] = this.#cards.selectedCard
    ? [{ title: 'private.credit_cards.activate.card', card: this.#cards.selectedCard }]
    : [];
}
