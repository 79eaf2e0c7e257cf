/*
 * Leads from the ID page to confirm and on to the summary, with a way back from confirm to the ID.
 * The pages share the renewal through the settings facade and steer by event names, which must
 * match the entries here.
 */
import { inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsUpdateIdExpiryConfirmViewComponent } from './confirm/confirm-view';
import { SettingsUpdateIdExpiryMainViewComponent } from './main/main-view';
import { SettingsUpdateIdExpirySummaryViewComponent } from './summary/summary-view';

class SettingsUpdateIdExpiryFlow extends flow(SettingsFlowNames.update_id_expiry) {
  /**
   * The facade is reset with the flow and not by a page, since confirm and summary still read the
   * response from it.
   */
  resets = [inject(SettingsFacade)];

  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Cancel has no entry: the confirm page turns its cancel exit into back, which returns to the ID
   * instead of ending the flow.
   */
  confirmProcess = on({ back: step('main', Back), summary: step('summary', Forward) });
  summaryProcess = on({ finish: finish() });
}

export const SettingsUpdateIdExpiryModule = flowRoutes([
  SettingsUpdateIdExpiryFlow,
  {
    main: SettingsUpdateIdExpiryMainViewComponent,
    confirm: SettingsUpdateIdExpiryConfirmViewComponent,
    summary: SettingsUpdateIdExpirySummaryViewComponent,
  },
]);
