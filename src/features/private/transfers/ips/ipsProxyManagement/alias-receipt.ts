/*
 * Lays out the closing page that the alias flows share: the success note, the alias boxes and the
 * receipt. It only arranges what the parent passes in, and its back action is `finish`.
 */
import { Component, input } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { type Receipt } from '@shared/confirmation/receipt/receipt';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { AliasBoxesComponent, type AliasSummary } from './alias-boxes';

/** The last page of a registration, a modification or a deactivation. */
@Component({
  selector: 'ravo-alias-receipt',
  imports: [AliasBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary back="finish" [title]="texts().title" [note]="{ lines: [texts().success] }" [receipt]="receipt()" [finishId]="finishId()">
      <ravo-alias-boxes [aliases]="aliases()" />
    </ravo-summary>
  `,
})
export class AliasReceiptComponent {
  /**
   * Text keys, not translated text; the success key becomes the only line of the note.
   */
  readonly texts = input.required<{ readonly title: TextKey; readonly success: TextKey }>();
  readonly aliases = input.required<AliasSummary>();
  readonly receipt = input.required<Receipt>();
  /**
   * A parent that needs another id for the finish button can override this default.
   */
  readonly finishId = input('finish');
}
