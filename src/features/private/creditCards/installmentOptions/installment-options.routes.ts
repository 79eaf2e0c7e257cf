/*
 * Links the four steps of the instalment flow and says which event leads from each step to which.
 * The way on is main, details, confirm, summary, and back goes one step at a time until the
 * summary. The step names in the table are the keys of the component map below, so the two must
 * change together.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { InstallmentOptionsConfirmViewComponent } from './confirm/confirm-view';
import { InstallmentOptionsDetailsViewComponent } from './details/details-view';
import { InstallmentOptionsMainViewComponent } from './main/main-view';
import { InstallmentOptionsSummaryViewComponent } from './summary/summary-view';

/** Turns a purchase into monthly instalments. */
class CcInstallmentOptionsFlow extends flow(CreditCardFlowNames.installment_options) {
  mainProcess = on({ back: finish(), details: step('details', Forward) });
  detailsProcess = on({ back: step('main', Back), confirm: step('confirm', Forward) });
  /**
   * Back returns to the details, while cancel ends the whole flow from here.
   */
  confirmProcess = on({ back: step('details', Back), cancel: finish(), summary: step('summary', Forward) });
  summaryProcess = on({ back: toDashboard, finish: toDashboard });
}

export const CCInstallmentOptionsModule = flowRoutes([
  CcInstallmentOptionsFlow,
  {
    main: InstallmentOptionsMainViewComponent,
    details: InstallmentOptionsDetailsViewComponent,
    confirm: InstallmentOptionsConfirmViewComponent,
    summary: InstallmentOptionsSummaryViewComponent,
  },
]);
