/*
 * Carries two text references for a transfer.
 */
import { model, text } from '@framework/models/model';

export class SendoraTransferReceipt extends model('SendoraTransferReceipt', {
  bankReferenceNumber: text,
  pickupCode: text,
}) {}
