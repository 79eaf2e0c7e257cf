/*
 * Declares the models for standing orders: fees, orders split into active and inactive,
 * frequencies to choose from and past payments, with amounts as `Amount` records.
 */
import { Amount } from '@domains/common/models/amount';
import { StandingOrders } from '@domains/transfers/models/standing-orders';
import { list, model, record, text } from '@framework/models/model';

export class StandingOrderFee extends model('StandingOrderFee', {
  feeWithoutVAT: record(() => Amount),
  vatAmount: record(() => Amount),
}) {}

export class StandingOrdersByStatus extends model('StandingOrdersByStatus', {
  active: list(record(() => StandingOrders)),
  inactive: list(record(() => StandingOrders)),
}) {}

/**
 * The first `text` is the field's name, the second the imported field type.
 */
export class StandingOrdersFrequency extends model('StandingOrdersFrequency', {
  text: text,
  value: text,
}) {}

export class StandingOrdersPaymentHistory extends model('StandingOrdersPaymentHistory', {
  amount: record(() => Amount),
  postingDate: text,
}) {}
