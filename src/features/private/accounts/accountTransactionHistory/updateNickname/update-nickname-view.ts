import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { AccountUpdateNicknameComponent } from '@shared/accounts/account-update-nickname';
import { StepPageComponent } from '@shared/page/step-page';

@Component({
  selector: 'ravo-accounts-account-transaction-history-update-nickname',
  imports: [AccountUpdateNicknameComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.accounts.account_transaction_history.title">
      <ravo-account-update-nickname (backEvent)="activeFlow.sendEvent({ name: 'back' })" />
    </ravo-step-page>
  `,
})
export class AccountsAccountTransactionHistoryUpdateNicknameComponent {
  protected readonly activeFlow = inject(FlowFacade);
}
