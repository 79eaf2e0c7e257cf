import { model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';
import { LocalTime } from '@domains/common/models/local-time';

export class PendingTransaction extends model('PendingTransaction', {
  amountSR: record(() => Amount),
  amountSRStr: text,
  authorizationId: text,
  cardTypeHolderName: text,
  flagInstallmentProgram: text,
  merchant: text,
  merchantId: text,
  receivedId: text,
  recordId: number,
  statusCode: text,
  statusDescription: text,
  transactionAmount: record(() => Amount),
  transactionAmountStr: text,
  transactionDate: text,
  transactionDateStr: text,
  transactionId: number,
  transactionTime: record(() => LocalTime),
  transactionTimeStr: text,
}) {}
