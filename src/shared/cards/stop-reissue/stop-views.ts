import { Component, computed, inject } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioFieldComponent } from '@kit/forms/frame/radio-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { BoxComponent } from '@shared/display/box/box';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { factsOf, type StopReason, StopReissueCards } from './stop-reissue-cards';
import { StoppedCardComponent } from './stopped-card';

const stopBoxes = (cards: StopReissueCards, reason: string | undefined): readonly RecordBox[] => [
  { title: 'common.details', rows: [[cards.text('stop_reasons'), cards.reasonText(reason)]] },
];

/** Why the card is stopped. */
@Component({
  selector: 'ravo-stop-details-view',
  imports: [
    BoxComponent,
    NotLoadedComponent,
    PageFootComponent,
    StepPageComponent,
    StoppedCardComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiRadioFieldComponent,
  ],
  template: `
    <ravo-step-page [title]="cards.text('stop_title')">
      <ravo-stopped-card [card]="card" />
      <ravo-box type="card"><zui-radio-field [model]="radioField" /><ravo-not-loaded [of]="cards.reasonsSource" /></ravo-box>
      <ravo-page-foot>
        <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class StopDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly cards = inject<StopReissueCards>(StopReissueCards);
  protected readonly card = this.cards.card;
  readonly #reasons = toSignal(this.cards.loadReasons());

  protected readonly radioField = new ZuiSelectModel<StopReason, string>({
    label: inject(TranslateService).stream(this.cards.text('stop_reasons')),
    data: toObservable(this.#reasons),
    validators: [ZuiValidators.required],
  });

  protected proceed(): void {
    // A newer list may lack what was chosen from the one before.
    const reason = this.radioField.findSelected(this.#reasons());
    this.radioField.value = reason?.value;
    this.radioField.showErrorsInView();
    if (reason && this.card) this.#activeFlow.sendEventAfter(this.cards.createStop(this.card, reason), { name: 'stopConfirm' });
  }
}

@Component({
  selector: 'ravo-stop-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent, StoppedCardComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page [title]="cards.text('stop_title')" (back)="confirmation.leave('back')">
      <ravo-stopped-card [card]="card" [canEdit]="!!confirmation.options.exits['edit']" (edit)="confirmation.leave('edit')" />
      <ravo-record-boxes [boxes]="boxes()" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class StopConfirmViewComponent {
  protected readonly cards = inject<StopReissueCards>(StopReissueCards);
  protected readonly card = this.cards.card;
  protected readonly confirmation = this.cards.confirmStop();
  protected readonly boxes = computed(() => stopBoxes(this.cards, this.confirmation.record()?.reason));
}

@Component({
  selector: 'ravo-stop-summary-view',
  imports: [RecordBoxesComponent, StoppedCardComponent, SummaryComponent],
  template: `
    <ravo-summary finishId="finishButton" [title]="cards.text('stop_title')" [note]="note" [back]="leave" [finish]="leave">
      <ravo-stopped-card [card]="card" />
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class StopSummaryViewComponent {
  protected readonly cards = inject<StopReissueCards>(StopReissueCards);
  /** The card in the answer has the new status; the selected one still reads as active. */
  protected readonly card = factsOf(this.cards.stop?.card).number ? this.cards.stop?.card : this.cards.card;
  protected readonly note: Note = { lines: [this.cards.text('stop_success_message')] };
  protected readonly boxes = stopBoxes(this.cards, this.cards.stop?.reason);
  protected readonly leave = { event: 'back', clear: () => this.cards.reset() };
}
