import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { CashAdvanceConfirmViewComponent } from './confirm/confirm-view';
import { CashAdvanceMainViewComponent } from './main/main-view';
import { CashAdvanceSummaryViewComponent } from './summary/summary-view';

/** Draws cash from a credit card into an account. */
class CcAdvanceCashFlow extends flow(CreditCardFlowNames.cash_advance) {
  mainProcess = on({ back: finish(), cancel: finish(), confirm: step('confirm', Forward) });
  confirmProcess = on({ back: step('main', Back), finish: toDashboard, summary: step('summary', Forward) });
  summaryProcess = on({ back: toDashboard, finish: toDashboard });
}

export const CCCashAdvanceModule = flowRoutes([
  CcAdvanceCashFlow,
  { main: CashAdvanceMainViewComponent, confirm: CashAdvanceConfirmViewComponent, summary: CashAdvanceSummaryViewComponent },
]);
