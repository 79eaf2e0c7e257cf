/*
 * Shows the details of the account that was just opened and offers a PDF about it. The new account
 * is taken from the facade once, when the page is built, and feeds both the box of details and the
 * receipt. When the page is destroyed it resets the facade.
 */
import { Component, DestroyRef, inject } from '@angular/core';
import { NewAccountsFacade } from '@domains/accounts/facades/new-accounts-facade';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';

/** The account is open. */
@Component({
  selector: 'ravo-accounts-open-new-account-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.accounts.open_new_account.open_new_account_title"
      finishId="finishOpenNewAccount"
      back="finish"
      [note]="{ lines: ['private.accounts.open_new_account.new_account_success_message'] }"
      [receipt]="receipt"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
  host: { class: 'summary-view' },
})
export class AccountsOpenNewAccountSummaryViewComponent {
  readonly #opening = inject(NewAccountsFacade);
  /**
   * Has to stand above boxes and receipt: fields are set from top to bottom, and boxes reads this
   * one at once. Without a new account the rows keep their labels and have undefined values.
   */
  readonly #opened = this.#opening.newAccount;

  protected readonly boxes: readonly RecordBox[] = [
    {
      title: 'private.accounts.open_new_account.new_account_details',
      rows: [
        ['private.accounts.open_new_account.account_iban', this.#opened?.newAccountIBAN],
        ['private.accounts.open_new_account.account_number', this.#opened?.newAccountNumber],
        ['private.accounts.open_new_account.account_currency', this.#opened?.currency],
        ['private.accounts.open_new_account.linked_account', this.#opening.primaryAccount?.formatedIban],
      ],
    },
  ];
  protected readonly receipt = receipt(() => this.#opening.downloadNewAccountPdf({ params: { id: this.#opened?.id ?? '' } }));

  constructor() {
    // Tied to the destruction of the page rather than to a button, so the reset follows whichever
    // way the customer leaves.
    inject(DestroyRef).onDestroy(() => this.#opening.reset());
  }
}
