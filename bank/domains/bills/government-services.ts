// What the government's billers offer, and what each service asks for.
import { text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { entries, type Entry } from '../../routes/lists.ts';
import { banks } from '../../values/money.ts';

/**
 * `more` comes last and overrides the defaults, so a parameter is required unless it says
 * otherwise. A `maximumLength` of 0 means no upper limit, because `fits` reads it as Infinity.
 */
const parameter = (name: string, type: string, words: Words, more: Json = {}) => ({
  ...{ name, type, description: text(...words), required: true, minimumLength: 0, maximumLength: 0 },
  ...more,
});
const TEN = { minimumLength: 10, maximumLength: 10 };
/**
 * Has the same name as the Iqama parameter. `checkParameters` skips that name and checks the
 * request's own `beneficiaryId` field instead.
 */
const NATIONAL_ID = parameter('BeneficiaryId', 'Number', ['National ID', 'رقم الهوية الوطنية'], TEN);
const IQAMA = parameter('BeneficiaryId', 'Number', ['Iqama number', 'رقم الإقامة'], TEN);
const DURATION = parameter('Duration', 'Duration_Enum', ['Duration', 'المدة']);
const LICENCE = parameter('LicenseType', 'License_Enum', ['Licence type', 'نوع الرخصة']);
const VISA = parameter('VisaType', 'Visa_Enum', ['Visa type', 'نوع التأشيرة'], { required: false });
const BIRTH = parameter('BirthDate', 'HijriDate', ['Date of birth (Hijri)', 'تاريخ الميلاد (هجري)']);
const RETURN = parameter('ReturnDate', 'HijriDate', ['Return before (Hijri)', 'العودة قبل (هجري)'], { required: false });
const CARD_VERSION = parameter('CardVersionNumber', 'Number', ['Card version', 'رقم نسخة البطاقة'], { maximumLength: 2 });
const VIOLATION = parameter('ViolationId', 'Number', ['Violation number', 'رقم المخالفة'], { minimumLength: 6, maximumLength: 20 });
const PLATE = parameter('Plate', 'Text', ['Number plate', 'رقم اللوحة'], { required: false, maximumLength: 8 });

/**
 * Keyed by the `type` of a parameter; each entry starts with the code that a request sends. The
 * duration codes double as numbers of years: `feeOf` multiplies by them, so '5' turns a fee of 40
 * into 200.
 */
const CHOICES: Readonly<Record<string, readonly Entry[]>> = {
  Duration_Enum: [
    ['2', 'Two years', 'سنتان'],
    ['5', 'Five years', 'خمس سنوات'],
    ['10', 'Ten years', 'عشر سنوات'],
  ],
  License_Enum: [
    ['P', 'Private', 'خاصة'],
    ['M', 'Motorcycle', 'دراجة آلية'],
  ],
  Visa_Enum: [
    ['S', 'Single', 'مفردة'],
    ['M', 'Multiple', 'متعددة'],
  ],
};
/**
 * Gives undefined for a type without a list, such as Number. `fits` relies on that to fall back to
 * the lengths.
 */
export const choicesOf = (type: string) => CHOICES[type]?.map(([code]) => code);

export interface Service {
  /**
   * Text with its leading zero, as requests send it. Payment rows hold it as a number, so '041'
   * becomes 41 there.
   */
  readonly code: string;
  readonly name: Json;
  readonly parameters: readonly Json[];
  /** In riyals; for each year, where there is a duration. */
  readonly fee: number;
  /** The first digit of the ids of registered beneficiaries that it offers. */
  readonly offers?: string;
  /**
   * Without it, the service is left out of `REFUNDING` and a refund request for it is declined.
   */
  readonly refunds?: boolean;
}
export interface Biller {
  /**
   * The refund search filters by this one, while `find` and the payment history go by `billerId`.
   */
  readonly id: string;
  readonly billerId: string;
  readonly name: Json;
  readonly services: readonly Service[];
}

const service = (code: string, words: Words, fee: number, parameters: Json[], more?: Partial<Service>): Service => ({
  ...{ code, name: text(...words), fee, parameters },
  ...more,
});
/**
 * `offers` is compared with the first character of an ID: 1012345678 is offered to citizens'
 * services, 2233445566 to residents'.
 */
const [CITIZENS, RESIDENTS] = [
  { offers: '1', refunds: true },
  { offers: '2', refunds: true },
];

/**
 * The order counts: `ALL` in government.ts flattens this list, and the starting refunds take its
 * positions 0 and 3, which are services 041 and 003. A service added before them would change that
 * history.
 */
export const BILLERS: readonly Biller[] = [
  {
    ...{ id: 'DRIVING_LICENSE', billerId: '091', name: text('Driving licences', 'رخص القيادة') },
    services: [
      service('041', ['Renew a licence', 'تجديد رخصة'], 40, [NATIONAL_ID, LICENCE, DURATION, BIRTH], CITIZENS),
      service('042', ['Replace a lost licence', 'بدل فاقد لرخصة'], 100, [NATIONAL_ID, LICENCE], CITIZENS),
    ],
  },
  {
    ...{ id: 'TRAFFIC_VIOLATIONS', billerId: '093', name: text('Traffic violations', 'المخالفات المرورية') },
    services: [service('051', ['Pay a violation', 'سداد مخالفة'], 300, [NATIONAL_ID, VIOLATION, PLATE])],
  },
  {
    ...{ id: 'ALIEN_CONTROL', billerId: '090', name: text('Residents’ affairs', 'خدمات المقيمين') },
    services: [
      service('003', ['Exit and re-entry visa', 'تأشيرة خروج وعودة'], 200, [IQAMA, VISA, RETURN], RESIDENTS),
      service('004', ['Renew an Iqama', 'تجديد إقامة'], 650, [IQAMA], RESIDENTS),
    ],
  },
  {
    ...{ id: 'CIVIL_REGISTRATION', billerId: '096', name: text('Civil affairs', 'الأحوال المدنية') },
    services: [service('071', ['Replace an ID card', 'بدل فاقد لبطاقة الهوية'], 100, [NATIONAL_ID, CARD_VERSION], { refunds: true })],
  },
];
/**
 * Builds new biller objects, so `BILLERS` keeps its full lists. A biller left without services is
 * dropped: traffic violations has no refundable one, so three of the four remain.
 */
export const REFUNDING: readonly Biller[] = BILLERS.map((one) => ({
  ...one,
  services: one.services.filter(({ refunds }) => refunds),
})).filter(({ services }) => services.length);

/**
 * `refundRow` picks a state by its position, 0 to 2, and not by its code, so the order has to
 * stay.
 */
export const REFUND_STATES: readonly Entry[] = [
  ['1', 'Under review', 'قيد المراجعة'],
  ['2', 'Refunded', 'تم الاسترداد'],
  ['3', 'Rejected', 'مرفوض'],
];
export const bicOf = (bankCode: string) => `BK${bankCode}SARI`;

/**
 * `rank` is the position in the list passed in, so civil affairs has 3 among all billers but 2
 * among the refunding ones. Fees are not in this answer; the app gets them from `calculateFee`.
 */
export const configuration = (billers: readonly Biller[]): Json => ({
  billers: billers.map(({ id, billerId, name, services }, rank) => ({
    ...{ id, billerId, code: `MOI-${id}`, fullName: name, shortName: name, rank },
    services: services.map(({ code, name, parameters }) => ({ key: code, service: { serviceCode: code, name, parameters } })),
  })),
  customTypes: Object.entries(CHOICES).map(([key, choices]) => ({
    key,
    customType: { name: key, choices: choices.map(([baseValue, ...words]) => ({ baseValue, name: text(...words) })) },
  })),
  banks: Object.entries(banks).map(([bankCode, words]) => ({
    ...{ bankCode, bankBICCode: bicOf(bankCode) },
    ...{ name: text(...words), shortName: text(...words) },
  })),
  id: entries(REFUND_STATES),
});
