/*
 * Ties the three national address pages into one flow, from main through confirm to summary. The
 * pages send events, the tables turn each event into a step or an end, and the step names are the
 * keys of the page map.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsNationalAddressConfirmViewComponent } from './confirm/confirm-view';
import { SettingsNationalAddressMainViewComponent } from './main/main-view';
import { SettingsNationalAddressSummaryViewComponent } from './summary/summary-view';

class SettingsNationalAddressFlow extends flow(SettingsFlowNames.national_address) {
  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Back returns to the address on record, while cancel leaves the flow altogether. The summary
   * has no step back, so a confirmed address can't be confirmed again from there.
   */
  confirmProcess = on({ back: step('main', Back), cancel: finish(), summary: step('summary', Forward) });
  summaryProcess = on({ back: finish(), finish: finish() });
}

export const SettingsNationalAddressModule = flowRoutes([
  SettingsNationalAddressFlow,
  {
    main: SettingsNationalAddressMainViewComponent,
    confirm: SettingsNationalAddressConfirmViewComponent,
    summary: SettingsNationalAddressSummaryViewComponent,
  },
]);
