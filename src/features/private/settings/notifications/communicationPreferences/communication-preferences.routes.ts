/*
 * Sets up the communication preferences flow around its main page, which leads to the details of
 * one product or on to confirm. Both of these come back to main, and the summary leaves for the
 * dashboard. Pages pass their edits on through the notifications facade.
 */
import { inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { SettingsNotificationsCommunicationPreferencesConfirmViewComponent } from './confirm/confirm-view';
import { SettingsNotificationsCommunicationPreferencesDetailsViewComponent } from './details/details-view';
import { SettingsNotificationsCommunicationPreferencesMainViewComponent } from './main/main-view';
import { SettingsNotificationsCommunicationPreferencesSummaryViewComponent } from './summary/summary-view';

const toMain = step('main', Back);

class SettingsNotificationsCommunicationPreferencesFlow extends flow(SettingsFlowNames.notifications.communication_preferences) {
  readonly #notifications = inject(NotificationsFacade);
  /**
   * The address is held in the facade, so it outlasts the main page, which fills it in again when
   * the customer returns. As a reset of the flow it is cleared, for otherwise a later run would
   * start with it.
   */
  resets = [{ reset: () => (this.#notifications.unverifiedEmail = undefined) }];

  mainProcess = on({ back: finish(), details: step('details', Forward), confirm: step('confirm', Forward) });
  /**
   * Saving sends main and leaving sends back. Both show the same page, but only saving has written
   * the product first.
   */
  detailsProcess = on({ back: toMain, main: toMain });
  /**
   * Cancel goes back to the main page here and doesn't end the flow.
   */
  confirmProcess = on({ back: toMain, cancel: toMain, summary: step('summary', Forward) });
  summaryProcess = on({ back: toDashboard, finish: toDashboard });
}

export const SettingsNotificationsCommunicationPreferencesModule = flowRoutes([
  SettingsNotificationsCommunicationPreferencesFlow,
  {
    main: SettingsNotificationsCommunicationPreferencesMainViewComponent,
    details: SettingsNotificationsCommunicationPreferencesDetailsViewComponent,
    confirm: SettingsNotificationsCommunicationPreferencesConfirmViewComponent,
    summary: SettingsNotificationsCommunicationPreferencesSummaryViewComponent,
  },
]);
