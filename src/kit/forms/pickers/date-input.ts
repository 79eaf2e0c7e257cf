import { computed, Directive, ElementRef, inject, input, linkedSignal, output } from '@angular/core';
import { type ValidationErrors } from '@angular/forms';
import { CodePlatformService } from '@framework/core/device/platform';
import { NumberUtils } from '@framework/core/util/number-utils';
import { type ZuiDate, ZuiDateParts } from '../dates/date';
import { type ZuiDatepickerModel, type ZuiDatepickerRangeModel } from '../dates/date-models';
import { ZuiDateService } from '../dates/date.service';
import { isAvailableDay } from '../dates/limits';
import { ZuiFormFieldInputComponent } from '../frame/form-field-input';

/** Day, month and year. */
const lengths = [2, 2, 4];
const digitsOfDate = 8;
const mostYearsAway = 200;

const digitsIn = (text: string) => NumberUtils.getNumberFromArabicNumber(text).replace(/\D/g, '');

/** The input of a date. With a keyboard it can be typed: day, month, year. On a phone a picker asks for it. */
@Directive({
  selector: 'input[zuiDateInput]',
  host: {
    class: 'zui-form-field__data',
    type: 'text',
    inputmode: 'numeric',
    autocomplete: 'off',
    'aria-haspopup': 'dialog',
    '[value]': 'shown()',
    '[disabled]': 'model().disabled',
    '[readOnly]': 'isReadonly()',
    '(input)': 'typed()',
    '(blur)': 'left()',
    '(keydown)': 'press($event)',
  },
})
export class ZuiDateInputDirective {
  readonly #element = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;
  readonly #refusal = inject(ZuiFormFieldInputComponent).refusal;
  readonly #dates = inject(ZuiDateService);
  readonly #canType = inject(CodePlatformService).isDesktopDevice();

  readonly model = input.required<ZuiDatepickerModel | ZuiDatepickerRangeModel>();
  readonly date = input.required<ZuiDate | null | undefined>();
  /** Stands there in place of the date, which can't be typed then. */
  readonly text = input<string>();

  /** Nothing once the text is gone. */
  readonly dateChange = output<ZuiDate | null>();
  /** There is no such day, it may not be chosen, or the text was left half typed. */
  readonly rejected = output();
  /** A key asks for the picker. */
  readonly pick = output();

  protected readonly isReadonly = computed(() => !this.#canType || this.text() !== undefined);
  /** What is being typed, until the field has another date. */
  readonly #draft = linkedSignal<unknown, string | undefined>({ source: this.date, computation: () => undefined });
  protected readonly shown = computed(() => this.#draft() ?? this.text() ?? this.date()?.toString() ?? '');

  protected typed(): void {
    const { value, selectionStart } = this.#element;
    const isDeleting = value.length < this.shown().length;
    const text = this.#format(value, isDeleting);
    const caret = this.#format(value.slice(0, selectionStart ?? value.length), isDeleting).length;
    // One digit too many would shift the others into another date.
    if (digitsIn(value).length <= digitsOfDate) this.#edit(text);
    if (this.#element.value === this.shown()) return;
    this.#element.value = this.shown();
    this.#element.setSelectionRange(caret, caret);
  }

  protected left(): void {
    if (this.#isHalfTyped()) this.#reject({ invalidDate: true });
  }

  protected press(event: KeyboardEvent): void {
    if (event.key === 'Enter' && this.#isHalfTyped()) {
      // Keeps the form from submitting the former date, which the model still holds.
      event.preventDefault();
      return this.#reject({ invalidDate: true });
    }
    if (event.key !== 'ArrowDown' && !(this.isReadonly() && ['Enter', ' '].includes(event.key))) return;
    // Enter opens the picker and doesn't submit the form.
    event.preventDefault();
    event.stopPropagation();
    this.pick.emit();
  }

  #edit(text: string): void {
    this.#refusal.set(null);
    this.#draft.set(text);
    if (this.#isComplete(text)) this.#take(text);
    else if (!text && this.date()) this.dateChange.emit(null);
  }

  #isHalfTyped(): boolean {
    const draft = this.#draft();
    return !!draft && !this.#isComplete(draft);
  }

  #isComplete(text: string): boolean {
    return digitsIn(text).length === digitsOfDate;
  }

  #reject(reason: ValidationErrors): void {
    this.#draft.set(undefined);
    this.rejected.emit();
    // Only now: resetting the value clears the reason.
    this.#refusal.set(reason);
  }

  #take(text: string): void {
    if (text === this.date()?.toString()) return;
    const [day, month, year] = text.split(this.#separator).map(Number);
    const type = this.model().calendarType;
    const date = this.#dates.create(type, new ZuiDateParts(year, month - 1, day));
    const reason = this.#reasonAgainst(date);
    if (reason) this.#reject(reason);
    else this.dateChange.emit(date);
  }

  #reasonAgainst(date: ZuiDate): ValidationErrors | null {
    const { minDate, maxDate, calendarType } = this.model();
    const isNear = Math.abs(date.year - this.#dates.create(calendarType).year) <= mostYearsAway;
    if (!isNear || !date.getValid()) return { invalidDate: true };
    if (minDate && date.compare(minDate) < 0) return { minDate: minDate.on(calendarType).toString() };
    if (maxDate && date.compare(maxDate) > 0) return { maxDate: maxDate.on(calendarType).toString() };
    return isAvailableDay(this.model(), date) ? null : { unavailableDate: true };
  }

  /** The digits with separators between them; one that follows is there as soon as a part is complete. */
  #format(text: string, isDeleting = true): string {
    let digits = digitsIn(text);
    const parts: string[] = [];
    for (const length of lengths) {
      if (!digits) break;
      parts.push(digits.slice(0, length));
      digits = digits.slice(length);
    }
    const isPartComplete = parts.length > 0 && parts.length < lengths.length && parts.at(-1)!.length === lengths[parts.length - 1];
    return parts.join(this.#separator) + (isPartComplete && !isDeleting ? this.#separator : '');
  }

  get #separator(): string {
    return this.#dates.getDateConfig().separator;
  }
}
