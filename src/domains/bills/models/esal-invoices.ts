/*
 * Describes the search for e-invoices, the pages of results and the operation that pays them. A
 * SadadEsalInvoicesSearchRequest narrows by amounts, dates or ids; SadadEsalInvoicesReponse
 * carries a page whose `content` holds the invoices. For payment, SadadEsalInvoices puts invoices,
 * search request and total together, and SadadEsalInvoicesTransaction wraps that with an account
 * and a card.
 */
import { Account } from '@domains/accounts/models/account';
import { Card } from '@domains/cards/models/card';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';

export class Amounts extends model('Amounts', {
  amountFrom: number,
  amountTo: number,
}) {}

export class Dates extends model('Dates', {
  dateFrom: text,
  dateTo: text,
}) {}

/**
 * The invoice, Pageable and Sort classes are declared below, so the arrows must stay: a direct
 * reference would fail while the module loads. In `number: number` the left side is the key and
 * the right side the imported field kind.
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

export class Pageable extends model('Pageable', {
  offset: number,
  pageNumber: number,
  pageSize: number,
  paged: boolean,
  sort: record(() => Sort),
  unpaged: boolean,
}) {}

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
 * Nested in a single invoice, so each invoice of a payment can carry its own status, error and
 * references.
 */
export class SadadEsalInvoiceResponse extends model('SadadEsalInvoiceResponse', {
  error: text,
  journalId: text,
  paymentReference: text,
  sadadReference: text,
  status: text,
}) {}

export class SadadEsalInvoices extends model('SadadEsalInvoices', {
  invoicesDetail: list(record(() => SadadEsalInvoiceDetail)),
  searchRequest: record(() => SadadEsalInvoicesSearchRequest),
  totalAmount: record(() => Amount),
}) {}

export class SadadEsalInvoicesSearchRequest extends model('SadadEsalInvoicesSearchRequest', {
  amounts: record(() => Amounts),
  dates: record(() => Dates),
  invoiceNumber: text,
  page: number,
  payerId: text,
  searchType: text,
  supplierName: text,
}) {}

/**
 * searchType is plain text in the record; these are its listed choices.
 */
export const SadadEsalInvoicesSearchRequestEnums = enums({
  SearchType: ['INVOICE_NUMBER', 'PAYER_ID'],
});

export class SadadEsalInvoicesTransaction extends model('SadadEsalInvoicesTransaction', {
  ...operation,
  account: record(() => Account),
  card: record(() => Card),
  sadadEsalInvoices: record(() => SadadEsalInvoices),
  type: text,
}) {}

export const SadadEsalInvoicesTransactionEnums = operationChoices;

export class Sort extends model('Sort', {
  empty: boolean,
  sorted: boolean,
  unsorted: boolean,
}) {}

/**
 * The class name is spelled without the second "s", and imports have to follow it.
 */
export class SadadEsalInvoicesReponse extends model('SadadEsalInvoicesReponse', {
  billStatus: list(record(() => KeyDescriptionResponse)),
  page: record(() => PageSadadEsalInvoiceDetail),
}) {}
