import { type InquiryKind } from '@domains/transfers/facades/ips-transfer-facade';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { IDENTIFIERS } from './identifiers';

it.each<[InquiryKind, typed: string, passes: boolean]>([
  ['IBAN', 'SA03 8000 0000 6080 1016 7519', true],
  ['IBAN', 'SA04 8000 0000 6080 1016 7519', false],
  ['MOBILE', '966551234567', true],
  ['MOBILE', '96655123456', false],
  ['MOBILE', '005512345678', false],
  ['MOBILE', '+966551234567', false],
  ['NATID', '1098765432', true],
  ['NATID', '1098765432123', true],
  ['NATID', '10987654321', false],
  ['EMAIL', 'a@b.co', true],
  ['EMAIL', 'a@b.c', false],
  ['EMAIL', 'nobody.example', false],
  ['MOBILE', '', true],
])('as %s, "%s" passes: %s', (kind, defaultValue, passes) => {
  expect(new ZuiTextFieldModel({ defaultValue, validators: IDENTIFIERS[kind].checks }).getValid()).toBe(passes);
});
