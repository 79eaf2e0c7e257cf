import { enums, model, record, text } from '@framework/models/model';
import { Amount } from './amount';

export class DailyLimitsForWithinTransfersIPSAndToBeneficiary extends model('DailyLimitsForWithinTransfersIPSAndToBeneficiary', {
  globalMaxLimit: record(() => Amount),
  transType: text,
  userSelectedLimit: record(() => Amount),
}) {}
export const DailyLimitsForWithinTransfersIPSAndToBeneficiaryEnums = enums({
  TransType: ['KVB', 'BENEFICIARY', 'IPS'],
});
