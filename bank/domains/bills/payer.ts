// What bills, recharges and government fees check alike.
import { decline, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { dayOf } from '../../values/dates.ts';
import { amount, type Amount } from '../../values/money.ts';
import type { Call } from '../../routes/routes.ts';
import { account } from '../accounts/accounts.ts';
import { cost } from '../accounts/payments.ts';

type Flag = 'sadadPayment' | 'sadadOnePayment' | 'mobileRecharge' | 'govermmentPayments';

/** The customer's account as the bank knows it, if it may be used for this kind of payment and, given a sum, can pay it. */
export function payer(call: Call, sent: Json, flag: Flag, sum?: Amount): Json {
  if (!sent) decline(400, 'ACCOUNT', ['Please choose an account.', 'يرجى اختيار حساب.']);
  const own = account(call, sent.id);
  if (!own.operations[`${flag}Available`])
    decline(400, 'ACCOUNT', ['This account can’t be used for this.', 'لا يمكن استخدام هذا الحساب لهذه العملية.']);
  if (sum) cost(call, { account: own, amount: sum });
  return own;
}

export const sumOf = (amounts: readonly Json[]): Amount => amount(amounts.reduce((sum: number, { value }) => sum + value, 0));

/** The bank's own entries for those that a request lists, each with the amount that was sent for it. The total has to be exact. */
export function listed({ bills, amount: total }: Json, find: (sent: Json) => Json): Json[] {
  if (!bills?.length) decline(400, 'NOTHING_CHOSEN', ['Please choose what to pay.', 'يرجى اختيار ما تريد سداده.']);
  const entries: Json[] = bills.map((sent: Json) => {
    if (!(sent.amount?.value > 0)) decline(400, 'WRONG_AMOUNT', ['Each amount must be above zero.', 'يجب أن يكون كل مبلغ أكبر من صفر.']);
    return { ...find(sent), amount: amount(sent.amount.value), paymentType: sent.paymentType };
  });
  if (new Set(entries.map(({ id }) => id)).size < entries.length)
    decline(400, 'TWICE', ['One of these is listed twice.', 'أحد البنود مكرر.']);
  if (total?.value !== sumOf(entries.map((entry) => entry.amount)).value)
    decline(400, 'WRONG_TOTAL', ['The total doesn’t match the amounts.', 'الإجمالي لا يطابق المبالغ.']);
  return entries;
}

export function checkedName(name: unknown): string {
  const words: Words = ['A short name has 1 to 12 characters.', 'يتكون الاسم المختصر من 1 إلى 12 حرفاً.'];
  return typeof name === 'string' && name.trim() && name.length <= 12 ? name : decline(400, 'NICKNAME', words);
}

/** Either end may be missing. */
export const isWithin = (moment: string, { dateFrom, dateTo }: Json) =>
  (!dateFrom || dayOf(moment) >= dateFrom) && (!dateTo || dayOf(moment) <= dateTo);
