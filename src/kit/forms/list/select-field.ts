/*
 * Shows the chosen item in a field and reports a press, but opens no list itself. The item comes
 * from the screen or is looked up among the model's choices, and the screen's template draws it.
 * Without an item the model's emptyText takes its place, unless a floating label stands there. The
 * wrapper and the button in the view inject this field, which is why it provides itself.
 */
import { NgTemplateOutlet } from '@angular/common';
import { type AfterContentInit, Component, computed, contentChild, input, output, TemplateRef, ViewEncapsulation } from '@angular/core';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { provideFormField, ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { type ZuiAutocompleteModel } from '../model/autocomplete-model';
import { choicesOf } from '../model/choices';
import { ZuiFieldButtonDirective } from './field-button';

/** Shows what is chosen from a list. The screen opens the list, in a sheet for instance, when this is `clicked`. */
@Component({
  selector: 'zui-autocomplete-select-field',
  imports: [NgTemplateOutlet, ZuiFieldButtonDirective, ZuiFormFieldInputWrapperComponent, ZuiIconComponent],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input>
        <span zuiFieldButton>
          @if (selectedItem(); as item) {
            <ng-container [ngTemplateOutlet]="selectedTemplate() ?? null" [ngTemplateOutletContext]="{ $implicit: item }" />
          } @else if (!isLabelFloating() || isFloatingAnimated()) {
            <span class="zui-form-field__empty-text">{{ model().emptyText }}</span>
          }
        </span>
      </ng-template>
    </zui-form-field-input-wrapper>

    <ng-template #defaultDecoration>
      <div class="zui-form-field__item">
        <div class="zui-form-field__link"><zui-icon class="zui-form-field__icon" icon="edit" /></div>
      </div>
    </ng-template>
  `,
  styleUrl: './field-button.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiAutocompleteSelectFieldComponent)],
  host: { class: 'zui-form-field--autocomplete-select', '(click)': 'isDisabled() || clicked.emit()' },
})
export class ZuiAutocompleteSelectFieldComponent extends ZuiFormFieldInputComponent<ZuiAutocompleteModel> implements AfterContentInit {
  /** What is chosen, where it isn't among the model's own choices. */
  readonly chosen = input<unknown>();
  /**
   * Enter and Space arrive here too, because the button inside turns them into a click that
   * bubbles up to the host. A disabled field emits nothing.
   */
  readonly clicked = output();

  protected readonly selectedTemplate = contentChild('zuiAutocompleteSelectedItem', { read: TemplateRef });
  readonly #choices = choicesOf(this.model);
  /**
   * Only null or undefined in chosen leads on to the model's choices. Choices that arrive late are
   * looked up again, since they are a signal.
   */
  protected readonly selectedItem = computed(() => this.chosen() ?? this.model().findSelected(this.#choices()));

  ngAfterContentInit(): void {
    // Content queries have their results by now, which they don't in a constructor. A template
    // inside a condition that is false at first counts as missing.
    if (!this.selectedTemplate()) throw new Error('Content zuiAutocompleteSelectedItem is mandatory');
  }

  /**
   * The slot of the edit icon. The order of the checks matters: an encompassed label gives 'after'
   * even if it floats, and only then does a floating or row label mean no slot.
   */
  protected override defaultSlot() {
    return this.isLabelEncompassed() ? 'after' : this.isLabelFloating() || this.isLabelRow() ? undefined : 'afterInside';
  }
}
