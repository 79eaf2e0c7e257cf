/*
 * Describes one Sadad Esal invoice with its buyer, supplier, amounts and payment result.
 */
import { boolean, model, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';
import { SadadEsalInvoiceResponse } from '@domains/common/models/sadad-esal-invoice-response';

/**
 * lowerRange and upperRange are full Amount records, separate from dueAmount and paymentAmount;
 * the declaration does not check that a payment lies between them.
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
