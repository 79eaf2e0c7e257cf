/*
 * Gives the payment screens one place to start loads, read the results and keep the user's choices
 * between steps. The holders of loaded data stay with BillsFacade, MoiFacade and AccountsFacade: a
 * getter here hands out the owner's holder itself, and a load method asks the owner to fill it.
 * The choices are kept in SadadFacadeState and are read straight from the facade. Since the facade
 * is provided in root, choices and loaded data outlive a screen until resetResponses or reset is
 * called.
 */
import { inject, Injectable } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account, AccountEnums } from '@domains/accounts/models/account';
import { ResourcesApi } from '@domains/identity/api/resources';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { UPDATE_BENEFICIARY_KEY } from '@framework/core/codes/constants';
import { facade } from '@framework/core/state/facade';
import { combineLatest, defer, map } from 'rxjs';
import type { BillsPrivateApiEnums } from '../api/bills-private';
import type {
  AddMobileToRecharge,
  BillerDTO,
  BillPayment,
  DeleteMobileToRecharge,
  MultiBillMobilityPayment,
} from '../models/bill-payments';
import type { BillDetail } from '../models/registered-bill';
import { BillsFacade } from './bills-facade';
import { MoiFacade } from './moi-facade';
import { allowing } from './paying-accounts';

/**
 * The names of the enum's members, not their values. It is needed in types alone, so the type-only
 * import above is enough.
 */
export type MobileOperator = keyof typeof BillsPrivateApiEnums.GetMobilityListTypeEnum;
type ByOperator = { readonly query: { readonly type: MobileOperator } };
/**
 * Derived from the signature of getBillsHistoryPdf, so the two cannot drift apart. NonNullable
 * removes the undefined of an optional argument, without which `query` could not be picked.
 */
type HistoryQuery = NonNullable<Parameters<BillsFacade['getBillsHistoryPdf']>[0]>['query'];
/**
 * Undefined is the value at the start, null the one that resetResponses writes. Readers have to
 * take both as no choice.
 */
type Chosen<T> = T | null | undefined;

/** What one step hands to the next. */
export class SadadFacadeState {
  /** Each with the amount to pay. */
  selectedBills: Chosen<BillDetail[]> = undefined;
  selectedAccount: Chosen<Account> = undefined;
  oneTimeBillDetail: Chosen<BillDetail> = undefined;
  oneTimeBillPayment: Chosen<BillPayment> = undefined;
  /** Of the last search in the history of bills. */
  pdfQueryParams: Chosen<HistoryQuery> = undefined;

  mobilityType: Chosen<MobileOperator> = undefined;
  billerInfoDto: Chosen<BillerDTO> = undefined;
  /** The ticked mobile numbers. */
  billSelecteds: Chosen<BillDetail[]> = undefined;
  /** The account that pays a recharge. */
  accountSelected: Chosen<Account> = undefined;
  mobilePaymentInfo: Chosen<MultiBillMobilityPayment> = undefined;
  addMobileToRechargeInfo: Chosen<AddMobileToRecharge> = undefined;
  mobileDeletionInfo: Chosen<DeleteMobileToRecharge> = undefined;
}

/** The one facade of the screens that pay bills, recharge mobiles and show the histories. It keeps their choices, and forwards the rest. */
@Injectable({ providedIn: 'root' })
export class SadadFacade extends facade('SadadFacade', SadadFacadeState) {
  /**
   * Field initialisers run from top to bottom, so these four must stay above the fields that read
   * them.
   */
  readonly #bills = inject(BillsFacade);
  readonly #moi = inject(MoiFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #users = inject(UserFacade);

  readonly activeAccounts = this.#accounts.activeAccounts;
  readonly activeHiddenAccountsResponse = this.#accounts.activeHiddenAccountsResponse;
  /**
   * With defer the getter runs at each subscription, not while this facade is being built. A null
   * or undefined list becomes [], so subscribers can use the result as an array without a check.
   */
  readonly passiveHiddenAccountsResponse = defer(() => this.hiddenAccountsResponse.value$).pipe(
    map((accounts) => accounts?.filter(({ status }) => status === AccountEnums.Status.PASSIVE) ?? []),
  );
  readonly activeHiddenAccountsWithSadadPayment = this.activeHiddenAccountsResponse.pipe(allowing('sadadPaymentAvailable'));
  /**
   * `allowing` calls filter on whatever arrives, so it relies on the fallback to [] above. An
   * account without `operations` is dropped, as its flag reads as undefined.
   */
  readonly passiveHiddenAccountsWithSadadPayment = this.passiveHiddenAccountsResponse.pipe(allowing('sadadPaymentAvailable'));

  readonly getLogo = this.passes(ResourcesApi, (api) => api.getBillerlogoByBillerIdAndServiceGroupId);
  /**
   * Copied without bind, like the three …PdfById members further down. A call through this facade
   * passes this facade as the receiver, so these must be members that do not depend on `this`
   * being BillsFacade.
   */
  readonly getBillerLogos = this.#bills.loadBillerLogos;
  /**
   * A method copied off its object loses its receiver; bind keeps BillsFacade as `this` when it is
   * called from here. The lookup happens once, at construction, so replacing the method on
   * BillsFacade later has no effect on this copy.
   */
  readonly loadBillsHistory = this.#bills.loadBillHistory.bind(this.#bills);
  readonly postNewOneTimePayment = this.#bills.postNewOneTimePayment.bind(this.#bills);
  readonly postAdditionaBillNumber = this.#bills.postAdditionaBillNumber.bind(this.#bills);
  readonly patchOneTimePayment = this.#bills.patchOneTimePayment.bind(this.#bills);
  readonly createMultipleBillPaymentTransaction = this.#bills.createMultipleBillPaymentTransaction.bind(this.#bills);
  readonly updateMultipleBillPaymentTransaction = this.#bills.updateMultipleBillPaymentTransaction.bind(this.#bills);
  readonly loadMultipleBillPaymentTransaction = this.#bills.loadMultipleBillPaymentTransaction.bind(this.#bills);
  readonly confirmOTPMultipleBillPaymentTransaction = this.#bills.confirmOTPMultipleBillPaymentTransaction.bind(this.#bills);
  readonly postMobilityRecharge = this.#bills.postMobilityRecharge.bind(this.#bills);
  readonly patchMobilityRechargeById = this.#bills.patchMobilityRechargeById.bind(this.#bills);
  readonly postMobilityDelete = this.#bills.postMobilityDelete.bind(this.#bills);
  readonly patchMobilityDeleteById = this.#bills.patchMobilityDeleteById.bind(this.#bills);
  readonly postMobilityAdd = this.#bills.postMobilityAdd.bind(this.#bills);
  readonly getMobilityRechargePdfById = this.#bills.getMobilityRechargePdfById;
  readonly getMobilityDeletePdfById = this.#bills.getMobilityDeletePdfById;
  readonly getMobilityAddPdfById = this.#bills.getMobilityAddPdfById;
  readonly loadPaymentHistory = this.#moi.loadPaymentHistory.bind(this.#moi);
  readonly loadRefundHistory = this.#moi.loadRefundHistory.bind(this.#moi);
  readonly paginationNextPage = this.#moi.nextPage.bind(this.#moi);

  /**
   * The getters ask the owning facade at every access and keep no copy, so a clear done here
   * empties the very holder that other users of that facade read.
   */
  get billsResponse() {
    return this.#bills.billsResponse;
  }
  get billersResponse() {
    return this.#bills.billersResponse;
  }
  get billersGroupResponse() {
    return this.#bills.billersGroupResponse;
  }
  get multipleBillPaymentTransactionResponse() {
    return this.#bills.multipleBillPaymentTransactionResponse;
  }
  get mobilityListResponse() {
    return this.#bills.mobilityListResponse;
  }
  get mobilityListInfoResponse() {
    return this.#bills.mobilityListInfoResponse;
  }
  get mobilityAmountsResponse() {
    return this.#bills.mobilityAmountsResponse;
  }
  get mobilityLebaraAmountsResponse() {
    return this.#bills.mobilityLebaraAmountsResponse;
  }
  get multiBillMobilityPaymentResponse() {
    return this.#bills.multiBillMobilityPaymentResponse;
  }
  get mobilityAddResponse() {
    return this.#bills.mobilityAddResponse;
  }
  get mobilityDeleteResponse() {
    return this.#bills.mobilityDeleteResponse;
  }
  get paymentConfigResponse() {
    return this.#moi.paymentConfigResponse;
  }
  get refundConfigResponse() {
    return this.#moi.refundConfigResponse;
  }
  get paymentHistoryResponse() {
    return this.#moi.paymentHistoryResponse;
  }
  get refundHistoryResponse() {
    return this.#moi.refundHistoryResponse;
  }
  get billHistoryresponse() {
    return this.#bills.billHistoryResponse;
  }
  get hiddenAccountsResponse() {
    return this.#accounts.hiddenAccountsResponse;
  }

  // These choices are also read as `…Response`, though they are no holders.

  get mobilityTypeResponse() {
    return this.mobilityType;
  }
  get billerInfoDtoResponse() {
    return this.billerInfoDto;
  }
  get billSelectedsResponse() {
    return this.billSelecteds;
  }
  get accountSelectedResponse() {
    return this.accountSelected;
  }
  get mobilePaymentInfoResponse() {
    return this.mobilePaymentInfo;
  }
  get addMobileToRechargeInfoResponse() {
    return this.addMobileToRechargeInfo;
  }
  get mobileDeletionInfoResponse() {
    return this.mobileDeletionInfo;
  }

  /** The selected bills whose biller asks for new details. */
  get beneficiariesToUpdate(): BillDetail[] {
    return this.selectedBills?.filter(({ displayLabel }) => displayLabel === UPDATE_BENEFICIARY_KEY) ?? [];
  }
  get hasToUpdateBeneficiary(): boolean {
    return this.beneficiariesToUpdate.length > 0;
  }
  /** Null when there are several. */
  get beneficiaryToUpdate(): BillDetail | null | undefined {
    // Two matching bills give null, one gives that bill, and none gives undefined, because
    // bills[0] of an empty array is undefined. With two, hasToUpdateBeneficiary is still true, so
    // a null here does not mean that there is nothing to update.
    const bills = this.beneficiariesToUpdate;
    return bills.length > 1 ? null : bills[0];
  }

  /**
   * Both loads start at the call, not at the subscription, so subscribing twice does not load
   * twice. combineLatest stays silent until both sources have emitted, then emits again when
   * either changes. The second item holds the active hidden accounts, not all the hidden ones.
   */
  getInitialSadadPayments(...call: Parameters<BillsFacade['loadBills']>) {
    this.#bills.loadBills(...call);
    this.#accounts.loadHiddenAccounts();
    return combineLatest([this.billsResponse.value$, this.activeHiddenAccountsResponse]);
  }

  /**
   * Starts four loads at once. Callers take the result apart by position: billers, groups, payment
   * config, refund config, so the order of the array is part of the contract.
   */
  getInitialPaymentHistoryData() {
    const [billers, groups] = [this.getBillers(), this.getBillersGroups()];
    this.#moi.loadPaymentConfig();
    this.#moi.loadRefundConfig();
    return combineLatest([billers.value$, groups.value$, this.paymentConfigResponse.value$, this.refundConfigResponse.value$]);
  }

  // Each of these starts a load, and answers the holder that it fills.

  getBillers() {
    this.#bills.loadBillers();
    return this.billersResponse;
  }
  getBillersGroups() {
    this.#bills.loadBillersGroup();
    return this.billersGroupResponse;
  }
  /** What the holder has may be another operator's, so it goes first. The same for the info. */
  loadMobilityList(call: ByOperator) {
    this.mobilityListResponse.clear();
    this.#bills.loadMobilityList(call);
    return this.mobilityListResponse;
  }
  loadMobilityInfo(call: ByOperator) {
    this.mobilityListInfoResponse.clear();
    this.#bills.loadMobilityInfo(call);
    return this.mobilityListInfoResponse;
  }
  /**
   * Takes no operator, and does not clear the holder before the load as the two methods above do.
   */
  loadMobilityAmounts() {
    this.#bills.loadMobilityAmounts();
    return this.mobilityAmountsResponse;
  }
  loadMobilityLebaraAmounts() {
    this.#bills.loadMobilityLebaraAmounts();
    return this.mobilityLebaraAmountsResponse;
  }
  /**
   * The holder returned here, like that of loadUserData, is not in the list that resetResponses
   * clears.
   */
  loadAccounts() {
    this.#accounts.loadAccounts();
    return this.#accounts.accountsResponse;
  }
  loadUserData() {
    this.#users.loadUserData();
    return this.#users.userDataResponse;
  }

  /**
   * Wraps the body itself, so callers pass the bare record, whereas the bound methods above take
   * the arguments of BillsFacade unchanged.
   */
  patchMobilityAddById(body: AddMobileToRecharge) {
    return this.#bills.patchMobilityAddById({ body });
  }

  /** Also empties what it hands out of the other facades, so that nothing of an earlier visit shows. */
  resetResponses(): void {
    // A new getter for a holder of BillsFacade or AccountsFacade has to be added to this list too,
    // or its data stays after a reset. The four holders of MoiFacade are left out because that
    // facade is asked to reset itself below.
    const holders = [
      this.billsResponse,
      this.billersResponse,
      this.billersGroupResponse,
      this.multipleBillPaymentTransactionResponse,
      this.mobilityListResponse,
      this.mobilityListInfoResponse,
      this.mobilityAmountsResponse,
      this.mobilityLebaraAmountsResponse,
      this.multiBillMobilityPaymentResponse,
      this.mobilityAddResponse,
      this.mobilityDeleteResponse,
      this.billHistoryresponse,
      this.hiddenAccountsResponse,
    ];
    for (const holder of holders) holder.clear();
    this.#moi.resetResponses();
    // Object.keys finds just the properties that exist on the object. The explicit `= undefined`
    // in SadadFacadeState creates each field from the start, so a new choice needs an initialiser
    // as well to be covered here.
    for (const choice of Object.keys(this.state) as (keyof SadadFacadeState)[]) this.state[choice] = null;
  }

  override reset(): void {
    // The base class knows nothing of the other facades' holders, so they are emptied here before
    // its own reset runs.
    this.resetResponses();
    super.reset();
  }
}
