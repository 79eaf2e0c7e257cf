/*
 * Reads version 2 of the monthly incomes from the private address, as a list of keys with
 * descriptions, without path values.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesV2PrivateApi extends apiService({
  getMonthlyIncomesV2Private: get('/private/v2/monthly_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}
