/*
 * Lays out two paths that part on the main page: assigning goes through PIN entry, confirmation
 * and summary, viewing through confirmation and summary only. Both use the same confirmation and
 * summary components under different step names.
 */
import { inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { CcAssignPinViewComponent } from './assignPin/assign-pin-view';
import { CcConfirmPinViewComponent } from './confirm/confirm-view';
import { CcAssignViewPinMainViewComponent } from './main/main-view';
import { CcSummaryPinViewComponent } from './summary/summary-view';

/** Gives a credit card a new PIN, or shows the one that it has. The reset leaves no PIN behind, however the flow ends. */
class CcAssignViewPinFlow extends flow(CreditCardFlowNames.assign_view_pin) {
  resets = [inject(CreditCardsFacade)];

  /**
   * The main page sends 'assignPin' or 'confirmViewPin', which are names of steps in the table
   * below, so no entry is needed for either.
   */
  mainProcess = on({ back: finish() }, stepNamed(Forward));
  assignPinProcess = on({ back: step('main', Back) }, stepNamed(Forward));
  /**
   * 'main' serves the edit button, which returns to the choice of card and skips the PIN entry.
   */
  confirmAssignPinProcess = on({ back: step('assignPin', Back), main: step('main', Back), cancel: finish() }, stepNamed(Forward));
  summaryAssignPinProcess = on({ back: finish(), finish: toDashboard });
  /**
   * No PIN is entered here, so back leads straight to the main page. Cancelling arrives as
   * 'finish'.
   */
  confirmViewPinProcess = on({ back: step('main', Back), finish: finish() }, stepNamed(Forward));
  summaryViewPinProcess = on({ back: finish(), finish: toDashboard });
}

export const CcAssignViewPinModule = flowRoutes([
  CcAssignViewPinFlow,
  {
    main: CcAssignViewPinMainViewComponent,
    assignPin: CcAssignPinViewComponent,
    confirmAssignPin: CcConfirmPinViewComponent,
    summaryAssignPin: CcSummaryPinViewComponent,
    confirmViewPin: CcConfirmPinViewComponent,
    summaryViewPin: CcSummaryPinViewComponent,
  },
]);
