/*
 * Feeds the shared sheet template with two wheels that depend on the model's limits and calendar.
 * The model gives the limits, these and the value give the start, and `monthWheels` keeps the
 * numbers that the customer turns to. Nothing reaches the value before `done`; only a switch of
 * calendars changes the model earlier.
 */
import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiDateService } from '../dates/date.service';
import { nearestMonth, offeredDays } from '../dates/limits';
import { isWholeMonth, type ZuiMonthpickerModel } from '../dates/month-model';
import { calendarSwitch } from './calendar-switch';
import { monthWheels } from './month-wheels';
import { pickerSheetParts, ZuiPickerModalBase } from './picker-sheet';

/** Wheels for a month and its year. */
@Component({
  selector: 'zui-monthpicker-ios-modal',
  imports: pickerSheetParts,
  templateUrl: './picker-sheet.html',
  styleUrl: './picker-sheet.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-monthpicker-ios-modal' },
})
export class ZuiMonthpickerIosModalComponent extends ZuiPickerModalBase {
  readonly #dates = inject(ZuiDateService);
  readonly #texts = inject(ZuiDateTexts);

  readonly model = input.required<ZuiMonthpickerModel>();

  protected readonly block = 'zui-monthpicker-ios-modal';
  readonly #type = computed(() => this.model().calendarType);
  readonly #offered = computed(() => offeredDays(this.model(), this.#type(), this.#dates));
  /**
   * Compared by year and month, because the wheels begin anew whenever they get another start
   * object. Without `equal`, a recalculation with the same result could throw away what the
   * customer has turned to.
   */
  readonly #start = computed(
    () => {
      const { value } = this.model();
      const { year } = this.#dates.create(this.#type());
      // Months count from 0, so an empty field begins at the first month of the current year,
      // moved into the limits where it lies outside.
      return nearestMonth(isWholeMonth(value) ? value : { year, month: 0 }, this.#offered());
    },
    { equal: (a, b) => a.year === b.year && a.month === b.month },
  );
  /**
   * Must be called while the component is being created, since `monthWheels` injects its texts.
   * The limits go in as functions because the required `model` has no value yet at that time.
   */
  readonly #wheels = monthWheels({
    type: this.#type,
    start: this.#start,
    first: () => this.#offered()[0],
    last: () => this.#offered()[1],
  });

  protected readonly wheels = computed(() => [this.#wheels.monthWheel(), this.#wheels.yearWheel()]);
  /**
   * Limits that cross leave a wheel without entries: from 2025 to 2024, `numbers` returns an empty
   * list. Done is then blocked.
   */
  protected readonly isAllowed = computed(() => this.wheels().every(({ items }) => items.length > 0));
  protected readonly labels = { done: this.#texts.label('done'), cancel: this.#texts.label('cancel') };
  protected override readonly clearLabel = this.#texts.label('clear');
  /** Another calendar empties the field at once, whatever is pressed then. */
  protected override readonly calendars = calendarSwitch(
    () => (this.model().allowCalendarTypes ? ['gregorian', 'ummalqura'] : []),
    this.#type,
    (type) => (this.model().calendarType = type),
  );

  /**
   * The value is written before closing, since `close` at once makes the model show its errors,
   * and they should concern the new value.
   */
  protected done(): void {
    this.model().value = { year: this.#wheels.year(), month: this.#wheels.month() };
    void this.close();
  }
}
