/*
 * Tests the wheel sheets through the real service, overlay and DOM instead of calling the
 * components. Each test builds a model, opens a sheet, turns wheels by key events and reads back
 * what the wheels announce or what the model holds. `open` wraps a sheet in helpers for this, and
 * `settle` has to run after every step that the page must draw.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { type ZuiOverlay } from '@kit/foundation/overlay/overlay';
import { ZuiDateParts } from '../dates/date';
import { ZuiDatepickerModel } from '../dates/date-models';
import { ZuiDateService } from '../dates/date.service';
import { ZuiMonthpickerModel } from '../dates/month-model';
import { ZuiTime } from '../dates/time';
import { ZuiTimepickerModel } from '../dates/time-model';
import { ZuiDatepickerService } from './datepicker.service';

let pickers: ZuiDatepickerService;
let dates: ZuiDateService;
// A fresh test bed gives each test a new service. Some tests leave their sheet open, and a service
// kept from before would return that one instead of opening another.
beforeEach(() => {
  TestBed.configureTestingModule({ providers: [provideRouter([]), provideObrTranslate()] });
  pickers = TestBed.inject(ZuiDatepickerService);
  dates = TestBed.inject(ZuiDateService);
});

/**
 * Real time, so that rendering and the slide can pass. Done is not allowed until the sheet is
 * shown.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 30));
async function open(overlay: ZuiOverlay) {
  await settle();
  const sheet = overlay.overlayRef.overlayElement;
  // Asked anew each time, since turning one wheel can redraw the others.
  const wheels = () => [...sheet.querySelectorAll('[role=spinbutton]')];
  return {
    // No texts are loaded here: keys stand in their place.
    shown: () => wheels().map((wheel) => wheel.getAttribute('aria-valuetext')!.replace(/.*label-(.{2,3}).*/, '$1')),
    // Wheels count from 0 in the order of the sheet. ArrowDown goes to the next higher entry,
    // ArrowUp to the one before.
    turn: async (wheel: number, key: string) => {
      wheels()[wheel].dispatchEvent(new KeyboardEvent('keydown', { key }));
      await settle();
    },
    done: sheet.querySelector<HTMLButtonElement>('.zui-picker__done')!,
  };
}
/**
 * Months are written from 1 here but count from 0 in the parts: '2024-1-31' becomes 2024, 0, 31.
 */
const day = (text: string) => {
  const [year, month, date] = text.split('-').map(Number);
  return dates.createGregorianDate(new ZuiDateParts(year, month - 1, date));
};

describe('wheels for a time', () => {
  // Time, format, step, what the wheels show and what Done stores. 11:50 in steps of 15 rounds up
  // to 60 minutes and so carries to 12:00, and 23:50 carries to 0:00. 10:58 in steps of 7 would
  // give 63, which is beyond the hour, so the minutes go back to 0 and the hour stays 10.
  it.each<[string, '12-hour' | '24-hour', number, string[], string]>([
    ['0:00', '12-hour', 1, ['12', '00', 'am'], '0:00'],
    ['12:00', '12-hour', 1, ['12', '00', 'pm'], '12:00'],
    ['17:05', '12-hour', 5, ['5', '05', 'pm'], '17:05'],
    ['11:50', '12-hour', 15, ['12', '00', 'pm'], '12:00'],
    ['23:50', '24-hour', 15, ['0', '00'], '0:00'],
    ['10:58', '24-hour', 7, ['10', '00'], '10:00'],
  ])('%s (%s, every %i minutes)', async (time, timeFormat, minutesInterval, shown, stored) => {
    const model = new ZuiTimepickerModel({ timeFormat, minutesInterval, defaultValue: ZuiTime.read(time) });
    const sheet = await open(pickers.showIosTimepicker(model));
    expect(sheet.shown()).toEqual(shown);
    sheet.done.click();
    // Can be read right after the click, because the value is written before the sheet starts to
    // slide out.
    expect(`${model.value}`).toBe(stored);
  });

  // The wheel still has the entry 10. What changes is Done, which is disabled once the wheels
  // stand on a time that `allowTime` rejects.
  it('offer no time that the screen refuses', async () => {
    const model = new ZuiTimepickerModel({ defaultValue: new ZuiTime({ hour: 9, minutes: 0 }), allowTime: ({ hour }) => hour !== 10 });
    const sheet = await open(pickers.showIosTimepicker(model));
    expect(sheet.done.disabled).toBe(false);
    await sheet.turn(0, 'ArrowDown');
    expect(sheet.done.disabled).toBe(true);
  });

  // 10 minus 31 is 21 minutes before midnight, hence 23:39. `addMinutes` changes the object
  // itself.
  it('move a time over midnight and read its texts', () => {
    const time = new ZuiTime({ hour: 0, minutes: 10 });
    time.addMinutes(-31);
    expect([`${time}`, time.toString('PM'), ZuiTime.read('9:5').toJSON(), `${ZuiTime.read('24:00')}`, `${ZuiTime.read('x')}`]).toEqual([
      '23:39',
      '11:39 PM',
      '9:5',
      '',
      '',
    ]);
  });
});

describe('wheels for a day or a month', () => {
  // Value, limits, turns as wheel and key, and the result; the wheels are day, month and year. In
  // the second row 20 August 2023 goes to 2024, where the limits end on 15 May, so the month falls
  // to May and then the day to 15. The third row does the same at the lower end: May becomes July,
  // and day 1 becomes 10.
  it.each<[string, string, [string, string], [number, string][], string[]]>([
    ['the day in a shorter month', '2024-1-31', ['1900-1-1', '2100-1-1'], [[1, 'ArrowDown']], ['29', 'feb', '2024']],
    ['the last month of the limits', '2023-8-20', ['2020-1-1', '2024-5-15'], [[2, 'ArrowDown']], ['15', 'may', '2024']],
    ['the first day of the limits', '2024-5-1', ['2023-7-10', '2030-1-1'], [[2, 'ArrowUp']], ['10', 'jul', '2023']],
    ['a value outside the limits', '2019-5-1', ['2023-7-10', '2030-1-1'], [], ['10', 'jul', '2023']],
  ])('correct each other: %s', async (_, value, [min, max], turns, shown) => {
    const model = new ZuiDatepickerModel({ defaultValue: day(value), minDate: day(min), maxDate: day(max) });
    const sheet = await open(pickers.showIosDatepicker(model));
    for (const turn of turns) await sheet.turn(...turn);
    expect(sheet.shown()).toEqual(shown);
  });

  it('keep the month that the other year still has, and take the nearest else', async () => {
    const model = new ZuiMonthpickerModel({ minDate: day('2024-3-1'), maxDate: day('2025-10-31') });
    model.value = { year: 2024, month: 11 };
    const sheet = await open(pickers.showIosCalendar(model));
    // December 2024 meets a year that ends in October, so 11 is cut to 9.
    await sheet.turn(1, 'ArrowDown');
    expect(sheet.shown()).toEqual(['oct', '2025']);
    // Back in 2024 the month stays October. The wheel keeps its present number while the list has
    // it and does not remember December.
    await sheet.turn(1, 'ArrowUp');
    expect(sheet.shown()).toEqual(['oct', '2024']);
  });
});
