/*
 * Defines the order of the steps for a transfer abroad: beneficiary, account, details,
 * confirmation, summary. For each step a table maps the events that its page sends to the next
 * step, with the direction of the move, or to the end of the flow.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { withFreshDraft } from '@shared/transfers/transfer-steps';
import { BeneficiaryFlowNames, TransfersFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { TransfersInternationalConfirmationViewComponent } from './confirmation/confirmation-view';
import { TransfersInternationalDetailsViewComponent } from './details/details-view';
import { TransfersInternationalFromAccountViewComponent } from './from/from-view';
import { TransfersInternationalMainViewComponent } from './main/main-view';
import { TransfersInternationalSummaryViewComponent } from './summary/summary-view';

/** Money for a saved beneficiary abroad. */
class TransfersInternationalFlow extends flow(TransfersFlowNames.international) {
  first = withFreshDraft();
  /**
   * Adding a beneficiary starts another flow from here, told by its parameter that it serves that
   * purpose.
   */
  mainProcess = on({
    back: finish(),
    finish: finish(),
    from: step('from', Forward, { isFromTransfer: true }),
    beneficiaryAdd: start(BeneficiaryFlowNames.international, Forward, { isAddBeneficiary: true }),
  });
  fromProcess = on({ back: step('main', Back), details: step('details', Forward) });
  /**
   * 'back' comes from the customer and 'from' from the details page when the fees could not be
   * loaded; both lead to the same place.
   */
  detailsProcess = on({ back: step('from', Back), from: step('from', Back), confirmation: step('confirmation', Forward) });
  /** Cancel and the links for changes name their step. */
  confirmationProcess = on({ back: step('details', Back), summary: step('summary', Forward) }, stepNamed(Back));
  /**
   * From the summary no event leads back into the steps: going back ends the flow, and finishing
   * opens the dashboard.
   */
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

/**
 * The keys are the step names used in the tables above, so a renamed step has to change in both.
 */
export const TransfersInternationalModule = flowRoutes([
  TransfersInternationalFlow,
  {
    main: TransfersInternationalMainViewComponent,
    from: TransfersInternationalFromAccountViewComponent,
    details: TransfersInternationalDetailsViewComponent,
    confirmation: TransfersInternationalConfirmationViewComponent,
    summary: TransfersInternationalSummaryViewComponent,
  },
]);
