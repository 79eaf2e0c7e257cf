/*
 * Declares a transfer that involves an account and an investment account, with its amount, total
 * and currency deal.
 */
import { enums, model, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { InvestmentAccount } from '@domains/accounts/models/investment-account';
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { operation, operationChoices } from '@domains/common/models/operation';

/**
 * The fee is text and holds a choice, not a sum; the money is in amount and totalAmount.
 */
export class CapitalTransfer extends model('CapitalTransfer', {
  ...operation,
  account: record(() => Account),
  amount: record(() => Amount),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  fee: text,
  instruction1: text,
  instruction2: text,
  investmentAccount: record(() => InvestmentAccount),
  journalId: text,
  purposeReason: text,
  totalAmount: record(() => Amount),
  type: text,
}) {}
/**
 * Fee offers the same three values as the type of a DatedFee.
 */
export const CapitalTransferEnums = enums({
  ...operationChoices,
  Fee: ['TODAY', 'NEXT_DAY', 'STANDARD'],
});
