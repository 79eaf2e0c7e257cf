import { booleanAttribute, Component, computed, input } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import type { Card } from '@domains/cards/models/card';
import type { CardDetail } from '@domains/cards/models/credit-cards';
import { TileComponent } from '@shared/display/tile';
import { Subject } from 'rxjs';
import { CardFactsComponent } from './card-facts';

/** A credit card with its balance and its limit. */
@Component({
  selector: 'ravo-credit-card',
  imports: [CardFactsComponent, TileComponent],
  template: `
    <ravo-tile
      [type]="boxType()"
      [margin]="margin()"
      [padding]="padding()"
      [hasArrow]="icon()"
      [isPressable]="action$.observed"
      (click)="action$.next()"
    >
      <ravo-card-facts isSecondBold [facts]="facts()" />
    </ravo-tile>
  `,
  styles: ':host { display: block; }',
})
export class CreditCardComponent {
  readonly data = input<Card | CardDetail | null>();
  readonly icon = input(false, { transform: booleanAttribute });
  readonly boxType = input<ReturnType<TileComponent['type']>>('card');
  readonly margin = input<ReturnType<TileComponent['margin']>>('default');
  readonly padding = input<ReturnType<TileComponent['padding']>>('default');

  /** The tile is a button only if this has a listener. */
  protected readonly action$ = new Subject<void>();
  readonly actionEvent = outputFromObservable(this.action$);

  protected readonly facts = computed(() => {
    const { nickName, statusDescription, number, balance, cardType, cardLimit, cardLevelLimit } = this.data() ?? {};
    return {
      name: nickName,
      status: statusDescription,
      number,
      amount: balance,
      kind: cardType,
      secondAmount: cardLimit ?? cardLevelLimit,
    };
  });
}
