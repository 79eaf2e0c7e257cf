import { computed, inject, linkedSignal } from '@angular/core';
import { type ZuiCalendarType } from '../dates/calendars';
import { ZuiDateTexts } from '../dates/date-texts';
import { type ZuiPickerWheel } from './picker-sheet';

interface Month {
  readonly year: number;
  readonly month: number;
}
export interface ZuiMonthWheelsOptions {
  readonly type: () => ZuiCalendarType;
  /** What the wheels begin with, and begin anew with when it changes. */
  readonly start: () => Month;
  readonly first: () => Month;
  readonly last: () => Month;
}

/** All whole numbers between the two, both included. */
export const numbers = (first: number, last: number) => Array.from({ length: Math.max(last - first + 1, 0) }, (_, i) => first + i);

/**
 * The value of a wheel whose list follows from another wheel. It keeps its number where the list still has it, and takes
 * the nearest otherwise.
 */
export function dependentValue<Start>(start: () => Start, valueOf: (start: Start) => number, list: () => readonly number[]) {
  return linkedSignal<{ start: Start; list: readonly number[] }, number>({
    source: () => ({ start: start(), list: list() }),
    computation: (now, before) => {
      const value = before?.source.start === now.start ? before.value : valueOf(now.start);
      return Math.max(Math.min(value, now.list.at(-1) ?? value), now.list[0] ?? value);
    },
  });
}

/** A wheel for the year and one for the month, which offers only what the limits leave of that year. */
export function monthWheels({ type, start, first, last }: ZuiMonthWheelsOptions) {
  const texts = inject(ZuiDateTexts);
  const years = computed(() => numbers(first().year, last().year));
  const year = dependentValue(start, (month) => month.year, years);
  const months = computed(() => numbers(year() === first().year ? first().month : 0, year() === last().year ? last().month : 11));
  const month = dependentValue(start, (month) => month.month, months);

  return {
    year,
    month,
    yearWheel: computed<ZuiPickerWheel>(() => ({
      label: texts.label('year'),
      items: years().map((value) => ({ value, description: `${value}` })),
      value: year,
    })),
    monthWheel: computed<ZuiPickerWheel>(() => ({
      label: texts.label('month'),
      items: months().map((value) => ({ value, description: texts.shortMonth(type(), value) })),
      value: month,
    })),
  };
}
