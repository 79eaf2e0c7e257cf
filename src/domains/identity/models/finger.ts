import { enums, list, model, number, text } from '@framework/models/model';
import { operation, operationChoices } from '@domains/common/models/operation';

export class MobileFingerprintRegistration extends model('MobileFingerprintRegistration', {
  ...operation,
  fingerToken: text,
  type: text,
  uuid: text,
}) {}
export const MobileFingerprintRegistrationEnums = enums({
  ...operationChoices,
});

export class MultipleMobileFingerprintUnregistration extends model('MultipleMobileFingerprintUnregistration', {
  ...operation,
  fingerPrintsToUnregister: list(number),
  type: text,
}) {}
export const MultipleMobileFingerprintUnregistrationEnums = enums({
  ...operationChoices,
});
