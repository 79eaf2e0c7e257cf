/*
 * Lists the customer's debit cards and opens the one that is clicked. The constructor empties the
 * former answer, asks for a new one and turns the response into a signal for the template. The
 * chosen card travels to the details page through the shared facade, not through the event.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CardsFacade } from '@domains/cards/facades/cards-facade';
import { type DebitCard } from '@domains/cards/models/debit-cards';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { DebitCardComponent } from '@shared/tiles/debit-card';

@Component({
  selector: 'ravo-accounts-debit-card-main-view',
  imports: [DebitCardComponent, NoResultsComponent, StepPageComponent, TranslatePipe],
  template: `
    <ravo-step-page title="private.accounts.debit_card.debit_cards_management_title" (back)="back()">
      @for (card of cards(); track card.id) {
        <ravo-debit-card
          [id]="card.id"
          [name]="card.nameOnCard"
          [number]="card.accountNumber"
          [status]="card.statusDesc"
          [date]="card.expiryDate"
          (click)="choose(card)"
        />
      } @empty {
        <ravo-no-results [of]="source" [message]="'private.accounts.debit_card.no_card_found' | translate" />
      }
    </ravo-step-page>
  `,
})
export class AccountsDebitCardMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CardsFacade);

  protected readonly source = this.#cards.debitCardsResponse;
  /**
   * Assigned in the constructor, because the clearing there has to come before toSignal
   * subscribes; a field initialiser would run too early.
   */
  protected readonly cards;

  constructor() {
    // A card of the list before may have another limit or status by now, and mustn't be chosen.
    this.source.clear();
    this.#cards.loadDebitCards();
    this.cards = toSignal(this.source.value$);
  }

  protected choose(card: DebitCard): void {
    // The details page reads the selection once as it is created, so it must be set before the
    // event is sent.
    this.#cards.selectedDebitCard = card;
    this.#activeFlow.sendEvent({ name: 'details' });
  }

  protected back(): void {
    this.#cards.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
