/*
 * Builds the pages for months and for years, shared by the calendar and the month picker, from a
 * set of getters and callbacks. Both read the signals while they build, so a `computed` that calls
 * them follows the year, and `turn` writes that same signal. Choosing is left to the callbacks.
 */
import { type WritableSignal } from '@angular/core';
import { type ZuiCalendarType } from '../dates/calendars';
import { type ZuiDateLimits } from '../dates/limits';
import { type CalendarPage } from './calendar-page';
import { type CalendarTools, monthCells, yearCells, getYearRange } from './cells';

/** The page of a year and that of a decade, which every calendar has. */
export interface YearPagesOptions extends CalendarTools {
  readonly type: () => ZuiCalendarType;
  readonly limits: () => ZuiDateLimits;
  /** The year on show. */
  readonly year: WritableSignal<number>;
  readonly selected: () => { readonly year: number; readonly month: number | null } | null | undefined;
  readonly chooseMonth: (month: number) => void;
  readonly chooseYear: (year: number) => void;
  readonly showYears: () => void;
}

export function monthsPage({ year, ...options }: YearPagesOptions): CalendarPage {
  return {
    titles: [`${year()}`],
    neighbours: [`${year() - 1}`, `${year() + 1}`],
    widen: options.showYears,
    grids: [monthCells(options, options.limits(), options.type(), year(), options.selected(), options.chooseMonth)],
    turn: (step) => year.update((shown) => shown + step),
  };
}

const getYearRangeStr = (year: number) => [getYearRange(year)[0], getYearRange(year).at(-1)].join(' - ');

/**
 * It has no `widen`, so its title can't be pressed.
 */
export function yearsPage({ year, type, limits, selected, chooseYear }: YearPagesOptions): CalendarPage {
  return {
    titles: [getYearRangeStr(year())],
    neighbours: [getYearRangeStr(year() - 10), getYearRangeStr(year() + 10)],
    grids: [yearCells(limits(), type(), year(), selected()?.year, chooseYear)],
    // Ten years although twelve are shown: 2024 shows 2020 - 2031, and a step on 2030 - 2041.
    turn: (step) => year.update((shown) => shown + 10 * step),
  };
}
