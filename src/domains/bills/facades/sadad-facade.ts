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

export type MobileOperator = keyof typeof BillsPrivateApiEnums.GetMobilityListTypeEnum;
type ByOperator = { readonly query: { readonly type: MobileOperator } };
type HistoryQuery = NonNullable<Parameters<BillsFacade['getBillsHistoryPdf']>[0]>['query'];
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

/** Holders of `BillsFacade`, handed out under their own names. */
const BILLS_HOLDERS = [
  'billsResponse',
  'billersResponse',
  'billersGroupResponse',
  'multipleBillPaymentTransactionResponse',
  'mobilityListResponse',
  'mobilityListInfoResponse',
  'mobilityAmountsResponse',
  'mobilityLebaraAmountsResponse',
  'multiBillMobilityPaymentResponse',
  'mobilityAddResponse',
  'mobilityDeleteResponse',
] as const;
const BILLS_CALLS = [
  'postNewOneTimePayment',
  'postAdditionaBillNumber',
  'patchOneTimePayment',
  'createMultipleBillPaymentTransaction',
  'updateMultipleBillPaymentTransaction',
  'loadMultipleBillPaymentTransaction',
  'confirmOTPMultipleBillPaymentTransaction',
  'postMobilityRecharge',
  'patchMobilityRechargeById',
  'postMobilityDelete',
  'patchMobilityDeleteById',
  'postMobilityAdd',
  'getMobilityRechargePdfById',
  'getMobilityDeletePdfById',
  'getMobilityAddPdfById',
] as const;
const MOI_MEMBERS = [
  'paymentConfigResponse',
  'refundConfigResponse',
  'paymentHistoryResponse',
  'refundHistoryResponse',
  'loadPaymentHistory',
  'loadRefundHistory',
] as const;
/** Choices that are also read as `…Response`, though they are no holders. */
const RECHARGE_CHOICES = [
  'mobilityType',
  'billerInfoDto',
  'billSelecteds',
  'accountSelected',
  'mobilePaymentInfo',
  'addMobileToRechargeInfo',
  'mobileDeletionInfo',
] as const;

type Forwarded = Pick<BillsFacade, (typeof BILLS_HOLDERS | typeof BILLS_CALLS)[number]> &
  Pick<MoiFacade, (typeof MOI_MEMBERS)[number]> & {
    readonly [K in (typeof RECHARGE_CHOICES)[number] as `${K}Response`]: SadadFacadeState[K];
  };

const Base = facade('SadadFacade', SadadFacadeState);

/** Shows the members that the lists above name. Each is looked up when it is read: its owner's `reset` makes new holders. */
const Forwarding = class extends Base {
  constructor() {
    super();
    const forward = <Owner>(owner: Owner, names: readonly (keyof Owner & string)[], suffix = '') => {
      for (const name of names) {
        const get = (): unknown => (typeof owner[name] === 'function' ? owner[name].bind(owner) : owner[name]);
        Object.defineProperty(this, name + suffix, { get });
      }
    };
    forward(inject(BillsFacade), [...BILLS_HOLDERS, ...BILLS_CALLS]);
    forward(inject(MoiFacade), MOI_MEMBERS);
    forward<SadadFacadeState>(this, RECHARGE_CHOICES, 'Response');
  }
} as unknown as new () => InstanceType<typeof Base> & Forwarded;

/** The one facade of the screens that pay bills, recharge mobiles and show the histories. It keeps their choices, and forwards the rest. */
@Injectable({ providedIn: 'root' })
export class SadadFacade extends Forwarding {
  readonly #bills = inject(BillsFacade);
  readonly #moi = inject(MoiFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #users = inject(UserFacade);

  readonly activeAccounts = this.#accounts.activeAccounts;
  readonly activeHiddenAccountsResponse = this.#accounts.activeHiddenAccountsResponse;
  readonly passiveHiddenAccountsResponse = defer(() => this.hiddenAccountsResponse.value$).pipe(
    map((accounts) => accounts?.filter(({ status }) => status === AccountEnums.Status.PASSIVE) ?? []),
  );
  readonly activeHiddenAccountsWithSadadPayment = this.activeHiddenAccountsResponse.pipe(allowing('sadadPaymentAvailable'));
  readonly passiveHiddenAccountsWithSadadPayment = this.passiveHiddenAccountsResponse.pipe(allowing('sadadPaymentAvailable'));

  readonly getLogo = this.passes(ResourcesApi, (api) => api.getBillerlogoByBillerIdAndServiceGroupId);
  readonly getBillerLogos = this.#bills.loadBillerLogos;
  readonly loadBillsHistory = this.#bills.loadBillHistory.bind(this.#bills);
  readonly paginationNextPage = this.#moi.nextPage.bind(this.#moi);

  get billHistoryresponse() {
    return this.#bills.billHistoryResponse;
  }
  get hiddenAccountsResponse() {
    return this.#accounts.hiddenAccountsResponse;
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
    const bills = this.beneficiariesToUpdate;
    return bills.length > 1 ? null : bills[0];
  }

  getInitialSadadPayments(...call: Parameters<BillsFacade['loadBills']>) {
    this.#bills.loadBills(...call);
    this.#accounts.loadHiddenAccounts();
    return combineLatest([this.billsResponse.value$, this.activeHiddenAccountsResponse]);
  }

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
  loadMobilityAmounts() {
    this.#bills.loadMobilityAmounts();
    return this.mobilityAmountsResponse;
  }
  loadMobilityLebaraAmounts() {
    this.#bills.loadMobilityLebaraAmounts();
    return this.mobilityLebaraAmountsResponse;
  }
  loadAccounts() {
    this.#accounts.loadAccounts();
    return this.#accounts.accountsResponse;
  }
  loadUserData() {
    this.#users.loadUserData();
    return this.#users.userDataResponse;
  }

  patchMobilityAddById(body: AddMobileToRecharge) {
    return this.#bills.patchMobilityAddById({ body });
  }

  /** Also empties what it hands out of the other facades, so that nothing of an earlier visit shows. */
  resetResponses(): void {
    for (const holder of [...BILLS_HOLDERS.map((name) => this[name]), this.billHistoryresponse, this.hiddenAccountsResponse])
      holder.clear();
    this.#moi.resetResponses();
    for (const choice of Object.keys(this.state) as (keyof SadadFacadeState)[]) this.state[choice] = null;
  }

  override reset(): void {
    this.resetResponses();
    super.reset();
  }
}
