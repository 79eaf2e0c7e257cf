/*
 * Describes a transfer from both sides; the balances are bare numbers without a currency beside
 * them.
 */
import { model, number, text } from '@framework/models/model';

export class TransferOutput extends model('TransferOutput', {
  accountNumber: text,
  beneficiaryName: text,
  fromAccount: text,
  fromBalance: number,
  journalId: text,
  status: text,
  toAccount: text,
  toBalance: number,
  uti: text,
  valueDate: text,
}) {}
