/*
 * Lays out the steps for stopping and for reissuing a credit card, two branches that part on the
 * main page and have details, confirmation and summary each. The pages are shared ones and know
 * only the abstract StopReissueCards, for which this route supplies the credit card version.
 */
import { type Routes } from '@angular/router';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { StopReissueCards } from '@shared/cards/stop-reissue/stop-reissue-cards';
import { STOP_REISSUE_PAGES } from '@shared/cards/stop-reissue/stop-reissue-pages';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { CreditStopReissue } from './credit-stop-reissue';

/** Stops a credit card, or replaces one that is closed. */
class CreditCardStopReissueFlow extends flow(CreditCardFlowNames.stop_reissue) {
  mainProcess = on({ back: finish(), stopDetails: step('stopDetails', Forward), reissueDetails: step('reissueDetails', Forward) });
  stopDetailsProcess = on({ back: step('main', Back), stopConfirm: step('stopConfirm', Forward) });
  /**
   * Cancelling the confirmation arrives here as 'finish', so it ends the flow instead of going one
   * step back.
   */
  stopConfirmProcess = on({ back: step('stopDetails', Back), finish: finish(), stopSummary: step('stopSummary', Forward) });
  /**
   * Once the stop is done, back no longer leads to the confirmation but ends the flow.
   */
  stopSummaryProcess = on({ back: finish(), finish: finish() });
  reissueDetailsProcess = on({ back: step('main', Back), reissueConfirm: step('reissueConfirm', Forward) });
  reissueConfirmProcess = on({ back: step('reissueDetails', Back), finish: finish(), reissueSummary: step('reissueSummary', Forward) });
  reissueSummaryProcess = on({ back: finish(), finish: finish() });
}

/**
 * The provider sits on the parent route, so all steps below it get the same CreditStopReissue.
 */
export const CreditCardStopReissueModule: Routes = [
  {
    path: '',
    providers: [{ provide: StopReissueCards, useClass: CreditStopReissue }],
    children: flowRoutes([CreditCardStopReissueFlow, STOP_REISSUE_PAGES]),
  },
];
