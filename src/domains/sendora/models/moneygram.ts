/*
 * Describes the request to cancel a MoneyGram transfer: the common operation fields plus the bank
 * reference, an index and the inquiry record of the transfer itself.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { model, number, record, text } from '@framework/models/model';
import { SendoraTransactionInquiry } from './sendora-transaction-inquiry';

export class MoneyGramCancellationRequest extends model('MoneyGramCancellationRequest', {
  ...operation,
  bankReferenceNumber: text,
  cancelTransactionIndex: number,
  sendoraTransaction: record(() => SendoraTransactionInquiry),
  type: text,
}) {}
export const MoneyGramCancellationRequestEnums = operationChoices;
