import { type Routes } from '@angular/router';
import { SettingsFlowNames as Settings } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SettingsNotificationsModule: Routes = [
  feature(Settings.notifications.home, () =>
    import('@features/private/settings/notifications/home/notifications-home.routes').then((m) => m.SettingsNotificationsHomeModule),
  ),
  feature(Settings.notifications.communication_preferences, () =>
    import('@features/private/settings/notifications/communicationPreferences/communication-preferences.routes').then(
      (m) => m.SettingsNotificationsCommunicationPreferencesModule,
    ),
  ),
  feature(Settings.notifications.push_devices, () =>
    import('@features/private/settings/notifications/pushDevices/push-devices.routes').then(
      (m) => m.SettingsNotificationsPushDevicesModule,
    ),
  ),
  feature(Settings.notifications.history, () =>
    import('@features/private/settings/notifications/history/history.routes').then((m) => m.SettingsNotificationsHistoryTransactionModule),
  ),
];
