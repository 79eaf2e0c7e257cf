// The one place where money moves. Balance, history and the day's limit always change together.
import { decline } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { amount, convert, type Amount, type Sum } from '../../values/money.ts';
import type { Call } from '../../routes/routes.ts';
import { account } from './accounts.ts';
import { book, type Entry } from './history.ts';
import { limit, type LimitKind } from './limits.ts';

export interface Payment {
  /** One of the customer's accounts. Only its `id` is read. */
  readonly account: Json;
  /** In any currency. */
  readonly amount: Sum;
  /** Fee and VAT. They leave the account too, but don't count against the limit. */
  readonly charges?: Sum;
  /** The day's limit that it counts against, if any. */
  readonly limit?: LimitKind;
  /** A passive account may pay this. */
  readonly passive?: boolean;
}

const inRiyals = ({ value, currency }: Sum) => amount(convert(value, currency, 'SAR')).value;

/** Amount and charges in the account's currency. */
function total(call: Call, { account: { id }, amount: sent, charges = amount(0) }: Payment): Amount {
  const code: string = account(call, id).currency.currency;
  return amount(convert(sent.value, sent.currency, code) + convert(charges.value, charges.currency, code), code);
}

/** What a payment costs the account in its own currency. Declines in words unless account, balance and limit allow it. */
export function cost(call: Call, payment: Payment): Amount {
  if (!payment.account) decline(400, 'ACCOUNT', ['Please choose an account.', 'يرجى اختيار حساب.']);
  const from = account(call, payment.account.id);
  if (from.status !== 'ACTIVE' && !payment.passive) decline(400, 'ACCOUNT', ['This account is not active.', 'هذا الحساب غير نشط.']);
  if (!(payment.amount?.value > 0)) decline(400, 'WRONG_AMOUNT', ['The amount must be above zero.', 'يجب أن يكون المبلغ أكبر من صفر.']);
  const own = total(call, payment);
  if (!(own.value <= from.balance.value))
    decline(400, 'BALANCE', ['There is not enough money in this account.', 'الرصيد في هذا الحساب غير كافٍ.']);
  const today = payment.limit && limit(call, payment.limit);
  if (today && inRiyals(payment.amount) > amount(today.effective - today.used).value)
    decline(400, 'LIMIT', ['This is more than your limit for today.', 'المبلغ أكبر من حدك اليومي.']);
  return own;
}

/** Takes the money. It is checked again, since other payments may have come between creation and confirmation. */
export function pay(call: Call, payment: Payment, entry: Entry): Amount {
  const own = cost(call, payment);
  if (payment.limit) limit(call, payment.limit).used += inRiyals(payment.amount);
  book(call, payment.account.id, -own.value, entry);
  return own;
}

/** Gives back what `pay` took, as a movement of its own, and frees the day's limit. Leave the charges out if the bank keeps them. */
export function refund(call: Call, payment: Payment, entry: Entry): Amount {
  const today = payment.limit && limit(call, payment.limit);
  if (today) today.used = Math.max(0, today.used - inRiyals(payment.amount));
  return receive(call, payment, entry);
}

/** Money that comes into an account: the other side of an own transfer, a cash advance. */
export function receive(call: Call, payment: Payment, entry: Entry): Amount {
  const own = total(call, payment);
  book(call, payment.account.id, own.value, entry);
  return own;
}
