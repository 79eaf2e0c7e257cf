import { list, model, number, record, text } from '@framework/models/model';
import { Purpose } from '@domains/common/models/purpose';

export class DonationBeneficiary extends model('DonationBeneficiary', {
  accountNumber: text,
  charityName: text,
  id: number,
  purpose: record(() => Purpose),
  purposes: list(record(() => Purpose)),
}) {}
