import { inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { VarentaSmsMarketingSmsTransactionConfirmViewComponent } from './confirm/confirm-view';
import { VarentaSmsMarketingSmsTransactionReceiptViewComponent } from './receipt/receipt-view';
import { VarentaSmsMarketingSmsTransactionViewComponent } from './transaction/transaction-view';

const toEntry = step('transaction', Back);

class SettingsVarentaSmsMarketingSmsFlow extends flow(SettingsFlowNames.varenta_sms.marketing_sms) {
  readonly #users = inject(UserFacade);

  readonly #afresh = () => {
    this.#users.smsNotificationActivationUpdateEnableOrDisableResponse.clear();
    return toEntry;
  };

  transactionProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  confirmProcess = on({ receipt: step('receipt', Forward), transaction: toEntry, back: this.#afresh, cancel: this.#afresh });
  receiptProcess = on({ back: this.#afresh, finish: this.#afresh });
}

export const MarketingSmsModule = flowRoutes([
  SettingsVarentaSmsMarketingSmsFlow,
  {
    transaction: VarentaSmsMarketingSmsTransactionViewComponent,
    confirm: VarentaSmsMarketingSmsTransactionConfirmViewComponent,
    receipt: VarentaSmsMarketingSmsTransactionReceiptViewComponent,
  },
]);
