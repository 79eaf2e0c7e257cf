/*
 * Reports the outcome of an invoice as text, with error and status as separate fields.
 */
import { model, text } from '@framework/models/model';

export class SadadEsalInvoiceResponse extends model('SadadEsalInvoiceResponse', {
  error: text,
  journalId: text,
  paymentReference: text,
  sadadReference: text,
  status: text,
}) {}
