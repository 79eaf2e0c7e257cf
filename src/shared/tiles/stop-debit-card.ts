import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import type { DebitCard } from '@domains/cards/models/debit-cards';
import { MAX_AMOUNT } from '@domains/common/models/app-constants';
import { TranslateService } from '@framework/i18n/translate-service';
import { TileComponent } from '@shared/display/tile';
import { Subject } from 'rxjs';
import { CardFactsComponent } from './card-facts';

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

  readonly #accountBalance = inject(TranslateService).signal(() => 'private.accounts.debit_card.account_balance');
  protected readonly facts = computed(() => {
    const { nameOnCard, statusDesc, accountNumber, posTransactionLimit, type, ecommerceLimit } = this.debitData() ?? {};
    return {
      name: nameOnCard,
      status: statusDesc,
      number: accountNumber,
      amount: posTransactionLimit,
      // This limit is no sum of money: it stands for whatever the account holds.
      amountText: posTransactionLimit?.value === MAX_AMOUNT ? this.#accountBalance() : undefined,
      kind: type,
      secondAmount: ecommerceLimit,
    };
  });
}
