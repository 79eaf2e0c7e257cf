import { type Account } from '@domains/accounts/models/account';
import { type Amount } from '@domains/common/models/amount';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** What stands above the bills, on the confirmation and on the receipt. */
export const paymentBoxes = (account: Account | null | undefined, total: Amount | undefined): readonly RecordBox<'paymentsFrom'>[] => [
  { title: 'private.sadad.payments.account_title', step: 'paymentsFrom', account: account ?? undefined },
  { title: 'private.sadad.payments.amount_title', rows: [['private.sadad.payments.total_amount', withDecimals(total), 'bold']] },
];
