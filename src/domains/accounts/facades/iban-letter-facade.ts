/*
 * Creates, reads, confirms or cancels the transaction behind a letter or certificate and fetches
 * its PDF. An account must be selected before creating. The facade returns the created stamp
 * without keeping it, so the caller has to put it into `EStatementStampById`: reading, changing
 * and both PDF requests take the transaction from there.
 */
import { inject, Injectable } from '@angular/core';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { stateAlone, TransactionRoad } from '@framework/core/transactions/transaction-road';
import { EMPTY, filter, type Observable } from 'rxjs';
import { EStatementStampPrivateApi } from '../api/e-statement-stamp-private';
import type { Account } from '../models/account';
import { EStatementStamp, EStatementStampEnums } from '../models/e-statement-stamp';

class IbanLetterState {
  getEStatementStampByIdResponse = new CodeGetResponse<EStatementStamp>();
  pdfByTransactionResponse = new CodeGetResponse<Blob>();
  downloadPdfByTransactionResponse = new CodeGetResponse<Blob>();
  selectedAccount: Account | undefined = undefined;
  eStatementStamp?: EStatementStamp;
}

/** An IBAN letter or a balance certificate: for the bank one kind of transaction. Without one held, nothing is sent. */
@Injectable({ providedIn: 'root' })
export class IbanLetterFacade extends facade('IbanLetterFacade', IbanLetterState) {
  readonly #api = inject(EStatementStampPrivateApi);
  readonly #road = new TransactionRoad<EStatementStamp>({
    create: (body) => this.#api.postEStatementStampPrivate({ body }),
    read: (id) => this.#api.getEStatementStampPrivateById({ params: { id } }),
    // The state in the stamp decides the body. `CANCELLED` goes through `stateAlone`, while
    // `SUCCESS` sends the stamp as a whole.
    change: (id, stamp) =>
      this.#api.patchEStatementStampPrivateById({
        params: { id },
        body: stamp.state === 'CANCELLED' ? stateAlone(stamp, stamp.state) : stamp,
      }),
  });

  /** The transaction under way, which the screens keep here: as it was created, then as it was read before confirming. */
  get EStatementStampById(): EStatementStamp | undefined {
    return this.state.eStatementStamp;
  }
  /**
   * Writes to the shared state, so the next read, change or PDF request works with this stamp.
   * Setting undefined takes the id away from all of them.
   */
  set EStatementStampById(stamp: EStatementStamp | undefined) {
    this.state.eStatementStamp = stamp;
  }

  postBalanceLetterEStatementStamps(): Observable<EStatementStamp> {
    return this.#create(EStatementStampEnums.TypeLetter.IBAN);
  }
  postBalanceCertificateEStatementStamps(): Observable<EStatementStamp> {
    return this.#create(EStatementStampEnums.TypeLetter.BALANCE);
  }

  getEStatementStampsById(): Observable<EStatementStamp> {
    // The road may answer null. That is dropped here, so the caller sees completion without a
    // value and must not count on a stamp arriving.
    const read = this.#road.read(this.EStatementStampById?.id).pipe(filter((stamp) => stamp !== null));
    return this.request('getEStatementStampByIdResponse', read);
  }

  /**
   * Sends the stamp as it is held now. What was read last counts only if the caller stored it
   * first.
   */
  patchSuccessEStatementStampsById(): Observable<EStatementStamp> {
    return this.#road.change('SUCCESS', this.EStatementStampById);
  }
  patchCancelEStatementStampsById(): Observable<EStatementStamp> {
    return this.#road.change('CANCELLED', this.EStatementStampById);
  }

  getPdfByTransactionId(): Observable<Blob> {
    return this.request('pdfByTransactionResponse', this.#file('getPdfByTransactionId'));
  }
  /**
   * Has a holder of its own, so a downloaded file doesn't replace the one from
   * `getPdfByTransactionId`.
   */
  getDownloadPDFByTransactionId(): Observable<Blob> {
    return this.request('downloadPdfByTransactionResponse', this.#file('getDownloadPDFByTransactionId'));
  }

  /**
   * Clears answers only. The selected account and the held stamp stay, so the transaction can go
   * on afterwards.
   */
  resetResponses(): void {
    for (const holder of [this.getEStatementStampByIdResponse, this.pdfByTransactionResponse, this.downloadPdfByTransactionResponse])
      holder.clear();
  }

  #create(typeLetter: string) {
    // Letter and certificate differ in `typeLetter` alone; the account is named by the id of the
    // selected one.
    return this.#road.create(new EStatementStamp({ alreadyExecuted: false, accountIndex: this.selectedAccount?.id, typeLetter }));
  }

  #file(operation: 'getPdfByTransactionId' | 'getDownloadPDFByTransactionId'): Observable<Blob> {
    // The id is read when the method is called, not on subscription, so a stamp stored in between
    // has no effect on this request.
    const transactionId = this.EStatementStampById?.id;
    // `EMPTY` completes at once without a value or an error, so code that waits for a file must
    // handle completion too.
    return transactionId ? this.#api[operation]({ params: { transactionId } }) : EMPTY;
  }
}
