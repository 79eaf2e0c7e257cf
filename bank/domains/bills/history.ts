/*
 * Records SADAD payments and searches them, either as an answer to the app or as a PDF. `payBill`
 * books the money and puts an entry on top of the customer's history, where the next search finds
 * it. Both routes go through `search`, which adds the paying account to the entries that it
 * returns.
 */
import { text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { daysAgo, stamp } from '../../values/dates.ts';
import { pdf } from '../../documents/documents.ts';
import { randomDigits } from '../../values/ids.ts';
import { amount, type Amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { account, accounts } from '../accounts/accounts.ts';
import { pay } from '../accounts/payments.ts';
import { billers, isInGroup, PAYMENT_TYPES } from './billers.ts';
import { isWithin } from './payer.ts';

const CHANNELS: Readonly<Record<number, Words>> = {
  1: ['Phone banking', 'الهاتف المصرفي'],
  2: ['Branch', 'الفرع'],
  3: ['ATM', 'الصراف الآلي'],
  4: ['Corporate banking', 'إنترنت الشركات'],
  5: ['Internet banking', 'إنترنت الأفراد'],
};
const THIS_APP = 5;

function entry(bill: Json, billAmount: Amount, channel: number, paymentDate: string): Json {
  // An unknown or missing payment type counts as POST.
  const type = PAYMENT_TYPES[bill.paymentType as keyof typeof PAYMENT_TYPES] ?? PAYMENT_TYPES.POST;
  return {
    ...{ billerId: bill.biller, billerDescription: bill.billerDescription, subscriberNumber: bill.subscription, billAmount },
    ...{ channel, channelDescription: text(...CHANNELS[channel]), paymentType: type.id, paymentTypeDesc: type.description, paymentDate },
    sadadRefNum: randomDigits(10),
  };
}

/** The newest first, each with the id of the account that paid. */
const payments = perCustomer((customer): [accountId: number, entry: Json][] =>
  Array.from({ length: has(customer, 'no bills') ? 0 : 14 }, (_, i) => {
    // The starting history takes the first four billers in turn, so `billers` needs at least that
    // many.
    const { id, description } = billers[i % 4];
    const bill = {
      biller: id,
      billerDescription: description,
      subscription: `3000${id}${i % 4}`,
      paymentType: i % 6 === 5 ? 'ADV' : 'POST',
    };
    // Account 1 paid these. The channels repeat after seven rows: row 2 is an ATM payment of 85.5
    // + 74.5 = 160, made 4 + 22 = 26 days ago.
    return [1, entry(bill, amount(85.5 + i * 37.25), [5, 5, 3, 5, 2, 1, 4][i % 7], daysAgo(4 + i * 11))];
  }),
);

/** Pays one bill or recharges one number: books it, puts it into this history, and answers what the bill says of its result. */
export function payBill(call: Call, { account: from, journalId }: Json, bill: Json, sum: Amount): Json {
  // Books before recording, so the history stays as it was if `pay` throws.
  pay(call, { account: from, amount: sum }, { journalId, transactionType: 'BIL', transactionDescription: bill.billerDescription });
  // One entry serves both the history and the answer. `entry` draws a random reference, so a
  // second call would answer one that the history doesn't hold.
  const paid = { ...entry(bill, sum, THIS_APP, stamp()), journalId };
  payments(call).unshift([from.id, paid]);
  return { executionStatus: 'SUCCESS', journalId, paymentReference: paid.sadadRefNum };
}

function search(call: Call, filter: Json): Json[] {
  // Each entry is joined to its account below, and a customer without accounts has none to join.
  if (!accounts(call).length) return [];
  const { billerGroupId, billerId, channel, subscribeNumber } = filter;
  // The spread makes a copy, so the account is looked up for each search and not stored in the
  // history.
  return payments(call)
    .map(([id, paid]) => ({ ...paid, paymentAccount: account(call, id) }))
    .filter((paid) => isInGroup(paid.billerId, billerGroupId) && isWithin(paid.paymentDate, filter))
    .filter((paid) => (!billerId || paid.billerId === billerId) && (!channel || paid.channel === Number(channel)))
    .filter((paid) => !subscribeNumber || paid.subscriberNumber === subscribeNumber);
}

export default domain({
  'POST /private/v1/bills/history': (call) => search(call, call.body),
  'GET /private/v1/bills/history/pdf': (call) => {
    // Gives `search` the same shape as the body of the other route. Query values are text, so the
    // channel has to be converted before it is compared with the number in an entry.
    const filter = Object.fromEntries(call.query);
    // Shows at the top of the PDF what was searched for. A filter that wasn't sent gives undefined
    // here and doesn't fail: a missing channel becomes NaN, which `CHANNELS` has no entry for.
    const searched = {
      ...{ Group: filter['billerGroupId'], Biller: billers.find(({ id }) => id === filter['billerId'])?.description },
      ...{ Channel: CHANNELS[Number(filter['channel'])]?.[0], From: filter['dateFrom'], To: filter['dateTo'] },
    };
    const rows = search(call, filter).map(
      (paid) => [paid.paymentDate, [paid.billerDescription, paid.subscriberNumber, paid.billAmount]] as const,
    );
    return pdf('SADAD payments', [...Object.entries(searched), ...rows]);
  },
});
