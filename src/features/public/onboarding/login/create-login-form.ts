/*
 * Models the fields of the new login: user name, password twice, and contact details. One helper
 * sets up each field from its id, label, placeholder and validators, and fills in the value from
 * the facade's register form, so that someone who comes back finds the earlier entries. The form
 * has to be created in an injection context, because the helper calls inject.
 */
import { inject } from '@angular/core';
import { OnboardingFacade, type RegisterForm } from '@domains/identity/facades/onboarding-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { emailInvalid } from '@shared/fields/validators/app-validators';
import { LOGIN_FIELD_VALIDATORS } from '@shared/fields/validators/login-field-validators';
import { passwordsMatch, PUBLIC_PASSWORD_RULES } from '@shared/identity/password-rules';
import { mobileNumber } from '../application/application-form';

/**
 * Cuts the common prefix off: 'public.onboarding.login.labels.email.label' becomes 'email.label'.
 * Key has to be a type parameter, since a conditional type goes through a union member by member
 * only then.
 */
type Label<Key = TextKey> = Key extends `public.onboarding.login.labels.${infer Name}` ? Name : never;

const { required } = ZuiValidators;
const mobile = [required, ...mobileNumber('', 'public.onboarding.login.error_pattern_phone_number')];

function options(id: keyof RegisterForm, label: Label, placeholder: Label, validators: readonly ZuiValidator[]) {
  const text = (name: Label) => inject(TranslateService).stream(`public.onboarding.login.labels.${name}`);
  return { id, label: text(label), placeholder: text(placeholder), validators, defaultValue: inject(OnboardingFacade).registerForm?.[id] };
}

export class CreateLoginForm extends ZuiFormModel {
  readonly userName = new ZuiTextFieldModel(options('userName', 'username', 'username', LOGIN_FIELD_VALIDATORS.username.validators));
  readonly password = new ZuiPasswordFieldModel(options('password', 'password.label_new', 'password.placeholder', PUBLIC_PASSWORD_RULES));
  /**
   * Needs only to be filled in here; whether it equals the password takes two fields and is
   * checked by the form.
   */
  readonly confirmPassword = new ZuiPasswordFieldModel(
    options('confirmPassword', 'password.label_confirm', 'password.placeholder', [required]),
  );
  readonly email = new ZuiTextFieldModel(options('email', 'email.label', 'email.placeholder', [emailInvalid]));
  readonly mobileNumber = new ZuiTextFieldModel(options('mobileNumber', 'mobile_number.label', 'mobile_number.placeholder', mobile));

  constructor() {
    super();
    // The fields are created after super() returns, so init is called here and not by the base
    // constructor, which would run before they exist.
    this.init([passwordsMatch('password', 'confirmPassword')]);
  }
}
