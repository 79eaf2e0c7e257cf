/*
 * Reads the occupations that belong to one employment status; the caller must pass `params: {
 * empStatus }`, which becomes the last part of the path.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class OccupationsV2PublicApi extends apiService({
  getOccupationsV2PublicByEmpStatus: get('/public/v2/occupations/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
}) {}
