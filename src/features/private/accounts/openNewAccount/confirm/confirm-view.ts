/*
 * Turns the choices kept in the facade into an opening request, posts it as a transaction and
 * shows it for confirmation. The shared confirmation runs the course: it gets the transaction,
 * what to send for each state, what to do when done and how to leave. The boxes show the same
 * request that is posted, so what the customer reads is what is sent. The result is stored in the
 * facade for the summary.
 */
import { Component, inject } from '@angular/core';
import { NewAccountOpeningType, NewAccountsFacade } from '@domains/accounts/facades/new-accounts-facade';
import { NewAccountOpeningRequest } from '@domains/accounts/models/new-accounts';
import { TranslateService } from '@framework/i18n/translate-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';

/** No screen offers to copy the signature: every request asks for it. */
const requestOf = ({ primaryAccount, selectedCurrency, selectedReason, showCopySignature }: NewAccountsFacade) =>
  new NewAccountOpeningRequest({
    type: NewAccountOpeningType.ADDITIONAL_ACCOUNT_OPENING,
    alreadyExecuted: false,
    reason: selectedReason?.key,
    reasonDescription: selectedReason?.description,
    currency: selectedCurrency?.key,
    currencyDescription: selectedCurrency?.description,
    copySignature: true,
    copySignatureResult: 'COPIED',
    showCopySignature,
    // The bank wants the number here, not the id.
    primaryAccountId: primaryAccount?.number,
    linkedAccountId: primaryAccount?.id,
    linkedAccountNumber: primaryAccount?.number,
    linkedAccountCurrency: primaryAccount?.currency?.currency,
    linkedAccountPrimary: primaryAccount?.primary,
  });

/** Creates the transaction on opening. */
@Component({
  selector: 'ravo-accounts-open-new-account-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.accounts.open_new_account.open_new_account_title" (back)="confirmation.leave('cancel')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class AccountsOpenNewAccountConfirmViewComponent {
  readonly #opening = inject(NewAccountsFacade);
  /**
   * Built once from the facade, so the choices must be stored before this view opens. It has to
   * stay above the confirmation and the boxes, since fields are set in order and the boxes read it
   * at once.
   */
  readonly #request = requestOf(this.#opening);

  protected readonly confirmation = confirmation<NewAccountOpeningRequest, 'cancel' | 'main'>({
    transaction: () => this.#opening.postNewAccount({ body: this.#request }),
    // The transaction's id decides what is loaded or cancelled. Only 'SUCCESS' loads the new
    // account; any other state cancels the opening.
    send: ({ id }, state) => (state === 'SUCCESS' ? this.#opening.loadNewAccount(id) : this.#opening.cancelNewAccount(id)),
    afterFailure: 'on',
    // The opened account is stored before the step's name is returned, so the summary can find it
    // in the facade.
    done: (opened) => {
      this.#opening.newAccount = opened;
      return 'summary';
    },
    exits: { cancel: { cancels: 'first', event: 'back' }, main: { cancels: 'first', event: 'main' } },
  });

  /**
   * The step 'main' on the second box is what its edit event passes to leave(), so it must be one
   * of the exits above. Currency and description are joined: a key 'USD' with the description 'US
   * Dollar' reads 'USD - US Dollar'.
   */
  protected readonly boxes: readonly RecordBox<'main'>[] = [
    {
      title: 'private.accounts.open_new_account.linked_account',
      party: { name: inject(TranslateService).instant('private.accounts.open_new_account.my_account') },
      balance: this.#opening.primaryAccount?.balance,
      lines: [this.#opening.primaryAccount?.iban],
    },
    {
      title: 'common.details',
      step: 'main',
      rows: [
        ['private.accounts.open_new_account.account_currency', `${this.#request.currency} - ${this.#request.currencyDescription}`],
        ['private.accounts.open_new_account.account_opening_reason', this.#request.reasonDescription],
      ],
    },
  ];
}
