import { distinctUntilChanged, filter, type Observable } from 'rxjs';
import { ZuiDescribedFieldModel } from './field-model';
import { given, text, withOptions } from './options';
import { FORBIDDEN_BY, ZuiValidators } from './validators';

/** What a field mainly takes, by the first of these checks that it has. */
const inputTypes = [
  [ZuiValidators.mfa, 'mFA'],
  [ZuiValidators.phoneNumber, 'phoneNumber'],
  [ZuiValidators.onlyNumbers, 'onlyNumber'],
  [ZuiValidators.alphaNumeric, 'alphaNumeric'],
] as const;
export type ZuiInputType = (typeof inputTypes)[number][1] | 'default';

export abstract class ZuiInputFieldModel extends withOptions(ZuiDescribedFieldModel<string | null>, {
  placeholder: text,
  /** What else must not be typed. */
  preventInput: given<RegExp | undefined>(),
}) {
  get inputType(): ZuiInputType {
    return inputTypes.find(([validator]) => this.includeValidator(validator))?.[1] ?? 'default';
  }

  /** The kit's own check, not another one of the same name. */
  includeValidator(validator: (typeof ZuiValidators)[keyof typeof ZuiValidators]): boolean {
    return this.validators.some((record) => record.function === validator);
  }

  preventEmojis(): boolean {
    return this.includeValidator(ZuiValidators.noEmojis);
  }

  preventNoAlphaNumeric(): boolean {
    return this.includeValidator(ZuiValidators.alphaNumeric);
  }

  preventNoNumeric(): boolean {
    return this.includeValidator(ZuiValidators.onlyNumbers) || this.includeValidator(ZuiValidators.mfa);
  }

  preventNoPhoneNumber(): boolean {
    return this.includeValidator(ZuiValidators.phoneNumber);
  }

  preventCustom(): boolean {
    return !!this.preventInput;
  }

  /** The text without the characters that the field's checks forbid. */
  clean(text: string): string {
    const forbidden = this.validators.flatMap((record) => FORBIDDEN_BY.get(record.function) ?? []);
    return [...forbidden, this.preventInput ?? []].flat().reduce((cleaned, each) => cleaned.replace(each, ''), text);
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
