import { boolean, enums, model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';

export class FinancialTransaction extends model('FinancialTransaction', {
  amount: record(() => Amount),
  beneficiaryAccount: text,
  beneficiaryName: text,
  debitAccount: text,
  referenceNunmber: text,
  succes: boolean,
  transactionDate: text,
  transactionIndex: number,
  transferType: text,
  transferTypeDescription: text,
}) {}

export class RecentTransfer extends model('RecentTransfer', {
  accountFromCurrency: text,
  accountFromIban: text,
  accountFromNickname: text,
  accountToCurrency: text,
  accountToIban: text,
  accountToNickname: text,
  instruction1: text,
  instruction2: text,
  purposeOfPayment: text,
  transferAmount: record(() => Amount),
  transferDate: text,
  transferIndex: number,
  transferType: text,
}) {}
export const RecentTransferEnums = enums({
  TransferType: ['OWN', 'KVB', 'LOCAL', 'INTL', 'CAPITAL', 'SENDORA', 'NONE', 'OLP_IN', 'OLP_OUT', 'DONATION'],
});
