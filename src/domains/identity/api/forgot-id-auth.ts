import { Injectable } from '@angular/core';
import { apiService, post, put } from '@framework/connection/api-service';
import { ForgotIdResponse } from '@domains/identity/models/forgot-id';
import { MfaValidationInfoResponse, MfaValidationRequest } from '@domains/identity/models/mfa-validation';
import { UserDetailsValidationRequest } from '@domains/identity/models/user-details-validation-request';

@Injectable({ providedIn: 'root' })
export class ForgotIdAuthApi extends apiService({
  putMfa: put('/auth/v1/forgotId/mfa', MfaValidationRequest, ForgotIdResponse),
  postValidate: post('/auth/v1/forgotId/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
