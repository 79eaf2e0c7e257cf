/*
 * Declares the steps of the remittance history as tables of events, and pairs the steps with their
 * views. A view sends an event by name, and the table of its step decides where that leads. The
 * road with a reason runs from main through details, cancelDetails and cancelConfirm to
 * cancelSummary; the direct one goes from details to cancelMoneygramConfirm and
 * cancelMoneygramSummary.
 */
import { inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SendoraFlowNames } from '@shell/navigation/flow-names';
import {
  SendoraTransactionHistoryCancelConfirmViewComponent,
  SendoraTransactionHistoryCancelMoneygramConfirmViewComponent,
} from './cancelConfirm/cancel-confirm-view';
import { SendoraTransactionHistoryCancelDetailsViewComponent } from './cancelDetails/cancel-details-view';
import {
  SendoraTransactionHistoryCancelMoneygramSummaryViewComponent,
  SendoraTransactionHistoryCancelSummaryViewComponent,
} from './cancelSummary/cancel-summary-view';
import { SendoraTransactionHistoryDetailsViewComponent } from './details/details-view';
import { SendoraTransactionHistoryMainViewComponent } from './main/main-view';

/** Past remittances, and their cancellation: with a reason, or for MoneyGram directly. */
class SendoraTransactionHistoryFlow extends flow(SendoraFlowNames.sendora_transaction_history) {
  /**
   * The selected remittance and the running cancellation live in this facade, shared by the steps.
   */
  resets = [inject(SendoraFacade)];

  mainProcess = on({ back: finish(), details: step('details', Forward) });
  /**
   * The amend event starts another flow, while the other three move between steps of this one.
   */
  detailsProcess = on({
    back: step('main', Back),
    cancelDetails: step('cancelDetails', Forward),
    cancelMoneygramConfirm: step('cancelMoneygramConfirm', Forward),
    sendoraTransferAmend: start(SendoraFlowNames.sendora_transfer_amend, Forward),
  });

  cancelDetailsProcess = on({ back: step('details', Back), cancelConfirm: step('cancelConfirm', Forward) });
  /**
   * These names must match what the confirm view sends: back and cancel from its exits,
   * cancelSummary from its next.
   */
  cancelConfirmProcess = on({
    back: step('cancelDetails', Back),
    cancel: step('main', Back),
    cancelSummary: step('cancelSummary', Forward),
  });
  /**
   * Both events end the flow, so the summary offers no way back to a confirmation that has been
   * sent.
   */
  cancelSummaryProcess = on({ back: finish(), finish: finish() });

  /**
   * Back leads to details and not to cancelDetails, because the direct road has not been through
   * that step.
   */
  cancelMoneygramConfirmProcess = on({
    back: step('details', Back),
    cancel: step('main', Back),
    cancelMoneygramSummary: step('cancelMoneygramSummary', Forward),
  });
  cancelMoneygramSummaryProcess = on({ back: finish(), finish: finish() });
}

/**
 * The keys have to be the step names used as targets above, so a renamed step needs the same
 * change here.
 */
export const SendoraTransactionHistoryModule = flowRoutes([
  SendoraTransactionHistoryFlow,
  {
    main: SendoraTransactionHistoryMainViewComponent,
    details: SendoraTransactionHistoryDetailsViewComponent,
    cancelDetails: SendoraTransactionHistoryCancelDetailsViewComponent,
    cancelConfirm: SendoraTransactionHistoryCancelConfirmViewComponent,
    cancelSummary: SendoraTransactionHistoryCancelSummaryViewComponent,
    cancelMoneygramConfirm: SendoraTransactionHistoryCancelMoneygramConfirmViewComponent,
    cancelMoneygramSummary: SendoraTransactionHistoryCancelMoneygramSummaryViewComponent,
  },
]);
