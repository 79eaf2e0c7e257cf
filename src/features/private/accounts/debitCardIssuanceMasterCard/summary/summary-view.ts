/*
 * Shows the receipt of an ordered card from the answer that the facade still holds. The request is
 * read once, its facts are turned into label and value rows, and these join the account box that
 * the confirm page shows as well. The fields build on each other, so their order of declaration
 * matters.
 */
import { Component, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CardsFacade } from '@domains/cards/facades/cards-facade';
import { NewDebitCardRequest } from '@domains/cards/models/debit-cards';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { type BoxRow, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { issuanceBoxes } from '../issuance-boxes';

/** The card is ordered. */
@Component({
  selector: 'ravo-accounts-debit-card-issuance-master-card-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.accounts.debit_card_issuance_master_card.header_title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class AccountsDebitCardIssuanceMasterCardSummaryViewComponent {
  readonly #cards = inject(CardsFacade);
  /**
   * With no answer held, an empty request stands in, so the page can still be built without null
   * checks in the fields below.
   */
  readonly #request = this.#cards.debitCardNewResponse.value ?? new NewDebitCardRequest();
  /**
   * When formatDate gives an empty result, the expiry date is shown as it came.
   */
  readonly #facts: readonly BoxRow[] = [
    ['private.accounts.debit_card_issuance_master_card.reference_number', this.#request.journalId],
    ['private.accounts.debit_card_issuance_master_card.requested_date', this.#request.issuanceDate],
    [
      'private.accounts.debit_card_issuance_master_card.expiry_date',
      formatDate(this.#request.expiryDate, DATE_FORMAT) || this.#request.expiryDate,
    ],
    ['private.accounts.debit_card_issuance_master_card.time_of_the_newly_generated_reference_number', this.#request.time],
  ];

  protected readonly note: Note = {
    lines: [
      'private.accounts.debit_card_issuance_master_card.success_mada',
      'private.accounts.debit_card_issuance_master_card.thank_you_varenta',
    ],
  };
  /**
   * Facts without a value are left out. With only a reference number and a time, two rows stand
   * between the account and the disclaimer.
   */
  protected readonly boxes = issuanceBoxes(
    this.#request,
    inject(AccountsFacade).accountsResponse.value,
    this.#facts.filter(([, value]) => value),
  );
  /**
   * The load is wrapped in a function, so the PDF is requested only when the receipt calls it.
   */
  protected readonly receipt = receipt(() => this.#cards.loadDebitNewPdf({ params: { transactionId: this.#request.id ?? '' } }));
}
