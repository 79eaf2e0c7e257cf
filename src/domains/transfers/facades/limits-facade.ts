import { Injectable } from '@angular/core';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { LimitsPrivateApi } from '../api/limits-private';
import type { Limit } from '../models/limits';

class LimitsState {
  ownLimitResponse = new CodeGetResponse<Limit>();
  /** Of the kind of transfer that was asked for last. */
  privateLimitsByTypeResponse = new CodeGetResponse<Limit>();
}

/** How much the customer may still send today. */
@Injectable({ providedIn: 'root' })
export class LimitsFacade extends facade('LimitsFacade', LimitsState) {
  readonly loadOwnLimit = this.loads('ownLimitResponse', LimitsPrivateApi, (api) => api.getOwn);
  readonly loadPrivateLimitsByType = this.loads('privateLimitsByTypeResponse', LimitsPrivateApi, (api) => api.getLimitsPrivateByType);
  /** For a page that doesn't show the limit, and so tells no failure. */
  readonly preloadPrivateLimitsByType = this.loads('privateLimitsByTypeResponse', LimitsPrivateApi, (api) => api.getLimitsPrivateByType, {
    failure: 'stored',
  });

  resetResponses(): void {
    for (const holder of Object.values({ ...this.state })) holder.clear();
  }
}
