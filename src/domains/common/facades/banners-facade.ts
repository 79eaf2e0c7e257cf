/*
 * Loads the dashboard banner in two steps, first its record and then its image, and keeps both as
 * one object in `bannersResponse`. A record without an id ends the load with null and no image
 * request.
 */
import { inject, Injectable } from '@angular/core';
import { ResourcesApi } from '@domains/identity/api/resources';
import { facade } from '@framework/core/state/facade';
import { forLog } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { map, type Observable, of, switchMap, tap } from 'rxjs';
import { BannersPublicApi } from '../api/content';
import { BannerBasicRest, BannerRequest } from '../models/banners';

export class BannerWithImage extends BannerBasicRest {
  /**
   * `declare` emits no field, so nothing overwrites the member after the base constructor has run.
   */
  declare image?: Blob;
}

class BannersState {
  /** Null when the bank has none. */
  bannersResponse = new CodeGetResponse<BannerWithImage>();
}

/** The banner on the dashboard, which the bank chooses. */
@Injectable({ providedIn: 'root' })
export class BannersFacade extends facade('BannersFacade', BannersState) {
  readonly #banners = inject(BannersPublicApi);
  readonly #resources = inject(ResourcesApi);

  /**
   * A given call replaces the usual request as a whole; the two aren't merged.
   */
  loadBanners(call?: Parameters<BannersPublicApi['getBannersPublic']>[0]): void {
    const usual = { body: new BannerRequest({ bannerLocation: 'NEW_SNDAY_APP', bannerPosition: 'BANNER' }) };
    const banner = this.#banners.getBannersPublic(call ?? usual).pipe(
      switchMap((answer) => (answer.id ? this.loadBannerResources(new BannerWithImage(answer.json())) : of(null))),
      // A customer misses nothing without it.
      tap({ error: (failure) => console.debug('[BannersFacade] No banner:', forLog(failure)) }),
    );
    this.load('bannersResponse', banner, { failure: 'stored' });
  }

  /**
   * The id must be there, which `loadBanners` checks first. The image is added to the same object,
   * and a failed image request fails the whole banner.
   */
  loadBannerResources(banner: BannerWithImage): Observable<BannerWithImage> {
    return this.#resources.getBannerByBannerId({ params: { bannerId: banner.id! } }).pipe(map((image) => Object.assign(banner, { image })));
  }

  resetResponses(): void {
    this.bannersResponse.clear();
  }

  override reset(): void {
    this.resetResponses();
    super.reset();
  }
}
