import { inject, type Type } from '@angular/core';
import type { TransactionEndpoints } from '@framework/core/transactions/transaction';
import type { OperationRecord, TransactionSteps } from '@framework/core/transactions/transaction-road';
import type { ModelType } from '@framework/models/model';
import type { Observable } from 'rxjs';

type ById = { readonly params: { readonly id: string } };
type Steps<N extends string, T> = Record<`post${N}`, (call: { readonly body: T }) => Observable<T>> &
  Record<`get${N}ById`, (call: ById) => Observable<T>> &
  Record<`patch${N}ById`, (call: ById & { readonly body: T }) => Observable<T>>;

/**
 * One kind of transaction of a service, by the name that its operations share:
 *
 *     class AddBillTransactionEndpoints extends transactionEndpoints(BillsPrivateApi, 'Management', AddBill) {}
 */
export function transactionEndpoints<const N extends string, T extends OperationRecord>(
  service: Type<Steps<N, T>>,
  name: N,
  _record: ModelType<T>,
): new () => TransactionEndpoints<T> {
  return class implements TransactionEndpoints<T> {
    readonly #api = inject<Steps<string, T>>(service);

    startTransaction(body: T) {
      return this.#api[`post${name}`]({ body });
    }
    getTransaction(id: string) {
      return this.#api[`get${name}ById`]({ params: { id } });
    }
    executeTransaction(body: T) {
      return this.#api[`patch${name}ById`]({ params: { id: body.id ?? '' }, body });
    }
  };
}

/**
 * The same three operations as the steps of a `TransactionRoad`. `onChange` is laid over what a confirmation or cancellation sends.
 *
 *     new TransactionRoad<DeleteBill>({ ...transactionSteps(billsApi, 'Delete'), sends: 'state' });
 */
export function transactionSteps<const N extends string, T extends OperationRecord>(
  api: Steps<N, T>,
  name: N,
  onChange?: { readonly alreadyExecuted?: boolean; readonly timestamp?: string },
): Pick<TransactionSteps<T>, 'create' | 'read' | 'change'> {
  const operations = api as Steps<string, T>;
  return {
    create: (body) => operations[`post${name}`]({ body }),
    read: (id) => operations[`get${name}ById`]({ params: { id } }),
    // The road hands over a copy of the record.
    change: (id, copy) => operations[`patch${name}ById`]({ params: { id }, body: Object.assign(copy, onChange) }),
  };
}
