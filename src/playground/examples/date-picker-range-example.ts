/*
 * Shows a date range field that combines the kit's required check with a validator of the app. The
 * component creates the form in a field initializer, where Angular allows `inject`; the form
 * relies on that to reach the date service. Creating the form later, say in a click handler, would
 * throw.
 */
import { Component, inject } from '@angular/core';
import { ZuiDatepickerRangeModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { beetwenDaysNotAvailable } from '@shared/fields/validators/app-validators';

class DatePickerRangeCustomValidatorsExampleForm extends ZuiFormModel {
  readonly datePickerRange = new ZuiDatepickerRangeModel({
    calendarType: 'gregorian',
    allowControls: false,
    label: 'from',
    labelTo: 'to',
    placeholder: 'date_format',
    placeholderTo: 'date_format',
    minDate: inject(ZuiDateService).createGregorianDate({ addDays: 1 }),
    validators: [ZuiValidators.required, beetwenDaysNotAvailable(29, 31)],
  });

  /**
   * Field initializers run right after `super()` returns, so `datePickerRange` exists by the time
   * `init()` is called.
   */
  constructor() {
    super();
    this.init();
  }
}

@Component({
  selector: 'ravo-app-date-picker-range-custom-validators-example-view',
  imports: [ZuiDatepickerRangeFieldComponent],
  template: '<zui-datepicker-range-field inputType="iOS" [model]="form.datePickerRange" />',
})
export class DatePickerRangeCustomValidatorsExampleComponent {
  protected readonly form = new DatePickerRangeCustomValidatorsExampleForm();
}
