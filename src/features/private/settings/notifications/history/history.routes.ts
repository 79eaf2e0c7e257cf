import { inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsNotificationHistoryDetailsViewComponent } from './details/details-view';
import { SettingsNotificationHistoryTransactionViewComponent } from './transaction/transaction-view';

class SettingsNotificationsHistoryFlow extends flow(SettingsFlowNames.notifications.history) {
  resets = [inject(NotificationsFacade)];

  transactionProcess = on({ back: finish(), details: step('details', Forward) });
  detailsProcess = on({ back: step('transaction', Back) });
}

export const SettingsNotificationsHistoryTransactionModule = flowRoutes([
  SettingsNotificationsHistoryFlow,
  { transaction: SettingsNotificationHistoryTransactionViewComponent, details: SettingsNotificationHistoryDetailsViewComponent },
]);
