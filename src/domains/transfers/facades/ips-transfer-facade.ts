/*
 * Takes an instant transfer from the check of a bank and an amount to a finished transaction, with
 * one state shared by the steps. The selected account and `ipsBankAmountForm` have to be set
 * first, since both the check and the fee request read them. The check's answer decides which
 * identifiers of a payee are offered, and starting it drops the old fee, so the fee is loaded
 * after it. `prepareForTransaction` then joins the details form and that fee into a new transfer,
 * but stores it nowhere. Posting and patching work on the transfer that `TransfersFacade` holds.
 * The customer's own limit is read and changed apart from all this.
 */
import { inject, Injectable } from '@angular/core';
import type { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import type { CodeTreeNode } from '@domains/common/models/code-tree';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { IPS_ALIAS_INQUIRY_TYPES, IPS_IBAN_INQUIRY_TYPE, SAR_CURRENCY } from '@framework/core/codes/constants';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { needs } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { withState } from '@framework/core/transactions/transaction-road';
import { map, type Observable, of, tap } from 'rxjs';
import { IpsPrivateApiCustom } from '../api/ips-private-custom';
import { IpsTransferPrivateApi } from '../api/ips-transfer-private';
import type { DatedFee } from '../models/fee';
import { type DescribeTheUserAndGlobalParamsIpsLimits, InquireLocalTransferType, type LocalTransferTypeRest } from '../models/ips-transfer';
import { Transfer } from '../models/transfers';
import { FeesFacade } from './fees-facade';
import { TransfersFacade } from './transfers-facade';

/** By what the payee of an instant transfer is found. */
export type InquiryKind = typeof IPS_IBAN_INQUIRY_TYPE | (typeof IPS_ALIAS_INQUIRY_TYPES)[number];

/**
 * One way to name the payee. `text` is `value` in lower case, and it is also the name of the field
 * in `IpsDetails` that holds the identifier. The type alone doesn't tie the two together, so build
 * options with `inquiryOptions`.
 */
export interface InquiryOption {
  /** The last part of its text's key. */
  readonly text: Lowercase<InquiryKind>;
  readonly value: InquiryKind;
}

export interface IpsBankAmount {
  readonly bankId?: string;
  readonly bankName?: string;
  readonly amount: Amount;
}

/** What stood in the form of an instant transfer. Only the chosen kind's identifier is filled, and the name only for an IBAN. */
export interface IpsDetails extends Readonly<Partial<Record<Lowercase<InquiryKind> | 'beneficiaryName', string | null>>> {
  readonly amount?: number;
  readonly beneficiaryBank?: KeyDescriptionResponse | null;
  readonly inquiryBeneficiary?: InquiryOption | null;
  readonly purpose?: CodeTreeNode | null;
}

/** `proxyEnabled` allows the IBAN, `sendoraEnabled` the aliases. */
export const inquiryOptions = ({ proxyEnabled, sendoraEnabled }: LocalTransferTypeRest): InquiryOption[] =>
  [...(proxyEnabled ? ([IPS_IBAN_INQUIRY_TYPE] as const) : []), ...(sendoraEnabled ? IPS_ALIAS_INQUIRY_TYPES : [])].map((value) => ({
    text: value.toLowerCase() as Lowercase<InquiryKind>,
    value,
  }));

class IpsTransferState {
  sarAccountsResponse = new CodeGetResponse<Account[]>();
  localTransferTypeAvailabilty = new CodeGetResponse<LocalTransferTypeRest>();
  maxLimitResponse = new CodeGetResponse<DescribeTheUserAndGlobalParamsIpsLimits>();
  /**
   * Undefined until the first check, and empty while a check runs or when its answer allows no
   * kind.
   */
  beneficiaryInquiryData: readonly InquiryOption[] | undefined = undefined;
  selectedAccount: Account | undefined = undefined;
  /** Of the bank and amount that were checked last. */
  fees: readonly DatedFee[] | undefined = undefined;
  /**
   * Replace this object on a change, don't edit it: `loadFees` tells an outdated answer by
   * comparing references.
   */
  ipsBankAmountForm: IpsBankAmount | undefined = undefined;
  ipsDetailsAllForm: IpsDetails | undefined = undefined;
}

/** Instant (IPS) transfers: whether a bank and an amount allow one, its fee, its transaction, and the customer's own limit. */
@Injectable({ providedIn: 'root' })
export class IpsTransferFacade extends facade('IpsTransferFacade', IpsTransferState) {
  readonly #api = inject(IpsTransferPrivateApi);
  readonly #accounts = inject(IpsPrivateApiCustom);
  readonly #fees = inject(FeesFacade);
  readonly #transfers = inject(TransfersFacade);
  readonly #user = inject(UserFacade);

  readonly loadMaxLimit = this.loads('maxLimitResponse', IpsTransferPrivateApi, (api) => api.getMaxLimit, CLEAR_ALL);
  /** For a page that doesn't show the limit, and so tells no failure. */
  readonly preloadMaxLimit = this.loads('maxLimitResponse', IpsTransferPrivateApi, (api) => api.getMaxLimit, {
    ...CLEAR_ALL,
    failure: 'stored',
  });
  /**
   * The second function reads the limits again and passes them on only if the stored limit is the
   * wanted one, otherwise undefined. Commas are removed because `Number('5,000.00')` is NaN, while
   * '5000.00' gives 5000 and so equals a wanted '5000'. The wanted value is converted as it is, so
   * it must come without commas. A limit missing from the answer becomes NaN, which equals
   * nothing, and counts as not changed.
   */
  readonly #changeLimit = lookedUpChange(
    (body: DescribeTheUserAndGlobalParamsIpsLimits) => this.#api.putMaxLimitUpdate({ body }),
    ({ ipsUserSelectedLimit: wanted }) =>
      this.#api
        .getMaxLimit()
        .pipe(map((limits) => (Number(limits.ipsUserSelectedLimit?.replaceAll(',', '')) === Number(wanted) ? limits : undefined))),
  );

  get userHasPermissions(): boolean {
    return this.#user.userHasAllRoles(['FUNC_SND_FTIPS']);
  }
  get sarAccountResponse() {
    return this.sarAccountsResponse;
  }
  /**
   * Depends on the availability check and not on `maxLimitResponse`: there must be an answer, and
   * it must offer at least one kind of identifier.
   */
  get isLimitAvailable(): boolean {
    return !!this.localTransferTypeAvailabilty.value && !!this.beneficiaryInquiryData?.length;
  }
  /**
   * The first entry stands for the whole list. It is undefined before `loadFees` has answered,
   * after a new check has begun, and when the list is empty.
   */
  get fee(): DatedFee | undefined {
    return this.fees?.[0];
  }

  putMaxLimitUpdate({ body }: { readonly body: DescribeTheUserAndGlobalParamsIpsLimits }) {
    return this.request('maxLimitResponse', this.#changeLimit(body));
  }

  loadActiveProxyInquirySarAccounts(): void {
    this.load('sarAccountsResponse', this.#accounts.getActiveProxyInquirySarAccounts(), { once: true });
  }

  /** For the selected account and `ipsBankAmountForm`. */
  loadAvailabilityIps(): Observable<LocalTransferTypeRest> {
    // Spreading an undefined form adds nothing, so without one the request carries the account
    // alone.
    return this.checkAvailability({ body: new InquireLocalTransferType({ accountFrom: this.selectedAccount, ...this.ipsBankAmountForm }) });
  }

  /** Forgets the answer, the options and the fee of the check before. */
  checkAvailability(call: Parameters<IpsTransferPrivateApi['getCheckAvailability']>[0]): Observable<LocalTransferTypeRest> {
    // Both are wiped when the method is called, not when the result is subscribed to. If the check
    // fails, no option or fee of another bank or amount is left to go on with.
    this.beneficiaryInquiryData = [];
    this.fees = undefined;
    return this.request('localTransferTypeAvailabilty', this.#api.getCheckAvailability(call).pipe(needs()), {
      clear: 'all',
      before: (answer) => this.setBeneficiaryInquiryData(answer),
    });
  }

  setBeneficiaryInquiryData(answer: LocalTransferTypeRest): void {
    this.beneficiaryInquiryData = inquiryOptions(answer);
  }

  /**
   * Without an account or a form it asks nothing, gives an empty list and leaves `fees` untouched.
   */
  loadFees(options?: { readonly silent: boolean }): Observable<DatedFee[]> {
    const { selectedAccount: account, ipsBankAmountForm: asked } = this;
    if (!account || !asked) return of([]);
    return this.#fees.postFeeIps(account, asked.amount, options).pipe(
      tap((fees) => {
        // If the amount goes from 100 to 200 while the fee for 100 is on its way, the form is a
        // new object by then and the late answer isn't stored. The subscriber still receives it.
        if (asked === this.ipsBankAmountForm) this.fees = fees;
      }),
    );
  }

  /**
   * Call it after `loadFees` has answered, or the four fee fields stay undefined. A missing
   * details form doesn't throw either, it just leaves its fields undefined.
   */
  prepareForTransaction(): Transfer {
    const { amount, beneficiaryBank, inquiryBeneficiary, beneficiaryName, iban, email, mobile, natid, purpose } =
      this.ipsDetailsAllForm ?? {};
    const kind = inquiryBeneficiary?.value;
    // The alias is the first filled one of email, mobile and natid, in lower case: 'Ann@Mail'
    // becomes 'ann@mail'. `||` also skips empty strings, whereas `??` on the IBAN and the name
    // replaces only null. For an IBAN no alias type is sent.
    return new Transfer({
      accountFrom: this.selectedAccount,
      alreadyExecuted: false,
      amount: new Amount({ value: amount, currency: SAR_CURRENCY }),
      beneficiary: {
        bankId: beneficiaryBank?.key,
        bankName: beneficiaryBank?.description,
        aliasReference: (email || mobile || natid || undefined)?.toLowerCase(),
        aliasType: kind === IPS_IBAN_INQUIRY_TYPE ? undefined : kind,
        iban: iban ?? undefined,
        name: beneficiaryName ?? undefined,
        type: 'IPS',
      },
      fee: this.fee?.type,
      feeAmount: this.fee?.fee,
      feeWithoutVAT: this.fee?.feeWithoutVAT,
      vatAmount: this.fee?.vat,
      purposeDescription: purpose?.description,
      purposeReason: purpose?.code,
      type: 'IPS',
    });
  }

  /** These three act on the transfer that `TransfersFacade` holds, and leave it to the screen to keep the answer. */
  postTransferPath(): Observable<Transfer> {
    return this.#transfers.postTransferByPath({ params: { path: 'proxy' }, body: this.#transfers.transfer });
  }
  /**
   * The default is read at each call, so it is the transfer held at that moment.
   */
  patchSuccessTransfer(transfer = this.#transfers.transfer): Observable<Transfer> {
    return this.#transfers.patchTransferByPath(withState(transfer, 'SUCCESS'), 'proxy');
  }
  patchCancelTransfer(transfer = this.#transfers.transfer): Observable<Transfer> {
    return this.#transfers.patchTransferByPath(withState(transfer, 'CANCELLED'), 'proxy');
  }

  /**
   * Takes the name of any state member but clears only response holders. For a plain one, such as
   * `fees`, it does nothing.
   */
  resetResponse(name: keyof IpsTransferState): void {
    const member = this.state[name];
    if (member instanceof CodeGetResponse) member.clear();
  }
}
