import { Component, EventEmitter, input, Output } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { type Amount } from '@domains/common/models/amount';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { TextViewerComponent } from '@shared/display/text-viewer';

export type BoxRow = readonly [label: TextKey, value: string | Amount | null | undefined];

/** Something in a box that no longer holds, and how the customer mends it. */
export interface BoxNotice {
  readonly text: TextKey;
  readonly link: TextKey;
  readonly press: () => void;
}

/** What stands under one title: an account, somebody with a few lines about them, or rows. */
export interface RecordBox {
  readonly title: TextKey;
  /** The step that changes it. */
  readonly step: 'main' | 'from' | 'details';
  readonly account?: Account;
  readonly party?: { readonly name?: string; readonly nickName?: string };
  readonly currency?: string;
  readonly lines?: readonly (string | undefined)[];
  readonly rows?: readonly BoxRow[];
  readonly notice?: BoxNotice;
}

/** A transfer as the customer reads it before confirming and afterwards. Who listens to `edit` offers to change each box. */
@Component({
  selector: 'ravo-record-boxes',
  imports: [
    GenericWrapperComponent,
    SelectAccountCardComponent,
    TextViewerComponent,
    TranslatePipe,
    ZuiIconComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './record-boxes.html',
  styleUrl: './record-boxes.css',
})
export class RecordBoxesComponent {
  readonly boxes = input.required<readonly RecordBox[]>();
  /** Names the step that changes the box. */
  @Output() readonly edit = new EventEmitter<RecordBox['step']>();
}
