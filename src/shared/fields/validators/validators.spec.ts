import { FormControl } from '@angular/forms';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { installValidators, normalizeValidators, type ZuiValidator } from '@kit/forms/model/validator-record';
import * as app from './app-validators';
import { LOGIN_FIELD_VALIDATORS as login } from './login-field-validators';

/** The names of the errors that a value has in a field with these checks. */
function errors(validators: ZuiValidator | readonly ZuiValidator[], value: unknown): string {
  const control = new FormControl(value);
  installValidators(control, normalizeValidators([validators].flat()));
  return Object.keys(control.errors ?? {}).join(' ');
}

it.each<[keyof Omit<typeof app, 'beetwenDaysNotAvailable' | 'atMost'>, string, passing: unknown[], failing: unknown[]]>([
  ['appCheckboxRequired', 'appCheckboxRequired', [true], [false, null, 'true']],
  ['notOnlyWhitespaces', 'required', ['', null, ' a '], ['   ', '\u00A0\n']],
  ['onlyNumbers', 'onlyNumbers', ['0551', ''], ['50.75', '12a']],
  ['startNumber966', 'pattern', ['966501234567', '966', ''], ['0501234567', '+966501234567', '966a']],
  ['fixedLength10Or13', 'pattern', ['1234567890', '1234567890123'], ['12345678901', '123456789', '123456789\n0']],
  [
    'emailInvalid',
    'emailInvalid',
    ['a@b.c', 'jo.hn+x@mail.my-firm.com', 'Sara_@x.com', ''],
    ['.a@b.co', 'a..b@c.co', 'a.@b.co', 'a @b.co', 'a@b', 'a@b.c-o', '@b.co', 'a@b@c.co', 'a@.', 'see a@b.co'],
  ],
  ['isNotArabic', 'isNotArabic', ['sara.1'], ['saraس']],
  ['notIncludeSpecialCharactersDotUnderscore', 'notIncludeSpecialCharacters', ['a.b_1', 'a b'], ['a-b']],
  ['notIncludeSpecialCharactersSpaces', 'notIncludeSpecialCharacters', ['a b'], ['a.b_1']],
  ['notIncludeSpecialCharactersAlphanumeric', 'notIncludeSpecialCharacters', ['ab1'], ['a.b', 'a b']],
  ['notStartOrFinishWithSpecialChar', 'notStartOrFinishWithSpecialChar', ['a.b', 'a'], ['_ab', 'ab.']],
  ['specialCharactersAdjacents', 'specialCharactersAdjacents', ['a.b_c'], ['a._b', 'a__b']],
  ['latinAndArabicWithSpaces', 'latinAndArabicWithSpaces', ['New York', 'الرياض'], ['Paris 5', 'a-b']],
  ['notStartWithSpace', 'notStartWithSpace', ['a b'], [' a']],
  ['notDoubleSpace', 'notDoubleSpace', ['a b c'], ['a  b']],
])('%s', (name, error, passing, failing) => {
  for (const value of passing) expect([value, errors(app[name], value)]).toEqual([value, '']);
  for (const value of failing) expect([value, errors(app[name], value)]).toEqual([value, error]);
});

it('says that a text is too long, and leaves it whole', () => {
  const field = new ZuiTextFieldModel({ validators: [app.atMost(3)] });
  expect([errors(app.atMost(3), '123'), errors(app.atMost(3), '1234'), field.maxLength]).toEqual(['', 'maxlength', undefined]);
});

it('refuses ranges that begin or end on certain days', () => {
  const range = (from?: number, to?: number) => ({ from: from && { day: from }, to: to && { day: to } });
  const check = (value: unknown) => errors(app.beetwenDaysNotAvailable(29, 31), value) !== '';
  expect([range(5, 28), range(29, 10), range(1, 31), range(), null].map(check)).toEqual([false, true, true, false, false]);
});

it.each<[keyof typeof login, value: string, errors: string]>([
  ['username', 'sa.ra_1', ''],
  ['username', 'sa..ra', 'specialCharactersAdjacents'],
  ['username', '.saras', 'notStartOrFinishWithSpecialChar'],
  ['username', 'a'.repeat(17), 'maxlength'],
  ['password', 'Pass12', ''],
  ['debitCard', '4'.repeat(19), ''],
  ['debitCard', '4'.repeat(15), 'minlength'],
  ['debitcardPin', '1abc', ''],
  ['debitcardPin', 'a123', 'pattern'],
  ['creditCard', '4'.repeat(17), 'maxlength'],
  ['phone', '123456789', 'maxlength'],
  ['iqama', '2123456789', ''],
  ['iqama', '3123456789', 'pattern'],
  ['iqama', '212345678', 'minlength'],
])('%s takes "%s" with "%s"', (field, value, expected) => {
  expect(errors(login[field].validators, value)).toBe(expected);
});
