import { Injectable } from '@angular/core';
import { apiService, file, transaction } from '@framework/connection/api-service';
import { StandingOrdersCancel } from '../models/standing-orders';

@Injectable({ providedIn: 'root' })
export class StandingordersV2PrivateApi extends apiService({
  ...transaction('Cancel', '/private/v2/standingorders/cancel', StandingOrdersCancel, file),
}) {}
