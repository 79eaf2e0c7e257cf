import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { STANDING_ORDERS_MENU_ITEMS } from '@shell/navigation/menus';

export const StandingOrdersHomeModule = homeMenu(TransfersFlowNames.standing_orders, {
  title: 'private.transfers.standing_orders.home.title',
  items: STANDING_ORDERS_MENU_ITEMS,
});
