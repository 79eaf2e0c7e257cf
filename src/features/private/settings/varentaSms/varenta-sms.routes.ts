import { type Routes } from '@angular/router';
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { feature } from '@shell/areas/feature-route';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { VARENTA_SMS_MENU_ITEMS } from '@shell/navigation/menus';

const { varenta_sms: names } = SettingsFlowNames;

class SettingsVarentaSmsHomeFlow extends homeFlow(names) {}

export const SettingsVarentaSmsModule: Routes = [
  feature(names.monthly_statement_preferences, () =>
    import('./monthlyStatementPreferences/monthly-statement.routes').then((m) => m.MonthlyStatementPreferencesModule),
  ),
  feature(names.address_verification, () =>
    import('./addressVerification/address-verification.routes').then((m) => m.AddressVerificationModule),
  ),
  feature(names.marketing_sms, () => import('./marketingSms/marketing-sms.routes').then((m) => m.MarketingSmsModule)),
  feature(names.notification_status, () =>
    import('./notificationStatus/notification-status.routes').then((m) => m.NotificationStatusModule),
  ),
  ...homeMenu(SettingsVarentaSmsHomeFlow, { title: 'private.settings.varenta_sms.main_title', items: VARENTA_SMS_MENU_ITEMS }),
];
