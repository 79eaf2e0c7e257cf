import { type Routes } from '@angular/router';
import { SettingsFlowNames as Settings } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SettingsNotificationsModule: Routes = [
  feature(Settings.notifications.home, () =>
    import('@features/private/settings/notificationsHome/notifications-home.routes').then((m) => m.SettingsNotificationsHomeModule),
  ),
  feature(Settings.notifications.communication_preferences),
  feature(Settings.notifications.push_devices),
  feature(Settings.notifications.history),
];
