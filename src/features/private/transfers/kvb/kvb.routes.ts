/*
 * Defines the way from beneficiary to paying account, details, confirmation and summary, and ties
 * each step to its page. The tables decide where an event leads, so a page only has to name what
 * happened. The steps share one draft, prepared by the field first.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { withFreshDraft } from '@shared/transfers/transfer-steps';
import { BeneficiaryFlowNames, TransfersFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { TransfersKvbConfirmViewComponent } from './confirm/confirm-view';
import { TransfersKvbDetailsViewComponent } from './details/details-view';
import { TransfersKvbFromViewComponent } from './from/from-view';
import { TransfersKvbMainViewComponent } from './main/main-view';
import { TransfersKvbSummaryViewComponent } from './summary/summary-view';

/** Money for somebody with an account at this bank. */
class TransfersKvbFlow extends flow(TransfersFlowNames.kvb) {
  first = withFreshDraft();
  /**
   * Adding a beneficiary starts another flow from here, with a flag that tells it so.
   */
  mainProcess = on({
    back: finish(),
    finish: finish(),
    from: step('from', Forward),
    beneficiaryAdd: start(BeneficiaryFlowNames.kvb, Forward, { isAddBeneficiary: true }),
  });
  fromProcess = on({ back: step('main', Back), details: step('details', Forward) });
  /**
   * The confirm event comes with the request that creates the transfer, so this step is left
   * forwards only by way of the bank.
   */
  detailsProcess = on({ back: step('from', Back), confirm: step('confirm', Forward) });
  /** The links for changes name their step. */
  confirmProcess = on({ back: step('details', Back), summary: step('summary', Forward), finish: finish() }, stepNamed(Back));
  /**
   * No way leads back to confirm once the transfer is done. Here finish goes to the dashboard,
   * while in the earlier steps it just ends the flow.
   */
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

export const TransfersKvbModule = flowRoutes([
  TransfersKvbFlow,
  {
    main: TransfersKvbMainViewComponent,
    from: TransfersKvbFromViewComponent,
    details: TransfersKvbDetailsViewComponent,
    confirm: TransfersKvbConfirmViewComponent,
    summary: TransfersKvbSummaryViewComponent,
  },
]);
