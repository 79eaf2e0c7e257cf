/*
 * Decides which days, months and years a picker offers, and moves a date or month outside of them
 * to the nearer end. Days are compared with the limits directly, while months and years need the
 * limits converted to the picker's calendar first. A missing limit leaves its side open in the
 * checks; for a picker's range the calendar's own bounds take its place.
 */
import { daysInMonth, YEAR_BOUNDS, type ZuiCalendarType } from './calendars';
import { type ZuiDate, ZuiDateParts } from './date';
import { type ZuiDateService } from './date.service';

/** Which days may be picked. The limits may stand on another calendar than the days. */
export interface ZuiDateLimits {
  readonly minDate?: ZuiDate | null;
  readonly maxDate?: ZuiDate | null;
  readonly allowGregorianDate?: (date: ZuiDate) => boolean;
  readonly allowUmmalquraDate?: (date: ZuiDate) => boolean;
  readonly allowHijriDate?: (date: ZuiDate) => boolean;
}

export function isAvailableDay(limits: ZuiDateLimits, date: ZuiDate | null | undefined): boolean {
  if (!date?.getValid()) return false;
  const { minDate, maxDate, allowGregorianDate, allowUmmalquraDate, allowHijriDate } = limits;
  // The function is chosen by the calendar of the date, not by that of the limits. Without one for
  // that calendar only the limits count.
  const isAllowed = { gregorian: allowGregorianDate, ummalqura: allowUmmalquraDate, hijri: allowHijriDate }[date.calendarType];
  return (isAllowed?.(date) ?? true) && !(minDate && date.compare(minDate) < 0) && !(maxDate && date.compare(maxDate) > 0);
}

/** Whether some day of the month lies within the limits. */
export function isAvailableMonth({ minDate, maxDate }: ZuiDateLimits, type: ZuiCalendarType, year: number, month: number): boolean {
  const [first, last] = [minDate, maxDate].map((date) => date && monthsUntil(date.on(type)));
  // Months count from 0, so March 2024 is 12 * 2024 + 2 = 24290, and January follows December
  // without a gap.
  const months = 12 * year + month;
  return !(first && months < first) && !(last && months > last);
}

export const isAvailableYear = (limits: ZuiDateLimits, type: ZuiCalendarType, year: number) =>
  !(limits.minDate && year < limits.minDate.on(type).year) && !(limits.maxDate && year > limits.maxDate.on(type).year);

const monthsUntil = ({ year, month }: Month) => 12 * year + month;

/** The first and the last day that a picker offers on its calendar. */
export function offeredDays(
  { minDate, maxDate }: ZuiDateLimits,
  type: ZuiCalendarType,
  service: ZuiDateService,
): readonly [ZuiDate, ZuiDate] {
  const [firstYear, lastYear] = YEAR_BOUNDS[type];
  return [
    minDate?.on(type) ?? service.create(type, new ZuiDateParts(firstYear, 0, 1)),
    maxDate?.on(type) ?? service.create(type, new ZuiDateParts(lastYear, 11, daysInMonth(type, lastYear, 11))),
  ];
}

/** The day itself, or the nearest one that is offered. */
export function nearestDay(date: ZuiDate, [first, last]: readonly [ZuiDate, ZuiDate]): ZuiDate {
  // Expects the first day not to lie after the last; otherwise a date before the first still gets
  // the first.
  return date.compare(first) < 0 ? first : date.compare(last) > 0 ? last : date;
}

interface Month {
  readonly year: number;
  readonly month: number;
}
export function nearestMonth(month: Month, [first, last]: readonly [Month, Month]): Month {
  if (monthsUntil(month) < monthsUntil(first)) return first;
  return monthsUntil(month) > monthsUntil(last) ? last : month;
}
