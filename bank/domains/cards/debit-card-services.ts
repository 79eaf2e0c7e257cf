// A debit card's point-of-sale limit and linked accounts, and the order of a new card.
import { decline, refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { stamp } from '../../values/dates.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account, accounts } from '../accounts/accounts.ts';
import { ACCOUNT_BALANCE, debitCard, debitCards, newDebitCard } from './debit-cards.ts';

/**
 * The choices that the limits route offers. `changeLimit` accepts these and also
 * `ACCOUNT_BALANCE`, which is not in the list that goes out.
 */
const LIMITS = [5_000, 20_000, 60_000, 100_000, 200_000];

/** By card, the ids of the accounts that the customer has linked. */
const links = perCustomer(() => new Map<number, readonly string[]>());

/**
 * A card without an entry in `links` counts as linked to the account with the card's own id, so
 * card 2 starts with account 2. The primary account shows as linked whatever the entry says.
 * Inactive and hidden accounts are left out, which also keeps them from being chosen in
 * `linkAccounts`.
 */
function linkedAccounts(call: Call, card: Json): Json[] {
  const linked = links(call).get(card.id) ?? [String(card.id)];
  return accounts(call)
    .filter(({ status, hidden }) => status === 'ACTIVE' && !hidden)
    .map(({ id, number, nickName, primary }) => ({
      ...{ id: String(id), accountNumber: number, shortName: nickName, primary },
      linked: primary || linked.includes(String(id)),
    }));
}

function activeCard(call: Call, id: unknown): Json {
  const card = debitCard(call, id);
  return card.status === 'ACTIVE' ? card : decline(400, 'CARD', ['This card is not active.', 'هذه البطاقة غير نشطة.']);
}

export default domain(
  {
    'GET /private/v1/cards/debit/limits': () => LIMITS.map((limit) => amount(limit)),
    'POST /private/v1/cards/debit/changeLimit': (call) => {
      const value = call.body.newLimit?.value;
      // `includes` compares strictly, so the number 5000 passes and the text "5000" is refused.
      if (![...LIMITS, ACCOUNT_BALANCE].includes(value)) refuse(400, 'WRONG_LIMIT', `${value} is no limit to choose`);
      // `Object.assign` changes the record in the customer's list and returns that same record, so
      // later reads show the new limit.
      return Object.assign(activeCard(call, call.body.debitCard?.id), { posTransactionLimit: amount(value) });
    },
    'GET /private/v1/cards/debit/{{id}}/linkedAccounts': (call) => linkedAccounts(call, debitCard(call, call.params['id'])),
    'POST /private/v1/cards/debit/linkAccounts': (call) => {
      const card = activeCard(call, call.body.cardIndex);
      const ids: string[] = call.body.accountIdsToLink ?? [];
      const offered = linkedAccounts(call, card);
      // Both checks run before anything is stored, so a refused request leaves the old links in
      // place.
      if (ids.some((id) => !offered.some((one) => one.id === id))) refuse(400, 'UNKNOWN_ACCOUNT', `not all of ${ids.join()} can be linked`);
      if (offered.some(({ id, primary }) => primary && !ids.includes(id))) refuse(400, 'PRIMARY', 'the primary account stays linked');
      // The new list replaces the old one whole: an account that the request omits is no longer
      // linked.
      links(call).set(card.id, ids);
      return linkedAccounts(call, card);
    },
  },
  transactions('/private/v1/cards/debit/new', {
    calls: true,
    create(call, { accountId }) {
      const { status, currency, iban } = account(call, accountId);
      if (status !== 'ACTIVE' || currency.currency !== 'SAR')
        decline(400, 'ACCOUNT', ['A card needs an active account in riyals.', 'تتطلب البطاقة حساباً نشطاً بالريال.']);
      return { accountIban: iban, issuanceDate: stamp() };
    },
    confirm(call, { accountId }) {
      // The id is the count plus one, so a list of six gives 7. This stays unique as long as cards
      // are added and not removed.
      const card = newDebitCard(call.customer, debitCards(call).length + 1);
      debitCards(call).push(card);
      // Without this entry the card would fall back to the account that shares its id.
      links(call).set(card.id, [accountId]);
      // An expiry that begins 2030-05 is shown as 05/2030.
      const [year, month] = card.expiryDate.split('-');
      return { cardId: String(card.id), printedCustomerName: card.nameOnCard, expiryDate: `${month}/${year}`, time: stamp().slice(11) };
    },
    receipt: ({ accountIban, printedCustomerName, expiryDate }) => [
      'Debit card issued',
      { Account: accountIban, 'Name on card': printedCustomerName, 'Expiry date': expiryDate },
    ],
  }),
);
