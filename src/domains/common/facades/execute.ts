import { type TransactionFacade } from '@framework/core/transactions/transaction';
import { type OperationRecord } from '@framework/core/transactions/transaction-road';
import { defer, type Observable } from 'rxjs';

/** Confirms or cancels, as the record's state says. The record becomes the facade's transaction on subscription. */
export const execute = <T extends OperationRecord>(transactions: TransactionFacade<T>, record: T): Observable<T> =>
  defer(() => {
    transactions.transactionModel = record;
    return transactions.executeTransaction();
  });
