import { Component } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { HomeMenuComponent } from '@shared/home-menu/home-menu';
import { homeFlow } from '@shared/home-menu/home-flow';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { TRANSFERS_MENU_ITEMS } from '@shell/navigation/menus';

@Component({
  selector: 'ravo-transfers-home-main-view',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.transfers.home.transfers" [items]="items" />',
})
export class TransfersHomeMainViewComponent {
  protected readonly items = TRANSFERS_MENU_ITEMS;
}

class TransfersHomeFlow extends homeFlow(TransfersFlowNames.home) {}

export const TransfersHomeModule = flowRoutes([TransfersHomeFlow, { main: TransfersHomeMainViewComponent }]);
