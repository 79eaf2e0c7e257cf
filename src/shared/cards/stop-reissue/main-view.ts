import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { translatedChoices } from '@shared/fields/translated-choices';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { StopDebitCardComponent } from '@shared/tiles/stop-debit-card';
import { type AnyCard, factsOf, StopReissueCards, StopReissueSection } from './stop-reissue-cards';

/** The cards that can be stopped, and those that can be re-issued. */
@Component({
  selector: 'ravo-stop-reissue-main-view',
  imports: [
    CreditCardComponent,
    NoResultsComponent,
    StepPageComponent,
    StopDebitCardComponent,
    TranslatePipe,
    ZuiRadioToggleFieldComponent,
  ],
  template: `
    <ravo-step-page [title]="cards.text('title')">
      <zui-radio-toggle-field type="compact" [model]="section" />
      @for (entry of listed(); track entry.card.id) {
        @if (entry.tile.debitCard; as debitCard) {
          <ravo-stop-debit-card icon [debitData]="debitCard" (actionEvent)="choose(entry.card)" />
        } @else {
          <ravo-credit-card icon [data]="entry.tile.card" (actionEvent)="choose(entry.card)" />
        }
      } @empty {
        <ravo-no-results [of]="cards.source" [message]="cards.text(isStop() ? 'no_stop' : 'no_reissue') | translate" />
      }
    </ravo-step-page>
  `,
})
export class StopReissueMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly cards = inject<StopReissueCards>(StopReissueCards);
  readonly #all = toSignal(this.cards.loadCards());

  protected readonly section = new ZuiSelectModel<unknown, StopReissueSection>({
    defaultValue: StopReissueSection.STOP,
    data: translatedChoices(inject(TranslateService), [
      [StopReissueSection.STOP, this.cards.text('segment_title_stop')],
      [StopReissueSection.REISSUE, this.cards.text('segment_title_reissue')],
    ]),
  });
  protected readonly isStop = computed(() => this.section.value === StopReissueSection.STOP);
  protected readonly listed = computed(() =>
    this.#all()
      ?.filter((card) => this.cards.sectionOf(card) === this.section.value)
      .map((card) => ({ card, tile: factsOf(card).tile })),
  );

  protected choose(card: AnyCard): void {
    this.cards.card = card;
    this.#activeFlow.sendEvent({ name: this.isStop() ? 'stopDetails' : 'reissueDetails' });
  }
}
