/*
 * Loads the accounts that can pay and lets the customer pick one. The picker gets the response
 * itself as well as the accounts taken from it. A choice is stored in the shared facade, and an
 * event then moves the flow on to details.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Which riyal account pays. */
@Component({
  selector: 'ravo-ips-transfer-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.transfers.ips.ips_transfers.title"
      stepTitle="private.transfers.ips.ips_transfers.from"
      [step]="1"
      [steps]="2"
    >
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class IpsTransferFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #ips = inject(IpsTransferFacade);

  protected readonly source = this.#ips.sarAccountResponse;
  /**
   * Undefined until the response emits for the first time, unless it does so at once on
   * subscription.
   */
  protected readonly accounts = toSignal(this.source.value$);

  constructor() {
    this.#ips.loadActiveProxyInquirySarAccounts();
  }

  protected choose(account: Account): void {
    // Stored before the event is sent, so that the next step finds the account when it is created.
    this.#ips.selectedAccount = account;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
