/*
 * Signs in with name and password and, if the customer is not logged in after that, swaps the same
 * form to a code field. The form and the button both call submit, which picks its request by
 * needsCode. What happens next is decided by the state of the login facade, not by the value that
 * the request emits.
 */
import { Component, inject, signal } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { LoginFacade } from '@framework/core/login';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiPasswordFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { of, switchMap } from 'rxjs';

/** Plain, until the sign-in screens stand: name and password, then the code if the bank wants one. */
@Component({
  imports: [TranslatePipe, ZuiButtonComponent, ZuiFormComponent, ZuiPanelComponent, ZuiPasswordFieldComponent, ZuiTextFieldComponent],
  template: `
    <zui-panel [header]="false">
      <zui-form (submit)="submit()">
        @if (needsCode()) {
          <zui-text-field [model]="code" autocomplete="one-time-code" />
        } @else {
          <zui-text-field [model]="username" autocomplete="username" />
          <zui-password-field [model]="password" autocomplete="current-password" />
        }
      </zui-form>
      <zui-button type="full" typeStyle="primary" [text]="'public.auth.login' | translate" (execute)="submit()" />
    </zui-panel>
  `,
})
export class LoginPage {
  readonly #login = inject(LoginFacade);
  readonly #activeFlow = inject(FlowFacade);
  readonly #translate = inject(TranslateService);

  /**
   * Nothing here sets this back to false, so once the code field is shown each further submit
   * sends a code.
   */
  protected readonly needsCode = signal(false);
  protected readonly username = new ZuiTextFieldModel({ id: 'username', label: this.#translate.stream('public.auth.username') });
  protected readonly password = new ZuiPasswordFieldModel({ id: 'password', label: this.#translate.stream('public.auth.password') });
  protected readonly code = new ZuiTextFieldModel({ id: 'code', label: this.#translate.stream('components.mfa.sms_placeholder') });

  protected submit(): void {
    const call = this.needsCode() ? this.#login.doMfa('OTP', this.code.value ?? '') : this.#sendPassword();
    call.subscribe(() => {
      // Example: the password is accepted but a code is due, so logged is false and the code field
      // appears. The next submit calls doMfa, and if logged is then true, 'confirm' is sent.
      if (this.#login.logged.value) this.#activeFlow.sendEvent({ name: 'confirm' });
      else this.needsCode.set(true);
    });
  }

  /**
   * The second request waits inside switchMap because requiredMFA is read only after doLogin has
   * answered. Without a second factor the answer is passed on unchanged, so submit gets a value
   * either way.
   */
  #sendPassword() {
    return this.#login
      .doLogin({ username: this.username.value ?? '', password: this.password.value ?? '' }, 'OTP')
      .pipe(switchMap((answer) => (this.#login.requiredMFA ? this.#login.getMfa(false) : of(answer))));
  }
}
