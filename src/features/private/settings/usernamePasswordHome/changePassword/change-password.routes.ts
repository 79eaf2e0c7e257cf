/*
 * Leads from the password form to confirm and on to the summary, where finish ends it. The flow
 * runs one way: no step returns to the form. The pages share the pending change through the
 * settings facade.
 */
import { inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsChangePasswordConfirmViewComponent } from './confirm/confirm-view';
import { SettingsChangePasswordSummaryViewComponent } from './summary/summary-view';
import { SettingsChangePasswordTransactionViewComponent } from './transaction/transaction-view';

class SettingsChangePasswordFlow extends flow(SettingsFlowNames.username_password.change_password) {
  /** The typed passwords go with the flow, however it ends. */
  resets = [inject(SettingsFacade)];

  transactionProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Back has no entry, so the confirm page sends cancel for its header's back as well. A customer
   * who leaves there must start over and type the passwords again.
   */
  confirmProcess = on({ cancel: finish(), summary: step('summary', Forward) });
  summaryProcess = on({ finish: finish() });
}

/**
 * The keys here are the names that step() uses above, so a renamed step must change in both
 * places.
 */
export const SettingsChangePasswordModule = flowRoutes([
  SettingsChangePasswordFlow,
  {
    transaction: SettingsChangePasswordTransactionViewComponent,
    confirm: SettingsChangePasswordConfirmViewComponent,
    summary: SettingsChangePasswordSummaryViewComponent,
  },
]);
