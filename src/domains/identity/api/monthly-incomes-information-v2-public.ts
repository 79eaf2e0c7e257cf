/*
 * Fetches the v2 lists of monthly incomes under the /public path, with or without an
 * occupationCode; the item model is KeyDescriptionResponse in both cases, and only the path
 * differs.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationV2PublicApi extends apiService({
  getMonthlyIncomesInformationV2PublicByOccupationCode: get('/public/v2/monthly_incomes_information/{{occupationCode}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesInformationV2Public: get('/public/v2/monthly_incomes_information', many(KeyDescriptionResponse), { contentType: null }),
}) {}
