/*
 * Serves the routes for transfers to beneficiaries and between a customer's own accounts. On
 * creation the payee is settled first, then the rail and its fee where there is one, and `priced`
 * adds the total and any exchange. On confirmation the record becomes a payment with an entry in
 * the history. `payment` reads the record the same way for the price and for the payment, so the
 * type has to be settled before either.
 */
import { randomUUID } from 'node:crypto';
import { decline, refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { stamp } from '../../values/dates.ts';
import { amount, convert } from '../../values/money.ts';
import { domain, type Call } from '../../routes/routes.ts';
import { transactions, usualState } from '../../routes/transactions.ts';
import { account } from '../accounts/accounts.ts';
import { cost, pay, receive, type Payment } from '../accounts/payments.ts';
import { beneficiaries } from '../beneficiaries/beneficiaries.ts';
import { feeOf, type Rail } from './fees.ts';
import { availability, notInstantly, payeeOf } from './instant.ts';

/** The exchange between two currencies, or nothing where there is none. */
function deal(value: number, sent: string, from: string, to: string): Json {
  // For 100 USD from a riyal account to a dollar account, the converted amount is 100 USD and the
  // rate says that 1 USD costs 3.75 SAR. `sent` may be the currency of either side.
  if (from === to) return null;
  return {
    convertedAmount: amount(convert(value, sent, to), to),
    currencyExpiryTime: 60,
    rateOriginAmount: { rateFinalAmount: amount(1, to), rateOriginAmount: amount(convert(1, to, from), from, 4) },
    timeOfConversion: stamp(),
  };
}

/** A transfer's `type` names its limit. The local one also holds within the bank. */
const payment = ({ accountFrom, amount: sent, feeAmount, type }: Json): Payment => ({
  ...{ account: accountFrom, amount: sent, charges: feeAmount ?? undefined },
  limit: type === 'MT_OWN' ? 'OWN' : type,
});

/** The paying account, the sums and the exchange of a new transfer, if the account can pay it. */
function priced(call: Call, record: Json, destination?: string) {
  // Needs the `type` in the record, and the fee where one applies, because the limit and the
  // charges are taken from them.
  const totalAmount = cost(call, payment(record));
  const { value, currency: sent } = record.amount;
  // The account is looked up by its id, so the record holds the bank's own data and not the copy
  // that the client sent. Without a destination currency both sides count as equal and there is no
  // deal.
  return {
    ...{ accountFrom: account(call, record.accountFrom.id), amount: amount(value, sent), totalAmount },
    crossCurrencyDeal: deal(value, sent, totalAmount.currency, destination ?? totalAmount.currency),
  };
}

function savedBeneficiary(call: Call, { beneficiary }: Json): Json {
  // Just the id is taken from the request. A missing beneficiary ends in the same answer as an
  // unknown one.
  const known =
    beneficiaries(call).find(({ id }) => id === beneficiary?.id) ??
    decline(400, 'BENEFICIARY', ['Please choose a beneficiary.', 'يرجى اختيار مستفيد.']);
  if (known.status !== 'ACTIVE') decline(400, 'BENEFICIARY', ['This beneficiary is not active.', 'هذا المستفيد غير نشط.']);
  return known;
}

/** By the path that it comes on: the rail of a transfer to each kind of beneficiary. */
const RAILS: Readonly<Record<string, Readonly<Record<string, Rail | 'WITHIN'>>>> = {
  none: { BANK: 'WITHIN', INTERNATIONAL: 'INTERNATIONAL' },
  local: { LOCAL: 'LOCAL' },
  ips: { LOCAL: 'IPS' },
  proxy: { IPS: 'IPS' },
};

function create(call: Call, record: Json) {
  const path = call.params['path'] ?? 'none';
  // A payee reached by proxy comes from the request through `payeeOf`; on the other paths it must
  // be one that the customer has saved.
  const beneficiary = path === 'proxy' ? payeeOf(call, record) : savedBeneficiary(call, record);
  // An unknown path and a type that doesn't belong to the path both end here. A LOCAL beneficiary
  // without a path is refused, for instance, since `none` knows just BANK and INTERNATIONAL.
  const rail =
    RAILS[path]?.[beneficiary.type] ?? refuse(400, 'WRONG_RAIL', `no transfer to a ${beneficiary.type} beneficiary on path ${path}`);
  if (path === 'ips' && !availability(call, beneficiary.bankId, record.amount?.value, true).ipsEnabled) notInstantly();
  if (rail === 'WITHIN' && record.fee) refuse(400, 'WRONG_FEE', 'a transfer within the bank has no fee');
  // Within the bank the type becomes LOCAL, which also makes it count towards that limit, and no
  // fee is worked out. The fee of other rails is judged with the beneficiary found above, not the
  // one sent.
  const terms = rail === 'WITHIN' ? { type: 'LOCAL' } : { type: rail, ...feeOf(rail, { ...record, beneficiary }) };
  // The terms are spread last so that a `type` in the request can't choose the limit.
  return { beneficiary, ...terms, ...priced(call, { ...record, ...terms }, beneficiary.currency?.currency) };
}

/** What the history says of each transfer: who sent it, and what they wrote beside it. */
const entry = ({ customer }: Call, { journalId }: Json, transactionExtraDescription: Json) => ({
  journalId,
  transactionExtraDescription,
  accountHolderName: customer.fullName,
});

/** What a receipt says of the money. */
const sums = ({ amount: sent, feeWithoutVAT, vatAmount, totalAmount, crossCurrencyDeal }: Json) => ({
  ...{ Amount: sent, Fee: feeWithoutVAT, VAT: vatAmount },
  ...{ 'Total amount': totalAmount, 'Destination amount': crossCurrencyDeal?.convertedAmount },
});
const TITLES: Readonly<Record<string, string>> = { IPS: 'Instant transfer', INTERNATIONAL: 'International transfer' };

export default domain(
  transactions('/private/v1/transfers', {
    create,
    confirm(call, record) {
      const { type, beneficiary: partner, feeWithoutVAT: fee } = record;
      // Within the country this is `false`, which adds nothing when spread. The new `uti` goes
      // into the history, where a client finds it to track the transfer.
      const abroad = type === 'INTERNATIONAL' && { transactionType: 'SWF', uti: randomUUID(), promoCode: 'SF', fee };
      pay(call, payment(record), { ...entry(call, record, record.instruction1), transactionDescription: partner.name, partner, ...abroad });
    },
    // The fields for money stay in the rest of the record and go to `sums`. The value date is cut
    // to its first ten characters, the day without the time.
    receipt: ({ type, beneficiary, valueDate, purposeDescription, instruction1, ...record }) => [
      TITLES[type] ?? 'Transfer',
      {
        ...{ To: beneficiary.name, Bank: beneficiary.bankName, IBAN: beneficiary.iban, Identifier: beneficiary.aliasReference },
        ...sums(record),
        ...{ 'Value date': valueDate?.slice(0, 10), Purpose: purposeDescription, Notes: instruction1 },
      },
    ],
  }),
  transactions('/private/v1/owntransfers', {
    create(call, record) {
      const accountTo = account(call, record['accountTo']?.id);
      // MT_OWN makes `payment` count the sum towards the OWN limit.
      const terms = priced(call, { ...record, type: 'MT_OWN' }, accountTo.currency.currency);
      // Compares the objects themselves, so it relies on `account` giving the same object for the
      // same id.
      if (terms.accountFrom === accountTo)
        decline(400, 'SAME_ACCOUNT', ['Please choose two different accounts.', 'يرجى اختيار حسابين مختلفين.']);
      // A transfer without an exchange needs no confirming step of the usual kind and is ready at
      // once.
      return { ...terms, accountTo, type: 'MT_OWN', state: terms.crossCurrencyDeal ? usualState(call) : 'READY' };
    },
    confirm(call, record) {
      const { accountFrom: from, accountTo: to, amount: sent, narration } = record;
      const about = entry(call, record, narration);
      // Paying comes first: if it throws, the other account receives nothing. Both entries share
      // the journal number, and each names the account on the other side.
      pay(call, payment(record), { ...about, transactionDescription: to.nickName });
      receive(call, { account: to, amount: sent }, { ...about, transactionDescription: from.nickName });
    },
    receipt: (record) => ['Transfer between own accounts', { To: record['accountTo'], ...sums(record), Notes: record['narration'] }],
  }),
);
