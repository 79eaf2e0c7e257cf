import { boolean, enums, list, model, record, text } from '@framework/models/model';
import { CommunicationProduct } from '@domains/common/models/communication-product';
import { operation, operationChoices } from '@domains/common/models/operation';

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
export const CommunicationProductPreferenceEnums = enums({
  ...operationChoices,
});
