/*
 * Shows one required date field and passes each change to the parent as text. The picker's model
 * belongs to this component, and the parent hears of it through the chosen output alone.
 */
import { Component, inject, output } from '@angular/core';
import { formatDate, ISO_DATE_FORMAT } from '@framework/core/util/dates';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiDatepickerModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiDatepickerFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';

/** A test back end takes a date of birth in place of the Nafath app. */
@Component({
  selector: 'ravo-nafath-birth-date',
  imports: [ZuiDatepickerFieldComponent, ZuiIconComponent],
  template: `
    <zui-datepicker-field inputType="iOS" [model]="dateOfBirth">
      <ng-template #afterInside><zui-icon icon="calendar" /></ng-template>
    </zui-datepicker-field>
  `,
  styles: ':host { display: block; }',
})
export class NafathBirthDateComponent {
  /** As the bank wants it; empty without a date. */
  readonly chosen = output<string>();

  /**
   * Serves as both label and placeholder, and has to stand above the model that reads it.
   */
  readonly #label = inject(TranslateService).stream('public.onboarding.nafath_biometrics.date_of_birth');
  protected readonly dateOfBirth = new ZuiDatepickerModel({
    id: 'dateOfBirth',
    label: this.#label,
    placeholder: this.#label,
    allowControls: false,
    maxDate: inject(ZuiDateService).createGregorianDate(),
    validators: [ZuiValidators.required],
  });

  constructor() {
    // Emits on changes without asking the validators, so the parent also hears when the date is
    // cleared: the missing date reaches formatDate() as undefined.
    this.dateOfBirth.valueChange$.subscribe((date) => this.chosen.emit(formatDate(date?.getDate(), ISO_DATE_FORMAT)));
  }
}
