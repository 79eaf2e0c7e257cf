/*
 * Reads the employment statuses from version 2 of a public address, as a list of keys with
 * descriptions. The method takes no path values.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class EmploymentsStatusOaoV2PublicApi extends apiService({
  getEmploymentsStatusOaoV2Public: get('/public/v2/employments_status_oao', many(KeyDescriptionResponse), { contentType: null }),
}) {}
