/*
 * Supplies the flow and the routes that all kinds of new order share. orderFlow() makes a class
 * with the transitions between the five steps, and orderRoutes() ties it to the pages and provides
 * the kind on the parent route, so that the five pages inject the same object. A new kind needs
 * its flow names and an OrderKind, but no pages of its own.
 */
import { inject } from '@angular/core';
import { type Routes } from '@angular/router';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { flow, type FlowClass, type FlowNames } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, type Row, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { StandingOrderConfirmViewComponent } from './confirm/confirm-view';
import { StandingOrderDetailsViewComponent } from './details/details-view';
import { StandingOrderFromViewComponent } from './from/from-view';
import { StandingOrderMainViewComponent } from './main/main-view';
import { ORDER_KIND, type OrderKind } from './order-kind';
import { StandingOrderSummaryViewComponent } from './summary/summary-view';

/**
 * The flow names, the transitions and the page map all build on these names.
 */
type Step = 'main' | 'from' | 'details' | 'confirm' | 'summary';

/**
 * What may differ between the flows; both parts can be left out.
 */
interface Ways {
  /** The flow that adds a beneficiary of this kind. */
  readonly addBeneficiary?: FlowNames;
  /**
   * Replaces the row for back on the last page; by default back ends the flow.
   */
  readonly backFromSummary?: Row;
}

/** The base of the flow that makes one kind of order. */
export function orderFlow(names: FlowNames<Step>, { addBeneficiary, backFromSummary = finish() }: Ways = {}): FlowClass<Step> {
  // Each call makes a separate class, which keeps its names and ways through the closure.
  return class extends flow(names) {
    resets = [inject(StandingOrdersFacade)];

    /**
     * The row beneficiaryAdd exists just when a flow for it is given; otherwise the spread adds
     * nothing. A kind that lists beneficiaries needs it, because its first page sends that event.
     */
    mainProcess = on({
      back: finish(),
      finish: finish(),
      from: step('from', Forward),
      ...(addBeneficiary && { beneficiaryAdd: start(addBeneficiary, Forward, { isAddBeneficiary: true }) }),
    });
    fromProcess = on({ back: step('main', Back), details: step('details', Forward) });
    detailsProcess = on({ back: step('from', Back), confirm: step('confirm', Forward) });
    /** The links for changes name their step. */
    confirmProcess = on({ back: step('details', Back), summary: step('summary', Forward), finish: finish() }, stepNamed(Back));
    /**
     * No row returns to confirm, as the order has been confirmed by then.
     */
    summaryProcess = on({ back: backFromSummary, finish: toDashboard });
  };
}

/** The five pages, which show this kind. `kind` may inject what it needs. */
export const orderRoutes = (flowClass: FlowClass<Step>, kind: () => OrderKind): Routes => [
  {
    path: '',
    providers: [{ provide: ORDER_KIND, useFactory: kind }],
    children: flowRoutes([
      flowClass,
      {
        main: StandingOrderMainViewComponent,
        from: StandingOrderFromViewComponent,
        details: StandingOrderDetailsViewComponent,
        confirm: StandingOrderConfirmViewComponent,
        summary: StandingOrderSummaryViewComponent,
      },
    ]),
  },
];
