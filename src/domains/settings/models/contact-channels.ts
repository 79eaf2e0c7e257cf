/*
 * Declares the requests and responses for contacting a customer by chat token, mail, SMS and push,
 * and for keeping the phone numbers and e-mail address. They are independent records; only
 * `SMSRequest` and `SmartMessageRequest` contain others.
 */
import { ParamDto } from '@domains/common/models/server-types';
import { boolean, list, model, number, record, text } from '@framework/models/model';

export class EGainDTO extends model('EGainDTO', {
  cif: text,
  email: text,
  language: text,
  phone: text,
  segment: text,
  subject: text,
  token: text,
  username: text,
}) {}

export class EGainGenerateRequest extends model('EGainGenerateRequest', {
  subject: text,
}) {}

export class EGainGenerateResponse extends model('EGainGenerateResponse', {
  token: text,
}) {}

/**
 * Has room for one attachment, whose content and name are two separate fields to be set together.
 */
export class MailRequest extends model('MailRequest', {
  description: text,
  fileBase64: text,
  fileName: text,
  from: text,
  subject: text,
  to: text,
}) {}

export class NewInternationalPhoneNumberRequest extends model('NewInternationalPhoneNumberRequest', {
  forceUpdate: boolean,
  newInternationalPhone: text,
  selectedCallerIdPhone: text,
}) {}

export class NewInternationalPhoneNumberResponse extends model('NewInternationalPhoneNumberResponse', {
  askCustomer: boolean,
  customerEmail: text,
}) {}

export class SMSRequest extends model('SMSRequest', {
  id: text,
  isReliable: boolean,
  params: list(record(() => ParamDto)),
  sendMail: boolean,
  template: text,
  to: text,
  type: text,
}) {}

export class SaveCustomerEmailRequest extends model('SaveCustomerEmailRequest', {
  customerEmail: text,
}) {}

/**
 * Carries the former id beside the new one, so read the old value before overwriting it.
 */
export class SavePushRequest extends model('SavePushRequest', {
  oldPushId: text,
  pushId: text,
}) {}

export class SmartMessageAppRequest extends model('SmartMessageAppRequest', {
  id: text,
  ver: text,
}) {}

/**
 * The names with underscores are the record's own keys; changing them to camel case would change
 * the keys that `json()` gives.
 */
export class SmartMessageRequest extends model('SmartMessageRequest', {
  app: record(() => SmartMessageAppRequest),
  data: text,
  date: text,
  message_id: text,
  name: text,
  push_token: text,
  sm_id: text,
  type: text,
}) {}

export class UnifiedMobileNumber extends model('UnifiedMobileNumber', {
  index: number,
}) {}

/**
 * `callerIdNumbers` is a list, but `otpPhone` is a single number.
 */
export class UserPhonesResponse extends model('UserPhonesResponse', {
  callerIdNumbers: list(text),
  otpPhone: text,
}) {}
