/*
 * Defines the flow that stops or re-issues a debit card, with two parallel branches of details,
 * confirm and summary. It opens on the lists or, when the caller names the action, directly on a
 * details step. The start data also decides where the way back leads, and the tables of both
 * branches share that decision. The pages are shared ones, which get their debit card behaviour
 * through the StopReissueCards provider.
 */
import { type Routes } from '@angular/router';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { StopReissueCards } from '@shared/cards/stop-reissue/stop-reissue-cards';
import { STOP_REISSUE_PAGES } from '@shared/cards/stop-reissue/stop-reissue-pages';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { DebitStopReissue } from './debit-stop-reissue';

/** The debit card's own screen names the step to begin with, and has selected the card. */
interface Entry {
  readonly isFromAccManagementStop?: boolean;
  readonly isFromAccManagementReissue?: boolean;
}

/** Stops an active debit card, or replaces one that is lost or stolen. */
class AccountDebitCardStopReissueFlow extends flow(AccountsFlowNames.debit_card_stop_reissue) {
  /** The lists were skipped, so the way back to them leads to the caller. */
  #returnsToCaller = false;

  first = ({ isFromAccManagementStop: stop, isFromAccManagementReissue: reissue }: Entry = {}) => {
    // Set on each start, to false as well, so a start from the lists doesn't inherit the way back
    // of an earlier one.
    this.#returnsToCaller = !!(stop || reissue);
    // If both flags are set, stop wins.
    return stop ? 'stopDetails' : reissue ? 'reissueDetails' : 'main';
  };
  /**
   * The tables get this as a function, because the flag is still false when they are built and is
   * known only after the start. It must be declared above them.
   */
  readonly #toLists = () => (this.#returnsToCaller ? finish() : step('main', Back));

  mainProcess = on({ back: finish(), stopDetails: step('stopDetails', Forward), reissueDetails: step('reissueDetails', Forward) });
  stopDetailsProcess = on({ back: this.#toLists, stopConfirm: step('stopConfirm', Forward) });
  /**
   * After a start with isFromAccManagementStop, 'main' ends the flow here; after a plain start it
   * goes back to the lists.
   */
  stopConfirmProcess = on({
    back: step('stopDetails', Back),
    main: this.#toLists,
    finish: toDashboard,
    stopSummary: step('stopSummary', Forward),
  });
  stopSummaryProcess = on({ back: toDashboard, finish: toDashboard });
  reissueDetailsProcess = on({ back: this.#toLists, reissueConfirm: step('reissueConfirm', Forward) });
  reissueConfirmProcess = on({
    back: step('reissueDetails', Back),
    main: this.#toLists,
    finish: toDashboard,
    reissueSummary: step('reissueSummary', Forward),
  });
  reissueSummaryProcess = on({ back: toDashboard, finish: toDashboard });
}

export const AccountsDebitCardStopReissueModule: Routes = [
  {
    path: '',
    providers: [{ provide: StopReissueCards, useClass: DebitStopReissue }],
    children: flowRoutes([AccountDebitCardStopReissueFlow, STOP_REISSUE_PAGES]),
  },
];
