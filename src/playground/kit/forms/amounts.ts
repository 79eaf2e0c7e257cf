/*
 * Shows number fields in different set-ups: with a currency, without decimals, with strict input
 * and as a range. The form defines the limits and validators, while the template picks the look
 * and typing behaviour through attributes on each field. The same form also goes to form-states,
 * above the fields.
 */
import { Component } from '@angular/core';
import { ZuiNumberFieldComponent, ZuiNumberRangeFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberModel, ZuiNumberRangeModel } from '@kit/forms/model/number-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { FormStates } from './form-states';
import { sayText } from './say-text';

class AmountForm extends ZuiFormModel {
  /**
   * Required and limited to 1 up to 50000, so 0.50 lies below the range although two decimals are
   * allowed.
   */
  readonly amount = new ZuiNumberModel({
    label: sayText('Amount|المبلغ'),
    placeholder: '0.00',
    currency: 'SAR',
    decimals: 2,
    minNumber: 1,
    maxNumber: 50000,
    validators: [ZuiValidators.required],
  });
  /**
   * Passes no decimals, unlike the other models here, and leaves that to the model's default.
   */
  readonly whole = new ZuiNumberModel({
    label: sayText('Whole riyals|ريالات كاملة'),
    currency: 'SAR',
    validators: [ZuiValidators.required],
  });
  /**
   * The limit is set here, but strictInput is set on the field in the template; the sample needs
   * both.
   */
  readonly strict = new ZuiNumberModel({ label: sayText('At most 1,000|ألف كحد أقصى'), decimals: 2, currency: 'SAR', maxNumber: 1000 });
  /**
   * One model serves both inputs, hence the second label and placeholder for the end of the range.
   */
  readonly range = new ZuiNumberRangeModel({
    label: sayText('From|من'),
    labelTo: sayText('To|إلى'),
    placeholder: '0.00',
    placeholderTo: '0.00',
    decimals: 2,
    validators: [ZuiValidators.required],
  });

  constructor() {
    super();
    // Comes last, when all four models have been assigned.
    this.init();
  }
}

@Component({
  imports: [FormStates, ZuiFormComponent, ZuiNumberFieldComponent, ZuiNumberRangeFieldComponent],
  template: `
    <form-states [form]="form" />
    <zui-form>
      <zui-number-field thousandSeparator [model]="form.amount" />
      <zui-number-field thousandSeparator currencyPosition="end" [model]="form.whole" />
      <zui-number-field strictInput currencyPosition="floating" [model]="form.strict" />
      <zui-number-range-field thousandSeparator [model]="form.range" />
    </zui-form>
  `,
})
export class AmountSamples {
  protected readonly form = new AmountForm();
}
