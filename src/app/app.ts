import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { EnforceUpgradeFacade } from '@framework/core/application/enforce-upgrade';
import { LoginFacade } from '@framework/core/login/login';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { startWith, switchMap } from 'rxjs';
import { UpgradePrompt } from './upgrade-prompt';

@Component({
  selector: 'app-root',
  imports: [FlowOutlet, UpgradePrompt],
  template: `
    <flow-outlet />
    @defer (when upgrade()) {
      @if (upgrade(); as upgrade) {
        <upgrade-prompt [upgrade]="upgrade" />
      }
    }
  `,
  host: { class: 'zui-page' },
})
export class App {
  readonly #upgrades = inject(EnforceUpgradeFacade);
  /** Asked at the start and after each logout, since a customer may stay signed in for long. */
  protected readonly upgrade = toSignal(
    inject(LoginFacade).onLogout.pipe(
      startWith(undefined),
      switchMap(() => {
        this.#upgrades.loadEnforceUpgrade();
        // Starting with null clears the former answer after a logout, until `value$` emits.
        return this.#upgrades.enforceUpgrade.value$.pipe(startWith(null));
      }),
    ),
  );
}
