/*
 * Keeps each customer's standing orders in memory and serves their fees, lists, payment history,
 * creation and cancelling. The list is filled from seeds on first use; later requests read the
 * same array, confirm adds to it, and cancelling only changes a status. A new order passes through
 * create, which checks it with checkDates, feeOf and receiver, and then through confirm, which
 * stores it. Executions are worked out once, for the seeds; nothing here adds to them later.
 */
import { decline, refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { dayOf, daysAgo } from '../../values/dates.ts';
import { amount, convert, vatOn } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account, accounts } from '../accounts/accounts.ts';
import { beneficiaries } from './beneficiaries.ts';

/**
 * The key is the code that requests send; days is the gap between two payments, and riyals the fee
 * of one before VAT. A month counts as 30 days.
 */
const frequencies: Readonly<Record<string, { name: Words; days: number; riyals: number }>> = {
  D: { name: ['Daily', 'يومي'], days: 1, riyals: 1 },
  W: { name: ['Weekly', 'أسبوعي'], days: 7, riyals: 2 },
  M: { name: ['Monthly', 'شهري'], days: 30, riyals: 5 },
};
/**
 * A missing code is refused like an unknown one, so callers can use the result without a check.
 */
const frequency = (code: string | null) => frequencies[code ?? ''] ?? refuse(400, 'WRONG_FREQUENCY', `there is no frequency ${code}`);
const FOREIGN_SURCHARGE = 15;
const [RUNNING, ENDED] = ['0', '1'];

/** Of one execution, in the currency that it is asked for. */
function feeOf(code: string | null, currency: string | null) {
  // The surcharge is added in riyals before the conversion: a weekly order in USD costs 2 + 15 =
  // 17 riyals, changed into dollars.
  const value = convert(frequency(code).riyals + (currency === 'SAR' ? 0 : FOREIGN_SURCHARGE), 'SAR', currency ?? '');
  if (!currency || Number.isNaN(value)) return refuse(400, 'WRONG_CURRENCY', `there is no fee in ${currency}`);
  const feeWithoutVAT = amount(value, currency);
  return { feeWithoutVAT, vatAmount: vatOn(feeWithoutVAT) };
}

/** `soType` is the kind as the lists name it; `payee` the type of its beneficiaries. */
const kinds = {
  own: { type: 'STANDING_CREATE_BETWEEN', soType: 'O', payee: undefined },
  bank: { type: 'STANDING_CREATE_WITHIN_KVB', soType: 'N', payee: 'BANK' },
  local: { type: 'STANDING_CREATE_LOCAL', soType: 'L', payee: 'LOCAL' },
  intl: { type: 'STANDING_CREATE_INTL', soType: 'I', payee: 'INTERNATIONAL' },
};
type Kind = (typeof kinds)[keyof typeof kinds];

interface Order {
  readonly from: number;
  /**
   * Past payments, newest first; empty for an order that came in through confirm.
   */
  readonly executions: readonly Json[];
  /** A `StandingOrders`, but for the paying account, whose balance changes. */
  readonly record: Json;
}

/**
 * daysAgo counts backwards, so the sign is turned: day(10) is ten days ahead, day(-30) thirty days
 * back.
 */
const day = (daysFromNow: number) => dayOf(daysAgo(-daysFromNow));
const accountOf = ({ nickName, account: { number, iban } }: Json) => ({ nickName, number, iban: iban ?? number });

/**
 * Seeds and newly confirmed orders both pass through here, so the lists get one shape. The order's
 * journalId becomes its reference number.
 */
function listed(id: number, { soType }: Kind, toAccount: Json, order: Json, status = RUNNING): Json {
  const { amount, startDate, endDate, frequencyTransfer: code, journalId } = order;
  const often = { frequency: code, frequencyCode: code, frequencyDescription: text(...frequency(code).name) };
  return { id, soType, status, toAccount, amount, startDate, endDate, ...often, referenceNumber: journalId };
}

/** `to` is an own account or a beneficiary; start and end are days from now. The other accounts have no orders. */
const seeds: readonly [from: number, kind: Kind, to: number, value: number, code: string, every: string, start: number, end: number][] = [
  [1, kinds.own, 2, 1500, 'SAR', 'M', -100, 265],
  [1, kinds.bank, 1, 250, 'SAR', 'W', -30, 150],
  [1, kinds.local, 103, 3200, 'SAR', 'M', 10, 375],
  [1, kinds.bank, 5, 40, 'SAR', 'D', -60, -55],
  [1, kinds.intl, 201, 300, 'GBP', 'M', -400, -310],
  [3, kinds.intl, 203, 120, 'USD', 'M', -70, 110],
];

const store = perCustomer((): { orders?: Order[] } => ({}));
/**
 * Filled on the first call for a customer and then kept, so that new orders and ended statuses
 * last. A seed whose target this customer lacks is dropped, and its id stays unused, since ids
 * follow the place in seeds.
 */
const orders = (call: Call): Order[] =>
  (store(call).orders ??= seeds.flatMap(([from, kind, to, value, code, every, start, end], i) => {
    const target = (kind.payee ? beneficiaries : accounts)(call).find(({ id }) => id === to);
    if (!target || call.customer.accounts === 'empty') return [];
    const { days } = frequency(every);
    // Payments due before today, or before the end if that has passed. From day -100 every 30 days
    // that is ceil(100 / 30) = 4, on days -100, -70, -40 and -10, which puts the next one on day
    // 20. An order that starts ahead gives nothing above 0, and so no payments.
    const count = Math.max(0, Math.ceil((Math.min(0, end) - start) / days));
    const order = {
      amount: amount(value, code),
      // The app shows this as the next payment, so it moves on while the order runs.
      startDate: day(end < 0 ? start : start + count * days),
      endDate: day(end),
      frequencyTransfer: every,
      journalId: `70051200${i}`,
    };
    const executions = Array.from({ length: count }, (_, n) => ({ amount: order.amount, postingDate: day(start + n * days) })).reverse();
    return { from, executions, record: listed(i + 1, kind, kind.payee ? accountOf(target) : target, order, end < 0 ? ENDED : RUNNING) };
  }));

/** One that has ended has no next payment. */
const shown = (call: Call, { from, record }: Order): Json => ({
  ...{ ...record, fromAccount: account(call, from) },
  startDate: record.status === ENDED ? null : record.startDate,
});
/**
 * Both must match, so an order's id under another account is unknown. The path gives strings,
 * hence Number.
 */
const orderOf = (call: Call, from: unknown, id: unknown): Order =>
  orders(call).find((one) => one.from === Number(from) && one.record.id === Number(id)) ??
  refuse(404, 'UNKNOWN_ORDER', `account ${from} has no standing order ${id}`);

function checkDates({ startDate, endDate }: Json): void {
  // Once this shape is settled, the dates compare rightly as strings and slice(8) below is the
  // day. Days past 28 are declined there, as not every month has them.
  if (![startDate, endDate].every((date) => /^\d{4}-\d\d-\d\d$/.test(date))) refuse(400, 'WRONG_DATE', `${startDate} to ${endDate}`);
  // West of the bank, the customer's tomorrow may be today.
  if (startDate < day(0) || endDate < startDate || [startDate, endDate].some((date) => Number(date.slice(8)) > 28))
    decline(400, 'DATES', ['An order can’t run between these dates.', 'لا يمكن تنفيذ الأمر بين هذين التاريخين.']);
}

/**
 * Answers the receiving side as it was looked up, not as it was sent: accountTo between own
 * accounts, beneficiary for the other kinds. create spreads it into its result.
 */
function receiver(call: Call, { payee }: Kind, { accountFrom, accountTo, beneficiary, purposeReason }: Json): Json {
  if (!payee) {
    if (accountTo?.id === accountFrom.id)
      decline(400, 'SAME_ACCOUNT', ['Please choose two different accounts.', 'يرجى اختيار حسابين مختلفين.']);
    return { accountTo: account(call, accountTo?.id) };
  }
  if (!purposeReason) refuse(400, 'NO_PURPOSE', 'an order to a beneficiary needs a purpose');
  // An unknown beneficiary, one of another kind and an inactive one all get the same answer.
  const known = beneficiaries(call).find(({ id, type }) => id === beneficiary?.id && type === payee);
  if (known?.status !== 'ACTIVE') decline(400, 'BENEFICIARY', ['This beneficiary is not active.', 'هذا المستفيد غير نشط.']);
  return { beneficiary: known };
}

function create(call: Call, kind: Kind, record: Json): Json {
  const { type, frequencyTransfer: every, amount: sent } = record;
  if (type !== kind.type) refuse(400, 'WRONG_TYPE', `this is no place for ${type}`);
  // Written as a negation so that a missing or non-numeric value fails as well as zero.
  if (!(sent?.value > 0)) refuse(400, 'WRONG_AMOUNT', `an order of ${sent?.value}`);
  const from = account(call, record.accountFrom?.id);
  if (from.status !== 'ACTIVE') decline(400, 'ACCOUNT', ['This account is not active.', 'هذا الحساب غير نشط.']);
  checkDates(record);
  // Between own accounts the fee is in the currency of the one that pays.
  const currency: string = kind.payee ? sent.currency : from.currency.currency;
  const fee = feeOf(every, currency);
  // The client sends back the fee that it was quoted, and both parts must match in value and
  // currency. If a part is missing, its value differs already, so currency is not read from it.
  for (const [name, due] of Object.entries(fee))
    if (record[name]?.value !== due.value || record[name].currency !== currency)
      refuse(400, 'WRONG_FEE', `${name} for ${every} in ${currency} is ${due.value}, not ${record[name]?.value}`);
  // The total is for one payment, in the currency of the fee: 100 SAR monthly gives 100 + 5 + 0.75
  // = 105.75.
  return {
    ...receiver(call, kind, record),
    ...{ accountFrom: from, amount: amount(sent.value, sent.currency), frequencyDescription: text(...frequency(every).name) },
    ...{ ...fee, feeAmount: fee.feeWithoutVAT },
    totalAmount: amount(convert(sent.value, sent.currency, currency) + fee.feeWithoutVAT.value + fee.vatAmount.value, currency),
  };
}

/**
 * The label of the start varies because the startDate of a listed order is its next payment.
 */
const period = ({ amount, frequencyDescription, startDate, endDate }: Json, start = 'Start date') => ({
  Amount: amount,
  Frequency: frequencyDescription,
  [start]: startDate,
  'End date': endDate,
});

export default domain(
  {
    'GET /private/v1/accounts/standingorders/frequencies': () =>
      Object.entries(frequencies).map(([value, { name }]) => ({ value, text: text(...name) })),
    'GET /private/v2/accounts/{{accIndex}}/standingorders/fee': (call) => {
      account(call, call.params['accIndex']);
      return feeOf(call.query.get('frequency'), call.query.get('currency'));
    },
    'POST /private/v1/accounts/standingorders/populate_account_from': (call) => {
      const { accountFromId, accountTo, frequencyTransfer } = call.body;
      account(call, accountTo);
      // The fee follows the currency of the paying account, as create demands between own
      // accounts.
      const { feeWithoutVAT, vatAmount } = feeOf(frequencyTransfer, account(call, accountFromId).currency.currency);
      return { ...call.body, feeAmount: feeWithoutVAT, feeWithoutVAT, vat: vatAmount };
    },
    'GET /private/v2/accounts/{{id}}/standingorders': (call) => {
      const { id } = account(call, call.params['id']);
      const all = orders(call).flatMap((order) => (order.from === id ? shown(call, order) : []));
      return { active: all.filter(({ status }) => status === RUNNING), inactive: all.filter(({ status }) => status !== RUNNING) };
    },
    'GET /private/v2/accounts/{{accountIndex}}/standingorders/{{standingOrdersIndex}}/paymenthistory': (call) =>
      orderOf(call, call.params['accountIndex'], call.params['standingOrdersIndex']).executions,
  },
  ...Object.entries(kinds).map(([path, kind]) =>
    transactions(`/private/v1/standingorders/${path}`, {
      create: (call, record) => create(call, kind, record),
      confirm(call, record) {
        const { accountFrom, accountTo, beneficiary } = record;
        // Ids up to seeds.length stay reserved even if seeds were dropped, so with six seeds the
        // first new order gets 7. Cancelled orders stay in the list, so their ids are not given
        // again.
        const id = Math.max(seeds.length, ...orders(call).map((order) => order.record.id)) + 1;
        // Without executions the order has an empty history, and no balance is touched.
        orders(call).push({ from: accountFrom.id, executions: [], record: listed(id, kind, accountTo ?? accountOf(beneficiary), record) });
      },
      receipt: (record) => [
        'Standing order',
        {
          To: record['accountTo'] ?? record['beneficiary'].name,
          ...period(record),
          ...{
            Purpose: record['purposeDescription'],
            Fee: record['feeWithoutVAT'],
            VAT: record['vatAmount'],
            Total: record['totalAmount'],
          },
        },
      ],
    }),
  ),
  transactions('/private/v2/standingorders/cancel', {
    create(call, { accountIndex, standingOrdersIndex }) {
      const order = orderOf(call, accountIndex, standingOrdersIndex);
      if (order.record.status !== RUNNING) decline(400, 'ENDED', ['This order has ended already.', 'هذا الأمر منتهٍ بالفعل.']);
      // A copy from before the cancelling, so the receipt can still show the next payment, which
      // shown blanks once an order has ended.
      return { standingOrder: shown(call, order) };
    },
    confirm(call, { accountIndex, standingOrdersIndex, journalId }) {
      // Looked up afresh to change the stored record; the order stays in the list with its history
      // and counts as inactive from now on.
      orderOf(call, accountIndex, standingOrdersIndex).record.status = ENDED;
      return { referenceNumber: journalId };
    },
    receipt: ({ standingOrder: order }) => [
      'Standing order cancelled',
      { Order: order.referenceNumber, From: order.fromAccount, To: order.toAccount.nickName, ...period(order, 'Next payment') },
    ],
  }),
);
