/*
 * Shows the chosen login once more and asks for the code sent to the phone; an accepted code
 * starts the opening of the account. If an account exists already, the view skips all this and
 * sends 'confirm' at once. Edit takes the applicant back a step, and Cancel ends the flow.
 */
import { Component, inject } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { PageFootComponent } from '@shared/page/page-foot';
import { OnboardingPageComponent } from '../onboarding-page';
import { accountOpener } from '../open-account';
import { LoginDetailsComponent } from './login-details';
import { OnboardingOtpComponent } from './onboarding-otp';

/** The right code opens the account. */
@Component({
  selector: 'ravo-onboarding-confirmation-view',
  imports: [LoginDetailsComponent, OnboardingOtpComponent, OnboardingPageComponent, PageFootComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-onboarding-page heading="public.onboarding.login.title">
      <ravo-login-details isEditable (edit)="go('back')" />
      <ravo-page-foot>
        @if (!hasAccount) {
          <ravo-onboarding-otp [mobileNumber]="mobileNumber" (accepted)="openAccount()" />
        }
        <zui-button deliberate id="cancel" type="full" typeStyle="tertiary" [text]="'common.cancel' | translate" (execute)="go('finish')" />
      </ravo-page-foot>
    </ravo-onboarding-page>
  `,
})
export class OnboardingConfirmationViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #onboarding = inject(OnboardingFacade);

  protected readonly openAccount = accountOpener();
  protected readonly mobileNumber = this.#onboarding.registerForm?.mobileNumber ?? '';
  /**
   * Read once, so an account opened while this view is up doesn't remove the code entry.
   */
  protected readonly hasAccount = !!this.#onboarding.createAccountResponse.value;

  constructor() {
    // Keeps a returning applicant from opening a second account. The code entry isn't rendered
    // either, and since it requests a code as soon as it starts, none is sent.
    if (this.hasAccount) this.go('confirm');
  }

  protected go(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
