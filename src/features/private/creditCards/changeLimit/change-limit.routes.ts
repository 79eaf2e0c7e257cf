import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { expensePages } from '@shared/cards/lending/expenses-view';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { ChangeLimitConfirmViewComponent } from './confirm/confirm-view';
import { ChangeLimitDetailsViewComponent } from './details/details-view';
import { ChangeLimitFinancialInformationViewComponent } from './financialInformation/financial-information-view';
import { ChangeLimitMainViewComponent } from './main/main-view';
import { ChangeLimitSummaryViewComponent } from './summary/summary-view';

/** Changes a credit card's limit, within the range that the declared expenses allow. */
class CcChangeLimitFlow extends flow(CreditCardFlowNames.change_limit) {
  mainProcess = on({ back: finish() }, stepNamed(Forward));
  financialInformationProcess = on({ back: step('main', Back) }, stepNamed(Forward));
  coreExpensesProcess = on({ back: step('financialInformation', Back) });
  livingExpensesProcess = this.coreExpensesProcess;
  otherExpensesProcess = this.coreExpensesProcess;
  detailsProcess = on({ back: step('financialInformation', Back) }, stepNamed(Forward));
  /** The links for changes name their step. */
  confirmProcess = on({ back: step('details', Back), summary: step('summary', Forward), finish: finish() }, stepNamed(Back));
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

export const CcChangeLimitModule = flowRoutes([
  CcChangeLimitFlow,
  {
    main: ChangeLimitMainViewComponent,
    financialInformation: ChangeLimitFinancialInformationViewComponent,
    ...expensePages('private.credit_cards.change_limit.title'),
    details: ChangeLimitDetailsViewComponent,
    confirm: ChangeLimitConfirmViewComponent,
    summary: ChangeLimitSummaryViewComponent,
  },
]);
