/*
 * Drives a remittance from the quote to its receipt, and afterwards its history, cancellation and
 * amendment. Transfers and amendments each have a `TransactionRoad`; the two kinds of cancellation
 * have a `TransactionFacade` each but write to one common holder. Most methods put their answer
 * into a named field of the state, where the screens read it, and many also return it to the
 * caller. A transaction is created first and then read or changed. `resetResponses` empties the
 * holders before another round.
 */
import { inject, Injectable } from '@angular/core';
import { PurposesSndayTransfersPrivateApi } from '@domains/common/api/purposes';
import { execute } from '@domains/common/facades/execute';
import { displayDates } from '@domains/common/models/display-dates';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { needs } from '@framework/core/state/failures';
import type { CodeGetResponse } from '@framework/core/state/holder';
import { byNumber } from '@framework/core/state/paged-list';
import { TransactionFacade, type TransactionEndpoints } from '@framework/core/transactions/transaction';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { EMPTY, filter, map, type Observable } from 'rxjs';
import { MoneygramPrivateApi } from '../api/moneygram-private';
import { SendoraApiCustom } from '../api/sendora-custom';
import { MoneygramCancellationTransactionEndpoints, SendoraCancellationTransactionEndpoints } from '../api/transaction-endpoints';
import type { MoneyGramCancellationRequest } from '../models/moneygram';
import { SendoraAmendRequest, type SendoraCancellationRequest, SendoraTransfer, type TransactionInquiryFilter } from '../models/sendora';
import type { SendoraTransactionInquiry } from '../models/sendora-transaction-inquiry';
import { SendoraBeneficiaries } from './sendora-beneficiaries';
import type { CallOf } from './sendora-look-ups';
import type { Amendability, Cancellation } from './sendora-state';

interface HistoryRequest {
  readonly query: { readonly page: number; readonly size: number };
  readonly body: TransactionInquiryFilter;
}

/**
 * One converter serves both the list and the single entry, so `transDate` is treated alike in the
 * two.
 */
const withDay = displayDates('transDate');

/** All that the remittance screens need: beneficiaries, the remittance itself, the history, cancellations and amendments. */
@Injectable({ providedIn: 'root' })
export class SendoraFacade extends SendoraBeneficiaries {
  readonly #moneygramApi = inject(MoneygramPrivateApi);
  readonly #user = inject(UserFacade);

  readonly #transfer = new TransactionRoad<SendoraTransfer>({
    holder: () => this.sendoraTransferResponse,
    create: (body) => this.api.postTransfers({ body }),
    read: (id) => this.api.getTransfersById({ params: { id } }),
    change: (id, body) => this.api.patchTransfersById({ params: { id }, body }),
    sends: 'state',
    hasHistory: true,
  });
  /**
   * Has no holder, unlike `#transfer`. A change takes its content from `transfersAmendRequest` in
   * the state and only `state` from the record it is given. So that field has to be filled until
   * the amendment is confirmed: once it is null, the spread adds nothing and the body holds the
   * state alone.
   */
  readonly #amendment = new TransactionRoad<SendoraAmendRequest>({
    create: (body) => this.api.postTransfersAmend({ body }),
    read: (id) => this.api.getTransfersAmendById({ params: { id } }),
    // The names are the customer's own, whatever the bank has answered.
    change: (id, { state }) =>
      this.api.patchTransfersAmendById({ params: { id }, body: new SendoraAmendRequest({ ...this.transfersAmendRequest?.json(), state }) }),
  });
  /**
   * `inject` works here because field initialisers run while the class is being constructed. The
   * private method can already be called at this point, since private methods are in place before
   * the fields.
   */
  readonly cancellationTransactionFacade = this.#cancellations(inject(SendoraCancellationTransactionEndpoints));
  readonly cancellationMoneygramTransactionFacade = this.#cancellations(inject(MoneygramCancellationTransactionEndpoints));

  readonly checkStatusSender = this.passes(SendoraApiCustom, (api) => api.getCheckStatusSender);
  /** Answers the quote. */
  readonly validateSendoraTransfer = this.passes(SendoraApiCustom, (api) => api.postTransfersValidateTransfers);
  readonly loadSendoraTransfersPurposes = this.loads(
    'sendoraTransfersPurposesResponse',
    PurposesSndayTransfersPrivateApi,
    (api) => api.getPurposesSndayTransfersPrivate,
  );

  createSendoraTransferTransaction({ body }: { readonly body: SendoraTransfer }): Observable<SendoraTransfer> {
    return this.#transfer.create(body);
  }

  loadSendoraTransferById(id: string): Observable<SendoraTransfer> {
    // An empty answer is dropped, so the stream can complete without a value.
    return this.#transfer.read(id).pipe(filter(Boolean));
  }

  patchSendoraTransferTransaction(id: string | undefined, state: string): Observable<SendoraTransfer> {
    // The id travels inside an otherwise empty record, because `change` expects the state and a
    // record.
    return this.#transfer.change(state, new SendoraTransfer({ id }));
  }

  loadSendoraTransferPdfById(id: string): Observable<Blob> {
    return this.request('sendoraTransferPdfResponse', this.api.getTransfersPdfById({ params: { id } }));
  }

  /** Starts the history anew. Each next page is the same request with another number: the bank's link would lose the filter. */
  loadTransactionInquiries({ query, body }: HistoryRequest): void {
    // The order of the spreads matters: `page` follows `query`, so the number of the page being
    // asked for wins. A query of page 0 and size 10 becomes page 1 and size 10 for the page
    // numbered 1, with the same filter in the body.
    const first = byNumber((page, call) => this.api.getTransactionInquiries({ ...call, query: { ...query, page }, body }), query.page);
    this.loadFirstPage('transferInquiriesResponse', first, { parse: withDay });
  }

  loadNextPageTransactionInquiries(): void {
    // Continues what `loadTransactionInquiries` began, which has to come first and uses the same
    // holder name.
    this.loadNextPage('transferInquiriesResponse');
  }

  loadTransactionInquiriesById(call: CallOf<'getTransactionInquiriesById'>): Observable<SendoraTransactionInquiry> {
    // `needs()` comes before `map`, so `withDay` works only on an answer that has passed it.
    return this.request('transferInquirySelectedResponse', this.api.getTransactionInquiriesById(call).pipe(needs(), map(withDay)));
  }

  loadCancellationReasons(): void {
    // The reasons go through `asChoices`, which turns an object of keys and names into a list to
    // choose from.
    this.load('cancellationReasonsResponse', this.asChoices(this.api.getCancellationCancelReason()));
  }

  initCancellation(request: SendoraCancellationRequest): Observable<SendoraCancellationRequest> {
    // Creation comes first; `getCancellationById` and `updateCancellation` go on with the same
    // transaction facade and take no id of their own.
    return this.cancellationTransactionFacade.createTransaction(request);
  }
  getCancellationById(): Observable<SendoraCancellationRequest> {
    return this.cancellationTransactionFacade.getTransactionResponse().pipe(filter(Boolean));
  }
  updateCancellation(record: SendoraCancellationRequest): Observable<SendoraCancellationRequest> {
    return execute(this.cancellationTransactionFacade, record);
  }
  /**
   * The default is worked out at each call and takes the id of the cancellation in the holder.
   * Without an id nothing is requested, and `EMPTY` completes without a value, so a caller
   * shouldn't wait for one.
   */
  loadSendoraCanceledTransactionPdfById(id = this.sendoraCancellationRequestResponse.value?.id): Observable<Blob> {
    return id ? this.request('sendoraTransferCancellationPdfResponse', this.api.getCancellationsPdfById({ params: { id } })) : EMPTY;
  }

  initMoneygramCancellation(request: MoneyGramCancellationRequest): Observable<MoneyGramCancellationRequest> {
    return this.cancellationMoneygramTransactionFacade.createTransaction(request);
  }
  getMoneygramCancellationById(): Observable<MoneyGramCancellationRequest> {
    return this.cancellationMoneygramTransactionFacade.getTransactionResponse().pipe(filter(Boolean));
  }
  updateMoneygramCancellation(record: MoneyGramCancellationRequest): Observable<MoneyGramCancellationRequest> {
    return execute(this.cancellationMoneygramTransactionFacade, record);
  }
  loadMoneygramCanceledTransactionPdfById(id: string): Observable<Blob> {
    // Shares its holder with the PDF of the other kind, so the later document replaces the earlier
    // one. Only the API differs, and the id has to be given.
    return this.request('sendoraTransferCancellationPdfResponse', this.#moneygramApi.getCancellationsPdfById({ params: { id } }));
  }

  /** The caller gets the answer for its own entry, never the one that the holder has from another. */
  loadTransfersIsMgtxnAmendable(call: CallOf<'getTransfersIsMgtxnAmendable'>): Observable<Amendability | null> {
    // The cast concerns the types alone; the shape of the answer isn't checked at run time.
    return this.request('transfersIsMgtxnAmendable', this.api.getTransfersIsMgtxnAmendable(call) as Observable<Amendability | null>);
  }

  postTransfersAmend(request: SendoraAmendRequest): Observable<SendoraAmendRequest> {
    return this.#amendment.create(request);
  }

  patchTransfersAmendById(id: string | undefined): Observable<SendoraAmendRequest> {
    // This method only confirms: the state is fixed, and the names come from
    // `transfersAmendRequest` through the road's `change`.
    return this.#amendment.change('SUCCESS', new SendoraAmendRequest({ id }));
  }

  loadAmendSendoraTransferPdfById(id: string): Observable<Blob> {
    return this.request('sendoraAmendTransferPdfResponse', this.api.getTransfersAmendPdfById({ params: { id } }));
  }

  loadUserData() {
    this.#user.loadUserData();
    // Returned right after the load is started, without waiting for it, so the caller has to watch
    // the response for its value.
    return this.#user.userDataResponse;
  }

  /**
   * Empties holders only. Plain values such as `sendoraTransfer` and `selectedBeneficiary` keep
   * what they have.
   */
  resetResponses(): void {
    // The history is loaded page by page, so it is cleared through `clearPages` and isn't in the
    // list below.
    this.clearPages('transferInquiriesResponse');
    for (const holder of [
      this.transferInquirySelectedResponse,
      this.cancellationReasonsResponse,
      this.sendoraCancellationRequestResponse,
      this.sendoraBeneficiariesResponse,
      this.sendoraTransfersPurposesResponse,
      this.sendoraTransferResponse,
      this.sendoraTransferPdfResponse,
      this.sendoraBeneficiariesByIdResponse,
      this.addbenFieldsDynamicFieldsResponse,
    ])
      holder.clear();
    // Also empties the look-ups of the form and sets `transfersAmendRequest` to null, so don't
    // reset while an amendment still waits for its confirmation.
    this.resetSendoraBeneficiaryManagementResponses();
  }

  /** Both kinds share one holder: only one cancellation is under way at a time. */
  #cancellations<T extends Cancellation>(endpoints: TransactionEndpoints<T>): TransactionFacade<T> {
    // The cast is there because the holder is typed for both kinds and the facade for one. At run
    // time nothing tells the kinds apart, so the caller has to use the methods that match the
    // cancellation it started.
    return new TransactionFacade(endpoints, {
      holder: () => this.sendoraCancellationRequestResponse as unknown as CodeGetResponse<T>,
      hasHistory: true,
    });
  }
}
