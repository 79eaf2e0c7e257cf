/*
 * Wires the fingerprint pages into a flow with two branches from the main page, one to activate
 * this phone and one to remove phones. Each branch has a confirm step and a closing page made by
 * donePage. Where a branch has started or finished a request, leaving by finish resets the facade
 * on the way back to main.
 */
import { inject } from '@angular/core';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { donePage } from '@shared/settings/done-page';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsFingerprintActivateViewComponent } from './activate/activate-view';
import { SettingsFingerprintActivateConfirmViewComponent } from './activateConfirm/activate-confirm-view';
import { SettingsFingerprintDeactivateConfirmViewComponent } from './deactivateConfirm/deactivate-confirm-view';
import { SettingsFingerprintMainViewComponent } from './main/main-view';

const toMain = step('main', Back);

class SettingsFingerprintFlow extends flow(SettingsFlowNames.fingerprint) {
  readonly #fingerprints = inject(FingerprintFacade);
  /**
   * Uses the field above, so the order of the two matters.
   */
  resets = [this.#fingerprints];

  /**
   * An arrow function, because the tables below receive it without its object. It has to be
   * declared above them, and it runs when the event arrives, not when the table is made.
   */
  readonly #afresh = () => {
    this.#fingerprints.reset();
    return toMain;
  };

  mainProcess = on({ back: finish(), activate: step('activate', Forward), deactivateConfirm: step('deactivateConfirm', Forward) });
  /**
   * Nothing has been registered yet, so both ways out go to main without a reset.
   */
  activateProcess = on({ back: toMain, finish: toMain, activateConfirm: step('activateConfirm', Forward) });
  activateConfirmProcess = on({ back: step('activate', Back), finish: this.#afresh, activateSummary: step('activateSummary', Forward) });
  activateSummaryProcess = on({ back: this.#afresh, finish: this.#afresh });
  /**
   * This step is entered from main, so back leads there directly and leaves the facade as it is.
   * Finish, which the page uses for cancel, resets it first.
   */
  deactivateConfirmProcess = on({ back: toMain, finish: this.#afresh, deactivateSummary: step('deactivateSummary', Forward) });
  deactivateSummaryProcess = on({ back: this.#afresh, finish: this.#afresh });
}

/**
 * The change is part of the text keys, so 'activate' gives the title key ending in activate_fp.
 * Both pages share one finishId.
 */
const summary = (change: 'activate' | 'deactivate') =>
  donePage({
    title: `private.settings.fingerprint.${change}_fp`,
    text: `private.settings.fingerprint.success_${change}_msg`,
    finishId: 'finish_activate_fingerprint',
  });

export const SettingsFingerprintModule = flowRoutes([
  SettingsFingerprintFlow,
  {
    main: SettingsFingerprintMainViewComponent,
    activate: SettingsFingerprintActivateViewComponent,
    activateConfirm: SettingsFingerprintActivateConfirmViewComponent,
    activateSummary: summary('activate'),
    deactivateConfirm: SettingsFingerprintDeactivateConfirmViewComponent,
    deactivateSummary: summary('deactivate'),
  },
]);
