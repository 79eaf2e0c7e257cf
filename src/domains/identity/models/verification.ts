/*
 * Describes the messages around activation callbacks, captchas and the results of biometric
 * checks. `CaptchaRest` has both the entered code and the outcome, so one shape can serve as
 * question and answer.
 */
import { boolean, model, number, text } from '@framework/models/model';

export class CallbackEnabledForUserRequest extends model('CallbackEnabledForUserRequest', {
  mobileNumber: text,
  moduleName: text,
  result: boolean,
  type: text,
}) {}

export class CaptchaRest extends model('CaptchaRest', {
  captchaId: text,
  errors: text,
  success: boolean,
  userEnteredCaptchaCode: text,
}) {}

/**
 * `reloadCallTime` is a number; adding a beneficiary reads it from the callback's answer and
 * expects it above zero.
 */
export class CreateActivationCallbackRequest extends model('CreateActivationCallbackRequest', {
  autoRequest: boolean,
  cif: text,
  mobileNumber: text,
  registrationCode: text,
  reloadCallTime: number,
  result: boolean,
  serialNumber: text,
}) {}

export class NafathBiometricsCallbackRequest extends model('NafathBiometricsCallbackRequest', {
  code: text,
  message: text,
  reference: text,
  requestId: text,
  status: text,
  timestamp: text,
  token: text,
  transId: text,
}) {}
