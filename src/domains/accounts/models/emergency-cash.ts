import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { encrypted, enums, model, number, record, text } from '@framework/models/model';
import { Account } from './account';

export class EmergencyCash extends model('EmergencyCash', {
  ...operation,
  amount: record(() => Amount),
  ownAccount: record(() => Account),
  pin: encrypted(text),
  referenceId: text,
  type: text,
}) {}
export const EmergencyCashEnums = operationChoices;

export class EmergencyCashPendingRequest extends model('EmergencyCashPendingRequest', {
  account: record(() => Account),
  millisecondsToExpiration: number,
  referenceNumber: text,
  requestedAmount: record(() => Amount),
}) {}

export class EmergencyCashRegistration extends model('EmergencyCashRegistration', {
  ...operation,
  type: text,
}) {}
export const EmergencyCashRegistrationEnums = operationChoices;

export class PendingEmergencyCashResponse extends model('PendingEmergencyCashResponse', {
  emergencyCashPendingRequest: record(() => EmergencyCashPendingRequest),
  status: text,
}) {}
export const PendingEmergencyCashResponseEnums = enums({
  Status: ['PENDING', 'EXPIRED', 'NO_EXISTING_REQUEST'],
});
