/*
 * Extends the basic card fields with balances, limits, due dates and subscription data.
 * Card.fields is read while this module loads, not inside an arrow function, so the card module
 * must have finished loading first.
 */
import { enums, model, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { Card } from './card';

export class CardDetail extends model('CardDetail', {
  ...Card.fields,
  account: record(() => Account),
  authorizedTransactions: record(() => Amount),
  availableCashAdvance: record(() => Amount),
  availableCredit: record(() => Amount),
  cardBalance: record(() => Amount),
  cardLevelType: text,
  cardTotalLimit: record(() => Amount),
  cardTypeId: text,
  dueDate: text,
  lastStatementDate: text,
  minimumDue: record(() => Amount),
  paymentDate: text,
  paymentMethod: text,
  sadadRefNumber: text,
  statementBalance: record(() => Amount),
  statusCode: text,
  tavoniSubscriptionStatus: text,
  tavoniSubscriptionTitle: text,
}) {}
/**
 * Status and Type are written out again rather than taken from CardEnums, so a value added there
 * does not appear here.
 */
export const CardDetailEnums = enums({
  CardLevelType: ['ALL', 'PRIMARY', 'SUPPLEMENTARY'],
  Status: ['OPEN_0', 'OPEN_1', 'CLOSED'],
  Type: ['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'],
});
