/*
 * Builds the three login forms, each a plain text field with a secret one, from shared validators
 * and translated placeholders. The helpers call inject for each field, so a form can only be
 * created in an injection context, such as a field initialiser of a component.
 */
import { inject } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { LOGIN_FIELD_VALIDATORS as rules } from '@shared/fields/validators/login-field-validators';

/**
 * Takes the whole rule entry and picks its validators, so callers can pass an entry of the shared
 * rules as it stands.
 */
const options = (id: string, placeholder: TextKey, { validators }: { readonly validators: readonly ZuiValidator[] }) => ({
  id,
  placeholder: inject(TranslateService).stream(placeholder),
  validators,
});
const textField = (...field: Parameters<typeof options>) => new ZuiTextFieldModel(options(...field));
const secretField = (...field: Parameters<typeof options>) => new ZuiPasswordFieldModel(options(...field));

export class FullLoginFormModel extends ZuiFormModel {
  readonly username = textField('username', 'public.auth.placeholder_username', rules.username);
  readonly password = secretField('password', 'public.auth.placeholder_password', rules.password);

  constructor() {
    super();
    // Field initialisers run after super() has returned, so this is the first point at which both
    // fields exist. The base constructor would not see them yet; the same holds for the forms
    // below.
    this.init();
  }
}

export class SoftLoginDebitCardFormModel extends ZuiFormModel {
  readonly debitCard = textField('debitCard', 'public.auth.placeholder_debit_card', rules.debitCard);
  readonly debitCardPin = secretField('debitCardPin', 'public.auth.placeholder_enter_pin', rules.debitcardPin);

  constructor() {
    super();
    this.init();
  }
}

export class SoftLoginPhoneNumberFormModel extends ZuiFormModel {
  readonly phone = textField('phone', 'public.auth.placeholder_phone', rules.phone);
  readonly phonePin = secretField('phonePin', 'public.auth.placeholder_enter_pin', rules.phonePin);

  constructor() {
    super();
    this.init();
  }
}
