import { Injectable } from '@angular/core';
import { apiService, get, many, post, put, whole } from '@framework/connection/api-service';
import { RegisterUserRequest, RegisterUserResponse } from '@domains/common/models/common';
import { MfaValidationInfoResponse, MfaValidationRequest, UserDetailsValidationRequest } from '@domains/common/models/forgot-id';
import { CardNumber } from '@domains/common/models/register';

@Injectable({ providedIn: 'root' })
export class RegisterAuthApi extends apiService({
  getAtmCards: get('/auth/v1/register/atm_cards', many(CardNumber)),
  postCommit: post('/auth/v1/register/commit', RegisterUserRequest, RegisterUserResponse),
  putMfa: put('/auth/v1/register/mfa', MfaValidationRequest, whole),
  postValidate: post('/auth/v1/register/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
