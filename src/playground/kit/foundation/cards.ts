/*
 * Shows notes and folding panels with static content. The panels in the loop differ only in
 * settings, which come from `panels` with defaults filled in, and they repeat the same two rows. A
 * last panel is written out by hand, because it fills the header and content templates that the
 * loop leaves alone.
 */
import { Component } from '@angular/core';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiListItemModule } from '@kit/foundation/list-item/list-item.module';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';

/**
 * The outer loop tracks by `panel.name`, so two panels must not share a name. Both names and rows
 * are "English|Arabic" strings that go through the `say` pipe, while the title of the last panel
 * is plain text and stays as it is.
 */
@Component({
  imports: [SayPipe, ZuiIconComponent, ZuiListItemModule, ZuiNoteComponent, ZuiPanelComponent, ZuiTextComponent],
  template: `
    <h2 class="p-title">Notes</h2>
    <zui-note type="hasWarning" icon="exclamationTriangle" [description]="'Please check the name.|يرجى التحقق من الاسم.' | say" />
    <zui-note
      type="hasInfo"
      icon="infoCircle"
      backgroundIcon="bell"
      hasClose
      [title]="'With more to unfold|مع مزيد من التفاصيل' | say"
      [collapsed]="false"
    >
      <ng-template #additionalData>{{ 'The rest of the message.|بقية الرسالة.' | say }}</ng-template>
    </zui-note>

    <h2 class="p-title">Panels</h2>
    @for (panel of panels; track panel.name) {
      <zui-panel [title]="panel.name | say" [collapsable]="panel.collapsable" [panelMode]="panel.mode" [panelType]="panel.type" required>
        @for (name of ['Fatimah Al Harbi|فاطمة الحربي', 'Omar Khalid|عمر خالد']; track name) {
          <zui-list-item>
            <zui-list-item-left-icon>
              <zui-icon icon="user" fillBg="var(--zui-brand-color-primary-1)" />
            </zui-list-item-left-icon>
            <zui-list-item-left-content>
              <zui-text fontType="primary-medium">{{ name | say }}</zui-text>
              <zui-text fontSize="s" color="secondary">{{ 'Sent on 12 March|أُرسلت في 12 مارس' | say }}</zui-text>
            </zui-list-item-left-content>
          </zui-list-item>
        }
      </zui-panel>
    }
    <zui-panel title="Templates" panelTitleCenter collapsable="full">
      <ng-template #headerOutLeftTemplate><zui-icon icon="user" /></ng-template>
      <ng-template #headerTemplate>12 SAR</ng-template>
      <ng-template #noPaddingContent><div style="background: var(--zui-brand-color-primary-1)">Without padding</div></ng-template>
      With padding
    </zui-panel>
  `,
})
export class CardSamples {
  /**
   * The defaults come before the spread, so an entry's own values win. The first entry ends up
   * with mode "default" and collapsable false, the third keeps "full", and the last keeps mode
   * "clean" and collapsable true. `as const` stops "full" from widening to string, which would
   * lose the literal type in the binding.
   */
  protected readonly panels = [
    { name: 'Beneficiaries|المستفيدون', type: 'primary' },
    { name: 'The chevron folds|يطوى بالسهم', type: 'primary', collapsable: true },
    { name: 'The header folds|يطوى بالعنوان', type: 'secondary', collapsable: 'full' as const },
    { name: 'Clean|بسيط', type: 'primary', mode: 'clean', collapsable: true },
  ].map((panel) => ({ mode: 'default', collapsable: false, ...panel }));
}
