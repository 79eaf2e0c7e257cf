import { booleanAttribute, Component, computed, input } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from './amount-item/amount-item';
import { ValueComponent } from './value';

/** A list, or a text with line breaks, stands on several lines. */
export type ViewerValue = string | number | Amount | readonly (string | null | undefined)[] | null | undefined;

const isList = (value: ViewerValue): value is Extract<ViewerValue, readonly unknown[]> => Array.isArray(value);

/** What something is called, and what it is: a text or a sum of money. */
@Component({
  selector: 'ravo-text-viewer',
  imports: [AmountItemComponent, ValueComponent, ZuiTextComponent],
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
      <zui-text type="line" color="primary" [fontSize]="fontSizeValue()" [weight]="boldValue() ? 'bold' : 'normal'">
        @for (line of lines(); track $index) {
          <ravo-value [text]="line" />
        }
      </zui-text>
    }
  `,
  styleUrl: './text-viewer.css',
  host: { '[class.horizontal]': "align() === 'horizontal'" },
})
export class TextViewerComponent {
  readonly label = input<string | null>();
  readonly value = input<ViewerValue>();
  readonly align = input<'vertical' | 'horizontal'>('vertical');
  readonly boldValue = input(false, { transform: booleanAttribute });
  readonly boldLabel = input(false, { transform: booleanAttribute });
  readonly fontSizeLabel = input<ReturnType<ZuiTextComponent['fontSize']>>('xs');
  readonly fontSizeValue = input<ReturnType<ZuiTextComponent['fontSize']>>('m');

  protected readonly amount = computed(() => {
    const value = this.value();
    return typeof value === 'object' && !isList(value) ? value : null;
  });
  protected readonly lines = computed(() => {
    const value = this.value();
    if (isList(value)) return value.filter(Boolean);
    return typeof value === 'object' ? [] : (value?.toString().split('\n') ?? []);
  });
}
