// Countries and banks abroad, as the form for a new beneficiary looks them up.
import { refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { guide } from '../../documents/guide.ts';
import { isSaudi } from '../../values/ids.ts';
import { domain, type Call } from '../../routes/routes.ts';

/**
 * Needs an entry for each currency that `countries` lists, because the currency route spreads the
 * entry into `text` and would throw on a missing one.
 */
const currencyNames: Readonly<Record<string, Words>> = {
  AED: ['UAE dirham', 'درهم إماراتي'],
  EUR: ['Euro', 'يورو'],
  GBP: ['Pound sterling', 'جنيه إسترليني'],
  INR: ['Indian rupee', 'روبية هندية'],
  PHP: ['Philippine peso', 'بيزو فلبيني'],
  USD: ['US dollar', 'دولار أمريكي'],
};

/**
 * Keyed by the country letters inside a SWIFT code, so the country of each bank below must have an
 * entry. `hasIban` decides whether a beneficiary's number there is checked as an IBAN or as a
 * plain account number.
 */
export const countries: Readonly<Record<string, { name: Words; hasIban: boolean; currencies: readonly string[] }>> = {
  DE: { name: ['Germany', 'ألمانيا'], hasIban: true, currencies: ['EUR', 'USD'] },
  IN: { name: ['India', 'الهند'], hasIban: false, currencies: ['INR', 'USD'] },
  PH: { name: ['Philippines', 'الفلبين'], hasIban: false, currencies: ['PHP', 'USD'] },
  AE: { name: ['United Arab Emirates', 'الإمارات العربية المتحدة'], hasIban: true, currencies: ['AED', 'USD'] },
  GB: { name: ['United Kingdom', 'المملكة المتحدة'], hasIban: true, currencies: ['GBP', 'EUR', 'USD'] },
  US: { name: ['United States', 'الولايات المتحدة'], hasIban: false, currencies: ['USD'] },
};

export interface ForeignBank {
  /**
   * Written in capitals without spaces, since look-ups put the query into that form before
   * comparing.
   */
  readonly bicCode: string;
  /**
   * Branches can share the first eight characters of a code, and then this name tells them apart
   * when a beneficiary is added.
   */
  readonly institutionName: string;
  readonly city: string;
  /** Its route code, which also follows the check digits of its IBANs. */
  readonly nationalId: string;
}
const bank = (bicCode: string, institutionName: string, city: string, nationalId: string) => ({
  bicCode,
  institutionName,
  city,
  nationalId,
});

/** The first eight characters of a SWIFT code find all branches. */
export const foreignBanks = {
  london: bank('NGTBGB2LXXX', 'Northgate Bank', 'London', 'NGTB601613'),
  cologne: bank('RHUFDE3KXXX', 'Rheinufer Bank', 'Cologne', '37099900'),
  dubai: bank('CRKPAEADXXX', 'Creek Pearl Bank', 'Dubai', '099'),
  mumbai: bank('LTSVINBBXXX', 'Lotus Valley Bank', 'Mumbai', 'LTSV0000001'),
  delhi: bank('LTSVINBBDEL', 'Lotus Valley Bank, Northern Region', 'New Delhi', 'LTSV0000214'),
  manila: bank('ISLBPHMMXXX', 'Island Bay Savings Bank', 'Manila', '019990017'),
  denver: bank('PRSTUS55XXX', 'Prairie Star Savings and Trust Company', 'Denver', '109999993'),
} satisfies Record<string, ForeignBank>;

/**
 * Characters five and six of a SWIFT code are the country: `NGTBGB2LXXX` gives `GB`.
 */
export const countryOf = ({ bicCode }: ForeignBank) => bicCode.slice(4, 6);
export const compact = (code: unknown) =>
  String(code ?? '')
    .replaceAll(' ', '')
    .toUpperCase();

/** With right check digits. */
export function foreignIban(at: ForeignBank, number: string): string {
  // The check digits are worked out with the country and `00` moved to the end and each letter
  // turned into a number, A as 10 up to Z as 35. London with 31926819 becomes
  // 2316291160161331926819161100, which is too long for a plain number to hold exactly, hence the
  // BigInt.
  const digits = `${at.nationalId}${number}${countryOf(at)}00`.replace(/[A-Z]/g, (letter) => String(parseInt(letter, 36)));
  // The remainder lies between 0 and 96, so the check digits run from 98 down to 2 and a single
  // digit needs its zero. In the London example the remainder is 20, 98 − 20 is 78, and the IBAN
  // is GB78NGTB60161331926819.
  return `${countryOf(at)}${String(98n - (BigInt(digits) % 97n)).padStart(2, '0')}${at.nationalId}${number}`;
}

const find = (fits: (one: ForeignBank) => boolean) => Object.values(foreignBanks).filter(fits);
/**
 * Fewer than eight characters find nothing. `LTSVINBB` finds Mumbai and New Delhi, while
 * `LTSVINBBDEL` finds New Delhi alone.
 */
export const banksOfSwift = (code: string) => find(({ bicCode }) => code.length >= 8 && bicCode.startsWith(code));
/**
 * Cuts the account number out of the IBAN, builds the bank's IBAN from it anew and compares the
 * two, so a wrong country, check digit or bank code all fail at once. The pattern has to come
 * first: other characters would make BigInt throw.
 */
export const banksOfIban = (iban: string) =>
  find((one) => /^[A-Z\d]+$/.test(iban) && iban === foreignIban(one, iban.slice(4 + one.nationalId.length)));

function matchingBanks({ query }: Call): ForeignBank[] {
  // An empty parameter is refused like a missing one. Spaces and small letters are allowed, as
  // `compact` evens them out.
  const given = (name: string) => compact(query.get(name) || refuse(400, 'MISSING_PARAMETER', `the look-up lacks ${name}`));
  const kind = given('popupateBankDataType');
  if (kind === 'IBAN') return banksOfIban(given('accountNumber'));
  if (kind === 'SWIFT') return banksOfSwift(given('swiftbic'));
  if (kind !== 'ROUTE') refuse(400, 'WRONG_TYPE', `banks aren't looked up by ${kind}`);
  const [route, country] = [given('bankRouteCode'), given('beneficiaryCountry')];
  // The route code must belong to the given country: 109999993 finds Denver with `US` and nothing
  // with `IN`.
  return find((one) => one.nationalId === route && countryOf(one) === country);
}

function remitter({ customer }: Call): Json {
  const saudiArabia = text('Saudi Arabia', 'المملكة العربية السعودية');
  // Decides both the nationality code and its name. Anybody who isn't Saudi is given as Indian, so
  // the `IN` entry of `countries` has to stay.
  const isCitizen = isSaudi(customer);
  return {
    RemitterName1: customer.fullName,
    RemitterCity: text('Riyadh', 'الرياض'),
    remitterHomePhone: `+966${customer.phone.slice(1)}`,
    remitterCountry: 'SA',
    remitterCountryDesc: saudiArabia,
    remitterNationality: isCitizen ? 'SA' : 'IN',
    remitterNationalityDesc: isCitizen ? saudiArabia : text(...countries['IN'].name),
  };
}

// Runs while the module loads, so it must stay below `foreignBanks`.
guide('New beneficiaries', [
  ['IBAN in the United Kingdom', foreignIban(foreignBanks.london, '31926819')],
  ['SWIFT code in India', 'LTSVINBB'],
  ['Route code in the United States', foreignBanks.denver.nationalId],
]);

export default domain({
  'GET /private/v1/beneficiaries/countries': () =>
    Object.entries(countries).map(([countryCode, { name, hasIban }]) => ({
      countryCode,
      countryName: text(...name),
      ibanCountry: hasIban,
    })),
  'GET /private/v1/beneficiaries/beneficiary_currencies/{{isoCountryCode}}': ({ params: { isoCountryCode } }) => {
    const { currencies } = countries[isoCountryCode] ?? refuse(404, 'UNKNOWN_COUNTRY', `no country ${isoCountryCode}`);
    return currencies.map((key) => ({ key, description: text(...currencyNames[key]) }));
  },
  'GET /private/v1/beneficiaries/matching_banks': matchingBanks,
  'GET /private/v1/beneficiaries/remitter_data': remitter,
});
