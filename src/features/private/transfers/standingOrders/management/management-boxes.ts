/*
 * Builds three boxes from an order that already exists: who receives, which account pays, and the
 * schedule rows that the boxes of a new order use as well.
 */
import { type StandingOrders } from '@domains/transfers/models/standing-orders';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { scheduleRows } from '../order-rows';

/** An order that exists, before and after it is cancelled. */
export function managementBoxes(order: StandingOrders | null | undefined): readonly RecordBox<never>[] {
  // Callers may pass a response that has no order: they get an empty list.
  if (!order) return [];
  return [
    { title: 'common.to', party: { nickName: order.toAccount?.nickName }, lines: [order.toAccount?.iban || order.toAccount?.number] },
    { title: 'common.from', account: order.fromAccount },
    { title: 'private.transfers.standing_orders.self.details', rows: scheduleRows(order) },
  ];
}
