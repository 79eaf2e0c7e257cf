import { decline, englishOf, refuse, text, type Words } from '../../answers.ts';
import type { Json } from '../../contract.ts';
import { banks, currency, grouped, iban } from '../../money.ts';
import { domain, perCustomer, type Call } from '../../routes.ts';
import { transactions } from '../../transactions.ts';
import { asCommon, forget, remittee, remittees } from '../sendora/people.ts';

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
  INTERNATIONAL: [
    [typed('Emma Brown'), typed('Emma'), 'GBP'],
    [typed('Lukas Weber'), typed('Lukas'), 'EUR'],
    [typed('Ananya Iyer'), typed('Ananya'), 'INR'],
    [typed('Jose Santos'), typed('Jose'), 'PHP'],
  ],
};

function describe(status: string): Json {
  return { status, statusDescription: status === 'ACTIVE' ? text('Active', 'نشط') : text('Waiting for activation', 'بانتظار التفعيل') };
}

/** All that a list shows of a beneficiary; what is known better is laid over it. */
function beneficiary(id: number, type: string, [name, nickName, code = 'SAR', { inactive, purpose } = {}]: Row, number: string): Json {
  const bank = type === 'BANK' ? '99' : String(91 + (id % 3));
  const abroad = type === 'INTERNATIONAL';
  const account = { number, iban: iban(number, bank), formatedIban: grouped(iban(number, bank)), currency: currency(code) };
  return {
    ...{ id, beneficiaryId: purpose === null ? `none-${id}` : String(id), type, name: text(...name), currency: currency(code), account },
    nickName: text(...nickName),
    iban: account.iban,
    bankName: abroad ? 'Northgate Bank' : text(...banks[bank]),
    ...(abroad && { bankCountry: 'GB', beneficiaryCountry: 'GB', swiftbic: 'NGTBGB2L' }),
    ...describe(inactive ? 'INACTIVE' : 'ACTIVE'),
  };
}

export const beneficiaries = perCustomer((): Json[] =>
  Object.entries(people).flatMap(([type, list], group) =>
    list.map((row, i) => beneficiary(group * 100 + i + 1, type, row, String(20_000_000_000_000 + group * 1e6 + i * 7919))),
  ),
);
const known = (call: Call, id: number): Json =>
  beneficiaries(call).find((one) => one.id === id) ?? refuse(404, 'UNKNOWN_BENEFICIARY', `no beneficiary ${id}`);

const types: Readonly<Record<string, string>> = { KVB: 'BANK', LOCAL: 'LOCAL', INTL: 'INTERNATIONAL' };

/** Whose account a number is: anybody's, but always the same person's. */
const holder = (number: string): Words => people['BANK'][Number(number.slice(-3)) % people['BANK'].length][0];

function add(call: Call, { newBeneficiary, beneficiaryType }: Json): Json {
  const type = types[beneficiaryType] ?? refuse(400, 'WRONG_TYPE', `a beneficiary can't be added as ${beneficiaryType}`);
  const typed = String(newBeneficiary.account?.number ?? newBeneficiary.iban ?? '').replaceAll(' ', '');
  const number = typed.startsWith('SA') ? typed.slice(-14) : typed;
  if (type !== 'INTERNATIONAL' && !/^\d{10,15}$/.test(number))
    decline(400, 'UNKNOWN_ACCOUNT', ['There is no account with this number.', 'لا يوجد حساب بهذا الرقم.']);
  if (beneficiaries(call).some((one) => one.type === type && one.account.number === number))
    decline(400, 'KNOWN_BENEFICIARY', ['This beneficiary is in your list already.', 'هذا المستفيد موجود في قائمتك.']);
  const id = Math.max(...beneficiaries(call).map((one) => one.id)) + 1;
  const given = Object.fromEntries(Object.entries(newBeneficiary).filter(([, value]) => value !== null));
  const name = type === 'BANK' ? holder(number) : ([newBeneficiary.name, newBeneficiary.name] as const);
  const full = beneficiary(
    id,
    type,
    [name, name, newBeneficiary.currency?.currency ?? 'SAR', { inactive: true }],
    number.padStart(14, '0'),
  );
  const account = { ...full.account, number };
  return { referenceResult: String(id), newBeneficiary: { ...full, ...given, name: full.name, account } };
}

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
      { Name: newBeneficiary.name, Account: newBeneficiary.account.number, Activation: referenceResult },
    ],
  }),
  transactions('/private/v1/beneficiaries/delete', {
    state: 'READY',
    create: (call, { indexBeneficiaries, beneficiaryType }) =>
      void indexBeneficiaries.forEach((id: number) => (beneficiaryType === 'SENDORA' ? remittee : known)(call, id)),
    confirm(call, { indexBeneficiaries, beneficiaryType }) {
      if (beneficiaryType === 'SENDORA') return void indexBeneficiaries.forEach((id: number) => forget(call, id));
      const left = beneficiaries(call).filter(({ id }) => !indexBeneficiaries.includes(id));
      beneficiaries(call).splice(0, Infinity, ...left);
    },
  }),
);
