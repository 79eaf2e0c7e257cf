/*
 * A form field that shows the chosen month as text and opens a picker on a click anywhere in it.
 * It never writes the value itself: the picker gets the same model and changes that. The text is
 * derived from the model.
 */
import { Component, computed, ElementRef, inject, input, ViewEncapsulation } from '@angular/core';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiDateService } from '../dates/date.service';
import { isWholeMonth, type ZuiMonthpickerModel } from '../dates/month-model';
import { provideFormField, ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { ZuiFieldButtonDirective } from '../list/field-button';
import { ZuiDatepickerService } from './datepicker.service';

@Component({
  selector: 'zui-monthpicker',
  imports: [ZuiFieldButtonDirective, ZuiFormFieldInputWrapperComponent],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input
        ><span zuiFieldButton>{{ text() }}</span></ng-template
      >
    </zui-form-field-input-wrapper>
  `,
  styleUrl: '../list/field-button.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiMonthpickerComponent)],
  host: { class: 'zui-monthpicker', '(click)': 'open()' },
})
export class ZuiMonthpickerComponent extends ZuiFormFieldInputComponent<ZuiMonthpickerModel> {
  readonly #pickers = inject(ZuiDatepickerService);
  readonly #texts = inject(ZuiDateTexts);
  readonly #element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  /**
   * Read once, when the field is created. It is called apart from its config object, so a
   * converter must not rely on `this`.
   */
  readonly #toText = inject(ZuiDateService).getDateConfig().monthToStringConverter;

  /** "iOS" asks with wheels. */
  readonly inputType = input<'default' | 'iOS'>('default');

  /**
   * A value that is no whole month gives an empty text, so the converter is never called with a
   * missing part.
   */
  protected readonly text = computed(() => {
    const { value, calendarType } = this.model();
    return isWholeMonth(value) ? this.#toText(value, this.#texts.month(calendarType, value.month)) : '';
  });

  /**
   * The click listener sits on the host, which hears clicks in a disabled field as well, so the
   * check has to be here. The popup is placed at the inner box and not at the whole component; the
   * wrapper must have rendered that box by then.
   */
  protected open(): void {
    if (this.isDisabled()) return;
    if (this.inputType() === 'iOS') this.#pickers.showIosCalendar(this.model());
    else void this.#pickers.showCalendar(this.model(), this.#element.querySelector('.zui-form-field__field')!);
  }
}
