/*
 * Offers the accounts that may pay and stores the chosen one in `SadadFacade`, where the
 * confirmation finds it. The accounts come as two lists, active and passive, and the picker gets
 * the response they belong to as well.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Which account pays. A hidden one may. */
@Component({
  selector: 'ravo-sadad-payments-payments-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.payments.sadad_payments_title" stepTitle="common.from" [step]="2" [steps]="2" (back)="back()">
      <ravo-account-picker [of]="source" [accounts]="accounts()" [passiveAccounts]="passiveAccounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class SadadPaymentsPaymentsFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);

  protected readonly source = this.#sadad.hiddenAccountsResponse;
  /**
   * Undefined, like the passive ones, until the stream has given its first value.
   */
  protected readonly accounts = toSignal(this.#sadad.activeHiddenAccountsWithSadadPayment);
  protected readonly passiveAccounts = toSignal(this.#sadad.passiveHiddenAccountsWithSadadPayment);

  protected choose(account: Account): void {
    // Stored before the event, since the confirmation reads the account just once, when it is
    // made.
    this.#sadad.selectedAccount = account;
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }

  protected back(): void {
    // Leads back the way the customer came: over the update of the beneficiary if that step was
    // due, or else to the list of bills.
    this.#activeFlow.sendEvent({ name: this.#sadad.hasToUpdateBeneficiary ? 'updateBeneficiary' : 'back' });
  }
}
