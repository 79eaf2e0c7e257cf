/*
 * Settles on one of the customer's cards and shows its detail and statements together. A single
 * stream does the work: the card list gives an id, the id starts two loads, and their results are
 * joined in the shown signal. The template tells three states apart: undefined while waiting, null
 * without a card, and an object once both results are there. Another card is chosen in a separate
 * step, which leaves it in the facade.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { defaultChoice } from '@shared/cards/card-choices';
import { TitleComponent } from '@shared/display/title';
import { NextPageComponent } from '@shared/page/next-page';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { combineLatest, defer, map, of, switchMap } from 'rxjs';
import { CardStatementComponent } from './statement-row';

/** The statements of one card, ten at a time. */
@Component({
  selector: 'ravo-cc-estatements-main-view',
  imports: [
    CardStatementComponent,
    CreditCardComponent,
    NextPageComponent,
    NoResultsComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiListComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.eStatements.title" (back)="back()">
      @if (shown(); as it) {
        <ravo-credit-card icon [data]="it.detail" (actionEvent)="activeFlow.sendEvent({ name: 'selectCreditCard' })" />
        <ravo-title>{{ 'private.credit_cards.eStatements.statement' | translate }}</ravo-title>
        <zui-list infiniteScrollContainer=".zui-shell__content" [data]="it.statements">
          <ng-template #zuiListItemTemplate let-statement><ravo-card-statement [cardId]="it.cardId" [statement]="statement" /></ng-template>
        </zui-list>
        <ravo-next-page [of]="cards.cardStatementResponse" />
      }
      @if (!shown()?.statements?.length) {
        <ravo-no-results [of]="shown() === null ? cards.cards : [cards.cards, cards.cardsByIdResponse, cards.cardStatementResponse]" />
      }
    </ravo-step-page>
  `,
})
export class CcEStatementsMainViewComponent {
  /**
   * Protected and not private, because the template sends an event through it.
   */
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly cards = inject(CreditCardsFacade);

  /** Null for a customer without a card. */
  protected readonly shown = toSignal(
    defer(() => {
      // Runs on subscription, which toSignal does at once, so creating the view starts the load.
      this.cards.loadCreditCards();
      return this.cards.cards.valueNotNull$;
    }).pipe(
      map((cards) => defaultChoice(cards, this.cards.selectedCard)?.id),
      switchMap((cardId) => (cardId === undefined ? of(null) : this.#statementsOf(cardId))),
    ),
  );

  /**
   * Resets the statement responses before the flow is told to leave; selectedCard is not assigned
   * here.
   */
  protected back(): void {
    this.cards.resetResponses('cardsEstatementsResponse');
    this.activeFlow.sendEvent({ name: 'back' });
  }

  /**
   * Called anew when the card list emits again; switchMap then drops the joined stream of the
   * earlier call.
   */
  #statementsOf(cardId: number) {
    // The detail that is held may be another card's.
    this.cards.resetResponse('cardsByIdResponse');
    // Has to come after the reset, which would otherwise clear the response that this load is
    // meant to fill.
    this.cards.loadCreditCardsById({ params: { cardId } });
    // The same id goes under another name here: the detail takes it as cardId, the statements as
    // id.
    this.cards.loadStatementsById({ params: { id: cardId } });
    // Emits first when both the detail and the statements have a value, and again when either
    // changes.
    return combineLatest({
      cardId: of(cardId),
      detail: this.cards.cardsByIdResponse.valueNotNull$,
      statements: this.cards.cardStatementResponse.valueNotNull$,
    });
  }
}
