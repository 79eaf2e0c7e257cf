/*
 * Gathers the data shapes for card work in one module: cards and their details, applications,
 * payments, instalments, statements, debit card requests and the money and time records nested
 * inside them. The classes add no methods of their own; behaviour comes from the base class that
 * model builds from a name and a field map. Requests that run as operations spread the shared
 * operation fields and have a matching Enums export, which is either operationChoices itself or a
 * new set that adds lists for the model's own fields. Nested classes are named inside arrow
 * functions, so their order in the module is free, but whatever is spread into a field map must
 * already exist at that point.
 */
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { AccountId } from '@domains/common/models/account-id';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { Card } from './card';

/**
 * One flag serves both directions, so false is a real request to switch off and must not be
 * treated as a missing value.
 */
export class ActivateMobileTransRequest extends model('ActivateMobileTransRequest', {
  activate: boolean,
}) {}

/**
 * The three parts are declared as text, so binary data has to be put into a text encoding before
 * it is stored here; the model does not say which encoding applies.
 */
export class AppleEncryptedPassData extends model('AppleEncryptedPassData', {
  activationData: text,
  encryptedPassData: text,
  wrappedKey: text,
}) {}

/**
 * The nonce and its signature belong together: replacing one without the other leaves a pair that
 * no longer verifies.
 */
export class AppleSignature extends model('AppleSignature', {
  certificateLeaf: text,
  certificateSubCA: text,
  nonce: text,
  nonceSignature: text,
}) {}

/**
 * CurrencyUnit is declared much further down, which the arrow function allows. The sign flags
 * overlap: an amount of zero fits both negativeOrZero and positiveOrZero, so those two are not
 * opposites of each other.
 */
export class BigMoney extends model('BigMoney', {
  amount: number,
  amountMajor: number,
  amountMajorInt: number,
  amountMajorLong: number,
  amountMinor: number,
  amountMinorInt: number,
  amountMinorLong: number,
  currencyScale: boolean,
  currencyUnit: record(() => CurrencyUnit),
  minorPart: number,
  negative: boolean,
  negativeOrZero: boolean,
  positive: boolean,
  positiveOrZero: boolean,
  scale: number,
  zero: boolean,
}) {}

/**
 * The last digits are text so that leading zeros survive: '00123456' turned into a number would
 * shrink to 123456. Month and year are separate numbers, while the nested card keeps its
 * expiryDate as one text, so comparing them takes parsing.
 */
export class CardActivate extends model('CardActivate', {
  ...operation,
  card: record(() => Card),
  cardLast8Digits: text,
  expMonth: number,
  expYear: number,
  referenceNumber: text,
  type: text,
}) {}
/**
 * No list is added for this model, so the shared choices are exported directly. Other exports of
 * this form point to the same object, while those built with enums spread its entries into a new
 * argument.
 */
export const CardActivateEnums = operationChoices;

/**
 * Nests the classes of this module, not those of the same names in card-applications.ts. The field
 * lists match today, but they are separate declarations, so a field added in one place is absent
 * from the other.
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
export const CardApplicationEnums = enums({
  ...operationChoices,
  DeliveryMethod: ['MAIL', 'KIOSK'],
});

/**
 * The count of dependents is a number and maxNumberAllowedApplications is text. Compare the latter
 * only after parsing, since text compares character by character: '10' sorts before '9'.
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

/**
 * The default is a single value and the other two fields are lists. CardDetailWithPaymentTypes
 * below nests this record next to a card's details.
 */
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

/**
 * Money moves from cardFrom to accountTo, the reverse of CardOwnPayment. The fee, the fee without
 * VAT and the VAT are three separate records, and nothing here makes them add up: with 10.00 and
 * 1.50, a fee of 11.50 has to be supplied as such. The unusual spelling of substractFeeFromAmount
 * is part of the key, so renaming it changes the data shape for whoever reads or writes it.
 */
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

/**
 * Carries the lending figures along with the wanted limit, using the same Rest record as
 * CardApplication, so a change to that record affects both requests.
 */
export class CardChangeLimit extends model('CardChangeLimit', {
  ...operation,
  card: record(() => Card),
  creditCardLendingProgram: record(() => CreditCardLendingProgramRest),
  newLimit: record(() => Amount),
  type: text,
}) {}
export const CardChangeLimitEnums = operationChoices;

/**
 * Unlike the neighbouring change requests, this one has no operation fields and no Enums export,
 * so code written for operations in general cannot count on them here.
 */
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

/**
 * The new PIN is text, which keeps leading zeros: '0042' as a number would become 42.
 */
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
/**
 * The two lists hold the same three values but are written out separately, so a value added to one
 * does not reach the other. Keep them in step so that the old and the new type can be compared.
 */
export const CardChangeTavoniEnums = enums({
  ...operationChoices,
  TavoniType: ['NO_TAVONI', 'TAVONI', 'TAVONI_PLUS'],
  OldCurrentType: ['NO_TAVONI', 'TAVONI', 'TAVONI_PLUS'],
});

/**
 * Spreading Card.fields copies the field map when the module loads, which is why Card is needed at
 * once and not through an arrow function. Keys listed after the spread would replace card fields
 * of the same name.
 */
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

/**
 * Keeps the details and the payment types as two nested records instead of merging their fields,
 * so each part can be passed on as its own model.
 */
export class CardDetailWithPaymentTypes extends model('CardDetailWithPaymentTypes', {
  cardDetail: record(() => CardDetail),
  paymentTypes: record(() => CardAvailablePaymentTypes),
}) {}

/**
 * The statementId here is text, while CardStatement has a numeric id, so the two cannot be matched
 * with strict equality without a conversion.
 */
export class CardEStatements extends model('CardEStatements', {
  cacheIndex: number,
  fromDate: text,
  monthDesc: text,
  statementDate: text,
  statementId: text,
  toDate: text,
}) {}

/**
 * The last instalment and last fee have their own amounts because a total need not divide evenly:
 * 100.00 in three parts gives 33.33 twice and 33.34 at the end. numberOfInstallments is text, so
 * parse it before calculating; '12' + 1 gives '121', not 13.
 */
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

/**
 * Nothing here enforces that the minimum lies below the maximum or that both use the same
 * currency; code that checks a new limit against them has to allow for that.
 */
export class CardLimit extends model('CardLimit', {
  maximumLimit: record(() => Amount),
  minimumLimit: record(() => Amount),
}) {}

/**
 * The receiving card is given by its number, with a masked form beside it, and not as a Card
 * record. Balance, status and nickname are therefore not at hand, unlike in CardOwnPayment.
 */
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

/**
 * Pays from accountFrom to a card held as a full record. The paymentType says how the sum was
 * chosen and amount holds the sum itself; nothing here recalculates amount when paymentType
 * changes, for instance from MINIMUM to BALANCE.
 */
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

/**
 * Describes whether and on what terms a card can be reissued, without operation fields.
 * CardReissue repeats the card, fee, holder name and date but drops isReissuable, so that flag has
 * to be read from this record before moving on.
 */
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

/**
 * Nests a CardDetail, where the other card operations in this module nest a Card. Since CardDetail
 * includes the Card fields, code reading those works on both, but a bare Card lacks the detail
 * fields.
 */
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

/**
 * The document is declared as text, so its bytes must be decoded before they can be saved or
 * shown; the encoding is not recorded in the model.
 */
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
/**
 * Credit card reasons are one-letter codes, while DebitCardStopEnums uses the words LOST and
 * STOLEN. A reason from one model is therefore not a valid choice in the other.
 */
export const CardStopEnums = enums({
  ...operationChoices,
  Reason: ['G', 'P', 'L', 'S', 'K'],
});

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
 * The selections are plain numbers, while the options sit in the installmentOptions list of the
 * nested transaction. Nothing here checks a selection against that list, so an empty list or a
 * changed order has to be handled by the code that resolves it.
 */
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

export class Chronology extends model('Chronology', {
  zone: record(() => DateTimeZone),
}) {}

/** What all records of a booked purchase share. */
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

/**
 * Spreads the 25 purchase fields and adds three, giving 28. The purchase constant has to stay
 * above this class, because the spread reads it at once and would otherwise throw a
 * ReferenceError. A field added there also reaches ElegibleForInstallmentTransaction.
 */
export class CompletedTransaction extends model('CompletedTransaction', {
  ...purchase,
  amountSR: record(() => Amount),
  cardTypeHolderName: text,
  hasComplaints: boolean,
}) {}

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

/**
 * Rejections come as a list, so several reasons can be reported at once; code that shows only the
 * first entry loses the others, and an empty list has no first entry.
 */
export class CreditCardCreateApplication extends model('CreditCardCreateApplication', {
  applicationInformation: record(() => CreditCardAppInfo),
  rejectErrorInformation: list(record(() => CreditCardReject)),
}) {}

export class CreditCardLendingProgram extends model('CreditCardLendingProgram', {
  declaredCoreExpenses: text,
  declaredMonthlyObligations: text,
  dependents: text,
  houseMaidDriver: text,
  housingRent: text,
  otherExpenses: text,
  typeOfResidency: text,
}) {}

/**
 * Five figures are Amount records here but text in CreditCardLendingProgram, so one record cannot
 * simply be copied into the other: the money fields need converting, while dependents and
 * typeOfResidency carry over unchanged.
 */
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

/**
 * The numeric code exists both as text and as a number. The text form can keep leading zeros that
 * a number cannot: '036' becomes 36. Use the same form on both sides when comparing.
 */
export class CurrencyUnit extends model('CurrencyUnit', {
  code: text,
  countryCodes: list(text),
  currencyCode: text,
  decimalPlaces: number,
  defaultFractionDigits: number,
  numeric3Code: text,
  numericCode: number,
  pseudoCurrency: boolean,
  symbol: text,
}) {}

/**
 * The three balances are BigMoney records with a currency of their own, whereas overdraft is a
 * bare number that names no currency. Nothing here converts one balance into another.
 */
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

/**
 * Links to DurationField three times, and each of those leads on to a DurationFieldType. The type
 * field is a nested record here, not a text as in the operation models, so comparing it with a
 * string does not match.
 */
export class DateTimeField extends model('DateTimeField', {
  durationField: record(() => DurationField),
  leapDurationField: record(() => DurationField),
  lenient: boolean,
  maximumValue: number,
  minimumValue: number,
  name: text,
  rangeDurationField: record(() => DurationField),
  supported: boolean,
  type: record(() => DateTimeFieldType),
}) {}

export class DateTimeFieldType extends model('DateTimeFieldType', {
  durationType: record(() => DurationFieldType),
  name: text,
  rangeDurationType: record(() => DurationFieldType),
}) {}

export class DateTimeZone extends model('DateTimeZone', {
  fixed: boolean,
  id: text,
}) {}

/**
 * The card has its own fields and does not spread Card.fields: the holder is nameOnCard, not
 * holderName, and there is no balance. Code written for Card therefore cannot take a DebitCard
 * without mapping.
 */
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

/**
 * Has just the card and the new limit. The Dto model of similar name in card-requests.ts adds the
 * operation fields and a type, so the two are not interchangeable where those are read.
 */
export class DebitCardChangePosLimit extends model('DebitCardChangePosLimit', {
  debitCard: record(() => DebitCard),
  newLimit: record(() => Amount),
}) {}

/**
 * The card number, expiry date and holder name stand beside the nested card, which has its own
 * expiryDate and nameOnCard; nothing here keeps the copies equal. The cvv is text because a code
 * such as '012' would lose its zero as a number.
 */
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

/**
 * Beyond the shared operation fields, this has no field for the wanted state. The e-commerce flag
 * and limit are found on the nested card, as ecommerceStatus and ecommerceLimit.
 */
export class DebitCardEcommerce extends model('DebitCardEcommerce', {
  ...operation,
  card: record(() => DebitCard),
  type: text,
}) {}
export const DebitCardEcommerceEnums = operationChoices;

/**
 * The accounts are given by text id, the form LinkedAccount uses, but the card by an index.
 * DebitCard.id is also a number, so passing an id as the index would not stand out by its type.
 */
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

/**
 * Has the same fields as DebitCardReissue but its own model name, so the two operations stay
 * distinct. A change to the fee fields of one is not carried over to the other.
 */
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

/**
 * unitMillis gives the length of one unit in milliseconds, so a minute would be 60000. A unit
 * whose length varies, such as a month, has no single exact value, which is why precise needs
 * checking before multiplying.
 */
export class DurationField extends model('DurationField', {
  name: text,
  precise: boolean,
  supported: boolean,
  type: record(() => DurationFieldType),
  unitMillis: number,
}) {}

export class DurationFieldType extends model('DurationFieldType', {
  name: text,
}) {}

/**
 * Takes the same purchase fields as CompletedTransaction and adds the list of plans on offer. It
 * does not have amountSR, cardTypeHolderName or hasComplaints, so code reading those needs the
 * completed form.
 */
export class ElegibleForInstallmentTransaction extends model('ElegibleForInstallmentTransaction', {
  ...purchase,
  installmentOptions: list(record(() => CardInstallmentOption)),
}) {}

export class EmbossedNameResponse extends model('EmbossedNameResponse', {
  embossedName: text,
  embossedNameWithInitial: text,
  embossedNameWithMiddleName: text,
  fullLengthBeforeTrimming: number,
  initialLengthBeforeTrimming: number,
  noneLengthBeforeTrimming: number,
}) {}

export class ZIvevoCard extends model('ZIvevoCard', {
  balance: record(() => Amount),
  id: number,
  nickName: text,
  number: text,
  primary: boolean,
}) {}

/**
 * A reduced transaction with three fields. It has no id, so entries with equal amount, date and
 * text cannot be told apart from the record alone.
 */
export class ZIvevoCompletedTransaction extends model('ZIvevoCompletedTransaction', {
  amount: record(() => Amount),
  date: text,
  transactionDescription: text,
}) {}

export class KeyCCStatusDescriptionResponse extends model('KeyCCStatusDescriptionResponse', {
  description: text,
  key: text,
}) {}
/**
 * The keys are the same three values as CardDetailEnums.Status, so a card's status can be looked
 * up by key to find its description.
 */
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

export class LinkedAccount extends model('LinkedAccount', {
  accountNumber: text,
  id: text,
  linked: boolean,
  primary: boolean,
  shortName: text,
}) {}

/**
 * The same moment is stored in several forms. For 14:30:15.250 the parts are 14, 30, 15 and 250,
 * and millisOfDay is 50400000 + 1800000 + 15000 + 250 = 52215250. Nothing here recalculates one
 * form from another, so changing the hour alone leaves millisOfDay out of step.
 */
export class LocalTime extends model('LocalTime', {
  chronology: record(() => Chronology),
  fieldTypes: list(record(() => DateTimeFieldType)),
  fields: list(record(() => DateTimeField)),
  hourOfDay: number,
  millisOfDay: number,
  millisOfSecond: number,
  minuteOfHour: number,
  secondOfMinute: number,
  values: list(number),
}) {}

/**
 * The currency can be reached directly or through bigMoney.currencyUnit, and the sum as text, as a
 * number or inside bigMoney. The model does not keep these in agreement, so read from one path
 * consistently.
 */
export class MoneyView extends model('MoneyView', {
  amount: text,
  bigMoney: record(() => BigMoney),
  currency: record(() => CurrencyUnit),
  value: number,
}) {}

/**
 * The operationType field, with the choices NEW and ADDITIONAL, is separate from type, which this
 * module's operation models also have; mixing them up gives values outside the list. The charge is
 * named issueFee here, not fee as in the reissue and renewal models.
 */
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

/**
 * Both kinds of transaction share one list of PendingTransaction, with a size for each kind. The
 * sizes do not say which entry is which, so that has to come from the entries' own status fields.
 */
export class PendingDeclinedTransactionsRest extends model('PendingDeclinedTransactionsRest', {
  declinedListSize: number,
  pendingListSize: number,
  transactions: list(record(() => PendingTransaction)),
}) {}

/**
 * Amounts, date and time each have a Str twin that is stored, not formatted here, so changing a
 * value leaves its text as it was. The time is a LocalTime record while transactionDate is text,
 * so the two need bringing to a common form before sorting by moment.
 */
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

/**
 * The name choices FULL, INITIAL and NONE stand for a form of the name, not the printed text
 * itself; EmbossedNameResponse holds the texts with their untrimmed lengths.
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

export class TrackedCards extends model('TrackedCards', {
  cards: list(record(() => CardTrack)),
  cardsWithoutShipment: list(text),
}) {}

/**
 * Lists its fields itself instead of spreading purchase, so additions there do not reach it. It
 * has nextInstallment and fee but no merchant or status. Both numbersOfInstallment and remaining
 * are text and need parsing before any arithmetic.
 */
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

/**
 * The key is nickname in lower case, while Card uses nickName, so copying card fields across by
 * key leaves this one unset.
 */
export class UpdateCardNicknameRequest extends model('UpdateCardNicknameRequest', {
  nickname: text,
}) {}
