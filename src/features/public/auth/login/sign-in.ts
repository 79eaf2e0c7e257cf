import { inject, Injectable } from '@angular/core';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { LoginMethod } from '@framework/core/codes/choices';
import { DeviceFacade } from '@framework/core/login/device-facades';
import { type Credentials, LoginFacade } from '@framework/core/login/login';
import { hasStatus } from '@framework/core/state/failures';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { FhpManagerService } from '@native/security/fhp-manager';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { defer, EMPTY, forkJoin, map, type Observable, of, switchMap, tap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { stepAfterLogin } from '../next-step';

/** What follows an accepted login: a step of the flow, a question, or nothing for a customer who may not go on. */
export type AfterLogin = ReturnType<typeof stepAfterLogin> | 'registrationFingerprintTerms' | 'reactivateFingerprint';

/** Sends the login and decides what follows. Loaded late, so that the login page is drawn first. */
@Injectable({ providedIn: 'root' })
export class SignIn {
  readonly #login = inject(LoginFacade);
  readonly #users = inject(UserFingerprintDataService);
  readonly #device = inject(DeviceFacade);
  readonly #location = inject(LocationService);
  readonly #fraudProtection = inject(FhpManagerService);
  readonly #notices = inject(AuthNotices);
  /** The second factor that whoever tried last prefers. */
  #lastMethod = 'OTP';
  #isFingerprintAvailable = false;

  /** For each visit of the login page. */
  prepare(): void {
    this.#users.getUserLoginPreferedMethod().subscribe((method) => (this.#lastMethod = method === 'OTP' ? 'OTP' : 'FINGERPRINT'));
    this.#isFingerprintAvailable = false;
    this.#users.checkBiometrics().subscribe({
      next: () => (this.#isFingerprintAvailable = true),
      error: (failure: unknown) => console.debug('Fingerprint login is not proposed here.', failure),
    });
  }

  withPassword(username: string, password: string): Observable<AfterLogin> {
    return defer(() => {
      this.#notices.clear();
      this.#users.username = username;
      this.#fraudProtection.setLoginAttempt(username);
      const { uuid, name: nameDevice } = this.#device.deviceInfo ?? {};
      return forkJoin({
        answer: this.#login.doLogin({ username, password, uuid, nameDevice, ...this.#position }, this.#lastMethod),
        // What the phone knows of this user decides on the next step too.
        hasToken: this.#users.hasFingerprintToken(),
        wasAsked: this.#users.hasShowedFingerprintPopup(),
      });
    }).pipe(
      tap({ error: (failure) => this.#refused(failure) }),
      switchMap(({ answer, hasToken, wasAsked }): Observable<AfterLogin> => {
        this.#users.hasFingerprintTokenFlag = hasToken;
        this.#users.reactivateFingerprintModalShowed = wasAsked;
        this.#users.setFingerprintLoginResponseData(answer);
        this.#login.selectedMethod = LoginMethod.LOGIN;
        this.#fraudProtection.setCustomerCif(answer.cif);
        const next = this.#next();
        return next === 'mfa' ? this.#proposal() : of(next);
      }),
    );
  }

  /** With the number of a card or of phone banking, and its PIN. The bank wants to know where the phone is. */
  withPin(username: string, password: string, send: (credentials: Credentials) => Observable<unknown>): Observable<AfterLogin> {
    return defer(() => {
      this.#notices.clear();
      const position = this.#position;
      if (!position) {
        // The last look may have failed, and the next by the clock is minutes away. This one serves the next press.
        if (this.#location.locationStatus === LocationStatus.ENABLED) this.#location.getCurrentLocation();
        this.#refuse();
        return EMPTY;
      }
      // What the phone knows of the last user is not about this one.
      this.#users.username = null;
      return send({ username, password, uuid: this.#device.deviceInfo?.uuid, ...position });
    }).pipe(map(() => this.#next()));
  }

  get #position(): { readonly latitude: number; readonly longitude: number } | undefined {
    const { locationStatus, currentLocation } = this.#location;
    if (locationStatus !== LocationStatus.ENABLED || !currentLocation) return undefined;
    const { latitude, longitude } = currentLocation.coords;
    return { latitude, longitude };
  }

  #next(): ReturnType<typeof stepAfterLogin> {
    const next = stepAfterLogin(this.#login);
    if (!next) this.#refuse();
    return next;
  }

  /** Proposes fingerprint login, or its reactivation, once for each user of this phone. */
  #proposal(): Observable<AfterLogin> {
    const { isFingerprintOperative, hasAvailableFingerprint } = this.#users;
    if (!isFingerprintOperative || !hasAvailableFingerprint || !this.#isFingerprintAvailable) return of('mfa');
    if (this.#users.neverUserFingerprint())
      return this.#users.setUserFingerprintPopup(true).pipe(map(() => 'registrationFingerprintTerms' as const));
    return of(this.#users.hasFingerprintButNotActive(this.#users) ? 'reactivateFingerprint' : 'mfa');
  }

  #refuse(): void {
    this.#notices.refuse('login.pages.login.errors.insuficient_permissions');
  }

  /** Other failures than a 401 are left to the error handler. */
  #refused(failure: unknown): void {
    this.#users.username = null;
    if (hasStatus(failure, 401)) this.#notices.tell(failure, ZuiNotificationLevel.Trivial);
  }
}
