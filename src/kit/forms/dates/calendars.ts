import { type Calendar, CalendarDate, GregorianCalendar, IslamicCivilCalendar, IslamicUmalquraCalendar } from '@internationalized/date';

/** "hijri" is the calendar by calculation, "ummalqura" that of the kingdom. */
export type ZuiCalendarType = 'gregorian' | 'ummalqura' | 'hijri';

const calendars: Readonly<Record<ZuiCalendarType, Calendar>> = {
  gregorian: new GregorianCalendar(),
  ummalqura: new IslamicUmalquraCalendar(),
  hijri: new IslamicCivilCalendar(),
};

/** What pickers offer where a field sets no limit. */
export const YEAR_BOUNDS: Readonly<Record<ZuiCalendarType, readonly [number, number]>> = {
  gregorian: [1820, 2220],
  ummalqura: [1235, 1648],
  hijri: [1235, 1648],
};

/** A day of the library, which counts months from 1. A day beyond the end of its month becomes the last. */
export const calendarDay = (type: ZuiCalendarType, year: number, month: number, day: number) =>
  new CalendarDate(calendars[type], year, month + 1, day);

export const daysInMonth = (type: ZuiCalendarType, year: number, month: number) =>
  calendars[type].getDaysInMonth(calendarDay(type, year, month, 1));

export const calendarOf = (type: ZuiCalendarType) => calendars[type];
