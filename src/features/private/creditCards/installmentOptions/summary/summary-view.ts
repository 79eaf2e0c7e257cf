/*
 * Shows the finished instalment plan with a note and a receipt. The program comes from the last
 * response held by the cards facade and the card from its selection, and installmentBoxes turns
 * them into the boxes.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { installmentBoxes } from '../installment-boxes';

@Component({
  selector: 'ravo-cc-installment-options-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.installment_options.title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class InstallmentOptionsSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly note: Note = { lines: ['private.credit_cards.installment_options.summary_note'] };
  /**
   * Read once, when the view is created: a response that arrives later doesn't change the boxes.
   * The field initialisers run from top to bottom, so #cards has to stay above.
   */
  protected readonly boxes = installmentBoxes(
    this.#cards.installmentProgramsResponse.value,
    this.#cards.selectedCard,
    inject(TranslateService),
  );
  /**
   * The PDF call is handed over as a function, so creating this field doesn't itself run it.
   */
  protected readonly receipt = receipt(() => this.#cards.loadInstallmentProgramsPdfById());
}
