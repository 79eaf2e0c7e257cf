import { enums, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';

export class StandingOrders extends model('StandingOrders', {
  amount: record(() => Amount),
  endDate: text,
  frequency: text,
  frequencyCode: text,
  frequencyDescription: text,
  fromAccount: record(() => Account),
  id: number,
  recordForFNSUse: text,
  referenceNumber: text,
  soType: text,
  standingOrderReferenceNumber: text,
  startDate: text,
  status: text,
  toAccount: record(() => Account),
}) {}
export const StandingOrdersEnums = enums({
  SoType: ['L', 'I', 'O', 'N'],
});
