/*
 * Shows three code inputs: a short SMS code, a six-digit PIN and one hidden by a mask. The form
 * sets lengths, labels and validators, and the template binds each model to the same field
 * component, adding the mask by an attribute. The form also goes to form-states.
 */
import { Component } from '@angular/core';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPinCodeModel, ZuiPinCodeToggleModel } from '@kit/forms/model/pin-code-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiPinCodeFieldComponent } from '@kit/forms/pin/pin-code-field';
import { FormStates } from './form-states';
import { sayText } from './say-text';

class CodeForm extends ZuiFormModel {
  /**
   * The minimum length catches a code that is only partly typed: 3 digits fail, 4 pass.
   */
  readonly code = new ZuiPinCodeToggleModel({
    label: sayText('Code from the SMS|الرمز المرسل برسالة'),
    description: sayText('Four digits|أربعة أرقام'),
    showPinCode: true,
    viewPinCodeToggle: false,
    validators: [ZuiValidators.required, ZuiValidators.minLength(4)],
  });
  readonly pin = new ZuiPinCodeToggleModel({
    label: sayText('New PIN|الرقم السري الجديد'),
    pinCodeLength: 6,
    validators: [ZuiValidators.required],
  });
  /**
   * Uses the plain model without the toggle; the hiding comes from useHiddenMask in the template,
   * not from here.
   */
  readonly masked = new ZuiPinCodeModel({ label: sayText('Hidden by stars|مخفي بالنجوم') });

  constructor() {
    super();
    // Waits until the three models are assigned.
    this.init();
  }
}

@Component({
  imports: [FormStates, ZuiFormComponent, ZuiPinCodeFieldComponent],
  template: `
    <form-states [form]="form" />
    <zui-form>
      <zui-pin-code-field [model]="form.code" />
      <zui-pin-code-field [model]="form.pin" />
      <zui-pin-code-field useHiddenMask [model]="form.masked" />
    </zui-form>
  `,
})
export class CodeSamples {
  protected readonly form = new CodeForm();
}
