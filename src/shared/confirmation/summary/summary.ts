import { Component, inject, input } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { DearNoteComponent, type Note } from '../dear-note/dear-note';
import { type Receipt } from '../receipt/receipt';
import { ReceiptIconsComponent } from '../receipt/receipt-icons';

/** A way to leave: the event, or what is forgotten before it. */
type Way = string | { readonly event?: string; readonly clear: () => void };

/**
 * The page that tells how it ended, with the rows that the screen puts inside, and further buttons before Finish
 * (`slot="buttons"`) or after it (`slot="last"`):
 *
 *     <ravo-summary title="…" [note]="{ lines: [['…', { ref: transfer.journalId }]] }" [receipt]="receipt" [back]="{ clear }">
 */
@Component({
  selector: 'ravo-summary',
  imports: [DearNoteComponent, PageFootComponent, ReceiptIconsComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page [title]="title()" (back)="leave(back(), 'back')">
      <!-- For the ear, which has only the header's title to tell this page from the one before. -->
      <h2 id="zui-step-title" class="cdk-visually-hidden">{{ 'common.result' | translate }}</h2>
      @if (note(); as note) {
        <ravo-dear-note [note]="note" />
      }
      <ng-content />
      <ravo-page-foot>
        @if (receipt(); as receipt) {
          <ravo-receipt-icons [receipt]="receipt" />
        }
        <ng-content select="[slot=buttons]" />
        <zui-button
          data-main
          deliberate
          type="full"
          typeStyle="secondary"
          [id]="finishId()"
          [text]="'common.finish' | translate"
          (execute)="leave(finish(), 'finish')"
        />
        <ng-content select="[slot=last]" />
      </ravo-page-foot>
    </ravo-step-page>
  `,
  host: { '[attr.title]': 'null' },
})
export class SummaryComponent {
  readonly title = input.required<TextKey>();
  readonly note = input<Note | null>();
  readonly receipt = input<Receipt | null>();
  readonly finish = input<Way>('finish');
  readonly finishId = input('finish');
  readonly back = input<Way>('back');

  readonly #activeFlow = inject(FlowFacade);

  constructor() {
    // What went wrong on the way here must not stand over the result.
    inject(ZuiNotificationService).hidePassing();
  }

  protected leave(way: Way, name: string): void {
    if (typeof way !== 'string') way.clear();
    this.#activeFlow.sendEvent({ name: typeof way === 'string' ? way : (way.event ?? name) });
  }
}
