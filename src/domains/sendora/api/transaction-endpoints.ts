/*
 * Ties the cancellation requests of two APIs to their record classes, so that a
 * `TransactionFacade` can drive either kind. The text 'Cancellations' has to match the name under
 * which the API declares its transaction.
 */
import { Injectable } from '@angular/core';
import { transactionEndpoints } from '@domains/common/api/transaction-endpoints';
import { MoneyGramCancellationRequest } from '../models/moneygram';
import { SendoraCancellationRequest } from '../models/sendora';
import { MoneygramPrivateApi } from './moneygram-private';
import { SendoraPrivateApi } from './sendora-private';

@Injectable({ providedIn: 'root' })
export class MoneygramCancellationTransactionEndpoints extends transactionEndpoints(
  MoneygramPrivateApi,
  'Cancellations',
  MoneyGramCancellationRequest,
) {}

@Injectable({ providedIn: 'root' })
export class SendoraCancellationTransactionEndpoints extends transactionEndpoints(
  SendoraPrivateApi,
  'Cancellations',
  SendoraCancellationRequest,
) {}
