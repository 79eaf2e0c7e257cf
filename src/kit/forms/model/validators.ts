import { type AbstractControl, type ValidatorFn, Validators } from '@angular/forms';
import { NumberUtils } from '@framework/core/util/number-utils';
import { randomId } from '@kit/foundation/core/crypto-random';
import { isIban } from './iban';
import { type ZuiGroupError, type ZuiValidatorFunction } from './validator-record';

/**
 * One emoji with what joins and colours it. Digits are emojis to Unicode too, so they count only as keycap sequences.
 */
const EMOJI =
  /(?:[\p{Extended_Pictographic}\p{Regional_Indicator}\p{Emoji_Modifier}]|[\d#*]\uFE0F?\u20E3)[\u200D\uFE0F\u{E0020}-\u{E007F}]*/u;
const EMAIL_NAME = "[a-z0-9`!#$%&'*+/=?^_{|}~-]+";
const DOMAIN_LABEL = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';

/** What a text must look like as a whole; an empty one passes. */
const patterns = {
  email: new RegExp(`^${EMAIL_NAME}(?:\\.${EMAIL_NAME})*@(?:${DOMAIN_LABEL}\\.)+${DOMAIN_LABEL}$`, 'i'),
  alphaNumeric: /^[a-zA-Z0-9]*$/,
  alphaNumericWithSpaces: /^[a-zA-Z0-9\s]*$/,
  mfa: /^[Z0-9]*$/,
  phoneNumber: /^\+*\(?\+*[0-9]{1,4}\)?[-\s./0-9]*$/,
  includeLowerCase: /[a-z]/,
  includeUpperCase: /[A-Z]/,
  onlyNumbers: /^[0-9]*$/,
  arabicAlphaNumeric: /^[\u0600-\u06FF0-9]+$/,
  arabicAlphaNumericWithSpaces: /^[\u0600-\u06FF0-9\s]+$/,
  arabic: /^[\u0600-\u06FF]+$/,
  arabicWithSpaces: /^[\u0600-\u06FF\s]+$/,
  latin: /^[a-zA-Z]*$/,
  latinWithSpaces: /^[a-zA-Z\s]*$/,
  latinAndArabicAlphaNumeric: /^[\u0600-\u06FFa-zA-Z0-9]+$/,
  latinAndArabicAlphaNumericWithSpaces: /^[\u0600-\u06FFa-zA-Z0-9\s]+$/,
  url: /^https?:\/\/(?:www\.)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b[-a-zA-Z0-9()@:%_+.~#?&/=]*$/,
};
/** What a text field takes out as it is typed, for the checks that forbid it. Phone keyboards put a blank behind an address. */
const forbidden: Partial<Record<string, RegExp>> = {
  alphaNumeric: /[^a-zA-Z0-9_]/g,
  // Letters between digits or right before them stay, to be refused: without them two numbers of a pasted message would become one.
  onlyNumbers: /^\D*[^\p{L}\d](?=\d)|\D+$|[^\p{L}\d]/gu,
  mfa: /[^0-9]/g,
  phoneNumber: /[^-\s./0-9()+]/g,
  email: /^\s+|\s+$/g,
};
const STRICT_EMAIL =
  /^(?:[a-zA-Z]+(?:\.[^<>()[\]\\.,;:\s@"]+)*\d*|".+")@(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[a-zA-Z0-9-]+\.)+[a-zA-Z]{2,})$/;

/** A range of days, whose class comes with the date library and must not be loaded from here. */
interface DateRange {
  hasFromAndTo(): boolean;
  isToLessThanFrom(): boolean;
}
const isDateRange = (value: unknown): value is DateRange => typeof (value as DateRange | null)?.hasFromAndTo === 'function';

const isEmpty = (value: unknown) => NumberUtils.isNumberEmpty(value) || (Array.isArray(value) && value.length === 0);
const isAmount = (value: unknown, separators: readonly string[]) => {
  const [whole, fraction = '0', ...more] = String(value).split(new RegExp(`[${separators.join('').replace(/[\]\\^-]/g, '\\$&')}]`));
  return /^-?\d+$/.test(whole) && /^\d+$/.test(fraction) && !more.length;
};
/** Both ends of a range of numbers, if both are there. */
const ends = (value: { from?: unknown; to?: unknown } | null | undefined): [number, number] => [
  NumberUtils.isNumberEmpty(value?.from) ? NaN : Number(value?.from),
  NumberUtils.isNumberEmpty(value?.to) ? NaN : Number(value?.to),
];
const checkedIn = (control: AbstractControl) => Object.values(control.getRawValue() ?? {}).filter(Boolean).length;

/** Whether a media type, or its family followed by "/*", is among those accepted. */
export const matchesMimeType = (type: string | null | undefined, accepted: string | readonly string[]) =>
  !!type && [type, `${type.split('/')[0]}/*`].some((each) => accepted.includes(each));

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Rule = (value: any, control: AbstractControl) => boolean;

/** A check that reports its own name with a value. */
const check = (name: string, passes: Rule, error: unknown = true, params?: readonly unknown[]): ZuiValidatorFunction => ({
  name,
  validatorFn: (control) => (passes(control.value, control) ? null : { [name]: error }),
  params,
});
/** A check with one parameter, which is also the value of its error. */
const checkWith =
  <P>(name: string, passes: (value: unknown, parameter: P, control: AbstractControl) => boolean) =>
  (parameter: P) =>
    check(name, (value, control) => passes(value, parameter, control), parameter, [parameter]);
/** The same for numbers. An empty field passes, what isn't a number doesn't. */
const compare = (name: string, passes: (value: number, limit: number) => boolean) =>
  checkWith<number>(name, (value, limit) => NumberUtils.isNumberEmpty(value) || passes(Number(value), limit));
/** Its digits are 0 to 9, and it has no range of Arabic letters, where the others stand. */
const wantsLatinDigits = (pattern: string | RegExp) => /0-9|\\d/.test(String(pattern)) && !String(pattern).includes('\\u06');
const platformCheck =
  <P>(name: string, validator: (parameter: P) => ValidatorFn) =>
  (parameter: P): ZuiValidatorFunction => ({ name, validatorFn: validator(parameter), params: [parameter] });

const amountFn = (separators: readonly string[]) =>
  check('amount', (value) => NumberUtils.isNumberEmpty(value) || isAmount(value, separators), true, [separators]);

const textChecks = Object.fromEntries(
  Object.entries(patterns).map(([name, pattern]) => [
    name,
    {
      ...check(name, (value) => isEmpty(value) || pattern.test(String(value))),
      forbids: forbidden[name],
      wantsLatinDigits: wantsLatinDigits(pattern),
    },
  ]),
) as Readonly<Record<keyof typeof patterns, ZuiValidatorFunction>>;

/** The kit's checks: ready ones, which are the same object each time, and functions that make one. */
export const ZuiValidators = {
  ...textChecks,

  required: check('required', (value) => !isEmpty(value) && (!isDateRange(value) || value.hasFromAndTo())),
  requiredNoSpaces: check('requiredNoSpaces', (value) => /\S/.test(String(value ?? ''))),
  requiredTrue: check('requiredTrue', (value) => value === true),
  amount: amountFn(['.']),
  strictEmail: { ...check('strictEmail', (value) => STRICT_EMAIL.test(String(value ?? ''))), forbids: forbidden['email'] },
  iban: { ...check('iban', (value) => isEmpty(value) || isIban(String(value))), wantsLatinDigits: true },
  noEmojis: { ...check('noEmojis', (value) => isEmpty(value) || !EMOJI.test(String(value))), forbids: new RegExp(EMOJI, 'gu') },

  amountFn,
  minOptionsSelected: checkWith<number>('minOptionsSelected', (value, n) => Array.isArray(value) && value.length >= n),
  maxOptionsSelected: checkWith<number>('maxOptionsSelected', (value, n) => Array.isArray(value) && value.length <= n),
  minItemsChecked: checkWith<number>('minItemsChecked', (_value, n, control) => checkedIn(control) >= n),
  maxItemsChecked: checkWith<number>('maxItemsChecked', (_value, n, control) => checkedIn(control) <= n),
  minNumber: compare('minNumber', (value, limit) => value >= limit),
  maxNumber: compare('maxNumber', (value, limit) => value <= limit),
  greaterThan: compare('greaterThan', (value, limit) => value > limit),
  lowerThan: compare('lowerThan', (value, limit) => value < limit),
  includeDigits: checkWith<number>('includeDigits', (value, n) => isEmpty(value) || new RegExp(`[0-9]{${n}}`).test(String(value))),
  maxLength: platformCheck('maxlength', Validators.maxLength),
  minLength: platformCheck('minlength', Validators.minLength),
  /** A text must match as a whole. Angular's own anchors would hold only the first and the last of "a|b|c". */
  pattern: (pattern: string | RegExp): ZuiValidatorFunction => ({
    name: 'pattern',
    validatorFn: Validators.pattern(pattern && typeof pattern === 'string' ? `^(?:${pattern})$` : pattern),
    params: [pattern],
    wantsLatinDigits: wantsLatinDigits(pattern),
  }),

  toGreaterThanFrom: () =>
    check('toGreaterThanFrom', (value) => {
      const [from, to] = ends(value);
      return !(to < from);
    }),
  toDifferentThanFrom: () =>
    check('toDifferentThanFrom', (value) => {
      const [from, to] = ends(value);
      return to !== from;
    }),
  toGreaterThanFromDates: () =>
    check('toGreaterThanFromDates', (value) => !isDateRange(value) || !value.hasFromAndTo() || !value.isToLessThanFrom()),

  acceptFileType: (accept: string | readonly string[]) =>
    check('file-accept', (file: File | null | undefined) => !file || matchesMimeType(file.type, accept), { accept }),

  /** For a form: two of its fields hold the same. The second one shows the error. */
  groupEquals: (first: string, second: string): ZuiValidatorFunction => {
    // A form may compare several pairs, each with an error of its own.
    const name = randomId('groupEquals_');
    return {
      name,
      resourceKey: 'groupEquals',
      validatorFn: (group) => {
        const [a, b] = [group.get(first), group.get(second)];
        if (!a || !b || a.value === b.value) return null;
        return { [name]: { isGroupValidator: true, showErrorOn: [b], validateOn: [a, b], replaceData: {} } satisfies ZuiGroupError };
      },
    };
  },
};
