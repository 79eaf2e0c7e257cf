/*
 * Shows the shared account step under the heading of the transaction history; choosing the account
 * is left to that component.
 */
import { Component } from '@angular/core';
import { AccountStepComponent } from '@shared/accounts/history/account-step';

@Component({
  selector: 'ravo-accounts-account-transaction-history-accounts-view',
  imports: [AccountStepComponent],
  template: '<ravo-account-step heading="private.accounts.account_transaction_history.title" />',
})
export class AccountsAccountTransactionHistoryAccountsViewComponent {}
