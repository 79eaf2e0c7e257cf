import { inject, Injectable } from '@angular/core';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { DeviceFacade } from '@framework/core/device-facades';
import { LoginMethod } from '@framework/core/choices';
import { hasStatus, markAsShown } from '@framework/core/failures';
import { LoginFacade } from '@framework/core/login';
import { type ValidateLoginResponse } from '@framework/core/sign-in-records';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { FhpManagerService } from '@native/fhp-manager';
import { forkJoin, tap } from 'rxjs';
import { bankWords } from '../bank-words';
import { oneCall } from '../one-call';
import { AfterLogin } from './after-login';

/** Signs in with name and password. */
@Injectable()
export class FullLogin {
  readonly #login = inject(LoginFacade);
  readonly #after = inject(AfterLogin);
  readonly #users = inject(UserFingerprintDataService);
  readonly #fingerprints = inject(FingerprintFacade);
  readonly #device = inject(DeviceFacade);
  readonly #fraudProtection = inject(FhpManagerService);
  readonly #notifications = inject(ZuiNotificationService);
  readonly #texts = inject(TranslateService);
  readonly #send = oneCall();
  /** The second factor that was last preferred on this phone. */
  #lastMethod = 'OTP';

  constructor() {
    this.#users.getUserLoginPreferedMethod().subscribe((method) => (this.#lastMethod = method === 'OTP' ? 'OTP' : 'FINGERPRINT'));
  }

  send(username: string, password: string): void {
    this.#send(
      () => {
        this.#users.username = username;
        this.#fraudProtection.setLoginAttempt(username);
        const uuid = this.#fingerprints.deviceUUID.value ?? undefined;
        const credentials = { username, password, uuid, nameDevice: this.#device.deviceInfo?.name, ...this.#after.position };
        return forkJoin({
          answer: this.#login.doLogin(credentials, this.#lastMethod).pipe(tap({ error: (failure) => this.#refused(failure) })),
          // The next step depends on them.
          hasToken: this.#users.hasFingerprintToken(),
          wasAsked: this.#users.hasShowedFingerprintPopup(),
        });
      },
      ({ answer, hasToken, wasAsked }) => {
        this.#users.hasFingerprintTokenFlag = hasToken;
        this.#users.reactivateFingerprintModalShowed = wasAsked;
        this.#accepted(answer);
      },
    );
  }

  #accepted(answer: ValidateLoginResponse): void {
    this.#users.setFingerprintLoginResponseData(answer);
    if (answer.hasFingerprint) this.#fingerprints.setHasFingerprint(true);
    this.#login.selectedMethod = LoginMethod.LOGIN;
    this.#after.goOn();
    this.#fraudProtection.setCustomerCif(answer.cif);
  }

  /** What was typed stays. */
  #refused(failure: unknown): void {
    this.#users.username = null;
    if (!hasStatus(failure, 401)) return;
    this.#notifications.danger({ ...bankWords(failure, this.#texts), level: ZuiNotificationLevel.Trivial });
    markAsShown(failure);
  }
}
