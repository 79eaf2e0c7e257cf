import { ZuiPasswordFieldModel } from '@kit/forms/model/text-models';
import { PASSWORD_CHECKLIST, PUBLIC_PASSWORD_RULES } from './password-rules';

const faults = (defaultValue: string, validators = PUBLIC_PASSWORD_RULES) =>
  Object.keys(new ZuiPasswordFieldModel({ defaultValue, validators }).getItemErrors() ?? {});

describe('a new password', () => {
  it.each([
    ['abc123', []],
    ['ABCD1234', []],
    ['ab-12 é', []],
    ['abcdef', ['includeNumbers']],
    ['123456', ['includeCharacters']],
    ['abc12', ['minLength']],
    ['abcd12345', ['maxLength']],
    ['', ['includeCharacters', 'includeNumbers', 'minLength', 'maxLength']],
  ])('"%s" leaves these lines of the checklist open: %j', (password, open) => {
    expect(faults(password, PASSWORD_CHECKLIST)).toEqual(open);
  });

  it.each([
    ['abc-123', 'notIncludeSpecialCharacters'],
    ['abc 123', 'notIncludeSpecialCharacters'],
    // Without "maxlength", with which the field would cut it.
    ['abcd12345', 'maxLength'],
  ])('that is chosen before signing in can not be "%s", because of %s', (password, fault) => {
    expect(faults(password)).toEqual([fault]);
  });
});
