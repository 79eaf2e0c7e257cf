/*
 * Reads the reasons from the private address, as a list of keys with descriptions, with no options
 * set on the call.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class ReasonsPrivateApi extends apiService({
  getReasonsPrivate: get('/private/v1/reasons', many(KeyDescriptionResponse)),
}) {}
