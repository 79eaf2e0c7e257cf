import { inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { NOTIFICATIONS_MENU_ITEMS } from '@shell/navigation/menus';

export const SettingsNotificationsHomeModule = homeMenu(SettingsFlowNames.notifications.home, {
  title: 'private.settings.notifications.home.title',
  items: NOTIFICATIONS_MENU_ITEMS,
  opened: () => inject(NotificationsFacade).reset(),
});
