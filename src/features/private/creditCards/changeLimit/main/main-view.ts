import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { creditCardsOf } from '@shared/cards/card-choices';
import { CreditCardListComponent } from '@shared/cards/credit-card-list';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';

/** Whose limit is changed. */
@Component({
  selector: 'ravo-cc-change-limit-main-view',
  imports: [CreditCardListComponent, DearNoteComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.credit_cards.change_limit.title" (back)="back()">
      @if (creditCards()?.length === 0) {
        <ravo-dear-note [note]="noCards" />
        <ravo-page-foot>
          <zui-button deliberate id="finish" type="full" typeStyle="secondary" [text]="'common.finish' | translate" (execute)="back()" />
        </ravo-page-foot>
      } @else {
        <ravo-credit-card-list icon [cards]="creditCards()" (chosen)="choose($event)" />
      }
    </ravo-step-page>
  `,
})
export class ChangeLimitMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  protected readonly creditCards = creditCardsOf(this.#cards.activeCards$);
  protected readonly noCards: Note = {
    kind: 'hasWarning',
    lines: ['private.credit_cards.change_limit.no_data', 'private.credit_cards.change_limit.no_data_second'],
  };

  constructor() {
    this.#cards.financialInformationFirstRun = true;
  }

  protected choose(card: Card): void {
    this.#cards.selectedCard = card;
    this.#activeFlow.sendEvent({ name: 'financialInformation' });
  }

  protected back(): void {
    this.#cards.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
