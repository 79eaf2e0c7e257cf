/*
 * Holds the data of debit card requests for a new limit or a PIN display, plus two plain result
 * shapes for application searches and embossed names. The two requests mix in the shared operation
 * fields.
 */
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { encrypted, model, number, record, text } from '@framework/models/model';
import { DebitCard } from './debit-cards';

export class DebitCardChangePosLimitDto extends model('DebitCardChangePosLimitDto', {
  ...operation,
  debitCard: record(() => DebitCard),
  newLimit: record(() => Amount),
  type: text,
}) {}

/**
 * This is the shared object itself, not a copy, so a change made through this name shows wherever
 * operationChoices is used.
 */
export const DebitCardChangePosLimitDtoEnums = operationChoices;

/**
 * cardPin is wrapped in encrypted, unlike the other fields here; keep the wrapper when changing
 * its inner type.
 */
export class DebitCardShowPin extends model('DebitCardShowPin', {
  ...operation,
  cardId: number,
  cardPin: encrypted(text),
  type: text,
}) {}

export const DebitCardShowPinEnums = operationChoices;

export class CreditCardSearchApplication extends model('CreditCardSearchApplication', {
  applicationNumber: text,
  customerIdentificationNumber: text,
  customerName: text,
  logoId: text,
  statusCode: text,
  statusDescription: text,
  transactionNumber: number,
}) {}

export class EmbossedNameDebitResponse extends model('EmbossedNameDebitResponse', {
  embossedName: text,
  embossedNameWithInitial: text,
  embossedNameWithMiddleName: text,
}) {}
