// What a complaint can be about, and the form for each subject.
import { text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { dayOf, daysAgo } from '../../values/dates.ts';
import type { Entry } from '../../routes/lists.ts';
import type { Call } from '../../routes/routes.ts';

/** A `ComplaintsFields`. */
const field = (attributeName: string, name: Words, dataType: string, more: Json = {}): Json => ({
  ...{ attributeName, fieldName: text(...name), description: text(...name), dataType },
  ...{ required: true, readOnly: false, selectable: false, ...more },
});
/**
 * Each entry starts with its code and the remaining words become the description, so the entry for
 * `SMS` turns into `{ code: 'SMS', description }`. `more` is spread last and can replace the
 * defaults or add to them, as `contact` does to preselect SMS.
 */
const select = (attributeName: string, name: Words, options: readonly Entry[], more: Json = {}) =>
  field(attributeName, name, 'VARCHAR', {
    selectable: true,
    selectValues: options.map(([code, ...words]) => ({ code, description: text(...words) })),
    ...more,
  });

/**
 * Spread after a field's own properties to overrule the `required: true` that `field` sets.
 */
const optional = { required: false };
const story = field('STORY', ['What happened', 'ما الذي حدث'], 'VARCHAR', { maxLength: 1000 });
const sum = field('AMOUNT', ['Amount in riyals', 'المبلغ بالريال'], 'NUMBER', { maxLength: 7 });
const day = field('DAY', ['Date', 'التاريخ'], 'DATE');
const reference = field('REFERENCE', ['Reference number', 'الرقم المرجعي'], 'VARCHAR', { maxLength: 12, digitType: 'NUMERIC' });
const contact = select(
  'CONTACT',
  ['Answer by', 'وسيلة الرد'],
  [
    ['SMS', 'Text message', 'رسالة نصية'],
    ['CALL', 'Phone call', 'مكالمة هاتفية'],
  ],
  { fixedValue: 'SMS' },
);

/**
 * Built per call because the customer number comes from the caller. That field is read-only but
 * still required, so a complaint has to send it back with the others.
 */
const atmForm = ({ customer }: Call) => [
  field('CUSTOMER', ['Customer number', 'رقم العميل'], 'VARCHAR', { readOnly: true, fixedValue: customer.cif }),
  select(
    'OWNER',
    ['Whose ATM', 'مالك الصراف'],
    [
      ['OWN', 'This bank', 'هذا البنك'],
      ['LOCAL', 'Another local bank', 'بنك محلي آخر'],
      ['ABROAD', 'A bank abroad', 'بنك خارج المملكة'],
    ],
  ),
  field('PLACE', ['Place of the ATM', 'موقع الصراف'], 'VARCHAR', { maxLength: 40, ...optional }),
  sum,
  field('MOMENT', ['Date of the withdrawal', 'تاريخ السحب'], 'DATETIME'),
  field('NOTICED', ['Noticed on', 'تاريخ الملاحظة'], 'DATE', optional),
  story,
  contact,
];
/**
 * `day` and `story` are shared with other forms, so they are copied here and not changed in place.
 * Yesterday's date is worked out on each call, not once at load.
 */
const paymentForm = () => [reference, sum, { ...day, fixedValue: dayOf(daysAgo(1)) }, { ...story, ...optional }, contact];

type Form = (call: Call) => Json[];
interface Subject {
  /** In words, since the app shows it on the last pages. */
  readonly code: string;
  readonly name: Words;
  /** Only a subject without further ones below it has a form. */
  readonly form?: Form;
  readonly below?: readonly Subject[];
}
const leaf = (code: string, name: Words, form: Form): Subject => ({ code, name, form });

/**
 * The depth varies: cards and transfers go down three levels, while customer service has its forms
 * on the second. Codes need to be unique only among siblings, since a lookup goes down level by
 * level.
 */
export const AREAS: readonly Subject[] = [
  {
    code: 'Cards',
    name: ['Cards', 'البطاقات'],
    below: [
      {
        code: 'Cash machines',
        name: ['Cash machines', 'أجهزة الصراف'],
        below: [
          leaf('No cash', ['cash was not paid out', 'لم يتم صرف المبلغ'], atmForm),
          leaf('Card kept', ['card was kept', 'تم احتجاز البطاقة'], () => [day, story]),
        ],
      },
      {
        code: 'Purchases',
        name: ['Purchases', 'المشتريات'],
        below: [leaf('Charged twice', ['charged twice', 'تم الخصم مرتين'], paymentForm)],
      },
    ],
  },
  {
    code: 'Transfers',
    name: ['Transfers', 'التحويلات'],
    below: [
      {
        code: 'Local transfers',
        name: ['Local transfers', 'التحويلات المحلية'],
        below: [leaf('Not received', ['money did not arrive', 'لم يصل المبلغ'], paymentForm)],
      },
    ],
  },
  {
    code: 'Customer service',
    name: ['Customer service', 'خدمة العملاء'],
    below: [
      leaf('Branch', ['A visit to a branch', 'زيارة فرع'], () => [
        field('VISIT', ['Date of the visit', 'تاريخ الزيارة'], 'DATETIME', optional),
        story,
      ]),
      leaf('No call back', ['Nobody called me back', 'لم يتصل بي أحد'], () => []),
    ],
  },
];

/** The subject that three codes name, if it has a form. */
export function subjectOf({ areaCode, subAreaCode, serviceCode }: Json): Required<Pick<Subject, 'name' | 'form'>> | undefined {
  // Takes a missing list as well, so an unknown area code ends in undefined instead of an
  // exception.
  const pick = (subjects: readonly Subject[] | undefined, code: unknown) => subjects?.find((one) => one.code === code);
  const subArea = pick(pick(AREAS, areaCode)?.below, subAreaCode);
  // Null stands for a subject that ends at the second level: `Customer service`, `Branch`, null
  // finds the visit form. `Cards`, `Cash machines`, null finds a subject without a form, and so
  // gives undefined.
  const subject = serviceCode === null ? subArea : pick(subArea?.below, serviceCode);
  // The form function is returned uncalled, and a function is truthy even where its list turns out
  // empty, so `No call back` counts as a known subject.
  return subject?.form && { name: subject.name, form: subject.form };
}
