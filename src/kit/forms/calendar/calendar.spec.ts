/*
 * Checks the functions behind the calendar without rendering it: how a range takes pressed days,
 * how a month's cells line up with the weekdays and which marks they carry, and which years share
 * a page. Days come from the real date service, and months count from 0, so 2 is March.
 */
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiDateParts, ZuiDateRange } from '../dates/date';
import { ZUI_DATE_CONFIG } from '../dates/date-config';
import { ZuiDatepickerRangeModel } from '../dates/date-models';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiDateService } from '../dates/date.service';
import { dayCells, takeDay, getYearRange } from './cells';

describe('calendar', () => {
  const day = (number: number | null) =>
    number === null ? null : TestBed.inject(ZuiDateService).createGregorianDate(new ZuiDateParts(2024, 2, number));

  // Each row holds the ends before, the day pressed, the ends after, and whether `takeDay` reports
  // the range as complete.
  it.each<[string, [number | null, number | null], number, [number | null, number | null], boolean]>([
    ['begins a range', [null, null], 10, [10, null], false],
    ['ends it', [10, null], 15, [10, 15], true],
    ['ends it on the same day', [10, null], 10, [10, 10], true],
    ['moves its beginning to an earlier day', [10, null], 5, [5, null], false],
    ['begins a new one', [5, 10], 7, [7, null], false],
    ['begins one that has only an end', [null, 10], 7, [7, 10], false],
  ])('%s', (_, [from, to], pressed, after, isComplete) => {
    const model = new ZuiDatepickerRangeModel({ defaultValue: new ZuiDateRange(day(from), day(to)) });
    expect(takeDay(model, day(pressed)!)).toBe(isComplete);
    expect([model.value?.from?.day ?? null, model.value?.to?.day ?? null]).toEqual(after);
  });

  it.each([
    [false, 1],
    [true, 0],
  ])('puts days below their weekdays (Monday first: %s)', (firstWeekDayMonday, places) => {
    // The configuration has to precede the first `inject`, which creates the injector and closes
    // it to further providers.
    TestBed.configureTestingModule({ providers: [provideObrTranslate(), { provide: ZUI_DATE_CONFIG, useValue: { firstWeekDayMonday } }] });
    const tools = { dates: TestBed.inject(ZuiDateService), texts: TestBed.inject(ZuiDateTexts) };
    const model = new ZuiDatepickerRangeModel({ minDate: day(3), defaultValue: new ZuiDateRange(day(4), day(6)) });
    // April 2024 begins on a Monday and has 30 days.
    expect(dayCells(tools, model, { year: 2024, month: 3 }, () => {})).toHaveLength(30 + places);
    // Only the first mark of each cell counts. Days 1 and 2 lie before `minDate`, day 3 has no
    // mark and drops out, then 4, 5 and 6 give start, inside and end.
    const marks = dayCells(tools, model, { year: 2024, month: 2 }, () => {}).flatMap((cell) => cell?.marks.slice(0, 1) ?? []);
    expect(marks.slice(0, 5)).toEqual(['isDisabled', 'isDisabled', 'isFromDate', 'isInRange', 'isToDate']);
  });

  it('shows twelve years from the beginning of a decade', () => {
    expect([2020, 2024].map((year) => [getYearRange(year)[0], getYearRange(year).at(-1)])).toEqual([
      [2020, 2031],
      [2020, 2031],
    ]);
  });
});
