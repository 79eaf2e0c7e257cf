/*
 * Declares the records that travel through a remittance: the sender, the beneficiary, the transfer
 * with its quote and receipt, and the requests around them, along with those that link a house
 * worker's account. Many requests spread the common operation fields and carry their subject as a
 * nested record. Nested records are named through functions, so a model may point to a class
 * declared later. Spreading another model's fields reads them at once, so that model must stand
 * above the one that spreads it. The Enums constants list values for fields that the models
 * declare as plain text.
 */
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { SendoraTransactionInquiry } from './sendora-transaction-inquiry';

export class ActivationCallbackRequest extends model('ActivationCallbackRequest', {
  autoRequest: boolean,
  mobileNumber: text,
  recipientId: text,
  recipientType: text,
  reloadCallTime: number,
  result: boolean,
}) {}

/**
 * Here operation is an ordinary text field of the answer; the imported operation, a set of fields,
 * isn't spread into this model.
 */
export class HouseLaborLinkageResponse extends model('HouseLaborLinkageResponse', {
  employerCodeToDelink: text,
  employerCodeToLink: text,
  message: text,
  operation: text,
  shortCIFWorker: text,
  workerAccountIBAN: text,
  workerAccountNumber: text,
}) {}
export const HouseLaborLinkageResponseEnums = enums({
  Operation: ['LINK', 'UNLINK', 'OPEN_ACCOUNT'],
});

/**
 * HouseLaborNewAccountTransaction spreads these fields, so a field added, renamed or removed here
 * changes that request too.
 */
export class HouseLaborTransaction extends model('HouseLaborTransaction', {
  ...operation,
  employerCodeToDelink: text,
  employerCodeToLink: text,
  identificationNumber: text,
  shortCIFWorker: text,
  smsTemplate: text,
  type: text,
  workerAccount: text,
  workerAccountIBAN: text,
}) {}
export const HouseLaborTransactionEnums = operationChoices;

/**
 * HouseLaborTransaction.fields is built from a declaration that already spreads operation, so
 * operation isn't spread a second time. The base is read while this class is being defined and has
 * to stay above it.
 */
export class HouseLaborNewAccountTransaction extends model('HouseLaborNewAccountTransaction', {
  ...HouseLaborTransaction.fields,
  currency: text,
  currencyDescription: text,
  reason: text,
  reasonDescription: text,
}) {}
export const HouseLaborNewAccountTransactionEnums = operationChoices;

/**
 * SendoraBank is declared below this class, so the function around it has to stay.
 */
export class KeyIntegerSendoraResponse extends model('KeyIntegerSendoraResponse', {
  bank: record(() => SendoraBank),
  key: number,
}) {}

/**
 * accountTypes is a list of texts here but a single text in SendoraBank, so a value can't be
 * passed from one to the other without converting it.
 */
export class SendoraAdditionalInfo extends model('SendoraAdditionalInfo', {
  accountTypes: list(text),
  agentAddress: text,
  agentName: text,
  agentPhone: text,
  bankId: text,
  bankName: text,
  branchAddress: text,
  branchCity: text,
  branchName: text,
  branchTypeCheck: text,
  flagPickUpInd: boolean,
  locationAddress: text,
  locationName: text,
  locationState: text,
}) {}

/**
 * The name parts are flat fields with a ben prefix, not a nested SendoraBeneficiary. A caller has
 * to map them one by one: firstName to benFirstName, fourthName to benFourthName, and so on.
 */
export class SendoraAmendRequest extends model('SendoraAmendRequest', {
  ...operation,
  bankReferenceNumber: text,
  benFirstName: text,
  benFourthName: text,
  benLastName: text,
  benMiddleName: text,
  cif: text,
  isInProcess: boolean,
  recipientId: text,
  type: text,
}) {}
export const SendoraAmendRequestEnums = operationChoices;

/**
 * correctionCheck is a boolean here and a text in SendoraBeneficiary. Any non-empty text is
 * truthy, even 'false', so the two can't be tested in the same way.
 */
export class SendoraBank extends model('SendoraBank', {
  accountTypeCheck: boolean,
  accountTypes: text,
  branchTypeCheck: text,
  correctionCheck: boolean,
  correspondentId: text,
  dnetType: text,
  id: number,
  name: text,
}) {}

/**
 * The deliveryDetail numbers have gaps: 5 and 7 aren't declared, so don't walk them as an unbroken
 * run. SendoraBeneficiaryV spreads these fields, so one added here appears there exactly as
 * declared here unless that class overrides it.
 */
export class SendoraBeneficiary extends model('SendoraBeneficiary', {
  address1: text,
  address2: text,
  agent: text,
  baseBeneficiaryType: text,
  branchAddress: text,
  branchCity: text,
  city: text,
  correctionCheck: text,
  correspondentId: text,
  country: text,
  countryIBAN: text,
  countryName: text,
  dateOfBirth: text,
  deliveryCurrency: record(() => Currency),
  deliveryCurrencyCode: text,
  deliveryDetail0: text,
  deliveryDetail1: text,
  deliveryDetail1Description: text,
  deliveryDetail2: text,
  deliveryDetail2Description: text,
  deliveryDetail3: text,
  deliveryDetail4: text,
  deliveryDetail6: text,
  deliveryDetail8: text,
  deliveryDetail9: text,
  deliveryType: text,
  deliveryTypeDescription: text,
  dnetType: text,
  email: text,
  firstName: text,
  firstNameArabic: text,
  fourthName: text,
  iban: text,
  indx: number,
  inputRestIBAN: text,
  language: text,
  lastName: text,
  lastNameArabic: text,
  middleName: text,
  middleNameArabic: text,
  middleNameArabic2: text,
  mobile: text,
  name: text,
  nationality: text,
  nationalityDescription: text,
  nickname: text,
  occupation: text,
  occupationDescription: text,
  occupationOther: text,
  phone: text,
  placeOfBirth: text,
  postalCode: text,
  recipientId: text,
  remitPurpose: text,
  remiterRelation: text,
  state: text,
  status: text,
}) {}
/**
 * SendoraBeneficiaryVEnums reuses this very list, so a value added here counts for both variants
 * of the beneficiary.
 */
export const SendoraBeneficiaryEnums = enums({
  BaseBeneficiaryType: ['KVB', 'LOCAL', 'INTL', 'WALLET', 'SENDORA', 'SAWA', 'MOI'],
});

export class SendoraBeneficiaryRequest extends model('SendoraBeneficiaryRequest', {
  ...operation,
  sendoraBeneficiary: record(() => SendoraBeneficiary),
  type: text,
}) {}
export const SendoraBeneficiaryRequestEnums = operationChoices;

/**
 * Has the shape of SendoraBeneficiaryRequest but nests a SendoraBeneficiaryV, so the choice
 * between the two requests decides whether the names, IBAN and mobile number are declared as
 * encrypted.
 */
export class SendoraBeneficiaryRequestV extends model('SendoraBeneficiaryRequestV', {
  ...operation,
  sendoraBeneficiary: record(() => SendoraBeneficiaryV),
  type: text,
}) {}
export const SendoraBeneficiaryRequestVEnums = operationChoices;

/**
 * Redeclares ten fields of SendoraBeneficiary as encrypted texts; the rest, such as recipientId
 * and deliveryType, keep their base declaration. The spread has to come first: in an object
 * literal the later key wins, so moving it below the ten would turn them back into plain texts.
 */
export class SendoraBeneficiaryV extends model('SendoraBeneficiaryV', {
  ...SendoraBeneficiary.fields,
  firstName: encrypted(text),
  firstNameArabic: encrypted(text),
  fourthName: encrypted(text),
  iban: encrypted(text),
  lastName: encrypted(text),
  lastNameArabic: encrypted(text),
  middleName: encrypted(text),
  middleNameArabic: encrypted(text),
  middleNameArabic2: encrypted(text),
  mobile: encrypted(text),
}) {}
export const SendoraBeneficiaryVEnums = enums({
  BaseBeneficiaryType: SendoraBeneficiaryEnums.BaseBeneficiaryType,
});

/**
 * Carries what MoneyGramCancellationRequest carries and adds three texts: responseCodeTransaction,
 * responseDescriptionMessage and siebelTicket. A change to the fields they share has to be made in
 * both models.
 */
export class SendoraCancellationRequest extends model('SendoraCancellationRequest', {
  ...operation,
  bankReferenceNumber: text,
  cancelTransactionIndex: number,
  sendoraTransaction: record(() => SendoraTransactionInquiry),
  responseCodeTransaction: text,
  responseDescriptionMessage: text,
  siebelTicket: text,
  type: text,
}) {}
export const SendoraCancellationRequestEnums = operationChoices;

export class SendoraCheckStatusResult extends model('SendoraCheckStatusResult', {
  result: text,
}) {}
export const SendoraCheckStatusResultEnums = enums({
  Result: ['OK', 'ADD_SENDER', 'ACT_SENDER', 'ADD_BENEFICIARY'],
});

/**
 * The birth date's key is dateofBirth here but dateOfBirth in SendoraBeneficiary, so copying by
 * key from one to the other doesn't carry the date over.
 */
export class SendoraSender extends model('SendoraSender', {
  actionBy: text,
  actionDate: text,
  actionTime: text,
  actionType: text,
  actionUsing: text,
  address1: text,
  address2: text,
  bankReferenceNumber: text,
  ccrIdType: text,
  city: text,
  country: text,
  countryName: text,
  dateofBirth: text,
  email: text,
  firstName: text,
  firstNameArabic: text,
  hasBeneficiaries: boolean,
  iban: text,
  idExpiryDate: text,
  idNumber: text,
  language: text,
  lastName: text,
  lastNameArabic: text,
  mgFlag: number,
  mgIdType: text,
  middleName: text,
  middleNameArabic: text,
  mobile: text,
  nationality: text,
  occupation: text,
  postalCode: text,
  senderId: text,
  status: text,
}) {}

/**
 * The sender's id has two places: sendoraSenderId on the request itself and senderId inside the
 * nested sender. Nothing in this declaration keeps the two equal.
 */
export class SendoraSenderRequest extends model('SendoraSenderRequest', {
  ...operation,
  sendoraSenderActivated: boolean,
  sendoraSenderId: text,
  sendoraTransferSender: record(() => SendoraSender),
  transactionTypeSendoraSender: text,
  type: text,
}) {}
export const SendoraSenderRequestEnums = enums({
  ...operationChoices,
  TransactionTypeSendoraSender: ['SNDREGADDSENDER', 'SNDREGMODSENDER', 'SNDREGACTSENDER'],
});

/**
 * Gathers a whole transfer in one record: transferInfo holds the rates, fees and converted
 * amounts, and sendoraTransferReceipt the reference number and pickup code. The beneficiary is a
 * plain SendoraBeneficiary, not the V variant.
 */
export class SendoraTransfer extends model('SendoraTransfer', {
  ...operation,
  accountFrom: record(() => Account),
  addFee: boolean,
  amount: record(() => Amount),
  beneficiary: record(() => SendoraBeneficiary),
  formatedIban: text,
  promoCode: text,
  purposeGroup: text,
  purposeReason: text,
  purposeType: text,
  sendoraTransferReceipt: record(() => SendoraTransferReceipt),
  radioAmount: text,
  reason: text,
  transferInfo: record(() => SendoraTransferInfo),
  type: text,
}) {}
export const SendoraTransferEnums = enums({
  ...operationChoices,
  RadioAmount: ['SEND_AMOUNT', 'DEST_AMOUNT'],
});

/**
 * Repeats sender and recipient details as flat fields, not always with the types used elsewhere.
 * recipientId is a number here but a text in SendoraBeneficiary, so convert before comparing: 7
 * === '7' is false. The relation is spelled remitterRelation here and remiterRelation there.
 */
export class SendoraTransferInfo extends model('SendoraTransferInfo', {
  bancsBuyRate: number,
  bancsRateBuyWSpread: number,
  bancsRateMid: number,
  bancsRateSellWSpread: number,
  bancsSellRate: number,
  buyRateGainSAR: number,
  cif: text,
  city: text,
  correspondentId: text,
  costRate: number,
  country: text,
  dealId: text,
  deliveryDetail0: text,
  deliveryDetail1: text,
  deliveryDetail3: text,
  deliveryType: text,
  destinationAmount: record(() => Amount),
  destinationCurrency: record(() => Currency),
  dnetType: text,
  eligiblePromotions: text,
  estimatedCurrency: text,
  estimatedExchangeRate: text,
  estimatedReceiveAmount: record(() => Amount),
  exchangeRate: number,
  fee: record(() => Amount),
  feeAmountInSAR: record(() => Amount),
  feeExcludingVat: record(() => Amount),
  feePercentage: number,
  feeRuleId: number,
  feeType: number,
  feeValue: number,
  homeBranch: text,
  limitRuleId: number,
  mgSessionId: text,
  nationality: text,
  netAmount: record(() => Amount),
  paySendoraExchange: number,
  promoCodeDiscount: text,
  promoCodeDiscountAmount: record(() => Amount),
  promoErrorCode: number,
  promoErrorMessage: text,
  promotionId: number,
  qrInstance: text,
  recipientAddress1: text,
  recipientAddress2: text,
  recipientCity: text,
  recipientCountry: text,
  recipientEmail: text,
  recipientFirstName: text,
  recipientId: number,
  recipientLastName: text,
  recipientMiddleName: text,
  recipientMobile: text,
  recipientPhone: text,
  recipientPostalCode: number,
  recipientState: text,
  remitPurpose: text,
  remitterRelation: text,
  sellRateGainSAR: number,
  senderAddress1: text,
  senderAddress2: text,
  senderDateofBirth: text,
  senderEmail: text,
  senderFirstName: text,
  senderId: text,
  senderIdExpiryDate: text,
  senderLastName: text,
  senderMGIDType: text,
  senderMiddleName: text,
  senderMobile: text,
  senderOccupation: text,
  senderPostalCode: text,
  sourceAmount: record(() => Amount),
  sourceCurrency: record(() => Currency),
  sourceFeeAmount: record(() => Amount),
  srcUSDSpread: number,
  totalReceiveFees: record(() => Amount),
  totalReceiveTaxes: record(() => Amount),
  usdDSTSpread: number,
  vatAmountInSAR: record(() => Amount),
}) {}
/**
 * The MoneyGram values are joined by underscores here, while the checks in delivery-types.ts
 * compare whole strings that contain a blank. So isMoneygram('MONEYGRAM_PICKUP') is false and
 * isMoneygram('MONEYGRAM PICKUP') is true; isPickup('PICKUP') works with either source. Turn the
 * underscore into a blank before using those checks on a quote.
 */
export const SendoraTransferInfoEnums = enums({
  // prettier-ignore
  DeliveryType: [
    'DIRCOUR', 'PICKUP', 'DDEPOSIT', 'MONEYGRAM_PICKUP', 'COURIER', 'XMDDEPOSIT', 'XMPICKUP', 'MONEYGRAM_DDEPOSIT', 'MONEYGRAM_COURIER',
  ],
});

export class SendoraTransferReceipt extends model('SendoraTransferReceipt', {
  bankReferenceNumber: text,
  pickupCode: text,
}) {}

/**
 * Here account is a text, whereas the nested transfer has an Account record in accountFrom.
 * recipientId also exists inside transfer.beneficiary, as a text in both places.
 */
export class SendoraTransferValidateRequest extends model('SendoraTransferValidateRequest', {
  account: text,
  recipientId: text,
  transfer: record(() => SendoraTransfer),
}) {}

/**
 * The two pairs of bounds differ in kind: amounts are Amount records, dates are texts. The model
 * itself puts no order between a from and its to.
 */
export class TransactionInquiryFilter extends model('TransactionInquiryFilter', {
  amountFrom: record(() => Amount),
  amountTo: record(() => Amount),
  dateFrom: text,
  dateTo: text,
}) {}
