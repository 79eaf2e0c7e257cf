/*
 * Assembles the cash service from three flows and gives the steps their pages. The main flow is
 * defined in its own file; the two small ones here stand in for it when its start finds no
 * registration or a pending request. Both can hand over to the main flow again through replace, so
 * the customer moves between flows and not just between steps.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, replace, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AtmWithdrawalFlowNames } from '@shell/navigation/flow-names';
import { AtmWithdrawalFlow } from './atm-withdrawal-flow';
import { AtmWithdrawalConfirmViewComponent } from './confirm/confirm-view';
import { AtmWithdrawalDetailsViewComponent } from './details/details-view';
import { AtmWithdrawalMainViewComponent } from './main/main-view';
import { AtmWithdrawalPendingViewComponent } from './pending/pending-view';
import { AtmWithdrawalRegisterViewComponent } from './register/register-view';
import { AtmWithdrawalRegisterSummaryViewComponent } from './register/summary-view';
import { AtmWithdrawalSummaryViewComponent } from './summary/summary-view';
import { AtmWithdrawalUnregisterConfirmViewComponent } from './unregister/confirm-view';
import { AtmWithdrawalUnregisterSummaryViewComponent } from './unregister/summary-view';
import { AtmWithdrawalWithdrawalViewComponent } from './withdrawal/withdrawal-view';

/**
 * The same records name the flows for the redirect in AtmWithdrawalFlow, which looks them up by
 * the keys 'register' and 'pending'.
 */
const { atmWithdrawal, register, pending } = AtmWithdrawalFlowNames;

class AtmWithdrawalRegisterFlow extends flow(register) {
  mainProcess = on({ back: finish(), summary: step('summary', Forward) });
  /**
   * Both ways out of this summary lead to the cash service, which the customer can now use. The
   * main flow's summaries end the flow or go to the dashboard instead.
   */
  summaryProcess = on({ back: replace(atmWithdrawal, Back), finish: replace(atmWithdrawal, Back) });
}

class AtmWithdrawalPendingFlow extends flow(pending) {
  /**
   * The page sends 'cancel' after its request to cancel, and the customer is then taken to the
   * main flow to start afresh. 'back' leaves without replacing the flow.
   */
  mainProcess = on({ back: finish(), cancel: replace(atmWithdrawal, Forward) });
}

/**
 * The keys of a page record have to equal the step names used in the tables. A new step needs a
 * process field in its flow and an entry here.
 */
export const AtmWithdrawalModule = flowRoutes(
  [
    AtmWithdrawalFlow,
    {
      main: AtmWithdrawalMainViewComponent,
      withdrawal: AtmWithdrawalWithdrawalViewComponent,
      details: AtmWithdrawalDetailsViewComponent,
      confirm: AtmWithdrawalConfirmViewComponent,
      summary: AtmWithdrawalSummaryViewComponent,
      unregisterConfirm: AtmWithdrawalUnregisterConfirmViewComponent,
      unregisterSummary: AtmWithdrawalUnregisterSummaryViewComponent,
    },
  ],
  [AtmWithdrawalRegisterFlow, { main: AtmWithdrawalRegisterViewComponent, summary: AtmWithdrawalRegisterSummaryViewComponent }],
  [AtmWithdrawalPendingFlow, { main: AtmWithdrawalPendingViewComponent }],
);
