/*
 * Identifies a customer who can't sign in, checks a second factor and commits a registration or a
 * recovery. The chosen recovery type selects the purpose and the APIs, so postResetPasswordId,
 * which stores it, comes before the steps that read it. Identifying someone first drops what was
 * found for the last person. Several calls go through #refreshed, which fetches the application
 * info before it builds the request. The phone calls made here also serve the onboarding facade.
 */
import { inject, Injectable } from '@angular/core';
import type { RegisterUserResponse } from '@domains/common/models/register-user-response';
import { SessionEnd } from '@framework/connection/session-end';
import { AppService } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { type RecoveryType } from '@framework/core/codes/choices';
import { LoginAuthApi } from '@framework/core/login/sign-in-api';
import { SendOTPRequest } from '@framework/core/login/sign-in-records';
import { HolderCountdown } from '@framework/core/state/countdown';
import { facade } from '@framework/core/state/facade';
import { saysAnything } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { defer, map, type Observable, switchMap, tap } from 'rxjs';
import { CommonAuthApi } from '../api/common-auth';
import { ForgotIdAuthApi } from '../api/forgot-id-auth';
import { ForgotIdV2PublicApi, ResetPasswordV2PublicApi } from '../api/recovery-v2-public';
import { RegisterAuthApi } from '../api/register-auth';
import { RegisterPublicApi } from '../api/register-public';
import { ResetPasswordAuthApi } from '../api/reset-password-auth';
import type { CheckIdRequestNew, CheckIdResponseNew } from '../models/check-id';
import type { ForgotIdResponse } from '../models/forgot-id';
import { type MfaValidationInfoResponse, MfaValidationRequest } from '../models/mfa-validation';
import type {
  EnrollmentReferenceResponse,
  RegisterCheckIdRequest,
  RegisterCheckIdResponse,
  RegisterCheckIdResponseNew,
} from '../models/register';
import type { RegisterUserRequest } from '../models/register-user-request';
import type { ResetPasswordRequest } from '../models/reset-password';
import type { UserDetailsValidationRequest } from '../models/user-details-validation-request';

/** The status of a call that the customer has confirmed on the phone. */
export const IVR_CONFIRMED = 'CONFIRMED';
/** What a call from the bank is for. A newcomer's first login counts as a registration. */
export const IvrFlow = { REGISTRATION: 0, PASSWORD_RESET: 1 } as const;

interface Call<Body> {
  readonly headers?: Readonly<Record<string, string>>;
  readonly body: Body;
}

/**
 * The public API of a row takes the ID, and the authenticated one validates the details
 * afterwards. The keys are the values of selectedRecoverType, so a new recovery type needs a row
 * here, or #recovery throws.
 */
const RECOVERIES = {
  PASSWORD: { purpose: 'FRGTUSR_PASS', publicApi: ResetPasswordV2PublicApi, authApi: ResetPasswordAuthApi },
  USER: { purpose: 'FRGTUSRID', publicApi: ForgotIdV2PublicApi, authApi: ForgotIdAuthApi },
};

class RegisterState {
  registerUserResponse = new CodeGetResponse<RegisterUserResponse>();
  referenceResponse = new CodeGetResponse<EnrollmentReferenceResponse>();
  registerCheckIdResponse = new CodeGetResponse<RegisterCheckIdResponse>();
  registerCheckIdResponseNew = new CodeGetResponse<RegisterCheckIdResponseNew>();
  checkIdResponse = new CodeGetResponse<CheckIdResponseNew>();
  countdownMFA = new CodeGetResponse<number>();
  generateIvrResponse = new CodeGetResponse<RegisterUserResponse>();
  inquireIvrResponse = new CodeGetResponse<RegisterUserResponse>();
  idNumber: string | null = null;
  newPassword: string | null = null;
  /**
   * Decides which row of RECOVERIES applies. While it is null, reading the purpose or starting a
   * recovery validation throws.
   */
  selectedRecoverType: RecoveryType | null = null;
  /** The user name that this recovery has found. */
  mfaResponse: ForgotIdResponse | null = null;
  /** Which second factors the identified customer has. */
  validationResponse: MfaValidationInfoResponse | null = null;
  registerUserRequest: RegisterUserRequest | null = null;
  resetPasswordRequest: ResetPasswordRequest | null = null;
}

/** For customers who can't sign in: registration, and the recovery of a user name or a password. */
@Injectable({ providedIn: 'root' })
export class RegisterFacade extends facade('RegisterFacade', RegisterState, { keepAtLogout: true }) {
  readonly #app = inject(AppService);
  readonly #application = inject(ApplicationService);
  readonly #registerApi = inject(RegisterPublicApi);
  readonly #register = inject(RegisterAuthApi);
  readonly #resetPassword = inject(ResetPasswordAuthApi);
  readonly #forgotId = inject(ForgotIdAuthApi);
  readonly #calls = inject(CommonAuthApi);
  readonly #login = inject(LoginAuthApi);
  /**
   * Looks the holder up through a function, so it is read from the state when needed and not fixed
   * here.
   */
  readonly #countdown = new HolderCountdown(() => this.state.countdownMFA);
  /**
   * Skips the time before the information has arrived, so the flags below emit nothing until then,
   * rather than a premature false.
   */
  readonly #information$ = this.#application.applicationResponse.valueNotNull$;

  readonly eWalletAvailable$ = this.#information$.pipe(map(({ sndOnboardingEnabled }) => !!sndOnboardingEnabled));
  readonly eWalletForSaudiAvailable$ = this.#information$.pipe(map(({ sndSaudiEnabled }) => !!sndSaudiEnabled));

  readonly loadReference = this.loads('referenceResponse', RegisterPublicApi, (api) => api.getReference);
  readonly postChooseType = this.requests('registerCheckIdResponse', RegisterPublicApi, (api) => api.postChooseType);
  readonly generateIvr = this.requests('generateIvrResponse', CommonAuthApi, (api) => api.postGenerateIVR, { needs: saysAnything });
  readonly putMfa = this.passes(RegisterAuthApi, (api) => api.putMfa);
  readonly postResetPasswordCommit = this.passes(ResetPasswordAuthApi, (api) => api.postCommit);

  constructor() {
    super();
    // The next one to forget a password may be somebody else.
    inject(SessionEnd).subscribe(() => (this.idNumber = null));
  }

  get countDownMFA(): CodeGetResponse<number> {
    return this.state.countdownMFA;
  }
  get idNumberResponse(): string | null {
    return this.state.idNumber;
  }
  get selectedRecoverOption(): RecoveryType | null {
    return this.state.selectedRecoverType;
  }
  /**
   * Throws while no recovery has been chosen, so it can't be read safely from a view that may show
   * earlier.
   */
  get purposeBasedOnSelectedRecoverType(): string {
    return this.#recovery.purpose;
  }
  /**
   * Undefined without an ID, so callers can tell "not known" from "no". 1234567890 gives true and
   * 2234567890 gives false.
   */
  get isSaudi(): boolean | undefined {
    return this.idNumber?.startsWith('1');
  }

  postId(call: Call<RegisterCheckIdRequest>): Observable<RegisterCheckIdResponseNew> {
    // Done before the request, so that even a failed check leaves no user name or registration of
    // the previous person behind.
    this.#forgetLastPerson();
    return this.request(
      'registerCheckIdResponseNew',
      this.#refreshed(() => this.#registerApi.postId(call)),
    );
  }

  postResetPasswordId({ selectedRecoveryMethod, body }: Call<CheckIdRequestNew> & { readonly selectedRecoveryMethod: RecoveryType }) {
    this.#forgetLastPerson();
    // Has to be set before the request below, whose callback reads #recovery once the application
    // info has arrived. With the type still null it would throw, and with an old one it would ask
    // the wrong API.
    this.selectedRecoverType = selectedRecoveryMethod;
    return this.request(
      'checkIdResponse',
      this.#refreshed(() => this.injector.get(this.#recovery.publicApi).postId({ body })),
    );
  }

  validateRegister(call: Call<UserDetailsValidationRequest>): Observable<MfaValidationInfoResponse> {
    // Stored only on success; a failed validation leaves the earlier factors in place.
    return this.#register.postValidate(call).pipe(tap((answer) => (this.validationResponse = answer)));
  }

  postResetPasswordValidation(call: Call<UserDetailsValidationRequest>): Observable<MfaValidationInfoResponse> {
    // The lookup runs when the method is called, so a missing recovery type throws at once and
    // doesn't come as an error of the observable. Both APIs are used only for postValidate, which
    // the narrowed type expresses.
    const api = this.injector.get<Pick<ForgotIdAuthApi, 'postValidate'>>(this.#recovery.authApi);
    return api.postValidate(call).pipe(tap((answer) => (this.validationResponse = answer)));
  }

  validateMfaResetPassword(codeOTP: string, type: string): Observable<unknown> {
    // The purpose is fixed here and differs from the one RECOVERIES gives for a password, so the
    // two can't be swapped.
    return this.#resetPassword.putMfa({ body: new MfaValidationRequest({ codeOTP, type, purpose: 'RESETPWD' }) });
  }

  validateMfaForgotId(codeOTP: string, type: string): Observable<ForgotIdResponse> {
    const body = new MfaValidationRequest({ codeOTP, type, purpose: 'FRGTUSRID' });
    // Keeps the answer so that the found user name can be shown later; #forgetLastPerson removes
    // it when the next ID is posted.
    return this.#forgotId.putMfa({ body }).pipe(tap((answer) => (this.mfaResponse = answer)));
  }

  getMfa(): Observable<unknown> {
    // Deferred, so that each subscription sends a new code. The countdown starts only after the
    // answer, so a failed request leaves no waiting time of its own.
    return defer(() => {
      this.#app.forceRefreshApplication();
      return this.#login.postMfa({ body: new SendOTPRequest({ international: false, purpose: 'FRGTUSRID' }) });
    }).pipe(tap(() => this.#countdown.start(this.#app.getMFACooldown())));
  }

  startCountdown(seconds: number): void {
    // Converts to the milliseconds the countdown takes: 30 becomes 30000.
    this.#countdown.start(seconds * 1000);
  }

  inquireIvr(call: Call<RegisterUserRequest>): Observable<RegisterUserResponse> {
    return this.request(
      'inquireIvrResponse',
      this.#refreshed(() => this.#calls.postInquireIVR(call)),
    );
  }

  postCommit(call: Call<RegisterUserRequest>): Observable<RegisterUserResponse> {
    // Writes the holder by hand, on success only; a failure reaches the subscriber but isn't
    // recorded in registerUserResponse.
    return this.#refreshed(() => this.#register.postCommit(call)).pipe(tap((answer) => this.registerUserResponse.set(answer)));
  }

  /** For the end of a journey, however it ends. */
  forgetPassword(): void {
    // Clears the new password together with both prepared requests, so none of them outlives the
    // journey. The ID and the chosen recovery type stay.
    this.registerUserRequest = this.resetPasswordRequest = this.newPassword = null;
  }

  resetResponses(): void {
    // Only the reference goes; the other answers stay until they are replaced or cleared
    // elsewhere.
    this.referenceResponse.clear();
  }

  #forgetLastPerson(): void {
    this.mfaResponse = null;
    this.registerUserResponse.clear();
  }

  get #recovery() {
    // A null type skips the lookup, and a type without a row finds nothing; both end in the error
    // below instead of an undefined API later on.
    const recovery = this.selectedRecoverType && RECOVERIES[this.selectedRecoverType];
    if (!recovery) throw new Error('MUST_SPECIFY_FORGOT_TYPE');
    return recovery;
  }

  /** With a new token, and encrypted to the bank's present key. */
  #refreshed<T>(call: () => Observable<T>): Observable<T> {
    // Takes a function so that the request is built after the information has come; built earlier,
    // it would use the old token and key. If the information can't be had, the call isn't made.
    return this.#application.getAppInfoAsObservable().pipe(switchMap(call));
  }
}
