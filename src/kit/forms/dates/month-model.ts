import { ZuiDescribedFieldModel, type ZuiFieldModelOptions } from '../model/field-model';
import { flag, given, withOptions } from '../model/options';
import { type ZuiCalendarType } from './calendars';
import { type ZuiDate } from './date';
import { calendarType } from './date-models';
import { type ZuiDateService } from './date.service';

/** Months count from 0. Without one it is a year of which no month is chosen yet. */
export interface ZuiMonthpickerValue {
  readonly year: number;
  readonly month: number | null;
}

export const isWholeMonth = (value: ZuiMonthpickerValue | null | undefined): value is { year: number; month: number } =>
  typeof value?.month === 'number' && typeof value.year === 'number';

const getDefaultYear = (type: ZuiCalendarType, dates: ZuiDateService) => dates.create(type === 'gregorian' ? type : 'ummalqura').year;

export const ZuiMonthpickerValueUtils = {
  isValidMonthpickerModel: isWholeMonth,
  getDefaultYear,
  getDefaultValue: (type: ZuiCalendarType, dates: ZuiDateService): ZuiMonthpickerValue => ({ year: getDefaultYear(type, dates), month: 0 }),
  getDefaultValueOnlyYear: (type: ZuiCalendarType, dates: ZuiDateService): ZuiMonthpickerValue => ({
    year: getDefaultYear(type, dates),
    month: null,
  }),
};

/** A month of a year. Another calendar empties it. */
export class ZuiMonthpickerModel extends withOptions(ZuiDescribedFieldModel<ZuiMonthpickerValue | null>, {
  calendarType,
  /** The customer may switch between the Gregorian and the Umm al-Qura calendar. */
  allowCalendarTypes: flag(false),
  minDate: given<ZuiDate | null>(null),
  maxDate: given<ZuiDate | null>(null),
}) {
  /** It begins empty, also with a default value, which only `resetValue` brings. */
  protected override applyParams(params: ZuiFieldModelOptions<ZuiMonthpickerValue | null>): void {
    super.applyParams({ calendarType: 'gregorian', ...params } as typeof params);
  }

  protected override optionChanged(name: string): void {
    if (name === 'calendarType') this.value = null;
    super.optionChanged(name);
  }
}
