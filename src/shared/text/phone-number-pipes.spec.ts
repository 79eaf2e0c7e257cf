import { OtpPhoneNumberMaskedPipe, PhoneNumberFormatPipe } from './phone-number-pipes';

it.each([
  ['501234567', '<bdo dir="ltr"> +966\u00A0501\u00A0234\u00A0567 </bdo>'],
  ['0501234567', '<bdo dir="ltr"> +966\u00A0501\u00A0234\u00A0567 </bdo>'],
  ['call 966501234567 now', '<bdo dir="ltr"> +966\u00A0501\u00A0234\u00A0567 </bdo>'],
  ['50123456', '50123456'],
  ['<img src=x>', '&#60;img src=x&#62;'],
  [undefined, undefined],
])('writes %s as %s', (text, expected) => expect(new PhoneNumberFormatPipe().transform(text)).toBe(expected));

it.each([
  ['123456', '123456'],
  ['1234567', '123***567'],
  ['123456789', '123***789'],
  ['1234567890', '123******890'],
  [null, null],
])('masks %s as %s', (text, expected) => expect(new OtpPhoneNumberMaskedPipe().transform(text)).toBe(expected));
