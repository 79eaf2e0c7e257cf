/*
 * Makes up JSON from the declared record tables. `generalAnswer` deals with files and untyped
 * answers first, then hands the answer type to `sample`, which follows the type text down through
 * `records` and fills each leaf by its field name. The counter `n` goes down unchanged except in
 * lists, so the fields of one entry share a number.
 */
import { modelName, records, type Json, type Operation } from './contract.ts';
import { daysAgo } from './dates.ts';
import { pdf, picture } from './documents.ts';
import type { Call } from './routes.ts';

const pad = (n: number, length: number) => String(n).padStart(length, '0');

/** How a text field is filled, by its name. The first line that fits counts. */
const texts: readonly [name: RegExp, text: (n: number, name: string) => string][] = [
  [/iban/i, (n) => `SA03800000006080${pad(10167500 + n, 8)}`],
  [/url|link/i, () => '/documents/information'],
  [/date|time|created|expir/i, daysAgo],
  [/mail/i, (n) => `person${n}@mail.example`],
  [/mobile|phone/i, (n) => `05000000${pad(n, 2)}`],
  [/currency/i, () => 'SAR'],
  [/country/i, () => 'SA'],
  [/(card|account).*number|^number$/i, (n) => pad(4000_0000_0000 + n * 7, 12)],
  [/fullname|^name$|holder|customername/i, (n) => ['Huda Salem', 'Omar Nasser', 'Rana Khalil'][n % 3]],
  [/id$|key$|code$|reference|number$/i, (n) => String(100 + n)],
];
const words = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1 $2').replace(/^./, (letter) => letter.toUpperCase());

/** A plausible value of any declared type; `over` replaces what matters. */
export function sample(type: string, over: Record<string, Json> = {}, n = 1, name = '', above: readonly string[] = []): Json {
  // Entries count on from `n`: `string[]` named `id` with n = 1 gives '101', '102', '103'. Each
  // entry gets the same `over`.
  if (type.endsWith('[]')) return [0, 1, 2].map((i) => sample(type.slice(0, -2), over, n + i, name, above));
  if (type.endsWith('{}')) return {};
  // `accountNumber` fits the account line before the general `number$` one, so n = 1 gives
  // '400000000007'. A name that fits nothing becomes words: `nickName` gives 'Nick Name 1'.
  if (type === 'string') return texts.find(([pattern]) => pattern.test(name))?.[1](n, name) ?? `${words(name)} ${n}`;
  if (type === 'number') return n;
  if (type === 'boolean') return true;
  const { fields, enums = {} } = records[type] ?? {};
  // Records can contain themselves, so a type met again on the way down, or a fifth level, ends in
  // null, which `fault` accepts for any type.
  if (!fields || above.includes(type) || above.length > 3) return null;
  if (type === 'Amount') return { value: n * 100, currency: 'SAR', decimals: 2, display: `${n * 100}.00`, ...over };
  // A field `state` looks for its values under `State` and takes the first.
  const choice = (key: string) => enums[key.replace(/^./, (letter) => letter.toUpperCase())]?.[0];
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
  if (answer === 'Blob') return path.startsWith('/resources/') && !path.includes('terms') ? picture('') : pdf('Document', params);
  if (answer === 'any' || answer === 'any[]') return answer === 'any' ? {} : [];
  if (answer === 'ConnectionResponse') return {};
  // What was sent comes back, where the answer is the same record.
  const sent = modelName(answer) === operation.body && body ? Object.entries(body as object).filter(([, value]) => value !== null) : [];
  // Nulls were dropped above, so a field sent as unset still gets a sample value.
  return sample(answer, Object.fromEntries(sent));
}
