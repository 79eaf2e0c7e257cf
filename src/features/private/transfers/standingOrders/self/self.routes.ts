import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { orderFlow, orderRoutes } from '../newOrder/order-flow';
import { selfOrder } from './self-order';

/** Money that the bank moves between two accounts of the customer, again and again. */
class StandingOrdersSelfFlow extends orderFlow(TransfersFlowNames.standing_orders.self) {}

export const StandingOrdersSelfModule = orderRoutes(StandingOrdersSelfFlow, selfOrder);
