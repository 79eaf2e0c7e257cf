import { computed, Directive, input, output } from '@angular/core';
import { type AbstractControl } from '@angular/forms';
import { type ZuiFieldModel } from '../model/field-model';

/** What every component of a field knows of its model. Those that extend it directly stand without the frame. */
@Directive()
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export abstract class ZuiItemBaseComponent<Model extends ZuiFieldModel<any, AbstractControl> = ZuiFieldModel> {
  readonly model = input.required<Model>();

  readonly isDisabled = computed(() => this.model().disabled);
  readonly isRequired = computed(() => this.model().validators.some((record) => record.function.name === 'required'));
  /** The customer has left a wrong field, or the screen brings errors of its own. */
  readonly hasError = computed(() => this.showsError());

  protected showsError(): boolean {
    const model = this.model();
    return (model.getShowErrorsInView() && !model.getValid()) || model.hasCustomErrors();
  }
}

/** A field that the frame may surround. */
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
export abstract class ZuiFieldBaseComponent<
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  Model extends ZuiFieldModel<any, AbstractControl> = ZuiFieldModel,
> extends ZuiItemBaseComponent<Model> {
  readonly focusEvent = output();

  readonly hasSuccess = computed(() => !this.isDisabled() && (this.model().dirty || this.model().touched) && this.model().getValid());
  readonly hasSuccessValidators = computed(() => this.model().getValidationList('success').length > 0);

  onFocus(): void {
    this.focusEvent.emit();
  }
}
