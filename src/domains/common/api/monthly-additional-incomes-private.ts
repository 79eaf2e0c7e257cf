/*
 * Reads the monthly additional incomes from the private address, as a list of keys with
 * descriptions; the public address has a service of its own.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyAdditionalIncomesPrivateApi extends apiService({
  getMonthlyAdditionalIncomesPrivate: get('/private/v1/monthly_additional_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}
