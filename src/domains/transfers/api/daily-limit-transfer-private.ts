import { Injectable } from '@angular/core';
import { apiService, get, many, patch, post, whole } from '@framework/connection/api-service';
import {
  CreateActivationProductCallbackRequest, DailyLimitTransfer, DailyLimitsForWithinTransfersIPSAndToBeneficiary,
} from '../models/daily-limit-transfer';

@Injectable({ providedIn: 'root' })
export class DailyLimitTransferPrivateApi extends apiService({
  getActivationCallbackDailyLimitById: get('/private/v1/dailyLimitTransfer/activation_callback_daily_limit/{{id}}', CreateActivationProductCallbackRequest, { contentType: null }),
  getAlive: get('/private/v1/dailyLimitTransfer/alive', many(DailyLimitTransfer)),
  getGetDailyLimits: get('/private/v1/dailyLimitTransfer/getDailyLimits', many(DailyLimitsForWithinTransfersIPSAndToBeneficiary), { contentType: null }),
  getPdfById: get('/private/v1/dailyLimitTransfer/{{id}}/pdf', whole),
  getDailyLimitTransferPrivateById: get('/private/v1/dailyLimitTransfer/{{id}}', DailyLimitTransfer, { contentType: null }),
  patchDailyLimitTransferPrivateById: patch('/private/v1/dailyLimitTransfer/{{id}}', DailyLimitTransfer, DailyLimitTransfer, { contentType: 'application/json' }),
  postDailyLimitTransferPrivate: post('/private/v1/dailyLimitTransfer', DailyLimitTransfer, DailyLimitTransfer, { contentType: 'application/json' }),
}) {}
