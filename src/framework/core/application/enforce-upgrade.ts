import { HttpClient } from '@angular/common/http';
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { DEVICE } from '@framework/core/device/device';
import { isNativeOperationResult } from '@framework/core/device/type-guards';
import { facade } from '@framework/core/state/facade';
import { raise } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import type { Json } from '@framework/models/model';
import { defer, forkJoin, map, type Subscription, take } from 'rxjs';
import { ApplicationService } from './application';
import type { EnforceUpgradeMobile } from './application-records';

class EnforceUpgradeState {
  enforceUpgradeRequired = new CodeGetResponse<boolean>();
  enforceUpgrade = new CodeGetResponse<Json<EnforceUpgradeMobile>>();
}

/** Whether the server still serves this version of the app. */
@Injectable({ providedIn: 'root' })
export class EnforceUpgradeFacade extends facade('EnforceUpgradeFacade', EnforceUpgradeState) {
  readonly #application = inject(ApplicationService);
  readonly #device = inject(DEVICE, { optional: true });
  readonly #http = inject(HttpClient);
  #check?: Subscription;

  loadEnforceUpgrade(): void {
    this.#check?.unsubscribe();
    // Without a phone there is no app to upgrade.
    if (!this.#device) return;
    const platform = this.#device.getPlatform().pipe(
      take(1),
      map((answer) => {
        if (isNativeOperationResult(answer)) throw answer;
        return String(answer).toUpperCase();
      }),
    );
    this.#check = forkJoin({
      info: defer(() => this.#application.applicationResponse.valueNotNull$).pipe(take(1)),
      platform,
      app: this.#http.get<{ marketVersion?: string }>('app-config.json'),
    }).subscribe({
      next: ({ info, platform, app }) => {
        const entry = info.enforceUpgrade?.find(({ platformId }) => platformId === platform);
        const required = !!entry && isNewer(entry.minimunVersionSND, app.marketVersion);
        this.state.enforceUpgradeRequired.set(required);
        this.state.enforceUpgrade.set(required ? entry : null);
      },
      error: (failure) => {
        this.state.enforceUpgradeRequired.setError(failure);
        this.state.enforceUpgrade.setError(failure);
        raise(failure, this.injector.get(ErrorHandler));
      },
    });
  }
}

/** Compares the first three numbers. A malformed version is never newer. */
export function isNewer(minimum: string | undefined, market: string | undefined): boolean {
  const [needed, present] = [minimum, market].map((version) =>
    /^\d+(\.\d+)*$/.test(version ?? '') ? version!.split('.').map(Number) : undefined,
  );
  if (!needed || !present) return false;
  const differs = [0, 1, 2].find((i) => (needed[i] ?? 0) !== (present[i] ?? 0));
  return differs !== undefined && (needed[differs] ?? 0) > (present[differs] ?? 0);
}
