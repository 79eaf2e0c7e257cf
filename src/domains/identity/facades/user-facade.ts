/*
 * Holds the signed-in user and answers questions about roles, and loads or changes the profile,
 * address, statement and SMS settings. Most answers land in a holder of UserState, which screens
 * follow, while some calls hand their answer straight to the caller. The user is kept twice: in
 * userDataResponse for subscribers, and in a signal from which the roles are read. loadUserData
 * fills the signal first, so that role checks already work when the holder emits. A reset empties
 * both, so nothing of one customer is left for the next.
 */
import { inject, Injectable, signal } from '@angular/core';
import { execute } from '@domains/common/facades/execute';
import { MonthlyStatementsTransactionEndpoints, SmsNotificationTransactionEndpoints } from '@domains/settings/api/transaction-endpoints';
import { UsersPrivateApi } from '@domains/settings/api/users-private';
import { UsersV2PrivateApi } from '@domains/settings/api/users-v2-private';
import {
  type AddressVerificationSettings,
  type BooleanAndMessageResponse,
  type ChangeMonthlyStatementPreference,
  type CurrentAccountAndCreditCardNotificationStatus,
  type Information,
  type KycIdInformation,
  type LanguageDetailsRest,
  type NationalAddressODS,
  type SMSNotificationActivationUpdate,
  type SMSNotificationsContactDetails,
  type StatementSettings,
  type UpdateMyInformation,
} from '@domains/settings/models/user-settings';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { saysAnything } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionFacade } from '@framework/core/transactions/transaction';
import { DATE_FORMAT, DATE_TIME_FORMAT, formatDate } from '@framework/core/util/dates';
import { copyOf } from '@framework/models/copy-of';
import { combineLatest, map, type Observable, tap } from 'rxjs';
import { UsersPublicApi } from '../api/users-public';
import type { MenuItem } from '../models/menu-item';
import { Username } from '../models/public-user';
import type { RoleCode } from '../models/role-code';
import type { User } from '../models/user';
import type { UserDetails } from '../models/user-details';

/** The identity documents of Saudi nationals. */
export const IdTypeCode = { TYPE01: '01', TYPE41: '41' } as const;
/**
 * Typed as unknown so that includes() accepts whatever idType holds, undefined too.
 */
const SAUDI: readonly unknown[] = Object.values(IdTypeCode);

/**
 * The loading methods below name these fields as strings, so a field and its uses must be renamed
 * together. A holder used by several methods shows the answer of whichever wrote last.
 */
class UserState {
  userDataResponse = new CodeGetResponse<User>();
  userInformationResponse = new CodeGetResponse<Information>();
  postUserInformationUpdateResponse = new CodeGetResponse<UpdateMyInformation>();
  ableToUpdateMyInfoResponse = new CodeGetResponse<BooleanAndMessageResponse>();
  checkProfileUpdatableResponse = new CodeGetResponse<BooleanAndMessageResponse>();
  userInformationUpdateResponse = new CodeGetResponse<UpdateMyInformation>();
  languagesResponse = new CodeGetResponse<LanguageDetailsRest[]>();
  userDetailsResponse = new CodeGetResponse<UserDetails>();
  kycidInformationResponse = new CodeGetResponse<KycIdInformation>();
  nationalAddressODSResponse = new CodeGetResponse<NationalAddressODS>();
  isFreeUserResponse = new CodeGetResponse<unknown>();
  statementTypesResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  statementSettingsResponse = new CodeGetResponse<StatementSettings>();
  changeMonthlyStatementPreferenceResponse = new CodeGetResponse<ChangeMonthlyStatementPreference>();
  addressVerificationResponse = new CodeGetResponse<AddressVerificationSettings>();
  smsContactsResponse = new CodeGetResponse<SMSNotificationsContactDetails>();
  notificationActivationUpdateCheckServiceNotificationStatusResponse = new CodeGetResponse<unknown>();
  smsNotificationActivationUpdateEnableOrDisableResponse = new CodeGetResponse<SMSNotificationActivationUpdate>();
  smsCurrentAccountsAndCreditCardsResponse = new CodeGetResponse<CurrentAccountAndCreditCardNotificationStatus>();
  nationalAddressPdfResponse = new CodeGetResponse<Blob>();
  /**
   * A plain value and no holder, so resetResponses() passes it by. getUserInformationUpdate()
   * takes its id from here.
   */
  updatedInfo?: UpdateMyInformation;
}

/** Rewrites the dates that are there. */
function formatDates<K extends string>(record: { [N in K]?: string } | undefined, ...names: K[]): void {
  // Changes the record in place. A missing record, and a date that is missing or empty, are left
  // as they are.
  for (const name of names) if (record?.[name]) record[name] = formatDate(record[name], DATE_FORMAT);
}

/** Who is signed in, what this customer may do, and the customer's profile and preferences. */
@Injectable({ providedIn: 'root' })
export class UserFacade extends facade('UserFacade', UserState) {
  readonly #api = inject(UsersPrivateApi);
  readonly #publicApi = inject(UsersPublicApi);
  /**
   * Lives outside UserState, so that the last user survives while userDataResponse is cleared for
   * a reload. reset() has to empty it separately.
   */
  readonly #userInfo = signal<User | undefined>(undefined);

  /**
   * Creating, loading and updating the preference all go through this one instance.
   */
  readonly changeMonthlyStatementPreferenceFacade = new TransactionFacade(inject(MonthlyStatementsTransactionEndpoints));
  readonly smsNotificationActivationUpdateEnableOrDisableFacade = new TransactionFacade(inject(SmsNotificationTransactionEndpoints));

  readonly loadUserInformation = this.loads('userInformationResponse', UsersPrivateApi, (api) => api.getInformation, {
    clear: 'all',
    // Rewrites the answer itself, so whoever reads the holder gets dates as display text and must
    // not parse them as the server's format.
    before: ({ myInformation, professionalSettings }) => {
      formatDates(myInformation, 'dateOfBirth', 'dateOfExpireOfId', 'dateOfExpireHijriID');
      formatDates(professionalSettings?.workInformation, 'dateJoin');
    },
  });
  readonly postUserInformationUpdate = this.loads(
    'postUserInformationUpdateResponse',
    UsersPrivateApi,
    (api) => api.postInformationUpdate,
    CLEAR_ALL,
  );
  readonly loadAbleToUpdateMyInfo = this.loads(
    'ableToUpdateMyInfoResponse',
    UsersPrivateApi,
    (api) => api.getAbleToUpdateMyInfo,
    CLEAR_ALL,
  );
  readonly loadCheckProfileUpdatable = this.loads(
    'checkProfileUpdatableResponse',
    UsersPrivateApi,
    (api) => api.getCheckProfileUpdatable,
    CLEAR_ALL,
  );
  readonly loadNationalAddressOds = this.loads(
    'nationalAddressODSResponse',
    UsersPrivateApi,
    (api) => api.getNationalAddressOds,
    CLEAR_ALL,
  );
  /** The screens that need it show its failure themselves. */
  readonly loadKycidInformation = this.loads('kycidInformationResponse', UsersV2PrivateApi, (api) => api.getKycidInformation, {
    failure: 'stored',
    needs: saysAnything,
  });
  readonly nationalAddressPdfById = this.loads('nationalAddressPdfResponse', UsersPrivateApi, (api) => api.getNationalAddressPdfById);
  readonly loadSmsSettingsMonthlyStatementPreferencesDescription = this.loads(
    'statementTypesResponse',
    UsersPrivateApi,
    (api) => api.getSmsSettingsMonthlyStatementPreferencesDescription,
  );
  readonly loadStatements = this.loads('statementSettingsResponse', UsersPrivateApi, (api) => api.getStatements, { needs: saysAnything });
  readonly loadAddressVerification = this.loads('addressVerificationResponse', UsersPrivateApi, (api) => api.getAddressVerification, {
    needs: saysAnything,
  });
  readonly loadSmsContacts = this.loads('smsContactsResponse', UsersPrivateApi, (api) => api.getSmsContacts, { needs: saysAnything });
  /**
   * The check lets through true, a text, null and {}, but not an object with members: { code: 'x'
   * } has one key, so it does not count as a status.
   */
  readonly loadNotificationActivationUpdateCheckServiceNotificationStatus = this.loads(
    'notificationActivationUpdateCheckServiceNotificationStatusResponse',
    UsersPrivateApi,
    (api) => api.getNotificationActivationUpdateCheckServiceNotificationStatus,
    // No content at all says that the customer has never chosen.
    { clear: 'all', needs: (status) => typeof status !== 'object' || !Object.keys(status ?? {}).length },
  );
  readonly loadSmsCurrentAccountsAndCreditCards = this.loads(
    'smsCurrentAccountsAndCreditCardsResponse',
    UsersPrivateApi,
    (api) => api.getSmsCurrentAccountsAndCreditCards,
    { needs: saysAnything },
  );

  readonly getUserDetails = this.requests('userDetailsResponse', UsersPrivateApi, (api) => api.getDetails, CLEAR_ALL);
  readonly loadAvalaibleLanguages = this.requests('languagesResponse', UsersPrivateApi, (api) => api.getAvailableLanguages, CLEAR_ALL);

  /**
   * From here on the calls name no holder, so their answers are not found in the state and the
   * caller has to use them.
   */
  readonly patchUserInformationUpdate = this.passes(UsersPrivateApi, (api) => api.patchInformationUpdateById);
  readonly setLanguage = this.passes(UsersPrivateApi, (api) => api.postFavouriteLanguage);
  readonly postNationalAddress = this.passes(UsersPrivateApi, (api) => api.postNationalAddress);
  readonly patchNationalAddressById = this.passes(UsersPrivateApi, (api) => api.patchNationalAddressById);
  readonly postAmendUpdateExpiryInfo = this.passes(UsersPrivateApi, (api) => api.postAmendUpdateExpiryInfo);
  readonly patchAmendUpdateExpiryInfoById = this.passes(UsersPrivateApi, (api) => api.patchAmendUpdateExpiryInfoById);
  readonly postChangeUserIds = this.passes(UsersPrivateApi, (api) => api.postChangeUserIds);
  readonly patchChangeUserIdsById = this.passes(UsersPrivateApi, (api) => api.patchChangeUserIdsById);
  readonly postChangePasswords = this.passes(UsersPrivateApi, (api) => api.postChangePasswords);
  readonly patchChangePasswordsById = this.passes(UsersPrivateApi, (api) => api.patchChangePasswordsById);
  readonly postSendAddressVerificationLetter = this.passes(UsersPrivateApi, (api) => api.postSendAddressVerificationLetter);

  /** The user whose roles count, also for `computed`. While another one loads it stays the last one. */
  get userInfo(): User | undefined {
    return this.#userInfo();
  }
  set userInfo(user: User | undefined) {
    this.#userInfo.set(user);
  }
  get updatedInfo(): UpdateMyInformation | undefined {
    return this.state.updatedInfo;
  }
  set updatedInfo(info: UpdateMyInformation | undefined) {
    this.state.updatedInfo = info;
  }

  /**
   * False as long as no information is there, because undefined is not in the list. The comparison
   * is strict: '41' and '01' count, '02' does not, nor would the number 41.
   */
  get isSaudi(): boolean {
    return SAUDI.includes(this.state.kycidInformationResponse.value?.idType);
  }
  /**
   * Judges each new answer of the holder, where isSaudi only tells how things stand at the moment
   * of reading.
   */
  get isSaudi$(): Observable<boolean> {
    return this.state.kycidInformationResponse.value$.pipe(map((information) => SAUDI.includes(information?.idType)));
  }

  /**
   * During a reload the signal keeps the last user, so role checks go on working. After an error
   * the tap writes that user back to the holder before the failure travels on; when the very first
   * load fails there is none, and the holder stays without a value.
   */
  loadUserData(): void {
    // A failed reload puts the last user back, or screens that open later would find an empty holder.
    const user = this.#api.getUsersPrivate().pipe(tap({ error: () => this.userDataResponse.set(this.userInfo) }));
    this.load('userDataResponse', user, {
      clear: 'all',
      failure: 'raised',
      before: (user) => {
        // Turns '2026-03-05T14:07' into '05/03/2026 2:07 PM', and a missing date into an empty
        // text.
        user.lastLogin = formatDate(user.lastLogin, DATE_TIME_FORMAT);
        // Before the holder emits: its subscribers check roles at once.
        this.userInfo = user;
      },
    });
  }

  /** Tries again after a failure. */
  loadMissingUserData(): void {
    // Does nothing once a user is known or while the holder still awaits an answer, so several
    // screens can call it without doubling the request.
    if (!this.userInfo && !this.awaits('userDataResponse')) this.loadUserData();
  }

  /**
   * True for an empty list, even when nobody is signed in: who asks for no role is refused to
   * nobody. With any role in the list and no user it is false.
   */
  userHasAllRoles(roles: readonly RoleCode[]): boolean {
    return roles.every((role) => this.#roles.includes(role));
  }

  /**
   * False for an empty list, the opposite of userHasAllRoles(). A caller for whom an empty list
   * means "no condition" has to check the length first, as filterMenuItems() does.
   */
  userhasAnyRole(roles: readonly RoleCode[]): boolean {
    return roles.some((role) => this.#roles.includes(role));
  }

  /** What of a menu the customer may see. */
  filterMenuItems<T extends MenuItem>(items: readonly T[]): T[] {
    // Every role in hasRoles and parentHasRoles is needed, but one from the two "any" lists
    // together is enough. With FUNC_SND_SADAD and FUNC_SND_FTIPS, an entry whose hasAnyRoles is
    // just FUNC_SND_PORT11 still shows if parentHasAnyRoles has FUNC_SND_SADAD.
    return items.filter(({ hasRoles, parentHasRoles, hasAnyRoles, parentHasAnyRoles }) => {
      // Spreading needs real arrays: an entry with one of the lists undefined would throw here, so
      // "no condition" has to be an empty list.
      const any = [...parentHasAnyRoles, ...hasAnyRoles];
      return this.userHasAllRoles([...hasRoles, ...parentHasRoles]) && (!any.length || this.userhasAnyRole(any));
    });
  }

  getUserInformationUpdate(): void {
    // Without an id in updatedInfo nothing is requested and the holder keeps what it has, so
    // updatedInfo must be set first.
    const id = this.updatedInfo?.id;
    if (id) this.load('userInformationUpdateResponse', this.#api.getInformationUpdateById({ params: { id } }), CLEAR_ALL);
  }

  /** Answers true when nobody has the name. */
  postIsUsernameFree(username: string, options?: { readonly silent: true }): Observable<unknown> {
    return this.request('isFreeUserResponse', this.#publicApi.postIsFree({ body: new Username({ username }), ...options }));
  }

  /**
   * Goes straight to the caller: kycidInformationResponse, and with it isSaudi, does not change.
   */
  getAmendUpdateExpiryInfoById(id: string): Observable<KycIdInformation> {
    return this.#api.getAmendUpdateExpiryInfoById({ params: { id } });
  }

  createChangeModelStatementPreference(model: ChangeMonthlyStatementPreference): Observable<ChangeMonthlyStatementPreference> {
    // The transaction starts from a copy marked as not executed, whatever the given model says.
    const copy = copyOf(model, { alreadyExecuted: false });
    return this.request('changeMonthlyStatementPreferenceResponse', this.changeMonthlyStatementPreferenceFacade.createTransaction(copy));
  }

  /**
   * Writes to the same holder as creating and updating do, so a screen can follow the preference
   * through all its steps in one place.
   */
  loadChangeModelStatementPreference(): void {
    this.load('changeMonthlyStatementPreferenceResponse', this.changeMonthlyStatementPreferenceFacade.getTransactionResponse());
  }

  updateChangeModelStatementPreference(model: ChangeMonthlyStatementPreference): Observable<ChangeMonthlyStatementPreference> {
    return this.request('changeMonthlyStatementPreferenceResponse', execute(this.changeMonthlyStatementPreferenceFacade, model));
  }

  /**
   * Sends the model as it is, unlike the statement preference, which sets alreadyExecuted first.
   */
  createSMSNotificationActivationUpdate(model: SMSNotificationActivationUpdate): Observable<SMSNotificationActivationUpdate> {
    const answer = this.smsNotificationActivationUpdateEnableOrDisableFacade.createTransaction(model);
    return this.request('smsNotificationActivationUpdateEnableOrDisableResponse', answer);
  }

  loadSMSNotificationActivationUpdate(): void {
    const answer = this.smsNotificationActivationUpdateEnableOrDisableFacade.getTransactionResponse();
    this.load('smsNotificationActivationUpdateEnableOrDisableResponse', answer);
  }

  updateSMSNotificationActivationUpdate(model: SMSNotificationActivationUpdate): Observable<SMSNotificationActivationUpdate> {
    const answer = execute(this.smsNotificationActivationUpdateEnableOrDisableFacade, model);
    return this.request('smsNotificationActivationUpdateEnableOrDisableResponse', answer);
  }

  /** Both once they are there, and again with each change. */
  getSmsSettingsMonthlyStatementPreferencesInitialData(): Observable<[KeyDescriptionResponse[] | null, StatementSettings | null]> {
    // Both requests start with the call and not with the subscription, so each call asks the
    // server again, even if nobody subscribes to the result.
    this.loadSmsSettingsMonthlyStatementPreferencesDescription();
    this.loadStatements();
    return combineLatest([this.state.statementTypesResponse.value$, this.state.statementSettingsResponse.value$]);
  }

  /** The customer's numbers, and whether the service is on. */
  getMarketingSMSInitialData(): Observable<[SMSNotificationsContactDetails | null, unknown]> {
    this.loadSmsContacts();
    this.loadNotificationActivationUpdateCheckServiceNotificationStatus();
    const { smsContactsResponse, notificationActivationUpdateCheckServiceNotificationStatusResponse: status } = this.state;
    // combineLatest emits its first pair only when both holders have given a value, so a caller
    // that needs just the numbers waits for the status too.
    return combineLatest([smsContactsResponse.value$, status.value$]);
  }

  /**
   * The signal is no part of UserState and must be emptied by hand. Otherwise the roles of the
   * last customer would still count after a logout, and loadMissingUserData() would see no reason
   * to load.
   */
  override reset(): void {
    this.resetResponses();
    this.userInfo = undefined;
    super.reset();
  }

  resetResponses(): void {
    // Walks the fields of the state, so a holder added to UserState is cleared without a change
    // here. The instanceof check skips updatedInfo, which has no clear().
    for (const member of Object.values(this.state)) if (member instanceof CodeGetResponse) member.clear();
  }

  /**
   * Split anew at each reading, so it can't lag behind userInfo. 'A, B' becomes ['A', 'B'];
   * without the trim the second would be ' B' and match nothing. No user or no roles gives an
   * empty list, and an empty text gives [''], which matches no role code.
   */
  get #roles(): readonly string[] {
    return this.userInfo?.roles?.split(',').map((role) => role.trim()) ?? [];
  }
}
