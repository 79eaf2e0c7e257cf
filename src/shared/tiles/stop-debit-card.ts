import { booleanAttribute, Component, computed, EventEmitter, input, Output } from '@angular/core';
import type { DebitCard } from '@domains/cards/models/debit-cards';
import { CardFactsComponent } from './card-facts';
import { TileComponent } from '@shared/display/tile';

/** A debit card with what it may spend in shops and online. */
@Component({
  selector: 'ravo-stop-debit-card',
  imports: [CardFactsComponent, TileComponent],
  template: `
    <ravo-tile
      [type]="boxType()"
      [margin]="boxSpace()"
      [hasArrow]="icon()"
      [isPressable]="actionEvent.observed"
      (click)="actionEvent.emit()"
    >
      <ravo-card-facts [facts]="facts()" />
    </ravo-tile>
  `,
  styles: ':host { display: block; }',
})
export class StopDebitCardComponent {
  readonly debitData = input<DebitCard | null>();
  readonly icon = input(false, { transform: booleanAttribute });
  readonly boxType = input<ReturnType<TileComponent['type']>>('card');
  readonly boxSpace = input<ReturnType<TileComponent['margin']>>('default');

  @Output() readonly actionEvent = new EventEmitter<void>();

  protected readonly facts = computed(() => {
    const { nameOnCard, statusDesc, accountNumber, posTransactionLimit, type, ecommerceLimit } = this.debitData() ?? {};
    return {
      name: nameOnCard,
      status: statusDesc,
      number: accountNumber,
      amount: posTransactionLimit,
      kind: type,
      secondAmount: ecommerceLimit,
    };
  });
}
