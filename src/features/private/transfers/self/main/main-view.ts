/*
 * Picks the receiving account of a transfer between own accounts. The accounts are requested as
 * the view is built and reach the picker as a signal. A choice goes into the request that
 * TransfersFacade holds, and the flow then moves on by an event.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Which account gets the money. */
@Component({
  selector: 'ravo-transfers-self-main-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.self.title" stepTitle="common.to_colon" [step]="1" (back)="back()">
      <ravo-account-picker hasSearch [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class TransfersSelfMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);

  protected readonly source = this.#transfers.accountsResponse;
  /**
   * Undefined until activeAccounts first emits, as no initial value is given.
   */
  protected readonly accounts = toSignal(this.#transfers.activeAccounts);

  constructor() {
    this.#transfers.loadAccounts();
  }

  protected choose(account: Account): void {
    // Stored before the event is sent, so the next step finds it on the facade.
    this.#transfers.ownTransferRequest.accountTo = account;
    this.#activeFlow.sendEvent({ name: 'from' });
  }

  protected back(): void {
    // The draft goes first, as back finishes the flow from this step.
    this.#transfers.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
