/*
 * Shows the kit's input fields in their various states, bound to the models of one form. Search
 * fields and checkboxes are put into lists of caption and model, so the external template can loop
 * over them instead of repeating the markup. The remaining models are reached through `form`.
 */
import { Component } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent, ZuiNumberRangeFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiDropdownFieldComponent } from '@kit/forms/dropdown/dropdown-field';
import { ZuiRadioFieldComponent } from '@kit/forms/frame/radio-field';
import { ZuiDatepickerFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiTextareaFieldComponent } from '@kit/forms/text/textarea-field';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TextRadioComponent } from '@shared/fields/text-radio';
import { InputExampleForm } from './input-example-form';

@Component({
  selector: 'ravo-app-input-example',
  imports: [
    TextRadioComponent,
    TranslatePipe,
    ZuiCheckboxFieldComponent,
    ZuiDatepickerFieldComponent,
    ZuiDropdownFieldComponent,
    ZuiIconComponent,
    ZuiNumberFieldComponent,
    ZuiNumberRangeFieldComponent,
    ZuiPasswordFieldComponent,
    ZuiPressDirective,
    ZuiRadioFieldComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextareaFieldComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './input-example.html',
})
export class InputExampleComponent {
  /**
   * Must stay above the two lists. Field initializers run from top to bottom, so a list placed
   * higher would read `this.form` while it is still undefined.
   */
  protected readonly form = new InputExampleForm();
  /**
   * The entries point to the form's own models and are not copies, so what is typed in a field is
   * seen through `form` as well. A new search state needs a model in the form and an entry here.
   */
  protected readonly searchFields = [
    { state: 'Default', model: this.form.inputSearchField },
    { state: 'Filled', model: this.form.inputSearchFieldFilled },
    { state: 'Focused', model: this.form.inputSearchFieldFocused },
    { state: 'Disabled', model: this.form.inputSearchFieldDisabled },
    { state: 'Required', model: this.form.inputSearchFieldRequired },
  ];
  /**
   * Covers both values of a checkbox, on and off, each enabled and disabled.
   */
  protected readonly checkboxes = [
    { state: 'Default', model: this.form.checkboxField },
    { state: 'Checked', model: this.form.checkboxFieldChecked },
    { state: 'Disabled', model: this.form.checkboxFieldDisabled },
    { state: 'Checked Disabled', model: this.form.checkboxFieldCheckedDisabled },
  ];

  /**
   * Logs the press and leaves the password model as it is.
   */
  protected forgetPassword(): void {
    console.debug('Forgot password');
  }
}
