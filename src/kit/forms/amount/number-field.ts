import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, input, output, ViewEncapsulation } from '@angular/core';
import {
  provideFormField,
  ZuiFocusableElementDirective,
  ZuiFormFieldInputComponent,
  ZuiFormFieldRangeInputComponent,
} from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { type ZuiNumberModel, type ZuiNumberRangeModel } from '../model/number-models';
import { ZuiNumberCurrencyFloatingComponent } from './number-currency-floating';
import { ZuiNumberFieldDirective } from './number-input';

const parts = [
  NgTemplateOutlet,
  ZuiFocusableElementDirective,
  ZuiFormFieldInputWrapperComponent,
  ZuiNumberCurrencyFloatingComponent,
  ZuiNumberFieldDirective,
];

@Component({
  selector: 'zui-number-field',
  imports: parts,
  templateUrl: './number-field.html',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiNumberFieldComponent)],
  host: { class: 'zui-form-field--number' },
})
export class ZuiNumberFieldComponent extends ZuiFormFieldInputComponent<ZuiNumberModel> {
  readonly thousandSeparator = input(false, { transform: booleanAttribute });
  readonly currencyPosition = input<'start' | 'end' | 'floating'>('start');
  /** Refuses an edit that goes beyond `minNumber` or `maxNumber`, instead of showing an error. */
  readonly strictInput = input(false, { transform: booleanAttribute });
  readonly blurEvent = output();

  protected readonly ends = computed(() => [this.model()]);
}

@Component({
  selector: 'zui-number-range-field',
  imports: parts,
  templateUrl: './number-field.html',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiNumberRangeFieldComponent)],
  host: { class: 'zui-form-field--number-range' },
})
export class ZuiNumberRangeFieldComponent extends ZuiFormFieldRangeInputComponent<ZuiNumberRangeModel> {
  readonly thousandSeparator = input(false, { transform: booleanAttribute });
  readonly currencyPosition = input<'start' | 'end' | 'floating'>('start');
  readonly strictInput = input(false, { transform: booleanAttribute });
  readonly blurEvent = output();

  protected readonly ends = computed(() => {
    const { controlFrom, controlTo, id, idTo, placeholder, placeholderTo } = this.model();
    return [
      { control: controlFrom, id, placeholder },
      { control: controlTo, id: idTo, placeholder: placeholderTo },
    ];
  });
}
