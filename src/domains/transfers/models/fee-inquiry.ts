/*
 * Declares three answers about fees, in which sums are Amount records and tax rates are text.
 */
import { Amount } from '@domains/common/models/amount';
import { model, record, text } from '@framework/models/model';

export class FeeType extends model('FeeType', {
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  taxRate: text,
  vat: record(() => Amount),
}) {}

/**
 * Keeps the kvb tax code and VAT amount apart from the general tax code.
 */
export class FetchFeeRest extends model('FetchFeeRest', {
  kvbTaxCode: text,
  kvbVatAmount: record(() => Amount),
  taxCode: text,
  taxRate: text,
  totalAmount: record(() => Amount),
  typeOfIncome: text,
}) {}

export class FeeFetchRest extends model('FeeFetchRest', {
  total: record(() => Amount),
  vat: record(() => Amount),
}) {}
