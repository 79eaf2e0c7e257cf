/*
 * Links the three steps of paying an own card: main, confirm and summary. Each table names the
 * events its view may send, and the step names must match the keys of the component map.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { OwnPaymentsConfirmViewComponent } from './confirm/confirm-view';
import { OwnPaymentsMainViewComponent } from './main/main-view';
import { OwnPaymentsSummaryViewComponent } from './summary/summary-view';

/** Pays one of the customer's credit cards from an account. */
class CcOwnCCPaymentsFlow extends flow(CreditCardFlowNames.own_ccpayments) {
  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Unlike in the instalment flow, cancel doesn't finish here: like back, it returns to the main
   * step.
   */
  confirmProcess = on({ back: step('main', Back), cancel: step('main', Back), summary: step('summary', Forward) });
  /**
   * Both events go to the dashboard, so a finished payment can't be reopened from here.
   */
  summaryProcess = on({ back: toDashboard, finish: toDashboard });
}

export const CCOwnCCPaymentsModule = flowRoutes([
  CcOwnCCPaymentsFlow,
  { main: OwnPaymentsMainViewComponent, confirm: OwnPaymentsConfirmViewComponent, summary: OwnPaymentsSummaryViewComponent },
]);
