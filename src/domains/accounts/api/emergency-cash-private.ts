/*
 * Declares the calls for emergency cash: the request itself, its cancelling, and the registration
 * for the service. EmergencyCash is both sent and read back, while the registration has its own
 * model and is partly declared through transaction.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many, patch, post, raw, remove, transaction, whole } from '@framework/connection/api-service';
import { EmergencyCash, EmergencyCashRegistration, PendingEmergencyCashResponse } from '../models/emergency-cash';

/**
 * The spread adds the registration's operations under names that transaction makes from
 * 'Registration'. A key written after the spread, like deleteRegistration, would win over one of
 * the same name from it. Cancelling and deleting declare no body model.
 */
@Injectable({ providedIn: 'root' })
export class EmergencyCashPrivateApi extends apiService({
  postEmergencyCashPrivate: post('/private/v1/emergencyCash', EmergencyCash, EmergencyCash),
  getEmergencyCashPrivateById: get('/private/v1/emergencyCash/{{id}}', EmergencyCash),
  patchEmergencyCashPrivateById: patch('/private/v1/emergencyCash/{{id}}', EmergencyCash, EmergencyCash),
  getPdfById: get('/private/v1/emergencyCash/{{id}}/pdf', whole),
  getAlive: get('/private/v1/emergencyCash/alive', many(EmergencyCash)),
  getPending: get('/private/v1/emergencyCash/pending', PendingEmergencyCashResponse),
  postCancelRequest: post('/private/v1/emergencyCash/cancelRequest', null, whole),
  ...transaction('Registration', '/private/v1/emergencyCash/registration', EmergencyCashRegistration, whole),
  deleteRegistration: remove('/private/v1/emergencyCash/registration', null, whole),
  getRegistered: get('/private/v1/emergencyCash/registered', raw),
}) {}
