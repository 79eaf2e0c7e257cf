/*
 * Reads a fingerprint enrolment reference and posts a fingerprint registration; FingerprintFacade
 * uses both, taking enrollmentReference from the first answer and keeping the second in its state.
 */
import { Injectable } from '@angular/core';
import { apiService, get, post } from '@framework/connection/api-service';
import {
  FingerPrintEnrollmentReferenceResponse, RegisterFingerPrintRequest, RegisterFingerPrintResponse,
} from '../models/finger';

@Injectable({ providedIn: 'root' })
export class FingerAuthApi extends apiService({
  getReference: get('/auth/v1/finger/reference', FingerPrintEnrollmentReferenceResponse),
  postFingerAuth: post('/auth/v1/finger', RegisterFingerPrintRequest, RegisterFingerPrintResponse),
}) {}
