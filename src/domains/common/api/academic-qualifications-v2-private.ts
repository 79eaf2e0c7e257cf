import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class AcademicQualificationsV2PrivateApi extends apiService({
  getAcademicQualificationsV2Private: get('/private/v2/academic_qualifications', many(KeyDescriptionResponse), { contentType: null }),
}) {}
