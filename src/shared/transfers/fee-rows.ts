import { type Transfer } from '@domains/transfers/models/transfers';
import { type TextKey } from '@framework/i18n/text-key';
import { type BoxRow } from '@shared/confirmation/record-boxes/record-boxes';
import { withDecimals } from '@shared/display/amount-item/with-decimals';

type Labels = Readonly<Record<'amount' | 'fee' | 'vat' | 'total', TextKey>>;

/** Whether more leaves the account than is sent, in the same currency. */
export const hasCosts = ({ amount, totalAmount }: Pick<Transfer, 'amount' | 'totalAmount'>) =>
  (totalAmount?.value ?? 0) > (amount?.value ?? 0);

/** What is sent, what that costs, and what leaves the account. */
export const feeRows = ({ accountFrom, amount, feeWithoutVAT, vatAmount, totalAmount }: Transfer, labels: Labels): readonly BoxRow[] => [
  [labels.amount, withDecimals(amount, accountFrom)],
  [labels.fee, feeWithoutVAT],
  [labels.vat, vatAmount],
  [labels.total, totalAmount, 'bold'],
];
