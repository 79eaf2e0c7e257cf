import { Component } from '@angular/core';
import { ZuiFormLayoutComponent } from '@kit/foundation/form-layout/form-layout';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiListItemModule } from '@kit/foundation/list-item/list-item.module';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';

@Component({
  imports: [SayPipe, ZuiFormLayoutComponent, ZuiIconComponent, ZuiListItemModule, ZuiNoteComponent, ZuiPanelComponent, ZuiTextComponent],
  template: `
    <h2 class="sample">Notes</h2>
    @for (note of notes; track note.type) {
      <zui-note
        [type]="note.type"
        [icon]="note.icon"
        [title]="note.title | say"
        [description]="'Your receipt is ready. You can download or share it below.|إيصالك جاهز، ويمكنك تنزيله أو مشاركته من الأسفل.' | say"
      />
    }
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
    <zui-note class="zui-note--custmon-default" icon="checkCircle" title="Custom" description="No ground of its own" />

    <h2 class="sample">Names and values</h2>
    <zui-panel [header]="false">
      @for (line of lines; track line.name) {
        <zui-form-layout class="horizontal-key-value" layoutStyle="noPadding">
          <zui-text type="line" color="secondary">{{ line.name | say }}</zui-text>
          <zui-text type="line" class="right" fontType="primary-medium">{{ line.value | say }}</zui-text>
        </zui-form-layout>
      }
    </zui-panel>

    <h2 class="sample">Panels</h2>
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
  protected readonly notes = [
    { type: 'hasSuccess', icon: 'checkCircle', title: 'Transfer completed|اكتمل التحويل' },
    { type: 'hasError', icon: 'exclamationTriangle', title: 'Transfer failed|لم يتم التحويل' },
    { type: 'hasWarning', icon: 'exclamationTriangle', title: 'Please check|يرجى التحقق' },
    { type: 'hasInfo', icon: 'infoCircle', title: 'Good to know|للعلم' },
    { type: 'hasDisclaimer', icon: 'infoCircle', title: 'Terms apply|تطبق الشروط' },
    { type: 'none', icon: 'infoCircle', title: 'No kind|بدون نوع' },
  ];
  protected readonly lines = [
    { name: 'To|إلى', value: 'Fatimah Abdulrahman Al Harbi|فاطمة عبدالرحمن الحربي' },
    { name: 'Purpose of the transfer|الغرض من التحويل', value: 'Family support|دعم الأسرة' },
    { name: 'Date|التاريخ', value: '12 March 2026|12 مارس 2026' },
  ];
  protected readonly panels = [
    { name: 'Beneficiaries|المستفيدون', type: 'primary' },
    { name: 'The chevron folds|يطوى بالسهم', type: 'primary', collapsable: true },
    { name: 'The header folds|يطوى بالعنوان', type: 'secondary', collapsable: 'full' as const },
    { name: 'Clean|بسيط', type: 'primary', mode: 'clean', collapsable: true },
  ].map((panel) => ({ mode: 'default', collapsable: false, ...panel }));
}
