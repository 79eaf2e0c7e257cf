import { Component, computed, input } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { amountText } from './amount-parts';

type TextInputs = ZuiTextComponent;
type Size = ReturnType<TextInputs['fontSize']>;

/** A sum of money with its currency. It reads from left to right on Arabic pages too. */
@Component({
  selector: 'ravo-amount-item',
  imports: [ZuiTextComponent],
  template: `
    <bdo dir="ltr">
      <zui-text type="line" color="quaternary" fontType="secondary-regular" [fontSize]="integerSize()" [weight]="weight()"
        ><span class="whole-number" [style.--characters]="number().length">{{ number() }}</span></zui-text
      >
      @if (currency(); as currency) {
        <zui-text type="line" color="quaternary" fontType="secondary-regular" [fontSize]="decimalSize()" [weight]="weight()">{{
          currency
        }}</zui-text>
      }
    </bdo>
  `,
  styleUrl: './amount-item.css',
})
export class AmountItemComponent {
  readonly amount = input<Amount | null>();
  readonly showCurrency = input(true);
  readonly integerSize = input<Size>('m');
  /** Of the currency. */
  readonly decimalSize = input<Size>('xs');
  /** Accepted, though every amount has the same colour. */
  readonly textColor = input<ReturnType<TextInputs['color']>>('primary');
  readonly weight = input<ReturnType<TextInputs['weight']> | 'none'>('none');

  protected readonly number = computed(() => amountText(this.amount()));
  protected readonly currency = computed(() => this.showCurrency() && this.number() && this.amount()?.currency);
}
