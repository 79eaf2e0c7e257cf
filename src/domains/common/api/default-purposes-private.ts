import { Injectable } from '@angular/core';
import { apiService, get } from '@framework/connection/api-service';
import { Purpose } from '@domains/common/models/purpose';

@Injectable({ providedIn: 'root' })
export class DefaultPurposesPrivateApi extends apiService({
  getDefaultPurposesPrivateByBeneficiaryId: get('/private/v1/default_purposes/{{beneficiaryId}}', Purpose),
}) {}
