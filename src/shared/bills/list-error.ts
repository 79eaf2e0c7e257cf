import { Component, input } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';

/** What is wrong with a list to tick, or with one of its rows. It looks like the error of a field, and the page's foot scrolls to it. */
@Component({
  selector: 'ravo-list-error',
  imports: [TranslatePipe],
  template: '{{ text() | translate }}',
  styles: `
    :host {
      display: block;
      margin-block-start: var(--zui-space-1);
      color: var(--zui-error-color-primary);
      font-size: var(--zui-font-size-small);
      line-height: var(--zui-line-height-small);
    }
  `,
  host: { role: 'alert', 'data-error': '' },
})
export class ListErrorComponent {
  readonly text = input.required<TextKey>();
}
