import { booleanAttribute, Component, computed, ElementRef, inject, input, linkedSignal, output, ViewEncapsulation } from '@angular/core';
import { CodePlatformService } from '@framework/core/device/platform';
import { NumberUtils } from '@framework/core/util/number-utils';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { afterThisTurn, provideFormField, ZuiFocusableElementDirective, ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { ZUI_VISIBILITY_TEXTS } from '../frame/visibility-texts';
import { type ZuiPinCodeModel, ZuiPinCodeToggleModel } from '../model/pin-code-models';

/**
 * A code with a box for each digit. The boxes before the current one are full, those after it empty and closed,
 * so the code alone says how all of them stand.
 */
@Component({
  selector: 'zui-pin-code-field',
  imports: [TranslatePipe, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent, ZuiIconComponent, ZuiPressDirective],
  templateUrl: './pin-code-field.html',
  styleUrl: './pin-code-field.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiPinCodeFieldComponent)],
  host: { class: 'zui-pin-code', '(click)': 'focusCurrent()' },
})
export class ZuiPinCodeFieldComponent extends ZuiFormFieldInputComponent<ZuiPinCodeModel> {
  readonly #element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** What one typed character must be. */
  readonly regex = input<string | RegExp>('^[0-9٠-٩۰-۹]$');
  readonly inputMode = input('numeric');
  /** Hides digits behind `hiddenCharacter`, in place of the dots of a password. */
  readonly useHiddenMask = input(false, { transform: booleanAttribute });
  readonly hiddenCharacter = input('*');

  /** The customer has typed the last digit. */
  readonly pinCodeComplete = output<string>();

  /** What stands in the boxes. A whole code that a screen writes fills them; one that was there before them doesn't. */
  readonly #code = linkedSignal<{ model: ZuiPinCodeModel; length: number; written: string }, string>({
    source: () => ({ model: this.model(), length: this.model().pinCodeLength, written: this.model().value ?? '' }),
    computation: ({ model, length, written }, before) => {
      if (before?.source.model !== model || before.source.length !== length) return '';
      const fills = written !== before.source.written && (!written || written.length === length);
      return fills ? written : before.value;
    },
  });
  protected readonly boxes = computed(() => Array.from({ length: this.model().pinCodeLength }, (_, i) => this.#code()[i] ?? ''));
  protected readonly current = computed(() => Math.min(this.#code().length, this.model().pinCodeLength - 1));

  readonly #toggle = computed(() => {
    const model = this.model();
    return model instanceof ZuiPinCodeToggleModel ? model : undefined;
  });
  protected readonly showPinCode = computed(() => !!this.#toggle()?.showPinCode);
  protected readonly viewPinCodeToggle = computed(() => !!this.#toggle()?.viewPinCodeToggle);
  protected readonly isMasked = computed(() => this.useHiddenMask() && !this.showPinCode());
  protected readonly autocomplete = inject(CodePlatformService).getDeviceOS() === 'iOS' ? 'one-time-code' : 'off';

  /** Some keyboards of Android report every key as "Unidentified": Backspace is the one that changes nothing in an empty box. */
  #isKeyUnknown = false;
  /** A tap restarts the code at the tapped box, so the focus that it causes must not empty all boxes. */
  #isTapped = false;

  constructor() {
    super();
    inject(DefaultLocalesService).setDefaultLocales(ZUI_VISIBILITY_TEXTS);
  }

  override async focus(): Promise<void> {
    await afterThisTurn();
    this.#write(this.model().onFocusShouldReset ? '' : this.#code().slice(0, this.current()));
    this.focusCurrent();
  }

  protected override setIsFocused(isFocused: boolean): void {
    if (!isFocused) this.model().showErrorsInView();
    super.setIsFocused(isFocused);
  }

  protected shown(digit: string): string {
    return digit && this.isMasked() ? this.hiddenCharacter() : digit;
  }

  /** Begins the code anew from the tapped box. */
  protected tap(event: Event, i: number): void {
    event.preventDefault();
    this.#write(this.#code().slice(0, i));
    this.#isTapped = true;
    this.focusCurrent();
    this.#isTapped = false;
  }

  protected enter({ relatedTarget }: FocusEvent): void {
    const comesFromBox = this.focusableElements().some(({ element }) => element === relatedTarget);
    if (comesFromBox || this.#isTapped || this.isFocused() || !this.model().onFocusShouldReset) return;
    this.#write('');
    this.focusCurrent();
  }

  protected keydown(event: KeyboardEvent, i: number): void {
    this.#isKeyUnknown = event.key === 'Unidentified';
    if (event.key !== 'Backspace') return;
    event.preventDefault();
    this.#deleteAt(i);
  }

  protected keyup(i: number): void {
    if (this.#isKeyUnknown && !this.#code()[i]) this.#deleteAt(i);
    this.#isKeyUnknown = false;
  }

  protected typed(event: Event, i: number): void {
    this.#isKeyUnknown = false;
    const { data } = event as InputEvent;
    const digit = data && new RegExp(this.regex()).test(data) ? NumberUtils.getNumberFromArabicNumber(data) : '';
    const code = this.#code().slice(0, i) + digit;
    this.#write(code);

    const box = event.target as HTMLInputElement;
    box.value = this.shown(this.#code()[i] ?? '');
    if (!digit || code.length < this.model().pinCodeLength) return this.focusCurrent();
    box.blur();
    this.pinCodeComplete.emit(code);
  }

  protected toggleShowPinCode(event: Event): void {
    event.stopPropagation();
    const toggle = this.#toggle();
    if (toggle) toggle.showPinCode = !toggle.showPinCode;
  }

  protected focusCurrent(): void {
    const inputs = this.#element.querySelectorAll<HTMLInputElement>('.zui-pin-code__input');
    const box = inputs[this.current()];
    if (!box || this.isDisabled()) return;
    // The binding enables the box only at the next render; by then the phone would have closed its keyboard.
    box.disabled = false;
    // Nor does it empty one that was filled and emptied since the last render.
    inputs.forEach((input, i) => (input.value = this.shown(this.boxes()[i])));
    box.focus();
  }

  /** Empties a full box, or else the one before it. */
  #deleteAt(i: number): void {
    this.#write(this.#code().slice(0, this.#code()[i] ? i : Math.max(i - 1, 0)));
    this.focusCurrent();
  }

  #write(code: string): void {
    const model = this.model();
    if (code !== (model.value ?? '')) model.value = code;
    // A subscriber of the model may have written another one meanwhile.
    if (code === (model.value ?? '')) this.#code.set(code);
  }
}
