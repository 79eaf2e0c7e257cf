import { TestBed } from '@angular/core/testing';
import { TranslateService } from '@framework/i18n/translate-service';
import { of } from 'rxjs';
import { SettingsChangePasswordFormModel } from './changePassword/transaction/password-form';
import { SettingsChangeUserIdFormModel } from './changeUserId/transaction/user-id-form';

beforeEach(() => TestBed.configureTestingModule({ providers: [{ provide: TranslateService, useValue: { stream: of } }] }));

it.each<[password: string, broken: string[]]>([
  ['abc123', []],
  ['a 1#bcd', []],
  ['abcdef', ['includeNumbers']],
  ['123456', ['includeCharacters']],
  ['ab12', ['minLength', 'minlength']],
  ['abcde1234', ['maxLength']],
])('the new password "%s" breaks %j', (password, broken) => {
  const form = TestBed.runInInjectionContext(() => new SettingsChangePasswordFormModel());
  form.setValues({ currentLoginPassword: 'old', newLoginPassword: password, confirmLoginPassword: password });
  expect([Object.keys(form.newLoginPassword.getItemErrors() ?? {}), form.check()]).toEqual([broken, !broken.length]);
});

it.each<[userId: string, broken: string[]]>([
  ['omar new 1', []],
  ['a234567890123456', []],
  ['omar1', ['minlength']],
  ['a2345678901234567', ['maxlength']],
  ['.omar1', ['notStartOrFinishWithSpecialChar']],
  ['om._ar', ['specialCharactersAdjacents']],
  ['om-ar1', ['notIncludeSpecialCharacters']],
  ['omعar1', ['isNotArabic', 'notIncludeSpecialCharacters']],
])('the new user ID "%s" breaks %j', (userId, broken) => {
  const form = TestBed.runInInjectionContext(() => new SettingsChangeUserIdFormModel());
  form.newUserId.value = userId;
  expect([Object.keys(form.newUserId.getItemErrors() ?? {}), form.check()]).toEqual([broken, !broken.length]);
});
