import { Injectable } from '@angular/core';
import { apiService, many, post } from '@framework/connection/api-service';
import { DatedFee, FeeRequest } from '../models/fee';

@Injectable({ providedIn: 'root' })
export class FeePrivateApi extends apiService({
  postInt: post('/private/v1/fee/int', FeeRequest, many(DatedFee)),
  postIps: post('/private/v1/fee/ips', FeeRequest, many(DatedFee)),
  postLocal: post('/private/v1/fee/local', FeeRequest, many(DatedFee)),
}) {}
