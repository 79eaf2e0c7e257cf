/*
 * Last page of the application: shows the chosen product, the boxes with the application's data
 * and a receipt to fetch as a PDF. Everything comes from what earlier steps left in the cards
 * facade, read once as the page is made.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { applicationBoxes } from '../application-boxes';
import { ProductTileComponent } from '../product-tile';

@Component({
  selector: 'ravo-cc-apply-track-card-summary-view',
  imports: [ProductTileComponent, RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.apply_track_card.title" [note]="note" finishId="saveChanges" [receipt]="receipt">
      <ravo-card-product [product]="product" [name]="productName" />
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class CcApplyTrackCardSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly note: Note = { lines: ['private.credit_cards.apply_track_card.success_apply'] };
  /**
   * The object stored at the tap, so its `bin` finds the picture that was loaded then. If none is
   * stored, the tile shows its icon.
   */
  protected readonly product = this.#cards.imageCard?.card;
  protected readonly productName = this.#cards.cardApplication?.cardLogoName;
  protected readonly boxes = applicationBoxes(this.#cards, inject(TranslateService), false);
  /**
   * Passed as a function, so that building the page does not itself ask for the PDF.
   */
  protected readonly receipt = receipt(() => this.#cards.getApplicationsPdfById());
}
