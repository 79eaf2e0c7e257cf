/*
 * Gives access to version 2 of the user calls: the FATCA update as a transaction, the KYC id
 * information and the update of personal information. A FATCA update is posted, then read, patched
 * or printed by its id. Posting takes a CustomerFATCADetailsv but answers with a
 * CustomerFATCADetails, while reading and patching answer with the v model.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, patch, post, raw } from '@framework/connection/api-service';
import { CustomerFATCADetails, CustomerFATCADetailsv, KycIdInformation, UpdateMyInformation } from '../models/user-settings';

@Injectable({ providedIn: 'root' })
export class UsersV2PrivateApi extends apiService({
  postFatcaUpdate: post('/private/v2/users/fatca/update', CustomerFATCADetailsv, CustomerFATCADetails, { contentType: 'application/json' }),
  getFatcaUpdateById: get('/private/v2/users/fatca/update/{{id}}', CustomerFATCADetailsv, { contentType: null }),
  patchFatcaUpdateById: patch('/private/v2/users/fatca/update/{{id}}', CustomerFATCADetailsv, CustomerFATCADetailsv, { contentType: 'application/json' }),
  getFatcaUpdatePdfById: get('/private/v2/users/fatca/update/{{id}}/pdf', file),
  getFatcaUpdateAlive: get('/private/v2/users/fatca/update/alive', many(CustomerFATCADetailsv)),
  getKycidInformation: get('/private/v2/users/kycid_information', KycIdInformation, { contentType: null }),
  postInformationUpdate: post('/private/v2/users/information/update', UpdateMyInformation, raw),
}) {}
