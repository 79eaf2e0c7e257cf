/*
 * Makes up answers for operations that have no route, from the declared types of the contract.
 * `generalAnswer` deals with files, untyped answers and lists of codes, and leaves the rest to
 * `sample`, which walks through a record's fields and picks values by type and name. The number
 * `n` runs through it all, so the same request gives the same texts and the rows of a list differ.
 * `fillerIn` recognises the texts that had to be invented.
 */
import { text, type Words } from './answers.ts';
import { choices } from './choices.ts';
import { modelName, records, type Json, type Operation } from '../server/contract.ts';
import { daysAgo } from '../values/dates.ts';
import { pdf, picture } from '../documents/documents.ts';
import { amount, currency, grouped, iban } from '../values/money.ts';
import type { Call } from './routes.ts';

const pad = (n: number, length: number) => String(n).padStart(length, '0');
/**
 * Goes round the list: of three entries, 1 gives the second and 3 the first again.
 */
const one = (list: readonly Words[]) => (n: number) => text(...list[n % list.length]);

/** How a text field is filled, by its name. The first line that fits counts. */
const texts: readonly [name: RegExp, text: (n: number) => Json][] = [
  [/^formatedIban$/, (n) => grouped(iban(pad(20_000_000_000_000 + n * 7919, 14)))],
  [/iban$/i, (n) => iban(pad(20_000_000_000_000 + n * 7919, 14))],
  [/url$|link$/i, () => 'https://www.bank.example/information'],
  [/birth/i, () => '1988-04-12T00:00:00'],
  [/expir|due|dateTo|endDate|nextDate/i, (n) => daysAgo(-30 * n)],
  [/date$|time$|^date|timestamp|created/i, daysAgo],
  [/mail/i, (n) => `person${n}@mail.example`],
  [/mobile|phone/i, (n) => `05000000${pad(n, 2)}`],
  [/currency(Code)?$/i, () => 'SAR'],
  [/country(Code)?$|nationality$/i, (n) => ['SA', 'EG', 'IN'][n % 3]],
  [
    /country|nationality/i,
    one([
      ['Saudi Arabia', 'السعودية'],
      ['Egypt', 'مصر'],
      ['India', 'الهند'],
    ]),
  ],
  [
    /city/i,
    one([
      ['Riyadh', 'الرياض'],
      ['Jeddah', 'جدة'],
      ['Dammam', 'الدمام'],
    ]),
  ],
  [/card.*number|^pan$/i, (n) => `4999 99** **** ${pad(1000 + n * 7, 4)}`],
  [/account.*number|^number$/i, (n) => pad(20_000_000_000_000 + n * 7919, 14)],
  [
    /nickname|shortname|firstname/i,
    one([
      ['Huda', 'هدى'],
      ['Omar', 'عمر'],
      ['Rana', 'رنا'],
    ]),
  ],
  [
    /fullname|^name$|holder|customername|nameOnCard|embossed/i,
    one([
      ['Huda Salem', 'هدى سالم'],
      ['Omar Nasser', 'عمر ناصر'],
      ['Rana Khalil', 'رنا خليل'],
    ]),
  ],
  [/^status$/i, () => 'ACTIVE'],
  [/statusDesc/i, () => text('Active', 'نشط')],
  [/error|message|warning/i, () => null],
  [/^description$/i, (n) => text(`Choice ${n}`, `الخيار ${n}`)],
  [/id$|key$|code$|reference|number$|no$/i, (n) => String(100 + n)],
];
/**
 * Turns `branchName` into `Branch Name`. `sample` and `fillerIn` must share this, or invented
 * texts would no longer be recognised.
 */
const words = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1 $2').replace(/^./, (letter) => letter.toUpperCase());
/** Finds the meaningless texts that `sample` makes up, on a screen that should have none. */
export function fillerIn(shown: string): string[] {
  const names = new Set(Object.values(records).flatMap(({ fields = {} }) => Object.keys(fields).map(words)));
  // Screens number accounts in the same way.
  names.delete('Account');
  // Looks for whole lines that end in a space and a single digit, such as `Branch Name 2`. A line
  // with a number of two digits doesn't count.
  const numbered = [...shown.matchAll(/^([A-Za-z ]+|الخيار) \d$/gm)];
  // Ordinary text can have this form too, so the words must be a known field name or the made-up
  // choice.
  return numbered.filter(([, name]) => ['Choice', 'الخيار'].includes(name) || names.has(name)).map(([line]) => line);
}
/** Flags that would keep a screen from showing what it has. */
const exceptional = /hidden|locked|blocked|executed|expired|deleted|cancel|disabled|revoked|stopped|error|only/i;

/** Records that every screen knows, by type. */
const wholes: Readonly<Record<string, (n: number) => Json>> = {
  Amount: (n) => amount(n * 125.5),
  Currency: () => currency('SAR'),
};

/** A plausible value of any declared type; `over` replaces what matters. */
export function sample(type: string, over: Record<string, Json> = {}, n = 1, name = '', above: readonly string[] = []): Json {
  // A list has three rows, numbered from `n`, and `over` applies to each of them.
  if (type.endsWith('[]')) return [0, 1, 2].map((i) => sample(type.slice(0, -2), over, n + i, name, above));
  if (type.endsWith('{}')) return {};
  if (type === 'string') {
    const known = texts.find(([pattern]) => pattern.test(name));
    // No pattern knows the name, so the text is the name and number that `fillerIn` looks for.
    return known ? known[1](n) : `${words(name)} ${n}`;
  }
  if (type === 'number') return n;
  // Flags are on unless their name suggests an exception: `enabled` is true, `cardLocked` false.
  if (type === 'boolean') return !exceptional.test(name);
  const { fields, enums = {} } = records[type] ?? {};
  // Ends the recursion. A type within itself becomes `null`, and so does a record below four
  // others; an undeclared type has no fields and ends here too.
  if (!fields || above.includes(type) || above.length > 3) return null;
  if (wholes[type]) return { ...wholes[type](n), ...over };
  const choice = (key: string) => {
    // The enums are kept under the field's name with a capital: `status` is looked up as `Status`.
    const values = enums[key.replace(/^./, (letter) => letter.toUpperCase())];
    return values?.includes('ACTIVE') ? 'ACTIVE' : values?.[0];
  };
  // A declared enum value goes before the patterns for texts. `over` isn't handed down to the
  // fields but laid over the finished record, so it affects this level alone.
  return {
    ...Object.fromEntries(
      Object.entries(fields).map(([key, of]) => [key, (of === 'string' && choice(key)) || sample(of, {}, n, key, [...above, type])]),
    ),
    ...over,
  };
}

/** What an operation answers that no domain has a route for. */
export function generalAnswer({ operation, body, params }: Call): Json {
  const { answer, path } = operation satisfies Operation;
  // Resources are pictures, except those with `terms` in their path, which are documents like
  // other files.
  if (answer === 'Blob') return path.startsWith('/resources/') && !path.includes('terms') ? picture('') : pdf('Document', params);
  if (answer === 'any' || answer === 'any[]') return answer === 'any' ? {} : [];
  if (answer === 'ConnectionResponse') return {};
  const list = answer === 'KeyDescriptionResponse[]' || answer === 'KeyIntegerDescriptionResponse[]' ? choices(path) : undefined;
  // Where keys must be integers, the position replaces the code: `L` and `S` become 1 and 2.
  if (list) return answer.startsWith('KeyInteger') ? list.map((one, i) => ({ ...one, key: i + 1 })) : list;
  // What was sent comes back, where the answer is the same record.
  const sent = modelName(answer) === operation.body && body ? Object.entries(body as object).filter(([, value]) => value !== null) : [];
  // Fields sent as `null` were left out above, so the sample fills them.
  return sample(answer, Object.fromEntries(sent));
}
