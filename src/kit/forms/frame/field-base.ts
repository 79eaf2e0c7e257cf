import { computed, Directive, input, output } from '@angular/core';
import { type AbstractControl } from '@angular/forms';
import { type ZuiFieldModel } from '../model/field-model';

/** What every component of a field shows of its model. */
@Directive({
  host: {
    class: 'zui-component',
    '[class.isRequired]': 'isRequired()',
    '[class.hasError]': 'hasError()',
    '[class.obr-field--success]': 'hasSuccess()',
    '[class.obr-field--has-success-validators]': 'hasSuccessValidators()',
    '[class.isDisabled]': 'isDisabled()',
  },
})
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export abstract class ZuiFieldBaseComponent<Model extends ZuiFieldModel<any, AbstractControl> = ZuiFieldModel> {
  readonly model = input.required<Model>();

  readonly focusEvent = output();

  readonly isDisabled = computed(() => this.model().disabled);
  readonly isRequired = computed(() => this.model().validators.some((record) => record.function.name === 'required'));
  readonly hasError = computed(() => hasErrorInView(this.model()));
  readonly hasSuccess = computed(() => !this.isDisabled() && (this.model().dirty || this.model().touched) && this.model().getValid());
  readonly hasSuccessValidators = computed(() => this.model().getValidationList('success').length > 0);

  onFocus(): void {
    this.focusEvent.emit();
  }
}

/** The customer has left a wrong field, or the screen brings errors of its own. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export const hasErrorInView = (model: ZuiFieldModel<any, AbstractControl>) =>
  (model.getShowErrorsInView() && !model.getValid()) || model.hasCustomErrors();
