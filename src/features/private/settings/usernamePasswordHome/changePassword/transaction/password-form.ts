/*
 * Defines the password form: required fields made by one helper, and a rule that compares two of
 * them.
 */
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { PASSWORD_CHECKLIST, passwordsMatch } from '@shared/identity/password-rules';

const { required, minLength } = ZuiValidators;

/**
 * The name goes into the id and both translation keys: 'new' gives the id newLoginPassword and a
 * label key that ends in new_login_password_label.
 */
const password = (name: 'current' | 'new' | 'confirm', validators: readonly ZuiValidator[]) =>
  new ZuiPasswordFieldModel({
    id: `${name}LoginPassword`,
    ...fieldTexts(
      `private.settings.username_password.${name}_login_password_label`,
      `private.settings.username_password.${name}_login_password_placeholder`,
    ),
    validators,
  });

export class SettingsChangePasswordFormModel extends ZuiFormModel {
  readonly currentLoginPassword = password('current', [required]);
  /**
   * The checklist and the minimum length of 6 apply to the new password alone; the current one
   * just has to be present.
   */
  readonly newLoginPassword = password('new', [required, ...PASSWORD_CHECKLIST, minLength(6)]);
  readonly confirmLoginPassword = password('confirm', [required]);

  constructor() {
    super();
    // The rule finds its fields by property name, so these strings must change with the fields.
    // Field initializers run as soon as super() returns, so the fields exist by now.
    this.init([passwordsMatch('newLoginPassword', 'confirmLoginPassword')]);
  }
}
