import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { PhoneNumberFormatPipe } from '@shared/text/phone-number-pipes';

/** The login that the applicant has chosen, without its password. */
@Component({
  selector: 'ravo-login-details',
  imports: [GenericWrapperComponent, PhoneNumberFormatPipe, TextViewerComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-generic-wrapper
      [title]="'common.details' | translate"
      [action]="isEditable() ? ('common.edit' | translate) : null"
      (actionEvent)="edit.emit()"
    >
      <ravo-text-viewer boldValue [label]="'public.onboarding.login.labels.username' | translate" [value]="login?.userName" />
      @if (login?.email; as email) {
        <ravo-text-viewer boldValue [label]="'public.onboarding.login.labels.email.label' | translate" [value]="email" />
      }
      <div>
        <zui-text fontSize="xs" color="secondary">{{ 'public.onboarding.login.labels.mobile_number.label' | translate }}</zui-text>
        <zui-text weight="bold"><span [innerHTML]="login?.mobileNumber | phoneNumberFormat"></span></zui-text>
      </div>
    </ravo-generic-wrapper>
  `,
  styles: ':host { display: block; }',
})
export class LoginDetailsComponent {
  readonly isEditable = input(false, { transform: booleanAttribute });
  readonly edit = output();

  protected readonly login = inject(OnboardingFacade).registerForm;
}
