import { Directive, effect, ElementRef, forwardRef, inject, input, output } from '@angular/core';
import {
  type AbstractControl,
  type ControlValueAccessor,
  NG_VALIDATORS,
  NG_VALUE_ACCESSOR,
  type ValidationErrors,
  type Validator,
} from '@angular/forms';
import { CodePlatformService } from '@framework/core/device/platform';
import { ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { InputText } from '../frame/input-text';
import { isMaskComplete, putIntoMask, takeOutOfMask } from './mask';
import { type ZuiSanitizedInputComponent } from './sanitized-input';

const itself = forwardRef(() => ZuiTextInputDirective);

/** The input of a text field. It cleans what is typed before it reaches the form control. */
@Directive({
  selector: 'input[zuiTextInput], textarea[zuiTextInput]',
  providers: [
    { provide: NG_VALUE_ACCESSOR, useExisting: itself, multi: true },
    { provide: NG_VALIDATORS, useExisting: itself, multi: true },
  ],
  host: {
    dir: 'auto',
    '(input)': 'onInputEvent($event)',
    '(change)': 'changed()',
    '(keydown.enter)': 'entered()',
    '(blur)': 'blurred()',
  },
})
export class ZuiTextInputDirective implements ControlValueAccessor, Validator {
  readonly #field = inject(ZuiFormFieldInputComponent) as unknown as ZuiSanitizedInputComponent;
  readonly #element = inject<ElementRef<HTMLInputElement | HTMLTextAreaElement>>(ElementRef).nativeElement;
  readonly #written = new InputText(this.#element);
  readonly #isIos = inject(CodePlatformService).getDeviceOS() === 'iOS';

  /** Where the characters have fixed places, such as "99/99". The form's control holds them alone. */
  readonly mask = input<string | null>();
  /** Whether a mask that isn't full is an error. */
  readonly isWholeMaskRequired = input(false);
  /** Unlike the DOM's `blur`, it doesn't come while another app is in front. */
  readonly blurInput = output();

  constructor() {
    // Angular doesn't write a typed value to the other inputs bound to the same control.
    effect(() => this.writeValue(this.#field.model().value));
  }

  #tellControl: (text: string) => void = () => {};
  #left: () => void = () => {};

  registerOnChange = (tell: (text: string) => void) => (this.#tellControl = tell);
  registerOnTouched = (tell: () => void) => (this.#left = tell);

  setDisabledState(isDisabled: boolean): void {
    this.#element.disabled = isDisabled;
  }

  writeValue(text: unknown): void {
    this.#written.text = this.#show(String(text ?? ''));
  }

  validate({ value }: AbstractControl): ValidationErrors | null {
    const mask = this.mask();
    return !mask || !this.isWholeMaskRequired() || !value || isMaskComplete(value, mask) ? null : { inputMask: true };
  }

  protected onInputEvent(event: Event): void {
    const { data, isComposing } = event as InputEvent;
    if (!isComposing) this.#dropLetter(data);
    const { value, selectionStart } = this.#element;
    const [before, text] = this.#take(value, selectionStart ?? value.length);
    // The caret belongs behind the characters that it was behind.
    this.#written.correct(this.#show(text), this.#show(before).length, isComposing);
    this.#tellControl(text);
  }

  /** Of the letters between digits only pasted ones may stay, to be refused. A typed one goes, as it does behind them. */
  #dropLetter(typed: string | null): void {
    const { value, selectionStart: caret } = this.#element;
    if (!caret || !typed || !/^\p{L}$/u.test(typed) || this.#field.sanitize(typed)) return;
    // After a composed word it may be gone already.
    if (!value.slice(0, caret).endsWith(typed)) return;
    this.#element.setRangeText('', caret - typed.length, caret);
  }

  /** Autofill on iOS raises `change` but no `input` event. */
  protected changed(): void {
    const { text } = this.#written;
    if (this.#isIos) this.#field.model().setValueNoEmit(this.#take(text, text.length)[1]);
  }

  protected entered(): void {
    if (this.#element instanceof HTMLInputElement) this.#trim();
  }

  protected blurred(): void {
    // While another app is in front, the field keeps the focus.
    const isLeft = this.#element !== this.#element.ownerDocument.activeElement;
    if (isLeft) this.#trim();
    this.#left();
    if (isLeft) this.blurInput.emit();
  }

  /** Phone keyboards put a blank behind a word that they complete. */
  #trim(): void {
    const { text } = this.#written;
    if (this.#field.keepsBlanks || text.trim() === text) return;
    this.#written.text = text.trim();
    this.#tellControl(text.trim());
  }

  /**
   * What is left up to the caret, and of the whole. Of a text that is too long it is the end of what was typed or pasted that goes.
   * The input has no `maxlength`, which would count what is taken out.
   */
  #take(shown: string, caret: number): readonly [before: string, text: string] {
    const { maxLength = Infinity } = this.#field.model();
    const text = this.#clean(shown);
    const before = this.#clean(shown.slice(0, caret));
    const excess = text.length - maxLength;
    if (excess <= 0) return [before, text];
    const kept = before.slice(0, -excess);
    return [kept, (kept + text.slice(before.length)).slice(0, maxLength)];
  }

  #clean(shown: string): string {
    const mask = this.mask();
    if (!mask) return this.#field.sanitize(shown);
    // What has no place in the mask isn't seen, so the control doesn't get it either.
    return takeOutOfMask(putIntoMask(this.#field.sanitize(takeOutOfMask(shown)), mask));
  }

  #show(text: string): string {
    const mask = this.mask();
    return mask ? putIntoMask(text, mask) : text;
  }
}
