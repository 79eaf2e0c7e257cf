/*
 * Shows the shared nickname step under the heading of the transaction history; changing the
 * nickname is left to that component.
 */
import { Component } from '@angular/core';
import { NicknameStepComponent } from '@shared/accounts/history/nickname-step';

@Component({
  selector: 'ravo-accounts-account-transaction-history-update-nickname',
  imports: [NicknameStepComponent],
  template: '<ravo-nickname-step heading="private.accounts.account_transaction_history.title" />',
})
export class AccountsAccountTransactionHistoryUpdateNicknameComponent {}
