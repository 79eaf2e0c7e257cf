import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on } from '@framework/flows/flow-table';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { VarentaSmsNotificationStatusMainViewComponent } from './main/main-view';

class SettingsVarentaSmsNotificationStatusFlow extends flow(SettingsFlowNames.varenta_sms.notification_status) {
  mainProcess = on({ back: finish() });
}

export const NotificationStatusModule = flowRoutes([
  SettingsVarentaSmsNotificationStatusFlow,
  { main: VarentaSmsNotificationStatusMainViewComponent },
]);
