/*
 * Carries out transfers to beneficiaries and between the customer's own accounts, and reports
 * limits and purposes. Both kinds follow one path: `create` checks the request through `cost` and
 * completes the record, then `confirm` calls `move`, which checks again, counts the sum towards
 * the limit and books it. The sums used are kept per customer and type, in riyals, whatever
 * currency the account has.
 */
import { decline, text } from '../answers.ts';
import type { Json } from '../contract.ts';
import { stamp } from '../dates.ts';
import { amount, convert } from '../money.ts';
import { domain, perCustomer, type Call } from '../routes.ts';
import { transactions } from '../transactions.ts';
import { account } from './accounts.ts';
import { beneficiaries } from './beneficiaries.ts';
import { book } from './history.ts';

/** What may leave in a day, by kind of transfer. */
const LIMITS: Readonly<Record<string, number>> = { OWN: 200_000, INTERNATIONAL: 75_000, SENDORA: 30_000, IPS: 20_000 };
const USUAL_LIMIT = 50_000;
/**
 * A type without an entry of its own, such as `LOCAL`, gets the usual 50,000.
 */
const limitOf = (type: string) => LIMITS[type] ?? USUAL_LIMIT;
/**
 * Starts empty, so readers treat a missing type as 0. Only `move` adds to it.
 */
const spent = perCustomer((): Record<string, number> => ({}));

type Purpose = [code: string, english: string, arabic: string];
const purpose = (category: Json, ...list: Purpose[]) => ({
  category,
  purposes: list.map(([code, en, ar]) => ({ code, description: text(en, ar) })),
});
/**
 * The order counts: the default purpose is the first one in the group at beneficiary id modulo the
 * number of groups. Id 7 gives 7 % 3 = 1, so Services and code 201. Another group would shift
 * these defaults.
 */
const purposes = [
  purpose(
    text('Family', 'العائلة'),
    ['101', 'Family support', 'إعالة الأسرة'],
    ['102', 'Gift', 'هدية'],
    ['103', 'Household expenses', 'مصاريف المنزل'],
  ),
  purpose(
    text('Services', 'الخدمات'),
    ['201', 'Rent', 'إيجار'],
    ['202', 'School fees', 'رسوم مدرسية'],
    ['203', 'Medical treatment', 'علاج طبي'],
    ['204', 'Maintenance', 'صيانة'],
  ),
  purpose(text('Business', 'الأعمال'), ['301', 'Payment of an invoice', 'سداد فاتورة'], ['302', 'Salary of an employee', 'راتب موظف']),
];

/**
 * The type falls back to `OWN` for the path that names none. With 15,000 of the 20,000 for `IPS`
 * used, 5,000 is available.
 */
const limit = (call: Call, type = 'OWN') => {
  const used = spent(call)[type] ?? 0;
  return { availableLimit: amount(limitOf(type) - used), effectiveLimit: amount(limitOf(type)), utilizedLimit: amount(used) };
};

/** What it costs the paying account in its own currency, if balance and limit allow it. */
function cost(call: Call, type: string, { accountFrom, amount: { value, currency: code } }: Json): number {
  // The checks run in a fixed order, and the first that fails decides the message. The code after
  // each one counts on `decline` not returning.
  const from = account(call, accountFrom.id);
  const own = amount(convert(value, code, from.currency.currency), from.currency.currency).value;
  if (from.status !== 'ACTIVE') decline(400, 'ACCOUNT', ['This account is not active.', 'هذا الحساب غير نشط.']);
  // Written as a negation so that a missing amount or NaN is declined too, which `value <= 0`
  // would let through.
  if (!(value > 0)) decline(400, 'WRONG_AMOUNT', ['The amount must be above zero.', 'يجب أن يكون المبلغ أكبر من صفر.']);
  if (own > from.balance.value) decline(400, 'BALANCE', ['There is not enough money in this account.', 'الرصيد في هذا الحساب غير كافٍ.']);
  // Limits are in riyals, so the sum is converted separately from `own`. Exactly the available
  // limit still passes: with 5,000 left, 5,000 goes through and 5,001 does not.
  if (convert(value, code, 'SAR') > limit(call, type).availableLimit.value)
    decline(400, 'LIMIT', ['This is more than your limit for today.', 'المبلغ أكبر من حدك اليومي.']);
  return own;
}

/** The exchange between two currencies, or nothing where there is none. */
function deal(value: number, sent: string, from: string, to: string): Json {
  // The sum may be entered in a third currency, so `convertedAmount` starts from `sent`, while the
  // rate tells what one unit of `to` costs in `from`.
  if (from === to) return null;
  return {
    convertedAmount: amount(convert(value, sent, to), to),
    currencyExpiryTime: 60,
    rateOriginAmount: { rateFinalAmount: amount(1, to), rateOriginAmount: amount(convert(1, to, from), from, 4) },
    timeOfConversion: stamp(),
  };
}

/** The local limit also holds for transfers within the bank. */
const types: Readonly<Record<string, string>> = { ips: 'IPS', proxy: 'IPS', sendora: 'SENDORA' };
/**
 * The way of sending goes before the kind of beneficiary: anything sent through `ips` or `proxy`
 * counts as `IPS`. A missing beneficiary gives `LOCAL`, which lets `create` decline it with a
 * proper message.
 */
const typeOf = ({ beneficiary, type }: Json) => types[type] ?? (beneficiary?.type === 'INTERNATIONAL' ? 'INTERNATIONAL' : 'LOCAL');

function move(call: Call, type: string, record: Json, about: Json, partner?: Json) {
  // Checked again because balance and limit may have changed since `create`, for example when two
  // transfers were opened and the other was confirmed first. It must come before the counter and
  // the booking, so that a declined transfer leaves no trace.
  const own = cost(call, type, record);
  const { accountFrom, amount: sent, journalId } = record;
  spent(call)[type] = (spent(call)[type] ?? 0) + convert(sent.value, sent.currency, 'SAR');
  book(call, accountFrom.id, -own, { journalId, ...about }, partner);
}

const paid = ({ amount: { value, currency: code } }: Json) => `${amount(value, code).display} ${code}`;

/**
 * Names come either in two languages or as a plain string; the receipt takes the English one.
 */
const name = ({ name: words }: Json) => words?.en ?? words;

export default domain(
  {
    'GET /private/v1/limits/own': (call) => limit(call),
    'GET /private/v1/limits/{{type}}': (call) => limit(call, call.params['type']),
    'GET /private/v1/purposes': () => purposes,
    // Some beneficiaries have none.
    'GET /private/v1/default_purposes/{{beneficiaryId}}': ({ params }) =>
      /^\d+$/.test(params['beneficiaryId']) ? purposes[Number(params['beneficiaryId']) % purposes.length].purposes[0] : null,
  },
  transactions('/private/v1/transfers', {
    create(call, record) {
      const { amount: sent, beneficiary, accountFrom } = record;
      const type = typeOf({ beneficiary, type: call.params['path'] });
      // Runs before the beneficiary is looked at, so a wrong amount is reported first.
      const own = cost(call, type, record);
      // Only those of the bank's own lists are known here; others come from a service of their own.
      const known = beneficiaries(call).find(({ id }) => id === beneficiary?.id) ?? (types[call.params['path']] && beneficiary);
      if (!known) decline(400, 'BENEFICIARY', ['Please choose a beneficiary.', 'يرجى اختيار مستفيد.']);
      // Status is checked only where there is one, as a beneficiary from the request may lack it.
      if (known.status && known.status !== 'ACTIVE')
        decline(400, 'BENEFICIARY', ['This beneficiary is not active.', 'هذا المستفيد غير نشط.']);
      // An account's `currency` is an object, whose own `currency` is the code.
      const { currency: paying } = account(call, accountFrom.id);
      // Puts the bank's own account and, where it is listed, beneficiary in place of what the
      // request sent. `type` is kept so that `confirm` draws on the same limit as the check here.
      return {
        ...{ type, beneficiary: known, accountFrom: account(call, accountFrom.id), amount: amount(sent.value, sent.currency) },
        totalAmount: amount(own, paying.currency),
        crossCurrencyDeal: deal(sent.value, sent.currency, paying.currency, known.currency?.currency ?? paying.currency),
      };
    },
    confirm: (call, record) =>
      move(call, record['type'], record, { transactionDescription: record['beneficiary'].name }, record['beneficiary']),
    receipt: (record) => ['Transfer', { To: name(record['beneficiary']), Amount: paid(record), Purpose: record['purposeDescription'] }],
  }),
  transactions('/private/v1/owntransfers', {
    state: 'READY',
    create(call, record) {
      const own = cost(call, 'OWN', record);
      const [from, to] = [account(call, record['accountFrom'].id), account(call, record['accountTo'].id)];
      // Compares the objects that `account` returns, not the ids.
      if (from === to) decline(400, 'SAME_ACCOUNT', ['Please choose two different accounts.', 'يرجى اختيار حسابين مختلفين.']);
      const { value, currency: sent } = record['amount'];
      return {
        ...{ accountFrom: from, accountTo: to, amount: amount(value, sent), totalAmount: amount(own, from.currency.currency) },
        crossCurrencyDeal: deal(value, sent, from.currency.currency, to.currency.currency),
      };
    },
    confirm(call, record) {
      const { accountFrom: from, accountTo: to, amount: sent, journalId } = record;
      // The debit comes first: if `move` declines, the credit below is never booked.
      move(call, 'OWN', record, { transactionDescription: to.nickName });
      // Converted from the sum entered, not from the debited one. Both bookings carry the same
      // `journalId`, which ties them together.
      book(call, to.id, convert(sent.value, sent.currency, to.currency.currency), { journalId, transactionDescription: from.nickName });
    },
    receipt: (record) => ['Transfer between own accounts', { To: record['accountTo'].number, Amount: paid(record) }],
  }),
);
