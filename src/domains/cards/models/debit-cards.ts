import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';

export class DebitCard extends model('DebitCard', {
  accountNumber: text,
  ecommerceLimit: record(() => Amount),
  ecommerceStatus: boolean,
  expiryDate: text,
  id: number,
  locked: boolean,
  nameOnCard: text,
  offlineLimitsFlag: boolean,
  posTransactionLimit: record(() => Amount),
  status: text,
  statusDesc: text,
  type: text,
}) {}

export const DebitCardEnums = enums({
  Type: ['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'],
});

export class DebitCardChangePin extends model('DebitCardChangePin', {
  ...operation,
  card: record(() => DebitCard),
  newCardPin: text,
  successMessage: text,
  type: text,
}) {}

export const DebitCardChangePinEnums = operationChoices;

export class DebitCardChangePosLimit extends model('DebitCardChangePosLimit', {
  debitCard: record(() => DebitCard),
  newLimit: record(() => Amount),
}) {}

export class DebitCardDetailVirtual extends model('DebitCardDetailVirtual', {
  ...operation,
  card: record(() => DebitCard),
  cardNumber: text,
  cvv: text,
  expiryDate: text,
  holderName: text,
  requiredCVV: boolean,
  type: text,
}) {}

export const DebitCardDetailVirtualEnums = operationChoices;

export class DebitCardEcommerce extends model('DebitCardEcommerce', {
  ...operation,
  card: record(() => DebitCard),
  type: text,
}) {}

export const DebitCardEcommerceEnums = operationChoices;

export class DebitCardLinkAccounts extends model('DebitCardLinkAccounts', {
  accountIdsToLink: list(text),
  cardIndex: number,
}) {}

export class DebitCardReissue extends model('DebitCardReissue', {
  ...operation,
  card: record(() => DebitCard),
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  type: text,
  vat: record(() => Amount),
}) {}

export const DebitCardReissueEnums = operationChoices;

export class DebitCardRenew extends model('DebitCardRenew', {
  ...operation,
  card: record(() => DebitCard),
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  type: text,
  vat: record(() => Amount),
}) {}

export const DebitCardRenewEnums = operationChoices;

export class DebitCardStop extends model('DebitCardStop', {
  ...operation,
  card: record(() => DebitCard),
  reason: text,
  type: text,
}) {}

export const DebitCardStopEnums = enums({
  ...operationChoices,
  Reason: ['LOST', 'STOLEN'],
});

export class LinkedAccount extends model('LinkedAccount', {
  accountNumber: text,
  id: text,
  linked: boolean,
  primary: boolean,
  shortName: text,
}) {}

export class NewDebitCardRequest extends model('NewDebitCardRequest', {
  ...operation,
  accountIban: text,
  accountId: text,
  cardId: text,
  cardNumber: text,
  date: text,
  expiryDate: text,
  feeWithoutVAT: record(() => Amount),
  issuanceDate: text,
  issueFee: record(() => Amount),
  journalId: text,
  middleName: text,
  newIssuance: text,
  operationType: text,
  printedCustomerName: text,
  time: text,
  type: text,
  vat: record(() => Amount),
}) {}

export const NewDebitCardRequestEnums = enums({
  ...operationChoices,
  OperationType: ['NEW', 'ADDITIONAL'],
});
