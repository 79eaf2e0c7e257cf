/*
 * Declares the record of one registration operation, together with the platform codes that go with
 * it.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, model, text } from '@framework/models/model';

export class CncRegistration extends model('CncRegistration', {
  ...operation,
  activateFinancial: boolean,
  activeSince: text,
  channelPush: boolean,
  channelSms: boolean,
  cif: text,
  mustRegister: boolean,
  oldPushId: text,
  platform: text,
  pushId: text,
  result: text,
  shortName: text,
  type: text,
  userAgent: text,
}) {}
/**
 * `Platform` belongs to the `platform` field by name only: the field is declared as text, not tied
 * to this list.
 */
export const CncRegistrationEnums = enums({
  ...operationChoices,
  Platform: ['ANDROID', 'APPLE', 'HUAWEI'],
});
