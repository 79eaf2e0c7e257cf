import { type Account } from '@domains/accounts/models/account';
import { type Amount } from '@domains/common/models/amount';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** What stands above the bill, on the confirmation and on the receipt. */
export const oneTimeBoxes = (account: Account | null | undefined, total: Amount | undefined): readonly RecordBox<'from'>[] => [
  { title: 'common.from', step: 'from', account: account ?? undefined },
  {
    title: 'private.sadad.one_time_sadad_payment.amount',
    rows: [['private.sadad.one_time_sadad_payment.total_amount', withDecimals(total), 'bold']],
  },
];
