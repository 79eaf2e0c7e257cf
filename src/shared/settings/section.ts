import { Component, inject, input, ViewEncapsulation } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TitleComponent } from '@shared/display/title';

/** Cards or fields under a title. */
@Component({
  selector: 'ravo-section',
  imports: [TitleComponent],
  template: `
    <ravo-title>{{ title() }}</ravo-title>
    <ng-content />
  `,
  styles: `
    ravo-section {
      display: block;
      margin-block-end: var(--zui-space-5);

      > :not(ravo-title) {
        margin-block: 0 var(--zui-space-2);
      }

      > :not(ravo-title) + :is(zui-text-field, zui-number-field) {
        margin-block-start: var(--zui-space-4);
      }
    }
  `,
  encapsulation: ViewEncapsulation.None,
  // Two sections may hold the same boxes to tick.
  host: { role: 'group', '[attr.aria-label]': 'title()' },
})
export class SectionComponent {
  readonly heading = input.required<TextKey>();
  protected readonly title = inject(TranslateService).signal(() => this.heading());
}
