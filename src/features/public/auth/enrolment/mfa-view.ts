/*
 * Enrols the phone with a second factor and stores the token that comes back. The embedded factor
 * component collects the code and is given doMfa to run with it. From there the order is fixed:
 * post the code, mark the login as done, store the token, go to the summary. Cancelling from any
 * of the outputs runs declineEnrolment, which sets the login method back to SMS codes.
 */
import { Component, inject, signal } from '@angular/core';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { RegisterFingerPrintRequest } from '@domains/identity/models/finger';
import { DeviceFacade } from '@framework/core/login/device-facades';
import { LoginFacade } from '@framework/core/login/login';
import { unexpected } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { defer, switchMap, tap } from 'rxjs';
import { AuthPageComponent } from '../auth-page';
import { AuthMfaComponent, type SecondFactor } from '../mfa/auth-mfa';
import { leadToDeviceStep } from '../next-step';
import { declineEnrolment } from './decline-enrolment';
import { EnrolmentReferenceComponent } from './enrolment-reference';

/** A code by SMS enrols the phone, which then keeps the token for the next login. */
@Component({
  selector: 'ravo-auth-registration-fingerprint-view',
  imports: [AuthMfaComponent, AuthPageComponent, EnrolmentReferenceComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-auth-page (back)="onCancel()">
      <ravo-auth-mfa mfaType="VARENTAMOBILEFINGERPRINT" [doMfa]="doMfa" (isMfaReady)="isMfaReady.set(true)" (cancel)="onCancel()" />
      <ravo-enrolment-reference />
      @if (isMfaReady()) {
        <zui-button
          deliberate
          type="full"
          typeStyle="tertiary"
          id="authRegisterCancel"
          [text]="'common.cancel' | translate"
          (execute)="onCancel()"
        />
      }
    </ravo-auth-page>
  `,
  host: { class: 'layout-public-views' },
})
export class RegistrationFingerprintMfaViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);
  readonly #fingerprints = inject(FingerprintFacade);
  readonly #device = inject(DeviceFacade);
  readonly #users = inject(UserFingerprintDataService);

  /**
   * Keeps this page's own Cancel button hidden until the factor component reports that it is
   * ready.
   */
  protected readonly isMfaReady = signal(false);
  protected readonly onCancel = declineEnrolment();

  /**
   * An arrow function, because it is handed to another component as an input and still needs this
   * one's fields.
   */
  protected readonly doMfa = ({ mfaValue, mfaType }: SecondFactor) =>
    defer(() => {
      // Built inside defer, so each subscription takes the reference and device id as they are at
      // that moment. A null reference is sent as undefined.
      const body = new RegisterFingerPrintRequest({
        codeOTP: mfaValue,
        enrollmentReference: this.#fingerprints.fingerprintReferenceResponse.value ?? undefined,
        uuid: this.#device.deviceInfo?.uuid,
        type: mfaType,
      });
      return this.#fingerprints.postAuthenticationFinger({ body });
    }).pipe(
      // The enrolment's code also counts as the second factor of this login.
      tap(() => this.#login.setLogged(true)),
      switchMap(({ fingerToken }) => {
        // An answer without a token fails, since there would be nothing to keep for the next
        // login.
        if (!fingerToken) throw unexpected();
        // The summary event waits for this store to emit; if storing fails, the flow doesn't move
        // to the summary. The device step operator stands last, so failures from the steps before
        // it reach it too.
        return this.#users.setUserFingerprintToken(fingerToken);
      }),
      tap(() => this.#go('registrationFingerprintSummary')),
      leadToDeviceStep((step) => this.#go(step)),
    );

  #go(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
