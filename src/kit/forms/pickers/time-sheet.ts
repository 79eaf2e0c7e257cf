/*
 * Describes the wheels of the time sheet and joins their numbers into one time. A start is worked
 * out from the model's value, and the three wheel signals derive from it until the customer turns
 * them. `#time` puts them together again, and both the check for Done and the stored value use it.
 * The model's value stays untouched until `done`.
 */
import { Component, computed, inject, input, linkedSignal, type Signal, ViewEncapsulation } from '@angular/core';
import { ZuiTime } from '../dates/time';
import { type ZuiTimepickerModel } from '../dates/time-model';
import { ZuiTimeTexts } from '../dates/time-texts';
import { numbers } from './month-wheels';
import { pickerSheetParts, type ZuiPickerWheel, ZuiPickerModalBase } from './picker-sheet';

/** Wheels for hour and minutes, and for the half of the day where the hours count to twelve. */
@Component({
  selector: 'zui-timepicker-modal',
  imports: pickerSheetParts,
  templateUrl: './picker-sheet.html',
  styleUrl: './picker-sheet.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-timepicker-modal' },
})
export class ZuiTimepickerModalComponent extends ZuiPickerModalBase {
  readonly #texts = inject(ZuiTimeTexts);
  /**
   * Taken once, so that the start stays the same for an empty or invalid value however often it is
   * worked out.
   */
  readonly #now = new ZuiTime();

  readonly model = input.required<ZuiTimepickerModel>();

  protected readonly block = 'zui-timepicker-modal';
  /** The minutes are rounded up to the wheel's steps first, since that may carry into the next hour. */
  readonly #start = computed(
    () => {
      const { value, minutesInterval } = this.model();
      const { hour, minutes } = value?.getValid() ? value : this.#now;
      // A copy, because `addMinutes` changes its object and would otherwise alter the model's
      // value before Done.
      const start = new ZuiTime({ hour, minutes });
      // With steps of 15, 50 minutes become 60 and 11:50 starts as 12:00. With steps of 7, 58
      // minutes become 63.
      const rounded = Math.ceil(minutes / minutesInterval) * minutesInterval;
      // Beyond 60 the wheel has no entry and falls back to its first, in the same hour.
      start.addMinutes((rounded > 60 ? 0 : rounded) - minutes);
      return start;
    },
    { equal: (a, b) => a.toJSON() === b.toJSON() },
  );
  /**
   * On a twelve-hour wheel noon and midnight are both 0, and the other half of the day is left to
   * `#meridiem`: 17 becomes 5. A new start sets the wheel back.
   */
  readonly #hour = linkedSignal(() => this.#start().hour % (this.model().is12Hour ? 12 : 24));
  readonly #minutes = linkedSignal(() => this.#start().minutes);
  /**
   * An empty field prefers the half that the model names, even against the start: a start of 9:00
   * with 'PM' gives 21:00.
   */
  readonly #meridiem = linkedSignal(() => (!this.model().value && this.model().meridiem) || this.#start().meridiem);

  protected readonly wheels: Signal<readonly ZuiPickerWheel[]> = computed(() => {
    const { is12Hour, minutesInterval } = this.model();
    // The value 0 is shown as 12 on the twelve-hour wheel, so 12 comes first, before 1.
    const hours: ZuiPickerWheel = {
      label: this.#texts.label('hour'),
      items: numbers(0, is12Hour ? 11 : 23).map((value) => ({ value, description: `${is12Hour ? value || 12 : value}` })),
      value: this.#hour,
    };
    // Steps of 15 give 0, 15, 30 and 45; steps of 7 end at 56. 60 is never an entry, so the start
    // has to carry it into the hour.
    const minutes: ZuiPickerWheel = {
      label: this.#texts.label('minutes'),
      items: numbers(0, Math.floor(59 / minutesInterval)).map((step) => ({
        value: step * minutesInterval,
        description: String(step * minutesInterval).padStart(2, '0'),
      })),
      value: this.#minutes,
    };
    const meridiem: ZuiPickerWheel = {
      label: this.#texts.label('meridiem'),
      items: [
        { value: 'AM', description: this.#texts.label('am') },
        { value: 'PM', description: this.#texts.label('pm') },
      ],
      value: this.#meridiem,
      isFlat: true,
    };
    return is12Hour ? [hours, minutes, meridiem] : [hours, minutes];
  });

  /**
   * 12 pm is 0 + 12 = 12, and 12 am is 0. With 24 hours the half of the day is ignored, since the
   * hour is already complete.
   */
  readonly #time = computed(() => {
    const isAfternoon = this.model().is12Hour && this.#meridiem() === 'PM';
    return new ZuiTime({ hour: this.#hour() + (isAfternoon ? 12 : 0), minutes: this.#minutes() });
  });
  /**
   * Judges the time as a whole, so turning any wheel can allow or block Done.
   */
  protected readonly isAllowed = computed(() => this.model().allowTime(this.#time()));
  protected readonly labels = { done: this.#texts.label('done'), cancel: this.#texts.label('cancel') };

  protected done(): void {
    this.model().value = this.#time();
    void this.close();
  }
}
