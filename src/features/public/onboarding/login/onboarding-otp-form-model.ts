import { ZuiFormModel } from '@kit/forms/model/form-model';
import { codeField } from '@shared/confirmation/code-entry/code-entry';

/** The code of four digits that confirms a newcomer's phone. */
export class OnboardingOtpFormModel extends ZuiFormModel {
  readonly smsField = codeField('smsField');

  constructor() {
    super();
    this.init();
  }
}
