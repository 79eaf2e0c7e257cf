import { enums, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Amount } from './amount';

export class EmergencyCashPendingRequest extends model('EmergencyCashPendingRequest', {
  account: record(() => Account),
  millisecondsToExpiration: number,
  referenceNumber: text,
  requestedAmount: record(() => Amount),
}) {}

export class PendingEmergencyCashResponse extends model('PendingEmergencyCashResponse', {
  emergencyCashPendingRequest: record(() => EmergencyCashPendingRequest),
  status: text,
}) {}
export const PendingEmergencyCashResponseEnums = enums({
  Status: ['PENDING', 'EXPIRED', 'NO_EXISTING_REQUEST'],
});
