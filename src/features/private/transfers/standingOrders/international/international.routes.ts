/*
 * Gives the shared order flow the name and the add-beneficiary flow for payments abroad;
 * `internationalOrder` is passed uncalled, because it needs an injection context.
 */
import { BeneficiaryFlowNames, TransfersFlowNames } from '@shell/navigation/flow-names';
import { orderFlow, orderRoutes } from '../newOrder/order-flow';
import { internationalOrder } from './international-order';

/** A standing order to somebody abroad. */
class StandingOrdersInternationalFlow extends orderFlow(TransfersFlowNames.standing_orders.international, {
  addBeneficiary: BeneficiaryFlowNames.international,
}) {}

export const StandingOrdersInternationalModule = orderRoutes(StandingOrdersInternationalFlow, internationalOrder);
