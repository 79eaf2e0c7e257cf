/*
 * Gives every customer made-up accounts and a made-up history, and answers the account routes from
 * them. `makeAccounts` turns a row table into account objects; `accounts` hands them out per
 * customer, while `histories` runs the same maker again just to learn number, currency and opening
 * balance. Routes and `book` change these objects in place, so later calls have to find the same
 * ones. Look-ups go through `account`, which refuses unknown ids, and `history` leans on that
 * before it indexes its list.
 */
import { refuse, text } from '../answers.ts';
import type { Json } from '../contract.ts';
import type { Customer } from '../customers.ts';
import { pdf } from '../documents.ts';
import { entries, lookups, page } from '../lists.ts';
import { amount, currency } from '../money.ts';
import { domain, perCustomer, type Call, type Route } from '../routes.ts';

/**
 * The balance is in the currency of `code`, not in riyals.
 */
type Row = [nickName: string, code: string, balance: number, category?: string];
/**
 * Order matters: ids are given by position, the first account becomes the primary one, and
 * `passive` customers get the first two.
 */
const usual: Row[] = [
  ['Salary', 'SAR', 24_350.75, 'CURRENT_ACCOUNT'],
  ['Savings', 'SAR', 102_000, 'SAVING_ACCOUNT'],
  ['Travel', 'USD', 1_480.2, 'CURRENT_ACCOUNT'],
];
/**
 * One table per kind of customer. In `many` the currency goes round by three, so `Account 4` (i =
 * 3) is in SAR again and holds 4000.
 */
const rows: Record<Customer['accounts'], Row[]> = {
  usual,
  many: Array.from({ length: 12 }, (_, i) => [`Account ${i + 1}`, ['SAR', 'USD', 'EUR'][i % 3], 1000 * (i + 1), 'CURRENT_ACCOUNT']),
  none: [],
  passive: usual.slice(0, 2),
};
/**
 * Each name becomes a key of an account's `operations`, such as `transferOwnAvailable`.
 */
const services = [
  ...[
    'emergencyCash',
    'govermmentPayments',
    'mobileRecharge',
    'sadadOnePayment',
    'sadadPayment',
    'transferKvb',
    'transferLocal',
    'transferIntl',
  ],
  ...['transferOwn', 'transferSendora', 'sendoraPayment'],
].map((name) => `${name}Available`);

/**
 * Must give the same accounts in the same order at each run, because `histories` runs it apart
 * from `accounts` and the two are matched by position.
 */
const makeAccounts = (customer: Customer): Json[] =>
  rows[customer.accounts].map(([nickName, code, balance, category], i) => {
    // The position padded to five digits keeps the numbers of one customer apart: the second
    // account ends in 00002.
    const number = `${customer.cif}${String(i + 1).padStart(5, '0')}`;
    // `formatedIban` puts a blank after every four characters that still have something behind
    // them, so it never ends in a blank.
    const iban = `SA0380000000${number}`;
    // Passivity belongs to the customer here, so it holds for all of their accounts at once and
    // switches off every operation with them.
    const active = customer.accounts !== 'passive';
    return {
      ...{
        id: i + 1,
        nickName,
        number,
        iban,
        formatedIban: iban.replace(/.{4}(?=.)/g, '$& '),
        hidden: false,
        locked: false,
        primary: i === 0,
      },
      ...{ balance: amount(balance, code), currency: currency(code), type: { category, id: String(i + 1) }, allowtransaction: active },
      status: active ? 'ACTIVE' : 'PASSIVE',
      statusDescription: active ? text('Active', 'نشط') : text('Passive', 'غير نشط'),
      branchName: text('Main branch', 'الفرع الرئيسي'),
      operations: Object.fromEntries(services.map((name) => [name, active])),
    };
  });

/**
 * Renaming, choosing the primary account and booking all write to these objects; a fresh copy per
 * call would lose the changes.
 */
export const accounts = perCustomer(makeAccounts);
/**
 * Ids from the path are texts and those in bodies may be numbers, hence `Number`. A text that
 * isn't a number becomes NaN, equals no id and ends in the 404.
 */
export const account = (call: Call, id: unknown) =>
  accounts(call).find((one) => one.id === Number(id)) ?? refuse(404, 'UNKNOWN_ACCOUNT', `${call.customer.userName} has no account ${id}`);

const DAY = 86_400_000;
/**
 * The sign of the value is the direction: only the salary comes in. The first two columns also
 * feed the `transaction_types` lookup.
 */
const kinds = [
  ['SAL', text('Salary', 'راتب'), 9000],
  ['POS', text('Card purchase', 'شراء بالبطاقة'), -85.5],
  ['TRF', text('Transfer', 'حوالة'), -400],
  ['ATM', text('Cash withdrawal', 'سحب نقدي'), -500],
  ['SWF', text('International transfer', 'حوالة دولية'), -1200],
] as const;

/** Over a thousand movements on the first account, a few on the others; the newest first. */
const histories = perCustomer((customer) =>
  makeAccounts(customer).map(({ currency: { currency: code }, number, balance }: Json, i): Json[] =>
    Array.from({ length: i ? 25 : 1200 }, (_, n) => {
      // The kinds take turns: n = 0 is a salary, n = 4 an international transfer, n = 5 a salary
      // again.
      const [type, description, value] = kinds[n % kinds.length];
      // Four movements a day, counted back from now: n = 4 lies one day back, and the 1200 of the
      // first account reach back almost 300 days.
      const date = new Date(Date.now() - (n * DAY) / 4).toISOString();
      return {
        ...{
          id: n + 1,
          journalId: String(700_000_000 + n),
          amount: amount(value, code),
          balance,
          currency: currency(code),
          transactionAccount: number,
        },
        ...{
          postingDate: date,
          processingDate: date,
          valueDate: date,
          transactionType: type,
          transactionDescription: description,
          category: 1,
        },
        ...(type === 'SWF' && { uti: `00000000-0000-4000-8000-${String(n).padStart(12, '0')}`, promoCode: 'SF' }),
      };
    }),
  ),
);
/**
 * Ids start at 1 without gaps, so `id - 1` is the index of the list. `account` runs first and
 * refuses an id that has no list.
 */
const history = (call: Call, id: unknown) => histories(call)[account(call, id).id - 1];

/** Books money into or out of an account: the balance changes and the movement heads the history. */
export function book(call: Call, id: number, value: number, about: Json) {
  // `value` is in the account's own currency, negative for money going out. Nothing here checks
  // that the balance suffices.
  const entry = account(call, id);
  entry.balance = amount(entry.balance.value + value, entry.currency.currency);
  const date = new Date().toISOString();
  const list = history(call, id);
  // The list only grows, so its length plus one is a new id: 1201 for the first booking on the
  // first account. `about` is spread last and may replace any field before it, such as the type
  // `TRF`.
  list.unshift({
    ...{
      id: list.length + 1,
      amount: amount(value, entry.currency.currency),
      balance: entry.balance,
      currency: entry.currency,
      category: 1,
    },
    ...{ postingDate: date, processingDate: date, valueDate: date, transactionType: 'TRF', transactionAccount: entry.number, ...about },
  });
}

/**
 * Days are counted back from the moment of the call, not from midnight.
 */
const periods: Readonly<Record<string, [days: number, en: string, ar: string]>> = {
  TODAY: [1, 'Today', 'اليوم'],
  YESTERDAY: [2, 'Yesterday', 'أمس'],
  LAST_7_DAYS: [7, 'Last 7 days', 'آخر 7 أيام'],
  LAST_30_DAYS: [30, 'Last 30 days', 'آخر 30 يوماً'],
  LAST_60_DAYS: [60, 'Last 60 days', 'آخر 60 يوماً'],
  LAST_90_DAYS: [90, 'Last 90 days', 'آخر 90 يوماً'],
};

/**
 * Serves both the search by date and the one by period: a known `period` decides the start,
 * otherwise `dateFrom` does.
 */
const search: Route = (call) => {
  const { query, params } = call;
  const days = periods[query.get('period') ?? '']?.[0];
  // ISO dates sort as text in the order of time, so plain comparison is enough, and an empty start
  // lets everything pass.
  const from = days ? new Date(Date.now() - days * DAY).toISOString() : (query.get('dateFrom') ?? '');
  // The tilde sorts after the `T` of a time, so the last day counts in full: `2024-05-01T18:00` is
  // below `2024-05-01~`. Without `dateTo`, `9~` lies after every present-day date.
  const to = `${query.get('dateTo') ?? '9'}~`;
  // An empty `amountTo` must mean no upper limit, and `||` sees to that, where `??` would turn it
  // into 0.
  const [least, most] = [Number(query.get('amountFrom') ?? 0), Number(query.get('amountTo') || Infinity)];
  const way = query.get('inOut') ?? 'ALL';
  const type = query.get('typeTrans');
  // Limits apply to the size without its sign. The test of `way` drops only the opposite
  // direction, so `ALL` keeps both.
  const found = history(call, params['id']).filter(({ postingDate, amount: { value }, transactionType }) => {
    const size = Math.abs(value);
    return (
      postingDate >= from &&
      postingDate <= to &&
      size >= least &&
      size <= most &&
      (!type || type === transactionType) &&
      way !== (value < 0 ? 'IN' : 'OUT')
    );
  });
  return page(call, found);
};

export default domain(
  lookups({
    '/private/v1/accounts/periods': Object.entries(periods).map(([key, [, en, ar]]) => [key, en, ar]),
    '/private/v1/accounts/transaction_types': kinds.map(([key, words]) => [key, words.en, words.ar]),
  }),
  {
    'GET /private/v1/accounts': (call) => accounts(call).filter(({ hidden }) => !hidden || call.query.get('getHidden') === 'true'),
    'PATCH /private/v1/accounts/{{id}}/primary': (call) => {
      // Looked up before the loop, so an unknown id is refused while the old primary account is
      // still marked.
      const chosen = account(call, call.params['id']);
      // Sets the flag on every account, which keeps exactly one primary.
      for (const one of accounts(call)) one.primary = one === chosen;
      return {};
    },
    'PATCH /private/v1/accounts/update_account_nickname': (call) => {
      account(call, call.body.id).nickName = call.body.newNickname;
      return {};
    },
    'GET /private/v1/accounts/{{id}}/category_types': () =>
      entries([
        ['1', 'Other', 'أخرى'],
        ['2', 'Food', 'طعام'],
        ['3', 'Housing', 'سكن'],
        ['4', 'Travel', 'سفر'],
      ]),
    'GET /private/v1/accounts/{{id}}/transactions/last_ten': (call) => history(call, call.params['id']).slice(0, 10),
    'GET /private/v1/accounts/{{id}}/transactions/search_by_date': search,
    'GET /private/v1/accounts/{{id}}/transactions/search_by_period': search,
    'GET /private/v1/accounts/{{id}}/transactions/last_ten/{{txId}}/pdf': (call) => {
      const { id, txId } = call.params;
      const { amount: paid, journalId } =
        history(call, id).find((one) => one.id === Number(txId)) ?? refuse(404, 'UNKNOWN_MOVEMENT', `no movement ${txId}`);
      return pdf('Account movement', { Reference: journalId, Amount: `${paid.display} ${paid.currency}` });
    },
    'PATCH /private/v1/accounts/{{id}}/transactions/update_details': (call) => {
      const { journalId, category, postingDate } = call.body;
      // The body gives the day without hyphens, so `2024-05-01T…` is cut and joined to `20240501`
      // before the two are compared.
      const found = history(call, call.params['id']).find(
        (one) => one.journalId === journalId && one.postingDate.slice(0, 10).replaceAll('-', '') === postingDate,
      );
      if (!found) refuse(404, 'UNKNOWN_MOVEMENT', `no movement ${journalId} on ${postingDate}`);
      // Stored as a number, like the category 1 that every movement starts with.
      found.category = Number(category);
      return {};
    },
  },
);
