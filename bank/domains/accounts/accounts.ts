/*
 * Holds each customer's accounts and answers the routes that list, describe, rename, hide and
 * check them. `makeAccount` builds one account from a row; `makeAccounts` does so for the
 * customer's whole table, with balances scaled by `wealth`, and `openAccount` adds to the same
 * list later. Other files look accounts up through `account` and `accounts` and change what they
 * get in place, so the objects are shared state. Ids run from 1 in the order of the list.
 */
import { refuse, text, type Words } from '../../routes/answers.ts';
import { pick, type Json } from '../../server/contract.ts';
import type { Customer } from '../../customers.ts';
import { daysAgo } from '../../values/dates.ts';
import { lookups, type Entry } from '../../routes/lists.ts';
import { amount, banks, convert, currency, grouped, iban } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';

/**
 * `passive` stops an account's operations, bar what `makeAccount` exempts; `hidden` only keeps it
 * out of the plain list. Without either it is an ordinary account.
 */
type Kind = 'passive' | 'hidden' | undefined;
type Row = [name: Words, code: string, balance: number, category: string, kind?: Kind];

/**
 * The order gives the ids, and `withheld` refers to them: moving Savings from second place would
 * move its restrictions to another account. The `passive` customers take the first two.
 */
const usual: Row[] = [
  [['Salary', 'الراتب'], 'SAR', 24_350.75, 'CURRENT_ACCOUNT'],
  [['Savings', 'الادخار'], 'SAR', 102_000, 'SAVING_ACCOUNT'],
  [['Travel', 'السفر'], 'USD', 1_480.2, 'CURRENT_ACCOUNT'],
  [['Studies abroad', 'الدراسة في الخارج'], 'EUR', 3_905.64, 'CURRENT_ACCOUNT'],
  [['Old account', 'الحساب القديم'], 'SAR', 12.4, 'CURRENT_ACCOUNT', 'passive'],
  [['Rainy days', 'للطوارئ'], 'SAR', 18_000, 'SAVING_ACCOUNT', 'hidden'],
];
/**
 * Zero stays zero when `wealth` multiplies it, and the history shows no movements for such an
 * account.
 */
const empty: Row = [['Current account', 'الحساب الجاري'], 'SAR', 0, 'CURRENT_ACCOUNT'];
/**
 * In `many`, currencies repeat every five accounts, so the sixth is in SAR again. `one empty` adds
 * the empty account as the seventh, and `passive` rebuilds its rows to replace their kind.
 */
const rows: Record<Customer['accounts'], Row[]> = {
  usual,
  many: Array.from({ length: 20 }, (_, i) => [
    [`Account ${i + 1}`, `الحساب ${i + 1}`],
    ['SAR', 'USD', 'EUR', 'GBP', 'KWD'][i % 5],
    1234.5 * (i + 1),
    'CURRENT_ACCOUNT',
  ]),
  none: [],
  empty: [empty],
  'one empty': [...usual, empty],
  passive: usual.slice(0, 2).map(([name, code, balance, category]) => [name, code, balance, category, 'passive']),
};

/**
 * Cash without a card is left out of the list because it depends on the currency too, not only on
 * whether the account is active.
 */
const services = ['govermmentPayments', 'mobileRecharge', 'sadadOnePayment', 'sadadPayment', 'sendoraPayment']
  .concat(['transferKvb', 'transferLocal', 'transferIntl', 'transferOwn', 'transferSendora'])
  .map((name) => `${name}Available`);

/** By an account's id, the kinds of bills that it can't pay. */
const withheld: Readonly<Record<number, object>> = {
  2: { mobileRechargeAvailable: false },
  3: { govermmentPaymentsAvailable: false, sadadOnePaymentAvailable: false },
  4: { govermmentPaymentsAvailable: false, sadadPaymentAvailable: false },
};

/**
 * The order inside `operations` decides: first all services follow `active`, then SADAD payment is
 * on even for a passive account, and `withheld` has the last word. So the fourth account can't pay
 * SADAD bills, active or not.
 */
function makeAccount({ cif }: Customer, [name, code, balance, category, kind]: Row, id: number): Json {
  // Seven digits for the position, so account 3 ends in 0000003. `bankInfo` expects fourteen
  // digits in all, which leaves seven for the `cif`.
  const number = `${cif}${String(id).padStart(7, '0')}`;
  const active = kind !== 'passive';
  return {
    ...{ id, nickName: text(...name), number, iban: iban(number), formatedIban: grouped(iban(number)) },
    ...{ balance: amount(balance, code), currency: currency(code), type: { category, id: String(id) } },
    ...{ primary: id === 1, hidden: kind === 'hidden', locked: false, allowtransaction: active },
    status: active ? 'ACTIVE' : 'PASSIVE',
    statusDescription: active ? text('Active', 'نشط') : text('Passive', 'غير نشط'),
    branchName: text('Main branch', 'الفرع الرئيسي'),
    operations: {
      ...Object.fromEntries(services.map((service) => [service, active])),
      sadadPaymentAvailable: true,
      emergencyCashAvailable: active && code === 'SAR',
      ...withheld[id],
    },
  };
}

/** Between one and two times the table's balances, so that no two customers look alike. `omar.nocode` has those of the table. */
const wealth = ({ cif }: Customer) => 1 + (((Number(cif.slice(-2)) + 98) * 37) % 100) / 100;

/**
 * A `cif` ending in 03 gives (3 + 98) * 37 = 3737, so a factor of 1.37, and the salary account
 * starts with about 33,360 instead of 24,350.75. The factor depends on nothing but the `cif`, so
 * it is the same at each start.
 */
const makeAccounts = (customer: Customer): Json[] =>
  rows[customer.accounts].map(([name, code, balance, ...more], i) =>
    makeAccount(customer, [name, code, balance * wealth(customer), ...more], i + 1),
  );
export const accounts = perCustomer(makeAccounts);
/** Of somebody who isn't signed in. */
export const accountsOf = (session: Call['session'], customer: Customer) => session.store(makeAccounts, customer);

/** Adds an account without money or movements to the customer's. */
export function openAccount(call: Call, name: Words, code = 'SAR', category = 'CURRENT_ACCOUNT'): Json {
  // Accounts are never removed here, so the length plus one is a free id. For a customer without
  // accounts it is 1, which also makes the new account the primary one.
  const opened = makeAccount(call.customer, [name, code, 0, category], accounts(call).length + 1);
  // Goes into the live list, so the next `accounts(call)` already contains it.
  accounts(call).push(opened);
  return opened;
}

/**
 * Takes ids as text or number. Hidden and passive accounts are found as well; callers that mind
 * have to look at the fields.
 */
export const account = (call: Call, id: unknown): Json =>
  accounts(call).find((one) => one.id === Number(id)) ?? refuse(404, 'UNKNOWN_ACCOUNT', `${call.customer.userName} has no account ${id}`);

/**
 * Worked out from the present balance at each call and never stored, so it follows every booking.
 * A balance of 1000 gives a maximum of 1800, a minimum of 250 and returns of 2.5.
 */
const detail = (one: Json) => {
  const { value, currency: code } = one.balance;
  return {
    ...one,
    ...{ accountCreatedDate: daysAgo(2100), balanceSAR: amount(convert(value, code, 'SAR')), heldFunds: amount(0, code), profitRate: 1.25 },
    ...{ maxBalance: amount(value * 1.8, code), minBalance: amount(value / 4, code), returnsAccrued: amount(value / 400, code) },
  };
};

/** Which bank an IBAN belongs to. One of this bank is added as a beneficiary of its own kind. */
function bankInfo({ body }: Call): Json {
  // Blanks are dropped first. What remains must be SA, two check digits, a two-digit bank code,
  // four zeros and fourteen digits: 24 characters.
  const [, code = '', accountNumber = ''] = /^SA\d\d(\d\d)0000(\d{14})$/.exec(String(body.iban).replaceAll(' ', '')) ?? [];
  const bank = banks[code];
  // Building the IBAN again from its parts and comparing the two also catches wrong check digits,
  // which the pattern lets through. The answer is a message for the customer, not a refusal.
  if (!bank || iban(accountNumber, code) !== body.iban.replaceAll(' ', ''))
    return { message: text('This IBAN is not correct.', 'رقم الآيبان غير صحيح.') };
  return { accountNumber, bankName: text(...bank), localBankCode: code, addKvbBeneficiary: code === '99' };
}

/**
 * The keys must cover the types that the history gives its movements, since the statement looks up
 * its words here.
 */
export const TRANSACTION_TYPES: readonly Entry[] = [
  ['SAL', 'Salary', 'راتب'],
  ['POS', 'Card purchase', 'شراء بالبطاقة'],
  ['TRF', 'Transfer', 'تحويل'],
  ['ATM', 'Cash withdrawal', 'سحب نقدي'],
  ['BIL', 'Bill', 'فاتورة'],
  ['SWF', 'International transfer', 'تحويل دولي'],
];

export default domain(
  lookups({
    '/private/v1/accounts/transaction_types': TRANSACTION_TYPES,
    '/private/v1/accounts/{{id}}/category_types': [
      ['1', 'Other', 'أخرى'],
      ['2', 'Food', 'طعام'],
      ['3', 'Housing', 'سكن'],
      ['4', 'Travel', 'سفر'],
      ['5', 'Health', 'صحة'],
      ['6', 'Income', 'دخل'],
    ],
  }),
  {
    'GET /private/v1/accounts': (call) => accounts(call).filter(({ hidden }) => !hidden || call.query.get('getHidden') === 'true'),
    'GET /private/v1/accounts/{{id}}': (call) => pick('AccountDetail', detail(account(call, call.params['id']))),
    'PATCH /private/v1/accounts/{{id}}/primary': (call) => {
      // An unknown id is refused here, before any account has lost its mark.
      const chosen = account(call, call.params['id']);
      for (const one of accounts(call)) one.primary = one === chosen;
      return {};
    },
    'PATCH /private/v1/accounts/{{id}}/update_visibility': (call) => {
      // A hidden account can still be reached by its id, so it can be made visible again.
      account(call, call.params['id']).hidden = call.body.hidden;
      return {};
    },
    'PATCH /private/v1/accounts/update_account_nickname': (call) => {
      // Takes the place of the name in two languages that the account began with.
      account(call, call.body.id).nickName = call.body.newNickname;
      return {};
    },
    'POST /private/v1/accounts/bankInfo': bankInfo,
  },
);
