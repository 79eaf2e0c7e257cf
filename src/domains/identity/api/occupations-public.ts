/*
 * Fetches occupations under the /public path as KeyDescriptionResponse lists, either for one
 * empStatus filled into the path or without that filter.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class OccupationsPublicApi extends apiService({
  getOccupationsPublicByEmpStatus: get('/public/v1/occupations/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
  getOccupationsPublic: get('/public/v1/occupations', many(KeyDescriptionResponse), { contentType: null }),
}) {}
