/*
 * Defines the flow for a transfer between own accounts. A table for each step says which event
 * leads to which step, and the map at the end gives each step its page. The straight path runs
 * through main, from, details, confirm and summary.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { withFreshDraft } from '@shared/transfers/transfer-steps';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { TransfersSelfConfirmViewComponent } from './confirm/confirm-view';
import { TransfersSelfDetailsViewComponent } from './details/details-view';
import { TransfersSelfFromViewComponent } from './from/from-view';
import { TransfersSelfMainViewComponent } from './main/main-view';
import { TransfersSelfSummaryViewComponent } from './summary/summary-view';

/** Money from one of the customer's accounts to another. */
class TransfersSelfFlow extends flow(TransfersFlowNames.self) {
  first = withFreshDraft();
  /**
   * There is no earlier step, so back finishes the flow here, while later steps name the one
   * before them.
   */
  mainProcess = on({ back: finish(), from: step('from', Forward) });
  fromProcess = on({ back: step('main', Back), details: step('details', Forward) });
  detailsProcess = on({ back: step('from', Back), confirm: step('confirm', Forward) });
  /** The links for changes name their step. */
  confirmProcess = on({ back: step('details', Back), summary: step('summary', Forward), finish: step('main', Back) }, stepNamed(Back));
  /**
   * Finish is the one event in this table, so the receipt has no way back into the steps.
   */
  summaryProcess = on({ finish: toDashboard });
}

/**
 * The keys are the step names that the tables use as targets; a renamed step has to change in both
 * places.
 */
export const TransfersSelfModule = flowRoutes([
  TransfersSelfFlow,
  {
    main: TransfersSelfMainViewComponent,
    from: TransfersSelfFromViewComponent,
    details: TransfersSelfDetailsViewComponent,
    confirm: TransfersSelfConfirmViewComponent,
    summary: TransfersSelfSummaryViewComponent,
  },
]);
