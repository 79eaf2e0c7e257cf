/*
 * Draws the messages that `ZuiErrorMessages` computes, one line each, with an icon before the text
 * if asked for. The inputs for the errors come from that base class.
 */
import { booleanAttribute, Component, input, ViewEncapsulation } from '@angular/core';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { ZuiErrorMessages } from './error-messages';

/** The error lines of a field in the frame. */
@Component({
  selector: 'zui-form-field-error',
  imports: [ZuiIconComponent, ZuiTextComponent],
  template: `
    @for (message of errorMessages(); track $index) {
      <zui-text type="line">
        @if (showIcon()) {
          <zui-icon icon="exclamationCircle" />
        }
        {{ message }}
      </zui-text>
    }
  `,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-form-field-error zui-form-field__error' },
})
export class ZuiFormFieldErrorComponent extends ZuiErrorMessages {
  /**
   * The bare attribute `showIcon` counts as true, the text "false" as false.
   */
  readonly showIcon = input(false, { transform: booleanAttribute });
}
