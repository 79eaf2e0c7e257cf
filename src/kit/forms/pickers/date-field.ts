/*
 * Provides the form fields for one day and for a range of days. Both show the model's value
 * through the date input directive, turn what it emits into a new model value, and open a picker
 * by way of one shared function. The picker receives the model itself and no callback, so a day
 * chosen there reaches the inputs through the model, as a typed one does. The range field has two
 * inputs but one value, which it rebuilds whenever either end changes.
 */
import { type ComponentType } from '@angular/cdk/portal';
import { booleanAttribute, Component, computed, ElementRef, inject, input, ViewEncapsulation } from '@angular/core';
import { CodePlatformService } from '@framework/core/device/platform';
import { ZuiDateRange } from '../dates/date';
import { type ZuiDatepickerModel, type ZuiDatepickerRangeModel } from '../dates/date-models';
import { ZuiDateTexts } from '../dates/date-texts';
import {
  provideFormField,
  ZuiFocusableElementDirective,
  ZuiFormFieldInputComponent,
  ZuiFormFieldRangeInputComponent,
} from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { ZuiDateInputDirective } from './date-input';
import { ZuiDatepickerService } from './datepicker.service';

/** "iOS" asks with wheels, "no-popup" takes only what is typed. */
type InputType = 'default' | 'iOS' | 'no-popup';

/** Opens the picker that suits the field and the device. */
function pickerOpener() {
  // The services are injected while the field is constructed; the function returned below runs
  // later, on a click or a key, when inject would throw.
  const pickers = inject(ZuiDatepickerService);
  const platform = inject(CodePlatformService);
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  return (
    inputType: InputType,
    model: ZuiDatepickerModel | ZuiDatepickerRangeModel,
    { selectsTo = false, modal }: { selectsTo?: boolean; modal?: ComponentType<unknown> | null } = {},
  ): void => {
    // The input type is asked before the device, so "iOS" brings the wheels on a desktop too.
    if (inputType === 'no-popup') return;
    // Only the wheels are told which end of a range to begin with.
    if (inputType === 'iOS') pickers.showIosDatepicker(model, selectsTo);
    else if (platform.isComponentsBehaviourMobile()) void pickers.show(model, modal);
    else void pickers.showDesktopDatepicker(model, element.querySelector('.zui-form-field__content')!);
  };
}

/**
 * A refused text resets the value, so the former day doesn't stay in the model behind an empty
 * input. The dateChange output gives null once the text is deleted, which empties the model as
 * well.
 */
@Component({
  selector: 'zui-datepicker-field',
  imports: [ZuiDateInputDirective, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input>
        <input
          focusableElement
          zuiDateInput
          [id]="model().id"
          [attr.placeholder]="model().placeholder || null"
          [model]="model()"
          [date]="model().value"
          [text]="bothDates()"
          (dateChange)="model().value = $event"
          (rejected)="model().resetValue()"
          (pick)="open()"
          (click)="open()"
        />
      </ng-template>
    </zui-form-field-input-wrapper>
  `,
  styleUrl: './date-field.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiDatepickerFieldComponent)],
  host: { class: 'zui-form-field--datepicker' },
})
export class ZuiDatepickerFieldComponent extends ZuiFormFieldInputComponent<ZuiDatepickerModel> {
  readonly #open = pickerOpener();

  readonly inputType = input<InputType>('default');
  /** Also shows the same day on the other calendar. */
  readonly showBothDates = input(false, { transform: booleanAttribute });

  /**
   * A string here replaces the date in the input and makes it read-only, even an empty one. Only
   * undefined leaves the date open to typing, so a field that shows both dates is filled by the
   * picker alone.
   */
  protected readonly bothDates = computed(() => {
    if (!this.showBothDates()) return undefined;
    const { value, calendarsToShow } = this.model();
    // The second calendar is the opposite of the value's own: a Gregorian day is followed by its
    // Islamic date, in ummalqura if the model offers that and in hijri if not, and an Islamic day
    // by its Gregorian one.
    const islamic = calendarsToShow.includes('ummalqura') ? 'ummalqura' : 'hijri';
    return value ? `${value} - ${value.on(value.calendarType === 'gregorian' ? islamic : 'gregorian')}` : '';
  });
  protected open(): void {
    this.#open(this.inputType(), this.model());
  }
}

/**
 * The two ends are treated differently. Deleting or refusing the beginning drops the whole range,
 * while deleting or refusing the end keeps the beginning. A new beginning keeps the present end.
 * Clicks are taken by the host and not by the inputs, so that a press beside the text opens the
 * picker too.
 */
@Component({
  selector: 'zui-datepicker-range-field',
  imports: [ZuiDateInputDirective, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input>
        <input
          focusableElement
          zuiDateInput
          [id]="model().id"
          [attr.aria-label]="model().label || texts.endOfRange('from')"
          [attr.placeholder]="model().placeholder || null"
          [model]="model()"
          [date]="model().value?.from"
          (dateChange)="model().value = $event && range($event, model().value?.to)"
          (rejected)="model().resetValue()"
          (pick)="open()"
          (blur)="losesFocus($event)"
        />
      </ng-template>
      <ng-template #inputTo>
        <input
          focusableElement
          zuiDateInput
          [id]="model().idTo"
          [attr.aria-label]="model().labelTo || texts.endOfRange('to')"
          [attr.placeholder]="model().placeholderTo || null"
          [model]="model()"
          [date]="model().value?.to"
          (dateChange)="model().value = range(model().value?.from, $event)"
          (rejected)="model().value = range(model().value?.from)"
          (pick)="open(true)"
          (blur)="losesFocus($event)"
        />
      </ng-template>
    </zui-form-field-input-wrapper>
  `,
  styleUrl: './date-field.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiDatepickerRangeFieldComponent)],
  host: { class: 'zui-form-field--datepicker-range', '(click)': 'pressed($event)' },
})
export class ZuiDatepickerRangeFieldComponent extends ZuiFormFieldRangeInputComponent<ZuiDatepickerRangeModel> {
  readonly #open = pickerOpener();
  protected readonly texts = inject(ZuiDateTexts);

  readonly inputType = input<InputType>('default');
  /** Opens in place of the kit's list of months. */
  readonly modalComponent = input<ComponentType<unknown> | null>();

  /**
   * Without any end the value is null and not a range with nothing in it. So range(undefined,
   * null) gives null, and range(day) gives a range that is still open.
   */
  protected range(...ends: ConstructorParameters<typeof ZuiDateRange>): ZuiDateRange | null {
    return ends.some(Boolean) ? new ZuiDateRange(...ends) : null;
  }

  protected pressed({ target }: Event): void {
    // Looks upwards from the element that was hit; whatever lies outside the second half, the
    // frame included, counts as the beginning.
    this.open(!!(target as Element).closest('.zui-form-field__main--to'));
  }

  /** A range without a beginning begins with that. */
  protected open(selectsTo = false): void {
    // The host still receives clicks when its inputs are disabled, so this has to be asked here.
    if (this.isDisabled()) return;
    this.#open(this.inputType(), this.model(), { selectsTo: selectsTo && !!this.model().value?.from, modal: this.modalComponent() });
  }
}
