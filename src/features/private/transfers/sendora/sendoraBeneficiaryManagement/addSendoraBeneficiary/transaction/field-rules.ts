// Which of a beneficiary's fields are asked for, and how they are checked: by the bank's configuration, by default, by MoneyGram.
import { isDeposit, isMoneygram, isPickup, MONEYGRAM_DEPOSIT, MONEYGRAM_PICKUP } from '@domains/sendora/models/delivery-types';
import { type SendoraMGDynamicField } from '@domains/sendora/models/sendora-mg-dynamic-field';
import { type ZuiValidator, type ZuiValidatorFunction } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { atMost } from '@shared/fields/validators/app-validators';
import { key, secondAddressLabel, type ShortKey } from '../../beneficiary-texts';
import { type FieldName, isPersonal } from './form-models';

export const hasStates = (country: string | undefined) => ['USA', 'CAN', 'MEX'].includes(country ?? '');
const hasFourthName = (country: string) => ['EGY', 'MAR', 'YEM'].includes(country);

const { required, onlyNumbers, alphaNumeric, alphaNumericWithSpaces, noEmojis, email, phoneNumber, minLength, pattern } = ZuiValidators;

/** Refuses nothing: keyboards begin with small letters, and the codes of banks have capitals. */
const inCapitals: ZuiValidatorFunction = { name: 'inCapitals', validatorFn: () => null, rewrites: (text) => text.toUpperCase() };

const matching = (shape: RegExp, text: ShortKey): ZuiValidator => ({
  type: 'error',
  function: pattern(shape),
  customResourceKey: key(text),
});

const alphaOnlyRegexPattern = matching(/^[A-Za-z ]+$/, 'alpha_only');
const alphaOnlyWithDotHyphenRegexPattern = matching(/^[A-Za-z. -]+$/, 'alpha_only_with_dot_hyphen');
const alphaOnlyWithDotHyphenApostrophesRegexPattern = matching(/^[A-Za-z][A-Za-z.' -]+$/, 'alpha_only_with_dot_hyphen_apostrophes');
/** A letter first, no sign or blank twice in a row, and no blank at the end. */
const moneygramAddress = matching(/^(?!.*([#./',()" -])\1)(?!.* $)[A-Za-z][A-Za-z\d#./',()" -]*$/, 'address_mg_requirements_mismatch');

/** A pattern of the bank, which the whole value has to match. One that doesn't compile would let nothing pass. */
function bankPattern(source: string | undefined, text?: ShortKey): ZuiValidator[] {
  if (!source) return [];
  try {
    const shape = new RegExp(`^(?:${source})$`);
    return [text ? matching(shape, text) : pattern(shape)];
  } catch (error) {
    console.warn('A pattern for a beneficiary’s field is left out:', error);
    return [];
  }
}

const lengths = (most: number | undefined, least: number | undefined) => [
  ...(most ? [atMost(most)] : []),
  ...(least ? [minLength(least)] : []),
];

/** Names and addresses have blanks. */
const words: ZuiValidatorFunction = { ...alphaNumericWithSpaces, forbids: /[^a-z\d\s]/gi };

type Checks = Readonly<Partial<Record<FieldName, readonly ZuiValidator[]>>>;

const COMMON_ADDITIONS: Checks = {
  state: [alphaOnlyRegexPattern],
  remiterRelation: [alphaOnlyRegexPattern],
  placeOfBirth: [alphaOnlyRegexPattern],
  iban: [alphaNumeric, inCapitals],
  postalCode: [alphaNumeric],
  phone: [onlyNumbers],
  email: [email],
};
/** What each form checks on top of a configuration's own rules. */
const STANDARD_ADDITIONS: Checks = {
  ...COMMON_ADDITIONS,
  firstName: [alphaOnlyRegexPattern],
  middleName: [alphaOnlyWithDotHyphenRegexPattern],
  lastName: [alphaOnlyRegexPattern],
  fourthName: [alphaOnlyRegexPattern],
  cityTextField: [alphaOnlyRegexPattern],
};
const MONEYGRAM_ADDITIONS: Checks = {
  ...COMMON_ADDITIONS,
  cityTextField: [alphaOnlyWithDotHyphenApostrophesRegexPattern],
  address1: [moneygramAddress, minLength(5)],
  address2: [moneygramAddress, minLength(5)],
};

/** Where the second line of the address holds no address. */
const SECOND_LINE_CHECKS: Readonly<Partial<Record<ShortKey, readonly ZuiValidator[]>>> = {
  beneficiary_address_INDIA: [alphaNumeric, inCapitals],
  beneficiary_address_PICKUPEGY: [noEmojis],
};

export interface Situation {
  readonly country: string;
  readonly deliveryType: string;
  readonly isMoneygramForm: boolean;
}

export interface FieldSet {
  /** The fields that it shows. */
  readonly shown: Checks;
  /** The checks of the currency where the set doesn't show it, and it appears with its list. */
  readonly currency?: readonly ZuiValidator[];
  /** The account number is filled with leading zeros up to this length. */
  readonly zerosTo?: number;
}

interface ConfiguredRule {
  readonly required?: boolean;
  readonly maxLength?: number;
  readonly minLength?: number;
  readonly type?: string;
  readonly numberRegex?: string;
  readonly onlyAlphaNumeric?: boolean;
  readonly frontZeros?: boolean;
}

function defaultSet(situation: Situation): FieldSet {
  const { country, deliveryType: type, isMoneygramForm } = situation;
  const secondLine = SECOND_LINE_CHECKS[secondAddressLabel(situation)];
  const letters = [required, alphaOnlyRegexPattern];
  const name = isMoneygramForm ? [required] : letters;
  const hasAccount = isDeposit(type) || type === MONEYGRAM_DEPOSIT;
  const shown: Checks = {
    ...(hasAccount && { accountNumber: [required, onlyNumbers, atMost(32)], iban: [minLength(15), inCapitals] }),
    ...(!isMoneygram(type) && { currency: [required], cityTextField: letters, state: letters }),
    firstName: name,
    middleName: isMoneygramForm ? [required] : [required, alphaOnlyWithDotHyphenRegexPattern],
    lastName: name,
    ...(hasFourthName(country) && { fourthName: name }),
    email: [email],
    postalCode: [required, alphaNumeric],
    phone: [required, phoneNumber],
    placeOfBirth: letters,
    dateOfBirth: [required],
    occupation: [required],
    nationality: [required],
    address1: name,
    address2: secondLine ? [required, ...secondLine] : name,
    remiterRelation: letters,
  };
  return { shown, ...(!isMoneygramForm && { currency: [required] }) };
}

/** The field that a configuration's key is about, if the customer fills it in and the beneficiary keeps it. */
function fieldOf(configured: string, { country, deliveryType: type }: Situation): FieldName | undefined {
  // A MoneyGram pick-up sends the city, and in North America the state, that was chosen from a list: a typed one would be dropped.
  if (type === MONEYGRAM_PICKUP && (configured === 'city' || (configured === 'state' && hasStates(country)))) return undefined;
  if (configured === 'city') return 'cityTextField';
  if (configured === 'branch') return isDeposit(type) ? 'branch' : isPickup(type) ? 'location' : undefined;
  if (configured === 'location') return isPickup(type) ? 'location' : undefined;
  return configured === 'currency' || isPersonal(configured) ? configured : undefined;
}

function checksOf(name: FieldName, rule: ConfiguredRule, situation: Situation): readonly ZuiValidator[] {
  const additions: Checks = {
    ...(situation.isMoneygramForm ? MONEYGRAM_ADDITIONS : STANDARD_ADDITIONS),
    accountNumber: rule.onlyAlphaNumeric ? [alphaNumeric] : [onlyNumbers, atMost(32)],
  };
  const secondLine = name === 'address2' ? SECOND_LINE_CHECKS[secondAddressLabel(situation)] : undefined;
  return [
    ...(rule.required ? [required] : []),
    ...lengths(rule.maxLength, rule.minLength),
    ...(rule.type === 'number' ? [onlyNumbers] : rule.type === 'text' ? [words] : []),
    ...bankPattern(rule.numberRegex, 'invalid_account_number'),
    ...(secondLine ?? additions[name] ?? []),
  ];
}

/** An empty list, an empty text or nothing means the default fields; an empty object means none. */
export function fieldSetOf(configuration: unknown, situation: Situation): FieldSet {
  if (!configuration || Array.isArray(configuration)) return defaultSet(situation);
  const rules = Object.entries(configuration as Record<string, ConfiguredRule | null>).flatMap(([configured, rule]) => {
    const name = fieldOf(configured, situation);
    return name ? [{ name, rule: rule ?? {} }] : [];
  });
  return {
    shown: Object.fromEntries(rules.map(({ name, rule }) => [name, checksOf(name, rule, situation)])),
    zerosTo: rules.findLast(({ rule }) => rule.frontZeros)?.rule.maxLength,
  };
}

export function dynamicChecks({
  enumerated,
  dataType,
  fieldMaxLength,
  fieldMinLength,
  validationRegEx,
}: SendoraMGDynamicField): readonly ZuiValidator[] {
  return [
    required,
    ...lengths(fieldMaxLength, fieldMinLength),
    ...(dataType === 'number' ? [onlyNumbers] : dataType === 'string' && !enumerated ? [alphaNumeric] : []),
    ...bankPattern(validationRegEx),
  ];
}
