// A customer's credit cards. Available credit and cash follow from balance and limit, so they always add up.
import { decline, refuse, text, type Words } from '../../routes/answers.ts';
import { pick, type Json } from '../../server/contract.ts';
import { has, type Customer } from '../../customers.ts';
import { daysAgo, stamp } from '../../values/dates.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';

/** `OPEN_0` waits for its activation. */
type Status = 'OPEN_0' | 'OPEN_1' | 'CLOSED';

/**
 * One card as the bank keeps it. The readonly fields are fixed when it is made; the others are
 * changed in place by payments, limit changes, stops and re-issues. Whoever holds the object sees
 * those changes, so answers are built from it with `detailOf` or `recordOf`.
 */
export interface CreditCard {
  readonly id: number;
  readonly name: Words;
  readonly product: Words;
  readonly holder: string;
  readonly primary?: boolean;
  readonly hidden?: boolean;
  /** Has supplementary cards. */
  readonly shared?: boolean;
  /**
   * Replaced when the card is re-issued, so look a card up by `id` and not by this.
   */
  number: string;
  expiry: string;
  status: Status;
  limit: number;
  /** What the customer owes; below zero the card is in credit. */
  balance: number;
  /** What is left to pay of the last statement. */
  statement: number;
  /**
   * A key of `PAYMENT_METHODS`.
   */
  paymentMethod: string;
  /**
   * A key of `PROGRAMS`; `detailOf` looks up the title by it, so an unknown value would break
   * every answer about the card.
   */
  program: string;
  /**
   * Starts as the customer's own PIN. `detailOf` does not include it; the confirmed viewing reads
   * it from here.
   */
  pin: string;
}

const STATUSES: Readonly<Record<Status, Words>> = {
  OPEN_0: ['Not activated', 'غير مفعلة'],
  OPEN_1: ['Active', 'نشطة'],
  CLOSED: ['Closed', 'مغلقة'],
};
export const PAYMENT_METHODS: Readonly<Record<string, Words>> = {
  '5': ['Minimum 5%', 'الحد الأدنى 5%'],
  '100': ['In full', 'كامل المبلغ'],
};
export const PROGRAMS: Readonly<Record<string, Words>> = {
  NO_TAVONI: ['No Tavoni', 'بدون Tavoni'],
  TAVONI: ['Tavoni', 'Tavoni'],
  TAVONI_PLUS: ['Tavoni Plus', 'Tavoni Plus'],
};

/**
 * The last day of May, so many years from now: in 2030, `expiryIn(4)` is "2034-05-31T00:00:00".
 * Activation compares the beginning of this text with year and month, so its form must stay.
 */
export const expiryIn = (years: number) => `${new Date().getFullYear() + years}-05-31T00:00:00`;
/**
 * Shows the first six and the last four digits: 4999990001234417 becomes "4999 99** **** 4417".
 */
export const masked = (number: string) => `${number.slice(0, 4)} ${number.slice(4, 6)}** **** ${number.slice(-4)}`;
export const printedName = ({ fullName }: Customer): string => fullName.en.toUpperCase();

/** The card that waits for its activation. */
export const NEW_CARD = { digits: '01234417', expiry: expiryIn(4) };

/**
 * Makes an active card with plain defaults. `more` is spread last, so whatever it names wins. The
 * default number comes from the id, so card 1 ends in 00001111.
 */
export function newCard(customer: Customer, id: number, name: Words, more: Partial<CreditCard> = {}): CreditCard {
  return {
    ...{
      id,
      name,
      product: ['Classic', 'كلاسيكية'],
      holder: printedName(customer),
      number: `49999900${String(id * 1111).padStart(8, '0')}`,
    },
    ...{ expiry: expiryIn(2), status: 'OPEN_1', limit: 10_000, balance: 0, statement: 0 },
    ...{ paymentMethod: '5', program: 'NO_TAVONI', pin: customer.pin },
    ...more,
  };
}

/**
 * Kept for each customer and changed in place. The five cards cover the cases that the routes tell
 * apart: one in credit, one with an open statement, one to activate, one closed with a debt left,
 * and one hidden.
 */
export const creditCards = perCustomer((customer): CreditCard[] =>
  has(customer, 'no cards')
    ? []
    : [
        newCard(customer, 1, ['Online', 'الإنترنت'], { limit: 5000, balance: -120.5 }),
        newCard(customer, 2, ['Everyday', 'اليومية'], {
          ...{ product: ['Platinum', 'بلاتينية'], number: customer.creditCard, primary: true, shared: true, program: 'TAVONI' },
          ...{ limit: 30_000, balance: 8420.75, statement: 6150.4 },
        }),
        newCard(customer, 3, ['New card', 'البطاقة الجديدة'], {
          ...{ product: ['Gold', 'ذهبية'], number: `49999900${NEW_CARD.digits}`, expiry: NEW_CARD.expiry },
          ...{ status: 'OPEN_0', limit: 15_000 },
        }),
        newCard(customer, 4, ['Old card', 'البطاقة القديمة'], { status: 'CLOSED', balance: 310, expiry: expiryIn(1) }),
        newCard(customer, 5, ['Spare', 'الاحتياطية'], { hidden: true }),
      ],
);

/**
 * The id is a text in a path and a number in a body, so it is converted before the comparison. The
 * search stays within the customer's own cards, so another customer's card is not reachable by its
 * id.
 */
export const creditCard = (call: Call, id: unknown): CreditCard =>
  creditCards(call).find((card) => card.id === Number(id)) ?? refuse(404, 'UNKNOWN_CARD', `${call.customer.userName} has no card ${id}`);

/** The card, if it can be used. */
export function activeCard(call: Call, id: unknown): CreditCard {
  const card = creditCard(call, id);
  if (card.status === 'CLOSED') decline(400, 'CARD', ['This card is closed.', 'هذه البطاقة مغلقة.']);
  if (card.status === 'OPEN_0') decline(400, 'CARD', ['Please activate this card first.', 'يرجى تفعيل هذه البطاقة أولاً.']);
  return card;
}

/**
 * Never below zero, even if the balance passes the limit. A card in credit has more than its
 * limit: 5000 and a balance of -120.50 give 5120.50.
 */
export const availableCash = ({ limit, balance }: CreditCard) => Math.max(0, limit - balance);
/**
 * Five percent, but at least 100 and no more than what is left. 6150.40 gives 307.52, 1500 gives
 * 100, 60 gives 60, and a paid statement gives 0.
 */
export const minimumDue = ({ statement }: CreditCard) => Math.min(statement, Math.max(100, statement * 0.05));

/** The day of the newest statement, or of an earlier one. */
export function statementDay(earlier = 0): Date {
  const now = new Date();
  // The 17th of last month, or of as many months further back as asked. `Date.UTC` carries a
  // negative month into the year before, so in January this gives 17 December.
  return new Date(Date.UTC(now.getFullYear(), now.getMonth() - 1 - earlier, 17));
}

/** As a `CardDetail`. */
export const detailOf = (card: CreditCard): Json => ({
  ...{ id: card.id, type: 'CREDIT', nickName: text(...card.name), cardType: text(...card.product), holderName: card.holder },
  ...{ number: masked(card.number), expiryDate: card.expiry, primary: !!card.primary, hidden: !!card.hidden, locked: false },
  ...{ status: card.status, statusDescription: text(...STATUSES[card.status]), cardLevelType: 'PRIMARY' },
  ...{ balance: amount(card.balance), cardLimit: amount(card.limit), availableCredit: amount(card.limit - card.balance) },
  ...{ availableCashAdvance: amount(availableCash(card)), authorizedTransactions: amount(card.shared ? 436.5 : 0) },
  ...{
    statementBalance: amount(card.statement),
    minimumDue: amount(minimumDue(card)),
    lastStatementDate: stamp(statementDay().getTime()),
    dueDate: daysAgo(-16),
  },
  ...{ paymentMethod: card.paymentMethod, sadadRefNumber: `0040${card.number.slice(-8)}` },
  ...{ tavoniSubscriptionStatus: card.program, tavoniSubscriptionTitle: text(...PROGRAMS[card.program]) },
});
/** As a `Card`. */
export const recordOf = (card: CreditCard): Json => pick('Card', detailOf(card));

/**
 * Serves both detail routes, which therefore answer the same.
 */
const detail = (call: Call) => detailOf(creditCard(call, call.params['cardId']));

export default domain({
  'GET /private/v1/cards/credit': (call) => creditCards(call).map(recordOf),
  'GET /private/v1/cards/credit/{{cardId}}': detail,
  'GET /private/v1/cards/credit_with_tavoni/{{cardId}}': detail,
  'GET /private/v1/cards/credit/{{cardId}}/has_suplemetary_cards': (call) => !!creditCard(call, call.params['cardId']).shared,
  'GET /private/v1/cards/paymentMethods': () =>
    Object.entries(PAYMENT_METHODS).map(([value, words]) => ({ value, description: text(...words) })),
  'POST /private/v1/cards/paymentMethods': (call) => {
    const { card: chosen, newPaymentMethod } = call.body;
    // Checked before the card is touched, since the stored method must be a key of
    // `PAYMENT_METHODS`.
    if (!PAYMENT_METHODS[newPaymentMethod]) refuse(400, 'UNKNOWN_METHOD', `there is no payment method ${newPaymentMethod}`);
    // Takes effect at once, without a transaction to confirm. `activeCard` runs before the
    // assignment, so a closed card or one not yet activated is left unchanged.
    return detailOf(Object.assign(activeCard(call, chosen?.id), { paymentMethod: newPaymentMethod }));
  },
});
