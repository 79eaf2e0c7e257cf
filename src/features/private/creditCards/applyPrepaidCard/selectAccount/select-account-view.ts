import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account } from '@domains/accounts/models/account';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Any account will do, whatever its status or currency. */
@Component({
  selector: 'ravo-cc-apply-prepaid-card-select-account-main-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.credit_cards.apply_prepaid_card.title">
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class CcApplyPrepaidCardSelectAccountViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #cards = inject(CreditCardsFacade);

  protected readonly source = this.#accounts.accountsResponse;
  protected readonly accounts = toSignal(this.source.value$);

  constructor() {
    this.#accounts.loadAccounts();
  }

  protected choose(account: Account): void {
    this.#cards.selectedAccount = account;
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
