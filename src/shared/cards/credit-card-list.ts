import { booleanAttribute, Component, input, output } from '@angular/core';
import { type Card } from '@domains/cards/models/card';
import { NoResultsComponent } from '@shared/page/no-results';
import { CreditCardComponent } from '@shared/tiles/credit-card';

/** The customer chooses a credit card by a tap. A list that hasn't arrived says nothing. */
@Component({
  selector: 'ravo-credit-card-list',
  imports: [CreditCardComponent, NoResultsComponent],
  template: `
    @if (cards(); as cards) {
      @for (card of cards; track card.id) {
        <ravo-credit-card [data]="card" [icon]="icon()" (actionEvent)="chosen.emit(card)" />
      } @empty {
        <ravo-no-results />
      }
    }
  `,
  styles: ':host { display: grid; grid-template-columns: minmax(0, 1fr); gap: var(--zui-space-4); }',
})
export class CreditCardListComponent {
  readonly cards = input.required<readonly Card[] | null | undefined>();
  readonly icon = input(false, { transform: booleanAttribute });
  readonly chosen = output<Card>();
}
