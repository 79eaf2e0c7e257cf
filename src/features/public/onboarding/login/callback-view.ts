/*
 * Has the newcomer confirmed by a phone call and then moves the flow on. The view orders a call as
 * soon as it is constructed, and CallBack keeps the state of that call. The template shows the
 * verification block while the call is shown, or a button for another try after a failed order.
 * Once the call is confirmed, 'confirm' goes to the flow.
 */
import { Component, inject, signal } from '@angular/core';
import { OnboardingFacade, SAUDI_DIAL_PREFIX } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { CallBack } from '@shared/confirmation/call-back/call-back';
import { IvrVerificationComponent } from '@shared/confirmation/call-back/ivr-verification';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { PageFootComponent } from '@shared/page/page-foot';
import { OtpPhoneNumberMaskedPipe } from '@shared/text/phone-number-pipes';
import { tap } from 'rxjs';
import { OnboardingPageComponent } from '../onboarding-page';
import { LoginDetailsComponent } from './login-details';

/** The account is open. The bank calls, and the confirmed call creates the login. */
@Component({
  selector: 'ravo-onboarding-callback-view',
  imports: [
    IvrVerificationComponent,
    LoginDetailsComponent,
    OnboardingPageComponent,
    OtpPhoneNumberMaskedPipe,
    PageFootComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  providers: [provideIvrVerification()],
  template: `
    <ravo-onboarding-page heading="public.onboarding.login.title">
      <ravo-login-details />
      <ravo-page-foot>
        @if (call.isShown()) {
          <app-ivr-verification
            data-main
            [phoneNumber]="phoneNumber | otpPhoneNumberMasked"
            (callMePress)="call.order()"
            (confirmPress)="call.ask()"
          />
        } @else if (hasOrderFailed()) {
          <zui-button
            type="full"
            typeStyle="secondary"
            [text]="'components.ivr_verification.call_again' | translate"
            (execute)="call.order()"
          />
        }
      </ravo-page-foot>
    </ravo-onboarding-page>
  `,
})
export class OnboardingCallbackViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #onboarding = inject(OnboardingFacade);

  /**
   * With no form on the facade this is the bare prefix, not a text that ends in 'undefined'.
   */
  protected readonly phoneNumber = SAUDI_DIAL_PREFIX + (this.#onboarding.registerForm?.mobileNumber ?? '');
  /**
   * Set by a failed order and never set back. The template asks call.isShown() first, so after a
   * later order succeeds and the block appears, the old flag has no effect.
   */
  protected readonly hasOrderFailed = signal(false);
  protected readonly call = new CallBack({
    // tap notes the error without handling it, so CallBack still receives the failure.
    order: () => this.#onboarding.generateIvr().pipe(tap({ error: () => this.hasOrderFailed.set(true) })),
    ask: () => this.#onboarding.inquireIvrAndCreateUser(),
    confirmed: () => this.#activeFlow.sendEvent({ name: 'confirm' }),
  });

  constructor() {
    this.#onboarding.resetOtp();
    // Nothing in the template could order the first call: the foot is empty until the call is
    // shown or an order has failed.
    this.call.order();
  }
}
