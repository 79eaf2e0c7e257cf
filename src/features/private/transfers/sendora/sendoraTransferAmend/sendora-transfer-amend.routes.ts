/*
 * Ties the steps of the amendment to their views and says where each event leads. Details goes on
 * to confirm, and confirm goes on to summary or back to details; each step also has an event that
 * finishes the flow.
 */
import { flow } from '@framework/flows/flow';
import { type FlowData } from '@framework/flows/flow-records';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SendoraFlowNames } from '@shell/navigation/flow-names';
import { SendoraTransferAmendConfirmViewComponent } from './confirm/confirm-view';
import { SendoraTransferAmendDetailsViewComponent } from './details/details-view';
import { SendoraTransferAmendSummaryViewComponent } from './summary/summary-view';

/** Corrects the names on a MoneyGram pick-up. The history fills `transfersAmendRequest` before it starts this. */
class SendoraTransferAmendFlow extends flow(SendoraFlowNames.sendora_transfer_amend) {
  detailsProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * The edit link of the box sends `details`, and it leads to the same place as `back`. The data
   * of the `summary` event is passed on, because the summary step reads `result` from it.
   */
  confirmProcess = on({
    cancel: finish(),
    back: step('details', Back),
    details: step('details', Back),
    summary: step('summary', Forward, ({ data }) => data as FlowData),
  });
  summaryProcess = on({ back: finish(), finish: finish() });
}

export const SendoraTransferAmendModule = flowRoutes([
  SendoraTransferAmendFlow,
  {
    details: SendoraTransferAmendDetailsViewComponent,
    confirm: SendoraTransferAmendConfirmViewComponent,
    summary: SendoraTransferAmendSummaryViewComponent,
  },
]);
