/*
 * Feeds the shared step in which the paying account is chosen. It brings the active and passive
 * accounts from `AccountsFacade` and the texts for this kind of transfer, while the choice itself
 * is left to the shared component.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type AccountChecks } from '@shared/pickers/account-picker';
import { TransferFromStepComponent } from '@shared/transfers/transfer-from-step';

/** Which account pays. */
@Component({
  selector: 'ravo-transfers-international-from-account-view',
  imports: [TransferFromStepComponent],
  template: `
    <ravo-transfer-from-step
      title="private.transfers.international.header_title"
      stepTitle="private.transfers.international.from"
      [accounts]="accounts()"
      [passiveAccounts]="passiveAccounts()"
      [checks]="checks"
    />
  `,
})
export class TransfersInternationalFromAccountViewComponent {
  readonly #accounts = inject(AccountsFacade);

  /**
   * Undefined until the stream gives its first value. `toSignal` also ends the subscription when
   * the component is destroyed.
   */
  protected readonly accounts = toSignal(this.#accounts.activeAccounts);
  protected readonly passiveAccounts = toSignal(this.#accounts.passiveAccounts);
  /**
   * These are translation keys for the notices about an account without funds and about the same
   * account on both sides.
   */
  protected readonly checks: AccountChecks = {
    title: 'private.transfers.international.error',
    noFunds: 'private.transfers.international.error_empty_account',
    sameAccount: 'private.transfers.international.error_same_account',
  };
}
