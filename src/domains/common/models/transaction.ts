/*
 * Builds a transaction from the shared operation fields plus type, and reuses operationChoices
 * unchanged.
 */
import { model, text } from '@framework/models/model';
import { operation, operationChoices } from './operation';

export class Transaction extends model('Transaction', {
  ...operation,
  type: text,
}) {}
export const TransactionEnums = operationChoices;
