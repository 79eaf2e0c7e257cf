/*
 * Gives the shared account step the heading of this flow; choosing an account is left entirely to
 * that shared component.
 */
import { Component } from '@angular/core';
import { AccountStepComponent } from '@shared/accounts/history/account-step';

@Component({
  selector: 'ravo-accounts-new-account-transaction-history-account-view',
  imports: [AccountStepComponent],
  template: '<ravo-account-step heading="private.accounts.new_account_transaction_history.title" />',
})
export class AccountsNewAccountTransactionHistoryAccountViewComponent {}
