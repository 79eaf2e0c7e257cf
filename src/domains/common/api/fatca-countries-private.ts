/*
 * Reads the FATCA countries with `raw` in place of a model, so the caller must give the answer its
 * shape.
 */
import { Injectable } from '@angular/core';
import { apiService, get, raw } from '@framework/connection/api-service';

@Injectable({ providedIn: 'root' })
export class FatcaCountriesPrivateApi extends apiService({
  getFatcaCountriesPrivate: get('/private/v1/fatca_countries', raw, { contentType: null }),
}) {}
