/*
 * Handles a device registration as a transaction: create it, read or patch it by id, list those
 * under alive and fetch its pdf. CncRegistration is both body and answer when creating and
 * patching. The caller passes the id in params, under the same name as the placeholder in the
 * path.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many, patch, post, raw, whole } from '@framework/connection/api-service';
import { CncRegistration } from '../models/cnc-registration-transaction';

@Injectable({ providedIn: 'root' })
export class CncRegistrationTransactionPrivateApi extends apiService({
  getAlive: get('/private/v1/cncRegistrationTransaction/alive', many(CncRegistration)),
  getCheckIfRegister: get('/private/v1/cncRegistrationTransaction/checkIfRegister', raw),
  getPdfById: get('/private/v1/cncRegistrationTransaction/{{id}}/pdf', whole),
  getCncRegistrationTransactionPrivateById: get('/private/v1/cncRegistrationTransaction/{{id}}', CncRegistration),
  patchCncRegistrationTransactionPrivateById: patch('/private/v1/cncRegistrationTransaction/{{id}}', CncRegistration, CncRegistration),
  postRegisterDevice: post('/private/v1/cncRegistrationTransaction/registerDevice', CncRegistration, CncRegistration),
  postCncRegistrationTransactionPrivate: post('/private/v1/cncRegistrationTransaction', CncRegistration, CncRegistration),
}) {}
