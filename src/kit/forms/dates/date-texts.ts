/*
 * Builds the English texts of the date pickers from small tables and looks up names through the
 * translation service. The order of the weekday and month tables is part of the logic: a number
 * picks a name by its place among the keys, and that name becomes part of a text key. The
 * constructor hands over the English texts as defaults before a method can ask for one. Texts are
 * looked up at each call and not kept here.
 */
import { inject, Injectable } from '@angular/core';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslateService } from '@framework/i18n/translate-service';
import { buildCalendarTypeOptions, type ZuiCalendarType } from './calendars';
import { type ZuiDate } from './date';
import { ZuiDateService } from './date.service';

/**
 * Sunday comes first because Date.getDay() gives 0 for Sunday and weekday() uses that number as an
 * index.
 */
const weekdays = { sunday: 'Sun', monday: 'Mon', tuesday: 'Tue', wednesday: 'Wed', thursday: 'Thu', friday: 'Fri', saturday: 'Sat' };
const gregorianMonths = {
  january: 'January',
  february: 'February',
  march: 'March',
  april: 'April',
  may: 'May',
  june: 'June',
  july: 'July',
  august: 'August',
  september: 'September',
  october: 'October',
  november: 'November',
  december: 'December',
};
/**
 * The keys become parts of text keys, and their order gives the number of the month: ramadan
 * stands at index 8, so its short text is '09'.
 */
const islamicMonths = {
  muharram: 'Muhárram',
  safar: 'Safar',
  'rabi_al-awwal': 'Rabi" al-Awwal',
  'rabi_al-akhir': 'Rabi" al-akhir',
  'yumada_al-wula': 'Yumada al-Wula',
  'yumaada_al-akhir': 'Yumaada al-Akhir',
  rayab: 'Rayab',
  shaaban: 'Shaabán',
  ramadan: 'Ramadán',
  shawwal: 'Shawwal',
  'tho_al-qadah': 'Du al-Qa"da',
  'tho_al-hijjah': 'Du al-Hiyya',
};
type Weekday = keyof typeof weekdays;
type Month = keyof typeof gregorianMonths | keyof typeof islamicMonths;
/**
 * The const assertion keeps the literal type, so that KnownTexts below can list the exact keys:
 * january becomes zui-component.datepicker.label-january.
 */
const key = <N extends string>(name: N) => `zui-component.datepicker.label-${name}` as const;

const months: Readonly<Record<ZuiCalendarType, readonly Month[]>> = {
  gregorian: Object.keys(gregorianMonths) as Month[],
  ummalqura: Object.keys(islamicMonths) as Month[],
  hijri: Object.keys(islamicMonths) as Month[],
};

const labels = {
  'zui-component.datepicker.label-gregorian': 'Gregorian',
  'zui-component.datepicker.label-ummalqura': 'Ummalqura',
  'zui-component.datepicker.label-hijri': 'Hijri',
  'zui-component.datepicker.label-done': 'Done',
  'zui-component.datepicker.label-cancel': 'Cancel',
  'zui-component.datepicker.label-clear': 'Clear Selection',
  'zui-component.datepicker.label-day': 'Day',
  'zui-component.datepicker.label-month': 'Month',
  'zui-component.datepicker.label-year': 'Year',
  'zui-component.datepicker.popup-from-label': 'From',
  'zui-component.datepicker.popup-to-label': 'To',
};

/** English texts of all date pickers. */
const texts: Readonly<Record<string, string>> = {
  ...labels,
  ...Object.fromEntries(Object.entries(weekdays).map(([name, text]) => [`${key(name)}-short`, text])),
  ...Object.fromEntries(
    Object.entries(gregorianMonths).flatMap(([name, text]) => [
      [key(name), text],
      [`${key(name)}-short`, text.slice(0, 3)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(islamicMonths).flatMap(([name, text], i) => [
      [key(name), text],
      [`${key(name)}-short`, String(i + 1).padStart(2, '0')],
    ]),
  ),
};

/**
 * Adds these keys to the type of known texts, with no effect at run time. Weekdays appear in the
 * short form alone, since the table of texts has no long one.
 */
declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    dates: keyof typeof labels | ReturnType<typeof key<Month>> | `${ReturnType<typeof key<Month | Weekday>>}-short`;
  }
}

/**
 * Sorts out the irregular days: 1, 21 and 31 take st, 2 and 22 take nd, 3 and 23 take rd, while
 * 11, 12 and 13 take th.
 */
const englishOrdinals = new Intl.PluralRules('en', { type: 'ordinal' });
const endings: Readonly<Record<string, string>> = { one: 'st', two: 'nd', few: 'rd', other: 'th' };

/** Names of days, months and calendars. Where a template or `computed` asks, they follow the language. */
@Injectable({ providedIn: 'root' })
export class ZuiDateTexts {
  readonly #texts = inject(TranslateService);
  readonly #language = inject(CodeLanguageService).current;
  /**
   * Read once when the service is made, so the first day of the week stays the same for its
   * lifetime.
   */
  readonly #isMondayFirst = inject(ZuiDateService).getDateConfig().firstWeekDayMonday;

  constructor() {
    inject(DefaultLocalesService).setDefaultLocales(texts);
  }

  label(name: 'done' | 'cancel' | 'clear' | 'day' | 'month' | 'year' | ZuiCalendarType): string {
    return this.#texts.instant(key(name));
  }

  /** The title of the picker while it asks for one end of a range. */
  endOfRange(end: 'from' | 'to'): string {
    return this.#texts.instant(`zui-component.datepicker.popup-${end}-label`);
  }

  month(type: ZuiCalendarType, month: number): string {
    return this.#texts.instant(key(months[type][month]));
  }

  /** A number on the Islamic calendars. */
  shortMonth(type: ZuiCalendarType, month: number): string {
    return this.#texts.instant(`${key(months[type][month])}-short`);
  }

  /** From 0 for Sunday. */
  weekday(day: number): string {
    return this.#texts.instant(`${key((Object.keys(weekdays) as Weekday[])[day])}-short`);
  }

  /** "Mon 3rd Mar 2025". Only English numbers its days that way. */
  getDateFormated(date: ZuiDate): string {
    const { day, month, year, calendarType } = date;
    const ending = this.#language().code === 'en' ? endings[englishOrdinals.select(day)] : '';
    // The short Islamic name is a number and would read as '1st 09', so the full name is used
    // there: '1st Ramadán'.
    const name = calendarType === 'gregorian' ? this.shortMonth(calendarType, month) : this.month(calendarType, month);
    // getDate() gives the same day as a native Date, so getDay() fits Islamic dates too.
    return `${this.weekday(date.getDate().getDay())} ${day}${ending} ${name} ${year}`;
  }

  /** In the order of the week. */
  weekdays(): readonly string[] {
    // With Monday first the indexes run from 1 to 6, and the last one wraps round: 7 % 7 = 0,
    // which is Sunday.
    return Array.from({ length: 7 }, (_, i) => this.weekday((i + Number(this.#isMondayFirst)) % 7));
  }

  /** The choices of the switch between calendars. */
  calendarOptions(types: readonly ZuiCalendarType[]): { text: string; value: ZuiCalendarType }[] {
    return buildCalendarTypeOptions(types, this.label('gregorian'), this.label('ummalqura'), this.label('hijri'));
  }
}
