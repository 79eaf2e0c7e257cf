/*
 * Gives a sample form a row of three buttons that act on the model passed in as `form`. Errors and
 * Reset hand over to the model's own methods, while Disable goes through the controls itself and
 * can switch them either way.
 */
import { Component, input } from '@angular/core';
import { type ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';

/** Puts a form of samples into its states. */
@Component({
  selector: 'form-states',
  imports: [ZuiButtonComponent],
  template: `
    <zui-button type="compact" typeStyle="tertiary" text="Errors" (execute)="form().showErrorsInView()" />
    <zui-button type="compact" typeStyle="tertiary" text="Disable" (execute)="disable()" />
    <zui-button type="compact" typeStyle="tertiary" text="Reset" (execute)="form().resetFields()" />
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--zui-space-2);
      margin-block-end: var(--zui-space-4);
    }
  `,
})
export class FormStates {
  readonly form = input.required<ZuiFormModel>();

  protected disable(): void {
    // Read once ahead of the loop, so that controls changing midway cannot send the rest of them
    // the other way.
    const isDisabled = this.form().isAllControlsDisabled;
    for (const control of Object.values(this.form().group.controls)) control[isDisabled ? 'enable' : 'disable']();
  }
}
