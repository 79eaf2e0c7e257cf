/*
 * Declares the model of a transfer to a beneficiary together with the values that its fee fields
 * choose from. The common operation fields are spread in first and the transfer adds its accounts,
 * amounts and texts. transfers.ts declares a separate class of the same name, so a field changed
 * here doesn't change there.
 */
import { enums, model, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { Beneficiary } from './beneficiary';

export class Transfer extends model('Transfer', {
  ...operation,
  accountFrom: record(() => Account),
  amount: record(() => Amount),
  beneficiary: record(() => Beneficiary),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  fee: text,
  feeAmount: record(() => Amount),
  feeChargeTo: text,
  feeWithoutVAT: record(() => Amount),
  fullNameBancsBeneficiary: text,
  fullNameP2PBeneficiary: text,
  instruction1: text,
  instruction2: text,
  journalId: text,
  phoneBeneficiary: text,
  purposeDescription: text,
  purposeReason: text,
  reasonType: text,
  termsId: record(() => TermsConditionsVersionId),
  totalAmount: record(() => Amount),
  type: text,
  valueDate: text,
  vatAmount: record(() => Amount),
}) {}
/**
 * The models hold fee and feeChargeTo as plain text, so these lists are where their allowed values
 * are written down.
 */
export const TransferEnums = enums({
  ...operationChoices,
  Fee: ['TODAY', 'NEXT_DAY', 'STANDARD'],
  FeeChargeTo: ['SENDER', 'SHARED'],
});
