/*
 * Describes credit card and prepaid card applications as data, together with the records they nest
 * and the choice lists for some of their text fields. CardApplication is the largest shape: it
 * pulls in the shared operation fields, an account, the lending figures, the creation result and a
 * receipt. Several nested classes are declared further down than the class that uses them, so
 * references are wrapped in arrow functions and resolved after the module has loaded. The choice
 * lists stand beside the models and are not attached to the text fields they describe.
 */
import { Account } from '@domains/accounts/models/account';
import { AccountId } from '@domains/common/models/account-id';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { BigMoney, MoneyView } from '@domains/common/models/server-values';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';

/**
 * The arrow in each record call matters: CreditCardCreateApplication and the other classes below
 * do not exist yet when this declaration runs, and naming them directly would throw a
 * ReferenceError. The operation spread comes first, so a key repeated after it, such as type,
 * would win over the shared one.
 */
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

/**
 * The key is the field name with a capital first letter: DeliveryMethod lists the values for
 * deliveryMethod, which is itself declared as plain text.
 */
export const CardApplicationEnums = enums({
  ...operationChoices,
  DeliveryMethod: ['MAIL', 'KIOSK'],
});

/**
 * Each form of the middle name has its own length field because a trimmed text no longer shows how
 * long it was: 20 characters may have been 20 or 27. Here dependents is a number, while
 * CardApplication declares it as text, so carrying it over needs a conversion.
 */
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

export class CardApplicationLogo extends model('CardApplicationLogo', {
  billingCycle: number,
  bin: number,
  logoId: number,
  organization: number,
  processControl: text,
  productNameArabic: text,
  productNameEnglish: text,
}) {}

export class CardPendingApplication extends model('CardPendingApplication', {
  applicationDate: text,
  applicationNumber: text,
  applicationStatus: text,
  customerName: text,
  limit: record(() => Amount),
  maskedNumber: text,
  processStatus: text,
  productType: text,
}) {}

export class CardTrack extends model('CardTrack', {
  cardNumber: text,
  creditCardType: text,
  holderName: text,
  outstandingBalance: record(() => Amount),
  shipmentNumber: text,
  shortName: text,
  totalCreditLimit: record(() => Amount),
}) {}

/**
 * Both limits appear twice, as a bare number and as a MoneyView under the Mv name. Nothing here
 * derives one from the other, so changing one leaves its twin as it was.
 */
export class CreditCardAppInfo extends model('CreditCardAppInfo', {
  annualFee: number,
  applicationDate: text,
  applicationNumber: text,
  approvedLimit: number,
  approvedLimitMv: record(() => MoneyView),
  preApprovedCreditLimit: number,
  preApprovedCreditLimitMv: record(() => MoneyView),
  status: text,
  statusDescription: text,
}) {}

export class CreditCardApplicationSummaryReceipt extends model('CreditCardApplicationSummaryReceipt', {
  applicationNumber: number,
  creditCardNumberMasked: text,
}) {}

export class CreditCardCreateApplication extends model('CreditCardCreateApplication', {
  applicationInformation: record(() => CreditCardAppInfo),
  rejectErrorInformation: list(record(() => CreditCardReject)),
}) {}

/**
 * Holds the lending figures as text. CardApplication nests the Rest variant below, where the five
 * money figures are Amount records, while dependents and typeOfResidency stay text in both.
 */
export class CreditCardLendingProgram extends model('CreditCardLendingProgram', {
  declaredCoreExpenses: text,
  declaredMonthlyObligations: text,
  dependents: text,
  houseMaidDriver: text,
  housingRent: text,
  otherExpenses: text,
  typeOfResidency: text,
}) {}

export class CreditCardLendingProgramRest extends model('CreditCardLendingProgramRest', {
  declaredCoreExpenses: record(() => Amount),
  declaredMonthlyObligations: record(() => Amount),
  dependents: text,
  houseMaidDriver: record(() => Amount),
  housingRent: record(() => Amount),
  otherExpenses: record(() => Amount),
  typeOfResidency: text,
}) {}

export class CreditCardReject extends model('CreditCardReject', {
  code: text,
  description: text,
  type: text,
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

/**
 * Several values lie close together, such as DORMANT and SAMA_DORMANT, or ACTIVE and OPEN, so a
 * test for one does not cover its neighbour.
 */
export const CurrentAccountEnums = enums({
  // prettier-ignore
  Status: [
    'ACTIVE', 'CLOSED', 'DORMANT', 'UNCLAIMED', 'SAMA_DORMANT', 'SAMA_STOPPED', 'SAMA_UNCLAIMED', 'HOLD', 'INACTIVE', 'FROZEN', 'OPEN',
    'DISABLED', 'PASSIVE', 'ID_EXPIRED', 'LURCA_INACTIVE',
  ],
});

export class EmbossedNameResponse extends model('EmbossedNameResponse', {
  embossedName: text,
  embossedNameWithInitial: text,
  embossedNameWithMiddleName: text,
  fullLengthBeforeTrimming: number,
  initialLengthBeforeTrimming: number,
  noneLengthBeforeTrimming: number,
}) {}

/**
 * The fee and charge amounts are text here, so they need parsing before any sum. The
 * applicationNumber is text too, but a number inside the nested receipt: '12' === 12 is false, so
 * convert before comparing the two.
 */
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

/**
 * The two lists hold different things: cards has full CardTrack records, while
 * cardsWithoutShipment has bare texts with no balance or shipment number to read.
 */
export class TrackedCards extends model('TrackedCards', {
  cards: list(record(() => CardTrack)),
  cardsWithoutShipment: list(text),
}) {}
