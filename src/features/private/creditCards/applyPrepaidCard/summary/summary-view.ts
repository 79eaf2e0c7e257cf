import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { prepaidBoxes } from '../prepaid-boxes';

@Component({
  selector: 'ravo-cc-apply-prepaid-card-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.apply_prepaid_card.title" [note]="note" finishId="finishPrepaid" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class CcApplyPrepaidCardSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly note: Note = { lines: ['private.credit_cards.apply_prepaid_card.note'] };
  protected readonly boxes = prepaidBoxes('common.details', this.#cards);
  protected readonly receipt = receipt(() => this.#cards.getPrepaidApplicationPdfById());
}
