/*
 * Fetches monthly incomes with or without an empStatus. The item models differ: the call by status
 * gives KeyDescriptionResponse, the bare one KeyIntegerDescriptionResponse, so the two answers are
 * not interchangeable for a caller.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { KeyIntegerDescriptionResponse } from '@domains/common/models/key-integer-description-response';

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesPrivateApi extends apiService({
  getMonthlyIncomesPrivateByEmpStatus: get('/private/v1/monthly_incomes/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesPrivate: get('/private/v1/monthly_incomes', many(KeyIntegerDescriptionResponse), { contentType: null }),
}) {}
