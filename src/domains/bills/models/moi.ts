/*
 * Describes government payments and refunds: the configuration of billers and services, fee
 * inquiries, the payment and refund operations, and their histories. MOIApplicationConfig is the
 * root of the configuration and leads through Biller and Service down to the parameters that a
 * service asks for. Entered values travel as name and value pairs in MOIRequestAPI and MOIRefund.
 * Many records refer to classes declared later, which works because they do so through arrows. The
 * same notion can be text in one record and a number in another, so check the field kinds before
 * copying values.
 */
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { any, boolean, enums, list, map, model, number, record, text } from '@framework/models/model';

export class AddMOIBeneficiary extends model('AddMOIBeneficiary', {
  ...operation,
  nickname: text,
  subscription: text,
  type: text,
}) {}
export const AddMOIBeneficiaryEnums = operationChoices;

/**
 * Same shape as the Biller of the biller models, but its services use the KeyServicePair declared
 * in this module.
 */
export class Biller extends model('Biller', {
  billerId: text,
  code: text,
  fullName: text,
  hasFeeService: boolean,
  hasPaymentService: boolean,
  hasVoucherService: boolean,
  id: text,
  rank: number,
  services: list(record(() => KeyServicePair)),
  shortName: text,
  type: text,
  voiceTag: text,
}) {}
export const BillerEnums = enums({
  // prettier-ignore
  Id: [
    'ALIEN_CONTROL', 'DRIVING_LICENSE', 'SAUDI_PASSPORTS', 'TRAFFIC_VIOLATIONS', 'MOTOR_VEHICLES', 'LABOR_IMPORTATION',
    'CIVIL_REGISTRATION', 'DEPORTATION_SENTENCES', 'DEPORTATION_CONTROL', 'CIVIL_DEFENCE', 'NONE',
  ],
});

export class CustomType extends model('CustomType', {
  choices: list(record(() => FilterItem)),
  name: text,
}) {}

export class FeeDetailResponse extends model('FeeDetailResponse', {
  amount: record(() => Amount),
  type: text,
}) {}

/**
 * Has one `amount`, whereas FeeInquiryResponse splits it into dueAmount and previousFeeAmount.
 * Both spell the key billerID, unlike the billerId of Biller.
 */
export class FeeInquiryApi extends model('FeeInquiryApi', {
  amount: record(() => Amount),
  beneficiaryName: text,
  billerID: text,
  feeReferenceId: text,
  sadadReferenceId: text,
}) {}

/**
 * Fees, fines and sentences are listed separately, and their entries have an Amount each. Nothing
 * here adds them up to dueAmount.
 */
export class FeeInquiryResponse extends model('FeeInquiryResponse', {
  beneficiaryName: text,
  billerID: text,
  dueAmount: record(() => Amount),
  feeDetails: list(record(() => FeeDetailResponse)),
  feeReferenceId: text,
  fineDetails: list(record(() => FineDetailsResponse)),
  previousFeeAmount: record(() => Amount),
  sadadReferenceId: text,
  sentenceDetails: list(record(() => SentenceResponse)),
  statusCode: text,
  statusDesc: text,
}) {}

/**
 * The values are grouped: filterTypeValues holds entries with a key, and each entry has its own
 * list of FilterItem. To find the items for one key, pick the entry first, then read its `values`.
 */
export class Filter extends model('Filter', {
  baseType: text,
  filterType: text,
  filterTypeValues: list(record(() => MultiMapFilterItem)),
  name: text,
  parentParameter: text,
}) {}

export class FilterItem extends model('FilterItem', {
  baseValue: text,
  filterValue: text,
  name: text,
}) {}

/**
 * violationsCount is text, so convert it before calculating: "2" + 1 gives "21".
 */
export class FineDetailsResponse extends model('FineDetailsResponse', {
  amount: record(() => Amount),
  verdictDate: text,
  verdictNumber: text,
  violationsCount: text,
}) {}

/**
 * This and the next two pair types stand in lists, not maps. A lookup has to search by `key`, and
 * the model does not keep keys unique.
 */
export class KeyCustomTypePair extends model('KeyCustomTypePair', {
  customType: record(() => CustomType),
  key: text,
}) {}

export class KeyFilterPair extends model('KeyFilterPair', {
  filter: record(() => Filter),
  key: text,
}) {}

export class KeyServicePair extends model('KeyServicePair', {
  key: text,
  service: record(() => Service),
}) {}

/**
 * `id` is not an identifier of the configuration but a list of key and description records.
 */
export class MOIApplicationConfig extends model('MOIApplicationConfig', {
  banks: list(record(() => SadadBank)),
  billers: list(record(() => Biller)),
  customTypes: list(record(() => KeyCustomTypePair)),
  filters: list(record(() => KeyFilterPair)),
  id: list(record(() => KeyDescriptionResponse)),
}) {}

export class MOIRefund extends model('MOIRefund', {
  ...operation,
  account: record(() => Account),
  beneficiaryId: text,
  biller: text,
  params: list(record(() => PaymentParameterApi)),
  result: record(() => MOIRefundResult),
  service: text,
  type: text,
}) {}
export const MOIRefundEnums = operationChoices;

/**
 * Filled into `result` of MOIRefund; daysToRefund is a number, while `date` is text.
 */
export class MOIRefundResult extends model('MOIRefundResult', {
  date: text,
  daysToRefund: number,
  refundId: text,
  refundStatusCode: text,
  refundStatusDescription: text,
}) {}

/**
 * `required` is text here, though the field of that name in MOIServiceParameter is a boolean. A
 * text such as "false" counts as true in a condition.
 */
export class MOIRefundStatusCmdAPI extends model('MOIRefundStatusCmdAPI', {
  biller: text,
  dateFrom: text,
  dateTo: text,
  ownerBankId: text,
  radioSel: text,
  refundId: text,
  required: text,
  service: text,
  statusId: text,
}) {}
/**
 * Reuses the ids of BillerEnums, so a biller added there becomes a choice here too. The value is
 * read while the module loads, without an arrow, so BillerEnums must stay above.
 */
export const MOIRefundStatusCmdAPIEnums = enums({
  Biller: BillerEnums.Id,
  RadioSel: ['BYID', 'BYBILLER'],
});

export class MOIRequestAPI extends model('MOIRequestAPI', {
  beneficiaryId: text,
  beneficiaryIndex: text,
  billerCode: text,
  params: list(record(() => PaymentParameterApi)),
  serviceCode: text,
}) {}

/**
 * `filter` and `filterSource` are text, not nested Filter records. `order` is a plain number, and
 * the list in Service is not sorted by it here.
 */
export class MOIServiceParameter extends model('MOIServiceParameter', {
  code: text,
  description: text,
  filter: text,
  filterSource: text,
  forRefund: boolean,
  maximumLength: number,
  minimumLength: number,
  name: text,
  order: number,
  required: boolean,
  type: text,
}) {}

/**
 * `fee` and `feeData` are easy to mix up: the first is a FeeInquiryApi with amount and references,
 * the second a MOIRequestAPI with codes and parameters.
 */
export class MoiPayment extends model('MoiPayment', {
  ...operation,
  account: record(() => Account),
  amount: record(() => Amount),
  fee: record(() => FeeInquiryApi),
  feeData: record(() => MOIRequestAPI),
  type: text,
}) {}
export const MoiPaymentEnums = operationChoices;

export class MultiMapFilterItem extends model('MultiMapFilterItem', {
  key: text,
  values: list(record(() => FilterItem)),
}) {}

export class PaymentParameter extends model('PaymentParameter', {
  name: text,
  value: text,
}) {}

/**
 * Same fields as PaymentParameter. The payment and refund requests use this one, RefundRecordAPI
 * the other.
 */
export class PaymentParameterApi extends model('PaymentParameterApi', {
  name: text,
  value: text,
}) {}

/**
 * beneficiaryID, customerId and displayStatus are name and value pairs, so their text is in
 * `value`; refundStatus is plain text.
 */
export class RefundRecordAPI extends model('RefundRecordAPI', {
  accountId: text,
  beneficiaryID: record(() => PaymentParameter),
  billerID: text,
  channelId: number,
  correlationId: text,
  customerId: record(() => PaymentParameter),
  displayStatus: record(() => PaymentParameter),
  expiryDate: text,
  journalId: text,
  ownerBankId: text,
  refundAmount: record(() => Amount),
  refundId: text,
  refundProcessDate: text,
  refundRequestDate: text,
  refundStatus: text,
  refundTransactionId: number,
  refundType: text,
  sadadRefundTransactionId: number,
  serviceCode: text,
  shortCIF: text,
}) {}

export class ResponseEntity extends model('ResponseEntity', {
  body: map(any),
  statusCode: text,
  statusCodeValue: number,
}) {}
/**
 * Each choice joins the number and the name, so statusCode "404 NOT_FOUND" belongs to
 * statusCodeValue 404. The text cannot be rebuilt from the number alone: 302, 413 and 414 appear
 * twice with different names.
 */
export const ResponseEntityEnums = enums({
  // prettier-ignore
  StatusCode: [
    '100 CONTINUE', '101 SWITCHING_PROTOCOLS', '102 PROCESSING', '103 CHECKPOINT', '200 OK', '201 CREATED', '202 ACCEPTED',
    '203 NON_AUTHORITATIVE_INFORMATION', '204 NO_CONTENT', '205 RESET_CONTENT', '206 PARTIAL_CONTENT', '207 MULTI_STATUS',
    '208 ALREADY_REPORTED', '226 IM_USED', '300 MULTIPLE_CHOICES', '301 MOVED_PERMANENTLY', '302 FOUND', '302 MOVED_TEMPORARILY',
    '303 SEE_OTHER', '304 NOT_MODIFIED', '305 USE_PROXY', '307 TEMPORARY_REDIRECT', '308 PERMANENT_REDIRECT', '400 BAD_REQUEST',
    '401 UNAUTHORIZED', '402 PAYMENT_REQUIRED', '403 FORBIDDEN', '404 NOT_FOUND', '405 METHOD_NOT_ALLOWED', '406 NOT_ACCEPTABLE',
    '407 PROXY_AUTHENTICATION_REQUIRED', '408 REQUEST_TIMEOUT', '409 CONFLICT', '410 GONE', '411 LENGTH_REQUIRED',
    '412 PRECONDITION_FAILED', '413 PAYLOAD_TOO_LARGE', '413 REQUEST_ENTITY_TOO_LARGE', '414 URI_TOO_LONG', '414 REQUEST_URI_TOO_LONG',
    '415 UNSUPPORTED_MEDIA_TYPE', '416 REQUESTED_RANGE_NOT_SATISFIABLE', '417 EXPECTATION_FAILED', '418 I_AM_A_TEAPOT',
    '419 INSUFFICIENT_SPACE_ON_RESOURCE', '420 METHOD_FAILURE', '421 DESTINATION_LOCKED', '422 UNPROCESSABLE_ENTITY', '423 LOCKED',
    '424 FAILED_DEPENDENCY', '425 TOO_EARLY', '426 UPGRADE_REQUIRED', '428 PRECONDITION_REQUIRED', '429 TOO_MANY_REQUESTS',
    '431 REQUEST_HEADER_FIELDS_TOO_LARGE', '451 UNAVAILABLE_FOR_LEGAL_REASONS', '500 INTERNAL_SERVER_ERROR', '501 NOT_IMPLEMENTED',
    '502 BAD_GATEWAY', '503 SERVICE_UNAVAILABLE', '504 GATEWAY_TIMEOUT', '505 HTTP_VERSION_NOT_SUPPORTED', '506 VARIANT_ALSO_NEGOTIATES',
    '507 INSUFFICIENT_STORAGE', '508 LOOP_DETECTED', '509 BANDWIDTH_LIMIT_EXCEEDED', '510 NOT_EXTENDED',
    '511 NETWORK_AUTHENTICATION_REQUIRED',
  ],
});

export class SadadBank extends model('SadadBank', {
  bankBICCode: text,
  bankCode: text,
  name: text,
  shortName: text,
}) {}

/**
 * sadadRefNumber and serviceCode are numbers here but text in SadadMOIPaymentHistoryCmd, where the
 * reference is called sadadReferenceNumber. Turning text into a number drops leading zeros: "007"
 * becomes 7. The account key is spelled acountId.
 */
export class SadadMOIPaymentHistoryAPI extends model('SadadMOIPaymentHistoryAPI', {
  acountId: text,
  amount: record(() => Amount),
  bankRefNumber: text,
  beneficiaryId: number,
  billerDescription: text,
  billerId: text,
  sadadRefNumber: number,
  serviceCode: number,
  tranDate: text,
}) {}

export class SadadMOIPaymentHistoryCmd extends model('SadadMOIPaymentHistoryCmd', {
  biller: text,
  channel: text,
  dateFrom: text,
  dateTo: text,
  sadadReferenceNumber: text,
  serviceCode: text,
}) {}

export class SentenceResponse extends model('SentenceResponse', {
  _case: text,
  amount: record(() => Amount),
  decision: text,
  dueDate: text,
  installmentId: number,
  registrationDate: text,
  sentenceId: text,
}) {}

/**
 * Every permission is a flag of its own, and the model derives none from another: allowRefund says
 * nothing about allowCCRefund.
 */
export class Service extends model('Service', {
  allowAdvancePay: boolean,
  allowCCPay: boolean,
  allowCCRefund: boolean,
  allowCCReversal: boolean,
  allowOverPay: boolean,
  allowRefund: boolean,
  allowReversal: boolean,
  allowUnderPay: boolean,
  name: text,
  parameters: list(record(() => MOIServiceParameter)),
  rank: number,
  serviceCode: text,
}) {}
