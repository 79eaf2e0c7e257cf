/*
 * Keeps the debit cards of a customer as one list of mutable records, and lets a card be stopped
 * or replaced. `debitCards` builds the list and `debitCard` finds a record in it. Both
 * transactions check the card in `create` and again in `confirm`, and leave the change to
 * `confirm`. A stop moves an ACTIVE card to the chosen reason; a re-issue moves a LOST or STOLEN
 * one to CLOSED and appends an ACTIVE card.
 */
import { decline, refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has, type Customer } from '../../customers.ts';
import { lookups } from '../../routes/lists.ts';
import { amount, vatOn } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { accounts } from '../accounts/accounts.ts';
import { cost, pay } from '../accounts/payments.ts';
import { expiryIn, masked, printedName } from './credit-cards.ts';

const STATUSES = {
  ACTIVE: ['Active', 'نشطة'],
  LOST: ['Lost', 'مفقودة'],
  STOLEN: ['Stolen', 'مسروقة'],
  CLOSED: ['Closed', 'مغلقة'],
} as const satisfies Record<string, Words>;
type Status = keyof typeof STATUSES;
/**
 * Sets the code and its words together, so that a change of status can't leave the old description
 * behind.
 */
const inStatus = (status: Status) => ({ status, statusDesc: text(STATUSES[status][0], STATUSES[status][1]) });

/** The limit that stands for whatever the account holds. */
export const ACCOUNT_BALANCE = 99_999_999_999;
/** By card. */
const POS_LIMITS: Readonly<Record<number, number>> = { 2: ACCOUNT_BALANCE, 3: 5_000 };

/** A `DebitCard`. Its `accountNumber` is the number that the customer sees on it. */
export const newDebitCard = (customer: Customer, id: number, status: Status = 'ACTIVE'): Json => ({
  ...{ id, type: 'DEBIT', nameOnCard: printedName(customer), expiryDate: expiryIn(3), ...inStatus(status) },
  accountNumber: masked(id === 1 ? customer.debitCard : `588888000000${7000 + id * 101}`),
  posTransactionLimit: amount(POS_LIMITS[id] ?? 20_000),
  ...{ ecommerceLimit: amount(5000), ecommerceStatus: true, offlineLimitsFlag: id === 2, locked: false },
});

/**
 * Ids follow the position, from 1 to 6: three active cards, then 4 lost, 5 stolen and 6 closed.
 * `POS_LIMITS` and the special card number for id 1 depend on this order.
 */
export const debitCards = perCustomer((customer): Json[] =>
  has(customer, 'no cards') || customer.accounts === 'none'
    ? []
    : (['ACTIVE', 'ACTIVE', 'ACTIVE', 'LOST', 'STOLEN', 'CLOSED'] as const).map((status, i) => newDebitCard(customer, i + 1, status)),
);

/**
 * `Number` lets the text "3" from a path match the id 3. A missing id becomes NaN, which equals
 * nothing, and is refused.
 */
export const debitCard = (call: Call, id: unknown): Json =>
  debitCards(call).find((card) => card.id === Number(id)) ??
  refuse(404, 'UNKNOWN_CARD', `${call.customer.userName} has no debit card ${id}`);

/**
 * Returns the record in the list itself, not a copy, because `confirm` writes the new status into
 * it.
 */
function stoppable(call: Call, { card, reason }: Json): Json {
  const own = debitCard(call, card?.id);
  if (own.status !== 'ACTIVE') decline(400, 'CARD', ['This card is not active.', 'هذه البطاقة غير نشطة.']);
  if (!reason) decline(400, 'REASON', ['Please choose a reason.', 'يرجى اختيار السبب.']);
  return own;
}

function replaceable(call: Call, { card }: Json): Json {
  const own = debitCard(call, card?.id);
  if (!['LOST', 'STOLEN'].includes(own.status))
    decline(400, 'CARD', ['Only a lost or stolen card can be re-issued.', 'يمكن إعادة إصدار البطاقة المفقودة أو المسروقة فقط.']);
  return own;
}

const REISSUE_FEE = amount(30);
/**
 * Computed anew for `create` and `confirm`, so the account is the one that is primary at that
 * moment.
 */
const reissueFee = (call: Call) => ({
  account: accounts(call).find(({ primary }) => primary),
  amount: amount(REISSUE_FEE.value + vatOn(REISSUE_FEE).value),
});

export default domain(
  lookups({
    '/private/v1/cards/debit/stops/reasons': [
      ['LOST', ...STATUSES.LOST],
      ['STOLEN', ...STATUSES.STOLEN],
    ],
  }),
  {
    'GET /private/v1/cards/debit': debitCards,
    'GET /private/v1/cards/debit/has_cards': (call) => debitCards(call).length > 0,
  },
  transactions('/private/v1/cards/debit/stops', {
    calls: true,
    // The copy keeps the card as it was at this step, apart from later changes to the record in
    // the list.
    create: (call, record) => ({ card: { ...stoppable(call, record) } }),
    confirm: (call, record) => ({ card: { ...Object.assign(stoppable(call, record), inStatus(record['reason'])) } }),
    receipt: ({ card }) => ['Debit card stopped', { Card: card.accountNumber, Reason: card.statusDesc }],
  }),
  transactions('/private/v1/cards/debit/reissues', {
    calls: true,
    create: (call, record) => ({
      card: { ...replaceable(call, record) },
      ...{ fee: cost(call, reissueFee(call)), feeWithoutVAT: REISSUE_FEE, vat: vatOn(REISSUE_FEE) },
    }),
    confirm(call, record) {
      const old = replaceable(call, record);
      const transactionDescription = text('Debit card re-issue fee', 'رسوم إعادة إصدار بطاقة الصراف');
      // Payment comes first: if it throws, the old card keeps its status and no new one is added.
      pay(call, reissueFee(call), { journalId: record['journalId'], transactionDescription });
      // `replaceable` accepts only LOST and STOLEN, so a closed card can't be re-issued a second
      // time.
      Object.assign(old, inStatus('CLOSED'));
      // With six cards the new id is 7, and its number before masking ends in 7000 + 7 * 101 =
      // 7707.
      const card = newDebitCard(call.customer, debitCards(call).length + 1);
      debitCards(call).push(card);
      return { card: { ...card }, correlationId: record['journalId'] };
    },
    receipt: ({ card, fee }) => ['Debit card re-issued', { Card: card.accountNumber, Fee: fee }],
  }),
);
