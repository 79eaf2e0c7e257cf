/*
 * Declares the records behind the notification settings and the history of messages sent. A
 * preference record holds products, a product holds one channel preference per category, and a
 * preference can hold attributes.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, list, model, number, record, text } from '@framework/models/model';

export class CommunicationContactInformation extends model('CommunicationContactInformation', {
  additionalInfo: list(text),
  channels: list(text),
  contactInformationId: text,
  deviceType: text,
  deviceUniqueId: text,
  shortName: text,
  tags: list(text),
  targetAddressType: text,
  targetAdress: text,
  token: text,
  verified: text,
}) {}

/**
 * `CommunicationProductPreferenceModel` sorts by `productType`: 'account' and 'creditcard' become
 * editable products, others only contribute a marketing preference.
 */
export class CommunicationProduct extends model('CommunicationProduct', {
  language: text,
  number: text,
  productChannelPreferences: list(record(() => CommunicationProductChannelPreference)),
  productId: text,
  productType: text,
}) {}

/**
 * `value` is text whatever `type` says, so a number travels as '0' and a boolean as 'false', both
 * truthy.
 */
export class CommunicationProductAttribute extends model('CommunicationProductAttribute', {
  key: text,
  type: text,
  value: text,
}) {}

/**
 * When a label occurs twice, `CommunicationProductModel` reads the last one. Channels other than
 * sms, push and email are not sent back.
 */
export class CommunicationProductChannelPreference extends model('CommunicationProductChannelPreference', {
  attributes: list(record(() => CommunicationProductAttribute)),
  channels: list(text),
  productCategoryLabel: text,
}) {}

export class CommunicationProductPreference extends model('CommunicationProductPreference', {
  ...operation,
  contactInformationList: list(record(() => CommunicationContactInformation)),
  email: text,
  emailVerified: boolean,
  phoneNumber: text,
  products: list(record(() => CommunicationProduct)),
  pushEnabled: boolean,
  type: text,
}) {}
export const CommunicationProductPreferenceEnums = operationChoices;

export class CustomerNotificationHistory extends model('CustomerNotificationHistory', {
  channel: text,
  content: text,
  id: number,
  messageId: text,
  plannedSendingDate: text,
  sentDate: text,
  status: text,
  subject: text,
  title: text,
}) {}

export class CustomerVerifyEmailCommunicationProductPreference extends model('CustomerVerifyEmailCommunicationProductPreference', {
  code: text,
  email: text,
}) {}
