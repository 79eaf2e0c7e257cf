// The beneficiaries of remittances.
import { decline, refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { occupations } from '../common/employment-choices.ts';
import { currency } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { DELIVERY_TYPES, isDynamic, NETWORK, payerOf } from './network.ts';

/**
 * The starting beneficiaries are numbered upwards from here in the order of `rows`.
 */
const FIRST_ID = 7001;

/**
 * Returns `never`, because `decline` doesn't come back. That lets it stand after `??`, where the
 * value on the left then counts as present.
 */
const notOffered = (english: string, arabic: string): never =>
  decline(400, 'NOT_OFFERED', [`Please choose another ${english}.`, `يرجى تغيير ${arabic}.`]);
/**
 * Passes undefined through, so a look-up that finds nothing leaves a description undefined and
 * `text` is not called.
 */
const words = (given: Words | undefined) => given && text(...given);

/** Checks a beneficiary against the look-ups, and adds what the bank knows by itself. */
function completed(given: Json): Json {
  const { country: code, deliveryType: type, deliveryCurrencyCode } = given;
  // A missing country ends here as well, since no key matches undefined.
  const country = NETWORK[code] ?? notOffered('country', 'الدولة');
  // A counter is identified by its name in `deliveryDetail0`, other payers by their id in
  // `deliveryDetail1`.
  const isCounter = type === 'MONEYGRAM PICKUP';
  // The two courier types are searched together: in the Philippines, id '42' given as COURIER is
  // found under DIRCOUR. 'MONEYGRAM COURIER' matches the pattern too, and `isDynamic` keeps it to
  // its own payers.
  const types = /COUR/.test(type) && !isDynamic(type) ? ['COURIER', 'DIRCOUR'] : [type];
  const id = isCounter ? given.deliveryDetail0 : given.deliveryDetail1;
  // The type itself must exist in the country before any search. Otherwise DIRCOUR with id '44'
  // would pass in Pakistan, which has that courier under COURIER only.
  const payer =
    (country.payers[type] && types.map((one) => payerOf(code, one, id)).find(Boolean)) ?? notOffered('bank or agent', 'البنك أو الوكيل');
  // The chosen city must be the counter's own, spelled the same.
  if (isCounter && payer.city !== given.city) notOffered('city', 'المدينة');
  // Without a branch this field may hold the IBAN.
  const officeKey = isDynamic(type) || given.deliveryDetail2 === given.inputRestIBAN ? null : given.deliveryDetail2;
  // No key means no branch, which is accepted. A key that the payer doesn't have is refused, even
  // if another bank has it.
  const office = officeKey ? (payer.offices?.find(({ key }) => key === officeKey) ?? notOffered('branch', 'الفرع')) : undefined;
  // The branch's list goes first: USD at bank '101' is fine without a branch and refused at branch
  // '12'.
  if (!(office?.currencies ?? payer.currencies).includes(deliveryCurrencyCode)) notOffered('currency', 'العملة');
  if (!given.firstName || !given.lastName) decline(400, 'NAME', ['Please give the beneficiary’s name.', 'يرجى إدخال اسم المستفيد.']);
  // Finds the first question without an answer; an empty string counts as none. Payer '311' needs
  // `deliveryDetail6` and `deliveryDetail4` filled.
  const missing = payer.dynamic?.find(({ addBeneficiaryTag }) => !given[addBeneficiaryTag]);
  if (missing) refuse(400, 'DYNAMIC_FIELD', `${missing.fieldName} is missing in ${missing.addBeneficiaryTag}`);

  // Drops the key and keeps the names. An unknown occupation leaves an empty array, which becomes
  // a null description below.
  const [, ...occupation] = occupations().find(([key]) => key === given.occupation) ?? [];
  // What is worked out here follows `...given` and so wins over the same fields sent by the
  // caller. A counter keeps its key in `deliveryDetail0`, so a stored record can pass through this
  // function again. The `iban` joins country and rest, 'GB' and '29NG…' giving 'GB29NG…'; without
  // a rest it is the account number in `deliveryDetail3`.
  return {
    ...given,
    ...{ baseBeneficiaryType: 'SENDORA', name: given.firstName, deliveryCurrency: currency(deliveryCurrencyCode) },
    ...{ countryName: words(country.name), deliveryTypeDescription: words(DELIVERY_TYPES[type]) },
    ...{ deliveryDetail0: isCounter ? payer.key : words(payer.name), deliveryDetail1Description: words(payer.name) },
    ...(office && { deliveryDetail2Description: words(office.name) }),
    nationalityDescription: words(NETWORK[given.nationality]?.nationality),
    occupationDescription: occupation.length ? words(occupation) : null,
    iban: given.inputRestIBAN ? `${given.countryIBAN ?? ''}${given.inputRestIBAN}` : given.deliveryDetail3,
  };
}

const contact = { phone: '639170000101', address1: 'Mabini Street', city: 'Cebu' };
/**
 * `payer` is what a beneficiary stores: a counter's name, or an id, which for a courier lacks the
 * branch ('41' for the key '41-1').
 */
type Row = [name: string, country: string, type: string, payer: string, currency: string, more?: Json];
/**
 * Each row goes through `completed`, so it must agree with `NETWORK`, or a customer's list can't
 * be built. The position decides the id: a row put in the middle shifts the ids after it.
 */
const rows: readonly Row[] = [
  [
    'Hassan Mahmoud Fathy Ali',
    'EGY',
    'DDEPOSIT',
    '101',
    'EGP',
    {
      ...{ deliveryDetail2: '11', deliveryDetail3: '100200300400', countryIBAN: 'EG', inputRestIBAN: '380019000500000000263180002' },
      ...{ city: 'Cairo', state: 'Cairo', postalCode: '11511', phone: '+201000000101', email: 'hassan@mail.example' },
      ...{ placeOfBirth: 'Tanta', dateOfBirth: '1990-03-05', occupation: '64', occupationOther: 'Potter', nationality: 'EGY' },
      ...{ address1: 'Nile Corniche', address2: 'Garden City', remiterRelation: 'Brother' },
    },
  ],
  ['Samira Adel Younis', 'EGY', 'PICKUP', '201', 'USD', { deliveryDetail2: '21', address2: 'National ID' }],
  [
    'Priya Lakshmi Nair',
    'IND',
    'DDEPOSIT',
    '111',
    'INR',
    { deliveryDetail3: '20045600781', occupation: '12', nationality: 'IND', address2: 'BNYN0000412' },
  ],
  ['Arjun Kumar Menon', 'IND', 'XMDDEPOSIT', '112', 'INR', { deliveryDetail2: '31', deliveryDetail3: 'NR4455667' }],
  ['Maria Luz Reyes', 'PHL', 'XMPICKUP', '221', 'PHP'],
  ['Jose Miguel Cruz', 'PHL', 'COURIER', '41', 'PHP', contact],
  ['Ana Bella Ramos', 'PHL', 'DIRCOUR', '42', 'PHP', contact],
  ['Nabil Yousef Hanna', 'USA', 'MONEYGRAM PICKUP', 'Lakeside Market', 'USD', { state: 'MI', city: 'Dearborn' }],
  [
    'Ravi Shankar Pillai',
    'IND',
    'MONEYGRAM DDEPOSIT',
    '311',
    'INR',
    {
      ...{ agent: '311', deliveryDetail3: '556677889900', deliveryDetail4: 'Savings', deliveryDetail6: 'BNYN0000412' },
      ...{ phone: '919800000101', address1: 'Temple Road 4', city: 'Kochi' },
    },
  ],
  ['Liza Marie Santos', 'PHL', 'MONEYGRAM COURIER', '321', 'PHP', { ...contact, agent: '321', state: 'Cebu', mobile: '9170000102' }],
  ['Oliver James Hart', 'GBR', 'DDEPOSIT', '141', 'GBP', { countryIBAN: 'GB', inputRestIBAN: '29NGTB60161331926819', status: 'I' }],
  ['Karima Said Lotfy', 'EGY', 'PICKUP', '202', 'EGP', { status: 'I' }],
];

/** Those that every customer starts with. */
export const usualRemittees = (): Json[] =>
  rows.map(([name, country, deliveryType, payer, deliveryCurrencyCode, more], i) => {
    // Four words fill all four parts; three leave `fourthName` undefined.
    const [firstName, middleName, lastName, fourthName] = name.split(' ');
    // `more` comes last and can replace a default, as the rows with status 'I' do. The purposes
    // run '1', '2', '3' and start again at the fourth row.
    return completed({
      ...{ recipientId: String(FIRST_ID + i), indx: FIRST_ID + i, status: 'A', firstName, middleName, lastName, fourthName },
      ...{ country, deliveryType, deliveryCurrencyCode, remitPurpose: String(1 + (i % 3)) },
      [deliveryType === 'MONEYGRAM PICKUP' ? 'deliveryDetail0' : 'deliveryDetail1']: payer,
      ...more,
    });
  });

/**
 * With twelve rows the ids 7001 to 7012 are taken and the next is 7013, also for a customer who
 * starts with an empty list.
 */
const books = perCustomer((customer) => ({
  people: has(customer, 'nobody to remit to') ? [] : usualRemittees(),
  nextId: FIRST_ID + rows.length,
}));
/**
 * The book's own array, not a copy: splicing it changes the book. `forget` puts a new array in its
 * place, so fetch it afresh after a deletion.
 */
export const remittees = (call: Call): Json[] => books(call).people;
/**
 * Ids are stored as strings; `String` lets the number 7001 find '7001'. A missing id matches
 * nobody and is declined with 404.
 */
export const remittee = (call: Call, id: unknown): Json =>
  remittees(call).find(({ recipientId }) => recipientId === String(id)) ??
  decline(404, 'UNKNOWN_BENEFICIARY', ['This beneficiary is no longer in your list.', 'هذا المستفيد لم يعد في قائمتك.']);
/**
 * An id that isn't in the list changes nothing and raises no error.
 */
export function forget(call: Call, id: unknown) {
  books(call).people = remittees(call).filter(({ recipientId }) => recipientId !== String(id));
}

/**
 * Skips missing parts, so no double spaces arise. A fourth name is left out.
 */
export const fullName = ({ firstName, middleName, lastName }: Json) => [firstName, middleName, lastName].filter(Boolean).join(' ');

/** As the list of all kinds of beneficiaries has them. */
export const asCommon = (person: Json): Json => ({
  ...{ id: person.indx, beneficiaryId: person.recipientId, type: 'SENDORA', name: fullName(person), nickName: person.firstName },
  ...{ account: { number: person.iban }, bankName: person.deliveryDetail0, currency: person.deliveryCurrency },
  status: person.status === 'A' ? 'ACTIVE' : 'INACTIVE',
});

/**
 * An empty list is answered as a declined request with its own code in `details`, not as an empty
 * array.
 */
function list(call: Call): Json[] {
  if (remittees(call).length) return remittees(call);
  const details = [{ code: 'sendora.transfer.noBeneficiaryRegistered' }];
  return decline(400, 'NO_BENEFICIARY', ['No beneficiary is registered.', 'لا يوجد مستفيد مسجل.'], { details });
}

/** A changed beneficiary has to be activated again, like a new one. */
function save(call: Call, { type, sendoraBeneficiary: given }: Json): Json {
  if (type !== 'SNDBABSO' && type !== 'SNDBMOD') refuse(400, 'WRONG_TYPE', `a beneficiary can't be saved as ${type}`);
  if (type === 'SNDBABSO' && given?.recipientId) refuse(400, 'HAS_ID', `a new beneficiary has the id ${given.recipientId}`);
  // Runs before an id is drawn, so a refused beneficiary uses up no number. It also stops a
  // request without a beneficiary, for which `given.recipientId` below would fail.
  const person = completed(given ?? {});
  // A change keeps its number and needs an existing beneficiary. A new one draws its number now,
  // before confirmation, so one never confirmed leaves a gap.
  const indx: number = type === 'SNDBMOD' ? remittee(call, given.recipientId).indx : books(call).nextId++;
  return { sendoraBeneficiary: { ...person, indx, recipientId: String(indx), status: 'I' } };
}

export default domain(
  {
    'GET /private/v1/sendora/check_status_sender': (call) => ({ result: has(call.customer, 'inactive sender') ? 'ACT_SENDER' : 'OK' }),
    'GET /private/v1/sendora/beneficiaries': list,
    'POST /private/v1/sendora/beneficiaries/activation_callback': (call) => {
      // Changes the stored record itself, so the common list, built from it by `asCommon`, shows
      // the beneficiary as active too.
      remittee(call, call.body.recipientId).status = 'A';
      console.log(`Calling ${call.customer.userName} to activate a beneficiary`);
      return { ...call.body, mobileNumber: call.customer.maskedPhone, reloadCallTime: 30 };
    },
  },
  transactions('/private/v1/sendora/beneficiaries', {
    create: save,
    confirm(call, { sendoraBeneficiary: person }) {
      const at = remittees(call).findIndex(({ recipientId }) => recipientId === person.recipientId);
      // A changed beneficiary keeps its place. For a new one the index is -1, which `splice` would
      // take as the last entry and overwrite it; Infinity is cut to the length and appends. The
      // copy keeps a later activation from altering the transaction's record.
      remittees(call).splice(at < 0 ? Infinity : at, 1, { ...person });
    },
    receipt: ({ type, sendoraBeneficiary: person }) => [
      type === 'SNDBMOD' ? 'Changed remittance beneficiary' : 'New remittance beneficiary',
      {
        ...{ 'Beneficiary ID': person.recipientId, Name: fullName(person), Country: person.countryName },
        ...{ Delivery: person.deliveryTypeDescription, 'Paid out by': person.deliveryDetail0, Account: person.iban },
      },
    ],
  }),
  transactions('/private/v2/sendora/beneficiaries', {
    sendsCode: true,
    create(call, { type, sendoraBeneficiary }) {
      if (type !== 'SNDBDEL') refuse(400, 'WRONG_TYPE', `this operation only deletes, and got ${type}`);
      // Looks the person up before confirmation, so deleting somebody who is already gone is
      // declined with 404.
      return { sendoraBeneficiary: remittee(call, sendoraBeneficiary?.recipientId) };
    },
    confirm: (call, { sendoraBeneficiary }) => forget(call, sendoraBeneficiary.recipientId),
  }),
);
