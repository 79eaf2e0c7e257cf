/*
 * Describes the data of a Sadad account: its transactions, disputes, refunds, notifications and
 * registration, with the filters used to search them. Records that spread the shared operation
 * fields add what one change needs, such as a new password or mobile number, and each has a
 * matching constant that points at operationChoices. The Request records carry search or
 * registration input and have no operation fields. Dates are declared as text throughout, so
 * nothing here parses or orders them.
 */
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';

export class ModelAboutSadadAccountDisputeTransactionDetail extends model('ModelAboutSadadAccountDisputeTransactionDetail', {
  assignedBank: text,
  assignedUserId: text,
  disputeAmount: record(() => Amount),
  disputeDate: text,
  disputeDetails: text,
  disputeReason: number,
  remarks: text,
}) {}

/**
 * The dispute holds the summary, and the nested record adds the bank's handling and the disputed
 * amount. transactionAmount and the nested disputeAmount are separate fields, and nothing here
 * keeps one within the other.
 */
export class SadadAccountDispute extends model('SadadAccountDispute', {
  category: number,
  categoryDescription: text,
  disputeID: text,
  index: number,
  requestedDate: text,
  sadadAccountDisputeDetail: record(() => ModelAboutSadadAccountDisputeTransactionDetail),
  status: text,
  statusCode: text,
  transactionAmount: record(() => Amount),
  transactionID: text,
}) {}

/**
 * These words belong to the text field status; statusCode is a separate text field with no list of
 * values here.
 */
export const SadadAccountDisputeEnums = enums({
  Status: ['ASSIGNED', 'UNDER_INVESTIGATION', 'RESOLVED', 'CLOSED'],
});

/**
 * Requested, approved and original transaction amounts are kept apart, so an approval that differs
 * from the request can be shown. SadadAccountRefundDetail is declared further down, which is why
 * it is reached through a function: naming the class directly would throw while this one is being
 * defined.
 */
export class SadadAccountRefund extends model('SadadAccountRefund', {
  approvedAmount: record(() => Amount),
  closureDate: text,
  createDate: text,
  details: record(() => SadadAccountRefundDetail),
  index: number,
  refundID: text,
  requestedAmount: record(() => Amount),
  status: text,
  statusCode: text,
  transactionAmount: record(() => Amount),
  transactionDate: text,
  transactionID: text,
}) {}

export const SadadAccountRefundEnums = enums({
  Status: ['INITIATED', 'IN_PROGRESS', 'COMPLETED', 'FAILED', 'REJECTED', 'CANCELLED'],
});

export class SadadAccountRefundDetail extends model('SadadAccountRefundDetail', {
  refundReason: text,
  rejectionReason: text,
  remarks: text,
  requestedBy: text,
}) {}

/**
 * dispute and refund are flags, not nested records; a dispute or refund itself refers back through
 * its own transactionID.
 */
export class SadadAccountTransaction extends model('SadadAccountTransaction', {
  amount: record(() => Amount),
  amountForeignCurrency: record(() => Amount),
  bankRef: text,
  consumer: text,
  dateTime: text,
  dispute: boolean,
  merchant: text,
  refund: boolean,
  remainingRefundAmount: record(() => Amount),
  status: text,
  statusCode: text,
  transactionID: text,
  transactionType: number,
}) {}

/**
 * The foreign amount is called amountInForeignCurrency here but amountForeignCurrency in
 * SadadAccountTransaction, so code that moves values between the two must map the name. fxRate is
 * text and needs parsing before any arithmetic.
 */
export class SadadAccountTransactionDetails extends model('SadadAccountTransactionDetails', {
  abReferenceNumber: text,
  amountInForeignCurrency: record(() => Amount),
  fxRate: text,
  ibReferenceNumber: text,
  merchantId: text,
  merchantName: text,
  olpId: text,
  paymentAmount: record(() => Amount),
  sadadTransactionNumber: text,
  status: text,
  statusDetails: text,
  transactionDate: text,
}) {}

export class SadadActivateTransaction extends model('SadadActivateTransaction', {
  ...operation,
  defaultAccount: text,
  passwordOlp: text,
  type: text,
}) {}

/**
 * The Enums constants that are set to operationChoices share that one object, so adding a value
 * for a single transaction needs a new object first.
 */
export const SadadActivateTransactionEnums = operationChoices;

export class SadadChangePasswordTransaction extends model('SadadChangePasswordTransaction', {
  ...operation,
  newPasswordOlp: text,
  olpAlias: text,
  status: text,
  statusDescription: text,
  type: text,
}) {}

export const SadadChangePasswordTransactionEnums = operationChoices;

export class SadadChangeStatusTransaction extends model('SadadChangeStatusTransaction', {
  ...operation,
  fromDate: text,
  olpAlias: text,
  statusCode: text,
  statusDescription: text,
  toDate: text,
  type: text,
}) {}

export const SadadChangeStatusTransactionEnums = operationChoices;

export class SadadPayer extends model('SadadPayer', {
  payerId: text,
  shortName: text,
}) {}

/**
 * Has room for a single payer and for a list of them; the declaration does not tie either field to
 * a value of action.
 */
export class SadadPayerTransaction extends model('SadadPayerTransaction', {
  ...operation,
  action: text,
  payer: record(() => SadadPayer),
  payers: list(record(() => SadadPayer)),
  type: text,
}) {}

export const SadadPayerTransactionEnums = operationChoices;

export class SadadRaiseDisputeTransaction extends model('SadadRaiseDisputeTransaction', {
  ...operation,
  description: text,
  disputeIdResponse: text,
  reason: text,
  reasonDesc: text,
  type: text,
}) {}

export const SadadRaiseDisputeTransactionEnums = operationChoices;

export class SadadRaiseRefundTransaction extends model('SadadRaiseRefundTransaction', {
  ...operation,
  description: text,
  reason: text,
  reasonDesc: text,
  refundAmount: record(() => Amount),
  refundIdResponse: text,
  type: text,
}) {}

export const SadadRaiseRefundTransactionEnums = operationChoices;

/**
 * aliasSuggestions appears here and in SadadRegistrateResponse, in both as a list of plain
 * strings.
 */
export class SadadRegistrateTransaction extends model('SadadRegistrateTransaction', {
  ...operation,
  aliasSuggestions: list(text),
  olpAlias: text,
  type: text,
}) {}

export const SadadRegistrateTransactionEnums = operationChoices;

/**
 * alowedActions is a list while nextAction is one value, and both are drawn from the same set of
 * words. For example, alowedActions may hold enable and changePassword while nextAction holds just
 * enable.
 */
export class SadadRegistrationDetails extends model('SadadRegistrationDetails', {
  alowedActions: list(text),
  defaultAccount: text,
  mobileNumber: text,
  nextAction: text,
  olpAlias: text,
  otpMobileNumber: text,
  otpMobileNumberErrorMessage: text,
  status: text,
  statusDescription: text,
}) {}

/**
 * Each key is the field's name with a capital first letter, so alowedActions becomes
 * AlowedActions. The two lists hold the same ten words in the same order; an action added to one
 * has to be added to the other by hand.
 */
export const SadadRegistrationDetailsEnums = enums({
  // prettier-ignore
  AlowedActions: [
    'registrate', 'activate', 'enable', 'disable', 'displayDetails', 'updateMobile', 'changePassword', 'updateDefaultAccount', 'eStatement',
    'sadadtransfers',
  ],
  // prettier-ignore
  NextAction: [
    'registrate', 'activate', 'enable', 'disable', 'displayDetails', 'updateMobile', 'changePassword', 'updateDefaultAccount', 'eStatement',
    'sadadtransfers',
  ],
});

export class SadadUpdateMobileTransaction extends model('SadadUpdateMobileTransaction', {
  ...operation,
  newMobileNumber: text,
  olpAlias: text,
  statusCode: text,
  statusDescription: text,
  type: text,
}) {}

export const SadadUpdateMobileTransactionEnums = operationChoices;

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
 * As a filter, disputeReason is text and status is a number, whereas the dispute records declare
 * the reason as a number and the status as text. Convert before copying a value from a result into
 * a search.
 */
export class SadadAccountDisputeRequest extends model('SadadAccountDisputeRequest', {
  dateFrom: text,
  dateTo: text,
  disputeId: text,
  disputeReason: text,
  status: number,
  transactionId: text,
}) {}

/**
 * The key text is a field name and the value text is the imported field type. code is a number
 * here but text in SadadAccountFilterType, so the two filters are not interchangeable.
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

export class SadadAccountRefundRequest extends model('SadadAccountRefundRequest', {
  dateFrom: text,
  dateTo: text,
  refundId: text,
  status: number,
  transactionId: text,
}) {}

/**
 * searchType and transactionStatus are numeric codes with no list of values in this module. Note
 * the lower-case n in bankReferencenumber when filling it in.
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

export class SadadRegistrateRequest extends model('SadadRegistrateRequest', {
  mobileNumber: text,
  olpAlias: text,
}) {}

export class SadadRegistrateResponse extends model('SadadRegistrateResponse', {
  aliasSuggestions: list(text),
}) {}

/**
 * Unlike the other Transaction records that change a registration, this one does not spread the
 * operation fields and has no Enums constant beside it.
 */
export class SadadUpdateDefaultAccountTransaction extends model('SadadUpdateDefaultAccountTransaction', {
  defaultAccount: text,
  mobileNumber: text,
  newDefaultAccount: text,
  olpAlias: text,
  statusCode: text,
  statusDescription: text,
}) {}
