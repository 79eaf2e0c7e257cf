import { afterNextRender, booleanAttribute, Component, effect, input, viewChild } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPinCodeFieldComponent } from '@kit/forms/pin/pin-code-field';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type CodeEntry } from './code-entry';

type Texts = Readonly<Record<'wait' | 'note' | 'resend', TextKey>>;

/** Where the code went, its field, and the link for another one. What belongs below it comes as content. */
@Component({
  selector: 'ravo-code-entry',
  imports: [TranslatePipe, ZuiIconComponent, ZuiPinCodeFieldComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    <zui-text class="ltr" fontSize="l" fontType="primary-medium">{{ phoneNumber() }}</zui-text>
    <zui-text fontSize="xs" color="secondary">{{ texts().wait | translate: { counter: entry().options.wait() ?? 0 } }}</zui-text>
    <zui-text fontSize="xs" color="secondary">{{ texts().note | translate }}</zui-text>
    <zui-pin-code-field id="sms" useHiddenMask [model]="entry().options.field">
      <ng-template #previousInside><zui-icon icon="lock" /></ng-template>
    </zui-pin-code-field>
    <zui-text class="resend" type="link" zuiPress [class.waits]="entry().options.wait()" (click)="entry().resend()">{{
      texts().resend | translate
    }}</zui-text>
    <ng-content />
  `,
  styleUrl: './code-entry-block.css',
})
export class CodeEntryComponent {
  readonly entry = input.required<CodeEntry>();
  readonly phoneNumber = input<string | null>();
  readonly texts = input<Texts>({
    wait: 'components.mfa.sms_please_wait',
    note: 'components.mfa.sms_note_to_update',
    resend: 'components.mfa.sms_resend_code',
  });
  /** For a page with nothing to read first, which the keyboard would cover. */
  readonly takesFocus = input(false, { transform: booleanAttribute });

  private readonly field = viewChild.required(ZuiPinCodeFieldComponent);

  constructor() {
    afterNextRender(() => {
      if (this.takesFocus()) void this.field().focus();
    });
    effect(() => {
      if (this.entry().retries()) void this.field().focus();
    });
  }
}
