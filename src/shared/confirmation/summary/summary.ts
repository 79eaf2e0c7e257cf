import { Component, computed, inject, input } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { BoxComponent } from '@shared/display/box/box';
import { CommonUtilUI } from '../common-util-ui';
import { type Receipt } from '../receipt/receipt';
import { ReceiptIconsComponent } from '../receipt/receipt-icons';
import { StepPageComponent } from '@shared/page/step-page';
import { markupOf, type SummaryNote } from './summary-note';

/** A way to leave: the event, or what is forgotten before it. */
type Way = string | { readonly event?: string; readonly clear: () => void };

const NOTES = {
  hasSuccess: 'check',
  hasWarning: 'exclamationTriangle',
  hasError: 'times',
};

/**
 * The page that tells how it ended, with the rows that the screen puts inside, and further buttons at `slot="buttons"`:
 *
 *     <ravo-summary title="…" [note]="{ lines: [['…', { ref: transfer.journalId }]] }" [receipt]="receipt" [back]="{ clear }">
 */
@Component({
  selector: 'ravo-summary',
  imports: [BoxComponent, ReceiptIconsComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent, ZuiNoteComponent],
  template: `
    <ravo-step-page [title]="title()" (back)="leave(back(), 'back')">
      @if (shownNote(); as note) {
        <zui-note isHtml [type]="note.kind" [icon]="note.icon" [title]="note.greeting" [description]="note.message" />
      }
      <ng-content />
      @if (receipt(); as receipt) {
        <ravo-box type="white" class="icons">
          <ravo-receipt-icons [receipt]="receipt" />
        </ravo-box>
      }
      <ravo-box>
        <ng-content select="[slot=buttons]" />
        <zui-button
          type="full"
          typeStyle="secondary"
          [id]="finishId()"
          [text]="'common.finish' | translate"
          (execute)="leave(finish(), 'finish')"
        />
      </ravo-box>
    </ravo-step-page>
  `,
  styleUrl: './summary.css',
  host: { '[attr.title]': 'null' },
})
export class SummaryComponent {
  readonly title = input.required<TextKey>();
  /** Greets the customer by name. */
  readonly note = input<SummaryNote | null>();
  readonly receipt = input<Receipt | null>();
  readonly finish = input<Way>('finish');
  readonly finishId = input('finish');
  readonly back = input<Way>('back');

  readonly #activeFlow = inject(FlowFacade);
  readonly #texts = inject(TranslateService);
  readonly #greetings = inject(CommonUtilUI);
  protected readonly shownNote = computed(() => {
    const note = this.note();
    if (!note) return undefined;
    const { kind = 'hasSuccess', icon = NOTES[kind], lines } = note;
    const { greeting, message } = this.#greetings.getDearNote(markupOf(lines, this.#texts));
    return { kind, icon, greeting, message };
  });

  constructor() {
    // What went wrong on the way here must not stand over the result.
    inject(ZuiNotificationService).hidePassing();
  }

  protected leave(way: Way, name: string): void {
    if (typeof way !== 'string') way.clear();
    this.#activeFlow.sendEvent({ name: typeof way === 'string' ? way : (way.event ?? name) });
  }
}
