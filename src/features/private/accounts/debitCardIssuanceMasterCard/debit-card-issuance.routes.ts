/*
 * Defines the three steps of ordering a debit card and the route that shows them. Each step has a
 * table that maps the events of its page to the next step, and a component under the same step
 * name.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { AccountsDebitCardIssuanceMasterCardConfirmViewComponent } from './confirm/confirm-view';
import { AccountsDebitCardIssuanceMasterCardMainViewComponent } from './main/main-view';
import { AccountsDebitCardIssuanceMasterCardSummaryViewComponent } from './summary/summary-view';

/** A new debit card for one of the customer's accounts. */
class AccountsDebitCardIssuanceMasterCardFlow extends flow(AccountsFlowNames.debit_card_issuance_master_card) {
  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * 'back' and 'main' lead to the same step: the first comes from the page head, the second from
   * editing the account box.
   */
  confirmProcess = on({ back: step('main', Back), main: step('main', Back), cancel: finish(), summary: step('summary', Forward) });
  /**
   * Neither event returns to the confirm step, so an order that is done isn't confirmed again from
   * here.
   */
  summaryProcess = on({ back: toDashboard, finish: toDashboard });
}

export const AccountsDebitCardIssuanceMasterCardModule = [
  {
    path: '',
    providers: [provideIvrVerification()],
    children: flowRoutes([
      AccountsDebitCardIssuanceMasterCardFlow,
      {
        main: AccountsDebitCardIssuanceMasterCardMainViewComponent,
        confirm: AccountsDebitCardIssuanceMasterCardConfirmViewComponent,
        summary: AccountsDebitCardIssuanceMasterCardSummaryViewComponent,
      },
    ]),
  },
];
