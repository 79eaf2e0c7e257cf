import { Injectable } from '@angular/core';
import { apiService, post, put } from '@framework/connection/api-service';
import { ForgotIdResponse, MfaValidationInfoResponse, MfaValidationRequest, UserDetailsValidationRequest } from '@domains/common/models/forgot-id';

@Injectable({ providedIn: 'root' })
export class ForgotIdAuthApi extends apiService({
  putMfa: put('/auth/v1/forgotId/mfa', MfaValidationRequest, ForgotIdResponse),
  postValidate: post('/auth/v1/forgotId/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
