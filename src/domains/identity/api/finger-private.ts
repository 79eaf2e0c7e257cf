/*
 * Lists, registers and removes fingerprint registrations. Each spread of transaction(...) adds
 * several calls named after its first argument: 'Register' gives postRegister, getRegisterById and
 * patchRegisterById. FingerprintFacade calls them by those names, so changing the argument changes
 * the methods it needs.
 */
import { Injectable } from '@angular/core';
import { apiService, get, remove, transaction, whole } from '@framework/connection/api-service';
import {
  MobileFingerprintRegistration, MultipleMobileFingerprintUnregistration, RegisteredFingerPrintsResponse, UnregisterFingerPrintRequest,
} from '../models/finger';

@Injectable({ providedIn: 'root' })
export class FingerPrivateApi extends apiService({
  getListByUuid: get('/private/v1/finger/list/{{uuid}}', RegisteredFingerPrintsResponse),
  getList: get('/private/v1/finger/list', RegisteredFingerPrintsResponse),
  ...transaction('MultipleUnregistration', '/private/v1/finger/multiple_unregistration', MultipleMobileFingerprintUnregistration, whole),
  ...transaction('Register', '/private/v1/finger/register', MobileFingerprintRegistration, whole),
  deleteFingerPrivate: remove('/private/v1/finger', UnregisterFingerPrintRequest, whole),
}) {}
