import { inject, Injectable, signal } from '@angular/core';
import { UsersPrivateApi } from '@domains/settings/api/users-private';
import { UsersV2PrivateApi } from '@domains/settings/api/users-v2-private';
import {
  type AddressVerificationSettings,
  type BooleanAndMessageResponse,
  ChangeMonthlyStatementPreference,
  type CurrentAccountAndCreditCardNotificationStatus,
  type Information,
  type KycIdInformation,
  type LanguageDetailsRest,
  type NationalAddressODS,
  type SMSNotificationActivationUpdate,
  type SMSNotificationsContactDetails,
  type StatementSettings,
  type UpdateMyInformation,
} from '@domains/settings/models/users';
import { DATE_FORMAT, DATE_TIME_FORMAT, formatDate } from '@framework/core/dates';
import { facade } from '@framework/core/facade';
import { CodeGetResponse } from '@framework/core/holder';
import { type KeyDescriptionResponse } from '@framework/core/key-description';
import { TransactionFacade } from '@framework/core/transaction';
import { type OperationRecord } from '@framework/core/transaction-road';
import { combineLatest, defer, map, type Observable } from 'rxjs';
import { UsersPublicApi } from '../api/users-public';
import { type MenuItem } from '../models/menu-item';
import { type RoleCode } from '../models/role-code';
import { type User } from '../models/user';
import { type UserDetails } from '../models/user-details';
import { Username } from '../models/users';

/** The identity documents of Saudi nationals. */
export const IdTypeCode = { TYPE01: '01', TYPE41: '41' } as const;
const SAUDI: readonly unknown[] = Object.values(IdTypeCode);

class UserState {
  userDataResponse = new CodeGetResponse<User>();
  userInformationResponse = new CodeGetResponse<Information>();
  postUserInformationUpdateResponse = new CodeGetResponse<UpdateMyInformation>();
  ableToUpdateMyInfo = new CodeGetResponse<BooleanAndMessageResponse>();
  checkProfileUpdatable = new CodeGetResponse<BooleanAndMessageResponse>();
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
  updatedInfo?: UpdateMyInformation;
}

/** Rewrites the dates that are there. */
function formatDates<K extends string>(record: { [N in K]?: string } | undefined, ...names: K[]): void {
  for (const name of names) if (record?.[name]) record[name] = formatDate(record[name], DATE_FORMAT);
}

const executed = <T extends OperationRecord>(facade: TransactionFacade<T>, model: T): Observable<T> =>
  defer(() => {
    facade.transactionModel = model;
    return facade.executeTransaction();
  });

type Call<A, K extends keyof A> = A[K] extends (...args: infer P) => unknown ? P[0] : never;

/** Who is signed in, what this customer may do, and the customer's profile and preferences. */
@Injectable({ providedIn: 'root' })
export class UserFacade extends facade('UserFacade', UserState) {
  readonly #api = inject(UsersPrivateApi);
  readonly #apiV2 = inject(UsersV2PrivateApi);
  readonly #publicApi = inject(UsersPublicApi);
  readonly #userInfo = signal<User | undefined>(undefined);

  readonly changeMonthlyStatementPreferenceFacade = new TransactionFacade<ChangeMonthlyStatementPreference>({
    startTransaction: (body) => this.#api.postChangeMonthlyStatements({ body }),
    getTransaction: (id) => this.#api.getChangeMonthlyStatementsById({ params: { id } }),
    executeTransaction: (body) => this.#api.patchChangeMonthlyStatementsById({ params: { id: body.id! }, body }),
  });
  readonly smsNotificationActivationUpdateEnableOrDisableFacade = new TransactionFacade<SMSNotificationActivationUpdate>({
    startTransaction: (body) => this.#api.postSmsNotificationActivationUpdateEnableOrDisable({ body }),
    getTransaction: (id) => this.#api.getSmsNotificationActivationUpdateEnableOrDisableById({ params: { id } }),
    executeTransaction: (body) => this.#api.patchSmsNotificationActivationUpdateEnableOrDisableById({ params: { id: body.id! }, body }),
  });

  // Calls whose answers only the caller needs.
  readonly patchUserInformationUpdate = this.#operation('patchInformationUpdateById');
  readonly setLanguage = this.#operation('postFavouriteLanguage');
  readonly postNationalAddress = this.#operation('postNationalAddress');
  readonly patchNationalAddressById = this.#operation('patchNationalAddressById');
  readonly postAmendUpdateExpiryInfo = this.#operation('postAmendUpdateExpiryInfo');
  readonly patchAmendUpdateExpiryInfoById = this.#operation('patchAmendUpdateExpiryInfoById');
  readonly postChangeUserIds = this.#operation('postChangeUserIds');
  readonly patchChangeUserIdsById = this.#operation('patchChangeUserIdsById');
  readonly postChangePasswords = this.#operation('postChangePasswords');
  readonly patchChangePasswordsById = this.#operation('patchChangePasswordsById');
  readonly postSendAddressVerificationLetter = this.#operation('postSendAddressVerificationLetter');

  get userDataResponse() {
    return this.state.userDataResponse.toSecureResponse();
  }
  get userInformationResponse() {
    return this.state.userInformationResponse.toSecureResponse();
  }
  get postUserInformationUpdateResponse() {
    return this.state.postUserInformationUpdateResponse.toSecureResponse();
  }
  get ableToUpdateMyInfoResponse() {
    return this.state.ableToUpdateMyInfo.toSecureResponse();
  }
  get checkProfileUpdatableResponse() {
    return this.state.checkProfileUpdatable.toSecureResponse();
  }
  get userInformationUpdateResponse() {
    return this.state.userInformationUpdateResponse.toSecureResponse();
  }
  get userDetailsResponse() {
    return this.state.userDetailsResponse.toSecureResponse();
  }
  get kycidInformationResponse() {
    return this.state.kycidInformationResponse.toSecureResponse();
  }
  get nationalAddressODSResponse() {
    return this.state.nationalAddressODSResponse.toSecureResponse();
  }
  get isFreeUserResponse() {
    return this.state.isFreeUserResponse.toSecureResponse();
  }
  get statementTypesResponse() {
    return this.state.statementTypesResponse.toSecureResponse();
  }
  get statementSettingsResponse() {
    return this.state.statementSettingsResponse.toSecureResponse();
  }
  get changeMonthlyStatementPreferenceResponse() {
    return this.state.changeMonthlyStatementPreferenceResponse.toSecureResponse();
  }
  get addressVerificationResponse() {
    return this.state.addressVerificationResponse.toSecureResponse();
  }
  get smsContactsResponse() {
    return this.state.smsContactsResponse.toSecureResponse();
  }
  get notificationActivationUpdateCheckServiceNotificationStatusResponse() {
    return this.state.notificationActivationUpdateCheckServiceNotificationStatusResponse.toSecureResponse();
  }
  get smsNotificationActivationUpdateEnableOrDisableResponse() {
    return this.state.smsNotificationActivationUpdateEnableOrDisableResponse.toSecureResponse();
  }
  get smsCurrentAccountsAndCreditCardsResponse() {
    return this.state.smsCurrentAccountsAndCreditCardsResponse.toSecureResponse();
  }
  get nationalAddressPdfResponse() {
    return this.state.nationalAddressPdfResponse.toSecureResponse();
  }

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

  get isSaudi(): boolean {
    return SAUDI.includes(this.state.kycidInformationResponse.value?.idType);
  }
  get isSaudi$(): Observable<boolean> {
    return this.state.kycidInformationResponse.value$.pipe(map((information) => SAUDI.includes(information?.idType)));
  }

  userHasAllRoles(roles: readonly RoleCode[]): boolean {
    return roles.every((role) => this.#roles.includes(role));
  }

  userhasAnyRole(roles: readonly RoleCode[]): boolean {
    return roles.some((role) => this.#roles.includes(role));
  }

  /** What of a menu the customer may see. */
  filterMenuItems<T extends MenuItem>(items: readonly T[]): T[] {
    return items.filter(({ hasRoles, parentHasRoles, hasAnyRoles, parentHasAnyRoles }) => {
      const any = [...parentHasAnyRoles, ...hasAnyRoles];
      return this.userHasAllRoles([...hasRoles, ...parentHasRoles]) && (!any.length || this.userhasAnyRole(any));
    });
  }

  loadUserData(): void {
    this.load('userDataResponse', this.#api.getUsersPrivate(), {
      clear: 'all',
      failure: 'raised',
      before: (user) => {
        user.lastLogin = formatDate(user.lastLogin, DATE_TIME_FORMAT);
        // Who follows the holder asks for roles at once.
        this.userInfo = user;
      },
    });
  }

  loadUserInformation(): void {
    this.load('userInformationResponse', this.#api.getInformation(), {
      clear: 'all',
      before: ({ myInformation, professionalSettings }) => {
        formatDates(myInformation, 'dateOfBirth', 'dateOfExpireOfId', 'dateOfExpireHijriID');
        formatDates(professionalSettings?.workInformation, 'dateJoin');
      },
    });
  }

  postUserInformationUpdate(request: Call<UsersPrivateApi, 'postInformationUpdate'>): void {
    this.load('postUserInformationUpdateResponse', this.#api.postInformationUpdate(request), { clear: 'all' });
  }

  getUserInformationUpdate(): void {
    const id = this.updatedInfo?.id;
    if (id) this.load('userInformationUpdateResponse', this.#api.getInformationUpdateById({ params: { id } }), { clear: 'all' });
  }

  loadAbleToUpdateMyInfo(): void {
    this.load('ableToUpdateMyInfo', this.#api.getAbleToUpdateMyInfo(), { clear: 'all' });
  }

  loadCheckProfileUpdatable(): void {
    this.load('checkProfileUpdatable', this.#api.getCheckProfileUpdatable(), { clear: 'all' });
  }

  /** The screens that need it show its failure themselves. */
  loadKycidInformation(request?: Call<UsersV2PrivateApi, 'getKycidInformation'>): void {
    this.load('kycidInformationResponse', this.#apiV2.getKycidInformation(request), { failure: 'stored' });
  }

  loadNationalAddressOds(): void {
    this.load('nationalAddressODSResponse', this.#api.getNationalAddressOds(), { clear: 'all' });
  }

  nationalAddressPdfById(request: Call<UsersPrivateApi, 'getNationalAddressPdfById'>): void {
    this.load('nationalAddressPdfResponse', this.#api.getNationalAddressPdfById(request));
  }

  loadSmsSettingsMonthlyStatementPreferencesDescription(): void {
    this.load('statementTypesResponse', this.#api.getSmsSettingsMonthlyStatementPreferencesDescription());
  }

  loadStatements(): void {
    this.load('statementSettingsResponse', this.#api.getStatements());
  }

  loadAddressVerification(): void {
    this.load('addressVerificationResponse', this.#api.getAddressVerification());
  }

  loadSmsContacts(): void {
    this.load('smsContactsResponse', this.#api.getSmsContacts());
  }

  loadNotificationActivationUpdateCheckServiceNotificationStatus(): void {
    this.load(
      'notificationActivationUpdateCheckServiceNotificationStatusResponse',
      this.#api.getNotificationActivationUpdateCheckServiceNotificationStatus(),
    );
  }

  loadSmsCurrentAccountsAndCreditCards(): void {
    this.load('smsCurrentAccountsAndCreditCardsResponse', this.#api.getSmsCurrentAccountsAndCreditCards());
  }

  getUserDetails(): Observable<UserDetails> {
    return this.request('userDetailsResponse', this.#api.getDetails(), { clear: 'all' });
  }

  loadAvalaibleLanguages(): Observable<LanguageDetailsRest[]> {
    return this.request('languagesResponse', this.#api.getAvailableLanguages(), { clear: 'all' });
  }

  /** Answers true when nobody has the name. */
  postIsUsernameFree(username: string): Observable<unknown> {
    return this.request('isFreeUserResponse', this.#publicApi.postIsFree({ body: new Username({ username }) }));
  }

  getAmendUpdateExpiryInfoById(id: string): Observable<KycIdInformation> {
    return this.#api.getAmendUpdateExpiryInfoById({ params: { id } });
  }

  createChangeModelStatementPreference(model: ChangeMonthlyStatementPreference): Observable<ChangeMonthlyStatementPreference> {
    const copy = new ChangeMonthlyStatementPreference({ ...model.json(), alreadyExecuted: false });
    return this.request('changeMonthlyStatementPreferenceResponse', this.changeMonthlyStatementPreferenceFacade.createTransaction(copy));
  }

  loadChangeModelStatementPreference(): void {
    this.load('changeMonthlyStatementPreferenceResponse', this.changeMonthlyStatementPreferenceFacade.getTransactionResponse());
  }

  updateChangeModelStatementPreference(model: ChangeMonthlyStatementPreference): Observable<ChangeMonthlyStatementPreference> {
    return this.request('changeMonthlyStatementPreferenceResponse', executed(this.changeMonthlyStatementPreferenceFacade, model));
  }

  createSMSNotificationActivationUpdate(model: SMSNotificationActivationUpdate): Observable<SMSNotificationActivationUpdate> {
    const answer = this.smsNotificationActivationUpdateEnableOrDisableFacade.createTransaction(model);
    return this.request('smsNotificationActivationUpdateEnableOrDisableResponse', answer);
  }

  loadSMSNotificationActivationUpdate(): void {
    const answer = this.smsNotificationActivationUpdateEnableOrDisableFacade.getTransactionResponse();
    this.load('smsNotificationActivationUpdateEnableOrDisableResponse', answer);
  }

  updateSMSNotificationActivationUpdate(model: SMSNotificationActivationUpdate): Observable<SMSNotificationActivationUpdate> {
    const answer = executed(this.smsNotificationActivationUpdateEnableOrDisableFacade, model);
    return this.request('smsNotificationActivationUpdateEnableOrDisableResponse', answer);
  }

  /** Both once they are there, and again with each change. */
  getSmsSettingsMonthlyStatementPreferencesInitialData(): Observable<[KeyDescriptionResponse[] | null, StatementSettings | null]> {
    this.loadSmsSettingsMonthlyStatementPreferencesDescription();
    this.loadStatements();
    return combineLatest([this.state.statementTypesResponse.value$, this.state.statementSettingsResponse.value$]);
  }

  /** The customer's numbers, and whether the service is on. */
  getMarketingSMSInitialData(): Observable<[SMSNotificationsContactDetails | null, unknown]> {
    this.loadSmsContacts();
    this.loadNotificationActivationUpdateCheckServiceNotificationStatus();
    const { smsContactsResponse, notificationActivationUpdateCheckServiceNotificationStatusResponse: status } = this.state;
    return combineLatest([smsContactsResponse.value$, status.value$]);
  }

  override reset(): void {
    this.resetResponses();
    this.userInfo = undefined;
    super.reset();
  }

  resetResponses(): void {
    for (const member of Object.values(this.state)) if (member instanceof CodeGetResponse) member.clear();
  }

  get #roles(): readonly string[] {
    return this.userInfo?.roles?.split(',').map((role) => role.trim()) ?? [];
  }

  #operation<K extends keyof UsersPrivateApi>(name: K): UsersPrivateApi[K] {
    return (this.#api[name] as (...call: unknown[]) => unknown).bind(this.#api) as UsersPrivateApi[K];
  }
}
