import { Component } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { HomeMenuComponent } from '@shared/home-menu/home-menu';
import { homeFlow } from '@shared/home-menu/home-flow';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { STANDING_ORDERS_MENU_ITEMS } from '@shell/navigation/menus';

@Component({
  selector: 'ravo-standing-orders-home',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.transfers.standing_orders.home.title" [items]="items" />',
})
export class StandingOrdersHomeComponent {
  protected readonly items = STANDING_ORDERS_MENU_ITEMS;
}

class StandingOrdersFlow extends homeFlow(TransfersFlowNames.standing_orders) {}

export const StandingOrdersHomeModule = flowRoutes([StandingOrdersFlow, { main: StandingOrdersHomeComponent }]);
