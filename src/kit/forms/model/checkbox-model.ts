import { ZuiFieldModel } from './field-model';
import { text, withOptions } from './options';

/** Its value is always yes or no. */
export class ZuiCheckboxModel extends withOptions(ZuiFieldModel<boolean>, {
  /** Stands before the box; the label stands after it. */
  secondaryLabel: text,
}) {
  override get value(): boolean {
    return !!super.value;
  }
  override set value(value: unknown) {
    super.value = !!value;
  }

  override setValueNoEmit(value: unknown): void {
    super.setValueNoEmit(!!value);
  }

  override clear(): void {
    this.value = false;
  }
}
