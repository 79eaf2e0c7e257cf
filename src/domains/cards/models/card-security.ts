/*
 * Covers two card protection subjects: cards blocked for risk, with their transactions, and travel
 * notices that tie cards to countries and dates. RiskBlockedCard and TravelNotice sit at the top
 * and nest the smaller records through lists.
 */
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Card } from './card';
import { DebitCard } from './debit-cards';

/**
 * Completed and pending entries use the same transaction class, so the list an entry sits in is
 * part of its meaning and is lost if the lists are merged.
 */
export class RiskBlockedCard extends model('RiskBlockedCard', {
  ...operation,
  accountType: text,
  cardId: text,
  cardNumber: text,
  cardType: text,
  completedTransactions: list(record(() => RiskBlockedCardTransaction)),
  pendingTransactions: list(record(() => RiskBlockedCardTransaction)),
  shortName: text,
  status: text,
  type: text,
}) {}

export const RiskBlockedCardEnums = enums({
  ...operationChoices,
  AccountType: ['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'],
  Status: ['BLOCKED', 'UNLOCK', 'CONFIRM_FRAUD'],
});

export class RiskBlockedCardTransaction extends model('RiskBlockedCardTransaction', {
  amount: record(() => Amount),
  date: text,
  description: text,
  statementDate: text,
  status: text,
  transactionType: text,
}) {}

export class TravelAutomaticNotice extends model('TravelAutomaticNotice', {
  ...operation,
  status: boolean,
  type: text,
}) {}

export const TravelAutomaticNoticeEnums = operationChoices;

export class TravelCard extends model('TravelCard', {
  cardNumber: text,
  idCard: text,
  shortName: text,
  type: text,
}) {}

export const TravelCardEnums = enums({
  Type: ['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'],
});

export class TravelCountry extends model('TravelCountry', {
  code: text,
  name: text,
}) {}

/**
 * Both dates are text, and nothing here checks that startDate comes before endDate.
 */
export class TravelNotice extends model('TravelNotice', {
  ...operation,
  cards: list(record(() => TravelCard)),
  destinations: list(record(() => TravelCountry)),
  endDate: text,
  startDate: text,
  travelNoticeId: number,
  type: text,
}) {}

export const TravelNoticeEnums = operationChoices;

/**
 * Here activated is text, while TravelAutomaticNotice has a boolean status. Do not test it for
 * truthiness: the text 'false' counts as true.
 */
export class AutomaticNotice extends model('AutomaticNotice', {
  activated: text,
  deviceId: text,
}) {}

export class RiskBlockedCards extends model('RiskBlockedCards', {
  creditCards: list(record(() => Card)),
  debitCards: list(record(() => DebitCard)),
}) {}
