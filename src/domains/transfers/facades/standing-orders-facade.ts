/*
 * Makes repeated payments of four kinds, and reads and cancels existing ones. Each kind, and the
 * cancellation, has its own `TransactionRoad` with its own holder and API calls, and the public
 * post and patch members are mostly thin wrappers made by `creates` and `changes`. An order is
 * created first, then confirmed or cancelled by the state in its body. The receipt members take no
 * id, so they rely on what the road already knows. Accounts, beneficiaries, purposes, fees and
 * limits come from other facades, and a reset here also empties some of their holders.
 */
import { inject, Injectable } from '@angular/core';
import { AccountsPrivateApi } from '@domains/accounts/api/accounts-private';
import { AccountsV2PrivateApi } from '@domains/accounts/api/accounts-v2-private';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import type { Account } from '@domains/accounts/models/account';
import type {
  StandingOrderFee,
  StandingOrdersByStatus,
  StandingOrdersFrequency,
  StandingOrdersPaymentHistory,
} from '@domains/accounts/models/account-standing-orders';
import { CommonFacade, type PurposeCategory } from '@domains/common/facades/common-facade';
import type { Purpose } from '@domains/common/models/purpose';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { type OperationRecord, TransactionRoad, withState } from '@framework/core/transactions/transaction-road';
import { combineLatest, defer, EMPTY, map, type Observable, tap } from 'rxjs';
import { StandingordersPrivateApi } from '../api/standingorders-private';
import { StandingordersV2PrivateApi } from '../api/standingorders-v2-private';
import type { Beneficiary } from '../models/beneficiary';
import { OwnTransfer } from '../models/own-transfer';
import type {
  IntlStandingOrder,
  LocalStandingOrder,
  OwnStandingOrder,
  SimpleStandingOrder,
  StandingOrder,
  StandingOrders,
  StandingOrdersCancel,
} from '../models/standing-orders';
import { Transfer } from '../models/transfers';
import { BeneficiariesFacade, isActive } from './beneficiaries-facade';
import { FeesFacade } from './fees-facade';
import { LimitsFacade } from './limits-facade';

type Body<T> = { readonly body: T };
/**
 * The id travels beside the body, as in the API calls, and `changes` copies it into the body as
 * well.
 */
type Change<T> = Body<T> & { readonly params: { readonly id: string } };

/**
 * `resetResponses` finds the holders by their class. A `CodeGetResponse` added here is therefore
 * cleared with the others unless it is also put into the `kept` list there, while a plain member
 * survives unless it is reset by hand.
 */
class StandingOrdersState {
  /** What the steps of an order to a beneficiary fill in. */
  transfer = new Transfer();
  /** The same between own accounts. */
  ownTransferRequest = new OwnTransfer();
  selectedPurpose: Pick<Purpose, 'code' | 'description'> | null = null;
  /**
   * Handed to `loadPurposes` as it stands by `getInitialTransferData`, so it has to be set before
   * that call.
   */
  purposesRequestFields: Parameters<CommonFacade['loadPurposes']>[0] = undefined;
  beneficiriesRequestFields: unknown = undefined;

  /**
   * Filled by `loadAccounts` of this facade. `activeAccounts` doesn't read it, but follows the
   * list of `AccountsFacade`.
   */
  accountsResponse = new CodeGetResponse<Account[]>();
  standingOrdersFrequencyResponse = new CodeGetResponse<StandingOrdersFrequency[]>();
  /** The fee between own accounts. */
  populateAccountResponse = new CodeGetResponse<SimpleStandingOrder>();
  feesByIndexResponse = new CodeGetResponse<StandingOrderFee>();

  ownStandingOrderResponse = new CodeGetResponse<OwnStandingOrder>();
  bankStandingOrderResponse = new CodeGetResponse<StandingOrder>();
  localStandingOrderResponse = new CodeGetResponse<LocalStandingOrder>();
  intlStandingOrderResponse = new CodeGetResponse<IntlStandingOrder>();
  /** The last receipt of a new order, of whichever kind. */
  pdfDataResponse = new CodeGetResponse<Blob>();

  /**
   * This and the selected order are undefined at the start and null after `resetResponses`, so
   * test for both.
   */
  managementAccountSelected: Account | null | undefined = undefined;
  standingOrderSelected: StandingOrders | null | undefined = undefined;
  managementAccountsResponse = new CodeGetResponse<StandingOrdersByStatus>();
  paymentHistoryResponse = new CodeGetResponse<StandingOrdersPaymentHistory[]>();
  /**
   * `patchCancelStadingOrder` takes its id from here, which is why `resetResponses` must not clear
   * it.
   */
  cancelStandingOrderResponse = new CodeGetResponse<StandingOrdersCancel>();
  cancelStandingOrderPdfResponse = new CodeGetResponse<Blob>();
}

/**
 * Binds a road once and returns the function that pages call, which unwraps the body from the
 * API's call shape.
 */
const creates =
  <T extends OperationRecord>(road: TransactionRoad<T>) =>
  ({ body }: Body<T>) =>
    road.create(body);

/** Confirms or cancels, as the body's state says. */
const changes =
  <T extends OperationRecord>(road: TransactionRoad<T>) =>
  ({ params: { id }, body }: Change<T>) => {
    // The same state picks the road's step and is written into the body, so the two can't differ.
    const state = body.state ?? '';
    // The id is assigned last and wins: with '7' in the params and '5' in the body, '7' is sent.
    return road.change(state, Object.assign(withState(body, state), { id }));
  };

/** Payments that the bank repeats: making an order of one of four kinds, and reading and cancelling those of an account. */
@Injectable({ providedIn: 'root' })
export class StandingOrdersFacade extends facade('StandingOrdersFacade', StandingOrdersState) {
  readonly #api = inject(StandingordersPrivateApi);
  readonly #apiV2 = inject(StandingordersV2PrivateApi);
  readonly #accountsApi = inject(AccountsPrivateApi);
  readonly #accounts = inject(AccountsFacade);
  readonly #beneficiaries = inject(BeneficiariesFacade);
  readonly #common = inject(CommonFacade);
  readonly #fees = inject(FeesFacade);
  readonly #limits = inject(LimitsFacade);

  /**
   * The holder is given as a function, so the state member is looked up when the road needs it and
   * not fixed at construction. The other roads follow the same pattern.
   */
  readonly #own = new TransactionRoad<OwnStandingOrder>({
    holder: () => this.ownStandingOrderResponse,
    create: (body) => this.#api.postOwn({ body }),
    read: (id) => this.#api.getOwnById({ params: { id } }),
    change: (id, body) => this.#api.patchOwnById({ params: { id }, body }),
    receipt: (id) => this.request('pdfDataResponse', this.#api.getOwnPdfById({ params: { id } })),
  });
  readonly #bank = new TransactionRoad<StandingOrder>({
    holder: () => this.bankStandingOrderResponse,
    create: (body) => this.#api.postBank({ body }),
    read: (id) => this.#api.getBankById({ params: { id } }),
    change: (id, body) => this.#api.patchBankById({ params: { id }, body }),
    receipt: (id) => this.request('pdfDataResponse', this.#api.getBankPdfById({ params: { id } })),
  });
  readonly #local = new TransactionRoad<LocalStandingOrder>({
    holder: () => this.localStandingOrderResponse,
    create: (body) => this.#api.postLocal({ body }),
    read: (id) => this.#api.getLocalById({ params: { id } }),
    change: (id, body) => this.#api.patchLocalById({ params: { id }, body }),
    receipt: (id) => this.request('pdfDataResponse', this.#api.getLocalPdfById({ params: { id } })),
  });
  readonly #intl = new TransactionRoad<IntlStandingOrder>({
    holder: () => this.intlStandingOrderResponse,
    create: (body) => this.#api.postIntl({ body }),
    read: (id) => this.#api.getIntlById({ params: { id } }),
    change: (id, body) => this.#api.patchIntlById({ params: { id }, body }),
    receipt: (id) => this.request('pdfDataResponse', this.#api.getIntlPdfById({ params: { id } })),
  });
  readonly #cancellation = new TransactionRoad<StandingOrdersCancel>({
    holder: () => this.cancelStandingOrderResponse,
    create: (body) => this.#apiV2.postCancel({ body }),
    read: (id) => this.#apiV2.getCancelById({ params: { id } }),
    change: (id, body) => this.#apiV2.patchCancelById({ params: { id }, body }),
    // Stored through `tap`, which runs only for a value. A failed download reaches the subscriber
    // and leaves the receipt held before in place.
    receipt: (id) => this.#apiV2.getCancelPdfById({ params: { id } }).pipe(tap((pdf) => this.cancelStandingOrderPdfResponse.set(pdf))),
  });

  readonly loadFrequencies = this.requests(
    'standingOrdersFrequencyResponse',
    AccountsPrivateApi,
    (api) => api.getStandingordersFrequencies,
  );
  readonly postPopulateAccount = this.requests(
    'populateAccountResponse',
    AccountsPrivateApi,
    (api) => api.getStandingordersPopulateAccountFrom,
  );
  readonly loadFeesByIndex = this.requests('feesByIndexResponse', AccountsV2PrivateApi, (api) => api.getStandingordersFeeByAccIndex);
  /**
   * Bound because it would otherwise run with this facade as `this` when called from here.
   */
  readonly loadFeesInt = this.#fees.loadFeeInt.bind(this.#fees);

  /**
   * Fields are initialised from top to bottom and this reads `#own` at once, so the roads must
   * stay above these lines. The receipt functions read their road only when called.
   */
  readonly postOwnStandingOrder = creates(this.#own);
  readonly patchOwnStandingOrder = changes(this.#own);
  readonly getOwnStandingOrderPdf = () => this.#own.receipt();
  readonly postBank = creates(this.#bank);
  readonly patchBank = changes(this.#bank);
  readonly getBankPdfById = () => this.#bank.receipt();
  readonly postLocal = creates(this.#local);
  readonly patchLocal = changes(this.#local);
  readonly getLocalPdfById = () => this.#local.receipt();
  readonly postIntl = creates(this.#intl);
  readonly patchtIntl = changes(this.#intl);
  readonly getIntlPdfById = () => this.#intl.receipt();

  readonly loadManagmentAccounts = this.requests('managementAccountsResponse', AccountsV2PrivateApi, (api) => api.getStandingordersById);
  readonly loadPaymentHistory = this.requests(
    'paymentHistoryResponse',
    AccountsV2PrivateApi,
    (api) => api.getStandingordersPaymenthistoryByAccountIndexAndStandingOrdersIndex,
  );
  /**
   * Has to succeed before `patchCancelStadingOrder` can do anything, since that needs the id of
   * the held cancellation.
   */
  readonly postCancelStandingOrder = creates(this.#cancellation);
  readonly getCancelStandingOrderPdf = () => this.#cancellation.receipt();

  /**
   * Only follows the list held by `BeneficiariesFacade` and doesn't load it. A missing list counts
   * as empty, so an empty result doesn't prove that the customer has no active beneficiary.
   */
  get activeBeneficiaries(): Observable<Beneficiary[]> {
    return defer(() => this.#beneficiaries.beneficiariesResponse.value$).pipe(map((list) => list?.filter(isActive) ?? []));
  }
  get purposeResponse() {
    return this.#common.purposesResponse;
  }
  get activeAccounts(): Observable<Account[]> {
    return this.#accounts.activeAccounts;
  }
  get pasiveAccounts(): Observable<Account[]> {
    return this.#accounts.passiveAccounts;
  }

  /** Asks once until the next reset. */
  loadAccounts(): void {
    this.load('accountsResponse', this.#accountsApi.getAccountsPrivate({ query: {} }), { once: true });
  }

  /** Confirms or gives up the held cancellation, as the record's state says. */
  patchCancelStadingOrder(body: StandingOrdersCancel): Observable<StandingOrdersCancel> {
    // The id comes from the held cancellation, not from the body. Without one, nothing is sent and
    // the result completes without a value, so a caller that waits for a value sees neither an
    // answer nor an error.
    const id = this.cancelStandingOrderResponse.value?.id;
    return id ? changes(this.#cancellation)({ params: { id }, body }) : EMPTY;
  }

  /** Purposes and active accounts, once both are there, and again with each change. */
  getInitialTransferData(): Observable<[PurposeCategory[] | null, Account[]]> {
    // Both loads start when the method is called, and subscribing only listens. Calling it again
    // asks the two facades again, while a second subscription to the same result doesn't.
    this.#common.loadPurposes(this.purposesRequestFields);
    this.#accounts.loadAccounts();
    return combineLatest([this.purposeResponse.value$, this.activeAccounts]);
  }

  /**
   * Returns the holder that `LimitsFacade` shares, not a result of this call alone. Asking for
   * another type later changes what an earlier caller sees in it, and `resetResponses` here
   * doesn't clear it.
   */
  loadPrivateLimitsByType(call: Parameters<LimitsFacade['loadPrivateLimitsByType']>[0]) {
    this.#limits.loadPrivateLimitsByType(call);
    return this.#limits.privateLimitsByTypeResponse;
  }

  /** Receipts, the cancellation and the drafts stay. */
  resetResponses(): void {
    // Matched by reference, so these must be the very objects that the state holds.
    const kept: readonly unknown[] = [this.pdfDataResponse, this.cancelStandingOrderResponse, this.cancelStandingOrderPdfResponse];
    // These belong to other facades, and clearing them empties the lists for every other reader
    // too.
    const borrowed = [this.#accounts.accountsResponse, this.#beneficiaries.beneficiariesResponse, this.purposeResponse];
    // The state's values include drafts and selections as well, which the class check skips.
    for (const holder of [...Object.values({ ...this.state }), ...borrowed]) {
      if (holder instanceof CodeGetResponse && !kept.includes(holder)) holder.clear();
    }
    // The loop passes over plain members, so the two selections are dropped by hand.
    this.managementAccountSelected = null;
    this.standingOrderSelected = null;
  }

  override reset(): void {
    // Goes further than the facade's own state: it also empties the borrowed beneficiaries and
    // purposes. `AccountsFacade` is then reset as a whole, not just its list of accounts.
    this.resetResponses();
    this.#accounts.reset();
    super.reset();
  }
}
