import { type StandingOrders } from '@domains/transfers/models/standing-orders';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { type BoxRows } from '@shared/confirmation/record-boxes/record-boxes';
import { withDecimals } from '@shared/display/amount-item/with-decimals';

type Schedule = Pick<StandingOrders, 'amount' | 'startDate' | 'endDate' | 'frequencyDescription'>;

/** How much an order pays and when, for a new one as for one that exists. One that has ended pays no more. */
export const scheduleRows = ({ amount, startDate, endDate, frequencyDescription }: Schedule): BoxRows => [
  ['private.transfers.standing_orders.self.amount', withDecimals(amount), 'bold'],
  !!startDate && ['private.transfers.standing_orders.self.next_payment', formatDate(startDate, DATE_FORMAT)],
  ['private.transfers.standing_orders.self.end_date', formatDate(endDate, DATE_FORMAT)],
  ['private.transfers.standing_orders.self.frequency', frequencyDescription],
];
