/*
 * Renders a multi-line text box inside the wrapper that frames a form field, bound to the reactive
 * control of its model. Id, control and placeholder come from the model, while the inputs declared
 * here set plain attributes of the textarea.
 */
import { Component, input, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { provideFormField, ZuiFocusableElementDirective } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { type ZuiTextareaFieldModel } from '../model/text-models';
import { ZuiSanitizedInputComponent } from './sanitized-input';
import { ZuiTextInputDirective } from './text-input';

/**
 * The provider names the class through an arrow function, because the decorator's argument is
 * evaluated before the class exists. An empty placeholder becomes null, which removes the
 * attribute.
 */
@Component({
  selector: 'zui-textarea-field',
  imports: [ReactiveFormsModule, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent, ZuiTextInputDirective],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input>
        <textarea
          focusableElement
          zuiTextInput
          class="zui-form-field__data"
          [id]="model().id"
          [formControl]="model().control"
          [attr.placeholder]="model().placeholder || null"
          [attr.autocomplete]="autocomplete()"
          [attr.autocapitalize]="autocapitalize()"
          [attr.rows]="rows()"
          [attr.spellcheck]="spellCheck()"
        ></textarea>
      </ng-template>
    </zui-form-field-input-wrapper>
  `,
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiTextareaFieldComponent)],
  host: { class: 'zui-form-field--text-area' },
})
export class ZuiTextareaFieldComponent extends ZuiSanitizedInputComponent<ZuiTextareaFieldModel> {
  readonly autocapitalize = input('none');
  readonly autocomplete = input('off');
  readonly rows = input(3);
  /**
   * A text, not a boolean: `spellcheck="false"` switches checking off, whereas a missing attribute
   * leaves it to the browser.
   */
  readonly spellCheck = input('false');
}
