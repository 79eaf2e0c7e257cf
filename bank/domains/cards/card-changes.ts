// What a customer changes on a credit card: activation, PIN, limit, protection program, stop and re-issue.
import { decline, refuse, text, type Words } from '../../routes/answers.ts';
import { records, type Json } from '../../server/contract.ts';
import { stamp } from '../../values/dates.ts';
import { link } from '../../documents/documents.ts';
import { guide } from '../../documents/guide.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { activeCard, creditCard, creditCards, detailOf, expiryIn, NEW_CARD, PROGRAMS, recordOf, type CreditCard } from './credit-cards.ts';
import { declaration, highestLimit } from './lending.ts';
import { charge } from './purchases.ts';

// `NEW_CARD.expiry` is an ISO date, so the month is cut out of the middle and the year from the
// front: "2034-05-31T00:00:00" is shown as 05/2034.
guide('Cards', [
  ['Last eight digits of the card to activate', NEW_CARD.digits],
  ['Its expiry date', `${NEW_CARD.expiry.slice(5, 7)}/${NEW_CARD.expiry.slice(0, 4)}`],
]);

/**
 * Finds the card by what is printed on it, as the customer gives no id. `create` and `confirm`
 * both come through here, so a second confirmation of the same activation is declined: the card no
 * longer has the status `OPEN_0`.
 */
function cardToActivate(call: Call, { cardLast8Digits, expMonth, expYear }: Json): CreditCard {
  const card = creditCards(call).find(({ number }) => number.slice(-8) === cardLast8Digits);
  if (!card) decline(400, 'DIGITS', ['None of your cards ends in these digits.', 'لا توجد لديك بطاقة تنتهي بهذه الأرقام.']);
  // The month arrives without a leading zero. Year 2034 and month 5 become "2034-05", the
  // beginning of the stored date; without the padding no month before October would match.
  if (!card.expiry.startsWith(`${expYear}-${String(expMonth).padStart(2, '0')}`))
    decline(400, 'EXPIRY', ['This is not the expiry date of the card.', 'تاريخ الانتهاء لا يطابق البطاقة.']);
  if (card.status !== 'OPEN_0') decline(400, 'CARD', ['This card does not wait for its activation.', 'هذه البطاقة ليست بانتظار التفعيل.']);
  return card;
}

/** New PINs by transaction. They stay out of its record, which is answered. */
const newPins = perCustomer(() => new Map<string, string>());

const LOWEST_LIMIT = 2000;
/**
 * The lowest limit is the balance rounded up to a full thousand, but at least 2000: a balance of
 * 8420.75 gives 9000, and a card in credit gives 2000. The highest comes from the declared income
 * and obligations and is raised to the lowest if it would fall below it, so the range is never
 * upside down.
 */
const range = (card: CreditCard, declared: Json) => {
  const lowest = Math.max(LOWEST_LIMIT, Math.ceil(card.balance / 1000) * 1000);
  return { minimumLimit: amount(lowest), maximumLimit: amount(Math.max(lowest, highestLimit(declared))) };
};

/**
 * The keys must be those of `PROGRAMS`, because the list of types looks up its details here by
 * them.
 */
const PROGRAM_DETAILS: Readonly<Record<string, Words>> = {
  NO_TAVONI: ['Your balance is not covered.', 'لا توجد تغطية تأمينية لرصيد بطاقتك.'],
  TAVONI: ['Covers your balance in case of death or disability.', 'يغطي رصيد بطاقتك في حال الوفاة أو العجز.'],
  TAVONI_PLUS: ['Also covers critical illness and the loss of your job.', 'يغطي أيضاً الأمراض الحرجة وفقدان الوظيفة.'],
};

/**
 * Refuses just the closed cards, so a card that still waits for its activation can be stopped too.
 */
function stoppable(call: Call, { card }: Json): CreditCard {
  const own = creditCard(call, card?.id);
  if (own.status === 'CLOSED') decline(400, 'CARD', ['This card is closed.', 'هذه البطاقة مغلقة.']);
  return own;
}

const REISSUE_FEE = amount(57.5);
/**
 * The opposite of `stoppable`: a card has to be stopped before it can be re-issued. After the
 * re-issue it is active again, so a second confirmation is declined.
 */
function replaceable(call: Call, { card }: Json): CreditCard {
  const own = creditCard(call, card?.id);
  if (own.status !== 'CLOSED') decline(400, 'CARD', ['Only a stopped card can be re-issued.', 'يمكن إعادة إصدار البطاقة الموقوفة فقط.']);
  return own;
}

/** Changes a card, and answers it for the record of the transaction. */
const changed = (card: CreditCard, changes: Partial<CreditCard>) => ({ card: recordOf(Object.assign(card, changes)) });

/**
 * The changes below follow one pattern: `create` checks the request and answers a record, and
 * `confirm` looks the card up afresh before it changes anything. The second look matters, as the
 * card may have been stopped or changed between the two steps.
 */
export default domain(
  {
    'GET /private/v1/cards/stops/reasons': () => records['CardStop'].enums?.['Reason'],
    'POST /private/v1/cards/changeLimits/limitsV2/{{cardId}}': (call) => range(activeCard(call, call.params['cardId']), call.body),
    'GET /private/v1/cards/tavoniTypes': (call) =>
      Object.entries(PROGRAMS).map(([key, name]) => ({
        ...{ key, description: text(...name), details: text(...PROGRAM_DETAILS[key]) },
        ...(key !== 'NO_TAVONI' && { anchorText: text('More information', 'مزيد من المعلومات'), anchorURL: link(call, name) }),
      })),
  },
  transactions('/private/v1/cards/activations', {
    calls: true,
    create: (call, record) => ({ card: recordOf(cardToActivate(call, record)) }),
    confirm: (call, record) => changed(cardToActivate(call, record), { status: 'OPEN_1' }),
  }),
  transactions('/private/v1/cards/changePins', {
    calls: true,
    // The PIN is put aside under the id of the transaction and set to null in the answer, which
    // overwrites the field that the client sent. The record can then be answered without showing
    // it.
    create(call, { id, card, newCardPin }) {
      if (!/^\d{4}$/.test(newCardPin)) refuse(400, 'WRONG_PIN', 'a PIN has four digits');
      newPins(call).set(id, newCardPin);
      return { card: recordOf(activeCard(call, card?.id)), newCardPin: null };
    },
    // Takes the PIN by the same transaction id under which `create` put it aside.
    confirm: (call, { id, card }) => changed(activeCard(call, card.id), { pin: newPins(call).get(id) }),
  }),
  transactions('/private/v1/cards/showPins', {
    calls: true,
    // `detailOf` leaves the PIN out, so this first step does not give it away. It is read from the
    // card at the confirmation, which makes it the one assigned last.
    create: (call, { card }) => ({ card: detailOf(activeCard(call, card?.id)) }),
    confirm: (call, { card }) => ({ cardPin: activeCard(call, card.id).pin }),
  }),
  transactions('/private/v1/cards/changeLimits', {
    calls: true,
    create(call, { card, newLimit, creditCardLendingProgram }) {
      const own = activeCard(call, card?.id);
      const { minimumLimit: from, maximumLimit: to } = range(own, creditCardLendingProgram);
      // Written as a negation so that a missing limit is declined as well: a comparison with
      // undefined is false. Both ends belong to the range, so with a lowest limit of 9000, 9000
      // passes and 8999 does not.
      if (!(newLimit?.value >= from.value && newLimit.value <= to.value))
        decline(400, 'RANGE', [
          `The limit must be between ${from.display} and ${to.display} SAR.`,
          `يجب أن يكون الحد بين ${from.display} و${to.display} ريال.`,
        ]);
      // The amount is built anew from the number, so the record does not repeat a formatted text
      // that came with the request.
      return { card: recordOf(own), newLimit: amount(newLimit.value) };
    },
    confirm(call, { card, newLimit, creditCardLendingProgram }) {
      const own = activeCard(call, card.id);
      // The declaration is stored at the confirmation, not before, so an attempt that is given up
      // leaves the earlier one as it was.
      Object.assign(declaration(call), creditCardLendingProgram);
      return changed(own, { limit: newLimit.value });
    },
    receipt: ({ card, newLimit }) => ['Change of credit limit', { Card: card.number, 'New limit': newLimit }],
  }),
  transactions('/private/v1/cards/changeTavoni', {
    calls: true,
    create(call, { card, tavoniType }) {
      if (!PROGRAMS[tavoniType]) refuse(400, 'UNKNOWN_PROGRAM', `there is no program ${tavoniType}`);
      const own = activeCard(call, card?.id);
      // The old program has to be noted now, since `confirm` overwrites it on the card.
      return { card: recordOf(own), oldCurrentType: own.program, date: stamp() };
    },
    confirm: (call, { card, tavoniType }) => changed(activeCard(call, card.id), { program: tavoniType }),
    receipt: ({ card, tavoniType }) => ['Change of protection program', { Card: card.number, 'New program': PROGRAMS[tavoniType][0] }],
  }),
  transactions('/private/v1/cards/stops', {
    calls: true,
    create: (call, record) => ({ card: recordOf(stoppable(call, record)) }),
    confirm: (call, record) => changed(stoppable(call, record), { status: 'CLOSED' }),
    receipt: ({ card, reasonDescription }) => ['Credit card stopped', { Card: card.number, Reason: reasonDescription }],
  }),
  transactions('/private/v1/cards/reissues', {
    calls: true,
    create: (call, record) => ({ card: recordOf(replaceable(call, record)), fee: REISSUE_FEE }),
    // The card object stays the same and keeps its id, balance, limit and PIN; number, expiry and
    // status are replaced. The fee goes on the card's own account rather than a bank account.
    confirm(call, record) {
      const card = replaceable(call, record);
      charge(call, card, REISSUE_FEE.value, ['Fee', 'رسوم'], text('Re-issue fee', 'رسوم إعادة الإصدار'));
      // Eight fixed digits and the last eight characters of the journal id make up the sixteen of
      // a card number.
      const number = `49999900${record['journalId'].slice(-8)}`;
      return { ...changed(card, { status: 'OPEN_1', number, expiry: expiryIn(4) }), correlationId: record['journalId'] };
    },
    receipt: ({ card, fee }) => ['Credit card re-issued', { Card: card.number, Fee: fee }],
  }),
);
