/*
 * A time field with two faces, chosen by `inputType`. By default it is the browser's own time
 * input, which writes each change directly to the model. As "iOS" it is a button with text, and a
 * click opens the sheet with wheels, which writes to the same model on Done. Both faces show what
 * the model holds, each in its own format.
 */
import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import { type ZuiTimepickerModel } from '../dates/time-model';
import { ZuiTimeTexts } from '../dates/time-texts';
import { provideFormField, ZuiFocusableElementDirective, ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { ZuiFieldButtonDirective } from '../list/field-button';
import { ZuiDatepickerService } from './datepicker.service';

/**
 * The native input hands over plain text, so the model's setter has to take a string. Its value
 * comes from `nativeTime`, which turns '0:00' into '00:00'. The click listener is on the host for
 * both faces, and `open` sorts out which one needs it.
 */
@Component({
  selector: 'zui-timepicker-field',
  imports: [ZuiFieldButtonDirective, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input>
        @if (inputType() === 'iOS') {
          <span zuiFieldButton>{{ text() }}</span>
        } @else {
          <input
            #native
            focusableElement
            class="zui-form-field__data"
            type="time"
            [id]="model().id"
            [disabled]="model().disabled"
            [value]="nativeTime()"
            (input)="model().value = native.value"
            (blur)="losesFocus($event)"
          />
        }
      </ng-template>
    </zui-form-field-input-wrapper>
  `,
  styleUrl: '../list/field-button.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiTimepickerFieldComponent)],
  host: { class: 'zui-form-field--timepicker', '[class.zui-timepicker--default]': "inputType() === 'default'", '(click)': 'open()' },
})
export class ZuiTimepickerFieldComponent extends ZuiFormFieldInputComponent<ZuiTimepickerModel> {
  readonly #pickers = inject(ZuiDatepickerService);
  readonly #texts = inject(ZuiTimeTexts);

  /** The web view's own input, or "iOS" for wheels. */
  readonly inputType = input<'default' | 'iOS'>('default');

  /**
   * Only the button shows this. A label passed to `toString` gives the twelve-hour form, as in
   * '11:39 PM', and `undefined` the one with 24 hours. Without a value the text is empty.
   */
  protected readonly text = computed(() => {
    const { value, is12Hour } = this.model();
    return value?.toString(is12Hour ? this.#texts.label(value.meridiem === 'AM' ? 'am' : 'pm') : undefined) ?? '';
  });
  /** The native input takes hours of two digits only. */
  protected readonly nativeTime = computed(() => this.model().value?.toString().replace(/^\d:/, '0$&') ?? '');

  /**
   * Does nothing for the native input, which a click reaches as well. The host also hears clicks
   * while the field is disabled, hence the second check.
   */
  protected open(): void {
    if (this.inputType() === 'iOS' && !this.isDisabled()) this.#pickers.showIosTimepicker(this.model());
  }
}
