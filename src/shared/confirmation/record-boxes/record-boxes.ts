import { NgTemplateOutlet } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { type Card } from '@domains/cards/models/card';
import { type CardDetail } from '@domains/cards/models/credit-cards';
import { type DebitCard } from '@domains/cards/models/debit-cards';
import { type Amount } from '@domains/common/models/amount';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent, type ViewerValue } from '@shared/display/text-viewer';
import { ValueComponent } from '@shared/display/value';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { StopDebitCardComponent } from '@shared/tiles/stop-debit-card';
import { Subject } from 'rxjs';

/** A text by its key, or words that the bank sent. */
export type BoxLabel = TextKey | { readonly text: string | null | undefined };

/** The value is bold. In a `bold` row, such as a total, the label is too; in a `plain` one neither is. */
export type BoxRow = readonly [label: BoxLabel, value: ViewerValue, weight?: 'bold' | 'plain'];

/** A row under a condition is written `hasFee && [label, fee]`. */
export type BoxRows = readonly (BoxRow | false | null | undefined)[];

/** Something in a box that no longer holds, and how the customer mends it. */
export interface BoxNotice {
  readonly text: TextKey;
  readonly link: TextKey;
  readonly press: () => void;
}

/** What stands in one card, in this order. A flow with other steps names them: `RecordBox<'card' | 'amount'>`. */
export interface RecordBox<Step extends string = 'main' | 'from' | 'details'> {
  readonly title?: BoxLabel;
  /** The step that changes it. Without one the box has no Edit link. */
  readonly step?: Step;
  readonly account?: Account;
  readonly card?: Card | CardDetail;
  readonly debitCard?: DebitCard;
  /** Somebody with one name or two, and at the end of that line a balance or a currency. */
  readonly party?: { readonly name?: string; readonly nickName?: string };
  readonly balance?: Amount;
  readonly currency?: string;
  readonly lines?: readonly (string | undefined)[];
  readonly rows?: BoxRows;
  readonly notice?: BoxNotice;
  /** Rows behind "Show details". */
  readonly folded?: BoxRows;
}

/** A transaction as the customer reads it before confirming and afterwards. Who listens to `edit` offers to change the boxes. */
@Component({
  selector: 'ravo-record-boxes',
  imports: [
    AmountItemComponent,
    CreditCardComponent,
    GenericWrapperComponent,
    NgTemplateOutlet,
    SelectAccountCardComponent,
    StopDebitCardComponent,
    TextViewerComponent,
    TranslatePipe,
    ValueComponent,
    ZuiIconComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './record-boxes.html',
  styleUrl: './record-boxes.css',
})
export class RecordBoxesComponent<Step extends string> {
  readonly boxes = input.required<readonly RecordBox<Step>[]>();
  /** Names the step that changes the box. */
  protected readonly edit$ = new Subject<Step>();
  readonly edit = outputFromObservable(this.edit$);

  readonly #texts = inject(TranslateService);

  protected textOf(label: BoxLabel | undefined): string | null | undefined {
    return typeof label === 'string' ? this.#texts.instant(label) : label?.text;
  }

  protected shown(rows: BoxRows | undefined): readonly BoxRow[] {
    return rows?.filter((row) => !!row) ?? [];
  }
}
