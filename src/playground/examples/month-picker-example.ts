/*
 * Shows a required month picker with a translated hint, which is projected into the field only
 * while the model has no value. The component owns one form, and the template uses its model both
 * to bind the picker and to decide on the hint.
 */
import { Component } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiMonthpickerModel } from '@kit/forms/dates/month-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiMonthpickerComponent } from '@kit/forms/pickers/month-field';
import { ZuiTextComponent } from '@kit/foundation/text/text';

class MonthPickerExampleForm extends ZuiFormModel {
  readonly monthPicker = new ZuiMonthpickerModel({ label: 'Month picker', validators: [ZuiValidators.required] });

  constructor() {
    super();
    // Field initialisers run right after super returns, so monthPicker exists here. A call from
    // the base constructor would come too early to find it.
    this.init();
  }
}

@Component({
  selector: 'ravo-app-month-picker-example-view',
  imports: [TranslatePipe, ZuiMonthpickerComponent, ZuiTextComponent],
  template: `
    <zui-monthpicker class="activate-card--monthpicker" inputType="iOS" [model]="form.monthPicker">
      @if (!form.monthPicker.value) {
        <ng-template #previousInside>
          <zui-text color="secondary">{{ 'private.credit_cards.activate.month_year' | translate }}</zui-text>
        </ng-template>
      }
    </zui-monthpicker>
  `,
})
export class MonthPickerExampleComponent {
  protected readonly form = new MonthPickerExampleForm();
}
