import { Injectable } from '@angular/core';
import { apiService, get } from '@framework/connection/api-service';
import { choices } from '@framework/models/model';
import { Limit } from '../models/limits';

/** The allowed values of path and query parameters. */
export const GetLimitsPrivateByTypeTypeEnum = choices(['BANK', 'LOCAL', 'INTERNATIONAL', 'CHARITY', 'SENDORA', 'OLP_IN', 'OLP_OUT', 'OWN', 'IPS']);

@Injectable({ providedIn: 'root' })
export class LimitsPrivateApi extends apiService({
  getOwn: get('/private/v1/limits/own', Limit),
  getLimitsPrivateByType: get('/private/v1/limits/{{type}}', Limit),
}) {}
