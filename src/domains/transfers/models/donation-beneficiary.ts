/*
 * Declares a charity that receives donations, with one purpose and a list of purposes.
 */
import { Purpose } from '@domains/common/models/purpose';
import { list, model, number, record, text } from '@framework/models/model';

export class DonationBeneficiary extends model('DonationBeneficiary', {
  accountNumber: text,
  charityName: text,
  id: number,
  purpose: record(() => Purpose),
  purposes: list(record(() => Purpose)),
}) {}
