/*
 * Ties the pages of the Absher activation into a flow of main, confirm and summary. The events say
 * only where to go; the activation itself is shared through AbsherFacade.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { SadadAbsherActivationConfirmViewComponent } from './confirm/confirm-view';
import { SadadAbsherActivationMainViewComponent } from './main/main-view';
import { SadadAbsherActivationSummaryViewComponent } from './summary/summary-view';

class SadadAbsherActivationFlow extends flow(SadadFlowNames.absher_activation) {
  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Editing the box sends 'main', which isn't listed and is taken by the fallback. It ends at the
   * same step as 'back', but 'back' is sent after cancelling.
   */
  confirmProcess = on({ back: step('main', Back), summary: step('summary', Forward) }, stepNamed(Back));
  /**
   * Confirming can't be undone from here, so 'back' ends the flow instead of returning to the
   * confirmation.
   */
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

export const SadadAbsherActivationModule = flowRoutes([
  SadadAbsherActivationFlow,
  {
    main: SadadAbsherActivationMainViewComponent,
    confirm: SadadAbsherActivationConfirmViewComponent,
    summary: SadadAbsherActivationSummaryViewComponent,
  },
]);
