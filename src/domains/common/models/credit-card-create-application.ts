import { list, model, number, record, text } from '@framework/models/model';
import { BigMoney } from '@domains/cards/models/big-money';
import { CurrencyUnit } from './currency-unit';

export class CreditCardAppInfo extends model('CreditCardAppInfo', {
  annualFee: number,
  applicationDate: text,
  applicationNumber: text,
  approvedLimit: number,
  approvedLimitMv: record(() => MoneyView),
  preApprovedCreditLimit: number,
  preApprovedCreditLimitMv: record(() => MoneyView),
  status: text,
  statusDescription: text,
}) {}

export class CreditCardCreateApplication extends model('CreditCardCreateApplication', {
  applicationInformation: record(() => CreditCardAppInfo),
  rejectErrorInformation: list(record(() => CreditCardReject)),
}) {}

export class CreditCardReject extends model('CreditCardReject', {
  code: text,
  description: text,
  type: text,
}) {}

export class MoneyView extends model('MoneyView', {
  amount: text,
  bigMoney: record(() => BigMoney),
  currency: record(() => CurrencyUnit),
  value: number,
}) {}
