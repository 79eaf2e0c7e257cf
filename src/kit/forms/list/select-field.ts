import { NgTemplateOutlet } from '@angular/common';
import { type AfterContentInit, Component, computed, contentChild, output, TemplateRef, ViewEncapsulation } from '@angular/core';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { provideFormField, ZuiFocusableElementDirective, ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { type ZuiAutocompleteModel } from '../model/autocomplete-model';
import { choicesOf } from '../model/choices';

/** Shows what is chosen from a list. The screen opens the list, in a sheet for instance, when this is `clicked`. */
@Component({
  selector: 'zui-autocomplete-select-field',
  imports: [NgTemplateOutlet, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent, ZuiIconComponent],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #input>
        <span
          focusableElement
          class="zui-form-field__data"
          role="combobox"
          aria-haspopup="dialog"
          aria-expanded="false"
          [attr.aria-controls]="model().id + 'List'"
          [id]="model().id"
          [attr.tabindex]="isDisabled() ? null : 0"
          [attr.aria-label]="model().label"
          [attr.aria-disabled]="isDisabled()"
          (focusout)="model().showErrorsInView()"
          (keydown.enter)="press($event)"
          (keydown.space)="press($event)"
        >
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
  styleUrl: './list.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiAutocompleteSelectFieldComponent)],
  host: { class: 'zui-form-field--autocomplete-select', '(click)': 'isDisabled() || clicked.emit()' },
})
export class ZuiAutocompleteSelectFieldComponent extends ZuiFormFieldInputComponent<ZuiAutocompleteModel> implements AfterContentInit {
  readonly clicked = output();

  protected readonly selectedTemplate = contentChild('zuiAutocompleteSelectedItem', { read: TemplateRef });
  readonly #choices = choicesOf(this.model);
  protected readonly selectedItem = computed(() => this.model().findSelected(this.#choices()));

  ngAfterContentInit(): void {
    if (!this.selectedTemplate()) throw new Error('Content zuiAutocompleteSelectedItem is mandatory');
  }

  protected override defaultSlot() {
    return this.isLabelEncompassed() ? 'after' : this.isLabelFloating() || this.isLabelRow() ? undefined : 'afterInside';
  }

  /** Enter opens the list and doesn't submit the form. */
  protected press(event: Event): void {
    event.preventDefault();
    event.stopPropagation();
    (event.currentTarget as HTMLElement).click();
  }
}
