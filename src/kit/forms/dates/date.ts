import { type CalendarDate, GregorianCalendar, toCalendar } from '@internationalized/date';
import { calendarDay, calendarOf, daysInMonth, type ZuiCalendarType } from './calendars';
import { type ZuiDateService } from './date.service';

/** Numbers that are taken as they are, months counted from 0. */
export class ZuiDateParts {
  constructor(
    readonly year: number,
    readonly month: number,
    readonly day: number,
  ) {}
}

/** A distance from today. Only a Gregorian date takes years and months. */
export interface ZuiDateOffset {
  readonly addYears?: number;
  readonly addMonths?: number;
  readonly addDays?: number;
}

export type ZuiDateSource = Date | ZuiDateParts | ZuiDateOffset | null | undefined;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** A day on one of three calendars, without time and time zone. */
export abstract class ZuiDate {
  year!: number;
  /** From 0. */
  month!: number;
  day!: number;

  /** The texts of this date alone, in place of those of the app. */
  toStringConverter?: (date: ZuiDate) => string;
  toJSONConverter?: (date: ZuiDate) => string;

  abstract get calendarType(): ZuiCalendarType;

  constructor(
    protected readonly dateService: ZuiDateService,
    source?: ZuiDateSource,
  ) {
    if (source instanceof ZuiDateParts) {
      Object.assign(this, source);
      return;
    }
    const date = source instanceof Date ? source : new Date();
    this.#take(calendarDay('gregorian', date.getFullYear(), date.getMonth(), date.getDate()));
    if (!source || source instanceof Date) return;
    if (source.addYears) this.addYears(source.addYears);
    if (source.addMonths) this.addMonths(source.addMonths);
    if (source.addDays) this.addDays(source.addDays);
  }

  get dayStr(): string {
    return twoDigits(this.day);
  }

  get monthStr(): string {
    return twoDigits(this.month + 1);
  }

  addDays(days: number): void {
    this.#take(this.#calendarDay.add({ days }));
  }

  addMonths(_months: number): void {
    throw new Error('Method not implemented.');
  }

  addYears(_years: number): void {
    throw new Error('Method not implemented.');
  }

  /** Whether its calendar has such a day. */
  getValid(): boolean {
    const { year, month, day } = this;
    if (![year, month, day].every(Number.isInteger) || year < 1 || month < 0 || month > 11) return false;
    return day >= 1 && day <= daysInMonth(this.calendarType, year, month);
  }

  /** The local start of the day. */
  getDate(): Date {
    const { year, month, day } = toCalendar(this.#calendarDay, new GregorianCalendar());
    const date = new Date(2000, month - 1, day);
    // The constructor takes years below 100 for those of the last century.
    date.setFullYear(year, month - 1, day);
    return date;
  }

  /** The same day on another calendar. */
  on(type: ZuiCalendarType): ZuiDate {
    return type === this.calendarType ? this : this.dateService.create(type, this.getDate());
  }

  /** Below 0 when it lies before the other day, whatever their calendars. */
  compare(other: ZuiDate): number {
    return this.#calendarDay.compare(other.#calendarDay);
  }

  toString(): string {
    return this.dateService.toString(this);
  }

  toJSON(): string | null {
    return this.dateService.toJSON(this);
  }

  get #calendarDay(): CalendarDate {
    return calendarDay(this.calendarType, this.year, this.month, this.day);
  }

  #take(date: CalendarDate): void {
    const { year, month, day } = toCalendar(date, calendarOf(this.calendarType));
    Object.assign(this, { year, month: month - 1, day });
  }
}

export class ZuiGregorianDate extends ZuiDate {
  get calendarType() {
    return 'gregorian' as const;
  }

  getUmmalquraDate(): ZuiUmmalquraDate {
    return this.on('ummalqura') as ZuiUmmalquraDate;
  }

  getHijriDate(): ZuiHijriDate {
    return this.on('hijri') as ZuiHijriDate;
  }

  /** A day that the other month lacks runs on into the month after it. */
  override addMonths(months: number): void {
    const date = this.getDate();
    date.setMonth(date.getMonth() + months);
    Object.assign(this, { year: date.getFullYear(), month: date.getMonth(), day: date.getDate() });
  }

  override addYears(years: number): void {
    this.addMonths(12 * years);
  }
}

abstract class ZuiIslamicDate extends ZuiDate {
  getZuiGregorianDate(): ZuiGregorianDate {
    return this.on('gregorian') as ZuiGregorianDate;
  }
}

export class ZuiUmmalquraDate extends ZuiIslamicDate {
  get calendarType() {
    return 'ummalqura' as const;
  }
}

export class ZuiHijriDate extends ZuiIslamicDate {
  get calendarType() {
    return 'hijri' as const;
  }
}

/** Two days, of which either may be missing. */
export class ZuiDateRange {
  constructor(
    public from?: ZuiDate | null,
    public to?: ZuiDate | null,
  ) {}

  hasFromAndTo(): boolean {
    return !!this.from && !!this.to;
  }

  isToLessThanFrom(): boolean {
    return !!this.from && !!this.to && this.to.compare(this.from) < 0;
  }

  get calendarType(): ZuiCalendarType | undefined {
    return this.from?.calendarType;
  }

  on(type: ZuiCalendarType): ZuiDateRange {
    return new ZuiDateRange(this.from?.on(type), this.to?.on(type));
  }
}

export const isGregorianDate = (value: unknown): value is ZuiGregorianDate => value instanceof ZuiGregorianDate;
export const isUmmalquraDate = (value: unknown): value is ZuiUmmalquraDate => value instanceof ZuiUmmalquraDate;
export const isHijriDate = (value: unknown): value is ZuiHijriDate => value instanceof ZuiHijriDate;
export const isDateRange = (value: unknown): value is ZuiDateRange => value instanceof ZuiDateRange;

const isRangeOn =
  (type: ZuiCalendarType) =>
  (value: unknown): value is ZuiDateRange =>
    isDateRange(value) && [value.from, value.to].every((end) => !end || end.calendarType === type);
export const isGregorianDateRange = isRangeOn('gregorian');
export const isUmmalquraDateRange = isRangeOn('ummalqura');
export const isHijriDateRange = isRangeOn('hijri');
