/*
 * Builds the list of simulated customers from short rows. A row names a customer and what differs
 * from the usual; its position gives it a place, and from the place follow the customer, identity,
 * phone and card numbers. Groups of role codes are merged into one string for each customer. Other
 * code reads the finished `customers`, and asks with `has` whether a trait applies.
 */
import { text } from './routes/answers.ts';
import type { Json } from './server/contract.ts';

/**
 * Puts the common prefix before each word: 'PORT11 FTSLF' becomes FUNC_SND_PORT11 and
 * FUNC_SND_FTSLF. Codes that begin otherwise, such as FUNC_SNDAY, have to be written out in full.
 */
const FUNCTIONS = (words: string) => words.split(' ').map((name) => `FUNC_SND_${name}`);

/** Role codes by what they open. The bank decides them; the app only compares. */
const roles = {
  accounts: FUNCTIONS('RACCT QTRI ACCOUNT_STATEMENT ESTATEMENT_STAMP ADDACCNEW NEWCOMPLAINTS NEWCOMPLAINTS_TRANS'),
  transfers: FUNCTIONS('PORT11 FTSLF FTKVB FTSAR FTSWT FTIPS IPS_PROXY_ACC QBNT NBVIEW EBVIEW LBVIEW IBVIEW'),
  standingOrders: FUNCTIONS('STANDING_ORDER STANDING_BETWEEN STANDING_MANAGEMENT STANDING_WITHIN STANDING_LOCAL STANDING_INTL'),
  remittance: [...FUNCTIONS('PORT11 QTEW RACCT QBNT EBVIEW'), 'FUNC_SNDAY', 'FUNC_SNDAY_QTL', 'FUNC_MGRAM_NEW'],
  bills: FUNCTIONS('BIPT SADAD ABSHERACT SADADONE SDMOI SWPAY'),
  cards: FUNCTIONS(
    'PORT8 CCPT CCPYM CCCT ESTAT ESTAT_CREDITACCDET CCSACCP CCSHOWPIN CCSUPDT CCSATIP ACTCC SATM REPLACEATM NEW_AFCC NEW_AFPC MADA NEWADDATM2',
  ),
  settings: FUNCTIONS(
    'TEMP_SETTINGS PORT1 KYC_ID_EXPIRY_UPDATE NATADR ERPASSWORDSETTINGS CHGUID CHGPWD FINGER_PRINT SMSALL ESTAT CNC_PREF_UPD_MKT_SMS ' +
      'ALLOW_MULTILANGUAGE NOTCENTER NOTHISTORY DAILY_LIMIT REGISTERED_DEVICES ' +
      'CNC_PREFERENCES_UPDATE CNC_PREF_UPD_EMAIL_VERIFY CNC_PREF_UPD_NONFINANC_SMS CNC_PREF_UPD_NONFINANC_PUSH CNC_PREF_UPD_NONFINANCEMAIL ' +
      'CNC_PREF_UPD_MKT_PUSH CNC_PREF_UPD_MKT_EMAIL CNC_PREF_UPD_INCL_BALANCINF CNC_PREF_UPD_FINANC_PUSH CNC_PREF_UPD_FINANC_MINAMNT ' +
      'CNC_PREF_UPD_FINANC_EMAIL CNC_PPREF_UPD_FINANC_SMS',
  ),
};
/**
 * Follows from the keys of `roles`, so a new group can be named in `opens` without a change here.
 */
type Role = keyof typeof roles;
/**
 * The default for `opens`. `areas` compares with this very array, so a row that lists the same
 * groups by hand gets their names instead of 'everything'.
 */
const everything = Object.keys(roles) as Role[];

/**
 * A finished customer. `opens`, `holds` and `lacks` of a row don't reach it: they are worked into
 * `roles`, and `areas` tells only of the groups.
 */
export interface Customer {
  readonly userName: string;
  /** What this one is for, as the page for newcomers says it. True in a fresh browser. */
  readonly about: string;
  readonly firstName: Json;
  readonly fullName: Json;
  /**
   * Codes joined by commas, each of them once, although groups such as `transfers` and
   * `remittance` share some.
   */
  readonly roles: string;
  /** What the roles open, in words. */
  readonly areas: string;
  /**
   * This and the numbers below end in the customer's place, unless the row gives its own.
   */
  readonly cif: string;
  readonly nationalId: string;
  readonly phone: string;
  readonly maskedPhone: string;
  /** The one that was typed when the account was opened. Others get one by their name. */
  readonly email?: string;
  /** The customer number of telephone banking. */
  readonly phoneBanking: string;
  readonly debitCard: string;
  readonly creditCard: string;
  readonly password: string;
  readonly pin: string;
  /** What the answer to the password says beside the defaults. */
  readonly login: Readonly<Record<string, Json>>;
  /** Why the bank refuses this customer's phone after a right code. An unknown one is registered by a call. */
  readonly device?: 'unknown' | 'inactive';
  /** Fingerprint login: `possible` after enrolling, `active` from the start, `off` whatever is enrolled. None: not offered. */
  readonly fingerprint?: 'possible' | 'active' | 'off';
  /** How transactions are confirmed, where not by a code. */
  readonly confirms?: 'freely' | 'by a call';
  /** Has to accept new terms once. */
  readonly newTerms?: true;
  /** Which accounts this customer has. */
  readonly accounts: 'usual' | 'many' | 'none' | 'passive' | 'empty' | 'one empty';
  /** What sets this one apart in an area, which asks with `has(customer, 'no bills')`. */
  readonly traits: readonly string[];
}

/**
 * Given to each customer whose row sets no other. The default password of `signIn` in the test
 * client repeats it, so the two have to change together.
 */
export const PASSWORD = 'Palm2468';
export const PIN = '2468';

interface Rights {
  /** The groups of roles; all, unless given. */
  readonly opens?: Role[];
  /** Single role codes on top of these, and taken from them. */
  readonly holds?: string[];
  /**
   * Wins over both others, because it is applied last. A code is taken away whichever group
   * brought it.
   */
  readonly lacks?: string[];
}
/**
 * The last element may hold any field of `Customer` beside the rights, and such a field replaces
 * the default or the derived value.
 */
type Row = [userName: string, english: string, arabic: string, about: string, more?: Partial<Customer> & Rights];

/**
 * The places start at 1 here, and 20 belongs to the next table, so there is room for 19 rows. Add
 * new ones at the end: one in the middle would shift the numbers of those after it. The
 * written-out identity number of the third row ends in 03 to match its place.
 */
const general: Row[] = [
  ['amina.all', 'Amina Haddad', 'أمينة حداد', 'a code by SMS'],
  ['omar.nocode', 'Omar Nasser', 'عمر ناصر', 'signs in without a code', { login: { skipMFA: true } }],
  ['lina.remit', 'Lina Farouk', 'لينا فاروق', 'holds an Iqama', { opens: ['remittance', 'settings'], nationalId: '2000000003' }],
  ['karim.bills', 'Karim Aziz', 'كريم عزيز', 'a code by SMS', { opens: ['accounts', 'bills', 'settings'] }],
  ['layla.terms', 'Layla Mansour', 'ليلى منصور', 'must accept new terms', { newTerms: true }],
  ['sami.newphone', 'Sami Rashid', 'سامي راشد', 'signs in on an unknown phone', { device: 'unknown' }],
  ['huda.inactive', 'Huda Salem', 'هدى سالم', 'signs in on a phone that is not activated yet', { device: 'inactive' }],
  ['tariq.enrol', 'Tariq Jaber', 'طارق جابر', 'can enrol a fingerprint', { fingerprint: 'possible' }],
  [
    'noura.finger',
    'Noura Bakri',
    'نورة بكري',
    'has a fingerprint at the bank; signs in by it once this browser has enrolled it',
    { fingerprint: 'active' },
  ],
  [
    'faisal.off',
    'Faisal Amari',
    'فيصل عماري',
    'can enrol a fingerprint, but the bank switches it off: the next sign-in offers to reactivate it',
    { fingerprint: 'off' },
  ],
  ['rania.norights', 'Rania Qasim', 'رانيا قاسم', 'has no permission to sign in', { login: { hasSmsOtp: false } }],
  ['khalid.many', 'Khalid Suleiman', 'خالد سليمان', 'twenty accounts', { login: { skipMFA: true }, accounts: 'many' }],
  ['mona.none', 'Mona Darwish', 'منى درويش', 'no account', { login: { skipMFA: true }, accounts: 'none' }],
  ['yousef.passive', 'Yousef Karam', 'يوسف كرم', 'passive accounts only', { login: { skipMFA: true }, accounts: 'passive' }],
  ['zaid.free', 'Zaid Taher', 'زيد طاهر', 'signs in and confirms without a code', { login: { skipMFA: true }, confirms: 'freely' }],
  [
    'dana.call',
    'Dana Yusuf',
    'دانة يوسف',
    'confirms by a call from the bank where a screen knows one, else without a code',
    { login: { skipMFA: true }, confirms: 'by a call' },
  ],
];

/**
 * Places from 20. The code that the second row lacks comes from the `remittance` group, not from
 * `transfers`; the other codes of both groups stay.
 */
const transfers: Row[] = [
  [
    'hind.noalias',
    'Hind Sharif',
    'هند شريف',
    'has no alias for instant payments yet',
    { login: { skipMFA: true }, traits: ['no aliases'] },
  ],
  ['saad.nolimit', 'Saad Hamdan', 'سعد حمدان', 'may not change the IPS limit', { login: { skipMFA: true }, lacks: ['FUNC_SNDAY_QTL'] }],
];

/**
 * Places from 30. Without NBVIEW and EBVIEW, a customer still has LBVIEW and IBVIEW, and QBNT as
 * well. Without QBNT, the four view codes are still there, so a screen has to look at QBNT too.
 */
const beneficiaries: Row[] = [
  [
    'salem.sections',
    'Salem Harbi',
    'سالم حربي',
    'may see only local and international beneficiaries',
    { login: { skipMFA: true }, lacks: FUNCTIONS('NBVIEW EBVIEW') },
  ],
  ['sara.nosections', 'Sara Hamid', 'سارة حامد', 'may see no beneficiaries', { login: { skipMFA: true }, lacks: FUNCTIONS('QBNT') }],
  ['nada.nofunds', 'Nada Sultan', 'ندى سلطان', 'has an active account without funds', { login: { skipMFA: true }, accounts: 'one empty' }],
];

/**
 * Shared by the rows below, each of which adds its own difference. `satisfies` checks the object
 * yet keeps its exact type, so the names in `opens` aren't widened to plain strings.
 */
const remitter = { opens: ['remittance', 'settings'], login: { skipMFA: true } } satisfies Row[4];
const remittances: Row[] = [
  ['ravi.standard', 'Ravi Thomas', 'رافي توماس', 'remits without MoneyGram', { ...remitter, lacks: ['FUNC_MGRAM_NEW'] }],
  ['joy.sender', 'Joy Villa', 'جوي فيلا', 'has an inactive sender ID', { ...remitter, traits: ['inactive sender'] }],
  ['imran.first', 'Imran Shah', 'عمران شاه', 'has nobody to remit to yet', { ...remitter, traits: ['nobody to remit to'] }],
];

/**
 * Places from 50. The two rows are opposites, told apart by traits alone: their rights and
 * accounts are the usual ones.
 */
const bills: Row[] = [
  [
    'nabil.nobills',
    'Nabil Hamdan',
    'نبيل حمدان',
    'has no bills, mobiles or past payments',
    { login: { skipMFA: true }, traits: ['no bills'] },
  ],
  ['wafa.landlord', 'Wafa Zahran', 'وفاء زهران', 'two hundred bills', { login: { skipMFA: true }, traits: ['many bills'] }],
];

/**
 * Places from 60. A trait here means something only where an area asks for it with `has`, in the
 * same spelling.
 */
const cards: Row[] = [
  ['hana.nocards', 'Hana Saad', 'هناء سعد', 'has no card and no application', { login: { skipMFA: true }, traits: ['no cards'] }],
  [
    'abdul.first',
    'Abdulrahman Alshammarani',
    'عبدالرحمن الشمراني',
    'applies for a card for the first time: the bank lacks his details, and his name is too long to print',
    { login: { skipMFA: true }, confirms: 'freely', traits: ['first application'] },
  ],
];

/**
 * For customers who sign in without a code and differ only in their traits.
 */
const withTraits = (...traits: string[]) => ({ login: { skipMFA: true }, traits });
const services: Row[] = [
  [
    'nadia.new',
    'Nadia Hakim',
    'نادية حكيم',
    'is not registered for cash without a card, and has no complaints',
    withTraits('not registered for cash', 'no complaints'),
  ],
  ['badr.pending', 'Badr Othman', 'بدر عثمان', 'has a pending cash request', withTraits('cash pending')],
  ['salma.expired', 'Salma Ghanem', 'سلمى غانم', 'has a cash request that has expired', withTraits('cash expired')],
];

/**
 * Places from 80, which is why the identity number written out in the first row ends in 80. The
 * second row opens one group and adds single codes, so its `areas` says 'accounts' and doesn't
 * mention the codes.
 */
const settings: Row[] = [
  [
    'maria.iqama',
    'Maria Santos',
    'ماريا سانتوس',
    'holds an Iqama, with a home address and a tax country to update',
    { login: { skipMFA: true }, nationalId: '2000000080' },
  ],
  [
    'badr.few',
    'Badr Hamdan',
    'بدر حمدان',
    'has few of the settings: the password, the SMS status, and some fields of the communication preferences',
    {
      login: { skipMFA: true },
      opens: ['accounts'],
      holds: FUNCTIONS(
        'TEMP_SETTINGS ERPASSWORDSETTINGS CHGPWD SMSALL NOTCENTER CNC_PREFERENCES_UPDATE CNC_PREF_UPD_MKT_PUSH CNC_PREF_UPD_NONFINANC_PUSH',
      ),
    },
  ],
  [
    'salma.outdated',
    'Salma Nabil',
    'سلمى نبيل',
    "her ID can't be renewed here, her address is unregistered, and her verification letter has expired",
    { login: { skipMFA: true }, traits: ['out of date'] },
  ],
  [
    'hadi.unverified',
    'Hadi Murad',
    'هادي مراد',
    'is sent to customer care when he updates his information',
    { login: { skipMFA: true }, traits: ['unverified mobile'] },
  ],
  [
    'reem.expired',
    'Reem Khoury',
    'ريم خوري',
    'is sent to a service centre when she updates her information',
    { login: { skipMFA: true }, traits: ['expired ID'] },
  ],
];

/**
 * Places from 90, the last that fit into two digits. These rows don't set `skipMFA`, unlike those
 * of the other areas.
 */
const recovery: Row[] = [
  ['nabil.lease', 'Nabil Harbi', 'نبيل حربي', 'recovers his login by auto-lease account', { traits: ['auto-lease only'] }],
  ['salma.phones', 'Salma Anzi', 'سلمى عنزي', 'recovers her login with a choice of phones', { traits: ['several phones'] }],
];

/** Cards and numbers follow from a customer's place. Each area has ten places, so that a new row changes nobody else's. */
const places = [
  ...general.map((row, i) => [i + 1, row] as const),
  ...[transfers, beneficiaries, remittances, bills, cards, services, settings, recovery].flatMap((rows, area) =>
    rows.map((row, i) => [20 + area * 10 + i, row] as const),
  ),
];

/**
 * Turns each place and row into a customer. What the row sets beyond the rights is spread last and
 * replaces whole values: a row with its own `login` or `traits` isn't merged with the default.
 */
export const customers: readonly Customer[] = places.map(([place, [userName, english, arabic, about, given = {}]]) => {
  // Without a fifth element, a row opens everything and keeps the defaults. `more` is what remains
  // once the rights are taken out.
  const { opens = everything, holds = [], lacks = [], ...more } = given;
  // Two digits keep the numbers equally long: place 3 gives '03' and the `cif` 7700103.
  const n = String(place).padStart(2, '0');
  return {
    userName,
    about,
    firstName: text(english.split(' ')[0], arabic.split(' ')[0]),
    fullName: text(english, arabic),
    roles: [...new Set([...opens.flatMap((area) => roles[area]), ...holds])].filter((role) => !lacks.includes(role)).join(','),
    areas: opens === everything ? 'everything' : opens.join(', '),
    cif: `77001${n}`,
    nationalId: `10000000${n}`,
    phone: `05000000${n}`,
    maskedPhone: `05******${n}`,
    phoneBanking: `700100${n}`,
    debitCard: `58888800000000${n}`,
    creditCard: `49999900000000${n}`,
    password: PASSWORD,
    pin: PIN,
    login: {},
    accounts: 'usual',
    traits: [],
    ...more,
  };
});

/** Whether a customer has a trait. One that nobody has is a slip of the pen. */
export function has(customer: Customer, trait: string): boolean {
  // Throws instead of answering false, so a misspelt trait shows at the first question and doesn't
  // pass for a customer without it.
  if (!customers.some(({ traits }) => traits.includes(trait))) throw new Error(`no customer has the trait "${trait}"`);
  return customer.traits.includes(trait);
}

/**
 * An address given in the row or typed later wins. Otherwise the user name is put in lower case,
 * with dots for spaces, so that it can stand before the @.
 */
export const mailAddress = ({ userName, email }: Customer) => email ?? `${userName.toLowerCase().replaceAll(' ', '.')}@mail.example`;
