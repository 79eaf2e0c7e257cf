import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { StepPageComponent } from '@shared/page/step-page';

/** Which account pays. */
@Component({
  selector: 'ravo-transfers-kvb-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.kvb.title" stepTitle="private.transfers.kvb.from" [step]="2">
      <ravo-account-picker [accounts]="accounts()" [passiveAccounts]="passiveAccounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class TransfersKvbFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);

  protected readonly accounts = toSignal(this.#transfers.activeAccounts);
  protected readonly passiveAccounts = toSignal(this.#transfers.passiveAccounts);

  protected choose(account: Account): void {
    this.#transfers.transfer.accountFrom = account;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
