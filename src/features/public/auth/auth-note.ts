/*
 * Puts a translated heading and message into a panel on a sign-in page. A zui-button is placed
 * below the panel only if it is a direct child of the note; wrapped in another element, it counts
 * as other content and lands inside the panel.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AuthPageComponent } from './auth-page';

/** A page that tells the customer one thing. Its buttons come as content; any other content stands below the message. */
@Component({
  selector: 'ravo-auth-note',
  imports: [AuthPageComponent, TranslatePipe, ZuiPanelComponent, ZuiTextComponent],
  template: `
    <ravo-auth-page>
      <zui-panel [header]="false">
        <div class="lines">
          <zui-text role="heading" aria-level="2" weight="bold">{{ heading() | translate }}</zui-text>
          <zui-text [weight]="isBold() ? 'bold' : 'normal'">{{ message() | translate }}{{ addsFullStop() ? '.' : '' }}</zui-text>
          <ng-content />
        </div>
      </zui-panel>
      <ng-content select="zui-button" />
    </ravo-auth-page>
  `,
  styles: '.lines { display: grid; gap: var(--zui-space-3); }',
})
export class AuthNoteComponent {
  readonly heading = input.required<TextKey>();
  readonly message = input.required<TextKey>();
  /**
   * With booleanAttribute the bare attribute is enough to turn this on, while the text "false"
   * leaves it off.
   */
  readonly isBold = input(false, { transform: booleanAttribute });
  /**
   * The full stop is added after the translation, for a text that has none of its own.
   */
  readonly addsFullStop = input(false, { transform: booleanAttribute });
}
