/*
 * Describes the sample recharge as a table of events for its four steps, main, from, confirm and
 * summary, and ties them to their views. Going back from main ends the flow, as do both events of
 * the summary.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { TransfersMobileMainViewComponent } from './main-view';
import { TransfersMobileConfirmViewComponent, TransfersMobileFromViewComponent, TransfersMobileSummaryViewComponent } from './sample-views';

/** A walk through sample data, for developers: it pays nothing. The customer's recharge is `sadadMobileRecharge`. */
class TransfersMobileFlow extends flow(TransfersFlowNames.mobile) {
  mainProcess = on({ back: finish(), from: step('from', Forward) });
  fromProcess = on({ back: step('main', Back), confirm: step('confirm', Forward) });
  /**
   * Apart from back, an event here carries the name of the step to go to: the confirm button sends
   * summary, and the change links send the step of their box.
   */
  confirmProcess = on({ back: step('from', Back) }, stepNamed(Forward));
  summaryProcess = on({ back: finish(), finish: finish() });
}

export const TransfersMobileModule = flowRoutes([
  TransfersMobileFlow,
  {
    main: TransfersMobileMainViewComponent,
    from: TransfersMobileFromViewComponent,
    confirm: TransfersMobileConfirmViewComponent,
    summary: TransfersMobileSummaryViewComponent,
  },
]);
