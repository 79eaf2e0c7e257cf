/*
 * Declares a transfer between two accounts, run as an operation with its fee, VAT, currency deal
 * and output.
 */
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { Fee } from '@domains/common/models/fee';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TransferOutput } from '@domains/common/models/transfer-output';
import { model, record, text } from '@framework/models/model';

/**
 * Both ends are Account records, so no beneficiary is involved. The facade reads the id and state
 * of this model to confirm a transfer and to fetch its receipt.
 */
export class OwnTransfer extends model('OwnTransfer', {
  ...operation,
  accountFrom: record(() => Account),
  accountTo: record(() => Account),
  amount: record(() => Amount),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  fee: record(() => Fee),
  journalId: text,
  narration: text,
  output: record(() => TransferOutput),
  totalAmount: record(() => Amount),
  type: text,
  vatAmount: record(() => Amount),
}) {}
/**
 * Adds nothing to the shared choices.
 */
export const OwnTransferEnums = operationChoices;
