/*
 * Describes the messages for registering, changing, listing and removing a login PIN, and the user
 * being authenticated. The shapes follow those for fingerprints: a registration yields a token,
 * and a removal presents that token with the `uuid` or lists numeric ids. Messages that spread
 * `operation` share its fields, and their choices are the same `operationChoices` object.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { RegisteredFingerPrint } from './finger';
import { MfaValidationRequestEnums } from './mfa-validation';

/**
 * Only the `uuid` is declared encrypted here; `pin` and `codeOTP` are plain text fields of the
 * model.
 */
export class RegisterPinRequest extends model('RegisterPinRequest', {
  codeOTP: text,
  enrollmentReference: text,
  pin: text,
  type: text,
  uuid: encrypted(text),
}) {}

export const RegisterPinRequestEnums = enums({
  Type: MfaValidationRequestEnums.Type,
});

export class RegisterPinResponse extends model('RegisterPinResponse', {
  pinToken: text,
}) {}

/**
 * The spread reads the fields while this module loads, so `RegisteredFingerPrint` must be defined
 * by then. The result is a class of its own, and a `RegisteredPin` is not an instance of
 * `RegisteredFingerPrint`.
 */
export class RegisteredPin extends model('RegisteredPin', {
  ...RegisteredFingerPrint.fields,
}) {}

export class RegisteredPinsResponse extends model('RegisteredPinsResponse', {
  maxPinNumber: number,
  pins: list(record(() => RegisteredPin)),
}) {}

export class UnregisterPinRequest extends model('UnregisterPinRequest', {
  pinToken: text,
  uuid: text,
}) {}

export class AuthUser extends model('AuthUser', {
  authorizedMFAtypes: list(text),
  captcha: boolean,
  fullName: text,
  lastMFAtype: text,
  status: text,
  termsAndConditions: boolean,
  userName: text,
}) {}

/**
 * The matching fields of `AuthUser` are declared as text, so the declaration itself doesn't hold
 * them to these values.
 */
export const AuthUserEnums = enums({
  AuthorizedMFAtypes: ['OTP', 'TOKEN', 'FINGERPRINT'],
  LastMFAtype: ['OTP', 'TOKEN', 'FINGERPRINT'],
  Status: ['ACTIVE', 'LOCKED', 'DISABLED', 'EXPIRED'],
});

/**
 * The terms are a nested record rather than a plain id, which sets this apart from
 * `MobilePinRegistration`.
 */
export class ZivevoPinRegistration extends model('ZivevoPinRegistration', {
  ...operation,
  pin: text,
  termsId: record(() => TermsConditionsVersionId),
  type: text,
  uuid: text,
}) {}

export const ZivevoPinRegistrationEnums = operationChoices;

export class ZivevoPinUnregistration extends model('ZivevoPinUnregistration', {
  ...operation,
  pinsToUnregister: list(number),
  type: text,
}) {}

export const ZivevoPinUnregistrationEnums = operationChoices;

/**
 * Needs the old PIN and the `pinToken` beside the new PIN, whereas a registration has a single
 * `pin`.
 */
export class MobilePinModify extends model('MobilePinModify', {
  ...operation,
  newPin: text,
  oldPin: text,
  pinToken: text,
  type: text,
  uuid: encrypted(text),
}) {}

export const MobilePinModifyEnums = operationChoices;

export class MobilePinRegistration extends model('MobilePinRegistration', {
  ...operation,
  pin: text,
  pinToken: text,
  type: text,
  uuid: encrypted(text),
}) {}

export const MobilePinRegistrationEnums = operationChoices;

/**
 * Has the same own fields as `ZivevoPinUnregistration`, but is a separate class with its own model
 * name.
 */
export class MultipleMobilePinUnregistration extends model('MultipleMobilePinUnregistration', {
  ...operation,
  pinsToUnregister: list(number),
  type: text,
}) {}

export const MultipleMobilePinUnregistrationEnums = operationChoices;
