import { decline, englishOf, refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { guide } from '../../documents/guide.ts';
import { banks, currency, grouped, iban } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions, usualState } from '../../routes/transactions.ts';
import { asCommon, forget, remittee, remittees } from '../sendora/people.ts';
import { banksOfIban, banksOfSwift, compact, countries, countryOf, foreignBanks, foreignIban, type ForeignBank } from './abroad.ts';

type Row = [name: Words, nickName: Words, code?: string, more?: { inactive?: true; purpose?: null }];
/** What the customer typed stays as it is in both languages. */
const typed = (name: string): Words => [name, name];
const ARABIC_ONLY = 'عبد الرحمن بن خالد العتيبي';
englishOf.set(ARABIC_ONLY, 'Abdulrahman bin Khalid Alotaibi');

const people: Readonly<Record<string, readonly Row[]>> = {
  BANK: [
    [
      ['Rana Khalil', 'رنا خليل'],
      ['Rana', 'رنا'],
    ],
    [['Majid Hilal', 'ماجد هلال'], ['Uncle Majid', 'العم ماجد'], 'USD'],
    [['Salma Idris', 'سلمى إدريس'], ['Salma', 'سلمى'], 'SAR', { inactive: true }],
    [typed(ARABIC_ONLY), typed('أبو خالد')],
    [['Hana Sabri', 'هناء صبري'], ['Tutor', 'المعلمة'], 'SAR', { purpose: null }],
    [['Ziad Mourad', 'زياد مراد'], ['Ziad', 'زياد'], 'EUR'],
    [typed('Palm Grove Trading and Contracting'), ['Builders', 'المقاول']],
    [
      ['Dalia Fahmi', 'داليا فهمي'],
      ['My sister', 'أختي'],
    ],
    [['Waleed Qassem', 'وليد قاسم'], ['Neighbour', 'الجار'], 'SAR', { inactive: true }],
    [
      ['Nadia Rahman', 'نادية رحمن'],
      ['Mum', 'أمي'],
    ],
    [['Ibrahim Saleh', 'إبراهيم صالح'], ['Abu Saleh', 'أبو صالح'], 'KWD'],
    [
      ['Maha Jamil', 'مها جميل'],
      ['Maha', 'مها'],
    ],
  ],
  LOCAL: [
    [
      ['Bassam Noor', 'بسام نور'],
      ['Bassam', 'بسام'],
    ],
    [
      ['Reem Aldar', 'ريم الدار'],
      ['Reem', 'ريم'],
    ],
    [typed('Blue Door Property'), ['Landlord', 'المؤجر']],
    [['Fadi Karam', 'فادي كرم'], ['Fadi', 'فادي'], 'SAR', { inactive: true }],
  ],
};

const abroad: readonly [name: string, nickName: string, code: string, at: ForeignBank, number: string, inactive?: true][] = [
  ['Emma Brown', 'Emma', 'GBP', foreignBanks.london, '40517723'],
  ['Lukas Weber', 'Lukas', 'EUR', foreignBanks.cologne, '0532013987'],
  ['Ananya Iyer', 'Ananya', 'INR', foreignBanks.mumbai, '50100234567891'],
  ['Jose Santos', 'Jose', 'PHP', foreignBanks.manila, '004512378890'],
  ['Margaret Alexandra Featherstonehaugh', 'Margaret', 'USD', foreignBanks.denver, '7700125893', true],
  ['Hamdan Almazrouei', 'Hamdan', 'AED', foreignBanks.dubai, '0000123456789012'],
];

function describe(status: string): Json {
  return { status, statusDescription: status === 'ACTIVE' ? text('Active', 'نشط') : text('Waiting for activation', 'بانتظار التفعيل') };
}

/** Where the money goes: the bank's fields of a beneficiary, and an account number or an IBAN. */
interface Place {
  readonly bank: Json;
  readonly number: string;
  readonly iban?: string;
}

/** At another bank of the country the IBAN stands for the number. */
function atHome(number: string, bankId = '99'): Place {
  const full = iban(number, bankId);
  return { bank: { bankId, bankName: text(...banks[bankId]) }, number: bankId === '99' ? number : full, iban: full };
}

function atForeignBank(at: ForeignBank, number: string): Place {
  const country = countryOf(at);
  const bank = { bankName: at.institutionName, bankCity: at.city, swiftbic: at.bicCode, bankCountry: country, beneficiaryCountry: country };
  return { bank, number, iban: countries[country].hasIban ? number : undefined };
}

/** All that a list shows of a beneficiary. */
function beneficiary(id: number, type: string, [name, nickName, code = 'SAR', { inactive, purpose } = {}]: Row, place: Place): Json {
  const known = place.iban && { iban: place.iban, formatedIban: grouped(place.iban) };
  return {
    ...{ id, beneficiaryId: purpose === null ? `none-${id}` : String(id), type, name: text(...name), nickName: text(...nickName) },
    currency: currency(code),
    account: { number: place.number, currency: currency(code), ...known },
    ...(known && { iban: known.iban }),
    ...place.bank,
    ...describe(inactive ? 'INACTIVE' : 'ACTIVE'),
  };
}

const numberOf = (group: number, i: number) => String(20_000_000_000_000 + group * 1e6 + i * 7919);

const usual = (): Json[] => [
  ...people['BANK'].map((row, i) => beneficiary(1 + i, 'BANK', row, atHome(numberOf(0, i)))),
  ...people['LOCAL'].map((row, i) => beneficiary(101 + i, 'LOCAL', row, atHome(numberOf(1, i), ['93', '91', '92'][i % 3]))),
  ...abroad.map(([name, nickName, code, at, number, inactive], i) => {
    const place = atForeignBank(at, countries[countryOf(at)].hasIban ? foreignIban(at, number) : number);
    return beneficiary(201 + i, 'INTERNATIONAL', [typed(name), typed(nickName), code, { inactive }], place);
  }),
];
export const beneficiaries = perCustomer(({ accounts }) => (accounts === 'empty' ? [] : usual()));
const known = (call: Call, id: number): Json =>
  beneficiaries(call).find((one) => one.id === id) ?? refuse(404, 'UNKNOWN_BENEFICIARY', `no beneficiary ${id}`);

const unknownAccount = () => decline(400, 'UNKNOWN_ACCOUNT', ['There is no account with this number.', 'لا يوجد حساب بهذا الرقم.']);

function placeInBank({ newBeneficiary: { account } }: Json): Place {
  if (!/^\d{10,15}$/.test(account?.number)) unknownAccount();
  return { ...atHome(account.number.padStart(14, '0')), number: account.number };
}

function placeInCountry({ newBeneficiary: { account, localBank } }: Json): Place {
  const [, bankId = '', number = ''] = /^SA\d\d(\d\d)0000(\d{14})$/.exec(account?.number) ?? [];
  if (!banks[bankId] || bankId === '99' || iban(number, bankId) !== account.number) unknownAccount();
  if (localBank !== bankId) refuse(400, 'OTHER_BANK', `the IBAN is one of bank ${bankId}, not of ${localBank}`);
  return atHome(number, bankId);
}

function placeAbroad({ newBeneficiary, newBeneficiaryDetails: details }: Json): Place {
  const { swiftbic, bankName, account } = newBeneficiary;
  const at =
    banksOfSwift(compact(swiftbic)).find(({ institutionName }) => institutionName === bankName && institutionName === details.bankName) ??
    refuse(400, 'OTHER_BANK', `${swiftbic} is no code of ${bankName}`);
  if (countryOf(at) !== details.bankCountry)
    decline(400, 'OTHER_COUNTRY', ['This bank is not in the chosen country.', 'هذا البنك ليس في الدولة المختارة.']);
  const { hasIban, currencies } = countries[countryOf(at)];
  const code = newBeneficiary.currency?.currency;
  if (!currencies.includes(code)) refuse(400, 'WRONG_CURRENCY', `${code} isn't paid out in ${countryOf(at)}`);
  const number = compact(account?.number);
  if (hasIban ? !banksOfIban(number).includes(at) : !/^\d{6,15}$/.test(number)) unknownAccount();
  return atForeignBank(at, number);
}

/** By what a new one's transaction calls its kind. */
const kinds: Readonly<Record<string, readonly [type: string, placeOf: (record: Json) => Place]>> = {
  KVB: ['BANK', placeInBank],
  LOCAL: ['LOCAL', placeInCountry],
  INTL: ['INTERNATIONAL', placeAbroad],
};

/** Whose account a number is: anybody's, but always the same person's. */
const holder = (number: string): Words => people['BANK'][Number(number.slice(-3)) % people['BANK'].length][0];

function add(call: Call, record: Json): Json {
  const { newBeneficiary: given, beneficiaryType } = record;
  const [type, placeOf] = kinds[beneficiaryType] ?? refuse(400, 'WRONG_TYPE', `a beneficiary can't be added as ${beneficiaryType}`);
  const place = placeOf(record);
  if (beneficiaries(call).some((one) => one.type === type && one.account.number === place.number))
    decline(400, 'KNOWN_BENEFICIARY', ['This beneficiary is in your list already.', 'هذا المستفيد موجود في قائمتك.']);
  const id = Math.max(0, ...beneficiaries(call).map((one) => one.id)) + 1;
  const name = type === 'BANK' ? holder(place.number) : typed(given.name);
  const row: Row = [name, typed(given.nickName), given.currency?.currency ?? 'SAR', { inactive: true }];
  return { referenceResult: String(id), newBeneficiary: beneficiary(id, type, row, place) };
}

guide('New beneficiaries', [
  ['Account at this bank', '20000000004321'],
  ['IBAN of this bank', iban('20000000004321')],
  [`IBAN of ${banks['92'][0]}`, iban('32000000005678', '92')],
]);

export default domain(
  {
    'GET /private/v1/beneficiaries/{{type}}': (call) =>
      call.params['type'] === 'SENDORA'
        ? remittees(call).map(asCommon)
        : beneficiaries(call).filter(({ type }) => type === call.params['type']),
    'POST /private/v1/beneficiaries/activation_callback': (call) => {
      const chosen = known(call, call.body.beneficiaryIndex);
      console.log(`Calling ${call.customer.userName} to activate a beneficiary`);
      Object.assign(chosen, describe('ACTIVE'));
      return { ...call.body, mobileNumber: call.customer.maskedPhone, reloadCallTime: 30 };
    },
    'POST /private/v1/beneficiaries/update_nickname/updatePost': (call) => {
      known(call, call.body.beneficiaryIndex).nickName = call.body.newNickName;
      return { ...call.body, state: 'SUCCESS' };
    },
  },
  transactions('/private/v1/beneficiaries/add', {
    create: add,
    confirm: (call, { newBeneficiary }) => void beneficiaries(call).push(newBeneficiary),
    receipt: ({ newBeneficiary, referenceResult }) => [
      'New beneficiary',
      { Name: newBeneficiary.name, Account: newBeneficiary.account.number, Bank: newBeneficiary.bankName, Activation: referenceResult },
    ],
  }),
  transactions('/private/v1/beneficiaries/delete', {
    state: 'READY',
    create(call, { indexBeneficiaries, beneficiaryType }) {
      indexBeneficiaries.forEach((id: number) => (beneficiaryType === 'SENDORA' ? remittee : known)(call, id));
      return beneficiaryType === 'INTERNATIONAL' ? { state: usualState(call) } : {};
    },
    confirm(call, { indexBeneficiaries, beneficiaryType }) {
      if (beneficiaryType === 'SENDORA') return void indexBeneficiaries.forEach((id: number) => forget(call, id));
      const left = beneficiaries(call).filter(({ id }) => !indexBeneficiaries.includes(id));
      beneficiaries(call).splice(0, Infinity, ...left);
    },
  }),
);
