import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { NoResultsComponent } from '@shared/page/no-results';
import { CreditCardComponent } from '@shared/tiles/credit-card';

/** The customer chooses a credit card by a tap. */
@Component({
  selector: 'ravo-credit-card-list',
  imports: [CreditCardComponent, NoResultsComponent],
  template: `
    @for (card of cards(); track card.id) {
      <ravo-credit-card [data]="card" [icon]="icon()" (actionEvent)="chosen.emit(card)" />
    } @empty {
      <ravo-no-results [of]="source" />
    }
  `,
  styles: ':host { display: grid; grid-template-columns: minmax(0, 1fr); gap: var(--zui-space-4); }',
})
export class CreditCardListComponent {
  readonly cards = input.required<readonly Card[] | null | undefined>();
  readonly icon = input(false, { transform: booleanAttribute });
  readonly chosen = output<Card>();
  protected readonly source = inject(CreditCardsFacade).cards;
}
