/*
 * Leads through the activation of a credit card, from the entry form over the confirmation to the
 * summary. The steps pass the activation and the card to each other through CreditCardsFacade,
 * which is listed among the resets.
 */
import { inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { ActivateCardConfirmViewComponent } from './confirm/confirm-view';
import { ActivateCardMainViewComponent } from './main/main-view';
import { ActivateCardSummaryViewComponent } from './summary/summary-view';

/** Activates a credit card that has just arrived. */
class CcActivateCardFlow extends flow(CreditCardFlowNames.activate_card) {
  resets = [inject(CreditCardsFacade)];

  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Cancel leads to the form just as back does, so the customer can correct the entries and
   * doesn't leave the flow.
   */
  confirmProcess = on({ back: step('main', Back), cancel: step('main', Back), summary: step('summary', Forward) });
  /**
   * The activation is done, so neither event returns to the confirmation.
   */
  summaryProcess = on({ back: toDashboard, finish: toDashboard });
}

export const CcActivateCardModule = flowRoutes([
  CcActivateCardFlow,
  { main: ActivateCardMainViewComponent, confirm: ActivateCardConfirmViewComponent, summary: ActivateCardSummaryViewComponent },
]);
