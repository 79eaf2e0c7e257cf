import { type Routes } from '@angular/router';
import { SettingsFlowNames as Settings } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SettingsModule: Routes = [
  feature(Settings.my_information),
  feature(Settings.national_address),
  {
    path: Settings.notifications.flowName,
    loadChildren: () => import('./settings-notifications.routes').then((m) => m.SettingsNotificationsModule),
  },
  feature(Settings.update_id_expiry),
  feature(Settings.language),
  feature(Settings.daily_limits_management),
  feature(Settings.fingerprint),
  feature(Settings.username_password),
  feature(Settings.varenta_sms),
  feature(Settings.registered_devices),
];
