import { type BillDetail } from '@domains/bills/models/registered-bill';
import { type Amount } from '@domains/common/models/amount';
import { copyOf } from '@framework/models/copy-of';
import { sumBy } from 'es-toolkit/math';

export const isPayable = ({ amount }: BillDetail): boolean => (amount?.value ?? 0) > 0;

/** In whole halalas: sums of decimals have tails like 0.30000000000000004. */
export const totalOf = (bills: readonly BillDetail[]): number => Math.round(sumBy(bills, ({ amount }) => amount?.value ?? 0) * 100) / 100;

/** The bank may hand an amount back as it was sent, without its decimals. It would be shown rounded to whole riyals. */
export const withDecimals = (amount: Amount | undefined): Amount | undefined =>
  amount && copyOf(amount, { decimals: amount.decimals ?? 2 });
