import { inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { flow } from '@framework/flows/flow';
import { FLOW_ALLOWED, type FlowAnswer } from '@framework/flows/flow-records';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on } from '@framework/flows/flow-table';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsLanguageMainViewComponent } from './main/main-view';

class SettingsLanguageFlow extends flow(SettingsFlowNames.language) {
  readonly #users = inject(UserFacade);

  mainProcess = on({ back: finish() });

  /** What the bank said about the customer is in the old language. Roles and name stay until the new record is there. */
  override finish(): FlowAnswer {
    this.#users.resetResponses();
    // A logout ends this flow too.
    if (this.#users.userInfo) this.#users.loadUserData();
    return FLOW_ALLOWED;
  }
}

export const SettingsLanguageModule = flowRoutes([SettingsLanguageFlow, { main: SettingsLanguageMainViewComponent }]);
