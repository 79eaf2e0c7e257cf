import { type OperationRecord, type TransactionRoad } from '@framework/core/transactions/transaction-road';
import { EMPTY, type Observable, switchMap } from 'rxjs';

export interface WithBody<T> {
  readonly body: T;
}
export interface ById {
  readonly params: { readonly id: string };
}

/** Confirms or cancels. Id and state are those of the body: `withState(shown, state)`. */
export const changeBy = <T extends OperationRecord>(road: TransactionRoad<T>, body: T): Observable<T> =>
  body.state ? road.change(body.state, body) : EMPTY;

/** For the transactions that the bank wants read before they are confirmed. */
export const readAndConfirm = <T extends OperationRecord>(road: TransactionRoad<T>, id: string): Observable<T> =>
  road.read(id).pipe(switchMap((record) => road.change('SUCCESS', record)));
