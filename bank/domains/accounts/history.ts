/*
 * Invents each account's past, records new movements, and answers searches, statements, receipts
 * and the tracking of transfers abroad. `history` builds an account's list on first use and keeps
 * it; `past` counts back from the balance at that moment, and `book` later adds to the head while
 * changing the balance. Searches and statements read through `found`, single records through
 * `movement`. The list must exist before the balance changes, or the balances of the past would no
 * longer add up.
 */
import { refuse, text, type Words } from '../../routes/answers.ts';
import { pick, type Json } from '../../server/contract.ts';
import { DAY, dayOf, daysAgo, dayText, stamp } from '../../values/dates.ts';
import { pdf } from '../../documents/documents.ts';
import { randomDigits } from '../../values/ids.ts';
import { entries, lookups, page } from '../../routes/lists.ts';
import { amount, convert, type Amount } from '../../values/money.ts';
import { domain, perCustomer, type Call, type Route } from '../../routes/routes.ts';
import { account, accounts, TRANSACTION_TYPES } from './accounts.ts';
import { beneficiaries } from '../beneficiaries/beneficiaries.ts';

interface Movement {
  /** Its `AccountTransaction`. */
  readonly record: Json;
  /** Who got or sent the money, where that is a beneficiary. */
  readonly partner?: Json;
  /** Of a transfer abroad, for its tracking. */
  readonly fee?: Amount;
}

const HOUR = DAY / 24;
/**
 * With this pace the 1200 movements of the first account cover 300 days.
 */
const PER_DAY = 4;
/**
 * 120 movements make one round of salary and rent.
 */
const PER_MONTH = 30 * PER_DAY;
/**
 * Values are positive and in riyals; `past` gives them their sign and currency.
 */
type Spending = [type: string, words: Words, value: number, category: number];
/**
 * Thirteen entries against a month of 120 movements, so the months don't all look the same.
 */
const spendings: readonly Spending[] = [
  ['POS', ['Palm Market', 'أسواق النخيل'], 86.4, 2],
  ['POS', ['Corner Coffee', 'قهوة الزاوية'], 17.5, 2],
  ['POS', ['Fuel station', 'محطة وقود'], 72, 4],
  ['POS', ['Saffron Restaurant', 'مطعم الزعفران'], 124.25, 2],
  ['POS', ['City Pharmacy', 'صيدلية المدينة'], 43.8, 5],
  ['TRF', ['Transfer', 'تحويل'], 150, 1],
  ['POS', ['Bookshop', 'مكتبة'], 59, 1],
  ['POS', ['Corner Coffee', 'قهوة الزاوية'], 21, 2],
  ['BIL', ['Electricity', 'الكهرباء'], 188.6, 3],
  ['ATM', ['Cash withdrawal', 'سحب نقدي'], 200, 1],
  ['POS', ['Bakery', 'مخبز'], 12.75, 2],
  ['BIL', ['Mobile phone', 'الهاتف الجوال'], 95, 1],
  ['SWF', ['International transfer', 'تحويل دولي'], 375, 1],
];
/**
 * `past` recognises salary and rent by these very arrays of words, so a copy with the same text
 * would get a varying amount.
 */
const SALARY: Spending = ['SAL', ['Salary', 'راتب'], 14_500, 6];
const RENT: Spending = ['TRF', ['Rent', 'إيجار'], 2_900, 3];
/** What a transfer abroad costs, by how soon it has to arrive. */
const FEES = [50, 60, 75];

/** Different each time, and the same at each start. */
const vary = (n: number) => 0.6 + ((n * 7919) % 83) / 100;

/** What happened to an account, the newest first, each with the balance that it left behind. */
function past(call: Call, { balance, currency, number }: Json, length: number): Movement[] {
  const code = currency.currency;
  const payees = (kind: string) => beneficiaries(call).filter(({ type }) => type === kind);
  // Only these two types have a partner. An account holder without such beneficiaries gets
  // movements without one.
  const partners: Readonly<Record<string, readonly Json[]>> = { TRF: payees('BANK'), SWF: payees('INTERNATIONAL') };
  // The balance after the movement in hand. It starts at today's and is carried back in time.
  let left: number = balance.value;
  return Array.from({ length }, (_, n) => {
    const inMonth = n % PER_MONTH;
    // The list runs from new to old, so the rent at 99 was paid six hours after the salary at 100
    // came in.
    const [type, words, value, category] = inMonth === 100 ? SALARY : inMonth === 99 ? RENT : spendings[n % spendings.length];
    // Cash comes in whole hundreds: for n = 9 `vary` gives 1.17, times 3 is 3.51, rounded up 4, so
    // 400 riyals. Salary and rent stay fixed, and the rest varies: the first purchase is 86.4 *
    // 0.6 = 51.84.
    const size = type === 'ATM' ? Math.ceil(vary(n) * 3) * 100 : [SALARY[1], RENT[1]].includes(words) ? value : value * vary(n);
    // The salary alone comes in; everything else is negative.
    const moved = amount(convert(type === 'SAL' ? size : -size, 'SAR', code), code);
    // With an empty list the index is NaN, which gives undefined rather than an error.
    const partner = partners[type]?.[n % partners[type].length];
    // The newest movement is six hours old, so anything booked from now on is newer than the
    // invented past.
    const date = stamp(Date.now() - ((n + 1) * DAY) / PER_DAY);
    // `balance` has to be read before the subtraction below, as it is what this movement left
    // behind.
    const record = {
      ...{ id: n + 1, journalId: String(700_000_000 + n * 13), amount: moved, balance: amount(left, code), currency, category },
      ...{ transactionType: type, transactionCode: type, transactionDescription: text(...words), transactionAccount: number },
      ...{ postingDate: date, processingDate: date, valueDate: date, hasComplaints: false },
      accountHolderName: partner ? call.customer.fullName : text(...words),
      transactionExtraDescription: text(`${words[0]}, reference ${700_000_000 + n * 13}`, `${words[1]}، مرجع ${700_000_000 + n * 13}`),
      ...(type === 'SWF' && { uti: `5c1e${String(n).padStart(4, '0')}-0000-4000-8000-000000000000`, promoCode: 'SF' }),
    };
    // Going back undoes the movement: if 1000 was left after spending 50, the older balance is
    // 1000 - (-50) = 1050. It uses the amount as shown, not `size`, so that the shown figures add
    // up.
    left -= moved.value;
    // Fees take turns by position: n = 12 costs 50, and n = 25 costs 60.
    return { record, partner, fee: type === 'SWF' ? amount(FEES[n % FEES.length]) : undefined };
  });
}

/**
 * Lists by account id, filled by `history` when an account is first asked about.
 */
const noMovements = perCustomer(() => new Map<number, Movement[]>());
/** Over a thousand movements on the first account, a few on the others, none on one that has never had money. */
function history(call: Call, id: unknown): Movement[] {
  const chosen = account(call, id);
  const known = noMovements(call);
  // The past is made once, from the balance at that time. Making it anew would shift its dates and
  // drop what was booked or edited since.
  const list = known.get(chosen.id) ?? (chosen.balance.value ? past(call, chosen, chosen.id === 1 ? 1200 : 25) : []);
  // An empty list is kept too. Otherwise an account that starts at zero would be given an invented
  // past as soon as money arrived.
  known.set(chosen.id, list);
  return list;
}

/** What the history says of a movement: fields of its `AccountTransaction`. */
export interface Entry {
  /**
   * Nine random digits unless given. Give it where another record has to name the same movement.
   */
  readonly journalId?: string;
  readonly transactionDescription: Json;
  /** One of `transaction_types`; a transfer, unless given. */
  readonly transactionType?: string;
  /** The beneficiary, for searches. */
  readonly partner?: Json;
  readonly fee?: Amount;
  /**
   * Further fields go into the record as they are and win over the ones `book` sets itself.
   */
  readonly [field: string]: Json;
}

/** Changes the balance and puts the movement at the head of the history. Domains go through `payments.ts`. */
export function book(call: Call, id: number, value: number, { partner, fee, transactionType = 'TRF', ...about }: Entry) {
  // Has to come before the balance changes: on first use this builds the past from the present
  // balance, and the new amount would otherwise be counted in it.
  const list = history(call, id);
  const entry = account(call, id);
  const code = entry.currency.currency;
  // Replaces the balance object instead of changing its value, so movements and copies that hold
  // the old one keep their figure.
  entry.balance = amount(entry.balance.value + value, code);
  const date = stamp();
  // The new balance goes in, as every record carries what was left after it. The id is the length
  // plus one, which stays unique because nothing is removed.
  const record = {
    ...{ id: list.length + 1, amount: amount(value, code), balance: entry.balance, currency: entry.currency, category: 1 },
    ...{ postingDate: date, processingDate: date, valueDate: date, transactionAccount: entry.number, hasComplaints: false },
    ...{ journalId: randomDigits(9), transactionType, transactionCode: transactionType, ...about },
  };
  list.unshift({ record, partner, fee });
}

/** From how many days ago to how many. */
const periods: Readonly<Record<string, [from: number, to: number, ...Words]>> = {
  TODAY: [0, 0, 'Today', 'اليوم'],
  YESTERDAY: [1, 1, 'Yesterday', 'أمس'],
  LAST_7_DAYS: [7, 0, 'Last 7 days', 'آخر 7 أيام'],
  LAST_30_DAYS: [30, 0, 'Last 30 days', 'آخر 30 يوماً'],
  LAST_60_DAYS: [60, 0, 'Last 60 days', 'آخر 60 يوماً'],
  LAST_90_DAYS: [90, 0, 'Last 90 days', 'آخر 90 يوماً'],
};

/** The movements that a search asks for, by every filter it names. */
function found(call: Call): Json[] {
  // An empty parameter counts as one that wasn't sent.
  const ask = (name: string) => call.query.get(name) || undefined;
  const period = ask('period');
  // A period with an unknown name is refused rather than ignored, which would quietly search
  // everything.
  const days = period && (periods[period] ?? refuse(400, 'WRONG_PERIOD', `there is no period ${period}`));
  // A period beats `dateFrom` and `dateTo`. Days are compared as text, both ends included, so
  // `YESTERDAY`, from 1 to 1, is that one day.
  const from = days ? dayOf(daysAgo(days[0])) : (ask('dateFrom') ?? '');
  const to = days ? dayOf(daysAgo(days[1])) : (ask('dateTo') ?? '9');
  const [least, most] = [Number(ask('amountFrom') ?? 0), Number(ask('amountTo') ?? Infinity)];
  // The names stand in the order of the variables on the left; keep the two in step.
  const [way, kind, partnerType, partnerId] = ['inOut', 'typeTrans', 'beneficiaryType', 'beneficiaryId'].map(ask);
  // A filter that wasn't sent lets everything pass. `way` drops only the opposite direction, so
  // `ALL` or nothing keeps both. Once a partner is asked for, movements without one fall out.
  const fits: readonly ((movement: Movement) => boolean)[] = [
    ({ record }) => dayOf(record.postingDate) >= from && dayOf(record.postingDate) <= to,
    ({ record }) => Math.abs(record.amount.value) >= least && Math.abs(record.amount.value) <= most,
    ({ record }) => way !== (record.amount.value < 0 ? 'IN' : 'OUT'),
    ({ record }) => !kind || record.transactionType === kind,
    ({ partner }) => !partnerType || partner?.type === partnerType.replace(/^INTL$/, 'INTERNATIONAL'),
    ({ partner }) => !partnerId || String(partner?.id) === partnerId,
  ];
  return history(call, call.params['id'])
    .filter((movement) => fits.every((fit) => fit(movement)))
    .map(({ record }) => record);
}
const search: Route = (call) => page(call, found(call));

/**
 * Returns the stored record, not a copy; `update_details` relies on this to change it.
 */
const movement = (call: Call, id: unknown, is: (record: Json) => boolean): Json =>
  history(call, id).find(({ record }) => is(record))?.record ?? refuse(404, 'UNKNOWN_MOVEMENT', `no such movement on account ${id}`);

/**
 * A type that the table lacks is shown as its bare key.
 */
const typeInWords = (type: string) => entries(TRANSACTION_TYPES).find(({ key }) => key === type)?.description ?? type;

const STATEMENT_PAGE = 20;
/** Its further pages are asked for with what the last one said of itself. */
function statement(call: Call): Json {
  // Kept whole, because totals and dates in header and footer speak of all matches, while `data`
  // is one page.
  const all = found(call);
  // The number of the last record already sent is also the index of the next one, so a first
  // request starts at 0.
  const from = Number(call.query.get('lastRecNo') ?? 0);
  const data = all.slice(from, from + STATEMENT_PAGE);
  const { number, iban: ibanNumber, balance, branchName, currency } = account(call, call.params['id']);
  // Called with 1 it adds what came in, with -1 what went out, as a positive sum: -50 * -1 counts
  // as 50.
  const total = (sign: number) => all.reduce((sum, { amount: { value } }) => (value * sign > 0 ? sum + value * sign : sum), 0);
  // With 45 matches, the third page starts at 40 and holds five: `startRecNo` is 41, `lastRecNo`
  // 45, and 45 > 60 is false, so no more follow. Without matches the dates are undefined and the
  // balances 0.
  return {
    header: {
      ...{ acctNum: number, ibanNumber, branchName, currency: currency.currency, currBalance: balance.value, holdBalance: 0 },
      ...{ custName: call.customer.fullName, custNum: call.customer.cif, fromDate: all.at(-1)?.postingDate, toDate: all[0]?.postingDate },
    },
    footer: { numberOfTxns: all.length, totalCredAmt: total(1), totalDebAmt: total(-1) },
    data: data.map((record) => pick('AccountTransactionDetailsType', { ...record, txnsType: typeInWords(record.transactionType) })),
    pagingParams: {
      ...{ prevNextInd: 'N', startRecNo: String(from + 1), lastRecNo: String(from + data.length) },
      ...{ strtBal: data[0]?.balance.value ?? 0, endBal: data.at(-1)?.balance.value ?? 0 },
      moreTrxnFlag: all.length > from + STATEMENT_PAGE,
    },
  };
}

const receipt = ({ journalId, amount: moved, postingDate, transactionDescription, transactionAccount }: Json) =>
  pdf('Account movement', {
    Reference: journalId,
    Date: postingDate,
    Account: transactionAccount,
    Description: transactionDescription,
    Amount: moved,
  });
/**
 * Ids are numbers and the path holds text, so they are compared as text.
 */
const receiptOf: Route = (call) => receipt(movement(call, call.params['id'], ({ id }) => String(id) === call.params['txId']));

/** An international transfer on its way through the banks. */
function tracked(call: Call, reference: string): Json {
  // The reference doesn't say which account it belongs to, so the histories of all the customer's
  // accounts are searched, and built if need be.
  const owner = accounts(call).find(({ id }) => history(call, id).some(({ record }) => record.uti === reference));
  if (!owner) return refuse(404, 'UNKNOWN_MOVEMENT', `no transfer ${reference}`);
  // Can't come back empty, since the owner was chosen by the same test; hence the cast.
  const { record, partner, fee } = history(call, owner.id).find((one) => one.record.uti === reference) as Movement;
  const { amount: moved, postingDate } = record;
  // Without a beneficiary's currency the moved amount stands in: it has a `currency` field of its
  // own, so `currency.currency` works either way and the rate is between equal currencies.
  const { name, bankName, swiftbic, currency = moved } = partner ?? {};
  // What one unit of the beneficiary's currency costs in the currency of the account.
  const rate = amount(convert(1, currency.currency, moved.currency), moved.currency, 4).display;
  // Whole hours, split below into days and the rest: 78 hours become `3d 6h`.
  const hours = Math.floor((Date.parse(stamp()) - Date.parse(postingDate)) / HOUR);
  return {
    ...{ transUTIReference: reference, transactionAmount: moved.display, transactionCurrency: moved.currency, accountId: owner.number },
    ...{
      paymentStatus: 'ACSP',
      paymentStatusDesc: text('On its way', 'قيد التنفيذ'),
      duration: `${Math.floor(hours / 24)}d ${hours % 24}h`,
      exchangeRateDesc: currency.currency === moved.currency ? '' : `1 ${currency.currency} = ${rate} ${moved.currency}`,
    },
    ...{ orderDate: dayText(postingDate), hOrderDate: dayText(postingDate) },
    ...{ lastActionDate: dayText(stamp()), hLastActionDate: dayText(stamp()) },
    ...{ beneficiaryName: name, beneficiaryBankName: bankName, beneficiaryBankBIC: swiftbic, paymentPendBankBIC: swiftbic },
    ...{ channelDesc: text('Mobile', 'الجوال'), chargeAmount: fee?.display },
    swiftGPIDetails: [{ bankCode: 'BNKXSARI', bankName: text('This bank', 'هذا البنك'), sendDateTime: postingDate, exchangeRate: rate }],
  };
}

export default domain(lookups({ '/private/v1/accounts/periods': Object.entries(periods).map(([key, [, , en, ar]]) => [key, en, ar]) }), {
  'GET /private/v1/accounts/{{id}}/transactions/last_ten': (call) =>
    history(call, call.params['id'])
      .slice(0, 10)
      .map(({ record }) => record),
  'GET /private/v1/accounts/{{id}}/transactions/search_by_date': search,
  'GET /private/v1/accounts/{{id}}/transactions/search_by_period': search,
  'GET /private/v1/accounts/getAccountStatement/{{id}}': statement,
  'GET /private/v1/accounts/{{id}}/transactions/last_ten/{{txId}}/pdf': receiptOf,
  'GET /private/v1/accounts/{{id}}/transactions/statement/{{txId}}/pdf': receiptOf,
  'PATCH /private/v1/accounts/{{id}}/transactions/update_details': (call) => {
    const { journalId, category, customizedDescription, ...dates } = call.body;
    // Bodies give days without hyphens, such as `20240501`.
    const compact = (date: string) => dayOf(date).replaceAll('-', '');
    // Number and both days must match; if one differs, the answer is a 404 and nothing changes.
    const chosen = movement(
      call,
      call.params['id'],
      (one) =>
        one.journalId === journalId &&
        compact(one.postingDate) === dates.postingDate &&
        compact(one.processingDate) === dates.processingDate,
    );
    // Without a category the old one stays.
    if (category) chosen.category = Number(category);
    // Null leaves the earlier text alone, while an empty text is stored like any other.
    if (customizedDescription !== null) chosen.transactionDescription4 = customizedDescription;
    return {};
  },
  'POST /private/v1/accounts/trackSwiftGPI': (call) => tracked(call, call.body.transUTIReference),
  'GET /private/v1/accounts/trackSwiftGPI/{{transUTIReference}}/pdf': (call) => {
    // Goes through `tracked`, so the PDF shows the same figures as the tracking and refuses the
    // same unknown references.
    const { transUTIReference: Reference, transactionAmount, transactionCurrency } = tracked(call, call.params['transUTIReference']);
    return pdf('International transfer', { Reference, Amount: `${transactionAmount} ${transactionCurrency}`, Status: 'On its way' });
  },
});
