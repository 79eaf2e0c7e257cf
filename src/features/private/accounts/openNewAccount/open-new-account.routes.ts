/*
 * Wires the steps of opening another account to their pages. The process fields hold the event
 * tables of the steps: an event that a page sends is looked up there and leads to another step, to
 * the end of the flow or to the dashboard. The record given to flowRoutes names the page for each
 * step.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { AccountsOpenNewAccountConfirmViewComponent } from './confirm/confirm-view';
import { AccountsOpenNewAccountMainViewComponent } from './main/main-view';
import { AccountsOpenNewAccountSummaryViewComponent } from './summary/summary-view';

/** Another account. Leaving the confirmation ends the flow and keeps the choices for the next time. */
class AccountsOpenNewAccountFlow extends flow(AccountsFlowNames.open_new_account) {
  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Here 'back' leaves the flow, while 'main' returns to the choices, so a page that wants the
   * previous step has to send 'main'.
   */
  confirmProcess = on({ back: finish(), main: step('main', Back), summary: step('summary', Forward) });
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

/**
 * The keys match the process fields without their ending: main goes with mainProcess.
 */
export const AccountsOpenNewAccountModule = flowRoutes([
  AccountsOpenNewAccountFlow,
  {
    main: AccountsOpenNewAccountMainViewComponent,
    confirm: AccountsOpenNewAccountConfirmViewComponent,
    summary: AccountsOpenNewAccountSummaryViewComponent,
  },
]);
