import { inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AccountsFlowNames, CreditCardFlowNames } from '@shell/navigation/flow-names';
import { CcDetailsMainViewComponent } from './main/main-view';
import { TavoniTitleConfirmViewComponent } from './tavoniTitle/confirm-view';
import { TavoniTitleMainViewComponent } from './tavoniTitle/main-view';
import { TavoniTitleSummaryViewComponent } from './tavoniTitle/summary-view';
import { TransactionDetailsViewComponent } from './transaction/transaction-view';

const { details } = CreditCardFlowNames;

/** What is due on a credit card, and what happened on it. */
class CcDetailsFlow extends flow(details) {
  resets = [inject(CreditCardsFacade)];

  mainProcess = on({ back: finish(), tavoniTitle: start(details.tavoniTitle, Forward) }, stepNamed(Forward));
  completedDetailsProcess = on({ back: step('main', Back), main: start(AccountsFlowNames.incidents_complaints, Forward) });
  pendingDetailsProcess = on({ back: step('main', Back) });
  underTransactionDetailsProcess = on({ back: step('main', Back) });
}

/** Moves the card to another protection program. */
class CcDetailsTavoniTitleFlow extends flow(details.tavoniTitle) {
  resets = [inject(CreditCardsFacade)];

  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  confirmProcess = on({ back: step('main', Back), summary: step('summary', Forward) });
  summaryProcess = on({ finish: finish() });
}

export const CcDetailsModule = flowRoutes(
  [
    CcDetailsFlow,
    {
      main: CcDetailsMainViewComponent,
      completedDetails: TransactionDetailsViewComponent,
      pendingDetails: TransactionDetailsViewComponent,
      underTransactionDetails: TransactionDetailsViewComponent,
    },
  ],
  [
    CcDetailsTavoniTitleFlow,
    { main: TavoniTitleMainViewComponent, confirm: TavoniTitleConfirmViewComponent, summary: TavoniTitleSummaryViewComponent },
  ],
);
