import { Injectable } from '@angular/core';
import { NewDebitCardRequest } from '../models/debit-cards';
import { transactionEndpoints } from '@domains/common/api/transaction-endpoints';
import { CardsPrivateApi } from './cards-private';

@Injectable({ providedIn: 'root' })
export class DebitCardNewEndpoints extends transactionEndpoints(CardsPrivateApi, 'DebitNew', NewDebitCardRequest) {}
