/*
 * Declares the v2 calls for opening an account online. A one-time password can be requested by a
 * POST with a ValidateOtp body or by a GET with the mobile number in the path. The preliminary
 * form takes OnlineAccountOpeningNew here, while elm_info still sends and returns
 * OnlineAccountOpening.
 */
import { Injectable } from '@angular/core';
import { apiService, get, post, raw, whole } from '@framework/connection/api-service';
import { OnlineAccountOpening, OnlineAccountOpeningNew, ValidateOtp } from '../models/online-account-opening';

@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningV2PublicApi extends apiService({
  postElmInfo: post('/public/v2/online_account_opening/elm_info', OnlineAccountOpening, OnlineAccountOpening, { contentType: 'application/json' }),
  postRequestOTP: post('/public/v2/online_account_opening/requestOTP/', ValidateOtp, whole, { contentType: 'application/json' }),
  getRequestOTPByMobile: get('/public/v2/online_account_opening/requestOTP/{{mobile}}', whole, { contentType: null }),
  postValidatePreliminaryForm: post('/public/v2/online_account_opening/validate-preliminary-form', OnlineAccountOpeningNew, raw, { contentType: 'application/json' }),
  postValidateOTP: post('/public/v2/online_account_opening/validateOTP', ValidateOtp, raw, { contentType: 'application/json' }),
}) {}
