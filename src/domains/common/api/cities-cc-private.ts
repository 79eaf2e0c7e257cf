import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class CitiesCcPrivateApi extends apiService({
  getCitiesCcPrivate: get('/private/v1/cities_cc', many(KeyDescriptionResponse), { contentType: null }),
}) {}
