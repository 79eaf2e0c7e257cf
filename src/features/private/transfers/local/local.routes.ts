/*
 * Describes the local transfer as a table of events per step and ties each step name to its view.
 * The way leads through main, from, details, confirm and summary, and back goes one step at a time
 * until main, where it ends the flow. After the summary there is no way back into the earlier
 * steps.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { withFreshDraft } from '@shared/transfers/transfer-steps';
import { BeneficiaryFlowNames, TransfersFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { TransfersLocalConfirmViewComponent } from './confirm/confirm-view';
import { TransfersLocalDetailsViewComponent } from './details/details-view';
import { TransfersLocalFromViewComponent } from './from/from-view';
import { TransfersLocalMainViewComponent } from './main/main-view';
import { TransfersLocalSummaryViewComponent } from './summary/summary-view';

/** Money for a saved beneficiary at another bank of the country, instantly where bank and amount allow it. */
class TransfersLocalFlow extends flow(TransfersFlowNames.local) {
  first = withFreshDraft();
  /**
   * Adding a beneficiary starts a flow of its own instead of moving to a step of this one.
   */
  mainProcess = on({
    back: finish(),
    finish: finish(),
    from: step('from', Forward, { isFromTransfer: true }),
    beneficiaryAdd: start(BeneficiaryFlowNames.local, Forward, { isAddBeneficiary: true }),
  });
  fromProcess = on({ back: step('main', Back), details: step('details', Forward) });
  /**
   * Both back and from lead to the from step; they differ in the direction of the transition.
   */
  detailsProcess = on({ back: step('from', Back), from: step('from', Forward), confirm: step('confirm', Forward) });
  /** The links for changes name their step. */
  confirmProcess = on({ back: step('details', Back), summary: step('summary', Forward), finish: finish() }, stepNamed(Back));
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

/**
 * The keys are the names that the steps above use, so a rename has to be made in both places.
 */
export const TransfersLocalModule = flowRoutes([
  TransfersLocalFlow,
  {
    main: TransfersLocalMainViewComponent,
    from: TransfersLocalFromViewComponent,
    details: TransfersLocalDetailsViewComponent,
    confirm: TransfersLocalConfirmViewComponent,
    summary: TransfersLocalSummaryViewComponent,
  },
]);
