/*
 * Declares two calls for a forgotten ID: postValidate sends the user's details and gets MFA
 * validation info, and putMfa sends an MfaValidationRequest and gets the ForgotIdResponse. Nothing
 * here enforces an order between them.
 */
import { Injectable } from '@angular/core';
import { apiService, post, put } from '@framework/connection/api-service';
import { ForgotIdResponse } from '../models/forgot-id';
import { MfaValidationInfoResponse, MfaValidationRequest } from '../models/mfa-validation';
import { UserDetailsValidationRequest } from '../models/user-details-validation-request';

@Injectable({ providedIn: 'root' })
export class ForgotIdAuthApi extends apiService({
  putMfa: put('/auth/v1/forgotId/mfa', MfaValidationRequest, ForgotIdResponse),
  postValidate: post('/auth/v1/forgotId/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
