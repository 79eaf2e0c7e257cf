import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { boolean, encrypted, list, model, number, record, text } from '@framework/models/model';

export class ValidateLoginRequest extends model('ValidateLoginRequest', {
  atmCardNumber: encrypted(text),
  creditCardNumber: encrypted(text),
  fingerToken: encrypted(text),
  grant_type: text,
  ivrNumber: encrypted(text),
  lastMethod: text,
  latitude: number,
  longitude: number,
  nameDevice: encrypted(text),
  password: encrypted(text),
  platform: text,
  requestSms: boolean,
  slug: text,
  type: text,
  username: text,
  uuid: encrypted(text),
}) {}

export class ValidateLoginResponse extends model('ValidateLoginResponse', {
  cif: encrypted(text),
  csrf: text,
  flag: number,
  hasAvailableFingerprint: boolean,
  hasAvailablePin: boolean,
  hasFingerprint: boolean,
  hasInternationalPhone: boolean,
  hasSmsOtp: boolean,
  hasSoftToken: boolean,
  internationalPhoneNumberMasked: text,
  isFingerprintOperative: boolean,
  keyDescPhones: list(record(() => KeyDescriptionResponse)),
  messageNotAvailablePhones: text,
  otp: text,
  skipMFA: boolean,
  smsOtpPhoneMasked: text,
  termsAndConditionsURL: text,
}) {}

export class SendOTPRequest extends model('SendOTPRequest', {
  international: boolean,
  lastTimeRequest: number,
  phone: number,
  purpose: text,
}) {}

export class SendOTPResponse extends model('SendOTPResponse', {
  lastTimeRequest: number,
  otp: text,
}) {}

export class MFARequest extends model('MFARequest', {
  location: text,
}) {}

export class MFAResponse extends model('MFAResponse', {
  hasSmsOtp: boolean,
  hasSoftToken: boolean,
  smsOtpPhoneMasked: text,
}) {}

export class MFAValidateRequest extends model('MFAValidateRequest', {
  codeOTP: text,
  nameDevice: encrypted(text),
  purpose: text,
  terms: boolean,
  type: text,
  uuid: text,
}) {}

export class NewMFAValidateRequest extends model('NewMFAValidateRequest', {
  codeOTP: encrypted(text),
  nameDevice: encrypted(text),
  purpose: text,
  terms: boolean,
  type: text,
  uuid: encrypted(text),
}) {}

export class Mfa extends model('Mfa', {
  additionalValue: number,
  id: text,
  mobileSelected: text,
  parameters: list(text),
  state: text,
  transactionIds: list(text),
  type: text,
  value: text,
}) {}

export class MfaEx extends model('MfaEx', {
  ...Mfa.fields,
  allowedTypes: list(text),
  lastOTPSent: text,
}) {}

export class PreventionModeRequest extends model('PreventionModeRequest', {
  cfdis: text,
}) {}
