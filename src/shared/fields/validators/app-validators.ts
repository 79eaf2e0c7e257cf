import { type TextKey } from '@framework/i18n/text-key';
import { type ZuiValidatorFunction, type ZuiValidatorRecord } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';

/** A check that reports an error under its name, with a text of the app. An empty text passes. */
const check = (
  name: string,
  customResourceKey: TextKey,
  fails: (value: string) => boolean,
  typing?: Pick<ZuiValidatorFunction, 'forbids' | 'wantsLatinDigits'>,
): ZuiValidatorRecord => ({
  type: 'error',
  customResourceKey,
  function: {
    name,
    validatorFn: ({ value }) => (value && fails(String(value)) ? { [name]: true } : null),
    forbids: typing?.forbids,
    wantsLatinDigits: typing?.wantsLatinDigits,
  },
});
const holds = (pattern: RegExp) => (value: string) => pattern.test(value);

const noSpecialCharacters = (others: RegExp) =>
  check('notIncludeSpecialCharacters', 'common.validators.onlyLettersNumbersArabicValidator', holds(others));

export const appCheckboxRequired: ZuiValidatorRecord = {
  type: 'error',
  customResourceKey: 'zui-component.form.error-required' satisfies TextKey,
  function: { name: 'appCheckboxRequired', validatorFn: ({ value }) => (value === true ? null : { appCheckboxRequired: true }) },
};

/** Reports under the key `required`, and so shows that message. */
export const notOnlyWhitespaces: ZuiValidatorRecord = {
  type: 'error',
  function: { name: 'notOnlyWhitespaces', validatorFn: ({ value }) => (value && !String(value).trim() ? { required: true } : null) },
};

/**
 * The kit's check takes out separators: 50.75 would become 5075. Here the customer is told, except of what can't be seen:
 * blanks, and the marks of direction that phones copy with a number.
 */
export const onlyNumbers: ZuiValidatorFunction = { ...ZuiValidators.onlyNumbers, forbids: /[\s\p{Cf}]/gu };

/** The kit's check of the length also has the field cut what is too long, unseen. This one leaves the text whole, and says so. */
export const atMost = (length: number): ZuiValidatorFunction => ({ ...ZuiValidators.maxLength(length), params: [] });

/** A range of days, whose class comes with the date library. */
interface DateRange {
  readonly from?: { readonly day: number } | null;
  readonly to?: { readonly day: number } | null;
}

/** Neither end of the range falls on these days of the month. */
export const beetwenDaysNotAvailable = (fromDay: number, toDay: number): ZuiValidatorRecord => {
  const isBetween = (date: DateRange['from']) => !!date && date.day >= fromDay && date.day <= toDay;
  return {
    type: 'error',
    customResourceKey: 'common.validators.invalid_date_range' satisfies TextKey,
    function: {
      name: 'beetwenDaysNotAvailable',
      params: [fromDay, toDay],
      validatorFn: ({ value }) => {
        const { from, to } = (value ?? {}) as DateRange;
        return isBetween(from) || isBetween(to) ? { beetwenDaysNotAvailable: { fromDay, toDay } } : null;
      },
    },
  };
};

export const startNumber966: ZuiValidatorRecord = {
  type: 'error',
  customResourceKey: 'common.validators.start_number' satisfies TextKey,
  function: ZuiValidators.pattern(/^966[0-9]*$/),
};

export const fixedLength10Or13: ZuiValidatorRecord = {
  type: 'error',
  customResourceKey: 'common.validators.fixed_length' satisfies TextKey,
  function: ZuiValidators.pattern(/^(.{10}|.{13})$/),
};

/** Before the at sign neither two dots in a row nor a sign at the start or a dot at the end. */
const EMAIL = /^(?![-+._]|[^@]*\.\.)[a-z0-9_+.-]*[a-z0-9_+-]@[a-z0-9_.-]+\.[a-z0-9_]+$/i;
export const emailInvalid = check('emailInvalid', 'common.validators.email_invalid', (value) => !EMAIL.test(value), ZuiValidators.email);

export const isNotArabic = check(
  'isNotArabic',
  'zui-component.form.success-includeCharacters',
  holds(/[\u0600-\u06FF\u0750-\u077F\uFB50-\uFC3F\uFE70-\uFEFC]/),
);

export const notIncludeSpecialCharactersDotUnderscore = noSpecialCharacters(/[^a-zA-Z0-9._\s]/);
export const notIncludeSpecialCharactersSpaces = noSpecialCharacters(/[^a-zA-Z0-9\s]/);
export const notIncludeSpecialCharactersAlphanumeric = noSpecialCharacters(/[^a-zA-Z0-9]/);

export const notStartOrFinishWithSpecialChar = check(
  'notStartOrFinishWithSpecialChar',
  'common.validators.notStartOrFinishWithSpecialChar',
  holds(/^[^a-zA-Z0-9]|[^a-zA-Z0-9]$/),
);
export const specialCharactersAdjacents = check(
  'specialCharactersAdjacents',
  'common.validators.specialCharactersAdjacents',
  holds(/[._]{2}/),
);
export const latinAndArabicWithSpaces = check(
  'latinAndArabicWithSpaces',
  'common.validators.latinAndArabicWithSpaces',
  holds(/[^a-zA-Z\s\u0600-\u06FF]/),
);
export const notStartWithSpace = check('notStartWithSpace', 'common.validators.notStartWithSpace', holds(/^\s/));
export const notDoubleSpace = check('notDoubleSpace', 'common.validators.notDoubleSpace', holds(/\s{2}/));
