/*
 * Reads the kinds of residence from a private address, as a list of keys with descriptions,
 * without path values.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class ResidencesPrivateApi extends apiService({
  getResidencesPrivate: get('/private/v1/residences', many(KeyDescriptionResponse), { contentType: null }),
}) {}
