// The aliases under which others reach the customer's own accounts.
import { decline, refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { type Customer, has, mailAddress } from '../../customers.ts';
import { daysAgo, stamp } from '../../values/dates.ts';
import { lookups } from '../../routes/lists.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { accounts } from '../accounts/accounts.ts';
import { isPayeeAlias } from './instant.ts';

/**
 * Entries are replaced, not changed. `aliasId` identifies an alias across all accounts of the
 * customer, and `accountId` says which account it leads to.
 */
interface Alias {
  readonly accountId: number;
  readonly aliasId: number;
  readonly aliasType: string;
  readonly aliasValue: string;
  readonly creationDate: string;
}

/**
 * The phone number loses its first digit in favour of the country code: 0500000000 becomes
 * 966500000000.
 */
const customerData = (customer: Customer) => ({
  ...{ firstName: customer.firstName, fullNameEng: customer.fullName.en, fullNameAra: customer.fullName.ar },
  ...{ idNumber: customer.nationalId, mobile: `966${customer.phone.slice(1)}`, email: mailAddress(customer) },
});

/** At the start the first account has one alias of each kind. */
const registry = perCustomer((customer) => {
  // Renamed to the alias types, because the names become the `aliasType` of each entry below.
  // Their order gives the ids 1, 2 and 3.
  const { idNumber: NATID, mobile: MOBILE, email: EMAIL } = customerData(customer);
  const first = has(customer, 'no aliases') ? [] : Object.entries({ NATID, MOBILE, EMAIL });
  return {
    lastId: first.length,
    aliases: first.map(([aliasType, aliasValue], i): Alias => ({
      accountId: 1,
      aliasId: i + 1,
      aliasType,
      aliasValue,
      creationDate: daysAgo(200),
    })),
  };
});

const riyalAccounts = (call: Call) => accounts(call).filter(({ currency, hidden }) => currency.currency === 'SAR' && !hidden);

/**
 * Groups the aliases by account and leaves out accounts that have none.
 */
const registeredAccounts = (call: Call) =>
  accounts(call).flatMap(({ id, iban, nickName: shortName }) => {
    // `index` is the position among all of the customer's aliases, not within the account. If they
    // belong to accounts 1, 2 and 1, the first account shows 0 and 2.
    const proxyAccountAliases = registry(call).aliases.flatMap(({ accountId, ...alias }, index) =>
      accountId === id ? { ...alias, index, iban, shortName, currency: 'SAR', status: 'ACTIVE' } : [],
    );
    return proxyAccountAliases.length ? { proxyAccountAliases } : [];
  });

/** All of the customer's aliases as a transaction would leave them. Declines one that is taken. */
function changed(call: Call, { iban, proxyAlias }: Json): Alias[] {
  // Works on a new list and leaves the registry alone, so `create` can use it purely as a check.
  const { aliases, lastId } = registry(call);
  const accountId: number =
    riyalAccounts(call).find((one) => one.iban === iban)?.id ?? refuse(404, 'UNKNOWN_ACCOUNT', `no riyal account ${iban}`);
  const asked: Json[] = proxyAlias ?? [];
  // Changes and withdrawals name an alias that exists; only `REG` brings a new one.
  const stored = asked.filter(({ action }) => action !== 'REG').map(({ aliasId }) => aliasId);
  // The alias must belong to the account of this IBAN, so one of another account is refused even
  // if it is the customer's own.
  if (!asked.length || stored.some((id) => !aliases.some((one) => one.aliasId === id && one.accountId === accountId)))
    refuse(400, 'WRONG_ALIASES', 'no alias at all, or one that this account does not have');
  // Changed aliases are taken out as well, so that one doesn't clash with its own old value. They
  // are added again below.
  const left = aliases.filter(({ aliasId }) => !stored.includes(aliasId));
  for (const [i, { action, aliasId, aliasType, aliasValue }] of asked.entries()) {
    if (action === 'DES') continue;
    // `left` grows with each round, so the same value twice in one request is declined too.
    if (isPayeeAlias(aliasValue) || left.some((one) => one.aliasValue.toLowerCase() === aliasValue.toLowerCase()))
      decline(400, 'ALIAS_TAKEN', [`${aliasValue} is registered already.`, `المعرّف ${aliasValue} مسجل مسبقاً.`]);
    // A change keeps its id. A new alias counts on from `lastId` by its place in the request: with
    // `lastId` 3, a `REG` that follows one `DES` gets 3 + 1 + 1 = 5.
    left.push({ accountId, aliasId: action === 'MOD' ? aliasId : lastId + 1 + i, aliasType, aliasValue, creationDate: stamp() });
  }
  // Puts changed aliases back in their old place. The sort is in place, but on the copy that
  // `filter` made.
  return left.sort((a, b) => a.aliasId - b.aliasId);
}

const TITLES: Readonly<Record<string, string>> = {
  register: 'Aliases registered',
  modify: 'Aliases changed',
  deactivate: 'Aliases deactivated',
};
const ACTIONS: Readonly<Record<string, string>> = { REG: 'Registered', MOD: 'Changed to', DES: 'Withdrawn' };
const reasons = [
  ['1', 'I am closing this account', 'سأغلق هذا الحساب'],
  ['2', 'I use another account', 'أستخدم حساباً آخر'],
  ['3', 'I no longer need the service', 'لم أعد بحاجة إلى الخدمة'],
  ['4', 'Another reason', 'سبب آخر'],
] as const;

export default domain(
  lookups({ '/private/v1/ips/proxy/desactivation/reasons': reasons }),
  {
    'GET /private/v1/ips/proxy/inquiry/accounts': registeredAccounts,
    'GET /private/v1/ips/proxy/inquiry/customer/data': ({ customer }) => customerData(customer),
    'GET /private/v1/ips/proxy/inquiry/sar/accounts': riyalAccounts,
  },
  transactions('/private/v1/ips/proxy/manage', {
    // Only the refusals matter here; the result is dropped and worked out anew at confirmation.
    create: (call, record) => void changed(call, record),
    confirm(call, record) {
      const known = registry(call);
      known.aliases = changed(call, record);
      // Must follow `changed`, which numbers from the old value. It adds the whole length of the
      // request, withdrawals included, so ids may be skipped but none is given twice.
      known.lastId += record['proxyAlias'].length;
    },
    // A withdrawal may come without a value, in which case the type is shown. A description that
    // the customer gave goes before the listed reason.
    receipt: ({ shortName, iban, proxyAlias, description, reasonOtpOut }, { params }) => [
      TITLES[params['path']] ?? 'Aliases',
      [
        ['Account', [shortName, iban]],
        ...proxyAlias.map(({ action, aliasType, aliasValue }: Json) => [ACTIONS[action], aliasValue || aliasType]),
        ['Reason', description || reasons.find(([key]) => key === reasonOtpOut)?.[1]],
      ],
    ],
  }),
);
