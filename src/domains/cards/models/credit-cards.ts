import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { LocalTime } from '@domains/common/models/server-values';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Card } from './card';
import { CreditCardLendingProgramRest } from './card-applications';

/** The fields that all records of a posted card transaction share. */
const purchase = {
  amount: record(() => Amount),
  date: text,
  description: text,
  endDate: text,
  flagInstallmentProgram: text,
  installmentFullAmount: record(() => Amount),
  installmentMarkup: record(() => Amount),
  itemCategory: text,
  itemId: text,
  location: text,
  merchant: text,
  periodCombo: text,
  postingDate: text,
  recordId: number,
  recordNumber: text,
  remaining: text,
  startDate: text,
  status: text,
  transactionAmount: record(() => Amount),
  transactionCode: text,
  transactionDate: text,
  transactionDescription: text,
  transactionId: number,
  transactionStatus: text,
  transactionType: text,
};

export class ActivateMobileTransRequest extends model('ActivateMobileTransRequest', {
  activate: boolean,
}) {}

export class AppleEncryptedPassData extends model('AppleEncryptedPassData', {
  activationData: text,
  encryptedPassData: text,
  wrappedKey: text,
}) {}

export class AppleSignature extends model('AppleSignature', {
  certificateLeaf: text,
  certificateSubCA: text,
  nonce: text,
  nonceSignature: text,
}) {}

export class CardActivate extends model('CardActivate', {
  ...operation,
  card: record(() => Card),
  cardLast8Digits: text,
  expMonth: number,
  expYear: number,
  referenceNumber: text,
  type: text,
}) {}

export const CardActivateEnums = operationChoices;

export class CardAvailablePaymentTypes extends model('CardAvailablePaymentTypes', {
  availablePaymentTypes: list(text),
  defaultPaymentType: text,
  possiblePaymentTypes: list(text),
}) {}

export const CardAvailablePaymentTypesEnums = enums({
  AvailablePaymentTypes: ['MINIMUM', 'BALANCE', 'AMOUNT', 'STATEMENT'],
  DefaultPaymentType: ['MINIMUM', 'BALANCE', 'AMOUNT', 'STATEMENT'],
  PossiblePaymentTypes: ['MINIMUM', 'BALANCE', 'AMOUNT', 'STATEMENT'],
});

export class CardCashAdvance extends model('CardCashAdvance', {
  ...operation,
  accountTo: record(() => Account),
  amount: record(() => Amount),
  availableBalance: record(() => Amount),
  cardFrom: record(() => Card),
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  journalId: text,
  substractFeeFromAmount: boolean,
  type: text,
  vat: record(() => Amount),
}) {}

export const CardCashAdvanceEnums = operationChoices;

export class CardChangeLimit extends model('CardChangeLimit', {
  ...operation,
  card: record(() => Card),
  creditCardLendingProgram: record(() => CreditCardLendingProgramRest),
  newLimit: record(() => Amount),
  type: text,
}) {}

export const CardChangeLimitEnums = operationChoices;

export class CardChangePaymentMethod extends model('CardChangePaymentMethod', {
  card: record(() => Card),
  newPaymentMethod: text,
}) {}

export class CardChangePhoneNumber extends model('CardChangePhoneNumber', {
  ...operation,
  card: record(() => Card),
  newPhoneNumber: text,
  type: text,
}) {}

export const CardChangePhoneNumberEnums = operationChoices;

export class CardChangePin extends model('CardChangePin', {
  ...operation,
  card: record(() => Card),
  newCardPin: text,
  type: text,
}) {}

export const CardChangePinEnums = operationChoices;

export class CardChangeTavoni extends model('CardChangeTavoni', {
  ...operation,
  card: record(() => Card),
  date: text,
  tavoniType: text,
  oldCurrentType: text,
  response: text,
  type: text,
}) {}

export const CardChangeTavoniEnums = enums({
  ...operationChoices,
  TavoniType: ['NO_TAVONI', 'TAVONI', 'TAVONI_PLUS'],
  OldCurrentType: ['NO_TAVONI', 'TAVONI', 'TAVONI_PLUS'],
});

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

export const CardDetailEnums = enums({
  CardLevelType: ['ALL', 'PRIMARY', 'SUPPLEMENTARY'],
  Status: ['OPEN_0', 'OPEN_1', 'CLOSED'],
  Type: ['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'],
});

export class CardDetailWithPaymentTypes extends model('CardDetailWithPaymentTypes', {
  cardDetail: record(() => CardDetail),
  paymentTypes: record(() => CardAvailablePaymentTypes),
}) {}

export class CardEStatements extends model('CardEStatements', {
  cacheIndex: number,
  fromDate: text,
  monthDesc: text,
  statementDate: text,
  statementId: text,
  toDate: text,
}) {}

export class CardInstallmentOption extends model('CardInstallmentOption', {
  description: text,
  expectedEndDate: text,
  fixedInterestAmount: record(() => Amount),
  fullFeeAmount: record(() => Amount),
  fullPlanAmount: record(() => Amount),
  interestRate: number,
  lastFeeAmount: record(() => Amount),
  lastInstallmentAmount: record(() => Amount),
  monthlyAmount: record(() => Amount),
  name: text,
  numberOfInstallments: text,
  planAmountNoFee: record(() => Amount),
  singleFeeAmount: record(() => Amount),
  singleInstallmentAmount: record(() => Amount),
  status: text,
}) {}

export class CardLimit extends model('CardLimit', {
  maximumLimit: record(() => Amount),
  minimumLimit: record(() => Amount),
}) {}

export class CardOtherPayment extends model('CardOtherPayment', {
  ...operation,
  accountFrom: record(() => Account),
  amount: record(() => Amount),
  cardNumber: text,
  cardNumberMasked: text,
  journalId: text,
  paymentDate: text,
  type: text,
}) {}

export const CardOtherPaymentEnums = operationChoices;

export class CardOwnPayment extends model('CardOwnPayment', {
  ...operation,
  accountFrom: record(() => Account),
  amount: record(() => Amount),
  availableBalance: record(() => Amount),
  card: record(() => Card),
  journalId: text,
  paymentDate: text,
  paymentType: text,
  type: text,
}) {}

export const CardOwnPaymentEnums = enums({
  ...operationChoices,
  PaymentType: ['MINIMUM', 'BALANCE', 'AMOUNT', 'STATEMENT'],
});

export class CardPaymentMethods extends model('CardPaymentMethods', {
  description: text,
  value: text,
}) {}

export class CardReissuableData extends model('CardReissuableData', {
  card: record(() => Card),
  fee: record(() => Amount),
  holderName: text,
  isReissuable: boolean,
  reissueDate: text,
}) {}

export class CardReissue extends model('CardReissue', {
  ...operation,
  card: record(() => Card),
  fee: record(() => Amount),
  holderName: text,
  reissueDate: text,
  type: text,
}) {}

export const CardReissueEnums = operationChoices;

export class CardShowPin extends model('CardShowPin', {
  ...operation,
  card: record(() => CardDetail),
  cardPin: text,
  type: text,
}) {}

export const CardShowPinEnums = operationChoices;

export class CardStatement extends model('CardStatement', {
  closingBalance: record(() => Amount),
  id: number,
  monthDesc: text,
  statementDate: text,
}) {}

export class CardStatementPdf extends model('CardStatementPdf', {
  pdf: text,
}) {}

export class CardStop extends model('CardStop', {
  ...operation,
  card: record(() => Card),
  holderName: text,
  notificationMessage: text,
  reason: text,
  reasonDescription: text,
  type: text,
}) {}

export const CardStopEnums = enums({
  ...operationChoices,
  Reason: ['G', 'P', 'L', 'S', 'K'],
});

export class CardTransactionInstallment extends model('CardTransactionInstallment', {
  ...operation,
  cardId: number,
  elegibleForInstallmentTransaction: record(() => ElegibleForInstallmentTransaction),
  selectedInstallmentOption: number,
  selectedTransactionIndex: number,
  status: text,
  type: text,
}) {}

export const CardTransactionInstallmentEnums = operationChoices;

export class CompletedTransaction extends model('CompletedTransaction', {
  ...purchase,
  amountSR: record(() => Amount),
  cardTypeHolderName: text,
  hasComplaints: boolean,
}) {}

export class ElegibleForInstallmentTransaction extends model('ElegibleForInstallmentTransaction', {
  ...purchase,
  installmentOptions: list(record(() => CardInstallmentOption)),
}) {}

export class ZIvevoCard extends model('ZIvevoCard', {
  balance: record(() => Amount),
  id: number,
  nickName: text,
  number: text,
  primary: boolean,
}) {}

export class ZIvevoCompletedTransaction extends model('ZIvevoCompletedTransaction', {
  amount: record(() => Amount),
  date: text,
  transactionDescription: text,
}) {}

export class KeyCCStatusDescriptionResponse extends model('KeyCCStatusDescriptionResponse', {
  description: text,
  key: text,
}) {}

export const KeyCCStatusDescriptionResponseEnums = enums({
  Key: ['OPEN_0', 'OPEN_1', 'CLOSED'],
});

export class KeyTavoniResponse extends model('KeyTavoniResponse', {
  anchorText: text,
  anchorURL: text,
  description: text,
  details: text,
  key: text,
}) {}

export class PendingDeclinedTransactionsRest extends model('PendingDeclinedTransactionsRest', {
  declinedListSize: number,
  pendingListSize: number,
  transactions: list(record(() => PendingTransaction)),
}) {}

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

export class UnderInstallmentTransaction extends model('UnderInstallmentTransaction', {
  description: text,
  endDate: text,
  fee: record(() => Amount),
  installmentFullAmount: record(() => Amount),
  installmentMarkup: record(() => Amount),
  itemId: text,
  nextInstallment: record(() => Amount),
  numbersOfInstallment: text,
  recordId: number,
  remaining: text,
  startDate: text,
  transactionAmount: record(() => Amount),
  transactionCode: text,
  transactionDate: text,
  transactionDescription: text,
  transactionId: number,
}) {}

export class UpdateCardNicknameRequest extends model('UpdateCardNicknameRequest', {
  nickname: text,
}) {}
