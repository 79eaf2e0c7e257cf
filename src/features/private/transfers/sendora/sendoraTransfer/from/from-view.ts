import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account } from '@domains/accounts/models/account';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { TITLE } from '../transfer-texts';

/** Which account pays: one in riyals, which may be passive. */
@Component({
  selector: 'ravo-sendora-transfer-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" stepTitle="private.transfers.sendora.sendora_transfer.from" [step]="2">
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class SendoraTransferFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #sendora = inject(SendoraFacade);

  protected readonly title = TITLE;
  protected readonly source = this.#accounts.accountsResponse;
  protected readonly accounts = toSignal(this.#accounts.sarActiveAndPassiveAccounts);

  constructor() {
    this.#accounts.loadAccounts();
  }

  protected choose(account: Account): void {
    this.#sendora.sendoraTransfer.accountFrom = account;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
