/*
 * Declares the validate, MFA and commit calls of a password reset. Only postValidate has a
 * response model, MfaValidationInfoResponse; the MFA and commit answers are taken whole, and the
 * order of calls is left to the caller.
 */
import { Injectable } from '@angular/core';
import { apiService, post, put, whole } from '@framework/connection/api-service';
import { MfaValidationInfoResponse, MfaValidationRequest } from '../models/mfa-validation';
import { ResetPasswordRequest } from '../models/reset-password';
import { UserDetailsValidationRequest } from '../models/user-details-validation-request';

@Injectable({ providedIn: 'root' })
export class ResetPasswordAuthApi extends apiService({
  postCommit: post('/auth/v1/resetPassword/commit', ResetPasswordRequest, whole),
  putMfa: put('/auth/v1/resetPassword/mfa', MfaValidationRequest, whole),
  postValidate: post('/auth/v1/resetPassword/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
