/*
 * Reads the employment statuses from a private address, as a list of keys with descriptions,
 * through one injectable service shared app-wide.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class EmploymentsStatusPrivateApi extends apiService({
  getEmploymentsStatusPrivate: get('/private/v1/employments_status', many(KeyDescriptionResponse), { contentType: null }),
}) {}
