/*
 * Reads the ways in which a monthly income is paid from a public address, as a list of keys with
 * descriptions.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyIncomePaymentMethodPublicApi extends apiService({
  getMonthlyIncomePaymentMethodPublic: get('/public/v1/monthly_income_payment_method', many(KeyDescriptionResponse), { contentType: null }),
}) {}
