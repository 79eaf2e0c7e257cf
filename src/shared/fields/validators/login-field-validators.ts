import { type TextKey } from '@framework/i18n/text-key';
import { type ZuiValidatorRecord } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import {
  isNotArabic,
  notIncludeSpecialCharactersDotUnderscore,
  notStartOrFinishWithSpecialChar,
  specialCharactersAdjacents,
} from './app-validators';

const { required, noEmojis, minLength, maxLength, onlyNumbers, pattern, phoneNumber } = ZuiValidators;

const startsWithDigit = pattern(/^[0-9]/);
const pin = { validators: [required, noEmojis, startsWithDigit, minLength(4), maxLength(4)] };
const phone = [required, noEmojis, phoneNumber];

const idNumber: ZuiValidatorRecord = {
  type: 'error',
  customResourceKey: 'zui-component.form.error-pattern_iqama' satisfies TextKey,
  function: pattern(/^[12]/),
};

/** What the fields of the sign-in forms take. Other forms add rules of their own behind these. */
export const LOGIN_FIELD_VALIDATORS = {
  username: {
    validators: [
      minLength(6),
      maxLength(16),
      noEmojis,
      required,
      isNotArabic,
      notStartOrFinishWithSpecialChar,
      notIncludeSpecialCharactersDotUnderscore,
      specialCharactersAdjacents,
    ],
  },
  password: { validators: [required, noEmojis, minLength(6), maxLength(8)] },
  debitCard: { validators: [required, startsWithDigit, minLength(16), maxLength(19), onlyNumbers] },
  debitcardPin: pin,
  creditCard: { validators: [required, noEmojis, startsWithDigit, minLength(16), maxLength(16)] },
  phone: { validators: [...phone, minLength(8), maxLength(8)], onlyType: phone },
  phonePin: pin,
  iqama: { validators: [required, idNumber, minLength(10), maxLength(10), onlyNumbers] },
};
