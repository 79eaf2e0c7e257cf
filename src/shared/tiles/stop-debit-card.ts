import { booleanAttribute, Component, computed, input } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import type { DebitCard } from '@domains/cards/models/debit-cards';
import { CardFactsComponent } from './card-facts';
import { TileComponent } from '@shared/display/tile';
import { Subject } from 'rxjs';

/** A debit card with what it may spend in shops and online. */
@Component({
  selector: 'ravo-stop-debit-card',
  imports: [CardFactsComponent, TileComponent],
  template: `
    <ravo-tile [type]="boxType()" [margin]="boxSpace()" [hasArrow]="icon()" [isPressable]="action$.observed" (click)="action$.next()">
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

  protected readonly action$ = new Subject<void>();
  readonly actionEvent = outputFromObservable(this.action$);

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
