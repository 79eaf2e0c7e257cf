/*
 * Prints the email address and mobile number from the register form on the onboarding facade, so a
 * parent has nothing to pass in. The host has no box of its own and leaves the layout to the
 * parent.
 */
import { Component, inject } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { PhoneNumberFormatPipe } from '@shared/text/phone-number-pipes';

/** Where the bank reaches the applicant, as text. */
@Component({
  selector: 'ravo-contact-details',
  imports: [PhoneNumberFormatPipe, TextViewerComponent, TranslatePipe, ZuiTextComponent],
  template: `
    @if (login?.email; as email) {
      <ravo-text-viewer boldValue [label]="'public.onboarding.login.labels.email.label' | translate" [value]="email" />
    }
    <div>
      <zui-text fontSize="xs" color="secondary">{{ 'public.onboarding.login.labels.mobile_number.label' | translate }}</zui-text>
      <zui-text weight="bold"><span [innerHTML]="login?.mobileNumber | phoneNumberFormat"></span></zui-text>
    </div>
  `,
  styles: ':host { display: contents; }',
})
export class ContactDetailsComponent {
  /**
   * Taken once, so a form assigned later isn't seen by a living instance. An empty email drops its
   * row, while the mobile row stays.
   */
  protected readonly login = inject(OnboardingFacade).registerForm;
}
