/*
 * Describes a transfer's bank and sender; the rate and the deduction are text too.
 */
import { model, text } from '@framework/models/model';

export class TrackSwiftGPIDetails extends model('TrackSwiftGPIDetails', {
  bankCode: text,
  bankName: text,
  exchangeRate: text,
  sendDateTime: text,
  senderDeduction: text,
  senderReference: text,
}) {}
