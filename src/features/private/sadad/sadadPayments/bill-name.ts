import { ZuiValidators } from '@kit/forms/model/validators';
import { notOnlyWhitespaces } from '@shared/fields/validators/app-validators';

const { required, maxLength, minLength, latinAndArabicAlphaNumeric } = ZuiValidators;

/** One word, where a bill is added and where it is renamed before paying. */
export const BILL_NAME_VALIDATORS = [required, notOnlyWhitespaces, latinAndArabicAlphaNumeric, maxLength(12), minLength(1)];
