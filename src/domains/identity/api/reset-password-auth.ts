import { Injectable } from '@angular/core';
import { apiService, post, put, whole } from '@framework/connection/api-service';
import { MfaValidationInfoResponse, MfaValidationRequest, UserDetailsValidationRequest } from '@domains/common/models/forgot-id';
import { ResetPasswordRequest } from '@domains/common/models/reset-password';

@Injectable({ providedIn: 'root' })
export class ResetPasswordAuthApi extends apiService({
  postCommit: post('/auth/v1/resetPassword/commit', ResetPasswordRequest, whole),
  putMfa: put('/auth/v1/resetPassword/mfa', MfaValidationRequest, whole),
  postValidate: post('/auth/v1/resetPassword/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
