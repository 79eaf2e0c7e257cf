import { encrypted, enums, model, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { Account } from './account';

export class EmergencyCash extends model('EmergencyCash', {
  ...operation,
  amount: record(() => Amount),
  ownAccount: record(() => Account),
  pin: encrypted(text),
  referenceId: text,
  type: text,
}) {}
export const EmergencyCashEnums = enums({
  ...operationChoices,
});

export class EmergencyCashRegistration extends model('EmergencyCashRegistration', {
  ...operation,
  type: text,
}) {}
export const EmergencyCashRegistrationEnums = enums({
  ...operationChoices,
});
