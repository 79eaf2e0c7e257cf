/*
 * Describes the messages for enrolling a phone's fingerprint, listing enrolled ones and removing
 * them. Enrolment goes from an enrollment reference to a `fingerToken`, which a later removal can
 * present together with the `uuid`. The messages that spread `operation` also carry the shared
 * fields of a bank operation.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { MfaValidationRequestEnums } from './mfa-validation';

export class FingerPrintEnrollmentReferenceResponse extends model('FingerPrintEnrollmentReferenceResponse', {
  enrollmentReference: text,
}) {}

/**
 * Own fields follow the spread, so a name that `operation` also has would take the kind given
 * here.
 */
export class MobileFingerprintRegistration extends model('MobileFingerprintRegistration', {
  ...operation,
  fingerToken: text,
  type: text,
  uuid: text,
}) {}
export const MobileFingerprintRegistrationEnums = operationChoices;

/**
 * The list takes numbers, as `RegisteredFingerPrint.id` is one, so a single request can name
 * several enrolments.
 */
export class MultipleMobileFingerprintUnregistration extends model('MultipleMobileFingerprintUnregistration', {
  ...operation,
  fingerPrintsToUnregister: list(number),
  type: text,
}) {}
export const MultipleMobileFingerprintUnregistrationEnums = operationChoices;

export class RegisterFingerPrintRequest extends model('RegisterFingerPrintRequest', {
  codeOTP: text,
  deviceModel: text,
  enrollmentReference: text,
  type: text,
  uuid: text,
}) {}
/**
 * Takes its choices from the MFA request, so a type added there is accepted here as well.
 */
export const RegisterFingerPrintRequestEnums = enums({
  Type: MfaValidationRequestEnums.Type,
});

export class RegisterFingerPrintResponse extends model('RegisterFingerPrintResponse', {
  fingerToken: text,
}) {}

/**
 * The registered PIN model spreads these fields, so a change here changes that one too.
 */
export class RegisteredFingerPrint extends model('RegisteredFingerPrint', {
  active: text,
  browser: text,
  browserVersion: text,
  current: boolean,
  deviceType: text,
  id: number,
  model: text,
  os: text,
  osVersion: text,
}) {}

export class RegisteredFingerPrintsResponse extends model('RegisteredFingerPrintsResponse', {
  fingerprints: list(record(() => RegisteredFingerPrint)),
  maxFingerprintNumber: number,
}) {}

export class UnregisterFingerPrintRequest extends model('UnregisterFingerPrintRequest', {
  fingerToken: text,
  uuid: text,
}) {}
