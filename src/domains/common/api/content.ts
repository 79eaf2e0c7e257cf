import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { BannerBasicRest, BannerRequest } from '../models/banners';
import { TermsAndConditionsRequest, TermsAndConditionsResponse } from '../models/terms';

@Injectable({ providedIn: 'root' })
export class BannersPublicApi extends apiService({
  getBannersPublic: post('/public/v1/banners', BannerRequest, BannerBasicRest, { contentType: null, override: 'GET', silent: true }),
}) {}

@Injectable({ providedIn: 'root' })
export class TermsPublicApi extends apiService({
  postTermsPublic: post('/public/v1/terms', TermsAndConditionsRequest, TermsAndConditionsResponse),
}) {}
