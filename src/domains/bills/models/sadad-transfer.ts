/*
 * Describes a transfer into or out of a Sadad account, built on the shared operation fields with
 * amount, fee, currency deal and output added. It can carry a full Account, a LightAccount or
 * both, as the declaration does not make them exclusive.
 */
import { Account } from '@domains/accounts/models/account';
import { AccountType } from '@domains/accounts/models/account-type';
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { Currency } from '@domains/common/models/currency';
import { Fee } from '@domains/common/models/fee';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TransferOutput } from '@domains/common/models/transfer-output';
import { boolean, enums, model, number, record, text } from '@framework/models/model';

/**
 * number is text here, so leading zeros survive, while id is numeric.
 */
export class LightAccount extends model('LightAccount', {
  balance: record(() => Amount),
  currency: record(() => Currency),
  currencyDescription: text,
  hidden: boolean,
  id: number,
  locked: boolean,
  nickName: text,
  number: text,
  status: text,
  statusDescription: text,
  type: record(() => AccountType),
}) {}

export class SadadTransfer extends model('SadadTransfer', {
  ...operation,
  account: record(() => Account),
  amount: record(() => Amount),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  fee: record(() => Fee),
  instruction1: text,
  instruction2: text,
  journalId: text,
  lightAccount: record(() => LightAccount),
  output: record(() => TransferOutput),
  purposeReason: text,
  totalAmount: record(() => Amount),
  transferType: text,
  type: text,
}) {}
/**
 * Spreads the shared choices into a new object, so TransferType is added without changing
 * operationChoices for the other operations.
 */
export const SadadTransferEnums = enums({
  ...operationChoices,
  TransferType: ['OLP_IN', 'OLP_OUT'],
});
