import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import type { CodeGetResponse } from '@framework/core/state/holder';
import { type OperationRecord, TransactionRoad, type TransactionSteps } from '@framework/core/transactions/transaction-road';
import { copyOf } from '@framework/models/copy-of';
import { type Json } from '@framework/models/model';
import { filter, type Observable } from 'rxjs';

type Operations<N extends string, T extends OperationRecord> = Parameters<typeof transactionSteps<N, T>>[0];

interface CardSteps<T extends OperationRecord> extends Pick<TransactionSteps<T>, 'parse' | 'asksCode' | 'receipt' | 'hasHistory'> {
  /** Laid over the caller's record at the creation. */
  readonly adds?: Json<T>;
  /** Makes what a change sends from a copy of the record. Without it the state travels alone. */
  readonly body?: (copy: T) => T;
}

/** The road of a card transaction, by the name that its three operations share. */
export class CardRoad<const N extends string, T extends OperationRecord> extends TransactionRoad<T> {
  constructor(api: NoInfer<Operations<N, T>>, name: N, holder: () => CodeGetResponse<T>, options: NoInfer<CardSteps<T>> = {}) {
    const { adds, body, ...steps } = options;
    const { create, read, change } = transactionSteps<N, T>(api, name);
    super({
      ...steps,
      holder,
      create: create && ((record) => create(copyOf(record, adds))),
      read,
      change: (id, record) => change(id, body?.(record) ?? record),
      sends: body ? 'record' : 'state',
    });
  }

  /** Ends without a value when there is no transaction to read. */
  override read(id?: string): Observable<T> {
    return super.read(id).pipe(filter((record) => record !== null));
  }
}
