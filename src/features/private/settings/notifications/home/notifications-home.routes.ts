import { inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { NOTIFICATIONS_MENU_ITEMS } from '@shell/navigation/menus';

class SettingsNotificationsHomeFlow extends homeFlow(SettingsFlowNames.notifications.home) {}

export const SettingsNotificationsHomeModule = homeMenu(SettingsNotificationsHomeFlow, {
  title: 'private.settings.notifications.home.title',
  items: NOTIFICATIONS_MENU_ITEMS,
  opened: () => inject(NotificationsFacade).reset(),
});
