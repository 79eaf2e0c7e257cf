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
  /** Also those before and behind the text. */
  readonly keepsBlanks: boolean = false;

  /** What is left of a typed text, however long. */
  sanitize(typed: string, inCapitals = this.forceUppercase()): string {
    const model = this.model();
    const isForLatinDigits = this.replaceArabicNumbers() || (this.config?.replaceArabicNumbers && model.wantsLatinDigits);
    const latin = isForLatinDigits ? NumberUtils.getNumberFromArabicNumber(typed) : typed;
    return model.clean(inCapitals ? latin.toUpperCase() : latin);
  }
}
