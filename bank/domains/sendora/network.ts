// Where remittances can go: countries, their ways of delivery, and who pays out there.
import { text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import type { Entry } from '../../routes/lists.ts';

/**
 * The keys are the delivery types as they stand in `payers` of a country and in a beneficiary's
 * `deliveryType`. Each value is English first, then Arabic. A type missing here would leave a
 * beneficiary's `deliveryTypeDescription` undefined.
 */
export const DELIVERY_TYPES: Readonly<Record<string, Words>> = {
  DDEPOSIT: ['Bank deposit', 'إيداع بنكي'],
  XMDDEPOSIT: ['Express bank deposit', 'إيداع بنكي سريع'],
  PICKUP: ['Cash pick-up', 'استلام نقدي'],
  XMPICKUP: ['Express cash pick-up', 'استلام نقدي سريع'],
  COURIER: ['Courier', 'مندوب توصيل'],
  DIRCOUR: ['Direct courier', 'توصيل مباشر'],
  'MONEYGRAM PICKUP': ['MoneyGram pick-up', 'استلام عبر موني جرام'],
  'MONEYGRAM DDEPOSIT': ['MoneyGram deposit', 'إيداع عبر موني جرام'],
  'MONEYGRAM COURIER': ['MoneyGram courier', 'توصيل عبر موني جرام'],
};
/**
 * Goes by the prefix alone, so a new MoneyGram type must start with it to get the MoneyGram fee
 * and accept promotion codes in `quote`.
 */
export const isMoneygram = (type: string) => type.startsWith('MONEYGRAM');
/**
 * True for the MoneyGram deposit and courier, false for its pick-up, where the payer is a counter
 * in a city. For a dynamic type `completed` reads no branch from `deliveryDetail2` and doesn't
 * widen the search to other couriers.
 */
export const isDynamic = (type: string) => isMoneygram(type) && type !== 'MONEYGRAM PICKUP';

/** A branch of a bank, or a location of an agent. */
export interface Office {
  /**
   * Compared strictly with a beneficiary's `deliveryDetail2`, so it stays a string. It needs to be
   * unique only within its payer, as just that payer's offices are searched.
   */
  readonly key: string;
  /**
   * English, then Arabic. The address and the city below have one language only.
   */
  readonly name: Words;
  readonly address: string;
  readonly city: string;
  /** Where it pays out fewer than its bank or agent. */
  readonly currencies?: readonly string[];
}

/** A bank, an agent or a courier. A courier's key is its id and that of its branch. */
export interface Payer {
  /**
   * Looked up within one country and delivery type. `payerOf` compares only what comes before the
   * first hyphen: '41-1' is found as '41', so a key that isn't a courier's must have no hyphen.
   */
  readonly key: string;
  readonly name: Words;
  /**
   * Currency codes, such as 'EGP'. A beneficiary's `deliveryCurrencyCode` must be among them,
   * unless the chosen office has a list of its own, which then replaces this one.
   */
  readonly currencies: readonly string[];
  /**
   * Choosing a branch stays optional where there are offices. A payer without offices refuses any
   * branch that is named.
   */
  readonly offices?: readonly Office[];
  /** The rules of a beneficiary's fields, as they are answered. Without any the answer is an empty list. */
  readonly config?: Json;
  /** Of a MoneyGram pick-up. */
  readonly city?: string;
  /** What MoneyGram asks about a beneficiary. */
  readonly dynamic?: readonly Json[];
}

/**
 * One destination. Its three-letter code is not repeated inside, being the key in `NETWORK`.
 */
export interface Country {
  readonly name: Words;
  /**
   * Also describes a beneficiary's own nationality, which is looked up by country code. A
   * nationality outside `NETWORK` therefore gets no description.
   */
  readonly nationality: Words;
  /**
   * Each entry is a code, then the English and the Arabic name.
   */
  readonly states?: readonly Entry[];
  /**
   * English and Arabic name, then the code of a state where the country has states: Dearborn has
   * 'MI', which is Michigan in `states`.
   */
  readonly cities?: readonly (readonly [...Words, state?: string])[];
  /**
   * Keyed by delivery type. A type without a key here is not offered in this country, and
   * `completed` refuses it.
   */
  readonly payers: Readonly<Record<string, readonly Payer[]>>;
  /** By delivery type, for MoneyGram, which is asked before there is an agent. */
  readonly configs?: Readonly<Record<string, Json>>;
}

/**
 * One object shared by many rules below. Spreading copies only the reference to it, so changing it
 * in place would change all of them.
 */
const required = { required: true };
/**
 * The empty rule lists `middleName` as a field without requiring it.
 */
const names = { firstName: required, middleName: {}, lastName: required };
/**
 * For payers that need to reach the person, such as couriers. These are rules to be answered, and
 * `completed` itself insists on only the two names among them.
 */
const contact = { ...names, phone: { required: true, minLength: 8, maxLength: 15 }, address1: required, city: required };

/**
 * Builds one question about a beneficiary. `addBeneficiaryTag` is the property of the beneficiary
 * that holds the answer, and `completed` looks there for it. `more` is spread last and so replaces
 * defaults: the tax number sets `fieldMinLength` to 6 and keeps the maximum of 30.
 */
const typed = (fieldName: string, addBeneficiaryTag: string, label: Words, more: Json = {}) => ({
  ...{ fieldName, addBeneficiaryTag, fieldLabel: text(...label) },
  ...{ dataType: 'string', enumerated: false, fieldMinLength: 0, fieldMaxLength: 30 },
  ...more,
});
/** A beneficiary stores the label of the chosen value, so these read the same in both languages. */
const listed = (fieldName: string, tag: string, label: Words, values: Readonly<Record<string, string>>) =>
  typed(fieldName, tag, label, { enumerated: true, enumeratedValues: Object.entries(values).map(([value, label]) => ({ value, label })) });

/**
 * Left out, `currencies` is undefined and the bank's own list applies. Branch '11' of bank '101'
 * thus pays EGP and USD, while branch '12' with its ['EGP'] refuses USD.
 */
const office = (key: string, name: Words, address: string, city: string, currencies?: string[]): Office => ({
  ...{ key, name, address, city, currencies },
});
/** Its key is its name: a beneficiary keeps nothing else of it. */
const counter = (name: Words, city: string, currencies: string[]): Payer => ({ key: name[0], name, city, currencies });

/**
 * Keyed by country code, then by delivery type. The ids of COURIER and DIRCOUR must differ within
 * a country, because `completed` searches both types for either. A `config` is either an object or
 * JSON text, so code that reads one can't assume its form. The `city` of a counter has to be
 * spelled like the English name in `cities` where the country lists them.
 */
export const NETWORK: Readonly<Record<string, Country>> = {
  EGY: {
    name: ['Egypt', 'مصر'],
    nationality: ['Egyptian', 'مصري'],
    cities: [
      ['Cairo', 'القاهرة'],
      ['Alexandria', 'الإسكندرية'],
    ],
    payers: {
      DDEPOSIT: [
        {
          ...{ key: '101', name: ['Papyrus Bank', 'بنك البردي'], currencies: ['EGP', 'USD'] },
          offices: [
            office('11', ['Garden City', 'جاردن سيتي'], '14 Nile Corniche', 'Cairo'),
            office('12', ['Raml Station', 'محطة الرمل'], '3 Saad Zaghloul Street', 'Alexandria', ['EGP']),
          ],
        },
        {
          ...{ key: '102', name: ['Lotus Savings Bank', 'بنك اللوتس للادخار'], currencies: ['EGP'] },
          config: JSON.stringify({ accountNumber: { required: true, maxLength: 10, frontZeros: true }, accountType: required, ...names }),
        },
      ],
      PICKUP: [
        {
          ...{ key: '201', name: ['Felucca Exchange', 'صرافة الفلوكة'], currencies: ['EGP', 'USD'] },
          offices: [
            office('21', ['Tahrir', 'التحرير'], '8 Tahrir Square', 'Cairo'),
            office('22', ['Dokki', 'الدقي'], '40 Dokki Street', 'Giza', ['EGP']),
          ],
          config: { branch: required, currency: required, ...names, address2: required },
        },
        { key: '202', name: ['Oasis Post', 'بريد الواحة'], currencies: ['EGP'], config: names },
      ],
      'MONEYGRAM PICKUP': [
        counter(['Citadel Exchange', 'صرافة القلعة'], 'Cairo', ['EGP', 'USD']),
        counter(['Pharos Exchange', 'صرافة المنارة'], 'Alexandria', ['EGP']),
      ],
    },
    configs: { 'MONEYGRAM PICKUP': names },
  },
  IND: {
    name: ['India', 'الهند'],
    nationality: ['Indian', 'هندي'],
    payers: {
      DDEPOSIT: [
        {
          ...{ key: '111', name: ['Banyan Bank', 'بنك البانيان'], currencies: ['INR'] },
          config: {
            accountNumber: { required: true, numberRegex: '[0-9]{11}|[0-9]{14}' },
            ...{ ...names, occupation: required, nationality: required, address2: required },
          },
        },
      ],
      XMDDEPOSIT: [
        {
          ...{ key: '112', name: ['Monsoon Bank', 'بنك المونسون'], currencies: ['INR'] },
          offices: [office('31', ['Marine Drive', 'مارين درايف'], '7 Marine Drive', 'Kochi')],
          config: { accountNumber: { required: true, onlyAlphaNumeric: true, minLength: 6 }, ...names },
        },
      ],
      'MONEYGRAM DDEPOSIT': [
        {
          ...{ key: '311', name: ['All banks by code', 'كل البنوك بالرمز'], currencies: ['INR'] },
          dynamic: [
            typed('BANKCODE', 'deliveryDetail6', ['IFSC', 'رمز IFSC'], { validationRegEx: '[A-Z]{4}0[A-Z0-9]{6}' }),
            listed('ACCOUNTTYPE', 'deliveryDetail4', ['Account type', 'نوع الحساب'], { '1': 'Savings', '2': 'Current' }),
          ],
        },
        {
          ...{ key: '312', name: ['Partner banks', 'البنوك الشريكة'], currencies: ['INR', 'USD'] },
          dynamic: [
            listed('BANKNAME', 'deliveryDetail8', ['Bank', 'البنك'], { BNY: 'Banyan Bank', MSN: 'Monsoon Bank' }),
            typed('TAXNUMBER', 'deliveryDetail9', ['Tax number', 'الرقم الضريبي'], { dataType: 'number', fieldMinLength: 6 }),
          ],
        },
      ],
    },
    configs: { 'MONEYGRAM DDEPOSIT': JSON.stringify({ currency: required, accountNumber: required, ...contact }) },
  },
  PHL: {
    name: ['Philippines', 'الفلبين'],
    nationality: ['Filipino', 'فلبيني'],
    payers: {
      XMPICKUP: [
        { key: '221', name: ['Sampaguita Cash', 'سامباغيتا كاش'], currencies: ['PHP', 'USD'], config: { currency: required, ...names } },
      ],
      COURIER: [{ key: '41-1', name: ['Island Couriers', 'بريد الجزر'], currencies: ['PHP'], config: contact }],
      DIRCOUR: [
        { key: '42-1', name: ['Door to Door Luzon', 'توصيل لوزون'], currencies: ['PHP'], config: contact },
        { key: '43-2', name: ['Door to Door Cebu', 'توصيل سيبو'], currencies: ['PHP'] },
      ],
      'MONEYGRAM COURIER': [
        {
          ...{ key: '321', name: ['Home delivery', 'التوصيل للمنزل'], currencies: ['PHP'] },
          dynamic: [
            listed('RECEIVERSTATEPROVINCE', 'state', ['Province', 'المحافظة'], { CEB: 'Cebu', ILO: 'Iloilo' }),
            typed('MOBILEPHONENUMBER', 'mobile', ['Mobile', 'الجوال'], { dataType: 'number', fieldMinLength: 10, fieldMaxLength: 11 }),
          ],
        },
      ],
    },
    configs: { 'MONEYGRAM COURIER': contact },
  },
  PAK: {
    name: ['Pakistan', 'باكستان'],
    nationality: ['Pakistani', 'باكستاني'],
    payers: {
      DDEPOSIT: [{ key: '131', name: ['Karakoram Bank', 'بنك قراقرم'], currencies: ['PKR'] }],
      COURIER: [{ key: '44-1', name: ['Indus Couriers', 'بريد السند'], currencies: ['PKR'], config: contact }],
    },
  },
  GBR: {
    name: ['United Kingdom', 'المملكة المتحدة'],
    nationality: ['British', 'بريطاني'],
    payers: {
      DDEPOSIT: [
        {
          key: '141',
          name: ['Northgate Bank', 'بنك نورثغيت'],
          currencies: ['GBP'],
          config: { iban: { required: true, minLength: 20, maxLength: 20 }, ...names },
        },
      ],
    },
  },
  USA: {
    name: ['United States', 'الولايات المتحدة'],
    nationality: ['American', 'أمريكي'],
    states: [
      ['MI', 'Michigan', 'ميشيغان'],
      ['TX', 'Texas', 'تكساس'],
    ],
    cities: [
      ['Dearborn', 'ديربورن', 'MI'],
      ['Houston', 'هيوستن', 'TX'],
    ],
    payers: {
      'MONEYGRAM PICKUP': [
        counter(['Lakeside Market', 'سوق البحيرة'], 'Dearborn', ['USD']),
        counter(['Bayou Pharmacy', 'صيدلية بايو'], 'Houston', ['USD']),
      ],
    },
    configs: { 'MONEYGRAM PICKUP': names },
  },
};

/**
 * Has a name for every currency code used in `NETWORK`; a payer with a new currency needs an entry
 * here too.
 */
export const CURRENCIES: Readonly<Record<string, Words>> = {
  EGP: ['Egyptian pound', 'جنيه مصري'],
  GBP: ['Pound sterling', 'جنيه إسترليني'],
  INR: ['Indian rupee', 'روبية هندية'],
  PHP: ['Philippine peso', 'بيزو فلبيني'],
  PKR: ['Pakistani rupee', 'روبية باكستانية'],
  USD: ['US dollar', 'دولار أمريكي'],
};

/**
 * Null or an unknown code ends in an empty list instead of an error: 'GBR' with 'PICKUP' gives
 * none, as that country has only DDEPOSIT. `payerOf` builds on this and then finds undefined.
 */
export const payersOf = (country: string | null, type: string | null): readonly Payer[] => NETWORK[country ?? '']?.payers[type ?? ''] ?? [];

/** A courier is found by its id alone. */
export const payerOf = (country: string | null, type: string | null, id: string | null | undefined): Payer | undefined =>
  payersOf(country, type).find(({ key }) => key.split('-')[0] === id);
