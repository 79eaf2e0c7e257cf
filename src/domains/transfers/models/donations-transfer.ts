/*
 * Declares a donation from an account to a charity, run as an operation with its fee and currency
 * deal.
 */
import { enums, model, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { DonationBeneficiary } from '@domains/common/models/donation-beneficiary';
import { Fee } from '@domains/common/models/fee';
import { operation, operationChoices } from '@domains/common/models/operation';

/**
 * The beneficiary is the class from the common models, not the one of the same name in this
 * domain.
 */
export class DonationsTransfer extends model('DonationsTransfer', {
  ...operation,
  accountFrom: record(() => Account),
  amount: record(() => Amount),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  donationBeneficiary: record(() => DonationBeneficiary),
  fee: record(() => Fee),
  journalId: text,
  narration: text,
  purpose: text,
  purposeDescription: text,
  type: text,
}) {}
/**
 * Holds the shared choices and none of its own.
 */
export const DonationsTransferEnums = enums({
  ...operationChoices,
});
