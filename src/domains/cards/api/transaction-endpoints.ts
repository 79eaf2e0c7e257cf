/*
 * Binds the shared transaction endpoints to `CardsPrivateApi`, `DebitNew` and its request model,
 * as one injectable for the whole app.
 */
import { Injectable } from '@angular/core';
import { transactionEndpoints } from '@domains/common/api/transaction-endpoints';
import { NewDebitCardRequest } from '../models/debit-cards';
import { CardsPrivateApi } from './cards-private';

@Injectable({ providedIn: 'root' })
export class DebitCardNewEndpoints extends transactionEndpoints(CardsPrivateApi, 'DebitNew', NewDebitCardRequest) {}
