import { Component, ErrorHandler, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import type { Account } from '@domains/accounts/models/account';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import type { TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPrimaryComponent } from '../account-primary';

/** The customer chooses whose history to see, and which account is the main one. */
@Component({
  selector: 'ravo-account-step',
  imports: [AccountPrimaryComponent, NoResultsComponent, StepPageComponent, TranslatePipe],
  template: `
    <ravo-step-page [title]="heading()">
      @for (account of accounts(); track account.id) {
        <ravo-account-primary [account]="account" (actionEvent)="choose(account)" (makeAccountMain)="makeMain($event)" />
      } @empty {
        <ravo-no-results [of]="held" [message]="'common.no_accounts_available' | translate" />
      }
    </ravo-step-page>
  `,
})
export class AccountStepComponent {
  readonly heading = input.required<TextKey>();

  readonly #accounts = inject(AccountsFacade);
  readonly #activeFlow = inject(FlowFacade);
  readonly #errors = inject(ErrorHandler);
  protected readonly held = this.#accounts.accountsResponse;
  protected readonly accounts = toSignal(this.held.valueNotNull$);

  constructor() {
    this.#accounts.loadAccounts();
  }

  protected choose(account: Account): void {
    this.#accounts.selectedAccount = account;
    this.#activeFlow.sendEvent({ name: 'back' });
  }

  protected makeMain(account: Account): void {
    this.#accounts.patchPrimaryById(account, false).subscribe({
      next: () => this.#accounts.loadAccounts(),
      error: (failure) => raise(failure, this.#errors),
    });
  }
}
