/*
 * Collects the login of a newcomer and makes sure that the user name is free before the flow goes
 * on. One inquiry serves both ways of asking, leaving the name field and pressing Proceed, and a
 * toast tells the answer. Proceed waits for that answer, stores the form on the facade, where the
 * later views read it, and lets 'confirm' follow. Once an account exists, email and number appear
 * as text instead of fields.
 */
import { Component, inject } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { BoxComponent } from '@shared/display/box/box';
import { filter, tap } from 'rxjs';
import { FormPageComponent } from '../application/form-page';
import { ContactDetailsComponent } from './contact-details';
import { CreateLoginForm } from './create-login-form';

/** What the newcomer will sign in with, and where the bank reaches them. */
@Component({
  selector: 'ravo-onboarding-create-login-view',
  imports: [BoxComponent, ContactDetailsComponent, FormPageComponent, ZuiPasswordFieldComponent, ZuiTextFieldComponent],
  template: `
    <ravo-onboarding-form-page heading="public.onboarding.login.title" [intro]="['public.onboarding.login.note']" (proceed)="proceed()">
      <ravo-box type="card">
        <zui-text-field autocomplete="username" [model]="form.userName" (blurEvent)="checkName()" />
        <zui-password-field [model]="form.password" />
        <zui-password-field [model]="form.confirmPassword" />
        @if (!hasAccount) {
          <zui-text-field class="zui-form-field--ltr" inputMode="email" [model]="form.email" />
          <zui-text-field [model]="form.mobileNumber" />
        }
      </ravo-box>
      @if (hasAccount) {
        <ravo-box type="card"><ravo-contact-details /></ravo-box>
      }
    </ravo-onboarding-form-page>
  `,
})
export class OnboardingCreateLoginViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #onboarding = inject(OnboardingFacade);
  readonly #users = inject(UserFacade);
  readonly #toasts = inject(ZuiNotificationService);
  readonly #texts = inject(TranslateService);
  /** Who has pressed Proceed needn't hear that the name is free. */
  #showsSuccess = true;

  protected readonly form = new CreateLoginForm();
  /** The account is open with this address and number, so they can't be changed here any more. */
  protected readonly hasAccount = !!this.#onboarding.createAccountResponse.value;
  readonly #isFree = new Inquiry({
    question: () => (this.form.userName.getValid() ? this.form.userName.value : null),
    request: (name) => this.#users.postIsUsernameFree(name, { silent: true }),
    onDemand: true,
    isFinal: Boolean,
    // The name comes from the inquiry and not from the field, which may have been edited while the
    // request ran. An empty answer counts as taken.
    answered: (isFree, name) => this.#tell(name, !!isFree),
  });

  /**
   * An earlier Proceed may have left the flag at false, so it is raised again: leaving the field
   * announces a free name even after a failed try to go on.
   */
  protected checkName(): void {
    this.#showsSuccess = true;
    this.#isFree.ask();
  }

  protected proceed(): void {
    if (!this.form.check()) return;
    // Has to come before the wait, because #tell reads the flag when the answer arrives.
    this.#showsSuccess = false;
    // A taken name is stopped by the filter, so the form isn't stored; the applicant hears of it
    // through #tell.
    const chosen = this.#isFree.whenAnswered().pipe(
      // The form stays open while the name is asked for.
      filter((isFree) => !!isFree && this.form.check()),
      tap(() => {
        // The views that follow read registerForm as they are constructed, so it is stored before
        // the value passes on to sendEventAfter and the step changes.
        this.#onboarding.registerForm = this.form.getValues();
        this.#toasts.hideAllNotifications();
      }),
    );
    this.#activeFlow.sendEventAfter(chosen, { name: 'confirm' });
  }

  /**
   * A free name gives a success toast after leaving the field and none after Proceed; a taken one
   * gives a danger toast in both cases. The facade gets the name and old toasts go before that
   * choice, so both happen even when nothing is shown.
   */
  #tell(name: string, isFree: boolean): void {
    this.#onboarding.username = name;
    this.#toasts.hideAllNotifications();
    if (isFree && !this.#showsSuccess) return;
    const title = this.#texts.instant(`public.onboarding.login.notifications.${isFree ? 'user_available' : 'error_user_is_taken'}`);
    this.#toasts[isFree ? 'success' : 'danger']({ title, level: ZuiNotificationLevel.Normal, customNotificationClass: 'no-overlay' });
  }
}
