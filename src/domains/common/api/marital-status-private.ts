/*
 * Reads the marital statuses from a private address, as a list of keys with descriptions that a
 * screen can offer as choices.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class MaritalStatusPrivateApi extends apiService({
  getMaritalStatusPrivate: get('/private/v1/marital_status', many(KeyDescriptionResponse), { contentType: null }),
}) {}
