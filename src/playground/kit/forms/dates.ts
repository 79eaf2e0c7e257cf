/*
 * Shows date, range, month and time fields, all with the iOS input type. The form builds a model
 * for each, with limits and defaults taken from the date service when the form is created, so they
 * stay as they were if the page is open past midnight. The template binds the models and also
 * turns on the second calendar's date for one field.
 */
import { Component, inject } from '@angular/core';
import { ZuiDateRange } from '@kit/forms/dates/date';
import { ZuiDatepickerModel, ZuiDatepickerRangeModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiMonthpickerModel } from '@kit/forms/dates/month-model';
import { ZuiTime } from '@kit/forms/dates/time';
import { ZuiTimepickerModel } from '@kit/forms/dates/time-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiDatepickerFieldComponent, ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiMonthpickerComponent } from '@kit/forms/pickers/month-field';
import { ZuiTimepickerFieldComponent } from '@kit/forms/pickers/time-field';
import { FormStates } from './form-states';
import { sayText } from './say-text';

class DateForm extends ZuiFormModel {
  /**
   * Stands first because the models below use it while they are being initialised; moved under
   * them, it would be read before it is set.
   */
  readonly #dates = inject(ZuiDateService);
  readonly date = new ZuiDatepickerModel({
    label: sayText('Date of birth|تاريخ الميلاد'),
    placeholder: 'DD/MM/YYYY',
    allowControls: false,
    validators: [ZuiValidators.required],
  });
  /**
   * Starts with a date, so the field with showBothDates has something to show at once.
   */
  readonly both = new ZuiDatepickerModel({
    label: sayText('On both calendars|بالتقويمين'),
    defaultValue: this.#dates.createGregorianDate(),
  });
  /**
   * The first allowed day is one day after the service's base date, so that date itself can't be
   * chosen. With a base of the 10th, the range can start on the 11th.
   */
  readonly range = new ZuiDatepickerRangeModel({
    label: sayText('From|من'),
    labelTo: sayText('To|إلى'),
    placeholder: 'DD/MM/YYYY',
    placeholderTo: 'DD/MM/YYYY',
    allowControls: false,
    minDate: this.#dates.createGregorianDate({ addDays: 1 }),
    validators: [ZuiValidators.required],
  });
  /**
   * The default covers the last month and ends on the same day as maxDate, so it just fits the
   * limit. A later maximum is not needed, but an earlier one would cut into the default.
   */
  readonly past = new ZuiDatepickerRangeModel({
    label: sayText('Period|الفترة'),
    maxDate: this.#dates.createGregorianDate(),
    defaultValue: new ZuiDateRange(this.#dates.createGregorianDate({ addMonths: -1 }), this.#dates.createGregorianDate()),
  });
  readonly month = new ZuiMonthpickerModel({
    label: sayText('Expiry date|تاريخ الانتهاء'),
    allowCalendarTypes: true,
    validators: [ZuiValidators.required],
  });
  /**
   * 14:05 reads as 2:05 PM on the 12-hour clock. Its minutes are a multiple of the interval of 5,
   * so the default falls on a step that can be picked; keep that true when changing either.
   */
  readonly time = new ZuiTimepickerModel({
    label: sayText('Time|الوقت'),
    timeFormat: '12-hour',
    minutesInterval: 5,
    defaultValue: new ZuiTime({ hour: 14, minutes: 5 }),
  });
  /**
   * Sets no timeFormat and relies on the model's default for the 24-hour clock that its label
   * promises.
   */
  readonly time24 = new ZuiTimepickerModel({
    label: sayText('Time of 24 hours|الوقت بنظام 24 ساعة'),
    validators: [ZuiValidators.required],
  });

  constructor() {
    super();
    // Last step of construction, since the models are assigned only after super.
    this.init();
  }
}

@Component({
  imports: [
    FormStates,
    ZuiDatepickerFieldComponent,
    ZuiDatepickerRangeFieldComponent,
    ZuiMonthpickerComponent,
    ZuiTimepickerFieldComponent,
  ],
  template: `
    <form-states [form]="form" />
    <zui-datepicker-field inputType="iOS" [model]="form.date" />
    <zui-datepicker-field inputType="iOS" showBothDates [model]="form.both" />
    <zui-datepicker-range-field inputType="iOS" [model]="form.range" />
    <zui-datepicker-range-field inputType="iOS" [model]="form.past" />
    <zui-monthpicker inputType="iOS" [model]="form.month" />
    <zui-timepicker-field inputType="iOS" [model]="form.time" />
    <zui-timepicker-field inputType="iOS" [model]="form.time24" />
  `,
})
export class DateSamples {
  protected readonly form = new DateForm();
}
