import { boolean, model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';

export class AccountTransactionDetailsType extends model('AccountTransactionDetailsType', {
  amount: record(() => Amount),
  balance: record(() => Amount),
  creditBal: record(() => Amount),
  debitBal: record(() => Amount),
  hasComplaints: boolean,
  id: number,
  journalId: text,
  postingDate: text,
  processingDate: text,
  promoCode: text,
  time: text,
  transactionCode: text,
  transactionDescription: text,
  txnsType: text,
  uti: text,
}) {}
