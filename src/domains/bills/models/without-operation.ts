/*
 * Describes Sadad records in one self-contained module: account transactions, disputes and
 * refunds, registration changes, and Esal invoices with their search and paging. An invoice search
 * nests Amounts and Dates, its result nests the invoices, and SadadEsalInvoicesTransaction wraps
 * the result with an account and a card. Many classes share a name with one in a neighbouring
 * module but are separate declarations, so a field added there does not appear here. Nested
 * records resolve to the classes of this module, apart from the few imported ones.
 */
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Card } from '@domains/cards/models/card';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';

// Records of the bank that no operation sends or answers.

export class Amounts extends model('Amounts', {
  amountFrom: number,
  amountTo: number,
}) {}

export class Dates extends model('Dates', {
  dateFrom: text,
  dateTo: text,
}) {}

/**
 * Declared before SadadAccountDispute, which nests it. A class of the same name is exported by
 * sadad-account.ts, so check which module an import names.
 */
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
 * Three classes it refers to, SadadEsalInvoiceDetail, Pageable and Sort, are declared further
 * down. The functions passed to record put off the lookup; direct references would throw while the
 * module loads.
 */
export class PageSadadEsalInvoiceDetail extends model('PageSadadEsalInvoiceDetail', {
  content: list(record(() => SadadEsalInvoiceDetail)),
  empty: boolean,
  first: boolean,
  last: boolean,
  number: number,
  numberOfElements: number,
  pageable: record(() => Pageable),
  size: number,
  sort: record(() => Sort),
  totalElements: number,
  totalPages: number,
}) {}

/**
 * sort appears here and again on the page that holds this record, so one answer has room for the
 * order twice. paged and unpaged are two separate flags, and nothing here forces them to be
 * opposites.
 */
export class Pageable extends model('Pageable', {
  offset: number,
  pageNumber: number,
  pageSize: number,
  paged: boolean,
  sort: record(() => Sort),
  unpaged: boolean,
}) {}

/**
 * sadadAccountDisputeDetail points at the class of this module, not at its namesake in
 * sadad-account.ts.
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
export const SadadAccountDisputeEnums = enums({
  Status: ['ASSIGNED', 'UNDER_INVESTIGATION', 'RESOLVED', 'CLOSED'],
});

/**
 * details is a single nested record, not a list, so one refund has room for one set of reasons and
 * remarks.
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
/**
 * REJECTED and FAILED are distinct outcomes; the nested detail has a rejectionReason field but
 * none for a failure.
 */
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
 * remainingRefundAmount is an amount of its own beside the refund flag, so code that offers a
 * refund can look at both.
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
 * Identifies the payment by three separate references, abReferenceNumber, ibReferenceNumber and
 * sadadTransactionNumber, all text. None of them is called transactionID, the name the
 * transaction, dispute and refund records use.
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
 * Like the other constants set to operationChoices, this is a reference to the shared object and
 * not a copy.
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

/**
 * fromDate and toDate are plain text, so the declaration does not ensure that the first comes
 * before the second.
 */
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

/**
 * response uses the SadadEsalInvoiceResponse declared just below, whereas the namesake in
 * sadad-esal-invoice-detail.ts imports that record from the common models.
 */
export class SadadEsalInvoiceDetail extends model('SadadEsalInvoiceDetail', {
  additionalDetails: text,
  buyerName: text,
  dueAmount: record(() => Amount),
  dueDate: text,
  invoiceNumber: text,
  invoiceStatus: text,
  lowerRange: record(() => Amount),
  partialPayment: boolean,
  paymentAmount: record(() => Amount),
  paymentStatus: text,
  response: record(() => SadadEsalInvoiceResponse),
  sadadBillId: text,
  supplierId: text,
  supplierName: text,
  upperRange: record(() => Amount),
}) {}

/**
 * sadadReference is text here but a number in BillDetail, so compare the two only after converting
 * one.
 */
export class SadadEsalInvoiceResponse extends model('SadadEsalInvoiceResponse', {
  error: text,
  journalId: text,
  paymentReference: text,
  sadadReference: text,
  status: text,
}) {}

/**
 * Keeps the search beside its result, so the criteria that belong to a list of invoices travel
 * with it. totalAmount is a field of its own and is not computed here from the invoices.
 */
export class SadadEsalInvoices extends model('SadadEsalInvoices', {
  invoicesDetail: list(record(() => SadadEsalInvoiceDetail)),
  searchRequest: record(() => SadadEsalInvoicesSearchRequest),
  totalAmount: record(() => Amount),
}) {}

/**
 * searchType names the kind of search, and invoiceNumber and payerId are the fields that match its
 * two values. With INVOICE_NUMBER, for example, the number goes in invoiceNumber; the declaration
 * itself does not require it.
 */
export class SadadEsalInvoicesSearchRequest extends model('SadadEsalInvoicesSearchRequest', {
  amounts: record(() => Amounts),
  dates: record(() => Dates),
  invoiceNumber: text,
  page: number,
  payerId: text,
  searchType: text,
  supplierName: text,
}) {}
export const SadadEsalInvoicesSearchRequestEnums = enums({
  SearchType: ['INVOICE_NUMBER', 'PAYER_ID'],
});

/**
 * Has both an account and a card field, and no rule here says that just one may be filled.
 */
export class SadadEsalInvoicesTransaction extends model('SadadEsalInvoicesTransaction', {
  ...operation,
  account: record(() => Account),
  card: record(() => Card),
  sadadEsalInvoices: record(() => SadadEsalInvoices),
  type: text,
}) {}
export const SadadEsalInvoicesTransactionEnums = operationChoices;

export class SadadPayer extends model('SadadPayer', {
  payerId: text,
  shortName: text,
}) {}

/**
 * payer and payers both use the SadadPayer declared above, one as a single record and the other as
 * a list.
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

export class SadadRegistrateTransaction extends model('SadadRegistrateTransaction', {
  ...operation,
  aliasSuggestions: list(text),
  olpAlias: text,
  type: text,
}) {}
export const SadadRegistrateTransactionEnums = operationChoices;

/**
 * Two mobile numbers are kept: mobileNumber, and otpMobileNumber with an error message of its own.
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
 * Kept apart from the constant of the same name in sadad-account.ts, so a new action has to be
 * added to both lists in both modules.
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

export class Sort extends model('Sort', {
  empty: boolean,
  sorted: boolean,
  unsorted: boolean,
}) {}
