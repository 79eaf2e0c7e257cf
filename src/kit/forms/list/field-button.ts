import { Directive, inject } from '@angular/core';
import { ZuiFocusableElementDirective, ZuiFormFieldInputComponent } from '../frame/form-field-input';

/** Stands in a field in place of an input: shows the value, and a press opens something to choose another. */
@Directive({
  selector: '[zuiFieldButton]',
  hostDirectives: [ZuiFocusableElementDirective],
  host: {
    class: 'zui-form-field__data zui-form-field__button',
    role: 'combobox',
    'aria-haspopup': 'dialog',
    'aria-expanded': 'false',
    '[id]': 'field.model().id',
    '[attr.tabindex]': 'field.isDisabled() ? null : 0',
    '[attr.aria-label]': 'name',
    '[attr.aria-disabled]': 'field.isDisabled()',
    '(focusout)': 'field.losesFocus($event)',
    '(keydown.enter)': 'press($event)',
    '(keydown.space)': 'press($event)',
  },
})
export class ZuiFieldButtonDirective {
  protected readonly field = inject<ZuiFormFieldInputComponent>(ZuiFormFieldInputComponent);

  /** A field without a label has at least words for "nothing chosen". */
  protected get name(): string | null {
    const { label, emptyText } = this.field.model() as { readonly label?: string; readonly emptyText?: string };
    return label || emptyText || null;
  }

  /** Enter opens the list and doesn't submit the form. */
  protected press(event: Event): void {
    event.preventDefault();
    event.stopPropagation();
    (event.currentTarget as HTMLElement).click();
  }
}
