/*
 * Leads through the application for a prepaid card: the main form, a side step for choosing the
 * account, the confirmation and the summary. The steps share their data through the facades and
 * not through the events, which carry only a name here.
 */
import { inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { CcApplyPrepaidCardConfirmViewComponent } from './confirm/confirm-view';
import { CcApplyPrepaidCardMainViewComponent } from './main/main-view';
import { CcApplyPrepaidCardSelectAccountViewComponent } from './selectAccount/select-account-view';
import { CcApplyPrepaidCardSummaryViewComponent } from './summary/summary-view';

/** Applies for a prepaid card. */
class CcApplyPrepaidCardFlow extends flow(CreditCardFlowNames.apply_prepaid_card) {
  resets = [inject(CreditCardsFacade), inject(AccountsFacade)];

  /**
   * The account choice branches off from this form and can only lead back to it, so the
   * confirmation is reached from here alone.
   */
  mainProcess = on({ back: finish(), selectAccount: step('selectAccount', Forward), confirm: step('confirm', Forward) });
  selectAccountProcess = on({ back: step('main', Back) });
  /**
   * The names match the exits of the confirm view: its back sends 'back' and reopens the form, its
   * cancel sends 'finish' and ends the flow.
   */
  confirmProcess = on({ back: step('main', Back), finish: finish(), summary: step('summary', Forward) });
  /**
   * Back simply ends the flow, while finish goes to the dashboard.
   */
  summaryProcess = on({ back: finish(), finish: toDashboard });
}

export const CcApplyPrepaidCardModule = flowRoutes([
  CcApplyPrepaidCardFlow,
  {
    main: CcApplyPrepaidCardMainViewComponent,
    selectAccount: CcApplyPrepaidCardSelectAccountViewComponent,
    confirm: CcApplyPrepaidCardConfirmViewComponent,
    summary: CcApplyPrepaidCardSummaryViewComponent,
  },
]);
