/*
 * Gives the app one injectable service for MoneyGram cancellations, whose methods `transaction`
 * builds from a name, a path and a record class.
 */
import { Injectable } from '@angular/core';
import { apiService, file, transaction } from '@framework/connection/api-service';
import { MoneyGramCancellationRequest } from '../models/moneygram';

@Injectable({ providedIn: 'root' })
export class MoneygramPrivateApi extends apiService({
  ...transaction('Cancellations', '/private/v1/moneygram/cancellations', MoneyGramCancellationRequest, file),
}) {}
