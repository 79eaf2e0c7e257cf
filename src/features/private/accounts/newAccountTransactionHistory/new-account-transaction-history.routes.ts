/*
 * Ties the steps of the statement flow to their views and says where each event leads. The keys of
 * the view map, the names of the process fields and the events that the views send must agree.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { AccountsNewAccountTransactionHistoryAccountViewComponent } from './accounts/accounts-view';
import { AccountsNewAccountTransactionHistoryDetailsComponent } from './details/details-view';
import { AccountsNewAccountTransactionHistoryMainViewComponent } from './main/main-view';
import { AccountsNewAccountTransactionHistoryUpdateNicknameComponent } from './updateNickname/update-nickname-view';

/**
 * The account and nickname steps share this table, as both know only the way back to the list.
 */
const toMain = on({ back: step('main', Back) });

/** The statement of an account. */
class AccountsNewAccountTransactionHistoryFlow extends flow(AccountsFlowNames.new_account_transaction_history) {
  /**
   * Back ends the flow. Other events go forward to the step of the same name, so 'details' opens
   * the details view.
   */
  mainProcess = on({ back: finish() }, stepNamed(Forward));
  accountsProcess = toMain;
  /** The complaint icon only leads back to the list. */
  detailsProcess = on({ back: step('main', Back), main: step('main', Back) });
  updateNicknameProcess = toMain;
}

export const AccountsNewAccountTransactionHistoryModule = flowRoutes([
  AccountsNewAccountTransactionHistoryFlow,
  {
    main: AccountsNewAccountTransactionHistoryMainViewComponent,
    accounts: AccountsNewAccountTransactionHistoryAccountViewComponent,
    details: AccountsNewAccountTransactionHistoryDetailsComponent,
    updateNickname: AccountsNewAccountTransactionHistoryUpdateNicknameComponent,
  },
]);
