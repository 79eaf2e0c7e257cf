import { Component, input } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { BoxComponent } from '@shared/display/box/box';

/** What is left of the day's limit. */
@Component({
  selector: 'ravo-daily-limit',
  imports: [AmountItemComponent, BoxComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-box>
      <zui-text fontSize="m" color="primary">{{ 'components.daily_limit.label' | translate }}</zui-text>
      <bdo dir="ltr">
        <ravo-amount-item [amount]="current()" [showCurrency]="false" />
        /
        <ravo-amount-item [amount]="limit()" />
      </bdo>
    </ravo-box>
  `,
  styles: ':host { display: block; }',
})
export class DailyLimitComponent {
  readonly current = input<Amount | null>();
  readonly limit = input<Amount | null>();
}
