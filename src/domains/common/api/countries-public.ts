import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class CountriesPublicApi extends apiService({
  getCountriesPublic: get('/public/v1/countries', many(KeyDescriptionResponse), { contentType: null }),
}) {}
