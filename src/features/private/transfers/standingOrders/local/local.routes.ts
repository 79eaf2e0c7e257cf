import { BeneficiaryFlowNames, TransfersFlowNames } from '@shell/navigation/flow-names';
import { orderFlow, orderRoutes } from '../newOrder/order-flow';
import { localOrder } from './local-order';

/** A standing order to somebody at another bank of the country. */
class StandingOrdersLocalFlow extends orderFlow(TransfersFlowNames.standing_orders.local, { addBeneficiary: BeneficiaryFlowNames.local }) {}

export const StandingOrdersLocalModule = orderRoutes(StandingOrdersLocalFlow, localOrder);
