/*
 * Reads the regions from a private address, as a list of `Region` records rather than plain keys
 * with descriptions.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { Region } from '@domains/common/models/region';

@Injectable({ providedIn: 'root' })
export class RegionsPrivateApi extends apiService({
  getRegionsPrivate: get('/private/v1/regions', many(Region), { contentType: null }),
}) {}
