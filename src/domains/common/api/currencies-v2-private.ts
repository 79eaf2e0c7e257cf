import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';

@Injectable({ providedIn: 'root' })
export class CurrenciesV2PrivateApi extends apiService({
  getAllowForOpening: get('/private/v2/currencies/allow_for_opening', many(KeyDescriptionResponse)),
}) {}
