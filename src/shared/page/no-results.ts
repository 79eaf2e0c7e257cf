import { Component, input } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';

/** Stands in place of a list that has nothing to show. */
@Component({
  selector: 'ravo-no-results',
  imports: [BoxComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-box role="status" [type]="type()" [padding]="padding()" [margin]="margin()">
      <zui-text align="center" weight="bold">{{ message() || ('common.no_results_found' | translate) }}</zui-text>
    </ravo-box>
  `,
  styles: ':host { display: block; }',
})
export class NoResultsComponent {
  readonly type = input<ReturnType<BoxComponent['type']>>('card');
  readonly padding = input<ReturnType<BoxComponent['padding']>>('default');
  readonly margin = input<ReturnType<BoxComponent['margin']>>('default');
  /** In the customer's language. */
  readonly message = input<string | null>();
}
