import { inject } from '@angular/core';
import { SessionEnd } from '@framework/connection/session-end';
import { hasStatus } from '@framework/core/state/failures';
import { catchError, EMPTY, type Observable, of, tap, throwError } from 'rxjs';
import { alreadySent } from './mfa';
import { type OneTimeCode, OtpFacade } from './otp';
import { type OperationRecord, TransactionRoad, type TransactionSteps } from './transaction-road';

/** The operations of one kind of transaction. */
export interface TransactionEndpoints<T extends OperationRecord> {
  startTransaction(model: T): Observable<T>;
  getTransaction(id: string): Observable<T>;
  /** For the transaction with the model's `id`. */
  executeTransaction(model: T): Observable<T>;
}

/** A transaction that asks for its own one-time code. A facade makes one for each kind and keeps it. */
export class TransactionFacade<T extends OperationRecord> {
  readonly otpFacade = new OtpFacade();
  readonly #road: TransactionRoad<T>;
  #transactionModel?: T | null;

  constructor(
    readonly transactionEndpoints: TransactionEndpoints<T>,
    options: Pick<TransactionSteps<T>, 'holder' | 'parse' | 'confirmed' | 'keepsOnCancel' | 'failedIsAnswer' | 'hasHistory'> = {},
  ) {
    this.#road = new TransactionRoad<T>({
      ...options,
      create: (model) => {
        this.transactionModel = null;
        return transactionEndpoints.startTransaction(model);
      },
      created: (model) => {
        const code = model.state === 'READY' ? of(true) : this.otpFacade.getMfa$().pipe(alreadySent);
        return code.pipe(tap(() => (this.transactionModel = model)));
      },
      read: (id) => transactionEndpoints.getTransaction(id),
      change: (_id, model) => transactionEndpoints.executeTransaction(model),
      readsBack: true,
    });
    inject(SessionEnd).subscribe(() => {
      this.#transactionModel = null;
      this.otpFacade.reset();
    });
  }

  get transactionModel(): T | null | undefined {
    return this.#transactionModel;
  }
  set transactionModel(model: T | null | undefined) {
    this.#transactionModel = model;
    this.otpFacade.setTransactionModel(model);
  }

  /** Answers the created transaction, which is the `transactionModel` by then. */
  createTransaction(model: T): Observable<T> {
    return this.#road.create(model);
  }

  getTransactionResponse(): Observable<T | null> {
    return this.#road.read(this.transactionModel?.id);
  }

  /** Confirms or cancels, as the state of `transactionModel` says. */
  executeTransaction(): Observable<T> {
    const model = this.transactionModel;
    if (!model?.state) return EMPTY;
    return this.#road
      .change(model.state, model)
      .pipe(catchError((failure: unknown) => throwError(() => (hasStatus(failure, 409) ? { json: {} } : failure))));
  }

  confirmOTPTransaction(code: OneTimeCode): Observable<unknown> {
    return this.otpFacade.validateMFA(code);
  }

  /** Forgets the transaction. Nothing is sent. */
  cancelTransaction(): void {
    if (this.transactionModel) this.transactionModel = null;
  }

  hasOtp(): Observable<boolean> {
    return this.otpFacade.requiredMFA$;
  }
}
