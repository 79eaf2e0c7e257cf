/*
 * Wires the list of debit cards and the details of one card into a flow. Stopping and reissuing
 * are not steps here: both start another flow.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { AccountsDebitCardDetailsViewComponent } from './details/details-view';
import { AccountsDebitCardMainViewComponent } from './main/main-view';

/**
 * Both events in the details step start this one flow.
 */
const stopOrReissue = AccountsFlowNames.debit_card_stop_reissue;

/** The customer's debit cards, and what can be set on each. */
class AccountsDebitCardFlow extends flow(AccountsFlowNames.debit_card) {
  mainProcess = on({ back: finish(), details: step('details', Forward) });
  /**
   * The flag passed along is what tells the started flow which was chosen, stopping or reissuing,
   * so each event must keep its own.
   */
  detailsProcess = on({
    back: step('main', Back),
    stop: start(stopOrReissue, Forward, { isFromAccManagementStop: true }),
    reissue: start(stopOrReissue, Forward, { isFromAccManagementReissue: true }),
  });
}

export const AccountsDebitCardModule = flowRoutes([
  AccountsDebitCardFlow,
  { main: AccountsDebitCardMainViewComponent, details: AccountsDebitCardDetailsViewComponent },
]);
