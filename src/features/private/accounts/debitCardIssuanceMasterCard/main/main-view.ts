/*
 * Lets the customer pick the account for a new debit card and creates the transaction from that
 * choice. The accounts are loaded on opening, narrowed to those that can take a card, and offered
 * in the picker. Choosing one sends the request and then moves the flow to the confirm step.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account } from '@domains/accounts/models/account';
import { CardsFacade } from '@domains/cards/facades/cards-facade';
import { NewDebitCardRequest, NewDebitCardRequestEnums } from '@domains/cards/models/debit-cards';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { map } from 'rxjs';

/**
 * The currency is compared in capitals, so 'sar' counts the same as 'SAR'. A missing balance or
 * currency fails the comparison and leaves the account out.
 */
const takesCard = ({ allowtransaction, balance }: Account) => !!allowtransaction && balance?.currency?.toUpperCase() === SAR_CURRENCY;

/** Which account the card is for. A tap creates the transaction. */
@Component({
  selector: 'ravo-accounts-debit-card-issuance-master-card-main-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.accounts.debit_card_issuance_master_card.header_title"
      stepTitle="private.accounts.debit_card_issuance_master_card.from"
      [step]="2"
    >
      <ravo-account-picker
        none="private.accounts.debit_card_issuance_master_card.no_accounts_found"
        [of]="source"
        [accounts]="accounts()"
        (chosen)="choose($event)"
      />
    </ravo-step-page>
  `,
})
export class AccountsDebitCardIssuanceMasterCardMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #cards = inject(CardsFacade);

  protected readonly source = this.#accounts.accountsResponse;
  protected readonly accounts = toSignal(this.#accounts.activeAccounts.pipe(map((accounts) => accounts.filter(takesCard))));

  constructor() {
    this.#accounts.loadAccounts();
  }

  protected choose({ id }: Account): void {
    // The account id is sent as text, and issuanceBoxes later compares it with String(id) to find
    // the IBAN.
    const request = new NewDebitCardRequest({
      accountId: String(id),
      operationType: NewDebitCardRequestEnums.OperationType.NEW,
      newIssuance: 'Y',
      middleName: '',
    });
    // The confirm page takes its transaction from debitCardNewResponse as it is created, so the
    // event belongs after the request.
    this.#activeFlow.sendEventAfter(this.#cards.createDebitNew(request), { name: 'confirm' });
  }
}
