import { Injectable } from '@angular/core';
import { apiService, get, many, post, put, whole } from '@framework/connection/api-service';
import { RegisterUserResponse } from '@domains/common/models/register-user-response';
import { MfaValidationInfoResponse, MfaValidationRequest } from '@domains/identity/models/mfa-validation';
import { CardNumber } from '@domains/identity/models/register';
import { RegisterUserRequest } from '@domains/identity/models/register-user-request';
import { UserDetailsValidationRequest } from '@domains/identity/models/user-details-validation-request';

@Injectable({ providedIn: 'root' })
export class RegisterAuthApi extends apiService({
  getAtmCards: get('/auth/v1/register/atm_cards', many(CardNumber)),
  postCommit: post('/auth/v1/register/commit', RegisterUserRequest, RegisterUserResponse),
  putMfa: put('/auth/v1/register/mfa', MfaValidationRequest, whole),
  postValidate: post('/auth/v1/register/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
