/*
 * Shows the result of an own-card payment with a note and a receipt. The boxes are those of the
 * confirm step, built from the payment response and the account list that the two facades hold.
 */
import { Component, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { ownPaymentBoxes } from '../own-payment-boxes';

@Component({
  selector: 'ravo-cc-own-ccpayments-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.credit_cards.own_ccpayments.title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class OwnPaymentsSummaryViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly note: Note = { lines: ['private.credit_cards.own_ccpayments.summary_message'] };
  /**
   * Plain values, read once at creation, where the confirm step computes its boxes again. If the
   * accounts aren't loaded yet, the account is shown as the payment carries it.
   */
  protected readonly boxes = ownPaymentBoxes(this.#cards.cardOwnPaymentResponse.value, inject(AccountsFacade).accountsResponse.value);
  /**
   * Passed as a function, so the PDF isn't requested by this line itself.
   */
  protected readonly receipt = receipt(() => this.#cards.loadOwnPaymentsPdfById());
}
