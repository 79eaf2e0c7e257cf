/*
 * Reads the purposes offered for SNDAY transfers from a private address, as a list of `Purpose`
 * records, with no options set.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { Purpose } from '@domains/common/models/purpose';

@Injectable({ providedIn: 'root' })
export class PurposesSndayTransfersPrivateApi extends apiService({
  getPurposesSndayTransfersPrivate: get('/private/v1/purposesSndayTransfers', many(Purpose)),
}) {}
