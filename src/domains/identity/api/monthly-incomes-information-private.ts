/*
 * Fetches monthly income choices as lists of KeyDescriptionResponse, either for one occupationCode
 * filled into the path or from the bare path when there is no code to narrow by.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationPrivateApi extends apiService({
  getMonthlyIncomesInformationPrivateByOccupationCode: get('/private/v1/monthly_incomes_information/{{occupationCode}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesInformationPrivate: get('/private/v1/monthly_incomes_information', many(KeyDescriptionResponse), { contentType: null }),
}) {}
