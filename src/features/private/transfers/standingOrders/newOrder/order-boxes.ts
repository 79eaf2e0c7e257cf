/*
 * Builds the boxes for the confirm and summary pages from one order and its kind. Each box names
 * the step where its content was entered, and the confirm page uses that name to leave for a
 * change.
 */
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { scheduleRows } from '../order-rows';
import { type NewOrder, type OrderKind } from './order-kind';

/** What the customer checks before confirming, and reads again on the receipt. */
export function orderBoxes({ to, purpose, fee }: OrderKind, order: NewOrder | null | undefined): readonly RecordBox[] {
  // No held order gives no boxes, so neither page needs a check of its own.
  if (!order) return [];
  return [
    { title: 'common.to', step: 'main', ...to.box(order) },
    { title: 'common.from', step: 'from', account: order.accountFrom },
    {
      title: 'private.transfers.standing_orders.self.details',
      step: 'details',
      rows: [
        ...scheduleRows(order),
        purpose && [purpose.row, order.purposeDescription],
        ['private.transfers.standing_orders.self.fee', order[fee.shown]],
        ['private.transfers.standing_orders.self.vat', order.vatAmount],
        ['private.transfers.standing_orders.self.debit_amount', order.totalAmount, 'bold'],
      ],
    },
  ];
}
