import { list, model, record, text } from '@framework/models/model';

export class CommunicationProduct extends model('CommunicationProduct', {
  language: text,
  number: text,
  productChannelPreferences: list(record(() => CommunicationProductChannelPreference)),
  productId: text,
  productType: text,
}) {}

export class CommunicationProductAttribute extends model('CommunicationProductAttribute', {
  key: text,
  type: text,
  value: text,
}) {}

export class CommunicationProductChannelPreference extends model('CommunicationProductChannelPreference', {
  attributes: list(record(() => CommunicationProductAttribute)),
  channels: list(text),
  productCategoryLabel: text,
}) {}
