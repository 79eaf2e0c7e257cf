import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class BusinessActivityPrivateApi extends apiService({
  getBusinessActivityPrivate: get('/private/v1/business_activity', many(KeyDescriptionResponse), { contentType: null }),
}) {}
