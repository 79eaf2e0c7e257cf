import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class AdditionalIncomePrivateApi extends apiService({
  getAdditionalIncomePrivate: get('/private/v1/additional_income', many(KeyDescriptionResponse), { contentType: null }),
}) {}
