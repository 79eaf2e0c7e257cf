/*
 * Declares a money value as a flat set of separately stored amounts, parts and sign flags plus a
 * nested currency record; nothing here computes one field from another.
 */
import { boolean, model, number, record } from '@framework/models/model';
import { CurrencyUnit } from '@domains/common/models/currency-unit';

export class BigMoney extends model('BigMoney', {
  amount: number,
  amountMajor: number,
  amountMajorInt: number,
  amountMajorLong: number,
  amountMinor: number,
  amountMinorInt: number,
  amountMinorLong: number,
  currencyScale: boolean,
  currencyUnit: record(() => CurrencyUnit),
  minorPart: number,
  negative: boolean,
  negativeOrZero: boolean,
  positive: boolean,
  positiveOrZero: boolean,
  scale: number,
  zero: boolean,
}) {}
