import { Injectable } from '@angular/core';
import { apiService, get, many, raw } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class CurrenciesPrivateApi extends apiService({
  getCurrenciesPrivate: get('/private/v1/currencies', many(KeyDescriptionResponse), { contentType: null }),
  getCountryCode: get('/private/v1/currencies/{{country_code}}/country_code', raw, { contentType: null }),
  getAllowForOpening: get('/private/v1/currencies/allow_for_opening', many(KeyDescriptionResponse)),
}) {}

@Injectable({ providedIn: 'root' })
export class CurrenciesV2PrivateApi extends apiService({
  getAllowForOpening: get('/private/v2/currencies/allow_for_opening', many(KeyDescriptionResponse)),
}) {}
