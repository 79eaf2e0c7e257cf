/*
 * Shows a required time picker bound to a model in a form of its own. The component creates the
 * form, and the template hands its one model to the field.
 */
import { Component } from '@angular/core';
import { ZuiTimepickerModel } from '@kit/forms/dates/time-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTimepickerFieldComponent } from '@kit/forms/pickers/time-field';

class TimePickerExampleForm extends ZuiFormModel {
  readonly timePicker = new ZuiTimepickerModel({ label: 'Time picker', description: 'HH:MM', validators: [ZuiValidators.required] });

  constructor() {
    super();
    // Called here and not in the base constructor, because timePicker is only assigned once super
    // has returned.
    this.init();
  }
}

@Component({
  selector: 'ravo-app-time-picker-example-view',
  imports: [ZuiTimepickerFieldComponent],
  template: '<zui-timepicker-field inputType="iOS" [model]="form.timePicker" />',
})
export class TimePickerExampleComponent {
  protected readonly form = new TimePickerExampleForm();
}
