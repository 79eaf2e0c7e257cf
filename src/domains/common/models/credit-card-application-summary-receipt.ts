import { model, number, text } from '@framework/models/model';

export class CreditCardApplicationSummaryReceipt extends model('CreditCardApplicationSummaryReceipt', {
  applicationNumber: number,
  creditCardNumberMasked: text,
}) {}
