// Who can be paid instantly, and up to which sum.
import { decline, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { guide } from '../../documents/guide.ts';
import { lookups } from '../../routes/lists.ts';
import { banks, iban } from '../../values/money.ts';
import { domain, type Call } from '../../routes/routes.ts';
import { chooseLimit, limit } from '../accounts/limits.ts';

/** By what each of the other banks finds a payee. */
const TAKES: Readonly<Record<string, readonly ('IBANs' | 'aliases')[]>> = { '91': ['IBANs', 'aliases'], '92': ['IBANs'], '93': [] };

/**
 * A customer of another bank. `aliases` goes from alias type to value and may be empty, in which
 * case only the IBAN finds the payee.
 */
interface Payee {
  readonly name: Words;
  readonly bankId: string;
  readonly number: string;
  readonly aliases: Readonly<Record<string, string>>;
}
const payees: readonly Payee[] = [
  {
    ...{ name: ['Yasmin Otaibi', 'ياسمين العتيبي'], bankId: '91', number: '31000000004410' },
    aliases: { MOBILE: '966551234567', EMAIL: 'yasmin@mail.example', NATID: '1098765432' },
  },
  { name: ['Adel Zahrani', 'عادل الزهراني'], bankId: '91', number: '31000000007725', aliases: { MOBILE: '966559876543' } },
  { name: ['Samar Nabil', 'سمر نبيل'], bankId: '92', number: '32000000001187', aliases: {} },
];

// Built from the same tables that the checks use, so the guide can't differ from what the bank
// accepts.
guide('Instant payments', [
  ...Object.entries(TAKES).map(([id, ways]) => [banks[id][0], ways.length ? `takes ${ways.join(' and ')}` : 'takes no instant payments']),
  ...payees.map(({ name, bankId, number, aliases }) => [
    `${name[0]}, ${banks[bankId][0]}`,
    [iban(number, bankId), ...Object.values(aliases)],
  ]),
]);

/**
 * Looks through every bank and type of alias, because a value taken anywhere can't be registered
 * again.
 */
export const isPayeeAlias = (value: string) => payees.some(({ aliases }) => Object.values(aliases).includes(value));

/** A `LocalTransferTypeRest`. For a saved beneficiary `ipsEnabled` decides the rail; for others it says only that their bank takes part. */
export function availability(call: Call, bankId: string, value: number, isSaved: boolean) {
  // An unknown bank takes nothing, just like one with an empty list.
  const ways = TAKES[bankId] ?? [];
  const { effective, used } = limit(call, 'IPS');
  // A missing sum makes this false, as a comparison with undefined never holds. With 15,000 in
  // force and 14,000 used, 1,000 fits and 1,001 does not.
  const fits = value <= effective - used;
  return {
    ipsEnabled: ways.length > 0 && (fits || !isSaved),
    proxyEnabled: fits && ways.includes('IBANs'),
    sendoraEnabled: fits && ways.includes('aliases'),
  };
}

/**
 * The return type `never` tells the compiler that code after a call isn't reached.
 */
export const notInstantly = (): never =>
  decline(400, 'NOT_INSTANT', ['This transfer can not be made instantly.', 'لا يمكن تنفيذ هذا التحويل بشكل فوري.']);

/** The beneficiary of an instant transfer with name and IBAN, which for an alias only the bank knows. */
export function payeeOf(call: Call, { beneficiary, amount: sent }: Json): Json {
  // Without a beneficiary the bank is undefined, which ends in `notInstantly` before
  // `beneficiary.iban` is read.
  const { bankId, aliasType, aliasReference } = beneficiary ?? {};
  const open = availability(call, bankId, sent?.value, false);
  // An alias needs a bank that takes aliases, an IBAN one that takes IBANs. For bank 92 an IBAN
  // goes through and an alias is declined.
  if (!(aliasType ? open.sendoraEnabled : open.proxyEnabled)) notInstantly();
  if (!aliasType) {
    const typed = String(beneficiary.iban).toUpperCase().replaceAll(/\W/g, '');
    // Builds the IBAN anew from the last 14 characters and the chosen bank, and expects the same
    // result. Letters among them become 0, so `iban` gets digits only and the comparison then
    // fails.
    if (typed !== iban(typed.slice(-14).replace(/\D/g, '0'), bankId))
      decline(400, 'OTHER_BANK', ['This IBAN does not belong to the chosen bank.', 'رقم الآيبان لا يتبع البنك المختار.']);
    return { ...beneficiary, iban: typed };
  }
  // Bank, type and value must all match exactly; the right alias at the wrong bank finds nobody.
  const payee =
    payees.find((one) => one.bankId === bankId && one.aliases[aliasType] === aliasReference) ??
    decline(400, 'UNKNOWN_ALIAS', [
      'Nobody at this bank is registered with this identifier.',
      'لا يوجد عميل مسجل بهذا المعرّف لدى هذا البنك.',
    ]);
  // Name and IBAN come last, so they replace whatever the request claimed.
  return { ...beneficiary, name: text(...payee.name), iban: iban(payee.number, bankId) };
}

function maxLimit(call: Call) {
  const { most, effective } = limit(call, 'IPS');
  return { ipsGlobalMaxLimit: String(most), ipsUserSelectedLimit: String(effective) };
}

export default domain(lookups({ '/private/v1/beneficiaries/ips_banks': Object.keys(TAKES).map((id) => [id, ...banks[id]]) }), {
  'POST /private/v1/ipsTransfer/checkAvailability': (call) =>
    availability(call, call.body.bankId, call.body.amount?.value, !!call.body.beneficiary),
  'GET /private/v1/ipsTransfer/maxLimit': maxLimit,
  'PUT /private/v1/ipsTransfer/maxLimit/update': (call) => {
    const wanted = Number(call.body.ipsUserSelectedLimit);
    // Written as a negation so that NaN from a missing or unreadable number is declined. The
    // maximum itself is allowed.
    if (!(wanted > 0 && wanted <= limit(call, 'IPS').most)) decline(400, 'LIMIT', ['This limit is not allowed.', 'هذا الحد غير مسموح به.']);
    chooseLimit(call, 'IPS', wanted);
    return maxLimit(call);
  },
});
