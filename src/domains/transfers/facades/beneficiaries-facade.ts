/*
 * Keeps the bank's answers about beneficiaries in the holders of a state class and offers the
 * calls that fill them. Adding and deleting each run on a TransactionRoad, which creates a
 * transaction, reads it again and ends it. A subject shared by all facades ties their lists
 * together: a confirmed add or delete, an activation call or a rename fires it, and each facade
 * then empties its own list. Nothing is fetched at that moment, so a screen has to load the list
 * again. The abstract class carries the logic, and concrete facades extend it.
 */
import { inject, Injectable, InjectionToken } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import type { AccountBankInfo } from '@domains/accounts/models/account-details';
import { UserFacade } from '@domains/identity/facades/user-facade';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { facade } from '@framework/core/state/facade';
import { unexpected } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { choices } from '@framework/models/model';
import { filter, finalize, map, type Observable, Subject, tap } from 'rxjs';
import { BeneficiariesPrivateApi, GetBeneficiariesPrivateByTypeTypeEnum } from '../api/beneficiaries-private';
import type { Beneficiary } from '../models/beneficiary';
import {
  type ActivationCallbackTransRequest,
  type BeneficiaryAddCmd,
  type BeneficiaryBankDetails,
  BeneficiaryListOperationRequest,
  BeneficiaryUpdateNickNameRequest,
  type CustomerAddressType,
} from '../models/beneficiary-requests';

/**
 * One of the names that the API accepts as the `type` in its path, derived from the enum so that
 * both stay in step.
 */
export type BeneficiaryListType = keyof typeof GetBeneficiariesPrivateByTypeTypeEnum;

/** Which receipt is in hand. */
export const BeneficiaryPdfAction = choices(['ADD', 'DELETE']);

/** What stood in a form for a new beneficiary. */
export interface BeneficiaryFormData {
  readonly accountNumber: string;
  readonly shortName?: string | null;
  /**
   * Further fields of the form are carried along unread, since saving spreads the whole object.
   */
  readonly [field: string]: unknown;
}

const { BANK, INTERNATIONAL, LOCAL, SENDORA } = GetBeneficiariesPrivateByTypeTypeEnum;
/**
 * Typed as unknown so that `includes` accepts whatever stands in a beneficiary's type, also a
 * value outside the enum.
 */
const CAN_BE_RENAMED: readonly unknown[] = [BANK, INTERNATIONAL, LOCAL, SENDORA];
/** Country, check digits and bank stand before the account's number in an IBAN. */
const BEFORE_NUMBER = 10;

/** Each facade holds a list of its own, and a change made through one of them outdates those of the others too. */
const LISTS_OUTDATED = new InjectionToken('LISTS_OUTDATED', { factory: () => new Subject<void>() });

class BeneficiariesState {
  /**
   * Holds one list at a time: loading another type puts it into the same holder.
   */
  beneficiariesResponse = new CodeGetResponse<Beneficiary[]>();
  beneficaryAddResponse = new CodeGetResponse<BeneficiaryAddCmd>();
  beneficaryDeleteResponse = new CodeGetResponse<BeneficiaryListOperationRequest>();
  /** About the remitter. */
  customerAddressTypeResponse = new CodeGetResponse<CustomerAddressType>();
  beneficiaryBankDetailsResponse = new CodeGetResponse<BeneficiaryBankDetails[]>();
  postBankInfoResponse = new CodeGetResponse<AccountBankInfo>();
  pdfDataResponse = new CodeGetResponse<Blob>();
  ipsBanksResponse = new CodeGetResponse<KeyDescriptionResponse[]>();

  /**
   * From here on the members are plain notes about what the customer is doing, not answers of the
   * bank, and `resetResponses` leaves them alone.
   */
  isAddingBeneficiaryFromTransfer = false;
  selectedBeneficiary: Beneficiary | undefined = undefined;
  /** The one that the next delete is about. */
  selectedBeneficiaryId: number | undefined = undefined;
  /** The list from which the beneficiary was chosen. */
  selectedEnum: BeneficiaryListType | undefined = undefined;
  pdfAction: keyof typeof BeneficiaryPdfAction | undefined = undefined;
  savedKVBDataFromLocal?: BeneficiaryFormData | null;
}

/** To whom the customer can send money: lists, adding, deleting, renaming, activating. */
export abstract class Beneficiaries extends facade('BeneficiariesFacade', BeneficiariesState) {
  protected readonly api = inject(BeneficiariesPrivateApi);
  readonly #accounts = inject(AccountsFacade);
  readonly #user = inject(UserFacade);
  readonly #outdated = inject(LISTS_OUTDATED);

  protected readonly adding = new TransactionRoad<BeneficiaryAddCmd>({
    // A function, so that the holder is looked up when the road needs it and not while this field
    // is being initialised.
    holder: () => this.beneficaryAddResponse,
    create: (body) => this.api.postAdd({ body }),
    read: (id) => this.api.getAddById({ params: { id } }),
    change: (id, body) => this.api.patchAddById({ params: { id }, body }),
    // Goes through the shared subject, so the other facades drop their lists too, not just the one
    // in use.
    confirmed: () => this.#outdated.next(),
    // The form is filled again from what was created.
    keepsOnCancel: true,
  });
  protected readonly deleting = new TransactionRoad<BeneficiaryListOperationRequest>({
    holder: () => this.beneficaryDeleteResponse,
    create: (body) => this.api.postDelete({ body }),
    read: (id) => this.api.getDeleteById({ params: { id } }),
    change: (id, body) => {
      // A deletion's confirmation or cancellation goes out with this flag false, whatever the
      // record said. It is set on the passed object itself.
      body.alreadyExecuted = false;
      return this.api.patchDeleteById({ params: { id }, body });
    },
    confirmed: () => this.#outdated.next(),
  });

  readonly getIpsBanks = this.loads('ipsBanksResponse', BeneficiariesPrivateApi, (api) => api.getIpsBanks);
  readonly loadBeneficiaryMatchingbanks = this.requests(
    'beneficiaryBankDetailsResponse',
    BeneficiariesPrivateApi,
    (api) => api.getMatchingBanks,
  );
  readonly loadBeneficiaryRemitterData = this.requests(
    'customerAddressTypeResponse',
    BeneficiariesPrivateApi,
    (api) => api.getRemitterData,
  );
  readonly getAddPdfById = this.requests('pdfDataResponse', BeneficiariesPrivateApi, (api) => api.getAddPdfById);
  readonly getBenefiaciaryContries = this.passes(BeneficiariesPrivateApi, (api) => api.getCountries);
  readonly getBeneficiaryCurrencies = this.passes(BeneficiariesPrivateApi, (api) => api.getBeneficiaryCurrenciesByIsoCountryCode);

  /**
   * The first function sends the rename, the second tells from a freshly read list whether it took
   * place. After a rename of 7 to 'Mum', an entry with id 7 and nickName 'Mum' gives the body
   * back, while a list without such an entry gives undefined. If no list was chosen, the BANK list
   * is searched.
   */
  readonly #rename = lookedUpChange(
    (body: BeneficiaryUpdateNickNameRequest) => this.api.postUpdateNicknameUpdatePost({ body }),
    (body) =>
      this.getBeneficiariesByType(this.selectedEnum ?? BANK).pipe(
        map((all) => (all.some(({ id, nickName }) => id === body.beneficiaryIndex && nickName === body.newNickName) ? body : undefined)),
      ),
  );

  constructor(name?: string) {
    super(name);
    // There is no unsubscribing, so a facade goes on listening as long as the subject lives. That
    // suits facades provided in root, which exist once.
    this.#outdated.subscribe(() => this.beneficiariesResponse.clear());
  }

  /** Kept while the customer goes on to add somebody of this bank, whose account has a number in place of the IBAN. */
  get savedKVBDataFromLocal(): BeneficiaryFormData | null | undefined {
    return this.state.savedKVBDataFromLocal;
  }
  /**
   * What is read back differs from what was assigned. The account number becomes the one found by
   * the bank lookup or, if there is none, the IBAN without its first 10 characters, so 24
   * characters leave the last 14. Spaces would be counted too. Null and undefined are stored as
   * they are, which drops the saved data.
   */
  set savedKVBDataFromLocal(data: BeneficiaryFormData | null | undefined) {
    this.state.savedKVBDataFromLocal = data && {
      ...data,
      accountNumber: this.postBankInfoResponse.value?.accountNumber || data.accountNumber.slice(BEFORE_NUMBER),
    };
  }

  getBeneficiariesByType(type: BeneficiaryListType, activeOnly = false, cacheable?: boolean): Observable<Beneficiary[]> {
    // Happens when the method is called, not when its result is subscribed to. An earlier error
    // disappears even though this method doesn't store the list itself.
    this.beneficiariesResponse.clearError();
    // `cacheable` enters the query only if the caller gave it: false is sent, whereas undefined
    // leaves the key out, because spreading false adds nothing.
    return this.api
      .getBeneficiariesPrivateByType({ params: { type }, query: { ...(cacheable !== undefined && { cacheable }) } })
      .pipe(map((list) => (activeOnly ? list.filter(isActive) : list)));
  }

  /**
   * Doesn't ask for `once`, unlike `loadList` of the facades for a single kind.
   */
  loadBeneficiariesByType(type: BeneficiaryListType, activeOnly?: boolean): void {
    this.load('beneficiariesResponse', this.getBeneficiariesByType(type, activeOnly));
  }

  /**
   * The lists stay as they are at this point. They are emptied when the created transaction is
   * confirmed.
   */
  postAddBeneficiary({ body }: { readonly body: BeneficiaryAddCmd }): Observable<BeneficiaryAddCmd> {
    return this.adding.create(body);
  }
  /** Confirms or cancels, as the record's state says. */
  patchAddBeneficiary(record: BeneficiaryAddCmd): Observable<BeneficiaryAddCmd> {
    return this.adding.change(record.state ?? '', record);
  }
  getAddBeneficiaryById({ params }: { readonly params: { readonly id: string } }): Observable<BeneficiaryAddCmd> {
    // A read that finds no record emits nothing, so subscribers needn't handle an empty value but
    // may see a bare completion.
    return this.adding.read(params.id).pipe(filter(Boolean));
  }

  /** The call may activate the beneficiary also when its answer is lost or isn't waited for. */
  postActivationCallback(call: { readonly body: ActivationCallbackTransRequest }): Observable<ActivationCallbackTransRequest> {
    // `finalize` runs on completion, on an error and on unsubscribing, whereas a `tap` on the
    // value would miss the last two.
    return this.api.postActivationCallback(call).pipe(finalize(() => this.#outdated.next()));
  }

  postDeleteBeneficiary({ body }: { readonly body: BeneficiaryListOperationRequest }): Observable<BeneficiaryListOperationRequest> {
    return this.deleting.create(body);
  }
  patchDeleteBeneficiary(record: BeneficiaryListOperationRequest): Observable<BeneficiaryListOperationRequest> {
    // A record that says nothing but its state is about the held transaction.
    const id = record.id ?? this.beneficaryDeleteResponse.value?.id;
    // The id is placed after the spread so that it wins. With transaction '12' held, a record that
    // says just CANCELLED is sent as a cancellation of '12'. A new object is built, so the
    // caller's record stays unchanged.
    return this.deleting.change(record.state ?? '', new BeneficiaryListOperationRequest({ ...record.json(), id }));
  }
  getDeleteBeneficiaryById({ params }: { readonly params: { readonly id: string } }): void {
    // The result is not returned. It arrives in `beneficaryDeleteResponse`, the holder of this
    // road.
    this.deleting.load(params.id);
  }

  /** The chosen beneficiary gets a short name, without a confirmation. */
  postUpdateBeneficiaryNickname(newNickName: string): Observable<BeneficiaryUpdateNickNameRequest> {
    const body = new BeneficiaryUpdateNickNameRequest({
      alreadyExecuted: false,
      beneficiaryIndex: this.selectedBeneficiary?.id,
      beneficiaryType: this.selectBeneficiaryType(),
      newNickName,
    });
    return this.#rename(body).pipe(
      tap((answer) => {
        // A failed rename can come as an ordinary answer. Throwing inside `tap` turns it into an
        // error for the subscriber and skips the signal below, so the lists are kept.
        if (answer?.state === 'FAILED') throw unexpected();
        this.#outdated.next();
      }),
    );
  }

  /**
   * Gives undefined if nobody is chosen or if the type is not among those that can be renamed. The
   * rename request then carries no type.
   */
  selectBeneficiaryType(): string | undefined {
    const type = this.selectedBeneficiary?.type;
    return CAN_BE_RENAMED.includes(type) ? type : undefined;
  }

  /**
   * The answer is kept here as well as returned, because the setter of `savedKVBDataFromLocal`
   * takes the account number from it. The lookup therefore has to come before the saving.
   */
  postBankInfo(call: Parameters<AccountsFacade['postBankInfo']>[0]): Observable<AccountBankInfo> {
    return this.request('postBankInfoResponse', this.#accounts.postBankInfo(call));
  }

  loadUser() {
    // Starts the loading and returns the holder at once, so the data may arrive in it later.
    this.#user.loadUserData();
    return this.#user.userDataResponse;
  }

  /**
   * Clears the add and the list. A held deletion, a receipt and the chosen beneficiary remain.
   */
  resetResponses(): void {
    this.beneficaryAddResponse.clear();
    this.beneficiariesResponse.clear();
  }
}

/**
 * The comparison is exact, so a beneficiary without a status counts as not active.
 */
export const isActive = ({ status }: Beneficiary) => status === 'ACTIVE';

/** Beneficiaries of whichever kind a screen asks for. */
@Injectable({ providedIn: 'root' })
export class BeneficiariesFacade extends Beneficiaries {
  constructor() {
    super();
  }
}
