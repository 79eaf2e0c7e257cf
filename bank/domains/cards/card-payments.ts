// Money to and from a credit card, and instalments.
import { decline, refuse, text } from '../../routes/answers.ts';
import { pick, type Json } from '../../server/contract.ts';
import { stamp } from '../../values/dates.ts';
import { amount, vatOn } from '../../values/money.ts';
import { domain, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account } from '../accounts/accounts.ts';
import { cost, pay, receive, type Payment } from '../accounts/payments.ts';
import { activeCard, availableCash, creditCard, detailOf, masked, minimumDue, recordOf, type CreditCard } from './credit-cards.ts';
import { charge, eligible, historyOf, planOf } from './purchases.ts';

/** What each kind of payment that the card allows must pay; `AMOUNT` is free. */
const payable = (card: CreditCard): Record<string, number | null> => ({
  BALANCE: Math.max(0, card.balance),
  ...(card.statement > 0 && { STATEMENT: card.statement, MINIMUM: amount(minimumDue(card)).value }),
  ...(card.status !== 'CLOSED' && { AMOUNT: null }),
});
/**
 * `create` prices this payment with `cost` and `confirm` makes it with `pay`. Both build it here,
 * so what was checked is what is paid.
 */
const paymentOf = ({ accountFrom, amount: sum }: Json): Payment => ({ account: accountFrom, amount: sum, limit: 'OWN' });

/**
 * The fee without VAT. The record shows it, the VAT and their sum separately; the sum, 86.25, is
 * what the card is charged.
 */
const ADVANCE_FEE = amount(75);
const advanceFee = amount(ADVANCE_FEE.value + vatOn(ADVANCE_FEE).value);

/**
 * Checks the card and the amount for both steps, so money spent between `create` and `confirm`
 * counts against the advance. With a limit of 30,000 and a balance of 8420.75, 21,579.25 can be
 * drawn and one hundredth more is declined.
 */
function cashCard(call: Call, { cardFrom, amount: sum }: Json): CreditCard {
  const card = activeCard(call, cardFrom?.id);
  const { value, display } = amount(availableCash(card));
  // The negation also catches an amount that is missing, so the next line can read `sum.value`
  // without a guard.
  if (!(sum?.value > 0)) decline(400, 'WRONG_AMOUNT', ['The amount must be above zero.', 'يجب أن يكون المبلغ أكبر من صفر.']);
  if (sum.value > value)
    decline(400, 'CASH', [`You can draw at most ${display} SAR from this card.`, `يمكنك سحب ${display} ريال كحد أقصى من هذه البطاقة.`]);
  return card;
}

export default domain(
  {
    'GET /private/v1/cards/ownPayments/cardDetailWithPaymentTypes/{{id}}': (call) => {
      const card = creditCard(call, call.params['id']);
      // The names alone are answered. A card with 6150.40 left of its statement offers all four
      // types, one without an open statement loses `STATEMENT` and `MINIMUM`, and a closed card
      // loses the free `AMOUNT`.
      return { cardDetail: detailOf(card), paymentTypes: { availablePaymentTypes: Object.keys(payable(card)) } };
    },
  },
  transactions('/private/v1/cards/ownPayments', {
    calls: true,
    create(call, record) {
      // `creditCard` and not `activeCard`, because the debt on a closed card can still be paid
      // off.
      const card = creditCard(call, record['card']?.id);
      // `due` has three meanings: undefined for a type that this card does not allow, null for a
      // free amount, and a number that must be met exactly. Testing it for truth would mix up
      // null, undefined and a balance of 0.
      const [due, value] = [payable(card)[record['paymentType']], record['amount']?.value];
      if (due === undefined) refuse(400, 'PAYMENT_TYPE', `card ${card.id} allows no payment of type ${record['paymentType']}`);
      if (due !== null && due !== value) refuse(400, 'WRONG_AMOUNT', `${record['paymentType']} of card ${card.id} is ${due}, not ${value}`);
      const total = cost(call, paymentOf(record));
      // The account is copied, so the record keeps it as it was at this moment; `confirm` answers
      // a new copy after the money has moved.
      return { card: recordOf(card), accountFrom: { ...account(call, record['accountFrom'].id) }, amount: total, paymentDate: stamp() };
    },
    confirm(call, record) {
      const card = creditCard(call, record['card'].id);
      const from = account(call, record['accountFrom'].id);
      const transactionDescription = text(`Card payment ${card.number.slice(-4)}`, `سداد بطاقة ${card.number.slice(-4)}`);
      // The account pays first, and the sum that `pay` answers is then booked on the card, so both
      // sides show the same figure.
      const { value } = pay(call, paymentOf(record), { journalId: record['journalId'], transactionDescription });
      // A charge raises what the customer owes, so a payment is charged with a minus: 8420.75
      // becomes 2270.35 after 6150.40.
      charge(call, card, -value, ['Payment', 'سداد'], from.nickName);
      // Any payment counts towards the last statement. One that exceeds it leaves 0 here, and the
      // rest shows in the balance alone.
      card.statement = amount(Math.max(0, card.statement - value)).value;
      return { card: recordOf(card), accountFrom: { ...from } };
    },
    receipt: ({ card, amount: paid }) => ['Credit card payment', { Card: card.number, Amount: paid }],
  }),
  transactions('/private/v1/cards/cashAdvance', {
    calls: true,
    // `cashCard` runs first and declines a missing amount, which is why `amount` can be read
    // without a guard further down. Keep that order.
    create: (call, record) => ({
      ...{ cardFrom: recordOf(cashCard(call, record)), accountTo: { ...account(call, record['accountTo']?.id) } },
      ...{ amount: amount(record['amount'].value), feeWithoutVAT: ADVANCE_FEE, vat: vatOn(ADVANCE_FEE), fee: advanceFee },
    }),
    confirm(call, record) {
      const card = cashCard(call, record);
      const to = account(call, record['accountTo'].id);
      const transactionDescription = text(`Cash advance ${card.number.slice(-4)}`, `سلفة نقدية من بطاقة ${card.number.slice(-4)}`);
      receive(call, { account: to, amount: record['amount'] }, { journalId: record['journalId'], transactionDescription });
      // The fee is charged before the advance, so the advance stands above it in the history,
      // which lists the newest first. The account receives the full amount; the fee falls on the
      // card.
      charge(call, card, advanceFee.value, ['Fee', 'رسوم'], text('Cash advance fee', 'رسوم السلفة النقدية'));
      charge(call, card, record['amount'].value, ['Cash advance', 'سلفة نقدية'], to.nickName);
      return { cardFrom: recordOf(card), accountTo: { ...to } };
    },
    receipt: ({ cardFrom, accountTo, amount: drawn, fee }) => [
      'Cash advance',
      { Card: cardFrom.number, To: accountTo, Amount: drawn, Fee: fee },
    ],
  }),
  transactions('/private/v1/cards/installmentPrograms', {
    calls: true,
    // `row` is a position in the list of eligible purchases as the client saw it. The answer keeps
    // the purchase itself with its `transactionId`, as positions shift once a purchase is
    // converted.
    create(call, { cardId, selectedTransactionIndex: row, selectedInstallmentOption: option }) {
      const purchase = eligible(call, activeCard(call, cardId))[row];
      // Covers both a row that does not exist and an option that the purchase does not have.
      if (!purchase?.installmentOptions[option]) refuse(400, 'UNKNOWN_OPTION', `purchase ${row} of card ${cardId} has no option ${option}`);
      return { elegibleForInstallmentTransaction: pick('ElegibleForInstallmentTransaction', purchase) };
    },
    confirm(call, { cardId, selectedInstallmentOption, elegibleForInstallmentTransaction: { transactionId } }) {
      const card = activeCard(call, cardId);
      // Searched by id this time. A purchase that was converted in the meantime is no longer
      // eligible, so it is not found, and the same purchase cannot be put in instalments twice.
      const purchase = eligible(call, card).find((one) => one.transactionId === transactionId);
      if (!purchase) decline(400, 'CONVERTED', ['This purchase is in instalments already.', 'تم تقسيط هذه العملية مسبقاً.']);
      // The mark takes the purchase off the eligible list, and the next line puts its plan at the
      // front of the instalments. Both are needed for it to move from one list to the other.
      purchase.converted = true;
      historyOf(call, card).installments.unshift(planOf(purchase, purchase.installmentOptions[selectedInstallmentOption]));
    },
    // Reads the purchase from the record, since after the confirmation it is gone from the
    // eligible list.
    receipt({ cardId, selectedInstallmentOption, elegibleForInstallmentTransaction: purchase }, call) {
      const { numberOfInstallments, monthlyAmount } = purchase.installmentOptions[selectedInstallmentOption];
      const rows = { Purchase: purchase.description, Amount: purchase.amount, Months: numberOfInstallments, 'Each month': monthlyAmount };
      return ['Instalment program', { Card: masked(creditCard(call, cardId).number), ...rows }];
    },
  }),
);
