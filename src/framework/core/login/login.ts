import { inject, Injectable } from '@angular/core';
import { SessionEnd } from '@framework/connection/session-end';
import { AppService } from '@framework/core/application/app-service';
import { type ApplicationInformation, ApplicationService } from '@framework/core/application/application';
import { LoginMethod } from '@framework/core/codes/choices';
import { HolderCountdown } from '@framework/core/state/countdown';
import { facade } from '@framework/core/state/facade';
import { answerTo, forLog, hasStatus } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import type { Json } from '@framework/models/model';
import { catchError, defer, finalize, map, type Observable, share, switchMap, tap, throwError, timeout } from 'rxjs';
import { IdleCountdown } from './idle-countdown';
import { LoginAuthApi, LoginV2AuthApi, LogoutPublicApi, OauthPublicApi } from './sign-in-api';
import {
  MFARequest,
  type MFAResponse,
  MFAValidateRequest,
  SendOTPRequest,
  type SendOTPResponse,
  ValidateLoginRequest,
  type ValidateLoginResponse,
} from './sign-in-records';

/** Milliseconds. Neither a logout nor its delay waits longer for an answer. */
const LOGOUT_PATIENCE = 10_000;

export interface Credentials {
  /** The user's name, or the card or telephone number of the other ways to sign in. */
  readonly username: string;
  readonly password: string;
  readonly uuid?: string;
  readonly nameDevice?: string;
  readonly longitude?: number;
  readonly latitude?: number;
}

class LoginState {
  logged = new CodeGetResponse<boolean>();
  countDownMFA$ = new CodeGetResponse<number>();
  maxInactiveIntervalWarningCountdown = new CodeGetResponse<number>();
  maxInactiveIntervalCountdown = new CodeGetResponse<number>();
  mfaInfoResponse = new CodeGetResponse<MFAResponse>();
  /** Seconds. */
  maxInactiveInterval = 600;
  loginData?: ValidateLoginResponse | null;
  selectedMethod?: LoginMethod;
}

/** Whether a customer is signed in, and the ways there and back: by hand, or after a time without answers from the server. */
@Injectable({ providedIn: 'root' })
export class LoginFacade extends facade('LoginFacade', LoginState, { keepAtLogout: true }) {
  readonly #oauthApi = inject(OauthPublicApi);
  readonly #loginApi = inject(LoginAuthApi);
  readonly #loginV2Api = inject(LoginV2AuthApi);
  readonly #logoutApi = inject(LogoutPublicApi);
  readonly #application = inject(ApplicationService);
  readonly #app = inject(AppService);
  readonly #sessionEnd = inject(SessionEnd);

  readonly #codeCountdown = new HolderCountdown(() => this.state.countDownMFA$);
  /** However often it is asked for, one request is under way. */
  readonly #logout = defer(() => this.#logoutApi.getLogout()).pipe(share());
  readonly #idle = new IdleCountdown(
    () => ({ warning: this.state.maxInactiveIntervalWarningCountdown, logout: this.state.maxInactiveIntervalCountdown }),
    () =>
      void this.tryDoLogout().catch((failure: unknown) =>
        console.debug('LoginFacade: the server did not confirm the logout.', forLog(failure)),
      ),
  );
  #session = {};

  readonly onLogout: Observable<void> = this.#sessionEnd.asObservable();
  readonly softLoginNativeAvailable = this.#offers('softLoginATMMobile', 'softLoginCcardMobile', 'softLoginIVRMobile');
  readonly generalSoftLoginIsActive = this.#offers('softLoginGlobalMobile');
  readonly softLoginATMNativeAvailable = this.#offers('softLoginATMMobile');
  readonly softLoginCcardNativeAvailable = this.#offers('softLoginCcardMobile');
  readonly softLoginIvrNativeAvailable = this.#offers('softLoginIVRMobile');

  constructor() {
    super();
    this.setLogged(false);
    this.#application.applicationResponse.valueNotNull$.subscribe(({ maxInactiveInterval }) => {
      if (maxInactiveInterval) this.state.maxInactiveInterval = maxInactiveInterval;
    });
  }

  get loginData() {
    return this.state.loginData;
  }
  get selectedMethod() {
    return this.state.selectedMethod;
  }
  set selectedMethod(method: LoginMethod | undefined) {
    this.state.selectedMethod = method;
  }

  get requiredMFA(): boolean {
    return !this.loginData?.skipMFA && this.#hasFactor;
  }
  get availableFingerprint(): boolean {
    const { hasFingerprint, isFingerprintOperative, hasAvailableFingerprint } = this.loginData ?? {};
    return !!(hasFingerprint || (isFingerprintOperative && hasAvailableFingerprint));
  }
  get hasSufficientPermissionsNative(): boolean {
    return !!this.loginData?.skipMFA || this.#hasFactor || this.availableFingerprint;
  }
  get termsAccepted(): boolean {
    return !this.termsUrl;
  }
  get termsUrl(): string | undefined {
    return this.loginData?.termsAndConditionsURL;
  }
  get isFastLogin(): boolean {
    return !!this.selectedMethod && this.selectedMethod !== LoginMethod.LOGIN;
  }

  doLogin({ username, nameDevice, ...credentials }: Credentials, lastMethod: string): Observable<ValidateLoginResponse> {
    return this.#doLoginPost({ ...credentials, username, nameDevice, type: 'FULL', lastMethod });
  }

  doSoftLoginDebitCard({ username, password, uuid, longitude, latitude }: Credentials): Observable<ValidateLoginResponse> {
    return this.#doLoginPost({ atmCardNumber: username, password, uuid, longitude, latitude, type: 'ATM' });
  }

  doSoftLoginCreditCard({ username, password, uuid }: Credentials): Observable<ValidateLoginResponse> {
    return this.#doLoginPost({ creditCardNumber: username, password, uuid, type: 'CCARD' });
  }

  doSoftLoginPhone({ username, password, uuid, longitude, latitude }: Credentials): Observable<ValidateLoginResponse> {
    return this.#doLoginPost({ ivrNumber: username, password, uuid, longitude, latitude, type: 'IVR' });
  }

  /** Asks for a one-time code to sign in with. A 409 says that the last one is too recent, so the customer has to wait then too. */
  getMfa(international: boolean, purpose = 'LOGIN'): Observable<SendOTPResponse> {
    const startWaiting = () => this.#codeCountdown.start(this.#app.getMFACooldown());
    return this.#refreshed(() => this.#loginApi.postMfa({ body: new SendOTPRequest({ international, purpose }) })).pipe(
      tap({
        next: startWaiting,
        error: (failure) => {
          if (hasStatus(failure, 409) && !this.countDownMFA$.value) startWaiting();
        },
      }),
    );
  }

  doMfa(type: string, codeOTP: string, uuid?: string, nameDevice?: string): Observable<unknown> {
    const body = new MFAValidateRequest({ codeOTP, purpose: 'LOGIN', type, nameDevice, ...(uuid && { uuid }) });
    return this.#loginV2Api.putMfa({ body }).pipe(tap(() => this.setLogged(true)));
  }

  acceptTerms(): Observable<unknown> {
    return this.#application.getAppInfoAsObservable().pipe(
      switchMap(() => this.#loginApi.postTerms()),
      tap(() => {
        if (this.loginData) this.loginData.termsAndConditionsURL = '';
      }),
    );
  }

  loadMfaInfo(location: string): void {
    this.load('mfaInfoResponse', this.#loginApi.postMfaInfo({ body: new MFARequest({ location }) }));
  }

  setLogged(logged: boolean): void {
    this.state.logged.set(logged);
    if (logged) this.#idle.start(this.state.maxInactiveInterval);
    else this.#idle.stop();
  }

  setLoginData(data: ValidateLoginResponse | null): void {
    this.state.loginData = data;
  }

  clearLoginData(): void {
    this.reset();
  }

  /** Each answer from the server shows that the customer is still there. */
  refreshMaxInactiveIntervalCountdown(): void {
    if (this.logged.value) this.#idle.renew(this.state.maxInactiveInterval);
  }

  /** Sends a request of a customer who wants to stay. A logout that falls due meanwhile waits for the answer. */
  extendSession<T>(request: Observable<T>): Observable<T> {
    return defer(() => {
      this.#idle.patience = LOGOUT_PATIENCE;
      return request;
    }).pipe(finalize(() => (this.#idle.patience = 0)));
  }

  /** If the server refuses, the customer stays signed in. A 401 is no refusal: the server has ended the session itself. */
  async doLogout(): Promise<void> {
    const session = this.#session;
    await answerTo(this.#logout).catch((failure: unknown) => {
      if (!hasStatus(failure, 401)) throw failure;
    });
    this.#end(session);
  }

  /** Signs out whatever the server says, and soon, also if it says nothing. */
  async tryDoLogout(): Promise<void> {
    const session = this.#session;
    try {
      await answerTo(this.#logout.pipe(timeout(LOGOUT_PATIENCE)));
    } finally {
      this.#end(session);
    }
  }

  override reset(): void {
    this.#session = {};
    this.setLogged(false);
    this.#sessionEnd.next();
    this.setLoginData(null);
    this.state.countDownMFA$.clear();
    this.state.mfaInfoResponse.clear();
    this.#codeCountdown.stop();
  }

  /** A late answer to a logout doesn't end the session of the next customer. */
  #end(session: object) {
    if (session === this.#session) this.reset();
  }

  get #hasFactor(): boolean {
    return !!(this.loginData?.hasSoftToken || this.loginData?.hasSmsOtp);
  }

  #offers(...switches: (keyof ApplicationInformation)[]): Observable<boolean> {
    return defer(() => this.#application.applicationResponse.valueNotNull$).pipe(map((info) => switches.some((name) => !!info[name])));
  }

  /** Sends with the server's newest key and token. */
  #refreshed<T>(call: () => Observable<T>): Observable<T> {
    return defer(() => {
      this.#app.forceRefreshApplication();
      return call();
    });
  }

  #doLoginPost(login: Json<ValidateLoginRequest>): Observable<ValidateLoginResponse> {
    const body = new ValidateLoginRequest({ lastMethod: 'OTP', requestSms: false, grant_type: 'password', ...login });
    return this.#refreshed(() => this.#oauthApi.postToken({ body })).pipe(
      tap((answer) => {
        this.setLoginData(answer);
        // Also to false: an earlier login that stopped short of the dashboard must not count for this one.
        this.setLogged(this.hasSufficientPermissionsNative && !this.requiredMFA);
      }),
      catchError((failure: unknown) => throwError(() => withoutCode(failure))),
    );
  }
}

/** Customers may read the server's message, but never its code. */
function withoutCode(failure: unknown): unknown {
  if (!(failure instanceof Object)) return failure;
  const { json } = failure as { json?: { code?: unknown } };
  if (json?.code) json.code = ' ';
  return Object.assign(failure, { code: ' ' });
}
