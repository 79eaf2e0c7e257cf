/*
 * Describes which second factors a customer can use, the phones that can get a code, and the
 * request that presents the code.
 */
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';

export class ElegibleOtpPhone extends model('ElegibleOtpPhone', {
  index: number,
  maskedPhone: text,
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
/**
 * The fingerprint and PIN registration requests reuse this `Type` list, so removing a value here
 * narrows their choices too.
 */
export const MfaValidationRequestEnums = enums({
  Type: ['OTP', 'TOKEN', 'FINGERPRINT', 'IVR', 'PIN', 'ZIVEVO', 'NONE'],
});
