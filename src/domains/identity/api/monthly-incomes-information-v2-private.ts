/*
 * Fetches the private v2 lists of monthly incomes, for one occupationCode or without one. Both
 * calls give KeyDescriptionResponse items, so a caller can handle either answer in the same way.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationV2PrivateApi extends apiService({
  getMonthlyIncomesInformationV2PrivateByOccupationCode: get('/private/v2/monthly_incomes_information/{{occupationCode}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesInformationV2Private: get('/private/v2/monthly_incomes_information', many(KeyDescriptionResponse), { contentType: null }),
}) {}
