/*
 * Serves a customer's registered bills and lets bills be looked up, paid, added, renamed and
 * deleted. Everything works on one registry per customer, which holds the registered bills and
 * those merely looked up. lookUp finds or makes a bill there and answers the stored object, which
 * settle then changes in place; both kinds of payment go through settle. Transactions check in
 * create and act in confirm, and paying several bills or adding one repeats its checks there.
 */
import { decline, file, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { daysAgo } from '../../values/dates.ts';
import { guide } from '../../documents/guide.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { biller, isInGroup, PAYMENT_TYPES } from './billers.ts';
import { payBill } from './history.ts';
import { checkedName, listed, payer, sumOf } from './payer.ts';

/** The biller of this subscriber number rejects every payment. */
const REJECTED = '99990000';
const UPDATE = { displayLabel: 'C0001' };

type Row = [biller: string, subscription: string, nickname: Words | undefined, due: number, more?: Json];
const usual: Row[] = [
  ['002', '30000020', ['Home', 'المنزل'], 412.35],
  ['015', '30000151', ['Garden', 'الحديقة'], 96.1, { status: 'PARTIALPAID' }],
  ['030', '30000303', ['Fibre', 'الألياف'], 287.5, UPDATE],
  ['077', REJECTED, ['Car', 'السيارة'], 1250],
  ['062', '30000624', undefined, 4800, { paymentTypeList: [] }],
  ['021', '30000212', ['Kitchen', 'المطبخ'], 0],
  ['005', '30000055', ['Postpaid', 'خط الجوال'], 172.5, UPDATE],
];
const many = Array.from({ length: 200 }, (_, i): Row => ['002', String(31000000 + i), [`Flat${i + 1}`, `شقة${i + 1}`], 100 + i * 1.1]);

/**
 * more goes last so that a row can override what is derived from due, as the garden bill does with
 * PARTIALPAID. Without it, a due of 0 means PAID.
 */
function makeBill([id, subscription, nickname, due, more]: Row): Json {
  return {
    ...{ biller: id, billerDescription: biller(id).description, subscription, nickname: nickname && text(...nickname) },
    ...{ amountBill: amount(due), totalAmount: amount(due), status: due ? 'UNPAID' : 'PAID', dueDate: daysAgo(-12) },
    ...{ serviceType: text('Bill', 'فاتورة'), paymentTypeList: [PAYMENT_TYPES.POST, PAYMENT_TYPES.ADV], ...more },
  };
}

const registry = perCustomer((customer) => {
  const rows = has(customer, 'no bills') ? [] : has(customer, 'many bills') ? many : usual;
  // lookedUp keeps bills that are not registered, so that what is left to pay on them survives to
  // the next look-up. lastId only grows, so an id isn't given again after its bill is deleted.
  return { bills: rows.map((row, i): Json => ({ ...makeBill(row), id: i + 1 })), lastId: rows.length, lookedUp: [] as Json[] };
});
const bills = (call: Call) => registry(call).bills;

/**
 * Biller and subscription together identify a bill, whatever else was sent; a missing bill matches
 * nothing.
 */
const isSame = (a: Json) => (b: Json) => a?.biller === b.biller && a?.subscription === b.subscription;
const notRegistered = () => decline(404, 'UNKNOWN_BILL', ['This bill is not registered.', 'هذه الفاتورة غير مسجلة.']);
const registered = (call: Call, sent: Json): Json => bills(call).find(isSame(sent)) ?? notRegistered();

/** Billers know every number of 8 to 15 digits. What is due follows from its last three. */
function lookUp(call: Call, sent: Json): Json {
  // Declines an unknown biller first, also when nothing was sent, so the next line can read from
  // sent.
  const { id } = biller(sent?.biller);
  if (!/^\d{8,15}$/.test(sent.subscription))
    decline(404, 'UNKNOWN_SUBSCRIBER', ['The biller doesn’t know this subscriber number.', 'رقم المشترك غير معروف لدى المفوتر.']);
  const { lookedUp } = registry(call);
  const known = [...bills(call), ...lookedUp].find(isSame(sent));
  // Subscriber 12345678 owes 120 + 678 * 0.25 = 289.5.
  if (!known) lookedUp.push(makeBill([id, sent.subscription, undefined, 120 + Number(sent.subscription.slice(-3)) * 0.25]));
  return known ?? lookedUp.at(-1);
}

/** Answers the bill with its result. Only what the biller accepts is booked, and lowers what is due. */
function settle(call: Call, payment: Json, bill: Json): Json {
  if (bill.subscription === REJECTED)
    return {
      ...bill,
      executionStatus: 'FAILED',
      errorDescription: text('The biller has rejected this payment.', 'رفض المفوتر هذه الدفعة.'),
    };
  const result = payBill(call, payment, bill, bill.amount);
  // The stored bill is what later requests read, so that is the one to change, not the one passed
  // in.
  const own = lookUp(call, bill);
  // With 96.1 due and 100 paid, left is -3.9: the bill then shows 0 due and OVERPAID.
  const left = amount(own.amountBill.value - bill.amount.value).value;
  Object.assign(own, { amountBill: amount(Math.max(left, 0)), status: left > 0 ? 'PARTIALPAID' : left < 0 ? 'OVERPAID' : 'PAID' });
  return { ...bill, ...result, status: own.status };
}
const isPaid = (bill: Json) => bill.executionStatus === 'SUCCESS';
const receiptRow = (bill: Json) => [bill.billerDescription, [bill.subscription, bill.amount, bill.errorDescription]] as const;
const billRows = ({ bill }: Json) => ({ Biller: bill.billerDescription, 'Subscriber number': bill.subscription, Name: bill.nickname });

function checkNew(call: Call, bill: Json): Json {
  const found = lookUp(call, bill);
  // includes compares by identity: lookUp answers the registered object itself if there is one,
  // and otherwise one from lookedUp.
  if (bills(call).includes(found)) decline(400, 'DUPLICATE', ['This bill is registered already.', 'هذه الفاتورة مسجلة مسبقاً.']);
  return found;
}

guide('Bills', [
  ['Subscriber number, to add a bill or pay it once', 'any 8 to 15 digits'],
  ['One that its biller rejects', REJECTED],
]);

export default domain(
  {
    'GET /private/v1/bills': (call) => {
      const { groupId, billerCompany, subscriberNumber } = Object.fromEntries(call.query);
      // A missing filter holds nothing back, and the subscriber number may match in part.
      return bills(call)
        .filter((bill) => isInGroup(bill.biller, groupId) && (!billerCompany || bill.biller === billerCompany))
        .filter((bill) => !subscriberNumber || bill.subscription.includes(subscriberNumber));
    },
    'POST /private/v1/bills/{{billIndex}}/updateNickname': (call) => {
      const bill = bills(call).find(({ id }) => id === Number(call.params['billIndex'])) ?? notRegistered();
      bill.nickname = checkedName(call.body.nickname);
      return file('', 'text/plain');
    },
    'POST /private/v1/bills/payments/inquiryBill': (call) => lookUp(call, call.body),
  },
  transactions('/private/v1/bills/multiPayments', {
    create(call, record) {
      const chosen = listed(record, (sent) => registered(call, sent));
      // Summed from the chosen bills, so payer is asked for what they come to together.
      const total = sumOf(chosen.map((bill) => bill.amount));
      return { bills: chosen, amount: total, account: payer(call, record['account'], 'sadadPayment', total) };
    },
    confirm(call, record) {
      // The balance may have changed, and no bill is paid unless all can be.
      payer(call, record['account'], 'sadadPayment', record['amount']);
      const results: Json[] = record['bills'].map((bill: Json) => settle(call, record, bill));
      const total = (paid: boolean) => sumOf(results.filter((bill) => isPaid(bill) === paid).map((bill) => bill.amount));
      // One accepted bill is enough for SUCCESS. With 400.1 accepted and 100 rejected, the paid
      // sum is 400.1 and the unpaid one 100.
      const state = results.some(isPaid) ? 'SUCCESS' : 'FAILED';
      return { state, bills: results, paidSuccessAmount: total(true), unpaidErrorAmount: total(false) };
    },
    receipt: (record) => [
      'Bill payment',
      [['From', record['account']], ...record['bills'].map(receiptRow), ['Paid', record['paidSuccessAmount']]],
    ],
  }),
  transactions('/private/v1/bills/payments', {
    sendsCode: true,
    create(call, { bill, account, amount: sent }) {
      const found = lookUp(call, bill);
      // The type must be one that the stored bill offers, so a bill with an empty paymentTypeList
      // can't be paid here.
      if (!found.paymentTypeList.some(({ id }: Json) => id === bill.paymentType))
        decline(400, 'PAYMENT_TYPE', ['Please choose a payment type.', 'يرجى اختيار نوع الدفع.']);
      const sum = amount(sent?.value ?? 0);
      return { bill: { ...found, paymentType: bill.paymentType }, amount: sum, account: payer(call, account, 'sadadOnePayment', sum) };
    },
    confirm(call, record) {
      // settle reads the sum from bill.amount, so it is put into the bill first.
      const bill = settle(call, record, { ...record['bill'], amount: record['amount'] });
      return { bill, state: isPaid(bill) ? 'SUCCESS' : 'FAILED' };
    },
    receipt: ({ account, bill }) => [
      'One-time bill payment',
      [['From', account], receiptRow(bill), ['SADAD reference', bill.paymentReference]],
    ],
  }),
  transactions('/private/v1/bills/management', {
    calls: true,
    create(call, { bill }) {
      checkedName(bill?.nickname);
      checkNew(call, bill);
    },
    confirm(call, { bill }) {
      // checkNew runs again because the same bill may have been added since create. The spread
      // comes first so that the customer's nickname and the new id win over what the found bill
      // has.
      bills(call).push({ ...checkNew(call, bill), nickname: bill.nickname, id: ++registry(call).lastId });
    },
    receipt: (record) => ['Bill registered', billRows(record)],
  }),
  transactions('/private/v1/bills/delete', {
    create: (call, { bill }) => ({ bill: registered(call, bill) }),
    confirm(call, { bill }) {
      // The sent bill is a different object, so the registered one is looked up for indexOf. If
      // the bill is gone by now, registered declines; an index of -1 would make splice remove the
      // last bill instead.
      bills(call).splice(bills(call).indexOf(registered(call, bill)), 1);
    },
    receipt: (record) => ['Bill deleted', billRows(record)],
  }),
);
