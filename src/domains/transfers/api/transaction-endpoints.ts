/*
 * Binds the shared transaction endpoints to the transfers API, with Transfer as the record type
 * and 'TransfersPrivate' as the name passed along.
 */
import { Injectable } from '@angular/core';
import { transactionEndpoints } from '@domains/common/api/transaction-endpoints';
import { Transfer } from '../models/transfers';
import { TransfersPrivateApi } from './transfers-private';

@Injectable({ providedIn: 'root' })
export class TransferTransactionEndpoints extends transactionEndpoints(TransfersPrivateApi, 'TransfersPrivate', Transfer) {}
