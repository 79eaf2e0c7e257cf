/*
 * Declares plain data records from many areas of the bank, among them loans, cards, portfolios,
 * surveys, PINs and server helpers. Records connect in three ways: by nesting through an arrow, by
 * spreading a shared field table, or by reusing a list of choices. Nesting is resolved late, so
 * declaration order does not matter to it. Spreads and reused lists are read while the module
 * loads, so what they name must be ready by then. Several names also exist in server-types.ts and
 * server-errors.ts, and the import path decides which class is meant.
 */
import { any, boolean, encrypted, enums, itself, list, map, model, number, record, text } from '@framework/models/model';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { AccountDetail } from '@domains/accounts/models/accounts';
import { NewPortfolioCashAccRest } from '@domains/accounts/models/new-portfolio-cash-acc-rest';
import {
  CustomerDetails,
  FundsDetails,
  IpoCompanyInfoResponse,
  IpoInquiryNewResponse,
  IpoInquiryNoRegisterResponse,
  IpoInquiryRegisterResponse,
  VelmoraSubscriptionResponse,
} from '@domains/accounts/models/without-operation';
import { PageSadadEsalInvoiceDetail } from '@domains/bills/models/without-operation';
import { Card } from '@domains/cards/models/card';
import { DebitCard } from '@domains/cards/models/cards';
import { RegisteredFingerPrint } from '@domains/identity/models/finger';
import { MfaValidationRequestEnums } from '@domains/identity/models/mfa-validation';
import { HouseLaborContactAccountOpening } from '@domains/sendora/models/without-operation';
import { Amount } from './amount';
import { operation, operationChoices } from './operation';

// Records of the bank that no operation sends or answers.

export class AfterSalesDetails extends model('AfterSalesDetails', {
  customerDetails: record(() => CustomerDetails),
  earlySettlementAmount: record(() => Amount),
  markupAmount: record(() => Amount),
  totalAmount: record(() => Amount),
}) {}

/**
 * The key is correlationID with a capital D, while the shared operation table has correlationId;
 * to JavaScript these are different properties.
 */
export class AutoLeaseGCCAuthLetterOTP extends model('AutoLeaseGCCAuthLetterOTP', {
  correlationID: text,
  otpExpireTime: text,
}) {}

/**
 * activated is text, so compare it with an expected value; a bare truth test would accept even the
 * text 'false'.
 */
export class AutomaticNotice extends model('AutomaticNotice', {
  activated: text,
  deviceId: text,
}) {}

export class CallbackEnabledForUserRequest extends model('CallbackEnabledForUserRequest', {
  mobileNumber: text,
  moduleName: text,
  result: boolean,
  type: text,
}) {}

/**
 * errors is a single text despite its plural name, so there are no entries to loop over.
 */
export class CaptchaRest extends model('CaptchaRest', {
  captchaId: text,
  errors: text,
  success: boolean,
  userEnteredCaptchaCode: text,
}) {}

export class CheckAddressMsg extends model('CheckAddressMsg', {
  message: text,
  validAddress: boolean,
}) {}

/**
 * Carries one desc, where CityOpening in online-account-opening.ts has descAr and descEn side by
 * side.
 */
export class CityOpeningResponse extends model('CityOpeningResponse', {
  cityCode: text,
  desc: text,
  mappingId: text,
}) {}

export class ClientRiskOfInvestmentsInEnglish extends model('ClientRiskOfInvestmentsInEnglish', {
  riskDescriptionInEnglish: text,
}) {}

/**
 * The multiple-choice answers form a list, while the single-choice answer is one record. Both
 * question classes are declared below, which the arrows make possible.
 */
export class ComplaintAcceptanceSurvey extends model('ComplaintAcceptanceSurvey', {
  multipleChoiceQuestions: list(record(() => ComplaintAcceptanceSurveyBaseQuestionForMultiAnswer)),
  singleChoiceQuestion: record(() => ComplaintAcceptanceSurveyBaseQuestionForSingleAnswer),
  srNumber: text,
}) {}

/**
 * An entry has one idAnswer field, so two answers to the same question fit as two entries with the
 * same questionId.
 */
export class ComplaintAcceptanceSurveyBaseQuestionForMultiAnswer extends model('ComplaintAcceptanceSurveyBaseQuestionForMultiAnswer', {
  idAnswer: text,
  questionId: text,
}) {}

/**
 * Here the answer is given as textAnswer, whereas the multi-answer record refers to it by
 * idAnswer.
 */
export class ComplaintAcceptanceSurveyBaseQuestionForSingleAnswer extends model('ComplaintAcceptanceSurveyBaseQuestionForSingleAnswer', {
  questionId: text,
  textAnswer: text,
}) {}

/**
 * Unlike the other records built on operation, this one adds no type. Its own status stands beside
 * the shared state, and the two are separate fields. The entries of filesBase64 are
 * KeyDescriptionResponse records and not bare strings.
 */
export class ComplaintRejectionRequestTransaction extends model('ComplaintRejectionRequestTransaction', {
  ...operation,
  area: text,
  closedDate: text,
  complaintDescription: text,
  complaintNumber: number,
  filesBase64: list(record(() => KeyDescriptionResponse)),
  openDate: text,
  reopenReason: text,
  service: text,
  srNumber: text,
  status: text,
  subArea: text,
}) {}
/**
 * The State list in these choices goes with the shared state field and not with status, which has
 * no list here.
 */
export const ComplaintRejectionRequestTransactionEnums = operationChoices;

/**
 * accountId is a number here but text in GenerateATMReference and UserIbanRequest, so convert it
 * before comparing across them.
 */
export class ContractInquiryRest extends model('ContractInquiryRest', {
  accountId: number,
  actualMileage: number,
}) {}

/**
 * Close to ActivationCallbackRequest in sendora.ts, but with cif, registrationCode and
 * serialNumber in place of recipientId and recipientType.
 */
export class CreateActivationCallbackRequest extends model('CreateActivationCallbackRequest', {
  autoRequest: boolean,
  cif: text,
  mobileNumber: text,
  registrationCode: text,
  reloadCallTime: number,
  result: boolean,
  serialNumber: text,
}) {}

/**
 * applicationNumber is text and transactionNumber is a number, so a strict comparison of the two
 * is false even when the digits match.
 */
export class CreditCardSearchApplication extends model('CreditCardSearchApplication', {
  applicationNumber: text,
  customerIdentificationNumber: text,
  customerName: text,
  logoId: text,
  statusCode: text,
  statusDescription: text,
  transactionNumber: number,
}) {}

/**
 * Matches DateConvertionResponse in server-types.ts but is declared separately, so a field added
 * to one does not appear in the other.
 */
export class DateConvertionResponse extends model('DateConvertionResponse', {
  result: text,
}) {}

/**
 * The three amounts are stored side by side and not calculated here. With a principal of 1000 and
 * interest of 50, the amount at maturity is still whatever value was supplied.
 */
export class DunsalAccountDetails extends model('DunsalAccountDetails', {
  accountNumber: text,
  amountAtMaturity: record(() => Amount),
  amountInterest: record(() => Amount),
  amountPrincipal: record(() => Amount),
  fromDate: text,
  hidden: boolean,
  id: number,
  locked: boolean,
  nickName: text,
  toDate: text,
}) {}

/**
 * Holds the subject of EGainGenerateRequest and the token of EGainGenerateResponse in one record,
 * together with the customer's contact data.
 */
export class EGainDTO extends model('EGainDTO', {
  cif: text,
  email: text,
  language: text,
  phone: text,
  segment: text,
  subject: text,
  token: text,
  username: text,
}) {}

export class EGainGenerateRequest extends model('EGainGenerateRequest', {
  subject: text,
}) {}

export class EGainGenerateResponse extends model('EGainGenerateResponse', {
  token: text,
}) {}

/**
 * The three forms of the name arrive ready made, so a caller picks one and does not assemble it.
 */
export class EmbossedNameDebitResponse extends model('EmbossedNameDebitResponse', {
  embossedName: text,
  embossedNameWithInitial: text,
  embossedNameWithMiddleName: text,
}) {}

/**
 * Hides the built-in Error throughout this module, so new Error written here would refer to this
 * record. Its details use ErrorDetails, declared just below.
 */
export class Error extends model('Error', {
  code: text,
  details: list(record(() => ErrorDetails)),
  message: text,
  nativeCode: number,
  reference: text,
  target: text,
  timestamp: text,
}) {}
/**
 * Must stay above ErrorDtoEnums, which reads Code at load time. These codes are lower case, unlike
 * the choices in operationChoices, and string comparison is case-sensitive.
 */
export const ErrorEnums = enums({
  Code: ['error', 'mwexception', 'exception', 'configuration'],
});

export class ErrorDetails extends model('ErrorDetails', {
  code: text,
  message: text,
  target: text,
}) {}

export class ErrorDetailsDto extends model('ErrorDetailsDto', {
  code: text,
  message: text,
  path: text,
  target: text,
}) {}

/**
 * Lacks the nativeCode of Error, so copying an Error into this form loses that value. Its details
 * can carry a path in return.
 */
export class ErrorDto extends model('ErrorDto', {
  code: text,
  details: list(record(() => ErrorDetailsDto)),
  message: text,
  reference: text,
  target: text,
  timestamp: text,
}) {}
/**
 * Reuses the list of ErrorEnums, so a code added there appears here as well.
 */
export const ErrorDtoEnums = enums({
  Code: ErrorEnums.Code,
});

export class FeeFetchRest extends model('FeeFetchRest', {
  total: record(() => Amount),
  vat: record(() => Amount),
}) {}

/**
 * itself marks the three fields that hold another File. The class cannot be read directly in its
 * own extends clause, because it is not yet initialised there.
 */
export class File extends model('File', {
  absolute: boolean,
  absoluteFile: itself,
  absolutePath: text,
  canonicalFile: itself,
  canonicalPath: text,
  directory: boolean,
  file: boolean,
  freeSpace: number,
  hidden: boolean,
  name: text,
  parent: text,
  parentFile: itself,
  path: text,
  totalSpace: number,
  usableSpace: number,
}) {}

/**
 * unitPrice and the unit counts are bare numbers, while amount is an Amount record. Nothing here
 * multiplies them, so 10 units at 2.5 do not set an amount of 25 by themselves.
 */
export class FundTransactions extends model('FundTransactions', {
  acuUnits: number,
  amount: record(() => Amount),
  date: text,
  description: text,
  status: text,
  type: text,
  unitPrice: number,
  units: number,
}) {}

export class GenerateATMReference extends model('GenerateATMReference', {
  accountId: text,
  cif: text,
  expiryDate: text,
  referenceNumber: text,
}) {}

/**
 * elmValid and hlInfo are separate fields, so check that hlInfo is present before reading into it.
 */
export class HlInfoResponse extends model('HlInfoResponse', {
  elmValid: boolean,
  hlInfo: record(() => HouseLaborContactAccountOpening),
  message: text,
}) {}

export class ZIvevoFavouriteTransactionDetailResponse extends model('ZIvevoFavouriteTransactionDetailResponse', {
  favouriteId: text,
  favouriteNickname: text,
  frequencyDescription: text,
  transactionType: text,
}) {}

/**
 * Has no fields and serves as the type of inputStream in Resource; the content of a stream is not
 * part of the record.
 */
export class InputStream extends model('InputStream', {}) {}

/**
 * The company data comes from the accounts domain, while IpoInquiryResponse is declared further
 * down and found through the arrow.
 */
export class InquiryIpoCompany extends model('InquiryIpoCompany', {
  ipoCompanyInfoResponse: record(() => IpoCompanyInfoResponse),
  ipoInquiryResponse: record(() => IpoInquiryResponse),
}) {}

/**
 * The key named model is a text field of the policy; as a property name it does not affect the
 * imported model function.
 */
export class InsurancePolicyDetailsRest extends model('InsurancePolicyDetailsRest', {
  accountNumber: text,
  company: text,
  expiryDate: text,
  issueDate: text,
  model: text,
  plateNumber: text,
  policyNumber: text,
  registrationExpiryDate: text,
}) {}

/**
 * convertedTotalAmount is stored next to totalAmount and not computed from it here, so code that
 * changes one must also see to the other.
 */
export class InvestmentVelmoraInformation extends model('InvestmentVelmoraInformation', {
  accountDetail: record(() => AccountDetail),
  convertedTotalAmount: record(() => Amount),
  deductionAmount: record(() => Amount),
  fundsDetails: record(() => FundsDetails),
  subscriptionIdx: number,
  totalAmount: record(() => Amount),
  velmoraSubResponse: record(() => VelmoraSubscriptionResponse),
}) {}

/**
 * The three possible answers have a field each, with _new as a flag beside them. The declaration
 * does not tie the flag to a field, so test the field itself before use. The underscore belongs to
 * the key.
 */
export class IpoInquiryResponse extends model('IpoInquiryResponse', {
  _new: boolean,
  ipoInquiryNewResponse: record(() => IpoInquiryNewResponse),
  ipoInquiryNoRegisterResponse: record(() => IpoInquiryNoRegisterResponse),
  ipoInquiryRegisterResponse: record(() => IpoInquiryRegisterResponse),
}) {}

export class KeepaliveResponse extends model('KeepaliveResponse', {
  csrfToken: text,
}) {}

/**
 * netPayable is carried as supplied and not added up here from the other four amounts.
 * quoteExpiryDate is text and needs parsing before it is compared with the current date.
 */
export class LoanDischargeDetailsRest extends model('LoanDischargeDetailsRest', {
  breakContractPenalty: record(() => Amount),
  dischargeAmount: record(() => Amount),
  excessMileagePenalty: record(() => Amount),
  markUpAmount: record(() => Amount),
  netPayable: record(() => Amount),
  quoteExpiryDate: text,
}) {}

/**
 * credit and debit are two fields and not one signed amount, so a reader has to look at both to
 * tell the direction of an entry.
 */
export class LoanTransactions extends model('LoanTransactions', {
  balance: record(() => Amount),
  credit: record(() => Amount),
  debit: record(() => Amount),
  postingDate: text,
  transactionDescription: text,
}) {}

/**
 * Pairing a type with a value lets a location list further kinds of contact without new fields.
 */
export class LocationContactData extends model('LocationContactData', {
  type: text,
  value: text,
}) {}

/**
 * location is a list of numbers whose length and order are not fixed here, so confirm both before
 * using the entries as coordinates. subtypes is one text despite its plural name.
 */
export class LocationData extends model('LocationData', {
  address: text,
  city: text,
  contacts: list(record(() => LocationContactData)),
  id: text,
  location: list(number),
  name: text,
  region: text,
  subtypes: text,
  type: text,
}) {}

/**
 * The file travels inside the record as Base64 text, which turns 3 bytes into 4 characters, so a 3
 * MB file takes about 4 MB.
 */
export class MailRequest extends model('MailRequest', {
  description: text,
  fileBase64: text,
  fileName: text,
  from: text,
  subject: text,
  to: text,
}) {}

/**
 * customerId and referenceId each have a type field beside them, so read each pair together.
 */
export class ModelAboutSadadAccountNotificationTransaction extends model('ModelAboutSadadAccountNotificationTransaction', {
  customerId: text,
  customerType: text,
  notificationDate: text,
  notificationId: text,
  notificationMessage: text,
  notificationType: text,
  referenceId: text,
  referenceIdType: text,
  taskId: text,
}) {}

/**
 * All eight fields are text, timestamp included, so ordering callbacks by time requires parsing
 * first.
 */
export class NafathBiometricsCallbackRequest extends model('NafathBiometricsCallbackRequest', {
  code: text,
  message: text,
  reference: text,
  requestId: text,
  status: text,
  timestamp: text,
  token: text,
  transId: text,
}) {}

export class NewInternationalPhoneNumberRequest extends model('NewInternationalPhoneNumberRequest', {
  forceUpdate: boolean,
  newInternationalPhone: text,
  selectedCallerIdPhone: text,
}) {}

/**
 * The answer does not repeat the phone number, so a caller that still needs it must keep the one
 * it sent.
 */
export class NewInternationalPhoneNumberResponse extends model('NewInternationalPhoneNumberResponse', {
  askCustomer: boolean,
  customerEmail: text,
}) {}

/**
 * Its field table is spread into NewPortfolioDetailsRest, so a field added or renamed here changes
 * that record too. The totals are not computed: quantity 10, cost price 20 and last price 25
 * suggest a profit of 50, but nothing here derives it.
 */
export class PortfolioDetailsRest extends model('PortfolioDetailsRest', {
  arabic: text,
  costPrice: record(() => Amount),
  costValue: record(() => Amount),
  english: text,
  lastTradePrice: record(() => Amount),
  quantity: number,
  shareCode: number,
  unrealizedProfit: record(() => Amount),
  value: record(() => Amount),
}) {}

/**
 * The spread has to come first, because a later key wins in an object literal: shareCode then ends
 * up as text. If it came last, the number type of PortfolioDetailsRest would return. Text also
 * keeps leading zeros, so '0101' does not become 101. The class must stay below
 * PortfolioDetailsRest, whose fields are read at load time.
 */
export class NewPortfolioDetailsRest extends model('NewPortfolioDetailsRest', {
  ...PortfolioDetailsRest.fields,
  shareCode: text,
}) {}

/**
 * details holds the variant with a text shareCode, so entries must not be matched by strict
 * equality against the numeric code of PortfolioDetailsRest.
 */
export class NewPortfolioRest extends model('NewPortfolioRest', {
  cashAccounts: list(record(() => NewPortfolioCashAccRest)),
  details: list(record(() => NewPortfolioDetailsRest)),
  portfolioNumber: text,
  spaNumber: text,
}) {}

export class NewUpdateAccountNicknameRequest extends model('NewUpdateAccountNicknameRequest', {
  id: number,
  newNickname: text,
}) {}

/**
 * distanceMeters is a field of its own and not worked out here from location, which is again a
 * list of numbers without a fixed length.
 */
export class OfferResponse extends model('OfferResponse', {
  address: text,
  description: text,
  distanceMeters: number,
  dueDate: text,
  id: text,
  location: list(number),
  logo: text,
  name: text,
  phone: text,
  title: text,
  url: text,
}) {}

/**
 * The value has the same text type whether or not isEncrypted is set, so check the flag before
 * showing or using it.
 */
export class ParamDto extends model('ParamDto', {
  isEncrypted: boolean,
  value: text,
}) {}

/**
 * order is a plain number; the declaration does not promise that values are distinct or that a
 * list arrives sorted by it.
 */
export class PromotionResponse extends model('PromotionResponse', {
  description: text,
  descriptionDetails: text,
  id: text,
  img: text,
  logo: text,
  order: number,
  title: text,
  url: text,
}) {}

/**
 * accountFromIndex is a number, and 0 counts as false in JavaScript, so test for a missing value
 * explicitly and not by truth.
 */
export class RateRequest extends model('RateRequest', {
  accountFromIndex: number,
  currencyForRate: text,
  fromCurrency: text,
  toCurrency: text,
}) {}

/**
 * Has a single name, where Region in region.ts has both name and nameArabic.
 */
export class RegionResponse extends model('RegionResponse', {
  name: text,
  regionCode: text,
  regionId: text,
  regionIndex: text,
}) {}

export class RegisterPinRequest extends model('RegisterPinRequest', {
  codeOTP: text,
  enrollmentReference: text,
  pin: text,
  type: text,
  uuid: encrypted(text),
}) {}
/**
 * Borrows the Type list of MfaValidationRequestEnums, so both requests offer the same choices. The
 * list is read while this module loads, so an import cycle with mfa-validation could make loading
 * fail.
 */
export const RegisterPinRequestEnums = enums({
  Type: MfaValidationRequestEnums.Type,
});

/**
 * UnregisterPinRequest has a field of the same name, so a caller that wants to unregister later
 * should keep this value.
 */
export class RegisterPinResponse extends model('RegisterPinResponse', {
  pinToken: text,
}) {}

/**
 * Copies the field table of RegisteredFingerPrint and adds nothing, so a change to that record
 * changes this one too. The table is read at load time, so the import must be ready by then.
 */
export class RegisteredPin extends model('RegisteredPin', {
  ...RegisteredFingerPrint.fields,
}) {}

/**
 * maxPinNumber accompanies the list but is not applied to it here; a caller compares it with the
 * length of pins.
 */
export class RegisteredPinsResponse extends model('RegisteredPinsResponse', {
  maxPinNumber: number,
  pins: list(record(() => RegisteredPin)),
}) {}

/**
 * File and InputStream stand above and URI and URL below; the arrows let this record name all four
 * wherever they are declared.
 */
export class Resource extends model('Resource', {
  description: text,
  file: record(() => File),
  filename: text,
  inputStream: record(() => InputStream),
  open: boolean,
  readable: boolean,
  uri: record(() => URI),
  url: record(() => URL),
}) {}

/**
 * The two lists hold different classes, Card and DebitCard, so code that merges them must handle
 * both shapes.
 */
export class RiskBlockedCards extends model('RiskBlockedCards', {
  creditCards: list(record(() => Card)),
  debitCards: list(record(() => DebitCard)),
}) {}

/**
 * ParamDto has no name field, so only the position in params tells one value from another; keep
 * the order when building or changing the list.
 */
export class SMSRequest extends model('SMSRequest', {
  id: text,
  isReliable: boolean,
  params: list(record(() => ParamDto)),
  sendMail: boolean,
  template: text,
  to: text,
  type: text,
}) {}

export class SadadAccountDisputeRequest extends model('SadadAccountDisputeRequest', {
  dateFrom: text,
  dateTo: text,
  disputeId: text,
  disputeReason: text,
  status: number,
  transactionId: text,
}) {}

/**
 * code is a number here but text in SadadAccountFilterType, so the two are not interchangeable. In
 * the text line, the left side is the key and the right side is the imported field type.
 */
export class SadadAccountFilterStatus extends model('SadadAccountFilterStatus', {
  code: number,
  text: text,
}) {}

export class SadadAccountFilterType extends model('SadadAccountFilterType', {
  code: text,
  text: text,
}) {}

export class SadadAccountNotificationRequest extends model('SadadAccountNotificationRequest', {
  actionType: text,
  dateFrom: text,
  dateTo: text,
  notifications: list(text),
}) {}

/**
 * Has the fields of SadadAccountDisputeRequest with refundId in place of disputeId, and without a
 * reason.
 */
export class SadadAccountRefundRequest extends model('SadadAccountRefundRequest', {
  dateFrom: text,
  dateTo: text,
  refundId: text,
  status: number,
  transactionId: text,
}) {}

/**
 * Keys are case-sensitive: this record has bankReferencenumber and transactionID, while the
 * dispute and refund requests have transactionId. Copying a value between them needs the key of
 * each side.
 */
export class SadadAccountTransactionRequest extends model('SadadAccountTransactionRequest', {
  bankReferencenumber: text,
  dateFrom: text,
  dateTo: text,
  merchantAlias: text,
  merchantName: text,
  searchType: number,
  transactionID: text,
  transactionStatus: number,
}) {}

/**
 * billStatus is a list of KeyDescriptionResponse records and not the status of one bill; the
 * invoices are under page.
 */
export class SadadEsalInvoicesReponse extends model('SadadEsalInvoicesReponse', {
  billStatus: list(record(() => KeyDescriptionResponse)),
  page: record(() => PageSadadEsalInvoiceDetail),
}) {}

export class SadadRegistrateRequest extends model('SadadRegistrateRequest', {
  mobileNumber: text,
  olpAlias: text,
}) {}

/**
 * An empty list still counts as true in JavaScript, so check its length to learn whether there are
 * suggestions.
 */
export class SadadRegistrateResponse extends model('SadadRegistrateResponse', {
  aliasSuggestions: list(text),
}) {}

/**
 * Despite its name it does not spread operation, so state, otpCode and the id of the shared table
 * are absent. The current and the new default account travel together.
 */
export class SadadUpdateDefaultAccountTransaction extends model('SadadUpdateDefaultAccountTransaction', {
  defaultAccount: text,
  mobileNumber: text,
  newDefaultAccount: text,
  olpAlias: text,
  statusCode: text,
  statusDescription: text,
}) {}

export class SaveCustomerEmailRequest extends model('SaveCustomerEmailRequest', {
  customerEmail: text,
}) {}

/**
 * Sends the old push id with the new one, so the receiver can tell which entry is being replaced.
 */
export class SavePushRequest extends model('SavePushRequest', {
  oldPushId: text,
  pushId: text,
}) {}

/**
 * parent is a text and not a nested record, so moving up a level needs a separate lookup. roles is
 * likewise one text and not a list.
 */
export class SearchFunctDto extends model('SearchFunctDto', {
  description: text,
  id: text,
  key: text,
  key_ar: text,
  key_en: text,
  name: text,
  parent: text,
  path: text,
  roles: text,
}) {}

export class SearchResultDto extends model('SearchResultDto', {
  keyword: text,
  redirectLink: text,
  searchResult: text,
}) {}

/**
 * The personal data sits on the same level as the shared fields. No key here repeats one of the
 * table, so nothing is overwritten; a new field called owner, for example, would replace the
 * shared one.
 */
export class SemahRegistration extends model('SemahRegistration', {
  ...operation,
  arabicName: text,
  birthDate: text,
  familyName: text,
  firstName: text,
  humanReadableAddress: text,
  idExpiryDate: text,
  personIdNumber: text,
  type: text,
}) {}
/**
 * Covers ivrService, state and validationType from the shared table; type has no list of choices
 * here.
 */
export const SemahRegistrationEnums = operationChoices;

export class SendoraActivateSenderResponse extends model('SendoraActivateSenderResponse', {
  success: boolean,
}) {}

export class SmartMessageAppRequest extends model('SmartMessageAppRequest', {
  id: text,
  ver: text,
}) {}

/**
 * Some keys use underscores, such as message_id and push_token, and must be written that way. data
 * is one text, so any structure inside it has to be parsed by the reader.
 */
export class SmartMessageRequest extends model('SmartMessageRequest', {
  app: record(() => SmartMessageAppRequest),
  data: text,
  date: text,
  message_id: text,
  name: text,
  push_token: text,
  sm_id: text,
  type: text,
}) {}

export class StackTraceElement extends model('StackTraceElement', {
  className: text,
  fileName: text,
  lineNumber: number,
  methodName: text,
  nativeMethod: boolean,
}) {}

/**
 * cause holds one further Throwable and suppressed a list of them, so the whole forms a tree and a
 * full walk has to follow both fields.
 */
export class Throwable extends model('Throwable', {
  cause: itself,
  localizedMessage: text,
  message: text,
  stackTrace: list(record(() => StackTraceElement)),
  suppressed: list(itself),
}) {}

/**
 * Shares the three amounts and the two dates with DunsalAccountDetails, but is identified by
 * contractId and has no hidden or locked flag.
 */
export class TimeDepositDetails extends model('TimeDepositDetails', {
  amountAtMaturity: record(() => Amount),
  amountInterest: record(() => Amount),
  amountPrincipal: record(() => Amount),
  contractId: text,
  fromDate: text,
  nickName: text,
  toDate: text,
}) {}

/**
 * Adds three fields after the shared ones; none of them repeats a key of the table, so their
 * position does not change the result.
 */
export class TransactionTest extends model('TransactionTest', {
  ...operation,
  amount: record(() => Amount),
  dummy: text,
  type: text,
}) {}
export const TransactionTestEnums = operationChoices;

/**
 * Each raw field has a twin without the prefix, such as rawPath and path. Stay with one family
 * when putting an address together, so that encoded and decoded parts do not mix.
 */
export class URI extends model('URI', {
  absolute: boolean,
  authority: text,
  fragment: text,
  host: text,
  opaque: boolean,
  path: text,
  port: number,
  query: text,
  rawAuthority: text,
  rawFragment: text,
  rawPath: text,
  rawQuery: text,
  rawSchemeSpecificPart: text,
  rawUserInfo: text,
  scheme: text,
  schemeSpecificPart: text,
  userInfo: text,
}) {}

/**
 * Hides the global URL in this module. content is a map of arbitrary values, so check the type of
 * an entry before using it.
 */
export class URL extends model('URL', {
  authority: text,
  content: map(any),
  defaultPort: number,
  file: text,
  host: text,
  path: text,
  port: number,
  protocol: text,
  query: text,
  ref: text,
  userInfo: text,
}) {}

/**
 * Despite the class name, the record holds a number called index and not the digits of a phone
 * number.
 */
export class UnifiedMobileNumber extends model('UnifiedMobileNumber', {
  index: number,
}) {}

export class UnregisterPinRequest extends model('UnregisterPinRequest', {
  pinToken: text,
  uuid: text,
}) {}

export class UserIbanRequest extends model('UserIbanRequest', {
  accountId: text,
  accountNumber: text,
  id: number,
  medium: text,
}) {}
/**
 * medium itself is declared as text, so its declaration does not reject another spelling, such as
 * lower-case email.
 */
export const UserIbanRequestEnums = enums({
  Medium: ['EMAIL', 'SMS'],
});

/**
 * email and phone are both fields whichever medium was asked for, so check that the one needed is
 * filled.
 */
export class UserIbanResponse extends model('UserIbanResponse', {
  email: text,
  message: text,
  phone: text,
  result: boolean,
}) {}

/**
 * otpPhone is a single text beside the list; the declaration does not require it to be one of
 * callerIdNumbers.
 */
export class UserPhonesResponse extends model('UserPhonesResponse', {
  callerIdNumbers: list(text),
  otpPhone: text,
}) {}
