/*
 * Offers the riyal accounts to pay from by handing two account lists and a set of message keys to
 * the shared step. The lists are streams of the accounts facade, turned into signals so that the
 * template follows them.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type AccountChecks } from '@shared/pickers/account-picker';
import { TransferFromStepComponent } from '@shared/transfers/transfer-from-step';

/** Which riyal account pays. */
@Component({
  selector: 'ravo-transfers-local-from-view',
  imports: [TransferFromStepComponent],
  template: `
    <ravo-transfer-from-step
      title="private.transfers.local.title"
      stepTitle="private.transfers.local.from"
      [accounts]="accounts()"
      [passiveAccounts]="withPassive()"
      [checks]="checks"
    />
  `,
})
export class TransfersLocalFromViewComponent {
  readonly #accounts = inject(AccountsFacade);

  /**
   * Without an initial value the signal is undefined until the stream first emits, so the step has
   * to accept a missing list.
   */
  protected readonly accounts = toSignal(this.#accounts.sarActiveAccounts);
  protected readonly withPassive = toSignal(this.#accounts.sarActiveAndPassiveAccounts);
  protected readonly checks: AccountChecks = {
    title: 'private.transfers.local.error',
    noFunds: 'private.transfers.local.error_empty_account',
    sameAccount: 'private.transfers.local.error_same_account',
  };
}
