/*
 * Feeds the shared step with the accounts that can be chosen and the passive ones, as two separate
 * lists. Storing the choice and moving on are left to that step.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TransferFromStepComponent } from '@shared/transfers/transfer-from-step';

/** Which account pays. */
@Component({
  selector: 'ravo-transfers-kvb-from-view',
  imports: [TransferFromStepComponent],
  template: `
    <ravo-transfer-from-step
      title="private.transfers.kvb.title"
      stepTitle="private.transfers.kvb.from"
      [accounts]="accounts()"
      [passiveAccounts]="passiveAccounts()"
    />
  `,
})
export class TransfersKvbFromViewComponent {
  readonly #transfers = inject(TransfersFacade);

  /**
   * Both lists may be undefined at first, and toSignal ends their subscriptions when the page is
   * destroyed.
   */
  protected readonly accounts = toSignal(this.#transfers.activeAccounts);
  protected readonly passiveAccounts = toSignal(this.#transfers.passiveAccounts);
}
