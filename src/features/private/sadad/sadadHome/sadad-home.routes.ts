import { Component } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { HomeMenuComponent } from '@shared/home-menu/home-menu';
import { homeFlow } from '@shared/home-menu/home-flow';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { SADAD_MENU_ITEMS } from '@shell/navigation/menus';

@Component({
  selector: 'ravo-sadad-home-main-view',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.sadad.home.sadad" [items]="items" />',
})
export class SadadHomeMainViewComponent {
  protected readonly items = SADAD_MENU_ITEMS;
}

class SadadHomeFlow extends homeFlow(SadadFlowNames.home) {}

export const SadadHomeModule = flowRoutes([SadadHomeFlow, { main: SadadHomeMainViewComponent }]);
