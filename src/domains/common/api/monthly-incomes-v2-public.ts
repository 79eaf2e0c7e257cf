/*
 * Reads version 2 of the monthly incomes from the public address, as a list of keys with
 * descriptions, without path values.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesV2PublicApi extends apiService({
  getMonthlyIncomesV2Public: get('/public/v2/monthly_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}
