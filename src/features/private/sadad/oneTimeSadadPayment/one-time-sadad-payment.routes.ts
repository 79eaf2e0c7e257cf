/*
 * Ties the pages of a one-time bill payment into one flow, running main, payBill, from, confirm
 * and summary. Each page sends a named event, and the table of its step turns that name into the
 * next step and a direction. The bill and the payment don't travel with the events: the pages
 * share them through SadadFacade.
 */
import { inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { OneTimeSadadPaymentConfirmViewComponent } from './confirm/confirm-view';
import { OneTimeSadadPaymentFromViewComponent } from './from/from-view';
import { OneTimeSadadPaymentMainViewComponent } from './main/main-view';
import { OneTimeSadadPaymentPayBillViewComponent } from './payBill/pay-bill-view';
import { OneTimeSadadPaymentSummaryViewComponent } from './summary/summary-view';

/** A bill that isn't registered is looked up and paid. */
class OneTimeSadadPaymentFlow extends flow(SadadFlowNames.one_time_sadad_payment) {
  /**
   * SadadFacade carries the bill from page to page, so anything left in it would be met by the
   * next run.
   */
  resets = [inject(CreditCardsFacade), inject(SadadFacade)];

  mainProcess = on({ back: finish() }, stepNamed(Forward));
  /**
   * The page sends 'from', which isn't listed, so the fallback takes the event's name as the step
   * to go forward to.
   */
  payBillProcess = on({ back: step('main', Back) }, stepNamed(Forward));
  fromProcess = on({ back: step('payBill', Back) }, stepNamed(Forward));
  /**
   * The fallback runs backwards here, for a box that names an earlier step to edit, such as
   * 'from'. That is why 'summary' needs its own entry to go forward.
   */
  confirmProcess = on({ back: step('from', Back), finish: finish(), summary: step('summary', Forward) }, stepNamed(Back));
  /**
   * There is no fallback, so a finished payment can't be stepped back into; 'main' starts another
   * one.
   */
  summaryProcess = on({ back: finish(), finish: toDashboard, main: step('main', Back) });
}

export const OneTimeSadadPaymentModule = flowRoutes([
  OneTimeSadadPaymentFlow,
  {
    main: OneTimeSadadPaymentMainViewComponent,
    payBill: OneTimeSadadPaymentPayBillViewComponent,
    from: OneTimeSadadPaymentFromViewComponent,
    confirm: OneTimeSadadPaymentConfirmViewComponent,
    summary: OneTimeSadadPaymentSummaryViewComponent,
  },
]);
