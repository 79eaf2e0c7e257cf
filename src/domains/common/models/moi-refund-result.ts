import { model, number, text } from '@framework/models/model';

export class MOIRefundResult extends model('MOIRefundResult', {
  date: text,
  daysToRefund: number,
  refundId: text,
  refundStatusCode: text,
  refundStatusDescription: text,
}) {}
