import { type TextKey } from '@framework/i18n/text-key';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { atMost } from '@shared/fields/validators/app-validators';

const { required, noEmojis, onlyNumbers, maxLength, minLength, latinAndArabicAlphaNumericWithSpaces } = ZuiValidators;

export const REQUIRED_TEXT = [required, noEmojis];
export const SHORT_NAME = [...REQUIRED_TEXT, maxLength(10), minLength(1), latinAndArabicAlphaNumericWithSpaces];
export const ACCOUNT_NUMBER = [required, onlyNumbers, atMost(15)];

/** The keys that have a twin for the placeholder. */
export type FieldLabel = { [K in TextKey]: `${K}_placeholder` extends TextKey ? K : never }[TextKey];

export const labelled = (label: FieldLabel) => fieldTexts(label, `${label}_placeholder`);

export const textField = (
  label: FieldLabel,
  validators: readonly ZuiValidator[],
  more?: { readonly disabled?: true; readonly preventInput?: RegExp },
) => new ZuiTextFieldModel({ ...labelled(label), validators, ...more });

/** What these fields of a form hold, as a record takes it: an empty one stays unset. */
export const textsOf = <Name extends string>(form: Readonly<Record<NoInfer<Name>, ZuiTextFieldModel>>, ...names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, form[name].value || undefined])) as Partial<Record<Name, string>>;
