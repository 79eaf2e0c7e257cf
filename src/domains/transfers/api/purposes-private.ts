import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyListPurposesResponse, PurposesRespone } from '@domains/transfers/models/purposes';

@Injectable({ providedIn: 'root' })
export class PurposesPrivateApi extends apiService({
  getPersonalTransaction: get('/private/v1/purposes/personal_transaction', many(KeyListPurposesResponse)),
  getPurposesPrivate: get('/private/v1/purposes', many(PurposesRespone)),
}) {}
