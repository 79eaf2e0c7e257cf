import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class CitiesPrivateApi extends apiService({
  getCitiesPrivate: get('/private/v1/cities', many(KeyDescriptionResponse), { contentType: null }),
}) {}
