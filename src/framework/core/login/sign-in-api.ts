import { Injectable } from '@angular/core';
import { apiService, get, patch, post, put, raw, whole } from '@framework/connection/api-service';
import {
  Mfa,
  MfaEx,
  MFARequest,
  MFAResponse,
  MFAValidateRequest,
  NewMFAValidateRequest,
  PreventionModeRequest,
  SendOTPRequest,
  SendOTPResponse,
  ValidateLoginRequest,
  ValidateLoginResponse,
} from './sign-in-records';

@Injectable({ providedIn: 'root' })
export class OauthPublicApi extends apiService({
  postToken: post('/public/v1/oauth/token', ValidateLoginRequest, ValidateLoginResponse),
}) {}

@Injectable({ providedIn: 'root' })
export class LoginAuthApi extends apiService({
  postMfa: post('/auth/v1/login/mfa', SendOTPRequest, SendOTPResponse),
  putMfa: put('/auth/v1/login/mfa', MFAValidateRequest, raw),
  postMfaInfo: post('/auth/v1/login/mfaInfo', MFARequest, MFAResponse),
  postTerms: post('/auth/v1/login/terms', null, raw),
}) {}

@Injectable({ providedIn: 'root' })
export class LoginV2AuthApi extends apiService({
  putMfa: put('/auth/v2/login/mfa', MFAValidateRequest, raw, { requestModel: NewMFAValidateRequest }),
}) {}

@Injectable({ providedIn: 'root' })
export class MfaAuthApi extends apiService({
  getMfaAuth: get('/auth/v1/mfa', MfaEx),
  patchMfaAuth: patch('/auth/v1/mfa', Mfa, raw),
}) {}

@Injectable({ providedIn: 'root' })
export class PrevmodAuthApi extends apiService({
  postPrevmodAuth: post('/auth/v1/prevmod', PreventionModeRequest, whole),
}) {}

@Injectable({ providedIn: 'root' })
export class LogoutPublicApi extends apiService({
  getLogout: get('/public/logout', whole),
}) {}
