import { inject } from '@angular/core';
import { CncFacade } from '@domains/settings/facades/cnc-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { donePage } from '@shared/settings/done-page';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { SettingsNotificationsPushDevicesActivateConfirmViewComponent } from './activateConfirm/activate-confirm-view';
import { SettingsNotificationsPushDevicesDeactivateConfirmViewComponent } from './deactivateConfirm/deactivate-confirm-view';
import { SettingsNotificationsPushDevicesMainViewComponent } from './main/main-view';

class SettingsNotificationsPushDevicesFlow extends flow(SettingsFlowNames.notifications.push_devices) {
  resets = [inject(CncFacade)];

  mainProcess = on({
    back: finish(),
    activateConfirm: step('activateConfirm', Forward),
    deactivateConfirm: step('deactivateConfirm', Forward),
  });
  activateConfirmProcess = on({ back: step('main', Back), finish: toDashboard, activateSummary: step('activateSummary', Forward) });
  activateSummaryProcess = on({ back: toDashboard, finish: toDashboard });
  deactivateConfirmProcess = on({ back: step('main', Back), finish: toDashboard, deactivateSummary: step('deactivateSummary', Forward) });
  deactivateSummaryProcess = on({ back: toDashboard, finish: toDashboard });
}

const summary = (change: 'activate' | 'deactivate') =>
  donePage({
    title: 'private.settings.notifications.push_devices.title',
    text: `private.settings.notifications.push_devices.${change}_success_message`,
    finishId: 'finish_activate_push_device',
  });

export const SettingsNotificationsPushDevicesModule = flowRoutes([
  SettingsNotificationsPushDevicesFlow,
  {
    main: SettingsNotificationsPushDevicesMainViewComponent,
    activateConfirm: SettingsNotificationsPushDevicesActivateConfirmViewComponent,
    activateSummary: summary('activate'),
    deactivateConfirm: SettingsNotificationsPushDevicesDeactivateConfirmViewComponent,
    deactivateSummary: summary('deactivate'),
  },
]);
