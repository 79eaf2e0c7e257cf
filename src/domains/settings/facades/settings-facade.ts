/*
 * Runs the changes of password, user ID, ID expiry and national address, and gathers the profile
 * data and choice lists that the settings screens need. Each change has a transaction road and a
 * holder: a POST creates the transaction, and a PATCH with the same `id` confirms or cancels it.
 * What the customer typed is kept in the state, because the roads add it to answers that leave it
 * out. A change of user ID also updates the remembered user of the login page. Much of the loaded
 * data lives in the holders of other facades, so a reset has to clear those by name.
 */
import { inject, Injectable } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { RememberedUserService } from '@domains/identity/facades/remembered-user';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { type User } from '@domains/identity/models/user';
import { ApplicationService } from '@framework/core/application/application';
import { facade } from '@framework/core/state/facade';
import { needs } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { UnknownOutcome } from '@framework/core/transactions/outcome';
import { isTransaction, TransactionRoad } from '@framework/core/transactions/transaction-road';
import { combineLatest, defer, type Observable, switchMap, take, tap } from 'rxjs';
import { UsersPrivateApi } from '../api/users-private';
import {
  type ChangePassword,
  type ChangeUserId,
  type KycIdInformation,
  type NationalAddress,
  type NationalAddressODS,
} from '../models/user-settings';

class SettingsFacadeState {
  passwordChange = new CodeGetResponse<ChangePassword>();
  userIdChange = new CodeGetResponse<ChangeUserId>();
  idRenewal = new CodeGetResponse<KycIdInformation>();
  addressUpdate = new CodeGetResponse<NationalAddress>();
  /** What the customer typed. The bank's answers may leave it out, and each PATCH has to carry it again. */
  passwords?: Pick<ChangePassword, 'currentPassword' | 'newPassword'>;
  newUserId?: string;
}

/** A PATCH goes to the `id` of its body, and the body's `state` says what is asked for. */
interface Call<T> {
  readonly body: T;
}

/**
 * The names of holders in the user facade. Waiting and clearing both go by this list, so a holder
 * added here takes part in both, but its load has to be called in `getAllUserInformation()`.
 */
const PROFILE = ['userInformationResponse', 'ableToUpdateMyInfoResponse', 'checkProfileUpdatableResponse'] as const;
/**
 * Pairs a load of the common facade with the holder that it fills. The first name is called and
 * the second is waited for and cleared, so a wrong pair would wait for a list that was not asked
 * for.
 */
const LISTS = [
  ['loadCities', 'citiesResponse'],
  ['loadAcademicQualificationsResponse', 'academicQualificationsResponse'],
  ['loadEmploymentsStatus', 'employmentsStatusResponse'],
  ['loadMaritalStatus', 'maritalStatusResponse'],
  ['loadBusinessActivity', 'businessActiviyResponse'],
  ['loadResidences', 'residencesResponse'],
  ['loadMonthlyIncomes', 'monthlyIncomesResponse'],
  ['loadMonthlyIncomesInfo', 'monthlyIncomesInfoResponse'],
  ['loadMonthlyAdditionalIncomes', 'monthlyAdditionalIncomesResponse'],
] as const;

/**
 * Changes the given body and returns the same object, so the caller's record has the flag as well.
 */
const notExecuted = <T extends { alreadyExecuted?: boolean }>(body: T): T => Object.assign(body, { alreadyExecuted: false });

/** The changes of password, user ID, ID expiry and national address, each kept between the steps of its flow. */
@Injectable({ providedIn: 'root' })
export class SettingsFacade extends facade('SettingsFacade', SettingsFacadeState) {
  readonly #users = inject(UserFacade);
  readonly #common = inject(CommonFacade);
  readonly #api = inject(UsersPrivateApi);
  readonly #application = inject(ApplicationService);
  readonly #remembered = inject(RememberedUserService);

  /**
   * `parse` puts both typed passwords onto the bank's answer, over what it may hold there. The
   * held record is then complete enough to be sent as the next PATCH.
   */
  readonly #password = new TransactionRoad<ChangePassword>({
    holder: () => this.state.passwordChange,
    create: (body) => this.#withFreshKey(() => this.#users.postChangePasswords({ body })),
    read: (id) => this.#api.getChangePasswordsById({ params: { id } }),
    change: (id, body) => this.#users.patchChangePasswordsById({ params: { id }, body: notExecuted(body) }),
    parse: (record) => Object.assign(record, this.state.passwords),
  });
  /**
   * An ID in the bank's answer comes before the typed one: an answer without `newUserId` gets the
   * typed one, while one that has it keeps its own. `confirmed` then passes the result to
   * `#rename`, so the name must be on the record by that time.
   */
  readonly #userId = new TransactionRoad<ChangeUserId>({
    holder: () => this.state.userIdChange,
    create: (body) => this.#users.postChangeUserIds({ body }),
    read: (id) => this.#api.getChangeUserIdsById({ params: { id } }),
    change: (id, body) => this.#users.patchChangeUserIdsById({ params: { id }, body: notExecuted(body) }),
    parse: (record) => Object.assign(record, { newUserId: record.newUserId ?? this.state.newUserId }),
    confirmed: ({ newUserId }) => this.#rename(newUserId),
    keepsOnCancel: true,
  });
  // These two are created beside their road: the answer may be a refusal in words, without a transaction.
  readonly #id = new TransactionRoad<KycIdInformation>({
    holder: () => this.state.idRenewal,
    read: (id) => this.#users.getAmendUpdateExpiryInfoById(id),
    change: (id, body) => this.#users.patchAmendUpdateExpiryInfoById({ params: { id }, body }),
  });
  readonly #address = new TransactionRoad<NationalAddress>({
    holder: () => this.state.addressUpdate,
    read: (id) => this.#api.getNationalAddressById({ params: { id } }),
    change: (id, body) => this.#users.patchNationalAddressById({ params: { id }, body: notExecuted(body) }),
    receipt: (id) => this.#api.getNationalAddressPdfById({ params: { id } }),
  });

  get changePasswordResponse(): ChangePassword | null | undefined {
    return this.state.passwordChange.value;
  }
  get changeUserIdResponse(): ChangeUserId | null | undefined {
    return this.state.userIdChange.value;
  }
  get kycIdInformationResponse(): KycIdInformation | null | undefined {
    return this.state.idRenewal.value;
  }
  get nationalAddressResponse(): NationalAddress | null | undefined {
    return this.state.addressUpdate.value;
  }

  loadUser(): CodeGetResponse<User> {
    // The holder is returned at once, before the load has been answered, so the caller has to
    // watch it.
    this.#users.loadUserData();
    return this.#users.userDataResponse;
  }

  postChangePasswords({ body }: Call<ChangePassword>): Observable<ChangePassword> {
    return defer(() => {
      // Has to come before the creation, because `parse` reads these values when the answer
      // arrives. Inside `defer` they are stored at the subscription, so an observable that nobody
      // uses leaves the state alone.
      this.state.passwords = { currentPassword: body.currentPassword, newPassword: body.newPassword };
      return this.#password.create(body);
    });
  }

  patchChangePasswordsById({ body }: Call<ChangePassword>): Observable<ChangePassword> {
    return this.#password.change(body.state ?? '', body);
  }

  /** A truthy answer means that nobody has it. */
  postIsUsernameFree(userId: string): Observable<unknown> {
    // The earlier answer goes at the call, so that it can't be taken for the one to the new ID.
    // The request itself waits for a subscription.
    this.#users.isFreeUserResponse.clear();
    return this.#withFreshKey(() => this.#users.postIsUsernameFree(userId));
  }

  postChangeUserIds({ body }: Call<ChangeUserId>): Observable<ChangeUserId> {
    return defer(() => {
      // Stored first, since the road fills a missing `newUserId` from here.
      this.state.newUserId = body.newUserId;
      return this.#userId.create(body);
    });
  }

  /** Until it is known which ID holds, the login page has to ask for it: a logout may come before the answer. */
  patchChangeUserIdsById({ body }: Call<ChangeUserId>): Observable<ChangeUserId> {
    return defer(() => {
      // Comes before the PATCH, so that the old ID is gone even if the page is left without an
      // answer. A cancellation can't change the ID, so it skips this.
      if (body.state !== 'CANCELLED') void this.#remembered.forget();
      return this.#userId.change(body.state ?? '', body);
    }).pipe(
      tap({
        // A cancelled change brings back the old ID. A confirmed one needs nothing here, because
        // the road's `confirmed` step has remembered the new name through `#rename`.
        next: ({ state }) => state === 'CANCELLED' && this.#remember(),
        // After a failure with a known outcome the old ID still holds and is remembered again.
        // With `UnknownOutcome` either ID may hold, so nothing is remembered.
        error: (failure) => failure instanceof UnknownOutcome || this.#remember(),
      }),
    );
  }

  /** A failure is only stored in the holder. */
  getKycidInformation(): CodeGetResponse<KycIdInformation> {
    // The earlier answer is cleared before the load, so that the caller doesn't take it for the
    // new one.
    this.#users.kycidInformationResponse.clear();
    this.#users.loadKycidInformation();
    return this.#users.kycidInformationResponse;
  }

  postAmendUpdateExpiryInfo(call: Call<KycIdInformation>): Observable<KycIdInformation> {
    // Stored in the holder of the `#id` road, so that the PATCH step and its readers find the
    // created transaction there.
    return this.request('idRenewal', this.#users.postAmendUpdateExpiryInfo(call).pipe(needs()));
  }

  getAmendUpdateExpiryInfoById(id: string): Observable<KycIdInformation> {
    // Hands on the read without putting it into `idRenewal`, so `kycIdInformationResponse` doesn't
    // change with it.
    return this.#users.getAmendUpdateExpiryInfoById(id);
  }

  patchAmendUpdateExpiryInfoById({ body }: Call<KycIdInformation>): Observable<KycIdInformation> {
    return this.#id.change(body.state ?? '', body);
  }

  loadNationalAddressOds(): CodeGetResponse<NationalAddressODS> {
    this.#users.loadNationalAddressOds();
    return this.#users.nationalAddressODSResponse;
  }

  postNationalAddress(call: Call<NationalAddress>): Observable<NationalAddress> {
    return this.request('addressUpdate', this.#users.postNationalAddress(call), {
      // Two refusals pass beside a real transaction: an unregistered account and too many
      // attempts. They carry no transaction to confirm, so the caller has to look at these flags
      // before it goes on to the PATCH.
      needs: (answer) => isTransaction(answer) || answer.unregisteredAccount || answer.maxAttempts,
    });
  }

  patchNationalAddressById(address: NationalAddress): Observable<NationalAddress> {
    return this.#address.change(address.state ?? '', address);
  }

  nationalAddressPdfById(id: string | undefined): Observable<Blob> {
    return this.#address.receipt(id);
  }

  getAllUserInformation(): Observable<readonly unknown[]> {
    this.#users.loadUserInformation();
    this.#users.loadCheckProfileUpdatable();
    this.#users.loadAbleToUpdateMyInfo();
    // The values come in the order of `PROFILE`, which callers rely on when they take them by
    // position.
    return combineLatest(PROFILE.map((name): Observable<unknown> => this.#users[name].value$));
  }

  getCommonInformation(): Observable<readonly unknown[]> {
    // The loads start at the call and not at the subscription. The values follow the order of
    // `LISTS`: cities are at index 0 and marital status is at index 3, so a new list belongs at
    // the end.
    for (const [load] of LISTS) this.#common[load]();
    return combineLatest(LISTS.map(([, name]): Observable<unknown> => this.#common[name].value$));
  }

  override reset(): void {
    super.reset();
    // The state of this facade doesn't contain the holders of the user and common facades, so they
    // are cleared by a call of their own.
    this.resetResponses();
  }

  /**
   * Can be called alone to drop the loaded profile and lists while the four changes stay held.
   */
  resetResponses(): void {
    for (const name of PROFILE) this.#users[name].clear();
    for (const [, name] of LISTS) this.#common[name].clear();
  }

  /** Application information renews the CSRF token and the key to which the body is encrypted. */
  #withFreshKey<T>(post: () => Observable<T>): Observable<T> {
    // `defer` asks for the information anew with each subscription. The first `take(1)` keeps a
    // later emission from posting twice, and the second completes the result after one answer.
    return defer(() => this.#application.getAppInfoAsObservable()).pipe(take(1), switchMap(post), take(1));
  }

  /** The login page sends the remembered ID, and the dashboard remembers that of the held user. */
  #rename(userName: string | undefined): void {
    const user = this.#users.userInfo;
    // Without a held user or a new name nothing is remembered, and the ID that the PATCH step has
    // forgotten stays forgotten.
    if (!user || !userName) return;
    // Changes the held user in place and before `#remember()`, which reads the name from that same
    // object.
    user.userName = userName;
    this.#remember();
  }

  #remember(): void {
    // `void` drops the result, so the flow doesn't wait until the user has been remembered.
    if (this.#users.userInfo) void this.#remembered.remember(this.#users.userInfo);
  }
}
