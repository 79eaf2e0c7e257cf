import { type Calendar, CalendarDate, GregorianCalendar, IslamicCivilCalendar, IslamicUmalquraCalendar } from '@internationalized/date';

/** "hijri" is the tabular Islamic calendar, "ummalqura" the official one of Saudi Arabia. */
export type ZuiCalendarType = 'gregorian' | 'ummalqura' | 'hijri';

const calendars: Readonly<Record<ZuiCalendarType, Calendar>> = {
  gregorian: new GregorianCalendar(),
  ummalqura: new IslamicUmalquraCalendar(),
  hijri: new IslamicCivilCalendar(),
};

export const MIN_GREGORIAN_YEAR = 1820;
export const MAX_GREGORIAN_YEAR = 2220;
export const MIN_HIJRI_YEAR = 1235;
export const MAX_HIJRI_YEAR = 1648;

/** What pickers offer where a field sets no limit. */
export const YEAR_BOUNDS: Readonly<Record<ZuiCalendarType, readonly [number, number]>> = {
  gregorian: [MIN_GREGORIAN_YEAR, MAX_GREGORIAN_YEAR],
  ummalqura: [MIN_HIJRI_YEAR, MAX_HIJRI_YEAR],
  hijri: [MIN_HIJRI_YEAR, MAX_HIJRI_YEAR],
};

/** A day of the library, which counts months from 1. A day beyond the end of its month becomes the last. */
export const calendarDay = (type: ZuiCalendarType, year: number, month: number, day: number) =>
  new CalendarDate(calendars[type], year, month + 1, day);

export const daysInMonth = (type: ZuiCalendarType, year: number, month: number) =>
  calendars[type].getDaysInMonth(calendarDay(type, year, month, 1));

export const calendarOf = (type: ZuiCalendarType) => calendars[type];

/** The choices of a switch between calendars, in the order of `types`. */
export function buildCalendarTypeOptions(types: readonly ZuiCalendarType[], gregorian: string, ummalqura: string, hijri: string) {
  const texts = { gregorian, ummalqura, hijri };
  return types.filter((type) => type in texts).map((value) => ({ text: texts[value], value }));
}
