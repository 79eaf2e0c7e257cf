/*
 * Checks dates on the Gregorian, Umm al-Qura and Hijri calendars, the limits within which they may
 * be picked, and the field models that hold them. A helper turns short texts into dates through
 * the injected service. That service is fetched anew before each test, so a test that changes the
 * configuration must also replace the shared variable. Results are mostly compared as JSON, which
 * shows on which calendar a date stands.
 */
import { TestBed } from '@angular/core/testing';
import { ZuiValidators } from '../model/validators';
import { type ZuiCalendarType } from './calendars';
import { ZuiDateParts, ZuiDateRange } from './date';
import { ZUI_DATE_CONFIG } from './date-config';
import { ZuiDatepickerModel, ZuiDatepickerRangeModel } from './date-models';
import { ZuiDateService } from './date.service';
import { isAvailableDay, isAvailableMonth, isAvailableYear, nearestDay, offeredDays } from './limits';
import { ZuiMonthpickerModel } from './month-model';

let service: ZuiDateService;
beforeEach(() => (service = TestBed.inject(ZuiDateService)));
/**
 * Months in the text count from 1, those of the parts from 0: '2024-3-5' becomes year 2024, month
 * 2, date 5. Days that don't exist are passed on as they are, so that tests can build invalid
 * dates.
 */
const day = (text: string, type: ZuiCalendarType = 'gregorian') => {
  const [year, month, date] = text.split('-').map(Number);
  return service.create(type, new ZuiDateParts(year, month - 1, date));
};

describe('kit dates', () => {
  it.each<[string, ZuiCalendarType, string | null, string]>([
    ['2024-3-5', 'gregorian', '2024-03-05', '05/03/2024'],
    ['987-3-4', 'gregorian', '987-03-04', '04/03/987'],
    ['2024-4-31', 'gregorian', null, ''],
    ['1445-9-30', 'ummalqura', '1445-09-30', '30/09/1445'],
    ['1445-10-30', 'ummalqura', null, ''],
  ])('%s (%s) is %s as JSON and %s as text', (text, type, json, shown) => {
    // Month and day are padded to two digits, the year 987 is not. A day its month lacks, such as
    // 31 April, gives null and an empty text instead of rolling over.
    expect([day(text, type).toJSON(), `${day(text, type)}`]).toEqual([json, shown]);
  });

  it('move by days on their own calendar, by months only on the Gregorian one', () => {
    const leapDay = day('2024-3-1');
    leapDay.addDays(-1);
    const afterJanuary = day('2023-1-31');
    // There is no 31 February, so the surplus runs on: 2023 has 28 days in that month, which makes
    // it 3 March.
    afterJanuary.addMonths(1);
    const endOfRamadan = day('1445-9-30', 'ummalqura');
    // Month 9 of 1445 has 30 days on this calendar, so one more day begins month 10.
    endOfRamadan.addDays(1);
    expect([leapDay, afterJanuary, endOfRamadan].map(String)).toEqual(['29/02/2024', '03/03/2023', '01/10/1445']);
    expect(() => endOfRamadan.addMonths(1)).toThrow('Method not implemented.');
    expect(() => service.createHijriDate({ addYears: 1 })).toThrow('Method not implemented.');
  });

  // The zones lie on both sides of UTC, so a conversion that slips by some hours would show as a
  // wrong day in one of them.
  it.each(['Asia/Riyadh', 'America/Los_Angeles', 'Pacific/Auckland'])('are the same day on every calendar in %s', (zone) => {
    vi.stubEnv('TZ', zone);
    // Proves that the stubbed zone took effect; at an offset of 0 the checks below would show
    // nothing.
    expect(new Date(2024, 0, 1).getTimezoneOffset()).not.toBe(0);
    const date = day('1445-9-1', 'ummalqura');
    expect([date.on('gregorian').toJSON(), date.getDate().getHours()]).toEqual(['2024-03-11', 0]);
    expect(date.on('hijri').on('gregorian').on('ummalqura').toJSON()).toBe('1445-09-01');
    // One minute before midnight still counts as the local day. In Los Angeles it is already 12
    // March by UTC, so reading the UTC day would give 1445-09-02.
    expect(service.createUmmalquraDate(new Date(2024, 2, 11, 23, 59)).toJSON()).toBe('1445-09-01');
    vi.unstubAllEnvs();
  });

  it('take what the app sets, and keep the rest', () => {
    // The first service was already injected before the test, and a test bed in use takes no more
    // providers until it is reset.
    TestBed.resetTestingModule().configureTestingModule({ providers: [{ provide: ZUI_DATE_CONFIG, useValue: { separator: '-' } }] });
    service = TestBed.inject(ZuiDateService);
    // The new separator appears in the configuration, while the text of a date keeps its slashes.
    expect([service.getDateConfig().separator, `${day('2024-3-5')}`]).toEqual(['-', '05/03/2024']);
  });
});

describe('limits of dates', () => {
  it('include both ends, on whatever calendar, and whatever a screen refuses', () => {
    // 1445-9-1 is 11 March 2024, so the days from 11 to 15 March are open.
    const limits = { minDate: day('1445-9-1', 'ummalqura'), maxDate: day('2024-3-15') };
    const isFriday = (date: { getDate(): Date }) => date.getDate().getDay() === 5;
    const available = ['2024-3-10', '2024-3-11', '2024-3-15', '2024-3-16', '2024-3-32'].map((text) => isAvailableDay(limits, day(text)));
    expect(available).toEqual([false, true, true, false, false]);
    // 15 March 2024 is a Friday: within the limits, but refused by the function.
    expect(isAvailableDay({ ...limits, allowGregorianDate: (date) => !isFriday(date) }, day('2024-3-15'))).toBe(false);
    // These months count from 0, so February, March and April are asked for.
    expect([1, 2, 3].map((month) => isAvailableMonth(limits, 'gregorian', 2024, month))).toEqual([false, true, false]);
    expect([1444, 1445].map((year) => isAvailableYear(limits, 'ummalqura', year))).toEqual([false, true]);
  });

  it('hold the day on which a picker begins', () => {
    // Without a last day the calendar's own end holds, which pulls the year 2400 back to
    // 2220-12-31.
    const offered = offeredDays({ minDate: day('2025-1-1') }, 'gregorian', service);
    expect([day('2024-12-31'), day('2025-6-1'), day('2400-1-1')].map((date) => nearestDay(date, offered).toJSON())).toEqual([
      '2025-01-01',
      '2025-06-01',
      '2220-12-31',
    ]);
  });
});

describe('models of dates', () => {
  it('hold their value on their own calendar', () => {
    const model = new ZuiDatepickerModel({ calendarType: 'ummalqura', defaultValue: day('2024-3-11') });
    expect([model.value?.toJSON(), model.gregorianDate?.toJSON()]).toEqual(['1445-09-01', '2024-03-11']);
    // Switching between the two Islamic calendars leaves the value where it is; only the switch to
    // Gregorian below converts it.
    model.calendarType = 'hijri';
    expect(model.value?.calendarType).toBe('ummalqura');
    model.calendarType = 'gregorian';
    expect(model.value?.toJSON()).toBe('2024-03-11');
    // A day written for another calendar is converted to the model's own, here to Gregorian.
    model.ummalquraDate = day('1445-9-2', 'ummalqura');
    expect(model.value?.toJSON()).toBe('2024-03-12');
    model.clear();
    expect([model.value, model.hijriDate]).toEqual([null, null]);
  });

  it('take the empty text as no date', () => {
    const model = new ZuiDatepickerModel({ defaultValue: '' as never });
    expect(model.value).toBeNull();
    model.value = day('2024-3-11');
    model.setValueNoEmit('' as never);
    expect(model.value).toBeNull();
  });

  it('want both ends of a range, in their order, until a screen writes other checks', () => {
    const model = new ZuiDatepickerRangeModel({ validators: [ZuiValidators.required] });
    const errors = (from?: string, to?: string) => {
      // Gives the names of the failed checks, or an empty list when the model reports no errors.
      model.value = new ZuiDateRange(from ? day(from) : null, to ? day(to) : null);
      return Object.keys(model.getItemErrors() ?? {});
    };
    expect([errors(), errors('2024-3-10'), errors('2024-3-10', '2024-3-5'), errors('2024-3-10', '2024-3-10')]).toEqual([
      ['required'],
      ['required'],
      ['toGreaterThanFromDates'],
      [],
    ]);
    // Writing the checks also drops the built-in one for the order of both ends, and resetting the
    // field brings it back. Equal ends count as ordered.
    model.validators = [];
    expect(errors('2024-3-10', '2024-3-5')).toEqual([]);
    model.resetField();
    expect(errors('2024-3-10', '2024-3-5')).toEqual(['toGreaterThanFromDates']);
  });

  it('empty a month when its calendar changes, and at the beginning', () => {
    const month = { year: 2024, month: 2 };
    const model = new ZuiMonthpickerModel({ defaultValue: month });
    const first = model.value;
    model.resetValue();
    const reset = model.value;
    model.calendarType = 'ummalqura';
    expect([first, reset, model.value]).toEqual([null, month, null]);
  });
});
