/*
 * Collects the current password and the new one twice, then starts the change. The form's submit
 * and the button both end in proceed, which checks the form, builds the request and moves the flow
 * to confirm after the facade's call. Nothing is handed to the confirm page directly; it takes the
 * response from the facade.
 */
import { Component, inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { ChangePassword } from '@domains/settings/models/user-settings';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SettingsChangePasswordFormModel } from './password-form';

/** The current password, and the new one twice. */
@Component({
  selector: 'ravo-settings-change-password-transaction-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiPasswordFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.username_password.change_password_title">
      <ravo-title>{{ 'common.details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <zui-password-field autocomplete="current-password" [model]="form.currentLoginPassword" />
        <zui-password-field [model]="form.newLoginPassword" />
        <zui-password-field [model]="form.confirmLoginPassword" />
        <ravo-page-foot>
          <zui-button
            id="settingsChangePasswordTransactionProceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SettingsChangePasswordTransactionViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #settings = inject(SettingsFacade);

  /**
   * Made with the page, so a new instance of the page starts with a new form.
   */
  protected readonly form = new SettingsChangePasswordFormModel();

  protected proceed(): void {
    // The check covers the whole form, including the rule that the two new passwords match, so
    // nothing is sent while they differ.
    if (!this.form.check()) return;
    // The repeated password stays behind, as its work is done once the form has passed. The
    // fallbacks turn a null value into a string for the request; after a passed check the required
    // fields are filled.
    const body = new ChangePassword({
      alreadyExecuted: false,
      currentPassword: this.form.currentLoginPassword.value ?? '',
      newPassword: this.form.newLoginPassword.value ?? '',
    });
    // The event waits for the request, because the confirm page reads changePasswordResponse just
    // once, as it is built.
    this.#activeFlow.sendEventAfter(this.#settings.postChangePasswords({ body }), { name: 'confirm' });
  }
}
