import { Injectable } from '@angular/core';
import { apiService, get, post, put } from '@framework/connection/api-service';
import {
  DescribeTheUserAndGlobalParamsIpsLimits, InquireLocalTransferType, LocalTransferTypeRest,
} from '../models/ips-transfer';

@Injectable({ providedIn: 'root' })
export class IpsTransferPrivateApi extends apiService({
  getCheckAvailabilityMaxLimitAmount: post('/private/v1/ipsTransfer/checkAvailability/maxLimitAmount', InquireLocalTransferType, LocalTransferTypeRest, { override: 'GET' }),
  getCheckAvailability: post('/private/v1/ipsTransfer/checkAvailability', InquireLocalTransferType, LocalTransferTypeRest, { override: 'GET' }),
  putMaxLimitUpdate: put('/private/v1/ipsTransfer/maxLimit/update', DescribeTheUserAndGlobalParamsIpsLimits, DescribeTheUserAndGlobalParamsIpsLimits),
  getMaxLimit: get('/private/v1/ipsTransfer/maxLimit', DescribeTheUserAndGlobalParamsIpsLimits),
}) {}
