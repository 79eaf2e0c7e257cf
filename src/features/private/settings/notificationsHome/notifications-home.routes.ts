import { Component } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { HomeMenuComponent } from '@shared/home-menu/home-menu';
import { homeFlow } from '@shared/home-menu/home-flow';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { NOTIFICATIONS_MENU_ITEMS } from '@shell/navigation/menus';

@Component({
  selector: 'ravo-settings-notifications-home-main-view',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.settings.notifications.home.title" [items]="items" />',
})
export class SettingsNotificationsHomeMainViewComponent {
  protected readonly items = NOTIFICATIONS_MENU_ITEMS;
}

class SettingsNotificationsHomeFlow extends homeFlow(SettingsFlowNames.notifications.home) {}

export const SettingsNotificationsHomeModule = flowRoutes([
  SettingsNotificationsHomeFlow,
  { main: SettingsNotificationsHomeMainViewComponent },
]);
