/** Letters: DD day, MM month, YYYY year, HH hour of the day, h hour of twelve, mm minutes, ss seconds, A the half of the day. */
export const DATE_FORMAT = 'DD/MM/YYYY';
export const DATE_TIME_FORMAT = 'DD/MM/YYYY h:mm A';
export const TIME_FORMAT = 'HH:mm:ss';
export const DAY_MONTH_FORMAT = 'DD/MM';
export const YEAR_MONTH_DAY_FORMAT = 'YYYY/MM/DD';
export const ISO_DATE_FORMAT = 'YYYY-MM-DD';

export type DateValue = Date | string | number | null | undefined;
interface Moment {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
}

const letters = /YYYY|MM|DD|HH|h|mm|ss|A/g;
const shapes: Readonly<Record<string, string>> = {
  YYYY: '\\d{4}',
  MM: '\\d\\d?',
  DD: '\\d\\d?',
  HH: '\\d\\d',
  h: '\\d\\d?',
  mm: '\\d\\d',
  ss: '\\d\\d',
  A: '[AP]M',
};
const written = [ISO_DATE_FORMAT, YEAR_MONTH_DAY_FORMAT, DATE_FORMAT, DATE_TIME_FORMAT];

/** The date in the pattern; empty for an invalid date. */
export function formatDate(value: DateValue, pattern: string, inputPattern?: string): string {
  if (!value) return '';
  const moment = inputPattern ? read(String(value), inputPattern) : understand(value, pattern);
  if (!moment) return '';
  const two = (n: number) => String(n).padStart(2, '0');
  const parts: Readonly<Record<string, string>> = {
    YYYY: String(moment.year).padStart(4, '0'),
    MM: two(moment.month),
    DD: two(moment.day),
    HH: two(moment.hour),
    h: String(moment.hour % 12 || 12),
    mm: two(moment.minute),
    ss: two(moment.second),
    A: moment.hour < 12 ? 'AM' : 'PM',
  };
  return pattern.replace(letters, (letter) => parts[letter]);
}

function understand(value: Date | string | number, pattern: string): Moment | undefined {
  if (typeof value === 'string') {
    // A date without a time has no time zone, and what is formatted already must not have its day and month swapped.
    for (const known of [pattern, ...written]) {
      const moment = read(value, known);
      if (moment) return moment;
    }
    if (!value.includes(':')) return undefined;
    // Some web views refuse an offset without a colon.
    value = value.replace(/([+-]\d\d)(\d\d)$/, '$1:$2');
  }
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return undefined;
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
  };
}

function read(text: string, pattern: string): Moment | undefined {
  const found = new RegExp(`^${pattern.replace(letters, (letter) => `(?<${letter}>${shapes[letter]})`)}$`).exec(text.trim())?.groups;
  if (!found) return undefined;
  const { YYYY = '2000', MM = '1', DD = '1', HH, h = '12', mm = '0', ss = '0', A = 'AM' } = found;
  const moment = { year: +YYYY, month: +MM, day: +DD, hour: HH ? +HH : (+h % 12) + (A === 'PM' ? 12 : 0), minute: +mm, second: +ss };
  return exists(moment) ? moment : undefined;
}

function exists({ year, month, day }: Moment): boolean {
  // The server also sends dates of the Islamic calendar, whose months have up to thirty days.
  if (year < 1700) return month >= 1 && month <= 12 && day >= 1 && day <= 30;
  return new Date(year, month - 1, day).getDate() === day && month >= 1 && month <= 12;
}
