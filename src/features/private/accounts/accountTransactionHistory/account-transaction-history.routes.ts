/*
 * Wires the steps of an account's transaction history into a flow and gives each step its page.
 * The pages send named events, and the table of the current step turns each into a move to a step,
 * the start of another flow or the end of this one. Step names, handler names and the keys of the
 * page map have to agree.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { AccountsAccountTransactionHistoryAccountsViewComponent } from './accounts/accounts-view';
import { AccountsAccountTransactionHistoryDetailsComponent } from './details/details-view';
import { AccountsAccountTransactionHistoryMainViewComponent } from './main/main-view';
import { AccountsAccountTransactionHistoryStatusComponent } from './status/status-view';
import { AccountsAccountTransactionHistoryUpdateNicknameComponent } from './updateNickname/update-nickname-view';

/**
 * Shared by the two steps that can do nothing but return to the list.
 */
const toMain = on({ back: step('main', Back) });

class AccountsAccountTransactionHistoryFlow extends flow(AccountsFlowNames.account_transaction_history) {
  /**
   * Apart from back, the main page sends events named after the steps themselves, such as
   * "details", so stepNamed can take the target from the event.
   */
  mainProcess = on({ back: finish() }, stepNamed(Forward));
  accountsProcess = toMain;
  /**
   * Mind the event "main": it starts the complaints flow. The step called main is reached by back.
   */
  detailsProcess = on({
    back: step('main', Back),
    status: step('status', Forward),
    main: start(AccountsFlowNames.incidents_complaints, Forward),
  });
  statusProcess = on({ back: step('details', Back) });
  updateNicknameProcess = toMain;
}

export const AccountsAccountTransactionHistoryModule = flowRoutes([
  AccountsAccountTransactionHistoryFlow,
  {
    main: AccountsAccountTransactionHistoryMainViewComponent,
    accounts: AccountsAccountTransactionHistoryAccountsViewComponent,
    details: AccountsAccountTransactionHistoryDetailsComponent,
    status: AccountsAccountTransactionHistoryStatusComponent,
    updateNickname: AccountsAccountTransactionHistoryUpdateNicknameComponent,
  },
]);
