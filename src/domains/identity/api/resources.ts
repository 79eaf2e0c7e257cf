/*
 * Fetches images, terms and similar resources by their identifiers. The answers are files, except
 * getIllustrationByChannelAndType, which reads a CommonImageJSONResponse.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get } from '@framework/connection/api-service';
import { CommonImageJSONResponse } from '../models/resources';

/**
 * Path values fill in by name, so a billerId of 12 and a serviceGroupId of 3 ask for
 * /resources/billerlogo/12/3/. Some paths end in a slash and others do not, and each is sent as
 * written here. Only the banner, biller logo and credit card type calls are marked silent.
 */
@Injectable({ providedIn: 'root' })
export class ResourcesApi extends apiService({
  getBannerByBannerId: get('/resources/banner/{{bannerId}}/', file, { contentType: null, silent: true }),
  getBillerlogoByBillerIdAndServiceGroupId: get('/resources/billerlogo/{{billerId}}/{{serviceGroupId}}/', file, { contentType: null, silent: true }),
  getCampaignByCampaignId: get('/resources/campaign/{{campaignId}}/', file, { contentType: null }),
  getCreditcardtypeByCardId: get('/resources/creditcardtype/{{cardId}}/', file, { contentType: null, silent: true }),
  getDonationIdByImageId: get('/resources/donation/id/{{imageId}}', file, { contentType: null }),
  getFundtermsByFundId: get('/resources/fundterms/{{fundId}}/', file, { contentType: null }),
  getIllustrationByChannelAndType: get('/resources/illustration/{{channel}}/{{type}}', CommonImageJSONResponse, { contentType: null }),
  getIllustrationIdByImageId: get('/resources/illustration/id/{{imageId}}', file, { contentType: null }),
  getMadacardtypeByCardId: get('/resources/madacardtype/{{cardId}}/', file, { contentType: null }),
  getProductByProductId: get('/resources/product/{{productId}}/', file, { contentType: null }),
  getTermsByTermsIdAndTermsVersion: get('/resources/terms/{{termsId}}/{{termsVersion}}', file, { contentType: null }),
}) {}
