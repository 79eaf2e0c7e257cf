import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { fieldTexts } from '@shared/fields/field-texts';
import { LOGIN_FIELD_VALIDATORS } from '@shared/fields/validators/login-field-validators';

export class SettingsChangeUserIdFormModel extends ZuiFormModel {
  readonly currentUserId = new ZuiTextFieldModel({
    id: 'currentUserId',
    ...fieldTexts(
      'private.settings.username_password.current_user_id_label',
      'private.settings.username_password.current_user_id_placeholder',
    ),
    disabled: true,
  });
  readonly newUserId = new ZuiTextFieldModel({
    id: 'newUserId',
    ...fieldTexts('private.settings.username_password.new_user_id_label', 'private.settings.username_password.new_user_id_placeholder'),
    validators: LOGIN_FIELD_VALIDATORS.username.validators,
  });

  constructor() {
    super();
    this.init();
  }
}
