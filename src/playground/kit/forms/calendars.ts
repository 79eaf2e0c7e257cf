/*
 * Shows calendar-based fields for a date, a range and a month, and one calendar placed directly in
 * the page. The form builds the models, with limits and defaults computed by the date service when
 * the form is created; they are not recomputed later. The template binds each model to its own
 * field.
 */
import { Component, inject } from '@angular/core';
import { ZuiCalendarComponent } from '@kit/forms/calendar/calendar';
import { ZuiDateRange } from '@kit/forms/dates/date';
import { ZuiDatepickerModel, ZuiDatepickerRangeModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiMonthpickerModel } from '@kit/forms/dates/month-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiDatepickerFieldComponent, ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiMonthpickerComponent } from '@kit/forms/pickers/month-field';
import { FormStates } from './form-states';
import { sayText } from './say-text';

class CalendarForm extends ZuiFormModel {
  /**
   * Must stay above the models: fields are initialised from top to bottom, and three of those
   * below call it for their dates.
   */
  readonly #dates = inject(ZuiDateService);
  /**
   * Can be cleared, and reaches back 400 days at most, a little over a year.
   */
  readonly date = new ZuiDatepickerModel({
    label: sayText('Date|التاريخ'),
    placeholder: 'DD/MM/YYYY',
    allowClearValue: true,
    minDate: this.#dates.createGregorianDate({ addDays: -400 }),
  });
  readonly range = new ZuiDatepickerRangeModel({ label: sayText('From|من'), labelTo: sayText('To|إلى') });
  /**
   * Bounded above only, so earlier months stay open.
   */
  readonly month = new ZuiMonthpickerModel({
    label: sayText('Month|الشهر'),
    allowCalendarTypes: true,
    maxDate: this.#dates.createGregorianDate(),
  });
  /**
   * Has no label, as it is bound to the bare calendar and not to a field. The default runs from 3
   * days before the service's base date to 4 days after it, which is 8 days with both ends
   * counted: from the 10th, that is the 7th to the 14th.
   */
  readonly inline = new ZuiDatepickerRangeModel({
    defaultValue: new ZuiDateRange(this.#dates.createGregorianDate({ addDays: -3 }), this.#dates.createGregorianDate({ addDays: 4 })),
  });

  constructor() {
    super();
    // Has to follow the field initialisers, which run once super returns.
    this.init();
  }
}

@Component({
  imports: [FormStates, ZuiCalendarComponent, ZuiDatepickerFieldComponent, ZuiDatepickerRangeFieldComponent, ZuiMonthpickerComponent],
  template: `
    <form-states [form]="form" />
    <zui-datepicker-field [model]="form.date" />
    <zui-datepicker-range-field showTo [model]="form.range" />
    <zui-monthpicker [model]="form.month" />
    <h2 class="p-title">In the page</h2>
    <zui-calendar [viewMonths]="1" [model]="form.inline" />
  `,
})
export class CalendarSamples {
  protected readonly form = new CalendarForm();
}
