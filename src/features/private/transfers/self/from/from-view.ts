/*
 * Lists the customer's accounts without the one that receives the money, stores the chosen one in
 * the draft and moves on to the details. The receiving account is read from the draft, so it has
 * to be chosen before this view is built.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { type AccountChecks, AccountPickerComponent } from '@shared/pickers/account-picker';

/** Which of the other accounts pays. */
@Component({
  selector: 'ravo-transfers-self-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.self.title" stepTitle="common.from_colon" [step]="2">
      <ravo-account-picker [of]="source" [accounts]="others()" [checks]="checks" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class TransfersSelfFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);
  readonly #draft = this.#transfers.ownTransferRequest;
  readonly #accounts = toSignal(this.#transfers.activeAccounts);

  protected readonly source = this.#transfers.accountsResponse;
  /**
   * Stays undefined until the accounts arrive, which differs from an empty list. With accounts 1,
   * 2 and 3 and the money going to 2, the customer sees 1 and 3.
   */
  protected readonly others = computed(() => this.#accounts()?.filter(({ id }) => id !== this.#draft.accountTo?.id));
  protected readonly checks: AccountChecks = {
    title: 'private.transfers.self.error',
    noFunds: 'private.transfers.self.error_empty_account',
    sameAccount: 'private.transfers.self.error_same_account',
    other: this.#draft.accountTo,
  };

  constructor() {
    this.#transfers.loadAccounts();
  }

  protected choose(account: Account): void {
    // The account is stored before the event is sent, because the details form reads it from the
    // draft as soon as it is created.
    this.#draft.accountFrom = account;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
