import { distinctUntilChanged, filter, type Observable } from 'rxjs';
import { ZuiDescribedFieldModel } from './field-model';
import { given, text, withOptions } from './options';
import { ZuiValidators } from './validators';

/** What a field mainly takes, by the first of these checks that it has. */
const inputTypes = [
  ['mfa', 'mFA'],
  ['phoneNumber', 'phoneNumber'],
  ['onlyNumbers', 'onlyNumber'],
  ['alphaNumeric', 'alphaNumeric'],
] as const;
export type ZuiInputType = (typeof inputTypes)[number][1] | 'default';

export abstract class ZuiInputFieldModel extends withOptions(ZuiDescribedFieldModel<string | null>, {
  placeholder: text,
  /** What else must not be typed. */
  preventInput: given<RegExp | undefined>(),
}) {
  get inputType(): ZuiInputType {
    return inputTypes.find(([name]) => this.includeValidator(name))?.[1] ?? 'default';
  }

  /** The kit's own check, not another one of the same name. */
  includeValidator(name: keyof typeof ZuiValidators): boolean {
    return this.validators.some((record) => record.function === ZuiValidators[name]);
  }

  preventEmojis(): boolean {
    return this.includeValidator('noEmojis');
  }

  preventNoAlphaNumeric(): boolean {
    return this.includeValidator('alphaNumeric');
  }

  preventNoNumeric(): boolean {
    return this.includeValidator('onlyNumbers') || this.includeValidator('mfa');
  }

  preventNoPhoneNumber(): boolean {
    return this.includeValidator('phoneNumber');
  }

  preventCustom(): boolean {
    return !!this.preventInput;
  }

  /** Its checks refuse Arabic-Indic digits. */
  get wantsLatinDigits(): boolean {
    return this.validators.some((record) => record.function.wantsLatinDigits);
  }

  /** The text without the characters that the field's checks forbid, written as they want it. */
  clean(text: string): string {
    const checks = this.validators.map((record) => record.function);
    const forbidden = [...checks.map(({ forbids }) => forbids), this.preventInput].filter((each) => !!each);
    const allowed = forbidden.reduce((cleaned, each) => cleaned.replace(each, ''), text);
    return checks.reduce((written, { rewrites }) => rewrites?.(written) ?? written, allowed);
  }

  /** Without what the field is about to take out again, and without repeats. */
  override get valueChange$(): Observable<string | null> {
    return super.valueChange$.pipe(
      filter((value) => !value || this.clean(value) === value),
      distinctUntilChanged(),
    );
  }
}

export class ZuiTextFieldModel extends ZuiInputFieldModel {}
export class ZuiPasswordFieldModel extends ZuiInputFieldModel {}
export class ZuiTextareaFieldModel extends ZuiInputFieldModel {}
