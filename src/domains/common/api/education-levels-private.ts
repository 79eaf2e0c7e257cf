import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class EducationLevelsPrivateApi extends apiService({
  getEducationLevelsPrivate: get('/private/v1/education_levels', many(KeyDescriptionResponse), { contentType: null }),
}) {}
