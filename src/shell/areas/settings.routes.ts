import { type Routes } from '@angular/router';
import { SettingsFlowNames as Settings } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SettingsModule: Routes = [
  feature(Settings.my_information, () =>
    import('@features/private/settings/myInformation/my-information.routes').then((m) => m.SettingsMyInformationModule),
  ),
  feature(Settings.national_address, () =>
    import('@features/private/settings/nationalAddress/national-address.routes').then((m) => m.SettingsNationalAddressModule),
  ),
  {
    path: Settings.notifications.flowName,
    loadChildren: () => import('./settings-notifications.routes').then((m) => m.SettingsNotificationsModule),
  },
  feature(Settings.update_id_expiry, () =>
    import('@features/private/settings/updateIdExpiry/update-id-expiry.routes').then((m) => m.SettingsUpdateIdExpiryModule),
  ),
  feature(Settings.language, () => import('@features/private/settings/language/language.routes').then((m) => m.SettingsLanguageModule)),
  feature(Settings.daily_limits_management, () =>
    import('@features/private/settings/dailyLimitsManagement/daily-limits.routes').then((m) => m.DailyLimitsManagementModule),
  ),
  feature(Settings.fingerprint, () =>
    import('@features/private/settings/fingerprint/fingerprint.routes').then((m) => m.SettingsFingerprintModule),
  ),
  feature(Settings.username_password, () =>
    import('@features/private/settings/usernamePasswordHome/username-password.routes').then((m) => m.SettingsUsernamePasswordModule),
  ),
  feature(Settings.varenta_sms, () =>
    import('@features/private/settings/varentaSms/varenta-sms.routes').then((m) => m.SettingsVarentaSmsModule),
  ),
  feature(Settings.registered_devices, () =>
    import('@features/private/settings/registeredDevices/registered-devices.routes').then((m) => m.RegisteredDevicesModule),
  ),
];
