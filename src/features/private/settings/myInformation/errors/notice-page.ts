/*
 * Common frame of the error steps: a note with the reason, optional advice and a foot for the
 * buttons that the step projects into it. It decides nothing itself; texts come in as inputs, and
 * back goes out for the step to handle.
 */
import { Component, input, output } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { type NoteLine } from '@shared/confirmation/dear-note/note-lines';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';

/** Why the update can't go on, what to do instead, and the buttons that the step puts inside. */
@Component({
  selector: 'ravo-my-information-notice',
  imports: [DearNoteComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiNoteComponent],
  template: `
    <ravo-step-page title="private.settings.my_information.update_customer_information" (back)="back.emit()">
      <ravo-dear-note [note]="{ kind: kind(), greeting: 'customer', lines: [reason()] }" />
      @if (advice(); as advice) {
        <zui-note type="hasInfo" icon="infoCircle" [description]="advice | translate" />
      }
      <ravo-page-foot><ng-content /></ravo-page-foot>
    </ravo-step-page>
  `,
})
export class NoticePageComponent {
  /**
   * Either the key of a text or a line that already holds its finished text.
   */
  readonly reason = input.required<NoteLine>();
  /**
   * An error unless the step asks for another kind, such as a warning.
   */
  readonly kind = input<Note['kind']>('hasError');
  /**
   * Left out, no advice note is drawn at all.
   */
  readonly advice = input<TextKey>();

  /**
   * Passes on the page's own back control. A step that doesn't listen to it leaves that control
   * without effect.
   */
  readonly back = output();
}
