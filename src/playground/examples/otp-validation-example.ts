/*
 * Holds the models behind a sample of asking for a one-time code: two text fields and a choice
 * between SMS and biometric ID. The component creates the form once, when it is itself created,
 * and exposes it to its template. The class has no handlers, so it does nothing itself with what
 * is typed or chosen.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiFormLayoutComponent } from '@kit/foundation/form-layout/form-layout';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiSeparatorComponent } from '@kit/foundation/separator/separator';
import { ZuiTabControlComponent } from '@kit/foundation/tabs/tab-control';
import { ZuiTabItemComponent } from '@kit/foundation/tabs/tab-item';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { BoxComponent } from '@shared/display/box/box';

class OtpValidationExampleForm extends ZuiFormModel {
  /**
   * Both text fields have a placeholder but no label and no validators, so no rule is set here for
   * what is typed.
   */
  readonly smsField = new ZuiTextFieldModel({ placeholder: 'Input SMS Code' });
  readonly smsCode = new ZuiTextFieldModel({ placeholder: 'smsCode' });
  /**
   * The default refers to an entry by its value and not by its text: '1' starts the choice on SMS,
   * '2' would start it on Biometric ID. If the values are renumbered, the default has to follow.
   * The texts are fixed English and don't pass through translation.
   */
  readonly radioField = new ZuiSelectModel({
    data: [
      { text: 'SMS', value: '1' },
      { text: 'Biometric ID', value: '2' },
    ],
    defaultValue: '1',
  });
}

/** How a code is asked for. Nothing is sent, counted or checked here. */
@Component({
  selector: 'ravo-app-otp-validation-example',
  imports: [
    BoxComponent,
    NgTemplateOutlet,
    TermsAndConditionsComponent,
    TranslatePipe,
    ZuiFormComponent,
    ZuiFormLayoutComponent,
    ZuiIconComponent,
    ZuiPanelComponent,
    ZuiRadioToggleFieldComponent,
    ZuiSeparatorComponent,
    ZuiTabControlComponent,
    ZuiTabItemComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './otp-validation-example.html',
})
export class OtpValidationExampleComponent {
  /**
   * Protected is enough, as only the template reads it.
   */
  protected readonly form = new OtpValidationExampleForm();
}
