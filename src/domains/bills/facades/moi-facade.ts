/*
 * Carries a government payment or refund from the form to its receipt, and manages the
 * beneficiaries and both histories. The usual path of a payment is to calculate the fee, create
 * the payment, confirm it and then fetch its document, with each step leaving its answer in
 * `MoiFacadeState` for the next page. Adding and deleting a beneficiary are transactions too,
 * confirmed by id after being read again. The histories load page by page, and the state also
 * keeps what was entered on the form.
 */
import { inject, Injectable } from '@angular/core';
import type { Account } from '@domains/accounts/models/account';
import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import { displayDates } from '@domains/common/models/display-dates';
import { facade } from '@framework/core/state/facade';
import { saysAnything } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { byNumber } from '@framework/core/state/paged-list';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { choices } from '@framework/models/model';
import { map, type Observable, tap } from 'rxjs';
import { MoiPrivateApi } from '../api/moi-private';
import {
  AddMOIBeneficiary,
  type FeeInquiryResponse,
  type MOIApplicationConfig,
  type MoiPayment,
  MOIRefund,
  type MOIRefundStatusCmdAPI,
  MOIRequestAPI,
  type RefundRecordAPI,
  type SadadMOIPaymentHistoryAPI,
  type SadadMOIPaymentHistoryCmd,
} from '../models/moi';
import { BillDetail, BillUpdateNickNameOrFullNameDto, DeleteBill } from '../models/registered-bill';
import { isSameBiller } from '../models/same-biller';
import { changeBy, readAndConfirm, type WithBody } from './bill-roads';

/**
 * Each kind of beneficiary transaction has a pair of constants: the first is sent as `type`, the
 * second as `mfatype`.
 */
export const ADD_MOI_BENEFICIARY_TYPE = 'ADD_MOI_BENEFICIARY';
export const ADD_MOI_BENEFICIARY_MFA_TYPE = 'SADADMOIREG';
export const DELETE_MOI_BENEFICIARY_TYPE = 'DELETE_MOI_BENEFICIARY';
export const DELETE_MOI_BENEFICIARY_MFA_TYPE = 'SADADMOIDEL';

export const MoiHistoryType = choices(['PAYMENT_HISTORY', 'REFUND_HISTORY']);
/**
 * Shares its name with the constant above, so an import brings both the values and the type of
 * their names.
 */
export type MoiHistoryType = keyof typeof MoiHistoryType;
export type MoiMode = 'Payment' | 'Refund';
export type MoiBeneficiaryType = 'Registered' | 'Unregistered';

/**
 * `query.page` is the page at which the search starts, and `size` holds for the pages after it as
 * well.
 */
interface Search<Filter> extends WithBody<Filter> {
  readonly query: { readonly page: number; readonly size: number };
}

export class MoiFacadeState {
  paymentConfigResponse = new CodeGetResponse<MOIApplicationConfig>();
  refundConfigResponse = new CodeGetResponse<MOIApplicationConfig>();
  paymentHistoryResponse = new CodeGetResponse<SadadMOIPaymentHistoryAPI[]>();
  refundHistoryResponse = new CodeGetResponse<RefundRecordAPI[]>();
  paymentCalculateFeeResponse = new CodeGetResponse<FeeInquiryResponse>();
  /**
   * Filled when the payment is created; the confirmed one goes to a holder of its own, so that a
   * page can tell the two apart.
   */
  postPaymentResponse = new CodeGetResponse<MoiPayment>();
  /** The payment once it is confirmed. */
  patchPaymentResponse = new CodeGetResponse<MoiPayment>();
  postRefundResponse = new CodeGetResponse<MOIRefund>();
  beneficiariesResponse = new CodeGetResponse<BillDetail[]>();
  pdfData = new CodeGetResponse<Blob>();
  deleteBeneficiary = new CodeGetResponse<DeleteBill>();

  // What the customer has entered on the form. Without a mode the form starts afresh.
  payOrRefund: MoiMode | undefined = undefined;
  beneficiaryType: MoiBeneficiaryType | undefined = undefined;
  /**
   * This and the refund request start as blank models and not as `undefined`, so the form has an
   * object to fill from the beginning.
   */
  paymentCalculateFeeRequest = new MOIRequestAPI();
  postRefundRequest = new MOIRefund();
  payAccount: Account | undefined = undefined;

  currentTransaction: AddMOIBeneficiary | DeleteBill | undefined = undefined;
  selectedBeneficiary: BillDetail | undefined = undefined;
}

/** Government fees and their refunds, those for whom they are paid, and the history of both. */
@Injectable({ providedIn: 'root' })
export class MoiFacade extends facade('MoiFacade', MoiFacadeState) {
  readonly #api = inject(MoiPrivateApi);

  /**
   * Built from the methods named after 'MoiPrivate', which the API spells out one by one.
   */
  readonly #payment = new TransactionRoad<MoiPayment>({
    ...transactionSteps(this.#api, 'MoiPrivate'),
    // Given by hand because the API calls this document `getPdfById`, a name without 'MoiPrivate'
    // in it.
    receipt: (id) => this.#api.getPdfById({ params: { id } }),
    holder: () => this.postPaymentResponse,
    // `getPaymentPdf` takes its id from this holder, so the confirmed payment must get there.
    confirmed: (payment) => this.patchPaymentResponse.set(payment),
    hasHistory: true,
    sends: 'state',
    asksCode: true,
  });
  readonly #refund = new TransactionRoad<MOIRefund>({
    ...transactionSteps(this.#api, 'Refund', { alreadyExecuted: false }),
    holder: () => this.postRefundResponse,
    sends: 'state',
    hasHistory: true,
  });
  /**
   * Without a holder: `postAddMoiBeneficiary` puts the created record into `currentTransaction`.
   */
  readonly #addition = new TransactionRoad<AddMOIBeneficiary>({ ...transactionSteps(this.#api, 'Add'), sends: 'state', asksCode: true });
  readonly #deletion = new TransactionRoad<DeleteBill>({
    ...transactionSteps(this.#api, 'Delete'),
    holder: () => this.deleteBeneficiary,
    // A rename goes by position, so with the old list it would hit another beneficiary.
    confirmed: () => this.beneficiariesResponse.clear(),
    sends: 'state',
    asksCode: true,
  });

  /**
   * The second function checks a rename against a fresh list. Positions count from 0, so for index
   * 2 and the name 'Car' just the third beneficiary is looked at, and it must be called 'Car'.
   * Matching the name alone would also accept another beneficiary who already had it.
   */
  readonly #rename = lookedUpChange<BillUpdateNickNameOrFullNameDto, unknown>(
    (body) => this.#api.postAddUpdateNickname({ body }),
    ({ beneficiaryIndex, newNickName }) =>
      this.#api
        .getAddBeneficiaries()
        .pipe(map((all) => all.find(({ nickname }, position) => position === beneficiaryIndex && nickname === newNickName))),
  );

  /**
   * Both configs have to pass `saysAnything` before they count as an answer.
   */
  readonly loadPaymentConfig = this.loads('paymentConfigResponse', MoiPrivateApi, (api) => api.getPaymentConfig, { needs: saysAnything });
  readonly loadRefundConfig = this.loads('refundConfigResponse', MoiPrivateApi, (api) => api.getRefundRefundConfig, {
    needs: saysAnything,
  });
  /**
   * The unfiltered list, and the same one that the rename checks against. Positions from the
   * filtered lists below would point at other beneficiaries.
   */
  readonly loadMOIBeneficiaries = this.loads('beneficiariesResponse', MoiPrivateApi, (api) => api.getAddBeneficiaries, {
    failure: 'raised',
  });
  readonly getPaymentBeneficiaries = this.passes(MoiPrivateApi, (api) => api.getBeneficiaries);
  readonly getRefundBeneficiaries = this.passes(MoiPrivateApi, (api) => api.getRefundBeneficiariesMOI);

  get pdfDataResponse() {
    return this.pdfData;
  }

  /** The fee has to be there, and that of the biller who was asked for it. */
  calculateFeePayment({ body }: WithBody<MOIRequestAPI>): Observable<FeeInquiryResponse> {
    return this.request('paymentCalculateFeeResponse', this.#api.postCalculateFee({ body }), {
      // An answer that leaves out `billerID` is taken to be for the biller that was asked, but one
      // naming another is turned down. The amount is compared with `undefined` and not tested for
      // truth, so a fee of 0 is accepted.
      needs: ({ dueAmount, billerID = body.billerCode }) => dueAmount?.value !== undefined && isSameBiller(billerID, body.billerCode),
    });
  }
  postPayment({ body }: WithBody<MoiPayment>) {
    return this.#payment.create(body);
  }
  confirmPayment({ body }: WithBody<MoiPayment>) {
    // The holder is filled by way of `request` here, with the payment that the change returns. A
    // body without a state gives no value and sends nothing.
    return this.request('patchPaymentResponse', changeBy(this.#payment, body));
  }
  getPaymentPdf() {
    // Takes the id of the confirmed payment, not of the created one, so it belongs after
    // `confirmPayment`.
    return this.request('pdfData', this.#payment.receipt(this.patchPaymentResponse.value?.id));
  }

  postRefund({ body }: WithBody<MOIRefund>) {
    return this.#refund.create(body);
  }
  /** Confirms or cancels, as its state says. */
  confirmRefund(refund: MOIRefund) {
    return changeBy(this.#refund, refund);
  }

  postAddMoiBeneficiary(nickname: string, subscription: string): Observable<AddMOIBeneficiary> {
    const kind = { type: ADD_MOI_BENEFICIARY_TYPE, mfatype: ADD_MOI_BENEFICIARY_MFA_TYPE };
    // `kind` brings the two type constants; the caller supplies only the name and the
    // subscription.
    const addition = new AddMOIBeneficiary({ ...kind, alreadyExecuted: false, nickname, subscription });
    return this.#addition.create(addition).pipe(tap((created) => (this.currentTransaction = created)));
  }
  patchAddMoiBeneficiary(id: string) {
    return readAndConfirm(this.#addition, id);
  }

  postDeleteMoiBeneficiary(referenceId: number | undefined): Observable<DeleteBill> {
    const kind = { type: DELETE_MOI_BENEFICIARY_TYPE, mfatype: DELETE_MOI_BENEFICIARY_MFA_TYPE };
    // The bill carries nothing but its `referenceId`, which is what tells the bank whom to delete.
    const deletion = new DeleteBill({ ...kind, alreadyExecuted: false, bill: new BillDetail({ referenceId }) });
    return this.#deletion.create(deletion).pipe(tap((created) => (this.currentTransaction = created)));
  }
  patchDeleteMoiBeneficiary(id: string) {
    // Once this succeeds, the road's `confirmed` empties the list, which has to be loaded again
    // before a rename.
    return readAndConfirm(this.#deletion, id);
  }

  /** `id` is the beneficiary's position in the list, `nickname` the new name. */
  updateBeneficiaryNickname({ id, nickname }: BillDetail) {
    // Here `id` becomes `beneficiaryIndex`, so it must be the position in the list of
    // `loadMOIBeneficiaries`.
    return this.#rename(new BillUpdateNickNameOrFullNameDto({ newNickName: nickname, beneficiaryIndex: id }));
  }

  /** Without a search, the next page of the last one. */
  loadPaymentHistory(search?: Search<SadadMOIPaymentHistoryCmd>): void {
    if (!search) return this.loadNextPage('paymentHistoryResponse');
    const { query, body } = search;
    // The function is called again for further pages, keeping `body` and `size` from this search.
    // `page` is written after `...query` so that it wins: a search that starts at page 0 with size
    // 10 would otherwise ask for page 0 each time.
    const first = byNumber((page, call) => this.#api.getPaymentHistory({ ...call, query: { ...query, page }, body }), query.page);
    this.loadFirstPage('paymentHistoryResponse', first, { parse: displayDates('tranDate') });
  }

  loadRefundHistory(search?: Search<MOIRefundStatusCmdAPI>): void {
    if (!search) return this.loadNextPage('refundHistoryResponse');
    const { query, body } = search;
    // Works as in `loadPaymentHistory`: later pages repeat the filter and differ in `page` alone.
    const first = byNumber((page, call) => this.#api.getRefundHistory({ ...call, query: { ...query, page }, body }), query.page);
    this.loadFirstPage('refundHistoryResponse', first, { parse: displayDates('refundProcessDate') });
  }

  nextPage(history: MoiHistoryType): void {
    // Called without a search, both methods go on with their last one. The `else` stands for
    // PAYMENT_HISTORY, the one other value.
    if (history === MoiHistoryType.REFUND_HISTORY) this.loadRefundHistory();
    else this.loadPaymentHistory();
  }

  resetResponses(): void {
    // The histories are cleared with `clearPages` and not by their holders, as they are loaded in
    // pages. The created payment, the beneficiaries and the form's entries aren't touched here.
    this.clearPages('paymentHistoryResponse', 'refundHistoryResponse');
    for (const holder of [this.paymentConfigResponse, this.refundConfigResponse, this.paymentCalculateFeeResponse]) holder.clear();
  }
}
