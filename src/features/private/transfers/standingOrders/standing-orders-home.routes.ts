/*
 * Shows the menu of standing orders as a home page, by joining a flow of its own to a title and a
 * list of items.
 */
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { STANDING_ORDERS_MENU_ITEMS } from '@shell/navigation/menus';

class StandingOrdersFlow extends homeFlow(TransfersFlowNames.standing_orders) {}

export const StandingOrdersHomeModule = homeMenu(StandingOrdersFlow, {
  title: 'private.transfers.standing_orders.home.title',
  items: STANDING_ORDERS_MENU_ITEMS,
});
