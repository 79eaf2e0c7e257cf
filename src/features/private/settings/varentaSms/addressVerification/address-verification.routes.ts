import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on } from '@framework/flows/flow-table';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsVarentaSmsAddressVerificationViewComponent } from './main/main-view';

class SettingsVarentaSmsAddressVerificationFlow extends flow(SettingsFlowNames.varenta_sms.address_verification) {
  mainProcess = on({ back: finish(), finish: finish() });
}

export const AddressVerificationModule = flowRoutes([
  SettingsVarentaSmsAddressVerificationFlow,
  { main: SettingsVarentaSmsAddressVerificationViewComponent },
]);
