// Who can register, and who can open an account.
import { text, type Words } from '../../routes/answers.ts';
import { customers, type Customer } from '../../customers.ts';
import { guide } from '../../documents/guide.ts';
import type { Session } from '../../server/session.ts';

/** With the rights and the PIN of the first customer. The name to sign in with is theirs to choose. */
const person = (cif: string, [english, arabic]: Words, more: Partial<Customer>): Customer => ({
  ...customers[0],
  ...{ cif, userName: english, firstName: text(english.split(' ')[0], arabic.split(' ')[0]), fullName: text(english, arabic) },
  ...{ phoneBanking: `7${cif}`, debitCard: `588888000${cif}`, creditCard: `499999000${cif}` },
  ...more,
});
/**
 * The prefix is fixed and only the last two digits come from the number: 0510000001 gives
 * 05******01.
 */
export const phoneOf = (phone: string) => ({ phone, maskedPhone: `05******${phone.slice(-2)}` });
/**
 * Derived from the customer's `cif`, so the guide below and the proof of identity can't disagree:
 * 7700203 gives 04000007700203.
 */
export const autoLeaseNumber = ({ cif }: Customer) => `0400000${cif}`;

/**
 * The position of a row decides its numbers, so a new row belongs at the end: one put in between
 * would renumber those after it. The registration test relies on the first row. A tenth row would
 * make the ID number eleven digits long.
 */
const unregistered: readonly [name: Words, about: string, more?: Partial<Customer>][] = [
  [['Hassan Omari', 'حسن عمري'], 'registers by debit or credit card'],
  [['Maha Saleh', 'مها صالح'], 'registers by phone banking', { traits: ['phone banking only'] }],
  [['Jamal Idris', 'جمال إدريس'], 'registers by auto-lease account', { traits: ['auto-lease only'] }],
  [['Reem Fahad', 'ريم فهد'], 'chooses one of several phones', { traits: ['several phones'] }],
  [['Badr Hamdan', 'بدر حمدان'], 'needs no code', { login: { skipMFA: true } }],
  [['Wafa Najjar', 'وفاء نجار'], 'has no second factor', { login: { hasSmsOtp: false } }],
  [['Adel Sharif', 'عادل شريف'], 'is sent from the recovery straight to the registration', { traits: ['sent to register'] }],
];

/**
 * The first row gets `cif` 7700201, ID number 1100000001 and phone 0510000001. What a row adds is
 * spread last and replaces whole fields: `login: { skipMFA: true }` drops the `login` of the first
 * customer, and the validation then falls back to its own default for `hasSmsOtp`.
 */
export const withoutLogin = unregistered.map(([name, about, more], i) =>
  person(`770020${i + 1}`, name, { about, nationalId: `110000000${i + 1}`, ...phoneOf(`051000000${i + 1}`), ...more }),
);

/** The customer with this ID number, with a login or without. */
export const customerWith = (session: Session, id: string) =>
  [...customers, ...withoutLogin, ...session.enrolled].find(({ nationalId }) => nationalId === id);

/**
 * Each optional field marks one departure from the plain course; a newcomer with `about` alone has
 * none.
 */
export interface Newcomer {
  readonly about: string;
  readonly age?: 'minor' | 'allowed minor';
  readonly address?: 'with gaps';
  readonly nafath?: 'refuses once' | 'waits for a refresh';
  /** The step of the retrieval that fails, and with which code. */
  readonly refusal?: readonly [step: string, nativeCode?: number];
  readonly noWallet?: true;
}

/**
 * The keys are written as numbers but become strings, so an ID number from a request finds its
 * row. Since they are integer keys, `Object.entries` gives them in ascending order, whatever the
 * order here: 1200000015 comes before 2200000002 in the guide.
 */
const newcomers: Readonly<Record<string, Newcomer>> = {
  1200000001: { about: 'a Saudi with a whole national address' },
  2200000002: { about: 'holds an Iqama; the national address has gaps', address: 'with gaps' },
  1200000003: { about: 'a minor', age: 'minor' },
  1200000004: { about: 'a minor who may open an account', age: 'allowed minor' },
  2200000005: { about: 'this kind of ID opens no account', refusal: ['retrieve_session', 9088] },
  2200000006: { about: 'has no national address', refusal: ['retrieve_party_info'] },
  2200000007: { about: 'is restricted', refusal: ['elm_info', 9087] },
  2200000008: { about: 'has a restricted occupation', refusal: ['elm_info', 9086] },
  2200000009: { about: 'has an occupation that needs a current account', refusal: ['elm_info', 9085] },
  2200000010: { about: 'is unknown to the government’s service', refusal: ['elm_info'] },
  2200000011: { about: 'is a high risk', refusal: ['risk'] },
  2200000012: { about: 'is on the blacklist', refusal: ['blacklist'] },
  2200000013: { about: 'is refused by Nafath the first time', nafath: 'refuses once' },
  2200000014: { about: 'waits for Refresh, which only test builds show', nafath: 'waits for a refresh' },
  1200000015: { about: 'is sent from the products to the opening of a current account', noWallet: true },
};
/**
 * An ID number without a row is no error: it gives the plain newcomer. The number itself isn't
 * checked here; `beginToEnrol` does that before it starts a journey.
 */
export const newcomer = (id: string): Newcomer => newcomers[id] ?? { about: 'a plain newcomer' };

/** The customer that a newcomer will be. They begin with nothing but their account. */
export const customerToBe = (id: string) =>
  person(`78${id.slice(-5)}`, id.startsWith('1') ? ['Nasser Qahtani', 'ناصر قحطاني'] : ['Imran Malik', 'عمران مالك'], {
    nationalId: id,
    accounts: 'empty',
    traits: ['no aliases', 'no bills', 'no cards', 'first application', 'no complaints', 'nobody to remit to', 'not registered for cash'],
  });

/** Mobile numbers whose check doesn't pass. */
export const MOBILES = { notTheirs: '500003004', failsOnce: '500000500', unverified: '500000999' };

// This runs when the module is loaded. The rows are taken from the same objects that the proofs
// are compared with, so a change to the data above reaches the guide by itself.
guide(
  'Customers without a login',
  withoutLogin.map((one) => [one.nationalId, one.about, one.debitCard, one.creditCard, one.phoneBanking, autoLeaseNumber(one)]),
  ['ID number', 'About', 'Debit card', 'Credit card', 'Phone banking', 'Auto-lease account'],
);
// These customers have a login already, so they recover it instead of registering. Their
// auto-lease number is calculated and stands in no field of theirs, which is why it is listed
// here.
guide(
  'Recovering a login',
  customers
    .filter(({ traits }) => traits.includes('auto-lease only'))
    .map((one) => [`Auto-lease account of ${one.userName}`, autoLeaseNumber(one)]),
);
// The special newcomers come from the table, so a new row there needs no change here. The mobile
// numbers go with no particular ID number.
guide('Opening an account (Register, with an ID number that the bank doesn’t know)', [
  ...Object.entries(newcomers).map(([id, { about }]) => [id, about]),
  ['Any other ten digits that begin with 1 or 2', 'a plain newcomer'],
  [`Mobile number ${MOBILES.notTheirs}`, 'belongs to somebody else'],
  [`Mobile number ${MOBILES.failsOnce}`, 'its check fails the first time'],
  [`Mobile number ${MOBILES.unverified}`, 'is not verified'],
]);
