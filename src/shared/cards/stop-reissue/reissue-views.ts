import { Component, computed, inject } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { type AnyCard, factsOf, StopReissueCards } from './stop-reissue-cards';

function reissueBoxes(
  cards: StopReissueCards,
  card: AnyCard | null | undefined,
  fee?: Amount,
  step?: 'edit',
): readonly RecordBox<'edit'>[] {
  const { name, status, expiry, tile } = factsOf(card);
  return [
    { title: cards.cardTitle, step, ...tile },
    {
      title: 'common.details',
      rows: [
        [cards.text('name_on_card'), name],
        [cards.text('status'), status],
        [cards.text('reissue_date'), formatDate(expiry, DATE_FORMAT)],
        fee && [cards.text('fee'), fee.display],
      ],
    },
  ];
}

/** The card that is replaced. */
@Component({
  selector: 'ravo-reissue-details-view',
  imports: [PageFootComponent, RecordBoxesComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page [title]="cards.text('reissue_title')">
      <ravo-record-boxes [boxes]="boxes" (edit)="activeFlow.sendEvent({ name: 'back' })" />
      <ravo-page-foot>
        <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class ReissueDetailsViewComponent {
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly cards = inject<StopReissueCards>(StopReissueCards);
  readonly #card = this.cards.card;
  protected readonly boxes = reissueBoxes(this.cards, this.#card, undefined, 'edit');

  protected proceed(): void {
    if (this.#card) this.activeFlow.sendEventAfter(this.cards.createReissue(this.#card), { name: 'reissueConfirm' });
  }
}

@Component({
  selector: 'ravo-reissue-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page [title]="cards.text('reissue_title')" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class ReissueConfirmViewComponent {
  protected readonly cards = inject<StopReissueCards>(StopReissueCards);
  readonly #card = this.cards.card;
  protected readonly confirmation = this.cards.confirmReissue();
  readonly #edit = 'edit' in this.confirmation.options.exits ? 'edit' : undefined;
  protected readonly boxes = computed(() => reissueBoxes(this.cards, this.#card, this.confirmation.record()?.fee, this.#edit));
}

@Component({
  selector: 'ravo-reissue-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary finishId="finishButton" [title]="cards.text('reissue_title')" [note]="note" [back]="leave" [finish]="leave">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class ReissueSummaryViewComponent {
  protected readonly cards = inject<StopReissueCards>(StopReissueCards);
  readonly #reissue = this.cards.reissue;
  protected readonly note: Note = { lines: [[this.cards.text('reissue_success_message'), { ref: this.#reissue?.correlationId }]] };
  protected readonly boxes = reissueBoxes(this.cards, this.#reissue?.card, this.#reissue?.fee);
  protected readonly leave = { event: 'back', clear: () => this.cards.reset() };
}
