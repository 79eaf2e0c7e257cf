/*
 * Sets out how dates and months are written and where a week starts, with a token that takes just
 * the settings an app changes and a full set of defaults for the rest.
 */
import { InjectionToken } from '@angular/core';
import { type ZuiDate } from './date';
import { type ZuiMonthpickerValue } from './month-model';

export interface ZuiDateConfig {
  readonly toStringConverter: (date: ZuiDate) => string;
  readonly toJSONConverter: (date: ZuiDate) => string;
  readonly monthToStringConverter: (value: ZuiMonthpickerValue, month: string) => string;
  /** Between day, month and year of a typed date. */
  readonly separator: string;
  readonly firstWeekDayMonday: boolean;
}

export const ZUI_DATE_CONFIG = new InjectionToken<Partial<ZuiDateConfig>>('date-config');

/**
 * 5 March 2025 gives 05/03/2025 here and 2025-03-05 below; monthStr is already padded and counted
 * from 1.
 */
export const defaultDateToString = (date: ZuiDate) => [date.dayStr, date.monthStr, date.year].join('/');
export const defaultDateToJSON = (date: ZuiDate) => [date.year, date.monthStr, date.dayStr].join('-');
export const defaultMonthToString = ({ year }: ZuiMonthpickerValue, month: string) => `${month} ${year}`;

export const DEFAULT_DATE_CONFIG: ZuiDateConfig = {
  toStringConverter: defaultDateToString,
  toJSONConverter: defaultDateToJSON,
  monthToStringConverter: defaultMonthToString,
  separator: '/',
  firstWeekDayMonday: false,
};
