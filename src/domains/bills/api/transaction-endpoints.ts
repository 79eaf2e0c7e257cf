/*
 * Binds two transaction families of `BillsPrivateApi` to their models, as injectable classes from
 * which `BillsFacade` builds its transaction facades; the names must equal those given to
 * `transaction` there.
 */
import { Injectable } from '@angular/core';
import { transactionEndpoints } from '@domains/common/api/transaction-endpoints';
import { AddBill, MultiBillPayment } from '../models/bill-payments';
import { BillsPrivateApi } from './bills-private';

@Injectable({ providedIn: 'root' })
export class AddBillTransactionEndpoints extends transactionEndpoints(BillsPrivateApi, 'Management', AddBill) {}

@Injectable({ providedIn: 'root' })
export class MultipleBillPaymentTransactionEndpoints extends transactionEndpoints(BillsPrivateApi, 'MultiPayments', MultiBillPayment) {}
