/*
 * Lets the customer turn wheels to a day and writes it to the model when done. What the wheels
 * offer is derived step by step: the model and the end being chosen give the limits, these give
 * the first and last day on offer, and from those come the starting day and the items of each
 * wheel. A range goes through the same wheels twice, and the end being chosen is the state that
 * tells the two rounds apart.
 */
import { Component, computed, inject, input, linkedSignal, ViewEncapsulation } from '@angular/core';
import { daysInMonth } from '../dates/calendars';
import { type ZuiDate, ZuiDateParts, ZuiDateRange } from '../dates/date';
import { ZuiDatepickerModel, ZuiDatepickerRangeModel } from '../dates/date-models';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiDateService } from '../dates/date.service';
import { isAvailableDay, nearestDay, offeredDays, type ZuiDateLimits } from '../dates/limits';
import { calendarSwitch } from './calendar-switch';
import { dependentValue, monthWheels, numbers } from './month-wheels';
import { pickerSheetParts, type ZuiPickerWheel, ZuiPickerModalBase } from './picker-sheet';

/** Wheels for a day. For a range they come twice, first for its beginning. */
@Component({
  selector: 'zui-ios-datepicker-modal',
  imports: pickerSheetParts,
  templateUrl: './picker-sheet.html',
  styleUrl: './picker-sheet.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-ios-datepicker-modal' },
})
export class ZuiIosDatepickerModalComponent extends ZuiPickerModalBase {
  readonly #dates = inject(ZuiDateService);
  readonly #texts = inject(ZuiDateTexts);

  readonly model = input.required<ZuiDatepickerModel | ZuiDatepickerRangeModel>();
  /** Begins with the end of a range. */
  readonly selectingDateTo = input(false);

  protected readonly block = 'zui-ios-datepicker-modal';
  readonly #range = computed(() => {
    const model = this.model();
    return model instanceof ZuiDatepickerRangeModel ? model : undefined;
  });
  /**
   * Starts from the input but stays writable, since done() moves it on to the end of the range.
   */
  readonly #end = linkedSignal<'from' | 'to'>(() => (this.selectingDateTo() ? 'to' : 'from'));
  readonly #type = computed(() => this.model().calendarType);

  readonly #limits = computed<ZuiDateLimits>(() => {
    const { minDate, maxDate, allowGregorianDate, allowUmmalquraDate, allowHijriDate } = this.model();
    // A range doesn't end before it begins.
    const from = this.#end() === 'to' ? this.#range()?.value?.from : null;
    // The later of the two days counts. With a beginning on 5 March, a minDate of 1 March gives
    // way to the 5th, while one of 10 March stays.
    const first = from && !(minDate && minDate.compare(from) > 0) ? from : minDate;
    return { minDate: first, maxDate, allowGregorianDate, allowUmmalquraDate, allowHijriDate };
  });
  readonly #offered = computed(() => offeredDays(this.#limits(), this.#type(), this.#dates));
  /**
   * Brings the chosen day onto the current calendar and into the days on offer. The comparison by
   * calendar and day keeps the former object when a new computation gives the same day, so that
   * what depends on it isn't set anew.
   */
  readonly #start = computed<ZuiDate>(
    () => {
      const { value } = this.model();
      // An end that isn't chosen yet starts at the beginning of the range.
      const chosen = value instanceof ZuiDateRange ? (this.#end() === 'to' && value.to) || value.from : value;
      return nearestDay((chosen ?? this.#dates.createGregorianDate()).on(this.#type()), this.#offered());
    },
    { equal: (a, b) => a.calendarType === b.calendarType && a.compare(b) === 0 },
  );

  readonly #wheels = monthWheels({
    type: this.#type,
    start: this.#start,
    first: () => this.#offered()[0],
    last: () => this.#offered()[1],
  });
  readonly #days = computed(() => {
    const [year, month] = [this.#wheels.year(), this.#wheels.month()];
    // Only the months of the first and the last day are cut short. If the first is 10 March, the
    // wheel for that March begins at 10 and the one for April at 1.
    const limit = (date: ZuiDate, otherwise: number) => (date.year === year && date.month === month ? date.day : otherwise);
    const [first, last] = this.#offered();
    return numbers(limit(first, 1), limit(last, daysInMonth(this.#type(), year, month)));
  });
  readonly #day = dependentValue(this.#start, (start) => start.day, this.#days);

  protected readonly wheels = computed<readonly ZuiPickerWheel[]>(() => {
    const { shrinkDaySelectorWheel, shrinkMonthSelectorWheel, shrinkYearSelectorWheel } = this.model();
    const day: ZuiPickerWheel = {
      label: this.#texts.label('day'),
      items: this.#days().map((value) => ({ value, description: `${value}` })),
      value: this.#day,
    };
    return [
      { ...day, isFlat: shrinkDaySelectorWheel },
      { ...this.#wheels.monthWheel(), isFlat: shrinkMonthSelectorWheel },
      { ...this.#wheels.yearWheel(), isFlat: shrinkYearSelectorWheel },
    ];
  });

  readonly #selectedDate = computed(() =>
    this.#dates.create(this.#type(), new ZuiDateParts(this.#wheels.year(), this.#wheels.month(), this.#day())),
  );
  /**
   * The day wheel leaves out only what lies before the first or after the last day. One in between
   * that the model doesn't allow can still be turned to, so the selected day is checked as a
   * whole.
   */
  protected readonly isAllowed = computed(() => isAvailableDay(this.#limits(), this.#selectedDate()));

  protected readonly labels = { done: this.#texts.label('done'), cancel: this.#texts.label('cancel') };
  protected override readonly clearLabel = this.#texts.label('clear');
  /**
   * A single day has no range and therefore no title; a range uses the model's own label before
   * the general one.
   */
  protected override readonly title = computed(() => {
    const range = this.#range();
    return range && ((this.#end() === 'to' ? range.popupToLabel : range.popupFromLabel) || this.#texts.endOfRange(this.#end()));
  });
  /**
   * Without allowControls the list is empty and no switch appears. A choice is written to the
   * model, from which the type and thus the wheels are derived.
   */
  protected override readonly calendars = calendarSwitch(
    () => (this.model().allowControls ? this.model().calendarsToShow : []),
    this.#type,
    (type) => (this.model().calendarType = type),
  );

  protected async done(): Promise<void> {
    // Read before the model changes, because the wheels depend on its value.
    const date = this.#selectedDate();
    const model = this.model();
    if (model instanceof ZuiDatepickerModel) model.value = date;
    else if (this.#end() === 'to') model.value = new ZuiDateRange(model.value?.from, date);
    else {
      // The former end is dropped, as it might lie before the new beginning.
      model.value = new ZuiDateRange(date);
      // The wheels change to the other end only while the sheet is out of view, so the switch has
      // to stand between the two slides.
      await this.slideOut();
      this.#end.set('to');
      this.slideIn();
      return;
    }
    await this.close();
  }
}
