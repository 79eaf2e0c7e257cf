import { Component, ViewEncapsulation } from '@angular/core';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { ZuiErrorMessages } from './error-messages';

/** The error lines of a field without the frame. */
@Component({
  selector: 'zui-error',
  imports: [ZuiTextComponent],
  template: `
    @for (message of errorMessages(); track $index) {
      <zui-text type="line">{{ message }}</zui-text>
    }
  `,
  styleUrl: './error.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-error', 'aria-live': 'polite' },
})
export class ZuiErrorComponent extends ZuiErrorMessages {}
