import { type TextKey } from '@framework/i18n/text-key';
import { type ZuiValidatorRecord } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { notIncludeSpecialCharactersAlphanumeric } from '@shared/fields/validators/app-validators';
import { LOGIN_FIELD_VALIDATORS } from '@shared/fields/validators/login-field-validators';

/** The kit finds a line's text by its name. An empty password meets none of them. */
const line = (name: string, pattern: RegExp): ZuiValidatorRecord => ({
  type: 'success',
  function: { name, validatorFn: ({ value }) => (pattern.test(String(value ?? '')) ? null : { [name]: true }) },
});

/** What a new password must have. Its field lists these lines and ticks those that hold; any other makes it invalid. */
export const PASSWORD_CHECKLIST = [
  line('includeCharacters', /[a-zA-Z]/),
  line('includeNumbers', /\d/),
  line('minLength', /^.{6,}$/s),
  line('maxLength', /^.{1,8}$/s),
];

/**
 * For a password that is chosen before signing in, which may have only letters and digits. Its length is left to the checklist:
 * the login's check would cut what is too long, unseen.
 */
export const PUBLIC_PASSWORD_RULES = [
  ...LOGIN_FIELD_VALIDATORS.password.validators.filter(({ name }) => name !== 'maxlength'),
  ...PASSWORD_CHECKLIST,
  notIncludeSpecialCharactersAlphanumeric,
];

/** For the `init` of a form, with the names of its two fields. The second one shows the error. */
export const passwordsMatch = (password: string, confirmation: string): ZuiValidatorRecord => ({
  type: 'error',
  customResourceKey: 'zui-component.form.error-passwords_doesnt_match' satisfies TextKey,
  function: ZuiValidators.groupEquals(password, confirmation),
});
