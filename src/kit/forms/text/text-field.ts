/*
 * Renders a one-line text input bound to the form control of its model. The text input directive
 * cleans each change through `sanitize` of the base class, fits it into the mask if there is one,
 * and hands the control the characters without the mask's signs. The remaining inputs become
 * attributes of the element.
 */
import { Component, computed, HostAttributeToken, inject, input, output, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { provideFormField, ZuiFocusableElementDirective } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { type ZuiTextFieldModel } from '../model/text-models';
import { ZuiSanitizedInputComponent } from './sanitized-input';
import { ZuiTextInputDirective } from './text-input';

/**
 * Keyed by the model's `inputType`; another type finds nothing here and leaves the `inputmode`
 * attribute out.
 */
const keypads: Readonly<Record<string, string>> = { mFA: 'decimal', onlyNumber: 'decimal', phoneNumber: 'tel' };

/**
 * `isMasked` reads the static `class` attribute once, on creation, so a class that is bound or
 * added later doesn't change the input's type.
 */
@Component({
  selector: 'zui-text-field',
  imports: [ReactiveFormsModule, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent, ZuiTextInputDirective],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input>
        <input
          focusableElement
          zuiTextInput
          class="zui-form-field__data"
          [type]="isMasked ? 'password' : 'text'"
          [id]="model().id"
          [formControl]="model().control"
          [mask]="mask() || inputMask()"
          [isWholeMaskRequired]="!mask()"
          [attr.placeholder]="model().placeholder || null"
          [attr.autocomplete]="isMasked ? 'one-time-code' : autocomplete()"
          [attr.autocorrect]="autocorrect()"
          [attr.autocapitalize]="autocapitalize()"
          [attr.spellcheck]="spellCheck()"
          [attr.pattern]="pattern()"
          [attr.inputmode]="keypad()"
          (blurInput)="blurEvent.emit()"
        />
      </ng-template>
    </zui-form-field-input-wrapper>
  `,
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiTextFieldComponent)],
  host: { class: 'zui-form-field--text' },
})
export class ZuiTextFieldComponent extends ZuiSanitizedInputComponent<ZuiTextFieldModel> {
  /** These classes draw discs. A screen reader would still say the characters, aloud perhaps in a queue, if the input weren't a password's. */
  protected readonly isMasked = /\b(input|number)--masked\b/.test(inject(new HostAttributeToken('class'), { optional: true }) ?? '');

  /**
   * Has no effect on a masked field, which asks for 'one-time-code'.
   */
  readonly autocomplete = input('off');
  readonly autocorrect = input('off');
  readonly autocapitalize = input('off');
  readonly spellCheck = input('false');
  readonly pattern = input<string | null>();
  readonly inputMode = input<string | null>();
  /** Fixed places for the characters: "9" a digit, "A" a letter, "*" either. With `inputMask` all of them have to be filled. */
  readonly mask = input<string | null>();
  /**
   * With "99/99" here, '123' is an error, though an empty field isn't. If `mask` is set too, it
   * wins and nothing has to be full.
   */
  readonly inputMask = input<string | null>();

  /**
   * Comes after the trimming, so a listener finds 'a b' in the model for a typed ' a b '.
   */
  readonly blurEvent = output();

  protected readonly keypad = computed(() => this.inputMode() || keypads[this.model().inputType]);
}
