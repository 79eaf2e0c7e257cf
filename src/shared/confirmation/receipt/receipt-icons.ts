import { Component, input } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { IconsWrapperComponent } from '@shared/display/icons-wrapper';
import { type Receipt } from './receipt';

/** Keeps a document or passes it on. More icons may stand beside. */
@Component({
  selector: 'ravo-receipt-icons',
  imports: [IconsWrapperComponent, TranslatePipe, ZuiIconComponent, ZuiPressDirective],
  template: `
    <ravo-icons-wrapper>
      <zui-icon icon="filePdf" zuiPress [attr.aria-label]="'common.download' | translate" (click)="receipt().download()" />
      <zui-icon icon="share" zuiPress [attr.aria-label]="'common.share' | translate" (click)="receipt().share()" />
      <ng-content />
    </ravo-icons-wrapper>
  `,
  styles: `
    :host {
      display: block;
      padding-block: var(--zui-space-2);
      color: var(--zui-text-color-tertiary);
      font-size: var(--zui-size-icon);
    }
  `,
})
export class ReceiptIconsComponent {
  readonly receipt = input.required<Receipt>();
}
