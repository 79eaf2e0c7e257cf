import { booleanAttribute, Component, input } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { GenericItemComponent } from '@shared/display/generic-item';
import { ValueComponent } from '@shared/display/value';

/** What the tiles of cards have in common, whatever their records call it. */
export interface CardFacts {
  readonly name?: string;
  readonly status?: string;
  readonly number?: string;
  readonly amount?: Amount;
  /** Words in place of the amount. */
  readonly amountText?: string;
  readonly kind?: string;
  readonly secondAmount?: Amount;
}

@Component({
  selector: 'ravo-card-facts',
  imports: [AmountItemComponent, GenericItemComponent, ValueComponent, ZuiTextComponent],
  template: `
    <ravo-generic-item>
      <div slot="main-content">
        <zui-text type="line" fontSize="m" weight="bold">{{ facts().name }}</zui-text>
        @if (facts().status; as status) {
          &ngsp;<zui-text type="line" fontSize="xs" color="secondary">({{ status }})</zui-text>
        }
      </div>
      <zui-text slot="tertiary-content" fontSize="xs"><ravo-value [text]="facts().number" /></zui-text>
      @if (facts().amountText; as text) {
        <zui-text slot="right-content" fontSize="s" weight="bold">{{ text }}</zui-text>
      } @else {
        <ravo-amount-item slot="right-content" weight="bold" [amount]="facts().amount" />
      }
    </ravo-generic-item>
    <ravo-generic-item>
      <zui-text slot="tertiary-content" type="line" fontSize="xs" color="secondary">{{ facts().kind }}</zui-text>
      <ravo-amount-item slot="right-content" [weight]="isSecondBold() ? 'bold' : 'none'" [amount]="facts().secondAmount" />
    </ravo-generic-item>
  `,
  styles: ':host { display: grid; gap: var(--zui-space-2); }',
})
export class CardFactsComponent {
  readonly facts = input.required<CardFacts>();
  readonly isSecondBold = input(false, { transform: booleanAttribute });
}
