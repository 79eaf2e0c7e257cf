/*
 * Describes the Absher activation endpoints as a table that `apiService` turns into an injectable
 * class; `AbsherFacade` passes the name 'Activate' to `transactionSteps`, so both must match.
 */
import { Injectable } from '@angular/core';
import { apiService, get, transaction, whole } from '@framework/connection/api-service';
import { AbsherActivationDetails, AbsherActivationTransaction } from '../models/absher';

@Injectable({ providedIn: 'root' })
export class AbsherPrivateApi extends apiService({
  ...transaction('Activate', '/private/v1/absher/activate', AbsherActivationTransaction, whole),
  getActivateDetails: get('/private/v1/absher/activate/details', AbsherActivationDetails),
}) {}
