/*
 * Registers the payment history as a flow with one step, `main`, where going back and finishing
 * both end the flow.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on } from '@framework/flows/flow-table';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { SadadPaymentHistoryMainViewComponent } from './main/main-view';

class SadadPaymentHistoryFlow extends flow(SadadFlowNames.sadad_payment_history) {
  mainProcess = on({ back: finish(), finish: finish() });
}

/**
 * The key `main` ties the view to `mainProcess`.
 */
export const SadadPaymentHistoryModule = flowRoutes([SadadPaymentHistoryFlow, { main: SadadPaymentHistoryMainViewComponent }]);
