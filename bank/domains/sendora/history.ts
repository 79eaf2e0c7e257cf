// Past remittances, and what can still be done about them.
import { decline, refuse, text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { daysAgo, dayText } from '../../values/dates.ts';
import { randomDigits } from '../../values/ids.ts';
import { page } from '../../routes/lists.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions, type Family } from '../../routes/transactions.ts';
import { refund, type Payment } from '../accounts/payments.ts';
import { isMoneygram } from './network.ts';
import { usualRemittees } from './people.ts';
import { quote } from './quote.ts';

/**
 * Only the references are readonly. Cancelling and amending change the entry's fields in place,
 * and that is how the inquiries come to show the new state.
 */
interface Remittance {
  readonly entry: Json;
  /** What a cancellation gives back. The bank keeps the fee. */
  readonly refundable: Payment;
}

/**
 * Empty parts are dropped before joining, so a missing middle name leaves no double space.
 */
const nameOf = ({ benFirstName, benMiddleName, benLastName }: Json) => [benFirstName, benMiddleName, benLastName].filter(Boolean).join(' ');

/** The status and MoneyGram's delivery types are codes, which the app compares. */
function entryOf(id: number, person: Json, info: Json, days: number): Json {
  // The reference and pick-up code are computed from the id, so they stay the same for the same
  // id: 27 gives SND26403699 and, for a pickup, 48224597. An entry starts as disbursed and not
  // cancellable; callers spread another state over it.
  const type: string = person.deliveryType;
  return {
    ...{ id, ref: `SND${26_400_000 + id * 137}`, transDate: daysAgo(days), status: 'DISBURSED' },
    ...{ benId: person.recipientId, benFirstName: person.firstName, benMiddleName: person.middleName, benLastName: person.lastName },
    ...{ benCountryName: person.countryName, benDeliveryCurrency: person.deliveryCurrency },
    benDeliveryTypeDescription: isMoneygram(type) ? type : person.deliveryTypeDescription,
    ...{ transferAmt: info.destinationAmount, fee: info.fee, netAmnt: info.sourceAmount, exRate: info.exchangeRate },
    ...{ isSNDAYCancellable: false, isSNDMGCancellable: false },
    pickUpCode: type.includes('PICKUP') ? String(48_200_000 + id * 911) : null,
  };
}

/** The newest ones, by delivery type: one for each way in which a remittance can or can't be cancelled. */
const recent: readonly [type: string, state: Json][] = [
  ['DDEPOSIT', { status: 'PENDING', isSNDAYCancellable: true }],
  ['MONEYGRAM PICKUP', { status: 'AVAILABLE', isSNDMGCancellable: true }],
  ['MONEYGRAM COURIER', { status: 'SENT' }],
  ['MONEYGRAM DDEPOSIT', { status: 'DISBURSED', isSNDMGCancellable: true }],
  ['PICKUP', { status: 'PENDING', isSNDAYCancellable: true, siebelTicketSn: '1-4471902' }],
  ['MONEYGRAM PICKUP', { status: 'DISBURSED' }],
  ['MONEYGRAM DDEPOSIT', { status: 'REFUNDED' }],
];
/**
 * The first seven take their type and state from recent; the other 20 keep the defaults of
 * entryOf.
 */
const PAST = 27;

const history = perCustomer((customer): Remittance[] => {
  // These customers start with an empty list, which remember can still add to.
  if (has(customer, 'nobody to remit to') || customer.accounts === 'none') return [];
  const people = usualRemittees().filter(({ status }) => status === 'A');
  return Array.from({ length: PAST }, (_, i) => {
    // Past the end of recent both are undefined: no state is spread, and the people simply take
    // turns. The same turn-taking steps in when nobody active has the wanted delivery type.
    const [type, state] = recent[i] ?? [];
    const person = people.find(({ deliveryType }) => deliveryType === type) ?? people[i % people.length];
    // Amounts repeat every seven entries, from 400 to 1,300; i = 8 gives 550. Ids fall as the days
    // rise: i = 0 is number 27 from 1 day ago, i = 26 is number 1 from 235 days ago.
    const info = quote(person, { amount: amount(400 + (i % 7) * 150), radioAmount: 'SEND_AMOUNT', addFee: true });
    return {
      entry: { ...entryOf(PAST - i, person, info, 1 + i * 9), ...state },
      refundable: { account: { id: 1 }, amount: info.netAmount },
    };
  });
});

/** Puts a confirmed remittance at the head of the history, and answers its entry. */
export function remember(call: Call, person: Json, info: Json, paid: Payment): Json {
  const open = isMoneygram(person.deliveryType)
    ? { status: 'AVAILABLE', isSNDMGCancellable: true }
    : { status: 'PENDING', isSNDAYCancellable: true };
  // Entries are never removed, so length + 1 is an unused id: the first after the 27 made above is
  // 28. It has to be read before the unshift.
  const entry = { ...entryOf(history(call).length + 1, person, info, 0), ...open };
  // Clearing charges keeps the fee out of a later refund. The entry that is returned is the stored
  // object itself, not a copy.
  history(call).unshift({ entry, refundable: { ...paid, charges: undefined } });
  return entry;
}

const byReference = (call: Call, ref: unknown): Remittance =>
  history(call).find(({ entry }) => entry.ref === ref) ?? refuse(404, 'UNKNOWN_REMITTANCE', `no remittance ${String(ref)}`);
/**
 * Works because entryOf puts the bare type code here for MoneyGram and a description for the
 * others, which may not be a string.
 */
const isByMoneygram = ({ benDeliveryTypeDescription: type }: Json) => typeof type === 'string' && isMoneygram(type);
const isUnderWay = ({ status }: Json) => status !== 'REFUNDED' && status !== 'DISBURSED';
/**
 * A ticket blocks amending even while the money is still waiting. Of the recent ones, the
 * AVAILABLE pickup can be amended and the DISBURSED one can't.
 */
const isAmendable = (entry: Json) => entry.benDeliveryTypeDescription === 'MONEYGRAM PICKUP' && isUnderWay(entry) && !entry.siebelTicketSn;

function cancellable(call: Call, { bankReferenceNumber, cancelTransactionIndex }: Json): Remittance {
  const remittance = byReference(call, bankReferenceNumber);
  const { entry } = remittance;
  // The reference finds the remittance, and the index must then agree with its id. The comparison
  // is strict, so "27" does not match 27.
  if (entry.id !== cancelTransactionIndex) refuse(400, 'WRONG_INDEX', `${entry.ref} is not number ${cancelTransactionIndex}`);
  // Either flag is enough, even on a disbursed MoneyGram deposit. Without a flag, a MoneyGram
  // remittance is open while under way, such as the courier one that is SENT.
  const isOpen = entry.isSNDAYCancellable || entry.isSNDMGCancellable || (isByMoneygram(entry) && isUnderWay(entry));
  if (!isOpen || entry.siebelTicketSn)
    decline(400, 'TOO_LATE', ['This remittance can no longer be cancelled.', 'لم يعد بالإمكان إلغاء هذه الحوالة.']);
  return remittance;
}

const cancellations: Family = {
  create(call, record) {
    const { entry } = cancellable(call, record);
    // Spreads into a new object, so the formatted date does not replace the one in the history.
    return { sendoraTransaction: { ...entry, transDate: dayText(entry.transDate) } };
  },
  confirm(call, record) {
    // Checked again because the state may have changed since create. If two cancellations of one
    // remittance were started, the first to be confirmed marks it REFUNDED and clears the flags,
    // so the second is declined and no second refund is made.
    const { entry, refundable } = cancellable(call, record);
    refund(call, refundable, { transactionDescription: text(`Refund of ${entry.ref}`, `استرداد الحوالة ${entry.ref}`) });
    Object.assign(entry, { status: 'REFUNDED', isSNDAYCancellable: false, isSNDMGCancellable: false });
    // Only MoneyGram cancellations get a ticket and a response code; the others end here without a
    // result.
    if (!isByMoneygram(entry)) return;
    entry.siebelTicketSn = `1-${randomDigits(7)}`;
    return { siebelTicket: entry.siebelTicketSn, responseCodeTransaction: randomDigits(6) };
  },
  receipt: ({ sendoraTransaction: entry }) => [
    'Cancelled remittance',
    { Remittance: entry.ref, To: nameOf(entry), Amount: entry.transferAmt, 'Total paid': entry.netAmnt },
  ],
};

/**
 * Answers the live entry from the history, so that confirm can write to it.
 */
function amendable(call: Call, { bankReferenceNumber }: Json): Json {
  const { entry } = byReference(call, bankReferenceNumber);
  return isAmendable(entry)
    ? entry
    : decline(400, 'TOO_LATE', ['This remittance can no longer be changed.', 'لم يعد بالإمكان تعديل هذه الحوالة.']);
}

export default domain(
  {
    'POST /private/v1/sendora/transaction_inquiries': (call) =>
      page(
        call,
        history(call).map(({ entry }) => entry),
      ),
    'GET /private/v1/sendora/transaction_inquiries/{{id}}': (call) =>
      history(call).find(({ entry }) => entry.id === Number(call.params['id']))?.entry ??
      refuse(404, 'UNKNOWN_REMITTANCE', `no remittance ${call.params['id']}`),
    'GET /private/v1/sendora/cancellation/cancel_reason': () => ({
      '1': text('Wrong beneficiary', 'مستفيد خاطئ'),
      '2': text('Wrong amount', 'مبلغ خاطئ'),
      OTHER: text('Another reason', 'سبب آخر'),
    }),
    'GET /private/v1/sendora/transfers/is_mgtxn_amendable': (call) => ({
      isMGTxnAmendable: isAmendable(byReference(call, call.query.get('bankReferenceNumber')).entry),
    }),
  },
  transactions('/private/v1/sendora/cancellations', cancellations),
  transactions('/private/v1/moneygram/cancellations', cancellations),
  transactions('/private/v1/sendora/transfers/amend', {
    state: 'READY',
    // Called only for its check: void drops the entry, and nothing changes before confirm.
    create: (call, record) => void amendable(call, record),
    confirm(call, record) {
      const { benFirstName, benMiddleName, benLastName } = record;
      // All three names are overwritten together, so a record without a middle name also removes
      // the old one.
      Object.assign(amendable(call, record), { benFirstName, benMiddleName, benLastName });
    },
    receipt: (record) => ['Amended remittance', { Remittance: record['bankReferenceNumber'], To: nameOf(record) }],
  }),
);
