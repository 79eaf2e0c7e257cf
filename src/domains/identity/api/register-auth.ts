/*
 * Declares the registration calls under /auth: listing ATM cards, validating user details, sending
 * the MFA answer and committing. postValidate returns the MFA validation info, and putMfa takes an
 * MfaValidationRequest. The class keeps nothing between calls, so the order of the steps rests
 * with the caller.
 */
import { Injectable } from '@angular/core';
import { RegisterUserResponse } from '@domains/common/models/register-user-response';
import { apiService, get, many, post, put, whole } from '@framework/connection/api-service';
import { MfaValidationInfoResponse, MfaValidationRequest } from '../models/mfa-validation';
import { CardNumber } from '../models/register';
import { RegisterUserRequest } from '../models/register-user-request';
import { UserDetailsValidationRequest } from '../models/user-details-validation-request';

@Injectable({ providedIn: 'root' })
export class RegisterAuthApi extends apiService({
  getAtmCards: get('/auth/v1/register/atm_cards', many(CardNumber)),
  postCommit: post('/auth/v1/register/commit', RegisterUserRequest, RegisterUserResponse),
  putMfa: put('/auth/v1/register/mfa', MfaValidationRequest, whole),
  postValidate: post('/auth/v1/register/validate', UserDetailsValidationRequest, MfaValidationInfoResponse),
}) {}
