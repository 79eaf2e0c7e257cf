/*
 * Carries transfers along three routes: a held transaction that is created, read back and then
 * confirmed; own transfers on a road with their own holder; and plain or per-path roads that are
 * given no holder. The draft and the responses live in TransfersState, which is where the receipt
 * methods look for an id when the caller names none. Fees, limits, accounts, beneficiaries,
 * currencies and purposes are left to their own facades, and the getters hand out what those
 * facades hold.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import type { Account } from '@domains/accounts/models/account';
import type { PurposesPrivateApi } from '@domains/common/api/purposes';
import { CommonFacade, type PurposeCategory } from '@domains/common/facades/common-facade';
import { CurrenciesFacade } from '@domains/common/facades/currencies-facade';
import { execute } from '@domains/common/facades/execute';
import type { Purpose } from '@domains/common/models/purpose';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { facade } from '@framework/core/state/facade';
import { raise, unexpected } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import type { OneTimeCode } from '@framework/core/transactions/otp';
import { TransactionFacade } from '@framework/core/transactions/transaction';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { combineLatest, defer, EMPTY, map, type Observable, of, switchMap, tap } from 'rxjs';
import { OwntransfersPrivateApi } from '../api/owntransfers-private';
import { TransferTransactionEndpoints } from '../api/transaction-endpoints';
import { type PatchTransfersPrivateByIdAndPathPathEnum, TransfersPrivateApi } from '../api/transfers-private';
import type { Beneficiary } from '../models/beneficiary';
import { OwnTransfer } from '../models/own-transfer';
import { Transfer } from '../models/transfers';
import { BeneficiariesFacade, isActive } from './beneficiaries-facade';
import { FeesFacade } from './fees-facade';
import { LimitsFacade } from './limits-facade';

/** By which rail a transfer leaves the bank. */
export type TransferPath = keyof typeof PatchTransfersPrivateByIdAndPathPathEnum;
/**
 * Wraps a payload the way the API methods take it; the facade unwraps it before passing it to a
 * road.
 */
type Body<T> = { readonly body: T };

/**
 * Starting values of the facade's state.
 */
class TransfersState {
  /** What the steps of a transfer fill in. */
  transfer = new Transfer({ alreadyExecuted: false });
  /** What the bank made of it. */
  transferResponse = new CodeGetResponse<Transfer>();
  ownTransferRequest = new OwnTransfer();
  /**
   * The own road works on this holder, getOwnTransferPdf takes its id from it, and resetResponses
   * clears it.
   */
  ownTransferResponse = new CodeGetResponse<OwnTransfer>();
  /**
   * All three receipt methods load into this one holder, whichever kind of transfer the PDF
   * belongs to.
   */
  pdfDataResponse = new CodeGetResponse<Blob>();
  selectedPurpose: Pick<Purpose, 'code' | 'description'> | null = null;
  /**
   * Handed to loadPurposes as it stands when getInitialTransferData runs, so it has to be set
   * before that call to count.
   */
  purposesRequestFields: Parameters<PurposesPrivateApi['getPurposesPrivate']>[0] = undefined;
  beneficiriesRequestFields: unknown = undefined;
  /** Whether a local transfer takes the instant rail. */
  isIpsTransfer: boolean | undefined = undefined;
}

/**
 * Rewrites the timestamp in place and returns the same object, so the caller's transfer changes
 * too. A transfer without a timestamp is left alone, which keeps formatDate from being called
 * without a date.
 */
const withDay = (transfer: Transfer): Transfer => {
  if (transfer.timestamp) transfer.timestamp = formatDate(transfer.timestamp, DATE_FORMAT);
  return transfer;
};

/**
 * Adds a check after creation and a change before execution to the inherited endpoints. Being
 * provided in root, it can be injected into the TransactionFacade below.
 */
@Injectable({ providedIn: 'root' })
class TransferEndpoints extends TransferTransactionEndpoints {
  /** Deal, fees and names stand in the transfer when it is read back. The customer must never confirm another one. */
  override startTransaction(body: Transfer): Observable<Transfer> {
    // A transfer created with id 7 is fetched again and passes only if the answer carries 7 as
    // well. Without an id there is nothing to fetch, so the created object itself goes on to the
    // check and fails there.
    const readBack = (created: Transfer) =>
      (created.id ? this.getTransaction(created.id) : of(created)).pipe(
        tap(({ id }) => {
          // The first test is needed for a creation without an id, where both sides are the same
          // and the comparison alone would let it through. Throwing inside tap becomes an error of
          // the stream.
          if (!id || id !== created.id) throw unexpected();
        }),
      );
    // The bank's first answer isn't passed on; subscribers see only the transfer that was read
    // back.
    return super.startTransaction(body).pipe(switchMap(readBack));
  }
  /** The timestamp was reformatted for display, and the bank wouldn't parse it. */
  override executeTransaction(body: Transfer): Observable<Transfer> {
    // Changes the passed object itself, not a copy, so a caller that still needs the displayed
    // date must take it beforehand.
    body.timestamp = '';
    return super.executeTransaction(body);
  }
}

/** All that the transfer screens need: the draft, its transaction and receipt, and what there is to choose from. */
@Injectable({ providedIn: 'root' })
export class TransfersFacade extends facade('TransfersFacade', TransfersState) {
  readonly #api = inject(TransfersPrivateApi);
  readonly #ownApi = inject(OwntransfersPrivateApi);
  readonly #accounts = inject(AccountsFacade);
  readonly #beneficiaries = inject(BeneficiariesFacade);
  readonly #common = inject(CommonFacade);
  readonly #currencies = inject(CurrenciesFacade);
  readonly #fees = inject(FeesFacade);
  readonly #limits = inject(LimitsFacade);
  readonly #user = inject(UserFacade);

  /**
   * The holder is given as a function, so the response is looked up when it is needed and not
   * captured while the facade is being built. The timestamp that withDay formats here is the one
   * that executeTransaction later clears.
   */
  readonly transferTransactionFacade = new TransactionFacade(inject(TransferEndpoints), {
    holder: () => this.transferResponse,
    parse: withDay,
    hasHistory: true,
  });
  /**
   * Has a holder, so that a change can fall back on the held transfer when no body is passed.
   */
  readonly #own = new TransactionRoad<OwnTransfer>({
    holder: () => this.ownTransferResponse,
    create: (body) => this.#ownApi.postOwntransfersPrivate({ body }),
    read: (id) => this.#ownApi.getOwntransfersPrivateById({ params: { id } }),
    change: (id, body) => this.#ownApi.patchOwntransfersPrivateById({ params: { id }, body }),
    sends: 'state',
    hasHistory: true,
  });

  /**
   * Has no holder, unlike the own road: the caller keeps the answer and passes the transfer again
   * for a change.
   */
  readonly #plain = new TransactionRoad<Transfer>({
    create: (body) => this.#api.postTransfersPrivate({ body }),
    read: (id) => this.#api.getTransfersPrivateById({ params: { id } }),
    change: (id, body) => this.#api.patchTransfersPrivateById({ params: { id }, body }),
    hasHistory: true,
  });
  /**
   * One road for each path, built once with the facade. The Record type makes the compiler ask for
   * an entry here when a path is added to the enum.
   */
  readonly #byPath: Readonly<Record<TransferPath, TransactionRoad<Transfer>>> = {
    local: this.#roadOn('local'),
    ips: this.#roadOn('ips'),
    proxy: this.#roadOn('proxy'),
    sendora: this.#roadOn('sendora'),
  };

  /**
   * Bound because the method is handed on as a plain function and would otherwise run with the
   * wrong this. Fields are initialised in order, so the fees facade has to be injected above.
   */
  readonly loadFeesInt = this.#fees.loadFeeInt.bind(this.#fees);
  readonly loadFeesLocal = this.#fees.loadFeeLocal.bind(this.#fees);

  get beneficiariesResponse() {
    return this.#beneficiaries.beneficiariesResponse;
  }
  get activeBeneficiaries(): Observable<Beneficiary[]> {
    // The holder is looked up on subscription, not when the getter is read. A missing list comes
    // out as an empty array, so subscribers can't tell it from a list without active
    // beneficiaries.
    return defer(() => this.beneficiariesResponse.value$).pipe(map((list) => list?.filter(isActive) ?? []));
  }
  get purposeResponse() {
    return this.#common.purposesResponse;
  }
  get accountsResponse() {
    return this.#accounts.accountsResponse;
  }
  get activeAccounts(): Observable<Account[]> {
    return this.#accounts.activeAccounts;
  }
  get passiveAccounts(): Observable<Account[]> {
    return this.#accounts.passiveAccounts;
  }
  get privateLimitsByTypeResponse() {
    return this.#limits.privateLimitsByTypeResponse;
  }
  get ownLimitResponse() {
    return this.#limits.ownLimitResponse;
  }
  /** Asks for it, too. */
  get ownLimits() {
    // Runs each time the getter is read, so keep the result in a variable instead of reading it
    // repeatedly, as a template binding would.
    this.#limits.loadOwnLimit();
    return this.ownLimitResponse;
  }
  get getFormattedFeesLocal() {
    return this.#fees.formatedFeeLocal;
  }
  get getFormattedFeesIps() {
    return this.#fees.formatedFeeIps;
  }

  /** Answers the created transfer as the bank keeps it. Until then there is none to confirm. */
  initiateTransfer({ body }: Body<Transfer>): Observable<Transfer> {
    return this.transferTransactionFacade.createTransaction(body);
  }

  /** The one that was created last. */
  loadTransfer(): void {
    // The method returns nothing, so a failure can't reach the caller and is reported to the
    // ErrorHandler instead.
    const errors = this.injector.get(ErrorHandler);
    this.transferTransactionFacade.getTransactionResponse().subscribe({ error: (failure) => raise(failure, errors) });
  }

  /** Confirms or cancels, as the transfer's state says. */
  updateTransfer({ body }: Body<Transfer>): Observable<Transfer> {
    return execute(this.transferTransactionFacade, body);
  }

  /**
   * Goes to the same transaction facade as initiateTransfer and updateTransfer, so it doesn't
   * apply to a transfer made with postTransfer.
   */
  confirmOTPTransferTransaction(code: OneTimeCode): Observable<unknown> {
    return this.transferTransactionFacade.confirmOTPTransaction(code);
  }

  /** These four hold nothing and ask for no code: that is up to the screen. */
  postTransfer({ body }: Body<Transfer>): Observable<Transfer> {
    return this.#plain.create(body);
  }
  /**
   * The path isn't remembered: a transfer posted on ips needs ips again in patchTransferByPath.
   */
  postTransferByPath({ params, body }: Body<Transfer> & { readonly params: { readonly path: TransferPath } }): Observable<Transfer> {
    return this.#byPath[params.path].create(body);
  }
  /**
   * The state to move to is read from the body, so set it there before the call.
   */
  patchTransfer(body: Transfer): Observable<Transfer> {
    return this.#plain.change(body.state ?? '', body);
  }
  patchTransferByPath(body: Transfer, path: TransferPath): Observable<Transfer> {
    return this.#byPath[path].change(body.state ?? '', body);
  }

  postOwnTransfer({ body }: Body<OwnTransfer>): Observable<OwnTransfer> {
    return this.#own.create(body);
  }
  /** Sends the state alone, for the transfer that is given; without an id, for the held one. */
  confirmOwnTransfer(body: OwnTransfer): Observable<OwnTransfer> {
    // After postOwnTransfer a body with nothing but a state is enough, since undefined makes the
    // road use what it holds.
    return this.#own.change(body.state ?? '', body.id ? body : undefined);
  }

  /** Of the draft, if no other transfer is named. */
  downloadPdfFromTransfers(call?: { readonly params: { readonly id: string } }): Observable<Blob> {
    // An id in the call wins over the draft's.
    return this.#receipt(call?.params.id ?? this.transfer.id, (id) => this.#api.getPdfById({ params: { id } }));
  }
  downloadPdfFromIPSTransferPath(): Observable<Blob> {
    return this.#receipt(this.transfer.id, (id) => this.#api.getPdfByIdAndPath({ params: { id, path: 'ips' } }));
  }
  getOwnTransferPdf(): Observable<Blob> {
    // Reads the held own transfer at the time of the call, so there is no receipt before one is
    // held.
    return this.#receipt(this.ownTransferResponse.value?.id, (id) => this.#ownApi.getPdfById({ params: { id } }));
  }

  /** Purposes and active accounts, once both are there, and again with each change. */
  getInitialTransferData(): Observable<[PurposeCategory[] | null, Account[]]> {
    // Both loads start when the method is called, not on subscription; the combined stream only
    // listens to the results.
    this.#common.loadPurposes(this.purposesRequestFields);
    this.#accounts.loadAccounts();
    return combineLatest([this.purposeResponse.value$, this.activeAccounts]);
  }

  /**
   * Starts the load and returns the holder at once, so its value may still be the earlier one. The
   * loaders that follow work the same way.
   */
  loadAccounts() {
    this.#accounts.loadAccounts();
    return this.accountsResponse;
  }
  loadPrivateLimitsByType(call: Parameters<LimitsFacade['loadPrivateLimitsByType']>[0]) {
    this.#limits.loadPrivateLimitsByType(call);
    return this.privateLimitsByTypeResponse;
  }
  loadCurrencies(call?: Parameters<CurrenciesFacade['loadCurrencies']>[0]) {
    this.#currencies.loadCurrencies(call);
    return this.#currencies.currenciesResponse;
  }
  loadCountryCodeCurrencies(call: Parameters<CurrenciesFacade['loadCountryCode']>[0]) {
    this.#currencies.loadCountryCode(call);
    return this.#currencies.countryCodeResponse;
  }
  loadUserData() {
    this.#user.loadUserData();
    return this.#user.userDataResponse;
  }

  formatTransferResponse(transfer: Transfer): Transfer {
    return withDay(transfer);
  }

  override reset(): void {
    // Restores this facade's own state first, then turns to what lives outside it. Fees, limits
    // and currencies are not touched here.
    super.reset();
    this.#accounts.reset();
    this.resetResponses();
  }

  resetResponses(): void {
    // The first three holders belong to other facades, so this empties them for their other
    // readers too. The response of a held transfer isn't in the list and survives this call.
    for (const holder of [this.accountsResponse, this.beneficiariesResponse, this.purposeResponse, this.ownTransferResponse])
      holder.clear();
  }

  /**
   * Fixes the path in all three calls, so one road can't create a transfer on one rail and change
   * it on another.
   */
  #roadOn(path: TransferPath) {
    return new TransactionRoad<Transfer>({
      create: (body) => this.#api.postTransfersPrivateByPath({ params: { path }, body }),
      read: (id) => this.#api.getTransfersPrivateByIdAndPath({ params: { id, path } }),
      change: (id, body) => this.#api.patchTransfersPrivateByIdAndPath({ params: { id, path }, body }),
      hasHistory: true,
    });
  }

  /**
   * Without an id no request is made and the stream completes without a value, so callers must not
   * count on receiving one.
   */
  #receipt(id: string | undefined, get: (id: string) => Observable<Blob>): Observable<Blob> {
    return id ? this.request('pdfDataResponse', get(id)) : EMPTY;
  }
}
