import { model, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';

export class FundsDetails extends model('FundsDetails', {
  blockAmnt: record(() => Amount),
  currencyCode: record(() => Currency),
  fundId: text,
  glAccountId: text,
  minRedemption: record(() => Amount),
  minSwitch: record(() => Amount),
  minVelmora: record(() => Amount),
  minimumBalance: record(() => Amount),
  minimumISubscription: record(() => Amount),
  minimumSubscription: record(() => Amount),
  name: text,
  subStatus: text,
  unitPrice: record(() => Amount),
  units: record(() => Amount),
}) {}
