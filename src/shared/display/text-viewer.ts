import { booleanAttribute, Component, computed, input } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from './amount-item/amount-item';

/** What something is called, and what it is: a text or a sum of money. */
@Component({
  selector: 'ravo-text-viewer',
  imports: [AmountItemComponent, ZuiTextComponent],
  template: `
    <zui-text
      type="line"
      [color]="boldLabel() ? 'primary' : 'secondary'"
      [fontSize]="fontSizeLabel()"
      [weight]="boldLabel() ? 'bold' : 'normal'"
    >
      {{ label() }}
    </zui-text>
    @if (amount(); as amount) {
      <ravo-amount-item [amount]="amount" [weight]="boldValue() ? 'bold' : 'none'" />
    } @else {
      <zui-text type="line" color="primary" [fontSize]="fontSizeValue()" [weight]="boldValue() ? 'bold' : 'normal'">{{ value() }}</zui-text>
    }
  `,
  styleUrl: './text-viewer.css',
  host: { '[class.horizontal]': "align() === 'horizontal'" },
})
export class TextViewerComponent {
  readonly label = input<string | null>();
  readonly value = input<string | number | Amount | null>();
  readonly align = input<'vertical' | 'horizontal'>('vertical');
  readonly boldValue = input(false, { transform: booleanAttribute });
  readonly boldLabel = input(false, { transform: booleanAttribute });
  readonly fontSizeLabel = input<ReturnType<ZuiTextComponent['fontSize']>>('xs');
  readonly fontSizeValue = input<ReturnType<ZuiTextComponent['fontSize']>>('m');

  protected readonly amount = computed(() => {
    const value = this.value();
    return typeof value === 'object' ? value : null;
  });
}
