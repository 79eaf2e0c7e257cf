/*
 * Carries one applicant from the ID check to an opened account and a user login, keeping answers
 * in holders of a shared state. The retrieval fills a draft; later steps send copies of it, and
 * updateDraft replaces it. A refusal during the retrieval goes out on the subject for its reason.
 * Account creation takes two calls, the second of which needs the cif from the first. Phone
 * confirmation goes through the register facade, whose stored call ID ties an inquiry to its call.
 * A reset ends the calls wrapped by #own before anything else is reset.
 */
import { inject, Injectable } from '@angular/core';
import type { RegisterUserResponse } from '@domains/common/models/register-user-response';
import { AppService } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { HolderCountdown } from '@framework/core/state/countdown';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { markAsShown, needs, saysAnything, unexpected } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { alreadySent } from '@framework/core/transactions/mfa';
import { isAnswerLost, nothingSent } from '@framework/core/transactions/outcome';
import { type Json } from '@framework/models/model';
import { catchError, defer, EMPTY, filter, map, type Observable, of, Subject, switchMap, takeUntil, tap } from 'rxjs';
import { CreateUserAuthApi } from '../api/create-user-auth';
import { DepositAccountCreationAuthApi } from '../api/deposit-account-creation-auth';
import { OnlineAccountOpeningPublicApi } from '../api/online-account-opening-public';
import { OnlineAccountOpeningV2PublicApi } from '../api/online-account-opening-v2-public';
import { RegisterPublicApi } from '../api/register-public';
import { CreateAccount } from '../models/create-account';
import { CreateUser } from '../models/create-user';
import {
  OaoInitInfoRequest,
  type OaoInitInfoRest,
  OaoMobileValidationRest,
  OnlineAccountOpening,
  ValidateOtp,
  VerifyMobileNumber,
} from '../models/online-account-opening';
import type { EnrollmentReferenceResponse } from '../models/register';
import { RegisterUserRequest } from '../models/register-user-request';
import { NafathBiometricAuthFacade } from './nafath-biometric-auth-facade';
import { nativeCodeOf } from './native-code';
import { IVR_CONFIRMED, IvrFlow, RegisterFacade } from './register-facade';

export const MOBILE_VALIDATION_OK = 'Y';
export const SAUDI_DIAL_PREFIX = '966';
const IdType = { NATIONAL_ID: '0001', IQAMA: '0002' } as const;
/**
 * These are numbers because nativeCodeOf converts what the bank sends; a refusal without a code
 * gives NaN and so matches none of them.
 */
const Refusal = { OCCUPATION_NEEDS_CURRENT_ACCOUNT: 9085, OCCUPATION: 9086, RESTRICTED: 9087, ID_TYPE: 9088 } as const;

/** The login that the applicant has chosen. The mobile number has nine digits, without the country's. */
export type RegisterForm = Readonly<Record<'userName' | 'password' | 'confirmPassword' | 'email' | 'mobileNumber', string | null>>;

/** Fields of an application. Null empties one. */
export type ApplicationValues = { readonly [K in keyof Json<OnlineAccountOpening>]?: Json<OnlineAccountOpening>[K] | null };

/**
 * Builds a new record each time, so the one passed in keeps its fields. The changes are spread
 * last and win, even when they are null; without a record, only the changes are left.
 */
const applicationOf = (record: OnlineAccountOpening | null, changes?: ApplicationValues) =>
  new OnlineAccountOpening({ ...record?.json(), ...changes } as Json<OnlineAccountOpening>);

/** The bank has done something, and its answer doesn't say what: as uncertain as a lost one. */
const brokenAnswer = () => Object.assign(unexpected(), { status: 200 });

/**
 * Both flags missing also gives false. The retrieval therefore tells a missing answer from a real
 * "too young" by testing for undefined itself.
 */
export const mayApply = ({ adult, allowedMinor }: OnlineAccountOpening) => !!(adult || allowedMinor);

class OnboardingState {
  referenceResponse = new CodeGetResponse<EnrollmentReferenceResponse>();
  validateIqamaResponse = new CodeGetResponse<OaoInitInfoRest>();
  /** The applicant as retrieved. */
  onlineAccountOpeningDetailsResponse = new CodeGetResponse<OnlineAccountOpening>();
  validIqamaMobileResponse = new CodeGetResponse<unknown>();
  validDateOfJoiningResponse = new CodeGetResponse<unknown>();
  validMobileNumberResponse = new CodeGetResponse<OaoMobileValidationRest>();
  requestOtpResponse = new CodeGetResponse<unknown>();
  validateOtpResponse = new CodeGetResponse<unknown>();
  createUserResponse = new CodeGetResponse<CreateUser>();
  blacklistResponse = new CodeGetResponse<boolean>();
  highRiskResponse = new CodeGetResponse<OnlineAccountOpening>();
  checkHighRiskAndBlacklistResponse = new CodeGetResponse<boolean>();
  postElmInfoResponse = new CodeGetResponse<OnlineAccountOpening>();
  countdownOtp = new CodeGetResponse<number>();
  createAccountResponse = new CodeGetResponse<CreateAccount>();
  /** The answer to a creation was lost. Creating again may open a second account. */
  accountMayExist = new CodeGetResponse<boolean>();
  /** The applicant's national ID or Iqama. */
  iqama: string | null = null;
  /**
   * Source of the login, the email and the mobile number in later requests. While it is null,
   * those requests are still built, with the login fields undefined and the number reduced to its
   * prefix.
   */
  registerForm: RegisterForm | null = null;
  /** The last name whose availability was answered. */
  username: string | null = null;
  /**
   * Null until a retrieval has gone through; a refused one leaves it untouched. Change it through
   * updateDraft, which puts a new record in its place instead of altering the old one.
   */
  onlineAccountOpeningDetailsDraft: OnlineAccountOpening | null = null;
  /** Those that have passed the risk and the blacklist check. */
  checkedOccupations = new Set<string | undefined>();
  /** The declarations in the draft are the applicant's own answers. */
  hasDeclared = false;
  /** The mobile number that got the last code. */
  codeSentTo: string | null = null;
}

/** One newcomer's application for an account. What a step waits for answers its own request; a reset drops all that is under way. */
@Injectable({ providedIn: 'root' })
export class OnboardingFacade extends facade('OnboardingFacade', OnboardingState, { keepAtLogout: true }) {
  readonly #app = inject(AppService);
  readonly #application = inject(ApplicationService);
  readonly #register = inject(RegisterFacade);
  readonly #nafath = inject(NafathBiometricAuthFacade);
  readonly #registerApi = inject(RegisterPublicApi);
  readonly #api = inject(OnlineAccountOpeningPublicApi);
  readonly #apiV2 = inject(OnlineAccountOpeningV2PublicApi);
  readonly #accounts = inject(DepositAccountCreationAuthApi);
  readonly #users = inject(CreateUserAuthApi);
  readonly #countdown = new HolderCountdown(() => this.state.countdownOtp);
  readonly #reset = new Subject<void>();

  // Why a retrieval has ended without an applicant.
  readonly onboardingDetailsError$ = new Subject<void>();
  readonly restrictedError$ = new Subject<void>();
  readonly idTypeRestrictedSndOaoError$ = new Subject<void>();
  readonly occupationRestrictedError$ = new Subject<void>();
  readonly occupationRestrictedSndOaoError$ = new Subject<void>();
  readonly nationalAddressError$ = new Subject<void>();

  /**
   * The #flag calls run while the fields are being initialised and read #application, so these
   * lines have to stay below its declaration.
   */
  readonly eWalletAvailable$ = this.#flag('sndOnboardingEnabled');
  readonly registerUserAvailable$ = this.#flag('registerUserSnday');
  readonly walletAvailable$ = this.#flag('ewalletSnday');
  readonly houseLaborAvailable$ = this.#flag('houseLabor');

  /**
   * Emits only true, since filter drops the false values of a running countdown. With 2, 1, 0 in
   * the holder, one true comes out at 0; stopCountdown also triggers it by writing 0.
   */
  get countdownDone$(): Observable<boolean> {
    return this.countdownOtp.valueNotNull$.pipe(
      map((left) => left <= 0),
      filter(Boolean),
    );
  }

  set reference(reference: EnrollmentReferenceResponse | null | undefined) {
    this.referenceResponse.set(reference);
  }

  /**
   * Also false while there is no draft, so false alone doesn't prove an Iqama holder.
   */
  get isSaudi(): boolean {
    return this.onlineAccountOpeningDetailsDraft?.idType === IdType.NATIONAL_ID;
  }

  updateDraft(changes: ApplicationValues): void {
    this.onlineAccountOpeningDetailsDraft = this.#draft(changes);
  }

  /**
   * Does nothing if a reference is there or on its way, so it can be called repeatedly without a
   * second request.
   */
  ensureReferenceLoaded(): void {
    if (this.referenceResponse.value || this.awaits('referenceResponse')) return;
    this.load('referenceResponse', this.#own(this.#registerApi.getReference()));
  }

  validateIqama(): Observable<OaoInitInfoRest> {
    const body = new OaoInitInfoRequest({ iqama: this.iqama ?? undefined });
    // The initial information is posted only once the application info has arrived; if that fails,
    // the ID isn't sent at all.
    const answer = this.#application.getAppInfoAsObservable().pipe(switchMap(() => this.#api.postInitInfo({ body })));
    return this.request('validateIqamaResponse', this.#own(answer), CLEAR_ALL);
  }

  /** Reads the applicant whom Nafath has confirmed, and has them checked. A refusal ends it without a value, on the stream of its reason. */
  getOnlineAccountOpeningDetailsRequest(): Observable<OnlineAccountOpening> {
    // Deferred, so that each subscription clears the old error and reads the session anew; calling
    // the method alone sends nothing.
    return defer(() => {
      this.onlineAccountOpeningDetailsResponse.clearError();
      return this.#own(this.#api.getRetrieveSession());
    }).pipe(
      switchMap((session) => (mayApply(session) ? this.#completed(session) : of(session))),
      tap(({ adult, allowedMinor }) => {
        // Only who is said to be too young may be told so.
        if (adult === undefined && allowedMinor === undefined) throw unexpected();
      }),
      tap({
        next: (applicant) => {
          // The draft is a separate record, so replacing its fields later leaves the retrieved
          // applicant in the holder as it was. The kind of ID is already in both, because the
          // blacklist step wrote it into the applicant beforehand.
          this.onlineAccountOpeningDetailsDraft = applicationOf(applicant);
          this.onlineAccountOpeningDetailsResponse.set(applicant);
        },
        error: (failure) => {
          // Failures of the session call, offline failures and an answer without either age flag
          // arrive here; the refusals of later steps have been turned into an empty ending by
          // then. An ID type refusal (9088) is told on its stream and not stored in the holder,
          // but the subscriber still gets the error.
          if (nativeCodeOf(failure) === Refusal.ID_TYPE) this.idTypeRestrictedSndOaoError$.next();
          else this.onlineAccountOpeningDetailsResponse.setError(failure);
        },
      }),
    );
  }

  postElmInfoRequest(call: { readonly body: OnlineAccountOpening }): Observable<OnlineAccountOpening> {
    return this.request('postElmInfoResponse', this.#own(this.#apiV2.postElmInfo(call)), { needs: saysAnything });
  }

  loadHighRiskRequest(record: OnlineAccountOpening): Observable<OnlineAccountOpening> {
    return this.request('highRiskResponse', this.#own(this.#api.postRisk({ body: applicationOf(record) })), { needs: saysAnything });
  }

  /** Writes the kind of ID into the record. */
  loadBlackListRequest(record: OnlineAccountOpening): Observable<boolean> {
    // The ID in the record goes before the typed one. 2234567890 gives 0002; any other first digit
    // gives 0001, and so does having no ID at all. The record itself is changed, and #completed
    // relies on that when it passes the same record on as the applicant.
    record.idType = (record.onlineAccountOpeningId || this.iqama)?.startsWith('2') ? IdType.IQAMA : IdType.NATIONAL_ID;
    // The content of the answer isn't looked at: any answer is a pass, and a refusal has to come
    // as a failure.
    const passed = this.#own(this.#api.postBlacklist({ body: record })).pipe(map(() => true));
    return this.request('blacklistResponse', passed, { before: () => this.checkedOccupations.add(record.occupation) });
  }

  /**
   * Sends a copy of the draft for rating, makes the rated answer the new draft, and sends that
   * answer to the blacklist check. The old verdict is cleared first so that it can't stand for the
   * new occupation. If the blacklist call fails, the draft already holds the rated answer.
   */
  checkHighRiskAndBlackList(): Observable<boolean> {
    this.resetCheckHighriskAndBlacklist();
    // The draft takes over this answer, and with it the rating of this occupation alone.
    this.checkedOccupations.clear();
    return this.loadHighRiskRequest(this.#draft()).pipe(
      tap((rated) => (this.onlineAccountOpeningDetailsDraft = applicationOf(rated))),
      switchMap((rated) => this.loadBlackListRequest(rated)),
      tap({
        next: () => this.checkHighRiskAndBlacklistResponse.set(true),
        // Any failure of either call counts as not passed, a lost connection included; the error
        // still goes on to the subscriber.
        error: () => this.checkHighRiskAndBlacklistResponse.set(false),
      }),
    );
  }

  resetCheckHighriskAndBlacklist(): void {
    this.checkHighRiskAndBlacklistResponse.clear();
  }

  /** Has the personal details checked. */
  validateIqamaMobile(): Observable<unknown> {
    return this.request('validIqamaMobileResponse', this.#own(this.#api.postValidatePreliminaryForm({ body: this.#draft() })));
  }

  /** Has the occupation's details checked. */
  validateDateOfJoining(): Observable<unknown> {
    return this.request('validDateOfJoiningResponse', this.#own(this.#api.postValidateFinalInput({ body: this.#draft() })));
  }

  /** Whether the last code went to this number. An answer that was lost can't tell. */
  provesNumber(mobile: string): boolean {
    // With no number recorded, any number passes. After a code to 555000111, that number gives
    // true and 555000222 gives false.
    return (this.codeSentTo ?? mobile) === mobile;
  }

  requestOtp(mobile: string): Observable<unknown> {
    // Deferred, so that the number of the last code is compared when the request goes out, not
    // when the method is called.
    const sent = defer(() => {
      this.#app.forceRefreshApplication();
      const request = this.#apiV2.postRequestOTP({ body: new ValidateOtp({ mobile }) });
      // "Too soon for another code" is a failure when the last one went to another number.
      return this.provesNumber(mobile) ? alreadySent(request) : request;
    }).pipe(
      tap({
        next: () => (this.codeSentTo = mobile),
        error: (failure) => {
          // A lost answer may still have sent a code, so the number is noted, but only if none was
          // noted before. After a sure code to 555000111, a lost answer for 555000222 leaves the
          // first in place.
          if (isAnswerLost(failure)) this.codeSentTo ??= mobile;
          // A failed request must not keep the applicant waiting for a countdown to run out.
          this.stopCountdown();
        },
      }),
    );
    return this.request('requestOtpResponse', this.#own(sent), {
      ...CLEAR_ALL,
      // The cooldown is handed over unconverted, unlike the seconds in startCountdown.
      before: () => this.#countdown.start(this.#app.getMFACooldown()),
    });
  }

  validateOtp(otp: string): Observable<unknown> {
    return this.request('validateOtpResponse', this.#own(this.#apiV2.postValidateOTP({ body: new ValidateOtp({ otp }) })), CLEAR_ALL);
  }

  startCountdown(seconds: number): void {
    // The countdown takes milliseconds: 60 becomes 60000.
    this.#countdown.start(seconds * 1000);
  }

  stopCountdown(): void {
    this.#countdown.stop();
    // Stopping alone leaves the last number in the holder. Writing 0 makes countdownDone$ emit,
    // and it comes after the stop so that the countdown isn't still running when 0 is written.
    this.countdownOtp.set(0);
  }

  /** Whether the mobile number is the applicant's. An answer without a result counts as a yes. */
  validateMobileNumber(): Observable<OaoMobileValidationRest> {
    const body = new VerifyMobileNumber({ idNumber: this.iqama ?? undefined, mobileNumber: this.#mobileNumber });
    // The draft gets the bank's own result, or an emptied flag if there is none, while the holder
    // gets 'Y' in that case. The assumed yes thus never looks like the bank's answer in the
    // application.
    const answer = this.#own(this.#api.postValidateMobileNumber({ body })).pipe(
      tap(({ validationResult }) => this.updateDraft({ tahaqoqVerificationFlag: validationResult ?? null })),
      map(({ validationResult }) => new OaoMobileValidationRest({ validationResult: validationResult || MOBILE_VALIDATION_OK })),
    );
    return this.request('validMobileNumberResponse', answer, CLEAR_ALL);
  }

  /** Answers the account that this application has opened already, if it has. After a failure a new code can be had at once. */
  createCIFAndAccount(): Observable<CreateAccount> {
    // Guards against opening a second account when the step is repeated after a success.
    if (this.createAccountResponse.value) return of(this.createAccountResponse.value);
    const mobileNumber = this.#mobileNumber;
    // Builds the body from a copy, so these values don't get into the stored draft. The one mobile
    // number serves as home number too, and a blank email is sent as null.
    const body = this.#draft({ cifFound: false, email: this.registerForm?.email || null, mobileNumber, homePhoneNumber: mobileNumber });
    return this.#own(this.#api.postOnlineAccountOpeningPublic({ body })).pipe(
      switchMap((created) => {
        // The deposit account is opened under this number, so without it the second call can't be
        // made. The customer record may exist by now, hence the uncertain kind of failure.
        if (!created.cif) throw brokenAnswer();
        return this.postDepositAccountCreation(created);
      }),
      tap({
        next: () => this.accountMayExist.set(false),
        error: (failure) => {
          this.stopCountdown();
          // A clear refusal leaves accountMayExist as it was; only a lost answer raises it. The
          // countdown has been stopped before this line, so a new code can be had in both cases.
          if (!isAnswerLost(failure)) return;
          this.accountMayExist.set(true);
          markAsShown(failure);
        },
      }),
    );
  }

  postDepositAccountCreation(created: OnlineAccountOpening): Observable<CreateAccount> {
    // The second call takes its values from the answer to the first, except for the ID, which is
    // the typed one. A missing beneficiary answer is sent as 'N'.
    const body = new CreateAccount({
      cif: created.cif,
      idType: created.idType,
      nationality: created.nationalityBaNCS14,
      onlineAccountOpeningId: this.iqama ?? undefined,
      accountOpeningReason: created.accountOpeningReason,
      realBeneficiaryFlag: created.theRealBeneficiaryOfTheAccount ? 'Y' : 'N',
      totalMonthlyCashDeposit: created.totalExpectedMonthlyCashDeposits,
      totalMonthlyCashWithdrawl: created.totalExpectedMonthlyCashWithdrawals,
    });
    const account = this.#accounts.postDepositAccountCreationAuth({ body }).pipe(
      tap(({ accountId, iban }) => {
        // One of the two is enough to prove the account. The test sits inside the call given to
        // request, so an answer with neither goes in as a failure, not as a created account.
        if (!accountId && !iban) throw brokenAnswer();
      }),
    );
    return this.request('createAccountResponse', this.#own(account), CLEAR_ALL);
  }

  /** Has the bank call the applicant. */
  generateIvr(): Observable<RegisterUserResponse> {
    return this.#own(this.#register.generateIvr({ body: this.#callRequest() }));
  }

  /** Answers what the bank says of the last call; if that is confirmed, only once the user is created. */
  inquireIvrAndCreateUser(): Observable<RegisterUserResponse> {
    // The ID comes from the last call that generateIvr stored, so that has to be answered first;
    // otherwise the inquiry goes out without one.
    const body = this.#callRequest(this.#register.generateIvrResponse.value?.ivrUniqueId);
    return this.#own(this.#register.inquireIvr({ body })).pipe(
      switchMap((call) => (call.ivrStatus === IVR_CONFIRMED ? this.postUserCreationRequest().pipe(map(() => call)) : of(call))),
    );
  }

  postUserCreationRequest(): Observable<CreateUser> {
    const body = new CreateUser({ username: this.#login.userId, password: this.#login.password });
    return this.request('createUserResponse', this.#own(this.#users.postCreateUserAuth({ body })), CLEAR_ALL);
  }

  /**
   * Clears the answers about codes, number and user, but keeps codeSentTo and the countdown, so a
   * cooldown goes on and the next request still knows which number got the last code.
   */
  resetOtp(): void {
    for (const holder of [this.requestOtpResponse, this.validateOtpResponse, this.validMobileNumberResponse, this.createUserResponse])
      holder.clear();
  }

  override reset(): void {
    // Must come first: it ends the pending calls, so that a late answer can't write into the state
    // after it has been reset.
    this.#reset.next();
    this.#countdown.stop();
    this.#nafath.reset();
    super.reset();
  }

  /** Adds the national address and what the government knows, then has risk and blacklist checked. */
  #completed(session: OnlineAccountOpening): Observable<OnlineAccountOpening> {
    // Turns a refusal into an event on the chosen subject and an ending without a value. Because
    // EMPTY only completes, the steps below don't run and the outer endsOn hears nothing, so each
    // refusal is told once. A failure where nothing was sent is rethrown past all of them.
    const endsOn = <T>(reason: (failure: unknown) => Subject<void>) =>
      catchError<T, Observable<never>>((failure) => {
        if (nothingSent(failure)) throw failure;
        reason(failure).next();
        return EMPTY;
      });
    // Consulted for elm info alone: 9086 there fires occupationRestrictedError$, while a code not
    // listed, such as 9088, falls back to onboardingDetailsError$.
    const byCode = new Map<unknown, Subject<void>>([
      [Refusal.RESTRICTED, this.restrictedError$],
      [Refusal.OCCUPATION, this.occupationRestrictedError$],
      [Refusal.OCCUPATION_NEEDS_CURRENT_ACCOUNT, this.occupationRestrictedSndOaoError$],
    ]);
    // Each answer is the body of the next step, so the order can't be changed freely. The address
    // step has its own endsOn directly behind it, since a catch further down would report its
    // failure under the general reason. The last endsOn covers the reference, risk and blacklist
    // calls.
    return this.#own(this.#api.postRetrievePartyInfo({ body: applicationOf(session) })).pipe(
      needs(),
      endsOn(() => this.nationalAddressError$),
      switchMap((party) => this.#reference().pipe(map(({ enrollmentReference }) => applicationOf(party, { enrollmentReference })))),
      switchMap((body) =>
        this.postElmInfoRequest({ body }).pipe(endsOn((failure) => byCode.get(nativeCodeOf(failure)) ?? this.onboardingDetailsError$)),
      ),
      switchMap((known) => this.loadHighRiskRequest(known)),
      switchMap((rated) => this.loadBlackListRequest(rated).pipe(map(() => rated))),
      endsOn(() => this.onboardingDetailsError$),
    );
  }

  /**
   * Reuses the stored reference or waits for a new one, because elm info is sent with its
   * enrollmentReference. A failure ends the retrieval on onboardingDetailsError$.
   */
  #reference(): Observable<EnrollmentReferenceResponse> {
    const { value } = this.referenceResponse;
    return value ? of(value) : this.request('referenceResponse', this.#own(this.#registerApi.getReference()));
  }

  #draft(changes?: ApplicationValues): OnlineAccountOpening {
    return applicationOf(this.onlineAccountOpeningDetailsDraft, changes);
  }

  get #mobileNumber(): string {
    // The form's 555000111 becomes 966555000111. A form number that already had the prefix would
    // carry it twice.
    return SAUDI_DIAL_PREFIX + (this.registerForm?.mobileNumber ?? '');
  }

  #callRequest(uniqueId?: string): RegisterUserRequest {
    return new RegisterUserRequest({ flow: IvrFlow.REGISTRATION, ...this.#login, uniqueId });
  }

  get #login() {
    return { userId: this.registerForm?.userName ?? undefined, password: this.registerForm?.password ?? undefined };
  }

  #flag(name: 'sndOnboardingEnabled' | 'registerUserSnday' | 'ewalletSnday' | 'houseLabor'): Observable<boolean> {
    // Emits nothing until the application information has arrived; a flag missing from it then
    // counts as false.
    return this.#application.applicationResponse.valueNotNull$.pipe(map((information) => !!information[name]));
  }

  /** A call of this application, whose answer must not reach the next one. */
  #own<T>(call: Observable<T>): Observable<T> {
    // A reset completes the call without a value or an error, so subscribers must not count on
    // hearing either.
    return call.pipe(takeUntil(this.#reset));
  }
}
