/*
 * Lets the customer pick the card whose statements are shown. The list comes from the cards that
 * the facade holds, and this view starts no load of its own.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { FlowFacade } from '@framework/flows/flow-facade';
import { creditCardsOf } from '@shared/cards/card-choices';
import { CreditCardListComponent } from '@shared/cards/credit-card-list';
import { StepPageComponent } from '@shared/page/step-page';

/** Every card has statements, also a closed or hidden one. */
@Component({
  selector: 'ravo-select-credit-card-view',
  imports: [CreditCardListComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.credit_cards.eStatements.title">
      <ravo-credit-card-list [cards]="creditCards()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class SelectCreditCardViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  protected readonly creditCards = creditCardsOf(this.#cards.cards.value$);

  protected choose(card: Card): void {
    // Set before the event is sent, because the main view passes selectedCard to defaultChoice
    // when it settles on a card.
    this.#cards.selectedCard = card;
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
