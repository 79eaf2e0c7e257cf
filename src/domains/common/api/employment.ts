import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class AcademicQualificationsV2PrivateApi extends apiService({
  getAcademicQualificationsV2Private: get('/private/v2/academic_qualifications', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class AcademicQualificationsV2PublicApi extends apiService({
  getAcademicQualificationsV2Public: get('/public/v2/academic_qualifications', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class BusinessActivityPrivateApi extends apiService({
  getBusinessActivityPrivate: get('/private/v1/business_activity', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class EducationLevelsPrivateApi extends apiService({
  getEducationLevelsPrivate: get('/private/v1/education_levels', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class EmploymentsStatusOaoV2PublicApi extends apiService({
  getEmploymentsStatusOaoV2Public: get('/public/v2/employments_status_oao', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class EmploymentsStatusPrivateApi extends apiService({
  getEmploymentsStatusPrivate: get('/private/v1/employments_status', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class MaritalStatusPrivateApi extends apiService({
  getMaritalStatusPrivate: get('/private/v1/marital_status', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class OccupationsV2PrivateApi extends apiService({
  getOccupationsV2PrivateByEmpStatus: get('/private/v2/occupations/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class OccupationsV2PublicApi extends apiService({
  getOccupationsV2PublicByEmpStatus: get('/public/v2/occupations/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class OccupationsPrivateApi extends apiService({
  getOccupationsPrivateByEmpStatus: get('/private/v1/occupations/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
  getOccupationsPrivate: get('/private/v1/occupations', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class OccupationsPublicApi extends apiService({
  getOccupationsPublicByEmpStatus: get('/public/v1/occupations/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
  getOccupationsPublic: get('/public/v1/occupations', many(KeyDescriptionResponse), { contentType: null }),
}) {}
