import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { AccountId } from '@domains/common/models/account-id';
import { Amount } from '@domains/common/models/amount';
import { CreditCardApplicationSummaryReceipt } from '@domains/common/models/credit-card-application-summary-receipt';
import { CreditCardCreateApplication } from '@domains/common/models/credit-card-create-application';
import { CreditCardLendingProgramRest } from '@domains/common/models/credit-card-lending-program-rest';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { BigMoney } from './big-money';
import { Card } from './card';
import { CardDetail } from './card-detail';
import { DebitCard } from './debit-card';

export class CardActivate extends model('CardActivate', {
  ...operation,
  card: record(() => Card),
  cardLast8Digits: text,
  expMonth: number,
  expYear: number,
  referenceNumber: text,
  type: text,
}) {}
export const CardActivateEnums = enums({
  ...operationChoices,
});

export class CardApplication extends model('CardApplication', {
  ...operation,
  account: record(() => Account),
  applicationId: number,
  billingCycle: number,
  cardId: text,
  cardLogoId: number,
  cardLogoName: text,
  cardLogoOrganization: number,
  cityCode: text,
  creditCardCreateApplication: record(() => CreditCardCreateApplication),
  creditCardLendingProgram: record(() => CreditCardLendingProgramRest),
  deliveryMethod: text,
  dependents: text,
  educationLevel: text,
  educationLevelDescription: text,
  email: text,
  monthlyObligation: record(() => Amount),
  namePrintedOnCard: text,
  occupation: text,
  occupationDescription: text,
  paymentMethod: text,
  poBox: text,
  postalCode: text,
  processControl: text,
  receipt: record(() => CreditCardApplicationSummaryReceipt),
  referenceExpiryDate: text,
  referenceNumber: text,
  serverTime: text,
  serverTimestamp: text,
  termsIdSimah: record(() => TermsConditionsVersionId),
  type: text,
}) {}
export const CardApplicationEnums = enums({
  ...operationChoices,
  DeliveryMethod: ['MAIL', 'KIOSK'],
});

export class CardApplicationDetails extends model('CardApplicationDetails', {
  cityCode: text,
  dependents: number,
  educationLevel: text,
  educationLevelDescription: text,
  email: text,
  fullMiddleName: text,
  fullMiddleNameLengthBeforeTrimming: number,
  initialMiddleName: text,
  initialMiddleNameLengthBeforeTrimming: number,
  maxNumberAllowedApplications: text,
  mobileNumber: text,
  noneMiddleName: text,
  noneMiddleNameLengthBeforeTrimming: number,
  occupation: text,
  occupationDescription: text,
  paymentMethod: text,
  poBox: text,
  postalCode: text,
  priorityCode: text,
  showMonthlyObligation: boolean,
  status: text,
}) {}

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
export const CardCashAdvanceEnums = enums({
  ...operationChoices,
});

export class CardChangeLimit extends model('CardChangeLimit', {
  ...operation,
  card: record(() => Card),
  creditCardLendingProgram: record(() => CreditCardLendingProgramRest),
  newLimit: record(() => Amount),
  type: text,
}) {}
export const CardChangeLimitEnums = enums({
  ...operationChoices,
});

export class CardChangePhoneNumber extends model('CardChangePhoneNumber', {
  ...operation,
  card: record(() => Card),
  newPhoneNumber: text,
  type: text,
}) {}
export const CardChangePhoneNumberEnums = enums({
  ...operationChoices,
});

export class CardChangePin extends model('CardChangePin', {
  ...operation,
  card: record(() => Card),
  newCardPin: text,
  type: text,
}) {}
export const CardChangePinEnums = enums({
  ...operationChoices,
});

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
export const CardOtherPaymentEnums = enums({
  ...operationChoices,
});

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

export class CardReissue extends model('CardReissue', {
  ...operation,
  card: record(() => Card),
  fee: record(() => Amount),
  holderName: text,
  reissueDate: text,
  type: text,
}) {}
export const CardReissueEnums = enums({
  ...operationChoices,
});

export class CardShowPin extends model('CardShowPin', {
  ...operation,
  card: record(() => CardDetail),
  cardPin: text,
  type: text,
}) {}
export const CardShowPinEnums = enums({
  ...operationChoices,
});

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
export const CardTransactionInstallmentEnums = enums({
  ...operationChoices,
});

export class CompletedTransaction extends model('CompletedTransaction', {
  amount: record(() => Amount),
  amountSR: record(() => Amount),
  cardTypeHolderName: text,
  date: text,
  description: text,
  endDate: text,
  flagInstallmentProgram: text,
  hasComplaints: boolean,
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
}) {}

export class CurrentAccount extends model('CurrentAccount', {
  accountId: record(() => AccountId),
  accountNumber: text,
  acctInd1: text,
  acctInd2: text,
  balance: record(() => BigMoney),
  balanceSAR: record(() => BigMoney),
  balanceUsd: record(() => BigMoney),
  cashAdvance: boolean,
  iban: text,
  locked: boolean,
  nickName: text,
  overdraft: number,
  payRoll: boolean,
  status: text,
  statusCode: text,
  statusDescription: text,
  typeCode: text,
  typeDesc: text,
}) {}
export const CurrentAccountEnums = enums({
  // prettier-ignore
  Status: [
    'ACTIVE', 'CLOSED', 'DORMANT', 'UNCLAIMED', 'SAMA_DORMANT', 'SAMA_STOPPED', 'SAMA_UNCLAIMED', 'HOLD', 'INACTIVE', 'FROZEN', 'OPEN',
    'DISABLED', 'PASSIVE', 'ID_EXPIRED', 'LURCA_INACTIVE',
  ],
});

export class DebitCardChangePin extends model('DebitCardChangePin', {
  ...operation,
  card: record(() => DebitCard),
  newCardPin: text,
  successMessage: text,
  type: text,
}) {}
export const DebitCardChangePinEnums = enums({
  ...operationChoices,
});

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
export const DebitCardDetailVirtualEnums = enums({
  ...operationChoices,
});

export class DebitCardEcommerce extends model('DebitCardEcommerce', {
  ...operation,
  card: record(() => DebitCard),
  type: text,
}) {}
export const DebitCardEcommerceEnums = enums({
  ...operationChoices,
});

export class DebitCardReissue extends model('DebitCardReissue', {
  ...operation,
  card: record(() => DebitCard),
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  type: text,
  vat: record(() => Amount),
}) {}
export const DebitCardReissueEnums = enums({
  ...operationChoices,
});

export class DebitCardRenew extends model('DebitCardRenew', {
  ...operation,
  card: record(() => DebitCard),
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  type: text,
  vat: record(() => Amount),
}) {}
export const DebitCardRenewEnums = enums({
  ...operationChoices,
});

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

export class ElegibleForInstallmentTransaction extends model('ElegibleForInstallmentTransaction', {
  amount: record(() => Amount),
  date: text,
  description: text,
  endDate: text,
  flagInstallmentProgram: text,
  installmentFullAmount: record(() => Amount),
  installmentMarkup: record(() => Amount),
  installmentOptions: list(record(() => CardInstallmentOption)),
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

export class PrepaidCreditCardApplication extends model('PrepaidCreditCardApplication', {
  ...operation,
  account: record(() => Account),
  annualFeesAmount: text,
  annualFeesDescription: text,
  applicationNumber: text,
  cardId: text,
  declineResponse: text,
  declineResponseDescription: text,
  errorsDecline: text,
  logoId: number,
  printedNameOnCardEnum: text,
  receipt: record(() => CreditCardApplicationSummaryReceipt),
  shipmentChargesAmount: text,
  shipmentChargesDescription: text,
  termsId: record(() => TermsConditionsVersionId),
  type: text,
}) {}
export const PrepaidCreditCardApplicationEnums = enums({
  ...operationChoices,
  PrintedNameOnCardEnum: ['FULL', 'INITIAL', 'NONE'],
});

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
