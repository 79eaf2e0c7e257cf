// What happened on a credit card: purchases, those still pending, instalments and statements.
import { refuse, text, type Words } from '../../routes/answers.ts';
import { pick, type Json } from '../../server/contract.ts';
import { dayOf, daysAgo, stamp } from '../../values/dates.ts';
import { pdf } from '../../documents/documents.ts';
import { page } from '../../routes/lists.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { creditCard, masked, statementDay, type CreditCard } from './credit-cards.ts';

/**
 * `purchaseOf` picks from here by position, so a change of order or length changes the generated
 * purchases.
 */
const MERCHANTS: readonly (readonly [...Words, price: number])[] = [
  ['Palm Market', 'أسواق النخيل', 214.35],
  ['Oasis Electronics', 'إلكترونيات الواحة', 3499],
  ['Corner Café', 'مقهى الزاوية', 27.5],
  ['Falcon Airways', 'طيران الصقر', 1860.4],
  ['City Pharmacy', 'صيدلية المدينة', 86.2],
  ['Cedar Furniture', 'مفروشات الأرز', 740],
  ['Dune Fuel', 'محطات الكثيب', 120],
  ['Harbour Hotel', 'فندق المرفأ', 590.75],
];
/** By the card's id. A card that isn't listed is unused. */
const PURCHASES: Readonly<Record<number, number>> = { 1: 4, 2: 1040, 4: 2 };
/** From here on a purchase can be paid in instalments. */
const CONVERTIBLE = 500;

/** Plans for a price, as `CardInstallmentOption`s. */
const optionsFor = (price: number): Json[] =>
  [3, 6, 12].map((months) => {
    // The rate grows with the term: 0.375 percent for 3 months, 0.75 for 6 and 1.5 for 12.
    const interestRate = months / 8;
    // The fee falls due every month. A price of 740 over 6 months has a fee of 5.55, so a month
    // costs 123.33 + 5.55 = 128.88 and the whole plan 740 + 33.30 = 773.30.
    const fee = (price * interestRate) / 100;
    return {
      ...{ numberOfInstallments: String(months), interestRate, expectedEndDate: daysAgo(-30 * months), singleFeeAmount: amount(fee) },
      ...{ monthlyAmount: amount(price / months + fee), fullPlanAmount: amount(price + fee * months) },
    };
  });

/** The `UnderInstallmentTransaction` that a purchase becomes. */
export const planOf = (purchase: Json, option: Json): Json => ({
  ...pick('UnderInstallmentTransaction', purchase),
  ...{ numbersOfInstallment: option.numberOfInstallments, remaining: option.numberOfInstallments, nextInstallment: option.monthlyAmount },
  ...{ installmentMarkup: option.singleFeeAmount, installmentFullAmount: option.fullPlanAmount },
  ...{ startDate: purchase.transactionDate, endDate: option.expectedEndDate },
});

/**
 * Everything follows from the card and `n`, so the same pair gives the same merchant, price and
 * id. A higher `n` lies further in the past. The shift by `card.id * 4` makes card 1 start at the
 * fifth merchant, while card 2 starts at the first.
 */
function purchaseOf(card: CreditCard, n: number): Json {
  const [english, arabic, usual] = MERCHANTS[(n + card.id * 4) % MERCHANTS.length];
  // Each full round through the eight merchants adds one riyal: on card 1, `n` = 9 is Cedar
  // Furniture at 740 + 1 = 741.
  const price = amount(usual + Math.floor(n / MERCHANTS.length));
  // Two purchases share a day, beginning with yesterday for 0 and 1. The posting date below is one
  // day later than this one.
  const [merchant, date] = [text(english, arabic), daysAgo(1 + Math.floor(n / 2))];
  // Ids of different cards stay apart as long as `n` is below 10,000: the last purchase of card 2
  // is 21039.
  return {
    ...{ transactionId: card.id * 10_000 + n, itemId: String(card.id * 10_000 + n), merchant, description: merchant },
    ...{ amount: price, transactionAmount: price, date, transactionDate: date, postingDate: daysAgo(Math.floor(n / 2)) },
    ...{ transactionDescription: text('Purchase', 'شراء'), transactionType: text('Purchase', 'شراء') },
    ...{ transactionStatus: text('Posted', 'مقيدة'), hasComplaints: n % 3 !== 2, supplementary: !!card.shared && n % 4 === 3 },
    flagInstallmentProgram: price.value < CONVERTIBLE ? '0' : '1',
    installmentOptions: price.value < CONVERTIBLE ? [] : optionsFor(price.value),
  };
}

/**
 * Takes merchant, price and holder from every third purchase, starting at the third, but sets a
 * date and status of its own.
 */
function pendingOf(card: CreditCard, n: number): Json {
  const { merchant, amount: amountSR, supplementary } = purchaseOf(card, n * 3 + 2);
  // Four entries share a day, and the second of every three is declined. The hour below falls from
  // 21 to 10 over the twelve entries that `historyOf` asks for; beyond 22 entries it would turn
  // negative.
  const [transactionDate, declined] = [daysAgo(Math.floor(n / 4)), n % 3 === 1];
  return {
    ...{
      merchant,
      amountSR,
      amountSRStr: amountSR.display,
      supplementary,
      transactionDate,
      transactionDateStr: dayOf(transactionDate),
    },
    ...{ transactionTimeStr: `${21 - n}:15:00`, statusCode: declined ? 'D' : 'P' },
    statusDescription: declined ? text('Declined', 'مرفوضة') : text('Pending', 'معلقة'),
  };
}

const times = (length: number, make: (n: number) => Json) => Array.from({ length }, (_, n) => make(n));

/**
 * `readonly` fixes the arrays but not what they hold: `charge` adds to `completed`.
 */
interface History {
  readonly completed: Json[];
  readonly pending: Json[];
  readonly installments: Json[];
}
const histories = perCustomer(() => new Map<number, History>());

/**
 * Builds the lists at the first request for a card and then hands out the same arrays, so that
 * movements added by `charge` and marks set on a purchase last. Cards that aren't shared get no
 * pending entries and no instalments.
 */
export function historyOf(call: Call, card: CreditCard): History {
  const running = (n: number) => {
    // Starting at 2001 keeps these ids clear of the completed purchases, of which no card has more
    // than 1040.
    const purchase = purchaseOf(card, 2001 + n * 2);
    // The slice drops none, one or two of the options and the first one left is taken, so the
    // terms run 3, 6, 12 and round again.
    const [option] = optionsFor(purchase.amount.value).slice(n % 3);
    // The date is replaced because `purchaseOf` would put number 2001 about a thousand days back.
    // The second plan has a single instalment left, with the monthly amount of its six-month
    // option.
    return planOf({ ...purchase, transactionDate: daysAgo(20 + n) }, n === 1 ? { ...option, numberOfInstallments: '1' } : option);
  };
  const history = histories(call).get(card.id) ?? {
    completed: times(PURCHASES[card.id] ?? 0, (n) => purchaseOf(card, n)),
    pending: times(card.shared ? 12 : 0, (n) => pendingOf(card, n)),
    installments: times(card.shared ? 12 : 0, running),
  };
  histories(call).set(card.id, history);
  return history;
}

/** Changes what the customer owes, and puts the movement at the head of the card's list. */
export function charge(call: Call, card: CreditCard, value: number, kind: Words, merchant: Json) {
  // `value` is added as it is, so a negative one lowers what is owed.
  card.balance = amount(card.balance + value).value;
  const date = stamp();
  const movement = {
    amount: amount(value),
    date,
    postingDate: date,
    transactionDescription: text(...kind),
    merchant,
    hasComplaints: false,
  };
  // The movement has no `transactionAmount`, so `eligible` passes over it and the places of the
  // purchases there don't shift.
  historyOf(call, card).completed.unshift(movement);
}

/** The last ten purchases that are large enough and not converted yet. A request names one by its place here. */
export const eligible = (call: Call, card: CreditCard): Json[] =>
  historyOf(call, card)
    .completed.filter(({ transactionAmount, converted }) => transactionAmount?.value >= CONVERTIBLE && !converted)
    .slice(0, 10);

/**
 * UTC matches the days that `toISOString` gives below, so a statement near midnight can't be named
 * after a neighbouring month.
 */
const MONTH = (language: string) => new Intl.DateTimeFormat(language, { month: 'long', year: 'numeric', timeZone: 'UTC' });
/**
 * Card 1 has 2 statements, card 2 has 26, and other cards have an empty list.
 */
const statementsOf = ({ id }: CreditCard) =>
  times(({ 1: 2, 2: 26 } as Record<number, number>)[id] ?? 0, (n) => {
    // `n` counts back from the latest statement. The start of one is the closing day of the one
    // before it.
    const [from, to] = [statementDay(n + 1), statementDay(n)];
    return {
      ...{ cacheIndex: n, statementId: `${id}-${n}`, monthDesc: text(MONTH('en').format(to), MONTH('ar-u-nu-latn').format(to)) },
      ...{ statementDate: dayOf(to.toISOString()), fromDate: dayOf(from.toISOString()), toDate: dayOf(to.toISOString()) },
    };
  });

/**
 * The routes name the card's part of the path either `cardId` or `id`.
 */
const cardOf = (call: Call) => creditCard(call, call.params['cardId'] ?? call.params['id']);
/**
 * Entries of supplementary cards are dropped only when the query asks for PRIMARY. Movements from
 * `charge` have no such flag and stay in either case.
 */
const listed = (call: Call, list: 'completed' | 'pending', type: string) =>
  historyOf(call, cardOf(call))
    [list].filter(({ supplementary }) => !supplementary || call.query.get('transactionType') !== 'PRIMARY')
    .map((row) => pick(type, row));

export default domain({
  'GET /private/v1/cards/{{cardId}}/transactions/completed_supplementary': (call) =>
    page(call, listed(call, 'completed', 'CompletedTransaction')),
  'GET /private/v1/cards/{{cardId}}/transactions/pending_declined_supplementary': (call) =>
    page(call, listed(call, 'pending', 'PendingTransaction'), (transactions) => ({ transactions })),
  'GET /private/v1/cards/{{cardId}}/transactions/underInstallment': (call) => page(call, historyOf(call, cardOf(call)).installments),
  'GET /private/v1/cards/{{cardId}}/transactions/underInstallment/last_ten': (call) =>
    historyOf(call, cardOf(call)).installments.slice(0, 10),
  'GET /private/v1/cards/{{cardId}}/transactions/eligibleForInstallment/last_ten': (call) =>
    eligible(call, cardOf(call)).map((purchase) => pick('ElegibleForInstallmentTransaction', purchase)),
  'GET /private/v1/cards/transaction/pending/pdf': ({ query }) =>
    pdf('Pending card transaction', {
      ...{ Date: query.get('transactionDateStr'), Time: query.get('transactionTimeStr') },
      ...{ Amount: `${query.get('amountSRStr')} SAR`, Status: query.get('description') },
    }),
  'GET /private/v1/cards/{{id}}/estatements': (call) => page(call, statementsOf(cardOf(call))),
  'GET /private/v1/cards/{{cardId}}/estatements/{{statementId}}/pdf': (call) => {
    // The statement is found by its place in the list, which is the row's `cacheIndex`, so 0 is
    // the latest.
    const card = cardOf(call);
    const statement =
      statementsOf(card)[Number(call.params['statementId'])] ?? refuse(404, 'UNKNOWN_STATEMENT', 'there is no such statement');
    return pdf('Card statement', { Card: masked(card.number), Month: statement.monthDesc, From: statement.fromDate, To: statement.toDate });
  },
});
