import { type BillDetail } from '@domains/bills/models/registered-bill';
import { sumBy } from 'es-toolkit/math';

export const isPayable = ({ amount }: BillDetail): boolean => (amount?.value ?? 0) > 0;

/** In whole halalas: sums of decimals have tails like 0.30000000000000004. */
export const totalOf = (bills: readonly BillDetail[]): number => Math.round(sumBy(bills, ({ amount }) => amount?.value ?? 0) * 100) / 100;
