/*
 * Lays out a heading and a message in a panel on an auth page, with the caller's content placed
 * below the panel. It keeps no state and sends no events, so what the buttons do is up to the
 * caller.
 */
import { Component, input } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AuthPageComponent } from '../auth-page';

/** Says what is the matter with the phone. The buttons come as content. */
@Component({
  selector: 'ravo-device-note',
  imports: [AuthPageComponent, TranslatePipe, ZuiPanelComponent, ZuiTextComponent],
  template: `
    <ravo-auth-page>
      <zui-panel [header]="false">
        <zui-text weight="bold">{{ heading() | translate }}</zui-text>
        <zui-text>{{ message() | translate }}</zui-text>
      </zui-panel>
      <ng-content />
    </ravo-auth-page>
  `,
})
export class DeviceNoteComponent {
  /**
   * A translation key, not finished text: the template's pipe translates it.
   */
  readonly heading = input.required<TextKey>();
  readonly message = input.required<TextKey>();
}
