import { BeneficiaryFlowNames, TransfersFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { orderFlow, orderRoutes } from '../newOrder/order-flow';
import { kvbOrder } from './kvb-order';

/** A standing order to somebody with an account at this bank. */
class StandingOrdersKvbFlow extends orderFlow(TransfersFlowNames.standing_orders.kvb, {
  addBeneficiary: BeneficiaryFlowNames.kvb,
  backFromSummary: toDashboard,
}) {}

export const StandingOrdersKvbModule = orderRoutes(StandingOrdersKvbFlow, kvbOrder);
