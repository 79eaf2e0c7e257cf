/*
 * Joins the device pages into a flow: main leads to confirm, confirm to summary, and the summary
 * back to main or nowhere. The pages send events by name, and the table of the current step
 * decides what a name means. The removal itself is not carried by the events; the pages read it
 * from the shared facade.
 */
import { inject } from '@angular/core';
import { RegisteredDevicesFacade } from '@domains/identity/facades/registered-devices-facade';
import { LoginFacade } from '@framework/core/login/login';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { RegisteredDevicesConfirmViewComponent } from './confirm/confirm-view';
import { RegisteredDevicesMainViewComponent } from './main/main-view';
import { RegisteredDevicesSummaryViewComponent } from './summary/summary-view';

class RegisteredDevicesFlow extends flow(SettingsFlowNames.registered_devices) {
  readonly #devices = inject(RegisteredDevicesFacade);
  readonly #login = inject(LoginFacade);

  mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Back returns to the list, while cancel ends the flow.
   */
  confirmProcess = on({ back: step('main', Back), cancel: finish(), summary: step('summary', Forward) });
  summaryProcess = on({
    // The list is loaded again only for a customer who is still signed in.
    finish: async () => {
      // Awaited first, because the sign-in state may change while the facade finishes. Read
      // earlier, it could send a customer who is now signed out back to the list; in that case the
      // handler gives undefined and names no step.
      await this.#devices.finish();
      return this.#login.logged.value ? step('main', Back) : undefined;
    },
  });
}

export const RegisteredDevicesModule = flowRoutes([
  RegisteredDevicesFlow,
  {
    main: RegisteredDevicesMainViewComponent,
    confirm: RegisteredDevicesConfirmViewComponent,
    summary: RegisteredDevicesSummaryViewComponent,
  },
]);
