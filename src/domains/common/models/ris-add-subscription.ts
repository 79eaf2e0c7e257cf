/*
 * Pairs a reference with a total held as a bare number, without a currency.
 */
import { model, number, text } from '@framework/models/model';

export class RISAddSubscription extends model('RISAddSubscription', {
  referenceNumber: text,
  totalAmount: number,
}) {}
