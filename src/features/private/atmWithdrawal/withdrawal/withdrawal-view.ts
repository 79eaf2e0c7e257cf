/*
 * Lets the customer pick the account for an emergency cash request. Creating the view starts the
 * loading of the accounts, and the facade's response feeds the picker. A choice goes into the
 * request held by the facade, and an event then moves the flow on.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { type Account } from '@domains/accounts/models/account';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Which account the cash is taken from. */
@Component({
  selector: 'ravo-atm-withdrawal-withdrawal-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.atm_withdrawal.title" stepTitle="private.atm_withdrawal.from" [step]="1" [steps]="2">
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class AtmWithdrawalWithdrawalViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cash = inject(AtmWithdrawalFacade);

  protected readonly source = this.#cash.accountsResponse;
  /**
   * Without an initial value `toSignal` gives undefined until `value$` emits, so the picker has to
   * cope with that.
   */
  protected readonly accounts = toSignal(this.source.value$);

  constructor() {
    this.#cash.loadAccounts();
  }

  protected choose(account: Account): void {
    // Set before the event, so that whatever reacts to `details` already finds the account in the
    // request.
    this.#cash.emergencyCashRequest.ownAccount = account;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
