/*
 * Holds the fields for new credentials and the copy of them that was submitted. The order of calls
 * matters: isComplete is asked first, submit then keeps the values, and only after that may the
 * form be locked, because locking writes the kept values back into the fields.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { LOGIN_FIELD_VALIDATORS } from '@shared/fields/validators/login-field-validators';
import { PUBLIC_PASSWORD_RULES, passwordsMatch } from '@shared/identity/password-rules';
import { type Credentials } from './journey';

/** A new password, twice, and for a registration the name that goes with it. */
export class UserDetailsFormModel extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  #submitted?: Credentials;

  /**
   * Present only if the form was made with a name; the other members tell the two kinds of form
   * apart by it.
   */
  readonly username?: ZuiTextFieldModel;
  readonly password = new ZuiPasswordFieldModel({
    id: 'password',
    label: this.#texts.stream('public.auth.password'),
    placeholder: this.#texts.stream('public.auth.placeholder_password'),
    validators: PUBLIC_PASSWORD_RULES,
  });
  readonly confirmPassword = new ZuiPasswordFieldModel({
    id: 'confirmPassword',
    label: this.#texts.stream('public.auth.password'),
    placeholder: this.#texts.stream('public.auth.input_password_repeat'),
    validators: [ZuiValidators.required],
  });

  constructor(hasName: boolean) {
    super();
    const placeholder = this.#texts.stream('public.auth.placeholder_username');
    if (hasName) this.username = new ZuiTextFieldModel({ id: 'username', placeholder, ...LOGIN_FIELD_VALIDATORS.username });
    // The two names given to passwordsMatch are the ids of the fields above and have to change
    // together with them.
    this.init([passwordsMatch('password', 'confirmPassword')]);
  }

  /** Without a name, two passwords that differ are told at the press. */
  get isComplete(): boolean {
    const { username, password, confirmPassword } = this;
    if (!username) return !password.control.invalid && !confirmPassword.control.invalid;
    // The check stops at the first field that isn't valid, so the ones after it aren't asked.
    return [username, password, confirmPassword].every((field) => field.getValid());
  }

  /** What is typed after this isn't sent. */
  submit(): Credentials {
    // An empty field is sent as an empty string, and so is the name where the form has none.
    return (this.#submitted = { username: this.username?.value ?? '', password: this.password.value ?? '' });
  }

  /** Locked, it shows what was submitted: typing goes on behind the loader. */
  set isLocked(isLocked: boolean) {
    for (const field of [this.username, this.password, this.confirmPassword]) {
      if (!field) continue;
      // Both password fields get the submitted password, as only the name field reads username.
      // Locked without a submit, the fields become null. Unlocking restores nothing: what was
      // typed in between is gone.
      if (isLocked) field.value = this.#submitted?.[field === this.username ? 'username' : 'password'] ?? null;
      field.disabled = isLocked;
    }
  }
}
