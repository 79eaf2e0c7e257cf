import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { copyOf } from '@framework/models/copy-of';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { changeLimitBoxes } from '../change-limit-boxes';

@Component({
  selector: 'ravo-cc-change-limit-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.change_limit.title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class ChangeLimitSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  readonly #change = this.#cards.postChangeLimitResponse.value;
  readonly #card = this.#cards.selectedCard;
  readonly #texts = inject(TranslateService);

  protected readonly note: Note = {
    lines: [{ subject: this.#card?.cardType, sentence: 'private.credit_cards.change_limit.limit_changed' }],
  };
  protected readonly boxes = changeLimitBoxes(
    this.#change,
    // The list is from before the change.
    this.#card && copyOf(this.#card, { cardLimit: this.#change?.newLimit }),
    this.#cards.selectedCardLendingProgram,
    this.#texts,
  );
  protected readonly receipt = receipt(() => this.#cards.downloadChangeLimitsPdf());
}
