/*
 * Wires the steps of the government payment flow: which page a step shows and where its events
 * lead. A payment runs through main, to, payFees and paySummary, a refund through main, to,
 * refundConfirm and refundSummary. The two part at the to step, whose page sends the name of the
 * next one.
 */
import { inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { flow } from '@framework/flows/flow';
import { type FlowAnswer, type FlowData } from '@framework/flows/flow-records';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { SadadGovernmentPaymentsMainViewComponent } from './main/main-view';
import { SadadGovernmentPaymentsPayfeedViewComponent } from './payFees/pay-fees-view';
import { SadadGovernmentPaymentsPaysummaryViewComponent } from './paySummary/pay-summary-view';
import { SadadGovernmentPaymentsRefundconfirmViewComponent } from './refundConfirm/refund-confirm-view';
import { SadadGovernmentPaymentsRefundsummaryViewComponent } from './refundSummary/refund-summary-view';
import { SadadGovernmentPaymentsToViewComponent } from './to/to-view';

/** A government fee is paid, or asked back. */
class SadadGovernmentPaymentsFlow extends flow(SadadFlowNames.government_payments) {
  readonly #moi = inject(MoiFacade);

  /** The dashboard's banner comes here past the home and its reset, and the form would offer the fee that was just paid. */
  override start(data: FlowData): FlowAnswer {
    this.#moi.reset();
    return { name: 'main', data, transition: Forward };
  }

  mainProcess = on({ back: finish(), to: step('to', Forward) });
  /**
   * The page sends 'payFees' or 'refundConfirm', and stepNamed takes the event's name as the step
   * to open, so neither needs an entry.
   */
  toProcess = on({ back: step('main', Back) }, stepNamed(Forward));
  /**
   * 'main' and 'to', sent when a box is edited, have no entry here and go through stepNamed as a
   * move back.
   */
  payFeesProcess = on({ back: step('main', Back), finish: finish(), paySummary: step('paySummary', Forward) }, stepNamed(Back));
  paySummaryProcess = on({ back: finish(), finish: toDashboard });
  refundConfirmProcess = on({ back: step('main', Back), finish: finish() }, stepNamed(Forward));
  /**
   * Fields are set in order, so this has to stay below paySummaryProcess.
   */
  refundSummaryProcess = this.paySummaryProcess;
}

/**
 * The keys are the step names that the transitions above and the pages' events use, so a renamed
 * step must change in all of them.
 */
export const SadadGovernmentPaymentsModule = flowRoutes([
  SadadGovernmentPaymentsFlow,
  {
    main: SadadGovernmentPaymentsMainViewComponent,
    to: SadadGovernmentPaymentsToViewComponent,
    payFees: SadadGovernmentPaymentsPayfeedViewComponent,
    paySummary: SadadGovernmentPaymentsPaysummaryViewComponent,
    refundConfirm: SadadGovernmentPaymentsRefundconfirmViewComponent,
    refundSummary: SadadGovernmentPaymentsRefundsummaryViewComponent,
  },
]);
