/*
 * Holds the second-factor form: the code from the SMS, a token code and the choice between the
 * methods, which starts with OTP. It must be created in an injection context, because a field
 * calls `inject`.
 */
import { inject } from '@angular/core';
import { MfaMethod } from '@domains/common/models/app-constants';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { codeField } from '@shared/confirmation/code-entry/code-entry';

export interface MfaTab {
  readonly text: string;
  readonly value: MfaMethod;
  readonly disabled?: boolean;
}

export class AuthMfaFormModel extends ZuiFormModel {
  readonly smsCode = codeField('smsCode');
  /** For a soft token, which this edition doesn't offer: no control shows it. */
  readonly tokenCode = new ZuiTextFieldModel({
    id: 'tokenCode',
    placeholder: inject(TranslateService).stream('components.mfa.token_code'),
    validators: [ZuiValidators.required],
  });
  readonly authSections = new ZuiSelectModel<MfaTab, MfaMethod>({
    defaultValue: MfaMethod.OTP,
    // A tab without the flag counts as enabled.
    isDisabledGetter: ({ disabled }: MfaTab) => !!disabled,
  });

  /**
   * Fields of a subclass are set only after `super()` returns, so `init` runs when they exist.
   */
  constructor() {
    super();
    this.init();
  }
}
