/*
 * Serves a customer's complaints: the list page by page, the tree of subjects, the form for one
 * subject and the filing of a new complaint. A filing goes through `checkFields` when it is
 * created and through `confirm` when it is stored. The list is generated per customer and then
 * changed in place, so the order and the numbering rest on the same array.
 */
import { refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { daysAgo, stamp } from '../../values/dates.ts';
import { pageAt } from '../../routes/lists.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { AREAS, subjectOf } from './complaint-forms.ts';

const PAGE_SIZE = 10;
/** An area names the type by its code, a filed complaint in words. */
const TYPE = 'COMPLAINT';
const TYPE_NAME = text('Complaint', 'شكوى');

const STATUSES = { OPEN: ['Open', 'مفتوحة'], WORK_IN_PROCES: ['In progress', 'قيد المعالجة'], CLOSED: ['Closed', 'مغلقة'] } as const;
const inStatus = (status: keyof typeof STATUSES) => ({ status, statusDesc: text(STATUSES[status][0], STATUSES[status][1]) });

const CASES: readonly (readonly [problem: Words, solution: Words])[] = [
  [
    ['The ATM did not pay out 500 SAR.', 'لم يصرف الجهاز مبلغ 500 ريال.'],
    ['The amount was returned to your account.', 'تمت إعادة المبلغ إلى حسابك.'],
  ],
  [
    ['A purchase was charged twice.', 'تم خصم عملية شراء مرتين.'],
    ['The second charge was reversed.', 'تم عكس العملية الثانية.'],
  ],
  [
    ['My transfer has not arrived.', 'لم يصل تحويلي.'],
    ['The other bank has confirmed the credit.', 'أكد البنك الآخر إيداع المبلغ.'],
  ],
];

/**
 * The letter cycles through A to E and the number grows by 37: 24 gives `SR-E204988`, 25 gives
 * `SR-A205025`.
 */
const numberOf = (n: number) => `SR-${String.fromCharCode(65 + (n % 5))}${204_100 + n * 37}`;
const PAST = 24;

/** The newest first. */
const complaints = perCustomer((customer): Json[] =>
  Array.from({ length: has(customer, 'no complaints') || customer.accounts === 'none' ? 0 : PAST }, (_, age) => {
    const [problem, solution] = CASES[age % CASES.length];
    // Age 0 is open, age 1 is in progress, and anything older falls past the array and is closed.
    const status = (['OPEN', 'WORK_IN_PROCES'] as const)[age] ?? 'CLOSED';
    // The complaint with age 2 was opened 40 days ago and closed 35 days ago, so a solution comes
    // five days after the opening. For the first two the spread of `false` adds nothing, and they
    // have neither a closing date nor a solution.
    return {
      ...{
        complaintNumber: numberOf(PAST - age),
        complaintType: TYPE_NAME,
        description: text(...problem),
        openingDate: daysAgo(2 + age * 19),
      },
      ...inStatus(status),
      ...(age > 1 && { closedDate: daysAgo(age * 19 - 3), givenSolution: text(...solution) }),
    };
  }),
);

const subject = (codes: Json) =>
  subjectOf(codes) ?? refuse(400, 'UNKNOWN_SUBJECT', `no form for ${codes.areaCode}, ${codes.subAreaCode}, ${codes.serviceCode}`);

/**
 * A type without a pattern, such as VARCHAR, accepts any text.
 */
const SHAPES: Readonly<Record<string, RegExp>> = { NUMBER: /^\d+$/, DATE: /^\d{4}-\d\d-\d\d$/, DATETIME: /^\d{4}-\d\d-\d\dT\d\d?:\d\d$/ };

function checkFields(call: Call, record: Json) {
  const form = subject(record).form(call);
  // If a key is sent twice, the last one counts.
  const given = new Map<string, string | null>((record.fields ?? []).map(({ key, description }: Json) => [key, description]));
  const unknown = [...given.keys()].find((key) => !form.some(({ attributeName }) => attributeName === key));
  if (unknown !== undefined) refuse(400, 'UNKNOWN_FIELD', `this form has no field ${unknown}`);
  for (const { attributeName, required, dataType, selectValues } of form) {
    const value = given.get(attributeName);
    if (!value && required) refuse(400, 'MISSING_FIELD', `${attributeName} is required`);
    // A selection is decided by its list alone, since `??` moves on only from null or undefined,
    // not from false. `AMOUNT` passes with "500" and fails with "12.5".
    const fits = !value || (selectValues?.some(({ code }: Json) => code === value) ?? SHAPES[dataType]?.test(value) ?? true);
    if (!fits) refuse(400, 'WRONG_FIELD', `${attributeName} can't be "${value}"`);
  }
}

const named = ({ code, name }: (typeof AREAS)[number]) => ({ code, description: text(...name) });

export default domain(
  {
    'GET /private/v1/complaints': (call) => pageAt(complaints(call), Number(call.query.get('page')), PAGE_SIZE),
    'GET /private/v1/complaints/areas_subareas_services': () =>
      AREAS.map((area) => ({
        ...named(area),
        complaintType: TYPE,
        subAreas: area.below?.map((subArea) => ({ ...named(subArea), services: subArea.below?.map(named) ?? [] })),
      })),
    'POST /private/v1/complaints/fields': (call) => {
      const { areaCode, subAreaCode, serviceCode } = call.body;
      const fieldsList = subject(call.body).form(call);
      // A subject without questions has no list either.
      return { areaCode, subAreaCode, serviceCode, ...(fieldsList.length > 0 && { fieldsList }) };
    },
  },
  transactions('/private/v1/complaintsRegistration', {
    state: 'READY',
    create: checkFields,
    confirm(call, record) {
      // Has to run before the unshift, as it counts the list. Generated complaints use 1 to 24, so
      // a customer with all of them gets 49, `SR-E205913`, and one without any gets 25.
      const complaintNumber = numberOf(PAST + complaints(call).length + 1);
      const story = record['fields']?.find(({ key }: Json) => key === 'STORY')?.description;
      // A form without a story, or with the story left blank, falls back to the name of the
      // subject.
      const description = story || text(...subject(record).name);
      complaints(call).unshift({ complaintNumber, complaintType: TYPE_NAME, description, openingDate: stamp(), ...inStatus('OPEN') });
      return { reference: complaintNumber };
    },
  }),
);
