import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';

export class CheckIdFromNinTypeRequest extends model('CheckIdFromNinTypeRequest', {
  id: text,
  ninTypeId: text,
}) {}

export class CheckIdRequest extends model('CheckIdRequest', {
  enrollmentReference: text,
  id: text,
}) {}

export class CheckIdRequestNew extends model('CheckIdRequestNew', {
  enrollmentReference: encrypted(text),
  id: encrypted(text),
}) {}

export class CheckIdResponseNew extends model('CheckIdResponseNew', {
  step: number,
}) {}

export class ElegibleOtpPhone extends model('ElegibleOtpPhone', {
  index: number,
  maskedPhone: text,
}) {}

export class ForgotIdResponse extends model('ForgotIdResponse', {
  userId: text,
}) {}

export class MfaValidationInfoResponse extends model('MfaValidationInfoResponse', {
  hasInternationalPhone: boolean,
  hasSmsOtp: boolean,
  hasSoftToken: boolean,
  internationalPhoneNumberMasked: text,
  listPhones: list(record(() => ElegibleOtpPhone)),
  skipMfa: boolean,
  smsOtpPhoneMasked: text,
}) {}

export class MfaValidationRequest extends model('MfaValidationRequest', {
  codeOTP: text,
  purpose: text,
  type: text,
}) {}
export const MfaValidationRequestEnums = enums({
  Type: ['OTP', 'TOKEN', 'FINGERPRINT', 'IVR', 'PIN', 'ZIVEVO', 'NONE'],
});

export class UserDetailsValidationRequest extends model('UserDetailsValidationRequest', {
  atmCardNumber: encrypted(text),
  autoLeaseNumber: encrypted(text),
  creditCardNumber: encrypted(text),
  id: text,
  password: encrypted(text),
  type: text,
}) {}
export const UserDetailsValidationRequestEnums = enums({
  Type: ['CCARD', 'ATM', 'AUTOLEASE', 'IVR'],
});
