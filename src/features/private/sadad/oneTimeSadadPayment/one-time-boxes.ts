import { type SadadFacade } from '@domains/bills/facades/sadad-facade';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** What stands above the bill, on the confirmation and on the receipt. */
export const oneTimeBoxes = ({ selectedAccount, oneTimeBillPayment }: SadadFacade): readonly RecordBox<'from'>[] => [
  { title: 'common.from', step: 'from', account: selectedAccount ?? undefined },
  {
    title: 'private.sadad.one_time_sadad_payment.amount',
    rows: [['private.sadad.one_time_sadad_payment.total_amount', withDecimals(oneTimeBillPayment?.amount), 'bold']],
  },
];
