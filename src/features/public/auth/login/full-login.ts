import { inject, Injectable, signal } from '@angular/core';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { LoginMethod } from '@framework/core/choices';
import { DeviceFacade } from '@framework/core/device-facades';
import { hasStatus } from '@framework/core/failures';
import { LoginFacade } from '@framework/core/login';
import { type ValidateLoginResponse } from '@framework/core/sign-in-records';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowEvent } from '@framework/flows/flow-records';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { FhpManagerService } from '@native/fhp-manager';
import { defer, forkJoin, tap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { AfterLogin } from './after-login';

/** Signs in with name and password, and may then propose the phone's biometrics in place of codes. */
@Injectable()
export class FullLogin {
  readonly #activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);
  readonly #after = inject(AfterLogin);
  readonly #users = inject(UserFingerprintDataService);
  readonly #fingerprints = inject(FingerprintFacade);
  readonly #device = inject(DeviceFacade);
  readonly #fraudProtection = inject(FhpManagerService);
  readonly #notices = inject(AuthNotices);
  /** The second factor that was last preferred on this phone. */
  #lastMethod = 'OTP';
  #hasBiometrics = false;

  /** The customer has to say whether fingerprint login, which is off, is to be switched on again. */
  readonly asksToReactivate = signal(false);

  constructor() {
    this.#users.getUserLoginPreferedMethod().subscribe((method) => (this.#lastMethod = method === 'OTP' ? 'OTP' : 'FINGERPRINT'));
    this.#users.checkBiometrics().subscribe({
      next: () => (this.#hasBiometrics = true),
      error: (failure: unknown) => console.debug('Fingerprint login is not proposed here.', failure),
    });
  }

  send(username: string, password: string): void {
    const request = defer(() => {
      this.#notices.clear();
      this.#users.username = username;
      this.#fraudProtection.setLoginAttempt(username);
      const uuid = this.#fingerprints.deviceUUID.value ?? undefined;
      const credentials = { username, password, uuid, nameDevice: this.#device.deviceInfo?.name, ...this.#after.position };
      return forkJoin({
        answer: this.#login.doLogin(credentials, this.#lastMethod),
        // What the phone knows of this user decides on the next step too.
        hasToken: this.#users.hasFingerprintToken(),
        wasAsked: this.#users.hasShowedFingerprintPopup(),
      });
    }).pipe(tap({ error: (failure) => this.#refused(failure) }));

    this.#activeFlow.sendEventAfter(request, ({ answer, hasToken, wasAsked }) => {
      this.#users.hasFingerprintTokenFlag = hasToken;
      this.#users.reactivateFingerprintModalShowed = wasAsked;
      this.#users.setFingerprintLoginResponseData(answer);
      if (answer.hasFingerprint) this.#fingerprints.setHasFingerprint(true);
      this.#login.selectedMethod = LoginMethod.LOGIN;
      this.#fraudProtection.setCustomerCif(answer.cif);
      const event = this.#after.event();
      return event?.name === 'mfa' ? this.#proposal(answer, event) : event;
    });
  }

  /** Before the first code on this phone the customer is asked, once, whether a finger is to do instead. */
  #proposal(answer: ValidateLoginResponse, code: FlowEvent): FlowEvent | undefined {
    const { isFingerprintOperative, hasAvailableFingerprint } = this.#users;
    if (!isFingerprintOperative || !hasAvailableFingerprint || !this.#hasBiometrics) return code;
    if (this.#users.neverUserFingerprint()) {
      this.#users.setUserFingerprintPopup(true).subscribe(() => this.#activeFlow.sendEvent({ name: 'registrationFingerprintTerms' }));
      return undefined;
    }
    if (!this.#users.hasFingerprintButNotActive(answer)) return code;
    this.asksToReactivate.set(true);
    return undefined;
  }

  /** What was typed stays. */
  #refused(failure: unknown): void {
    this.#users.username = null;
    if (hasStatus(failure, 401)) this.#notices.tell(failure, ZuiNotificationLevel.Trivial);
  }
}
