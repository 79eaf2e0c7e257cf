import { booleanAttribute, Directive, input } from '@angular/core';
import { NumberUtils } from '@framework/core/util/number-utils';
import { ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { type ZuiInputFieldModel } from '../model/text-models';

/** A field whose text never holds what its checks forbid. */
@Directive()
export abstract class ZuiSanitizedInputComponent<
  Model extends ZuiInputFieldModel = ZuiInputFieldModel,
> extends ZuiFormFieldInputComponent<Model> {
  readonly forceUppercase = input(false, { transform: booleanAttribute });
  readonly replaceArabicNumbers = input(false, { transform: booleanAttribute });

  /** What is left of a typed text. */
  sanitize(typed: string, inCapitals = this.forceUppercase()): string {
    const latin = this.replaceArabicNumbers() ? NumberUtils.getNumberFromArabicNumber(typed) : typed;
    const cleaned = this.model().clean(inCapitals ? latin.toUpperCase() : latin);
    return cleaned.slice(0, this.model().maxLength);
  }
}
