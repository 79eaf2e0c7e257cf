import { inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { flow } from '@framework/flows/flow';
import { FLOW_ALLOWED, type FlowAnswer } from '@framework/flows/flow-records';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { expensePages } from '@shared/cards/lending/expenses-view';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { CcApplyTrackCardConfirmViewComponent } from './confirm/confirm-view';
import { CcApplyTrackCardDetailsViewComponent } from './details/details-view';
import { CcApplyTrackCardFinancialViewComponent } from './financial/financial-view';
import { CcApplyTrackCardMainViewComponent } from './main/main-view';
import { ProductPictures } from './product-pictures';
import { CcApplyTrackCardRequestNewCardViewComponent } from './requestNewCard/request-new-card-view';
import { CcApplyTrackCardSelectAccountViewComponent } from './selectAccount/select-account-view';
import { CcApplyTrackCardSummaryViewComponent } from './summary/summary-view';

/** Follows the customer's applications for credit cards, and makes a new one. */
class CcApplyTrackCreditCardFlow extends flow(CreditCardFlowNames.apply_track_credit_card) {
  resets = [inject(CreditCardsFacade), inject(ProductPictures)];

  mainProcess = on({ back: finish(), financial: step('financial', Forward) });
  financialProcess = on({ back: step('main', Back), finish: finish() }, stepNamed(Forward));
  coreExpensesProcess = on({ back: step('financial', Back) });
  livingExpensesProcess = this.coreExpensesProcess;
  otherExpensesProcess = this.coreExpensesProcess;
  selectAccountProcess = on({ back: step('financial', Back) }, stepNamed(Forward));
  requestNewCardProcess = on({ back: step('selectAccount', Back) }, stepNamed(Forward));
  detailsProcess = on(
    { back: step('requestNewCard', Back), applyPrepaidCard: start(CreditCardFlowNames.apply_prepaid_card, Back) },
    stepNamed(Forward),
  );
  /** The links for changes name their step. */
  confirmProcess = on({ back: step('details', Back), summary: step('summary', Forward), finish: finish() }, stepNamed(Back));
  summaryProcess = on({ back: finish(), finish: toDashboard });

  /** The form starts the prepaid flow, whose end resets the facade right after this call. The form would come back without its data. */
  override resume(): FlowAnswer {
    return this.step === 'details' ? { name: 'main', data: {}, transition: Back } : FLOW_ALLOWED;
  }
}

export const CcApplyTrackCreditCardModule = flowRoutes([
  CcApplyTrackCreditCardFlow,
  {
    main: CcApplyTrackCardMainViewComponent,
    financial: CcApplyTrackCardFinancialViewComponent,
    ...expensePages('private.credit_cards.apply_track_card.title'),
    selectAccount: CcApplyTrackCardSelectAccountViewComponent,
    requestNewCard: CcApplyTrackCardRequestNewCardViewComponent,
    details: CcApplyTrackCardDetailsViewComponent,
    confirm: CcApplyTrackCardConfirmViewComponent,
    summary: CcApplyTrackCardSummaryViewComponent,
  },
]);
