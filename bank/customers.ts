import { text } from './answers.ts';
import type { Json } from './contract.ts';

const FUNCTIONS = (words: string) => words.split(' ').map((name) => `FUNC_SND_${name}`);

/** Role codes by what they open. The bank decides them; the app only compares. */
const roles = {
  accounts: FUNCTIONS('RACCT QTRI ACCOUNT_STATEMENT ESTATEMENT_STAMP ADDACCNEW NEWCOMPLAINTS NEWCOMPLAINTS_TRANS'),
  transfers: FUNCTIONS('PORT11 FTSLF FTKVB FTSAR FTSWT FTIPS IPS_PROXY_ACC QBNT NBVIEW EBVIEW LBVIEW IBVIEW'),
  standingOrders: FUNCTIONS('STANDING_ORDER STANDING_BETWEEN STANDING_MANAGEMENT STANDING_WITHIN STANDING_LOCAL STANDING_INTL'),
  remittance: [...FUNCTIONS('PORT11 QTEW RACCT'), 'FUNC_SNDAY', 'FUNC_SNDAY_QTL', 'FUNC_MGRAM_NEW'],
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
type Role = keyof typeof roles;
const everything = Object.keys(roles) as Role[];

export interface Customer {
  readonly userName: string;
  /** What this one is for, printed when the bank starts. */
  readonly about: string;
  readonly firstName: Json;
  readonly fullName: Json;
  readonly roles: string;
  /** What the roles open, in words. */
  readonly areas: string;
  readonly cif: string;
  readonly nationalId: string;
  readonly phone: string;
  readonly maskedPhone: string;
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
  readonly accounts: 'usual' | 'many' | 'none' | 'passive';
}

const PASSWORD = 'Palm2468';
const PIN = '2468';

type Row = [userName: string, english: string, arabic: string, about: string, more?: Partial<Customer> & { opens?: Role[] }];
const table: Row[] = [
  ['amina.all', 'Amina Haddad', 'أمينة حداد', 'a code by SMS'],
  ['omar.nocode', 'Omar Nasser', 'عمر ناصر', 'signs in without a code', { login: { skipMFA: true } }],
  ['lina.remit', 'Lina Farouk', 'لينا فاروق', 'holds an Iqama', { opens: ['remittance'], nationalId: '2000000003' }],
  ['karim.bills', 'Karim Aziz', 'كريم عزيز', 'a code by SMS', { opens: ['accounts', 'bills'] }],
  ['layla.terms', 'Layla Mansour', 'ليلى منصور', 'must accept new terms', { newTerms: true }],
  ['sami.newphone', 'Sami Rashid', 'سامي راشد', 'signs in on an unknown phone', { device: 'unknown' }],
  ['huda.inactive', 'Huda Salem', 'هدى سالم', 'signs in on a phone that is not activated yet', { device: 'inactive' }],
  ['tariq.enrol', 'Tariq Jaber', 'طارق جابر', 'can enrol a fingerprint', { fingerprint: 'possible' }],
  ['noura.finger', 'Noura Bakri', 'نورة بكري', 'signs in by fingerprint', { fingerprint: 'active' }],
  ['faisal.off', 'Faisal Amari', 'فيصل عماري', 'fingerprint login switched off by the bank', { fingerprint: 'off' }],
  ['rania.norights', 'Rania Qasim', 'رانيا قاسم', 'has no permission to sign in', { login: { hasSmsOtp: false } }],
  ['khalid.many', 'Khalid Suleiman', 'خالد سليمان', 'twenty accounts', { login: { skipMFA: true }, accounts: 'many' }],
  ['mona.none', 'Mona Darwish', 'منى درويش', 'no account', { login: { skipMFA: true }, accounts: 'none' }],
  ['yousef.passive', 'Yousef Karam', 'يوسف كرم', 'passive accounts only', { login: { skipMFA: true }, accounts: 'passive' }],
  ['zaid.free', 'Zaid Taher', 'زيد طاهر', 'signs in and confirms without a code', { login: { skipMFA: true }, confirms: 'freely' }],
  ['dana.call', 'Dana Yusuf', 'دانة يوسف', 'confirms by a call from the bank', { login: { skipMFA: true }, confirms: 'by a call' }],
];

export const customers: readonly Customer[] = table.map(([userName, english, arabic, about, { opens = everything, ...more } = {}], i) => {
  const n = String(i + 1).padStart(2, '0');
  return {
    userName,
    about,
    firstName: text(english.split(' ')[0], arabic.split(' ')[0]),
    fullName: text(english, arabic),
    roles: [...new Set(opens.flatMap((area) => roles[area]))].join(','),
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
    ...more,
  };
});

export function printCustomers() {
  console.log(`\nCustomers, all with password ${PASSWORD} and PIN ${PIN}:\n`);
  const rows = customers.map(({ userName, debitCard, phoneBanking, areas, about }) => [userName, debitCard, phoneBanking, areas, about]);
  const heads = ['user name', 'debit card', 'phone banking', 'roles for', 'about'];
  const widths = heads.map((head, i) => Math.max(...[head, ...rows.map((row) => row[i])].map(({ length }) => length)));
  for (const row of [heads, ...rows]) console.log(`  ${row.map((cell, i) => cell.padEnd(widths[i])).join('  ')}`);
}
