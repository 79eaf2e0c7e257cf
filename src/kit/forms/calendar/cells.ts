/*
 * Turns a date model into cells to press and a pressed day back into a model value, without any
 * component or signal of its own. The calendars call `startOf` to find the month to open, fill
 * their pages with `dayCells`, `monthCells` or `yearCells`, and call `takeDay` from the `choose`
 * callback of a day. Months count from 0, and years, months and days are numbers of the model's
 * calendar type.
 */
import { daysInMonth, type ZuiCalendarType } from '../dates/calendars';
import { type ZuiDate, ZuiDateParts, ZuiDateRange } from '../dates/date';
import { ZuiDatepickerModel, type ZuiDatepickerRangeModel } from '../dates/date-models';
import { type ZuiDateTexts } from '../dates/date-texts';
import { type ZuiDateService } from '../dates/date.service';
import { isAvailableDay, isAvailableMonth, isAvailableYear, nearestDay, offeredDays, type ZuiDateLimits } from '../dates/limits';
import { numbers } from '../pickers/month-wheels';

export type DateModel = ZuiDatepickerModel | ZuiDatepickerRangeModel;

/** Something to press in a calendar. */
export interface CalendarCell {
  readonly text: string;
  /** What a screen reader says in place of the text. */
  readonly label?: string;
  /** Classes of its state. */
  readonly marks: readonly string[];
  readonly choose: () => void;
}

export interface CalendarTools {
  readonly dates: ZuiDateService;
  readonly texts: ZuiDateTexts;
}

/**
 * Names with a truthy value, in the order they are written.
 */
const marksOf = (marks: Readonly<Record<string, unknown>>) => Object.keys(marks).filter((name) => marks[name]);

/** The first and the last day that the field holds. */
export function endsOf({ value }: DateModel): readonly [ZuiDate?, ZuiDate?] {
  // A single date fills just the first place, so `to` is undefined and no day counts as in a
  // range.
  return value instanceof ZuiDateRange ? [value.from ?? undefined, value.to ?? undefined] : [value ?? undefined];
}

/** Where a calendar opens. */
export function startOf({ dates }: Pick<CalendarTools, 'dates'>, model: DateModel): ZuiDate {
  const [from, to] = endsOf(model);
  // The beginning goes before the end, and an empty field falls back on the date service's default
  // day. The day changes to the model's calendar because the offered days are asked for in that
  // type too.
  const day = (from ?? to ?? dates.createGregorianDate()).on(model.calendarType);
  return nearestDay(day, offeredDays(model, model.calendarType, dates));
}

/** Takes a day that was pressed. True once the field holds all that it asks for. */
export function takeDay(model: DateModel, day: ZuiDate): boolean {
  if (model instanceof ZuiDatepickerModel) {
    model.value = day;
    return true;
  }
  const [from, to] = endsOf(model);
  // The same day may end a range, but a press before the beginning starts anew: with 10 held, 15
  // gives 10 to 15, and 5 gives 5 without an end.
  const isEnd = !!from && !to && day.compare(from) >= 0;
  // Holding only an end of 10, a press on 7 keeps it, while 12 would lie after it and drops it.
  const isNewStartOf = !from && to && day.compare(to) <= 0;
  model.value = isEnd ? new ZuiDateRange(from, day) : new ZuiDateRange(day, isNewStartOf ? to : null);
  return isEnd;
}

/** The days of a month below their weekdays: empty places come before the first. */
export function dayCells(
  { dates, texts }: CalendarTools,
  model: DateModel,
  { year, month }: { readonly year: number; readonly month: number },
  choose: (day: ZuiDate) => void,
): readonly (CalendarCell | null)[] {
  const type = model.calendarType;
  const today = dates.create(type);
  const [from, to] = endsOf(model);
  const last = daysInMonth(type, year, month);
  const isSame = (day: ZuiDate, other?: ZuiDate) => !!other && day.compare(other) === 0;

  const name = `${texts.month(type, month)} ${year}`;
  const weekday = dates
    .create(type, new ZuiDateParts(year, month, 1))
    .getDate()
    .getDay();

  const cells = numbers(1, last).map((number) => {
    const day = dates.create(type, new ZuiDateParts(year, month, number));
    const isDisabled = !isAvailableDay(model, day);
    const isToday = isSame(day, today);
    const marks = marksOf({
      isDisabled,
      isToday,
      isInitial: isToday,
      isFromDate: isSame(day, from),
      isToDate: isSame(day, to),
      isSelected: isSame(day, from) || isSame(day, to),
      isInRange: from && to && day.compare(from) >= 0 && day.compare(to) <= 0,
      isFirstDayOfMonth: number === 1,
      isLastDayOfMonth: number === last,
    });
    // `getDay` counts from Sunday as 0. For a month that begins on a Friday (5), day 4 gives (5 +
    // 4 - 1) % 7 = 1, Monday.
    const label = `${day.dayStr} ${name}, ${texts.weekday((weekday + number - 1) % 7)}`;
    return { text: day.dayStr, label, marks, choose: () => choose(day) };
  });
  // The 7 keeps the sum from going negative: a month beginning on Sunday (0) with Monday first
  // gets (0 + 7 - 1) % 7 = 6 empty places, with Sunday first none.
  const before = (weekday + 7 - Number(dates.getDateConfig().firstWeekDayMonday)) % 7;
  return [...Array<null>(before).fill(null), ...cells];
}

/**
 * A selection without a month, or of another year, marks nothing as selected.
 */
export function monthCells(
  { texts }: CalendarTools,
  limits: ZuiDateLimits,
  type: ZuiCalendarType,
  year: number,
  selected: { readonly year: number; readonly month: number | null } | null | undefined,
  choose: (month: number) => void,
): readonly CalendarCell[] {
  return numbers(0, 11).map((month) => ({
    text: type === 'gregorian' ? texts.shortMonth(type, month) : texts.month(type, month),
    marks: marksOf({
      isDisabled: !isAvailableMonth(limits, type, year, month),
      isSelected: selected?.year === year && selected.month === month,
      isUmmalqura: type === 'ummalqura',
      isHijri: type === 'hijri',
    }),
    choose: () => choose(month),
  }));
}

/** Twelve years from the beginning of the decade, so that pages share two. */
export const getYearRange = (year: number) => numbers(year - (year % 10), year - (year % 10) + 11);

/**
 * A selected year that two pages share is marked on both: 2030 is on the page 2020 to 2031 and
 * begins the next.
 */
export const yearCells = (
  limits: ZuiDateLimits,
  type: ZuiCalendarType,
  year: number,
  selected: number | undefined,
  choose: (year: number) => void,
): readonly CalendarCell[] =>
  getYearRange(year).map((each) => ({
    text: `${each}`,
    marks: marksOf({ isDisabled: !isAvailableYear(limits, type, each), isSelected: each === selected }),
    choose: () => choose(each),
  }));
