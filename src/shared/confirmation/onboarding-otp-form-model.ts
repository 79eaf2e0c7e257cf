import { type TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';

/** The code of four digits that confirms a newcomer's phone. */
export class OnboardingOtpFormModel extends ZuiFormModel {
  readonly smsField: ZuiPasswordFieldModel;

  constructor(translate: TranslateService) {
    super();
    this.smsField = new ZuiPasswordFieldModel({
      id: 'smsField',
      placeholder: translate.instant('components.mfa.sms_placeholder'),
      validators: [ZuiValidators.required, ZuiValidators.onlyNumbers, ZuiValidators.minLength(4), ZuiValidators.maxLength(4)],
    });
    this.init();
  }
}
