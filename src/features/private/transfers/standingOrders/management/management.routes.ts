/*
 * Moves the customer through five pages by named events. A page sends a name such as 'details',
 * and the row of that name in the process of the current step either opens another step, with
 * Forward or Back as its transition, or ends the flow. The facade holds what one page leaves for
 * the next, such as the answer to the cancellation that the summary reads.
 */
import { inject } from '@angular/core';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { StandingOrdersManagementConfirmViewComponent } from './confirm/confirm-view';
import { StandingOrdersManagementDetailsViewComponent } from './details/details-view';
import { StandingOrdersManagementFromViewComponent } from './from/from-view';
import { StandingOrdersManagementMainViewComponent } from './main/main-view';
import { StandingOrdersManagementSummaryViewComponent } from './summary/summary-view';

/** The orders of an account, what each has paid, and cancelling one. */
class StandingOrdersManagementFlow extends flow(TransfersFlowNames.standing_orders.management) {
  resets = [inject(StandingOrdersFacade)];

  /**
   * This is the first step, so back has no earlier page to open and ends the flow.
   */
  mainProcess = on({ back: finish(), from: step('from', Forward) });
  fromProcess = on({ back: step('main', Back), details: step('details', Forward) });
  detailsProcess = on({ back: step('from', Back), confirm: step('confirm', Forward) });
  /**
   * Until the cancellation is sent, back still returns to the details, and finish ends the flow
   * without the summary.
   */
  confirmProcess = on({ back: step('details', Back), summary: step('summary', Forward), finish: finish() });
  /**
   * No row leads back to confirm, since the order is already cancelled: back ends the flow and
   * finish goes to the dashboard.
   */
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

/**
 * The keys are the step names used in the rows above, so a renamed step has to change in both
 * places.
 */
export const StandingOrdersManagementModule = flowRoutes([
  StandingOrdersManagementFlow,
  {
    main: StandingOrdersManagementMainViewComponent,
    from: StandingOrdersManagementFromViewComponent,
    details: StandingOrdersManagementDetailsViewComponent,
    confirm: StandingOrdersManagementConfirmViewComponent,
    summary: StandingOrdersManagementSummaryViewComponent,
  },
]);
