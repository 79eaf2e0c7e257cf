import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { cashAdvanceBoxes } from '../cash-advance-boxes';

@Component({
  selector: 'ravo-cc-cash-advance-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.cash_advance.title" [note]="note" [receipt]="receipt" [back]="leave" [finish]="leave">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class CashAdvanceSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly note: Note = { lines: ['private.credit_cards.cash_advance.success_message'] };
  protected readonly boxes = cashAdvanceBoxes(this.#cards.cardCashAdvanceResponse.value);
  protected readonly receipt = receipt(() => this.#cards.loadCashAdvancePdf());
  protected readonly leave = { event: 'finish', clear: () => this.#cards.reset() };
}
