/*
 * Leads from the user ID form to confirm and on to the summary. Confirm can be left in two ways,
 * back to the form or out of the flow, while the summary can be left just by ending it. The pages
 * share the pending change through the settings facade.
 */
import { inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsChangeUserIdConfirmViewComponent } from './confirm/confirm-view';
import { SettingsChangeUserIdSummaryViewComponent } from './summary/summary-view';
import { SettingsChangeUserIdTransactionViewComponent } from './transaction/transaction-view';

class SettingsChangeUserIdFlow extends flow(SettingsFlowNames.username_password.change_user_id) {
  /**
   * The reset belongs to the flow and not to a page, since the form reads changeUserIdResponse
   * again when the customer returns from confirm.
   */
  resets = [inject(SettingsFacade)];

  transactionProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  confirmProcess = on({ cancel: finish(), back: step('transaction', Back), summary: step('summary', Forward) });
  /**
   * The summary page sends back from both of its controls, so that entry has to end the flow and
   * must not reopen confirm.
   */
  summaryProcess = on({ back: finish(), finish: finish() });
}

export const SettingsChangeUserIdModule = flowRoutes([
  SettingsChangeUserIdFlow,
  {
    transaction: SettingsChangeUserIdTransactionViewComponent,
    confirm: SettingsChangeUserIdConfirmViewComponent,
    summary: SettingsChangeUserIdSummaryViewComponent,
  },
]);
