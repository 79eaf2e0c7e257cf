import { Component, input } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type ActivationCall } from './activation-call';

/** Which phone the bank calls, and the button for another call. */
@Component({
  selector: 'ravo-activation-call',
  imports: [TranslatePipe, ZuiButtonComponent, ZuiTextComponent],
  template: `
    @if (of().text(); as text) {
      <zui-text fontSize="s" weight="bold"><span [innerHTML]="text"></span></zui-text>
    }
    <zui-button
      type="full"
      typeStyle="secondary"
      [id]="buttonId()"
      [text]="'common.call_me' | translate"
      [disabled]="of().isWaiting()"
      (execute)="of().order()"
    />
  `,
  styles: ':host { display: block; }',
  // Keeps its distance like the buttons around it.
  host: { class: 'zui-component' },
})
export class ActivationCallComponent {
  readonly of = input.required<ActivationCall>();
  readonly buttonId = input('callMe');
}
