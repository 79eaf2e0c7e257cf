import { boolean, enums, model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';

export class DebitCard extends model('DebitCard', {
  accountNumber: text,
  ecommerceLimit: record(() => Amount),
  ecommerceStatus: boolean,
  expiryDate: text,
  id: number,
  locked: boolean,
  nameOnCard: text,
  offlineLimitsFlag: boolean,
  posTransactionLimit: record(() => Amount),
  status: text,
  statusDesc: text,
  type: text,
}) {}
export const DebitCardEnums = enums({
  Type: ['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'],
});
