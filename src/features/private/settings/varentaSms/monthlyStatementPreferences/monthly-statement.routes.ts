import { inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { VarentaSmsMonthlyStatementPreferencesTransactionConfirmViewComponent } from './confirm/confirm-view';
import { VarentaSmsMonthlyStatementPreferencesTransactionReceiptViewComponent } from './receipt/receipt-view';
import { VarentaSmsMonthlyStatementPreferencesTransactionViewComponent } from './transaction/transaction-view';

const toEntry = step('transaction', Back);

class SettingsVarentaSmsMonthlyStatementPreferencesFlow extends flow(SettingsFlowNames.varenta_sms.monthly_statement_preferences) {
  readonly #users = inject(UserFacade);

  /** A choice that was never confirmed must not be ticked at the next visit. */
  resets = [{ reset: () => this.#users.changeMonthlyStatementPreferenceResponse.clear() }];

  transactionProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  confirmProcess = on({ receipt: step('receipt', Forward), transaction: toEntry, back: toEntry, cancel: toEntry });
  receiptProcess = on({ back: finish(), finish: finish() });
}

export const MonthlyStatementPreferencesModule = flowRoutes([
  SettingsVarentaSmsMonthlyStatementPreferencesFlow,
  {
    transaction: VarentaSmsMonthlyStatementPreferencesTransactionViewComponent,
    confirm: VarentaSmsMonthlyStatementPreferencesTransactionConfirmViewComponent,
    receipt: VarentaSmsMonthlyStatementPreferencesTransactionReceiptViewComponent,
  },
]);
