import { computed, Directive, effect, ElementRef, inject, input, output, signal } from '@angular/core';
import { type FormControl } from '@angular/forms';
import { NumberUtils } from '@framework/core/util/number-utils';
import { CodeLanguageService } from '@framework/i18n/language';
import { InputText } from '../frame/input-text';
import { type ZuiNumberModel, type ZuiNumberRangeModel } from '../model/number-models';
import { type AmountStyle, cleanAmount, editedAmount, fitAmount, shownAmount } from './amount-text';

const LONGEST_AMOUNT = 16;

/** The input of an amount: a plain number while it is edited, else formatted. */
@Directive({
  selector: 'input[zuiNumberField]',
  exportAs: 'zuiNumberField',
  host: {
    class: 'zui-form-field__data',
    type: 'text',
    inputmode: 'decimal',
    autocomplete: 'off',
    autocorrect: 'off',
    autocapitalize: 'off',
    spellcheck: 'false',
    '[disabled]': 'model().disabled',
    '(focus)': 'enter()',
    '(blur)': 'leave()',
    '(input)': 'typed($event)',
    '(keydown)': 'moved($event)',
    '(pointerdown)': 'moved()',
  },
})
export class ZuiNumberFieldDirective {
  readonly #element = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;
  readonly #written = new InputText(this.#element);
  readonly #language = inject(CodeLanguageService).current;

  readonly model = input.required<ZuiNumberModel | ZuiNumberRangeModel>();
  /** Of a range, that of one end. */
  readonly control = input.required<FormControl<string | null>>();
  readonly thousandSeparator = input(false);
  readonly currencyPosition = input<'start' | 'end' | 'floating'>('start');
  readonly strictInput = input(false);
  /** Unlike the DOM's `blur`, it comes after the control has its final value and is touched. */
  readonly blurInput = output();

  readonly #style = computed<AmountStyle>(() => {
    const { code, decimalSeparator, thousandsSeparator } = this.#language();
    return {
      decimalSeparator: decimalSeparator ?? NumberUtils.getDecimalSeparator(code),
      thousandsSeparator: thousandsSeparator ?? NumberUtils.getThousandSeparator(code),
    };
  });
  /** Reading `model().control` makes it follow the control, which isn't a signal. */
  readonly #amount = computed(() => this.model().control && this.control().value);
  /** What is being typed, perhaps unfinished like "12."; nothing without the focus. */
  readonly #draft = signal<string | undefined>(undefined);
  /** Where a separator was typed that the amount doesn't take: the digits after it would turn 8.75 into 875. */
  #ignoresDigitsAt?: number;

  readonly shown = computed(() => {
    const draft = this.#draft();
    if (draft === undefined) return this.#formatted();
    return this.#isUpToDate(draft) ? this.#localize(draft) : editedAmount(this.#amount(), this.model().decimals, this.#style());
  });

  readonly #formatted = computed(() => {
    const { decimals, currency } = this.model();
    const number = shownAmount(this.#amount(), decimals, this.#style(), this.thousandSeparator());
    if (!number || !currency || this.currencyPosition() === 'floating') return number;
    // The text itself runs from left to right in every language.
    const isCurrencyFirst = (this.currencyPosition() === 'end') === this.#language().isRtl;
    return isCurrencyFirst ? `${currency} ${number}` : `${number} ${currency}`;
  });

  constructor() {
    effect(() => this.#rewrite(this.shown()));
  }

  /** Focus swaps the formatted text for the plain one. A text that Tab selected as a whole stays selected. */
  #rewrite(text: string): void {
    if (text === this.#written.text) return;
    const { value, selectionStart, selectionEnd } = this.#element;
    this.#written.text = text;
    // Not on blur: `select()` would take the focus back.
    const hasFocus = this.#draft() !== undefined;
    if (hasFocus && value && selectionStart === 0 && selectionEnd === value.length) this.#element.select();
  }

  /** Otherwise a screen has written another amount meanwhile. */
  #isUpToDate(draft: string): boolean {
    const { decimals } = this.model();
    return fitAmount(draft, decimals) === fitAmount(this.#amount(), decimals);
  }

  protected enter(): void {
    const draft = this.#draft();
    // Back from another app, the customer goes on typing.
    if (draft !== undefined && this.#isUpToDate(draft)) return;
    this.#draft.set(editedAmount(this.control().value, this.model().decimals, { decimalSeparator: '.' }));
  }

  protected leave(): void {
    // While another app is in front, the field keeps the focus.
    if (this.#element === this.#element.ownerDocument.activeElement) return;
    this.#write(this.control().value);
    this.#draft.set(undefined);
    this.#ignoresDigitsAt = undefined;
    this.control().markAsTouched();
    this.blurInput.emit();
  }

  protected moved(event?: KeyboardEvent): void {
    if (!event || /^(Arrow|Home|End|Page)/.test(event.key)) this.#ignoresDigitsAt = undefined;
  }

  protected typed(event: Event): void {
    const { isComposing } = event as InputEvent;
    const { value } = this.#element;
    const caret = this.#element.selectionStart ?? value.length;
    const { decimals, minNumber } = this.model();
    const clean = (text: string, digits = decimals) =>
      cleanAmount(text, this.#style(), digits, !(minNumber !== undefined && minNumber >= 0));

    const before = this.#localize(this.#draft() ?? '');
    const added = value.length - before.length;
    const hasVainSeparator = !decimals && clean(value.slice(0, caret), 1).includes('.');
    // A separator typed in the middle must not cut off the digits after it.
    const text = hasVainSeparator && added === 1 ? (this.#draft() ?? '') : clean(value);
    const start = clean(value.slice(0, caret));
    // A typed comma that only groups the digits goes again.
    const place = start.length - (text.startsWith(start) ? 0 : 1);
    // A longer amount that is pasted over the whole text adds no digits to it.
    const isIgnored = added > 0 && caret - added === this.#ignoresDigitsAt && value.startsWith(before.slice(0, caret - added));
    // The first digits of a longer amount would be another one.
    const isTooLong = added > 0 && text.length > (this.model().maxLength ?? LONGEST_AMOUNT);
    if (isIgnored || isTooLong || (this.strictInput() && this.#leavesLimits(text)))
      return this.#written.correct(before, caret - added, isComposing);

    this.#written.correct(this.#localize(text), place, isComposing);
    this.#ignoresDigitsAt = hasVainSeparator ? place : undefined;
    this.#draft.set(text);
    this.#write(text);
  }

  /** A number beyond a limit may only come closer to it. */
  #leavesLimits(text: string): boolean {
    const before = this.control().value ?? '';
    const [next, present] = [text, before].map((each) => (each ? Number(each) : NaN));
    const { minNumber = -Infinity, maxNumber = Infinity } = this.model();
    return (next > maxNumber && !(present >= next)) || (next < minNumber && present > next && text.length >= before.length);
  }

  /** What can't be a number never gets into the model. */
  #write(text: string | null): void {
    const amount = fitAmount(text, this.model().decimals);
    if (amount !== (this.control().value ?? '')) this.control().setValue(amount);
  }

  #localize(text: string): string {
    return text.replace('.', this.#style().decimalSeparator);
  }
}
