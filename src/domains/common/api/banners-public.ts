import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { BannerBasicRest, BannerRequest } from '@domains/common/models/banners';

@Injectable({ providedIn: 'root' })
export class BannersPublicApi extends apiService({
  getBannersPublic: post('/public/v1/banners', BannerRequest, BannerBasicRest, { contentType: null, override: 'GET', silent: true }),
}) {}
