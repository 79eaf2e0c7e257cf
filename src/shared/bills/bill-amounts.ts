import { type BillDetail } from '@domains/bills/models/registered-bill';
import { type Amount } from '@domains/common/models/amount';
import { sumBy } from 'es-toolkit/math';

type Result = Pick<BillDetail, 'executionStatus'>;
/** What became of it, once the payment is confirmed. */
export const isPaid = ({ executionStatus }: Result): boolean => executionStatus === 'SUCCESS';
/** The payment is under way. Told as a failure, it would be made again. */
export const isPending = ({ executionStatus }: Result): boolean => executionStatus === 'PENDING';
export const isPayable = ({ amount }: BillDetail): boolean => (amount?.value ?? 0) > 0;

/** In whole halalas: sums of decimals have tails like 0.30000000000000004. */
const total = (amounts: readonly (Amount | undefined)[]): number => Math.round(sumBy(amounts, (amount) => amount?.value ?? 0) * 100) / 100;
export const totalOf = (bills: readonly BillDetail[]): number => total(bills.map(({ amount }) => amount));
export const rechargeTotalOf = (numbers: readonly BillDetail[]): number =>
  total(numbers.flatMap(({ rechargeAmount, vatAmount }) => [rechargeAmount, vatAmount]));
