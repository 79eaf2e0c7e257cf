/*
 * Offers everything the pages do with SADAD bills and keeps the answers in the shared
 * `BillsFacadeState`. Lists and documents go straight from `BillsPrivateApi` into holders.
 * Anything that changes money or registrations is a transaction: it is created first, then
 * confirmed or cancelled by a second call. Those confirmed with a one-time code on screen use a
 * `TransactionFacade`, the others a `TransactionRoad`. The mobile recharges and `billsApi` come
 * from the base class, whose fields are set before the ones here that use them.
 */
import { CLEAR_ALL } from '@framework/core/state/facade';
import { inject, Injectable } from '@angular/core';
import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import { displayDates } from '@domains/common/models/display-dates';
import { needs } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { type OneTimeCode } from '@framework/core/transactions/otp';
import { TransactionFacade } from '@framework/core/transactions/transaction';
import { type OperationRecord, TransactionRoad, withState } from '@framework/core/transactions/transaction-road';
import { copyOf } from '@framework/models/copy-of';
import { combineLatest, EMPTY, map, type Observable, tap } from 'rxjs';
import { BillsPrivateApi } from '../api/bills-private';
import { AddBillTransactionEndpoints, MultipleBillPaymentTransactionEndpoints } from '../api/transaction-endpoints';
import { AddBill, type BillPayment, type MultiBillPayment, type SadadPaymentSummaryCmdAPI } from '../models/bill-payments';
import { type BillDetail, DeleteBill } from '../models/registered-bill';
import { isSameBiller } from '../models/same-biller';
import { changeBy, readAndConfirm, type WithBody } from './bill-roads';
import { MobileRecharges } from './mobile-recharges';

/**
 * These go into a record as `type` when it is created, so callers of the create methods needn't
 * set it.
 */
export const DELETE_BILL_TYPE = 'DELETE_BILL';
export const ADD_NEW_BILL_TYPE = 'ADD_NEW_BILL';
/**
 * Sent as `mfatype` by `postAddNewBill` alone; `createAddBillTransaction` sets just the `type`.
 */
export const ADD_BILL_MFA_TYPE = 'SADADBILLACT';

/** Confirms, cancels or asks for a call. */
function execute<T extends OperationRecord>(transaction: TransactionFacade<T>, state: string, shown = transaction.transactionModel) {
  // Happens when the caller passes nothing and no transaction is held by the facade either. The
  // result completes without a value, so a subscriber that waits for one gets none.
  if (!shown) return EMPTY;
  // Has to come before the call below, which takes no argument and so can learn the new state from
  // the model alone.
  transaction.transactionModel = withState(shown, state);
  return transaction.executeTransaction();
}

/** The customer's SADAD bills, their billers, and all that is done with them. */
@Injectable({ providedIn: 'root' })
export class BillsFacade extends MobileRecharges {
  readonly #mfa = inject(MfaFacade);

  readonly multipleBillPaymentTransactionFacade = new TransactionFacade(inject(MultipleBillPaymentTransactionEndpoints), {
    holder: () => this.multipleBillPaymentTransactionResponse,
    failedIsAnswer: true,
    hasHistory: true,
  });
  readonly addBillTransactionFacade = new TransactionFacade(inject(AddBillTransactionEndpoints), {
    holder: () => this.addBillTransactionResponse,
    // A rename goes by the bill's place, so with the old list it would hit another one.
    confirmed: () => this.billsResponse.clear(),
    keepsOnCancel: true,
  });
  /**
   * One-time payments: `postAdditionaBillNumber` creates them and `patchOneTimePayment` changes
   * them, both on this road and its holder.
   */
  readonly #oneTime = new TransactionRoad<BillPayment>({
    ...transactionSteps(this.billsApi, 'Payments'),
    holder: () => this.oneTimePaymentResponse,
    sends: 'state',
    failedIsAnswer: true,
    hasHistory: true,
  });
  readonly #deletion = new TransactionRoad<DeleteBill>({
    ...transactionSteps(this.billsApi, 'Delete'),
    // Deleting shifts the places behind the bill. With bills at 1, 2 and 3, removing 2 moves the
    // third to 2, while the old list would still rename it as 3.
    confirmed: () => this.billsResponse.clear(),
    sends: 'state',
    asksCode: true,
  });
  /**
   * Uses the same 'Management' endpoints as `addBillTransactionFacade` but has no holder;
   * `postAddNewBill` keeps the created record in `currentTransaction` instead.
   */
  readonly #additionWithoutCode = new TransactionRoad<AddBill>({ ...transactionSteps(this.billsApi, 'Management'), sends: 'state' });

  /**
   * The first function sends the new name, the second finds out from a fresh list whether it took.
   * A bill with both the same id and the new nickname counts as done, and the empty `Blob` merely
   * stands for the answer the first call would have given; `undefined` means that no such bill was
   * found.
   */
  readonly #rename = lookedUpChange(
    (body: BillDetail) => this.billsApi.postUpdateNicknameByBillIndex({ params: { billIndex: body.id ?? '' }, body }),
    ({ id, nickname }) =>
      this.billsApi
        .getBillsPrivate()
        .pipe(map((bills) => (bills.some((bill) => bill.id === id && bill.nickname === nickname) ? new Blob() : undefined))),
  );

  readonly loadBills = this.loads('billsResponse', BillsPrivateApi, (api) => api.getBillsPrivate);
  /**
   * This and the next two fill the same holder, so a page that shows all billers sees them
   * replaced when another asks for those of a group.
   */
  readonly loadBillers = this.loads('billersResponse', BillsPrivateApi, (api) => api.getBillers);
  readonly loadBillersOtp = this.loads('billersResponse', BillsPrivateApi, (api) => api.getBillersOTP);
  readonly loadBillersByGroupId = this.loads('billersResponse', BillsPrivateApi, (api) => api.getBillersByGroupId);
  readonly loadBillersGroup = this.loads('billersGroupResponse', BillsPrivateApi, (api) => api.getBillersGroup);
  readonly loadBillerLogos = this.requests('billerLogoResponse', BillsPrivateApi, (api) => api.getBillerLogos, { clear: 'nothing' });

  /**
   * The documents share `pdfData`, which therefore holds one at a time, whichever kind was asked
   * for last.
   */
  readonly getBillPaymentsPdf = this.requests('pdfData', BillsPrivateApi, (api) => api.getPaymentsPdfById, CLEAR_ALL);
  readonly getBillsHistoryPdf = this.requests('pdfData', BillsPrivateApi, (api) => api.getHistoryPdf, CLEAR_ALL);
  readonly getMultiPaymentPdfById = this.requests('pdfData', BillsPrivateApi, (api) => api.getMultiPaymentsPdfById);
  readonly getMultiPaymentPdfByIdAndPaymentId = this.requests(
    'pdfData',
    BillsPrivateApi,
    (api) => api.getMultiPaymentsPdfByIdAndPaymentId,
    CLEAR_ALL,
  );

  get pdfDataResponse() {
    return this.pdfData;
  }

  /** The rows of the search before go at once: the document is that of this one from now on. */
  loadBillHistory(call: WithBody<SadadPaymentSummaryCmdAPI>): void {
    // `displayDates('paymentDate')` gives a function for one row, hence the inner `map` over the
    // answer's rows.
    const rows = this.billsApi.getHistory(call).pipe(map((answer) => answer.map(displayDates('paymentDate'))));
    this.load('billHistoryResponse', rows, CLEAR_ALL);
  }

  /** Emits again with every further answer of either. */
  getInitialAddBillData() {
    this.loadBillers();
    this.loadBillersGroup();
    // Nothing comes until both holders have emitted once; after that, new groups arrive together
    // with the billers held at that time, and the other way round.
    return combineLatest([this.billersResponse.value$, this.billersGroupResponse.value$]);
  }

  /** The bill carries its new name. */
  updateNicknameBill(bill: BillDetail): Observable<Blob> {
    // The `tap` runs only on an answer, so a rename that fails leaves the list with the old name.
    return this.request('updateNicknameByBillIndexResponse', this.#rename(bill)).pipe(tap(() => this.updateBillsList(bill)));
  }

  updateBillsList({ id, nickname }: BillDetail): void {
    const bills = this.billsResponse.value;
    // Without a loaded list there is nothing to correct, and setting one here would make it look
    // loaded.
    if (!bills?.length) return;
    for (const bill of bills) if (bill.id === id) bill.overwrite({ nickname });
    // The bills were changed in place, so a new array is what shows observers comparing by
    // reference that something is different.
    this.billsResponse.set([...bills]);
  }

  /** Looks up a bill that isn't registered. The answer needn't name the biller who was asked, but no other one. */
  postNewOneTimePayment({ body }: WithBody<BillDetail>): Observable<BillDetail> {
    // `needs()` stands before the `tap`, which would throw on a missing bill. An answer without a
    // biller then takes the one that was asked, while a biller it does name is kept for the check
    // below.
    const inquiry = this.billsApi.getPaymentsInquiryBill({ body }).pipe(
      needs(),
      tap((bill) => (bill.biller ||= body.biller)),
    );
    // If biller A was asked, an answer without one has become A and passes; an answer that names B
    // is still B here and doesn't.
    return this.request('billDetailsResponse', inquiry, { needs: ({ biller }) => isSameBiller(biller, body.biller) });
  }

  /** Creates a one-time payment. */
  postAdditionaBillNumber({ body }: WithBody<BillPayment>) {
    return this.#oneTime.create(body);
  }
  patchOneTimePayment({ body }: WithBody<BillPayment>) {
    return changeBy(this.#oneTime, body);
  }

  createMultipleBillPaymentTransaction(payment: MultiBillPayment) {
    // `alreadyExecuted` is set anew, so a payment taken over from an earlier transaction starts as
    // not executed.
    return this.#create(this.multipleBillPaymentTransactionFacade, copyOf(payment, { alreadyExecuted: false }));
  }
  /** For the transaction on screen; without one, for the last that was created. */
  updateMultipleBillPaymentTransaction(state: string, shown?: MultiBillPayment) {
    // An omitted `shown` stays `undefined`, which makes the default in `execute` take the facade's
    // own model.
    return execute(this.multipleBillPaymentTransactionFacade, state, shown);
  }
  loadMultipleBillPaymentTransaction(): void {
    // Reads into the holder that the creation fills too, so pages follow one place for both.
    this.load('multipleBillPaymentTransactionResponse', this.multipleBillPaymentTransactionFacade.getTransactionResponse());
  }
  confirmOTPMultipleBillPaymentTransaction(code: OneTimeCode) {
    return this.multipleBillPaymentTransactionFacade.confirmOTPTransaction(code);
  }

  createAddBillTransaction(addBill: AddBill) {
    return this.#create(this.addBillTransactionFacade, copyOf(addBill, { alreadyExecuted: false, type: ADD_NEW_BILL_TYPE }));
  }
  updateAddBillTransaction(state: string, shown?: AddBill) {
    return execute(this.addBillTransactionFacade, state, shown);
  }
  loadAddBillTransaction(): void {
    this.load('addBillTransactionResponse', this.addBillTransactionFacade.getTransactionResponse());
  }
  confirmOTPAddBillTransaction(code: OneTimeCode) {
    return this.addBillTransactionFacade.confirmOTPTransaction(code);
  }

  postAddNewBill(bill: BillDetail): Observable<AddBill> {
    const addition = new AddBill({ alreadyExecuted: false, bill, type: ADD_NEW_BILL_TYPE, mfatype: ADD_BILL_MFA_TYPE });
    // The created record is kept so that a later page can take its id to `patchNewBillCreation`.
    return this.#additionWithoutCode.create(addition).pipe(tap((created) => (this.currentTransaction = created)));
  }
  patchNewBillCreation(id: string) {
    // Reads the record again and confirms what was read, with the state 'SUCCESS'; there is no way
    // to cancel here.
    return readAndConfirm(this.#additionWithoutCode, id);
  }

  postDeleteBill(bill: BillDetail): Observable<DeleteBill> {
    const deletion = new DeleteBill({ alreadyExecuted: false, bill, type: DELETE_BILL_TYPE });
    return this.#deletion.create(deletion).pipe(tap((created) => (this.currentTransaction = created)));
  }
  getDeleteBill({ id }: DeleteBill) {
    // Reads without confirming, unlike `patchDeleteBill`, which does both.
    return this.#deletion.read(id);
  }
  patchDeleteBill(id: string) {
    return readAndConfirm(this.#deletion, id);
  }

  resetBillResponse(): void {
    this.addBillTransactionResponse.clear();
  }

  /** The last document stays. */
  resetResponses(): void {
    // Goes through the fields of the state, so a holder added there is cleared too without a
    // change here. The `instanceof` skips plain values: `currentTransaction`, for one, keeps its
    // record.
    for (const holder of Object.values(this.state)) if (holder instanceof CodeGetResponse && holder !== this.pdfData) holder.clear();
    this.selectedBill = null;
  }

  /** The transaction facade has asked for the SMS already, but the page that confirms follows `MfaFacade`. */
  #create<T extends OperationRecord>(transaction: TransactionFacade<T>, record: T): Observable<T> {
    // Only the state 'MFA' starts the second request; with another state the record just passes
    // through. The `tap` doesn't wait for `getMfa` and hands on the record as it came.
    return transaction.createTransaction(record).pipe(tap(({ state }) => state === 'MFA' && this.#mfa.getMfa()));
  }
}
