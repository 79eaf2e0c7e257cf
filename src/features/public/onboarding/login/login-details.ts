/*
 * Shows the user name together with the contact details, as a block that several steps can share.
 * It changes nothing itself: a click on the action just emits edit, and the parent decides what
 * follows. The confirmation view uses it that way to go back, while the callback view shows it
 * without the action.
 */
import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { ContactDetailsComponent } from './contact-details';

/** The login that the applicant has chosen, without its password. */
@Component({
  selector: 'ravo-login-details',
  imports: [ContactDetailsComponent, GenericWrapperComponent, TextViewerComponent, TranslatePipe],
  template: `
    <ravo-generic-wrapper
      [title]="'common.details' | translate"
      [action]="isEditable() ? ('common.edit' | translate) : null"
      (actionEvent)="edit.emit()"
    >
      <ravo-text-viewer boldValue [label]="'public.onboarding.login.labels.username' | translate" [value]="login?.userName" />
      <ravo-contact-details />
    </ravo-generic-wrapper>
  `,
  styles: ':host { display: block; }',
})
export class LoginDetailsComponent {
  /**
   * The transform lets a parent write the bare attribute: its empty string becomes true, and
   * leaving it out keeps false.
   */
  readonly isEditable = input(false, { transform: booleanAttribute });
  readonly edit = output();

  protected readonly login = inject(OnboardingFacade).registerForm;
}
