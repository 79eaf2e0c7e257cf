/*
 * Declares a fee that belongs to a date, and the request that asks for fees.
 */
import { Amount } from '@domains/common/models/amount';
import { enums, model, number, record, text } from '@framework/models/model';
import { Beneficiary } from './beneficiary';

/**
 * Holds the fee with and without VAT, so don't add the VAT to both.
 */
export class DatedFee extends model('DatedFee', {
  commission: record(() => Amount),
  date: text,
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  reasonType: text,
  status: text,
  type: text,
  vat: record(() => Amount),
}) {}
export const DatedFeeEnums = enums({
  Type: ['TODAY', 'NEXT_DAY', 'STANDARD'],
});

/**
 * The account is a number, the beneficiary a whole record.
 */
export class FeeRequest extends model('FeeRequest', {
  accountFrom: number,
  amount: record(() => Amount),
  beneficiary: record(() => Beneficiary),
}) {}
