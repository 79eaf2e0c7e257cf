/*
 * Reads the monthly additional incomes from the public address, as a list of keys with
 * descriptions; the private address has a service of its own.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyAdditionalIncomesPublicApi extends apiService({
  getMonthlyAdditionalIncomesPublic: get('/public/v1/monthly_additional_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}
